import { StoreName, TUIStore } from '@/platform/im';
import { endReadMarking, setReadMarking } from './read-marking';

test('a screen that hears late of being left leaves the marking to the one in front', () => {
  const isMarking = () => TUIStore.getData(StoreName.APP, 'enableAutoMessageRead');
  const [tab, chat] = [{}, {}];
  setReadMarking(tab, false);
  setReadMarking(chat, true);
  endReadMarking(tab);
  expect(isMarking()).toBe(true);
  endReadMarking(chat);
  expect(isMarking()).toBe(false);
});
