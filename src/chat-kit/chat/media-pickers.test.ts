/*
 * Runs the pickers against mocked Expo modules and a mocked chat service, both as iOS and as
 * another platform. Closing the sheet, opening a picker and sending a message all push into
 * `steps`, so one comparison checks what happened and in which order. `answer` sets what the
 * pickers give back, and `beforeEach` restores the case in which everything is granted, from which
 * single tests depart.
 */
import { getDocumentAsync } from 'expo-document-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { StoreName, TUIChatService, TUIStore } from '@/platform/im';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { holdNextCall } from '@/test/hold-next-call';
import {
  generateSafeFileType,
  pickFile,
  pickPicture,
  recordVideo,
  takePhoto,
} from './media-pickers';

// `CAMERA` and `LIBRARY` keep references to these functions from import on, so the tests give new
// behaviour to the same mocks instead of replacing them.
jest.mock('expo-image-picker');
jest.mock('expo-document-picker');
jest.mock('@/services/explain-before-permission');
/**
 * Read through a getter at each access, so a test can change the platform between two calls. Jest
 * lets a hoisted mock factory use an outer variable only when its name begins with "mock".
 */
let mockIsIOS: boolean;
jest.mock('../core/is-ios', () => ({
  get isIOS() {
    return mockIsIOS;
  },
}));

const steps: unknown[] = [];
const close = (fade?: true) => void steps.push(fade ? 'fade the sheet' : 'close the sheet');
const sends = ['sendImageMessage', 'sendVideoMessage', 'sendFileMessage'] as const;
const openConversation = (id: string) =>
  TUIStore.update(StoreName.CONV, 'currentConversationID', id);

const asset = {
  uri: 'file:///1.jpg',
  width: 400,
  height: 300,
  duration: 2500,
  fileName: '1',
  fileSize: 9,
};
const sent = { uri: asset.uri, fileName: '1', fileSize: 9 };
const document = { uri: 'file:///2.pdf', name: '2.pdf', size: 7, lastModified: 1 };

/**
 * `null` becomes a cancelled answer whose `assets` is `null` too; anything else becomes a list of
 * one.
 */
const answerOf = (picked: unknown) => ({ canceled: !picked, assets: picked && [picked] }) as never;
const granted = (isGranted: boolean) => ({ granted: isGranted }) as never;

/**
 * Gives all three pickers the same ending. The text 'a failure' is itself what gets thrown, after
 * the step is noted, so a failed opening still counts as a 'pick'.
 */
function answer(picked: unknown) {
  for (const launch of [launchCameraAsync, launchImageLibraryAsync, getDocumentAsync]) {
    jest.mocked(launch).mockImplementation(async () => {
      steps.push('pick');
      if (picked === 'a failure') throw picked;
      return answerOf(picked);
    });
  }
}

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so the answers that a test may have
  // changed are set again below.
  jest.clearAllMocks();
  steps.length = 0;
  mockIsIOS = false;
  openConversation('C2Ca');
  // The sizes live in the shared store, and one left by an earlier test would show up in the
  // comparison of the whole map.
  TUIStore.update(StoreName.CUSTOM, 'localImageAndVideoInfo', undefined);
  jest.mocked(explainBeforePermission).mockResolvedValue(true);
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue(granted(true));
  jest.mocked(requestMediaLibraryPermissionsAsync).mockResolvedValue(granted(true));
  for (const send of sends) {
    jest.spyOn(TUIChatService, send).mockImplementation(async ({ payload }) => {
      steps.push([send, payload.file]);
    });
  }
});

/**
 * The asset tells no MIME type, so 'image/jpeg' and 'video/mp4' come from its kind. A picture goes
 * out with its size and without a duration, a video the other way round.
 */
const photo = { ...sent, type: 'image/jpeg', width: 400, height: 300 };
const video = { ...sent, type: 'video/mp4', duration: 2500 };

test.each([
  [takePhoto, 'camera', 'images', asset, ['sendImageMessage', photo]],
  [pickPicture, 'storage', 'images', asset, ['sendImageMessage', photo]],
  [pickPicture, 'storage', 'images', { ...asset, type: 'video' }, ['sendVideoMessage', video]],
  [recordVideo, 'camera', 'videos', { ...asset, type: 'video' }, ['sendVideoMessage', video]],
  [
    pickFile,
    undefined,
    undefined,
    { ...document, mimeType: 'application/pdf' },
    ['sendFileMessage', { ...document, mimeType: 'application/pdf', type: 'application/pdf' }],
  ],
])(
  '%p sends what was picked, and closes the sheet at the right time',
  async (pick, explained, mediaTypes, picked, message) => {
    answer(picked);
    await pick(close);
    expect(steps).toEqual(['close the sheet', 'pick', message]);
    steps.length = 0;
    // On iOS the sheet is only faded before the picker opens, and closed once the picker has
    // answered but before the message is sent.
    mockIsIOS = true;
    await pick(close);
    expect(steps).toEqual(['fade the sheet', 'pick', 'close the sheet', message]);
    steps.length = 0;
    await pick();
    expect(steps).toEqual(['pick', message]);

    // Documents need no permission and leave no size behind, so the rest concerns pictures and
    // videos.
    if (!explained) return;
    expect(explainBeforePermission).toHaveBeenCalledWith(explained);
    const launch = explained === 'storage' ? launchImageLibraryAsync : launchCameraAsync;
    expect(launch).toHaveBeenCalledWith({
      mediaTypes,
      allowsEditing: false,
      quality: 1,
      preferredAssetRepresentationMode: 'compatible',
    });
    // Three runs picked the same `uri`, which is the key of the map, so a single entry remains.
    expect([...(TUIStore.getData(StoreName.CUSTOM, 'localImageAndVideoInfo') ?? [])]).toEqual([
      [asset.uri, { width: 400, height: 300 }],
    ]);
  },
);

