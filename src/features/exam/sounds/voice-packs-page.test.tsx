/*
 * Runs the voice pack page and the answer sounds against one fake sound player, so that a preview
 * and a practice page can be checked by what is heard. The fake stores the clip it is given, and
 * moves it to the shared `sounding` once `play` succeeds; `players` rises at each creation and
 * falls at each release. `beforeEach` resets this state and the stored choice, so each test begins
 * with the default pack. The last test stacks real routes to see which page's player may sound.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { appKV } from '@/core/storage';
import { toast } from '@/core/toast';
import { createSoundPlayer } from '@/platform/sound';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { useAnswerSounds } from './use-answer-sounds';
import { VOICE_PACKS } from './voice-packs';
import { VoicePacksPage } from './voice-packs-page';

jest.mock('@/platform/sound', () => ({ createSoundPlayer: jest.fn() }));
jest.mock('@/core/toast', () => ({ toast: { error: jest.fn() } }));

// The `ok` clip of each pack becomes the pack's name, so `sounding` tells which pack is heard. The
// other clips keep their own values.
for (const { name, sources } of VOICE_PACKS) sources.ok = name;

/** What sounds now, by any player. */
let sounding: unknown;
/** Players that aren't released. */
let players = 0;
/**
 * The callbacks given to the player created last; tests call them to report an end or an error.
 */
let events: Parameters<typeof createSoundPlayer>[0];
const play = jest.fn();

beforeEach(() => {
  localStorage.clear();
  sounding = undefined;
  players = 0;
  play.mockReset();
  jest.mocked(createSoundPlayer).mockImplementation((given) => {
    events = given;
    players++;
    let clip: unknown;
    return {
      prepare() {},
      setClip(next) {
        clip = next;
      },
      async play() {
        // This is the outer mock, not the method itself. When it rejects, the next line doesn't
        // run and `sounding` stays as it was.
        await play();
        sounding = clip;
      },
      pause() {
        sounding = undefined;
      },
      release: () => void players--,
    };
  });
});

const openPacks = () => openRoutes('/packs', { './packs.tsx': VoicePacksPage });

const nameOf = (control: Element) => control.getAttribute('aria-label');

const whatIsHeard = () => screen.queryAllByRole('button', { name: /^停止试听/ }).map(nameOf);

test('one pack is heard at a time, until its end, another press or leaving the app', async () => {
  openPacks();
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const show = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  };

  await press('试听咕噜咕噜，少女音');
  expect([sounding, whatIsHeard()]).toEqual(['咕噜咕噜', ['停止试听咕噜咕噜，少女音']]);
  await press('试听啾啾，活力少女音');
  expect([sounding, whatIsHeard()]).toEqual(['啾啾', ['停止试听啾啾，活力少女音']]);
  await press('停止试听啾啾，活力少女音');
  expect([sounding, whatIsHeard()]).toEqual([undefined, []]);

  await press('试听啾啾，活力少女音');
  // The fake doesn't clear `sounding` at an end, so only the label is checked here.
  act(() => events.onEnd?.());
  expect(whatIsHeard()).toEqual([]);

  await press('试听啾啾，活力少女音');
  show('hidden');
  show('visible');
  expect([sounding, whatIsHeard()]).toEqual([undefined, []]);
});

test('a preview that fails says so once', async () => {
  openPacks();
  play.mockRejectedValueOnce('no sound');
  await press('试听啾啾，活力少女音');
  act(() => events.onError?.());
  expect(whatIsHeard()).toEqual([]);
  expect(jest.mocked(toast.error).mock.calls).toEqual([['试听失败，请重试']]);
});

test('the chosen pack is kept, and stays when another one can’t be stored', async () => {
  // `getByRole` throws unless exactly one radio is checked, so this also proves that a single pack
  // is active.
  const activeOne = () => nameOf(screen.getByRole('radio', { checked: true }));
  openPacks();
  expect(activeOne()).toBe('啾啾，已激活');

  const set = jest.spyOn(appKV, 'set').mockImplementationOnce(() => {
    throw new Error('full');
  });
  await press('咕噜咕噜，点击激活', 'radio');
  expect(toast.error).toHaveBeenLastCalledWith('激活失败，请重试');
  expect(activeOne()).toBe('啾啾，已激活');

  await press('咕噜咕噜，点击激活', 'radio');
  await press('咕噜咕噜，已激活', 'radio');
  expect(activeOne()).toBe('咕噜咕噜，已激活');
  // The failed write and the one that worked: pressing the pack that is already active stores
  // nothing.
  expect(set).toHaveBeenCalledTimes(2);

  // Another window changes it.
  localStorage.clear();
  // Browsers send `storage` only to other windows, so the test sends it by hand.
  act(() => void window.dispatchEvent(new Event('storage')));
  expect(activeOne()).toBe('啾啾，已激活');
});

let answer: (correct: boolean) => void;
function Practice() {
  answer = useAnswerSounds('practice', true);
  return null;
}

test('a page below follows the choice, is silent meanwhile, and ends with its player', async () => {
  const answerRightly = () => act(async () => answer(true));
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': () => null,
    './practice.tsx': Practice,
    './packs.tsx': VoicePacksPage,
  });
  act(() => router.push('/practice'));
  await answerRightly();
  expect(sounding).toBe('啾啾');

  act(() => router.push('/packs'));
  expect(sounding).toBeUndefined();
  await press('咕噜咕噜，点击激活', 'radio');
  // Answers given behind the packs page are silent but still count: 1 + 4 + 1 makes the next one
  // the sixth, and with five praise clips that is `ok` again, now from the new pack.
  for (let i = 0; i < 4; i++) await answerRightly();
  expect(sounding).toBeUndefined();

  act(() => router.back());
  // The sixth in a row.
  await answerRightly();
  expect([sounding, players]).toEqual(['咕噜咕噜', 1]);

  act(() => router.back());
  await answerRightly();
  // The fake's `release` leaves `sounding` alone, so silence and release are checked separately.
  expect([sounding, players]).toEqual([undefined, 0]);
});
