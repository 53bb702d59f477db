/*
 * Checks the title and chosen state of the tabs for three selections against one small config.
 */
import type { SceneFilterConfig } from '@/services/api/scene-product';
import { listFilterTabs } from './filter-tabs';

const option = (code: string, name: string) => ({ code, key: '', name });
/**
 * No scenarios, so their tab must be missing from each result. The empty color field doesn't
 * remove the parameter tab, as its neighbours have options.
 */
const config = {
  sortOptions: [{ code: '', key: 'new', name: '最新上架' }],
  scenarios: [],
  filterFields: [
    { key: 'tankVolume', name: '药箱容量', options: [option('40', '40升')] },
    { key: 'energyMode', name: '动力方式', options: [option('oil', '油动')] },
    { key: 'color', name: '颜色', options: [] },
  ],
} satisfies SceneFilterConfig;

// In the last row no option has the code gone: the tab counts as chosen but keeps its own name.
test.each([
  [{}, [false, '排序'], [false, '筛选']],
  [{ sort: ['new'], tankVolume: ['40'] }, [true, '最新上架'], [true, '筛选 1']],
  [{ sort: ['gone'], tankVolume: ['40'], energyMode: ['oil'] }, [true, '排序'], [true, '筛选 2']],
])('with %j chosen the tabs tell so, and none is empty', (selection, ...tabs) => {
  const shown = listFilterTabs(config, selection);
  expect(shown.map(({ isChosen, title }) => [isChosen, title])).toEqual(tabs);
});
