/*
 * Runs the whole kit against a mocked engine and a mocked `fetch`, and checks which engines exist
 * at each step. The kit's modules keep their addresses, holders and strategies from one test to
 * the next. So each test uses videos of its own and stops its players, which leaves `mockLoaded`
 * empty for the one after it.
 */
import { Engine } from '@/platform/video-engine';
import {
  createVidSource,
  enableEngineStrategy,
  FillModeType,
  initEnvironment,
  initPlayer,
  StrategyScene,
  StrategyType,
  setPreRenderCallback,
  setStrategySources,
} from '.';

/** Engines that are loaded and not released, by the addresses of their videos. */
const mockLoaded: string[] = [];

jest.mock('@/platform/video-engine', () => ({
  // Jest moves this call above the imports. The factory may still use `mockLoaded`, because that
  // is read only when an engine is made.
  prepareVideos: async () => {},
  Engine: jest.fn((address: string) => {
    mockLoaded.push(address);
    return {
      listen: jest.fn(),
      setLooping: jest.fn(),
      setFilled: jest.fn(),
      play: jest.fn(),
      pause: jest.fn(),
      release: () => mockLoaded.splice(mockLoaded.indexOf(address), 1),
    };
  }),
}));

const engines = jest.mocked(Engine);
const ask = jest.fn();
const listener = {
  onPrepared: jest.fn(),
  onReadyToDisplay: jest.fn(),
  onLoadStateChanged: jest.fn(),
  onPlaybackStateChanged: jest.fn(),
  onCurrentPlaybackTimeUpdate: jest.fn(),
  onError: jest.fn(),
};
const source = (vid: string) => createVidSource({ vid, playAuthToken: `for ${vid}` });
/**
 * A timer runs after the promises that are already on their way, so the mocked answers have
 * arrived by then. It needs real timers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

async function open(vid: string) {
  const player = await initPlayer({ viewId: vid, fillMode: FillModeType.FillModeAspectFit });
  player.setListener(listener);
  player.setVideoSource(source(vid));
  return player;
}

beforeEach(async () => {
  // Forgets calls and results but keeps implementations, so the engine mock goes on working.
  jest.clearAllMocks();
  globalThis.fetch = ask;
  ask.mockImplementation(async (_url, { body }) => ({
    ok: true,
    // The address is the video's id, so engines can be told apart by it.
    json: async () => ({ url: JSON.parse(body).vid }),
  }));
  await initEnvironment({ serviceUrl: 'http://127.0.0.1' });
});

test('the next video loads ahead, and whoever comes to it takes it over', async () => {
  const onPlayerCreated = jest.fn((player) =>
    player.setDisplayMode(FillModeType.FillModeAspectFill),
  );
  enableEngineStrategy(StrategyType.PreRender, StrategyScene.SmallVideo);
  setPreRenderCallback({ onPlayerCreated });
  setStrategySources(['a', 'b', 'c', 'd'].map(source));
  const a = await open('a');
  const b = await open('b');
  a.play();
  b.prepare();
  await settle();
  // With `a` playing and `b` held, `c` is the first free video after `a`, and `d` has to wait. The
  // four requests come from setting the list; the players and the loading ahead reuse their
  // answers.
  expect([mockLoaded.sort(), ask.mock.calls.length]).toEqual([['a', 'b', 'c'], 4]);
  expect(onPlayerCreated).toHaveBeenCalledTimes(1);

  const made = engines.mock.calls.length;
  const c = await open('c');
  c.prepare();
  const ahead = engines.mock.results[engines.mock.calls.findIndex(([vid]) => vid === 'c')].value;
  // The callback filled the surface first, then the player that took the engine over set its own
  // mode.
  expect(ahead.setFilled.mock.calls).toEqual([[true], [false]]);
  await settle();
  // No second engine for `c`: taking it over made room to load `d`.
  expect(engines.mock.calls.slice(made)).toEqual([['d']]);

  // Stopping `b` frees it, so it becomes the next after `a` and `d` is released. Stopping `c`
  // leaves no holders, which drops `b` before its engine is made.
  for (const player of [a, b, c]) player.stop();
  expect(mockLoaded).toEqual([]);
});

test('a player that was stopped or paused while its address was on the way stays silent', async () => {
  const stopped = await open('e');
  stopped.play();
  stopped.stop();
  const paused = await open('f');
  paused.play();
  paused.pause();
  await settle();
  expect(mockLoaded).toEqual(['f']);
  // The first engine since the mocks were cleared is that of `f`, as `e` never got one.
  expect(engines.mock.results[0].value.play).not.toHaveBeenCalled();
  paused.stop();
});

test('an answer that never comes holds up no later player', async () => {
  // Has to come before `play`, which starts the timeout at once.
  jest.useFakeTimers();
  ask.mockImplementationOnce(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', reject)),
  );
  const lost = await open('h');
  const playing = lost.play();
  jest.advanceTimersByTime(10_000);
  await playing;
  expect(listener.onError).toHaveBeenCalledWith('视频地址获取失败', undefined);
  jest.useRealTimers();
  lost.stop();
  // The failure removed the address from the map, so this player sends a new request, which the
  // usual mock answers.
  const second = await open('h');
  await second.play();
  expect(mockLoaded).toEqual(['h']);
  second.stop();
});

test('a refused address is told, and asked for again by the next player', async () => {
  // Holds for one request only; the second player gets the usual answer.
  ask.mockResolvedValueOnce({ ok: false, status: 403 });
  const refused = await open('g');
  await refused.play();
  expect(listener.onError.mock.calls).toEqual([['视频地址获取失败', 403]]);
  refused.stop();
  const second = await open('g');
  await second.play();
  expect(mockLoaded).toEqual(['g']);
  second.stop();
});
