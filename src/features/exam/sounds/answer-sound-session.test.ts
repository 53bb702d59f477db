/*
 * Tests the answer sound session with a fake player that notes which clip was set when play was
 * called. Clips are replaced by the names of their keys, so what was heard reads as a list of
 * keys. Each test opens a session of its own, with switches for being in front and for chance.
 */
import { createAnswerSoundSession } from './answer-sound-session';
import { getVoicePack, type VoiceClips } from './voice-packs';

/** Clips that are called by their keys. */
const named = (prefix = '') =>
  Object.fromEntries(
    Object.keys(getVoicePack().sources).map((key) => [key, prefix + key]),
  ) as VoiceClips;

function open() {
  let clip: unknown;
  const heard: unknown[] = [];
  const state = { isInFront: true, chance: 0 };
  const player = {
    setClip: jest.fn(async (next: unknown) => {
      clip = next;
    }),
    play: jest.fn(() => void heard.push(clip)),
    pause: jest.fn(),
  };
  const onError = jest.fn();
  const session = createAnswerSoundSession(
    player as never,
    named(),
    () => state.isInFront,
    onError,
    () => state.chance,
  );
  const answer = async (...answers: boolean[]) => {
    for (const correct of answers) {
      session.answer(correct);
      await settled();
    }
    // Empties the record while returning it, so the next call doesn't report the same clips again.
    return heard.splice(0);
  };
  return { session, player, onError, state, heard, answer };
}

/**
 * The timer fires after the promise callbacks that are already pending, so the queued clips have
 * been dealt with by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('praise grows with right answers in a row, and a wrong one begins anew', async () => {
  const { answer, state, session } = open();
  const all = [true, true, true, true, true, true, true];
  // Praise climbs from ok to ok4 over five right answers; the sixth and seventh get plain ok.
  expect(await answer(...all)).toEqual(['ok', 'ok1', 'ok2', 'ok3', 'ok4', 'ok', 'ok']);
  expect(await answer(false, true, true)).toEqual(['fail', 'ok', 'ok1']);
  // Math.floor(0.99 * 5) is 4, which picks the last of five comments, where a chance of 0 picked
  // the first.
  state.chance = 0.99;
  expect(await answer(false)).toEqual(['fail4']);

  session.start('exam:theory');
  await answer(true);
  // The same key again keeps the streak of one, so the next right answer is the second. The new
  // key further down clears it.
  session.start('exam:theory');
  expect(await answer(true)).toEqual(['ok1']);
  session.start('exam:comprehensive');
  expect(await answer(true)).toEqual(['ok']);
});

test('an answer that nobody can hear counts all the same', async () => {
  const { answer, state, session } = open();
  state.isInFront = false;
  expect(await answer(true)).toEqual([]);
  // start does nothing while the page isn't in front, so the streak of one survives this new key.
  session.start('another run');
  state.isInFront = true;
  expect(await answer(true)).toEqual(['ok1']);
});

test('only the newest clip begins, and none after a stop', async () => {
  const { session, player, heard, state } = open();
  // All three answers come before any clip is set. When the first two get their turn they are
  // already outdated and are dropped.
  session.answer(true);
  session.answer(true);
  session.answer(false);
  await settled();
  expect(heard).toEqual(['fail']);

  // Each of these comes while the clip is being set.
  const interruptions = [
    () => session.stop(),
    () => session.setSources(named('other ')),
    () => {
      state.isInFront = false;
    },
  ];
  for (const interrupt of interruptions) {
    // The interruption falls between the check before setClip and the one after it, so the second
    // check has to keep play from being called.
    player.setClip.mockImplementationOnce(async () => interrupt());
    session.preview();
    await settled();
  }
  expect(heard).toEqual(['fail']);

  state.isInFront = true;
  session.preview();
  await settled();
  expect(heard).toEqual(['fail', 'other ok']);
});

test('failures are told, and the next clip plays', async () => {
  const { answer, player, onError } = open();
  player.setClip.mockRejectedValueOnce('no clip');
  player.play.mockImplementationOnce(() => {
    throw 'no sound';
  });
  player.pause.mockImplementationOnce(() => {
    throw 'no pause';
  });
  expect(await answer(true, true, true)).toEqual(['ok2']);
  // The failed pause is told first, because stop runs at once while setting and playing wait in
  // the queue. Each error is caught within its own step, so the third clip still plays.
  expect(onError.mock.calls).toEqual([['no pause'], ['no clip'], ['no sound']]);
});