// The third column holds the steps between leaving the sheet and the end, the fourth the logged
// texts in the order of `takePhoto`, `pickPicture`, `recordVideo`.
test.each([
  ['a refused explanation', { isExplained: false, isGranted: true }, [], []],
  [
    'a refused permission',
    { isExplained: true, isGranted: false },
    ['ask'],
    ['Camera permission denied', 'Media library permission denied', 'Camera permission denied'],
  ],
  ['a cancel', { isExplained: true, isGranted: true }, ['ask', 'pick'], []],
  [
    'a failure',
    { isExplained: true, isGranted: true },
    ['ask', 'pick'],
    ['Camera error:', 'Image picker error:', 'Error recording video:'],
  ],
])('after %s nothing is sent, and the sheet is closed', async (ending, answers, between, logs) => {
  const logged: unknown[] = [];
  // Keeps just the first argument: a failure is logged with the error behind the text.
  const log = (...texts: unknown[]) => void logged.push(texts[0]);
  jest.spyOn(console, 'log').mockImplementation(log);
  jest.spyOn(console, 'warn').mockImplementation(log);
  answer(ending === 'a failure' ? ending : null);
  jest.mocked(explainBeforePermission).mockResolvedValue(answers.isExplained);
  for (const ask of [requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync]) {
    jest.mocked(ask).mockImplementation(async () => {
      steps.push('ask');
      return granted(answers.isGranted);
    });
  }
  for (const pick of [takePhoto, pickPicture, recordVideo]) {
    steps.length = 0;
    mockIsIOS = true;
    await pick(close);
    mockIsIOS = false;
    await pick(close);
    // A cancel, for example, gives fade, ask, pick, close on iOS, and then close, ask, pick
    // elsewhere.
    const onIOS = ['fade the sheet', ...between, 'close the sheet'];
    expect(steps).toEqual([...onIOS, 'close the sheet', ...between]);
  }
  // Each picker ran once per platform, so its text is there twice in a row.
  expect(logged).toEqual(logs.flatMap((text) => [text, text]));
});

test.each(['a failure', null])(
  'a document picker that ends with %j only closes the sheet',
  async (ending) => {
    // A failure becomes `null` and a cancel has `null` for its assets; both end as an empty list,
    // from which no document can be taken.
    answer(ending);
    mockIsIOS = true;
    await pickFile(close);
    expect(steps).toEqual(['fade the sheet', 'pick', 'close the sheet']);
  },
);

test('what was picked never goes to another conversation', async () => {
  const finish = holdNextCall(jest.mocked(launchCameraAsync));
  const done = takePhoto();
  // The explanation and the permission are awaited first; by this tick `takePhoto` has got through
  // both and waits for the camera.
  await new Promise(process.nextTick);
  openConversation('C2Cb');
  finish(answerOf(asset));
  await done;
  expect(steps).toEqual([]);
});

test('two presses open one picker, and one that never answers holds up no later press', async () => {
  answer(asset);
  // With a clock that stands still, the 3000 ms during which further presses are ignored can't run
  // out by themselves.
  const now = jest.spyOn(performance, 'now').mockReturnValue(1_000_000);
  holdNextCall(jest.mocked(launchCameraAsync));
  // Not awaited, as its camera never answers. The two calls after it return at once, `pickFile`
  // too, because all pickers share one `openedAt`.
  takePhoto();
  await takePhoto();
  await pickFile(close);
  expect(steps).toEqual([]);
  // 4000 ms later the lock has run out although the first call still hangs. The next call finishes
  // and releases the lock, so the one after it opens at the same clock time: two picks.
  now.mockReturnValue(1_004_000);
  await takePhoto();
  await takePhoto();
  expect(steps.filter((step) => step === 'pick')).toHaveLength(2);
  now.mockRestore();
});

// A MIME type that isn't blank wins over the kind. Otherwise the kind is looked up without regard
// to case, a blank one counts as an image, and an unknown one goes out trimmed, with its case
// kept.
test.each([
  [' image/webp ', 'video', 'image/webp'],
  ['  ', ' VIDEO ', 'video/mp4'],
  [undefined, 'image', 'image/jpeg'],
  [undefined, ' livePhoto ', 'livePhoto'],
  [undefined, ' ', 'image/jpeg'],
  [undefined, null, 'image/jpeg'],
])('the type %j of a picked %j goes out as %j', (mimeType, kind, type) => {
  expect(generateSafeFileType(mimeType, kind)).toBe(type);
});
