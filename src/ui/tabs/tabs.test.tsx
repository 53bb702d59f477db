import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { Text } from 'react-native';
import { Tabs } from './tabs';
import { useChosenInView } from './use-chosen-in-view';

/**
 * The tab with role button makes the bar a toolbar, so the roles are tested in a mixed bar.
 */
const TABS = [
  { key: 1, label: '全部' },
  { key: 2, label: '地图', role: 'button' as const },
  { key: 3, label: '已完成' },
];

test.each([
  ['that share the width', {}],
  ['that scroll', { scrolls: true }],
  [
    'with pictures alone',
    { look: { styles: {} }, renderIcon: (key: number) => <Text>{key}</Text> },
  ],
])('tabs %s tell their names, which one is chosen, and each press', (_kind, props) => {
  const onChange = jest.fn();
  const tabs = (activeKey?: number) => (
    <Tabs {...props} activeKey={activeKey} onChange={onChange} tabs={TABS} />
  );
  const { rerender } = render(tabs(1));
  for (const { label, role = 'tab' } of TABS) {
    fireEvent.click(screen.getByRole(role, { name: label }));
  }
  // The chosen tab's press is reported as well, hence the leading 1.
  expect(onChange.mock.calls).toEqual([[1], [2], [3]]);
  // Whoever places them chooses.
  expect(screen.getByRole('tab', { selected: true, name: '全部' })).toBeTruthy();
  rerender(tabs());
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
});

test('a bar that scrolls shows the chosen tab, at once when it opens and also after it was covered', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useChosenInView, { initialProps: 'done' });
  const scrollTo = jest.fn();
  // Must be set before the layouts arrive: without a scroller the hook's scroll calls do nothing.
  result.current.scroller.current = { scrollTo } as Partial<ScrollView> as ScrollView;
  const layout = (x: number, width: number) =>
    ({ nativeEvent: { layout: { x, width } } }) as LayoutChangeEvent;

  act(() => {
    result.current.measureTab('all')(layout(0, 60));
    result.current.measureTab('done')(layout(400, 80));
    result.current.measureBar(layout(0, 300));
  });
  // 400 + (80 - 300) / 2 = 290 centres the tab; for 'all' the sum is -120, which is held at 0.
  expect(scrollTo.mock.lastCall).toEqual([{ x: 290, animated: false }]);
  // Sizes of nothing, as from a covered bar, must not replace the measured ones. With a bar width
  // of 0 the hook would stop scrolling.
  result.current.measureTab('all')(layout(0, 0));
  result.current.measureBar(layout(0, 0));
  rerender('all');
  expect(scrollTo.mock.lastCall).toEqual([{ x: 0, animated: true }]);
  rerender('done');
  expect(scrollTo.mock.lastCall).toEqual([{ x: 290, animated: true }]);

  // The timer set by the last change repeats the scroll without motion.
  jest.runAllTimers();
  expect(scrollTo.mock.lastCall).toEqual([{ x: 290, animated: false }]);
  rerender('all');
  // A finger that drags it on is not worked against.
  result.current.scrollEvents.onTouchStart();
  jest.runAllTimers();
  expect(scrollTo.mock.lastCall).toEqual([{ x: 0, animated: true }]);
});
