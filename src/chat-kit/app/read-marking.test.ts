/*
 * Checks who may change the read marking, through the store value it ends up in. Empty objects
 * stand in for screens, as only their identity is compared.
 */
import { StoreName, TUIStore } from '@/platform/im';
import { endReadMarking, setReadMarking } from './read-marking';

const isMarking = () => TUIStore.getData(StoreName.APP, 'enableAutoMessageRead');

test('a screen that hears late of being left leaves the marking to the one in front', () => {
  const [tab, chat] = [{}, {}];
  setReadMarking(tab, false);
  setReadMarking(chat, true);
  // The chat has set the marking since, so the tab's late call changes nothing.
  endReadMarking(tab);
  expect(isMarking()).toBe(true);
  endReadMarking(chat);
  expect(isMarking()).toBe(false);
});

test('nothing counts as read in the background, whatever changes there', () => {
  const [chat, next] = [{}, {}];
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const turn = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  setReadMarking(chat, true);
  turn('hidden');
  expect(isMarking()).toBe(false);
  // The wish is kept while hidden and takes effect on "visible".
  setReadMarking(next, true);
  expect(isMarking()).toBe(false);
  turn('visible');
  expect(isMarking()).toBe(true);
  // Withdraws the wish itself, so coming back to the front doesn't turn marking on again.
  endReadMarking(next);
  turn('hidden');
  turn('visible');
  expect(isMarking()).toBe(false);
});
