/*
 * Scrolls a screen to 500, takes it through a loading phase and checks that it is sent back to
 * that place by a timer, not just while it is drawn.
 */
import { act } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { createRoot } from 'test-renderer';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { findView } from './find-view';

const INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

test('what has loaded again comes back to its place, though Android lays it out only later', async () => {
  jest.useFakeTimers();
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
  const root = createRoot();
  const draw = (loading: boolean) =>
    act(async () =>
      root.render(
        <SafeAreaInsetsContext value={INSETS}>
          <CaacScreen loading={loading} title="错题">
            {null}
          </CaacScreen>
        </SafeAreaInsetsContext>,
      ),
    );

  await draw(false);
  findView(root.container, ({ onScroll }) => onScroll)?.props.onScroll({
    nativeEvent: { contentOffset: { y: 500 }, layoutMeasurement: { width: 375 } },
  });
  await draw(true);
  // Uses up the timers of the first two drawings, so that none of them can be taken for the
  // return.
  jest.runAllTimers();
  await draw(false);
  // Until then it can scroll no further than the short page of before.
  scrollTo.mockClear();
  // Earlier calls have been cleared, so only a scroll that comes from a timer can meet the check.
  jest.runAllTimers();
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 500, animated: false });
});
