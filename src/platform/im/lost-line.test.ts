/*
 * Runs the real chat modules against a made-up service, with fake timers and a fake WebSocket.
 * `Line` takes the place of the socket and hands each call to `service.answer`. The tests switch
 * `service.line`, let time go by with `pass`, then compare what arrived with what the store shows.
 * Each test logs in as a new account, which empties the stores that outlive the last one.
 */
import {
  StoreName,
  TUIChatEngine,
  TUIChatService,
  TUIConversationService,
  TUILogin,
  TUIStore,
} from '@/platform/im';
import { sendRequest } from '@/platform/send-request';

jest.mock('@/platform/send-request', () => ({ sendRequest: jest.fn() }));
jest.mock('@/platform/files', () => ({
  readFile: async () => new Blob(['a picture']),
  releaseBytes() {},
  releaseAddress() {},
}));

interface Call {
  id: number;
  call: string;
  data: { userID: string; ID: string; conversationID: string; payload: { text?: string } };
}

/** The chat service, and the line to it. */
const service = {
  line: 'works' as 'works' | 'refused' | 'dead',
  answerMs: 20,
  isRefusing: false,
  connections: 0,
  account: '',
  /** What has arrived, by its words. */
  arrived: [] as string[],
  recalled: [] as string[],
  sequence: 100,
  /** What others have written meanwhile: more than the newest page. */
  missed: [] as object[],

  answer({ call, data }: Call): unknown {
    const conversation = (conversationID: string) => ({
      conversationID,
      type: 'C2C',
      markList: [],
      groupAtInfoList: [],
      unreadCount: 0,
      clearedSequence: 0,
      peerReadSequence: 0,
      lastMessage: { type: 'text', payload: {}, lastSequence: service.sequence },
    });
    if (call === 'getConversationList') return ['C2Cchen', 'C2Cxu'].map(conversation);
    if (call === 'createUpload') return { uploadUrl: 'up', url: 'there' };
    if (call === 'openConversation') {
      const { conversationID } = data;
      // A page with messages says that older ones exist, so it needn't join up with what the app
      // already has.
      const page = { messages: service.missed, isCompleted: service.missed.length === 0 };
      return { conversation: conversation(conversationID), ...page };
    }
    if (call === 'login') service.account = data.userID;
    if (call === 'revokeMessage') service.recalled.push(data.ID);
    // Calls without a case get an answer without data, which is enough to complete them.
    if (call !== 'sendMessage') return undefined;
    service.arrived.push(data.payload.text ?? 'picture');
    // Counts up from 100, so the first message of a test gets 101.
    service.sequence += 1;
    const { sequence } = service;
    return { ...data, from: service.account, sequence, version: sequence };
  },
};

class Line {
  static newest: Line;
  private isClosed = false;
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;

  constructor() {
    service.connections += 1;
    Line.newest = this;
    const isRefused = service.line === 'refused';
    // A dead line calls nothing back, neither open nor close; a refused one closes after 20 ms.
    if (service.line !== 'dead') setTimeout(() => (isRefused ? this.close() : this.onopen?.()), 20);
  }

  send(text: string) {
    // The text is lost without a sign, as on a connection that only seems to be open.
    if (service.line !== 'works') return;
    const call: Call = JSON.parse(text);
    // Made at once, so a message counts as arrived even while its answer is still under way for
    // `answerMs`.
    const answer = service.isRefusing ? { error: 'busy' } : { data: service.answer(call) };
    const data = JSON.stringify({ id: call.id, ...answer });
    setTimeout(() => this.onmessage?.({ data }), service.answerMs);
  }

  close() {
    if (this.isClosed) return;
    this.isClosed = true;
    this.onclose?.();
  }
}

/**
 * The async form lets promises go on between timers, which the chains of calls and answers need.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const write = (text: string) => void TUIChatService.sendTextMessage({ payload: { text } });
const sendPicture = () =>
  void TUIChatService.sendImageMessage({ payload: { file: { uri: 'a', width: 4, height: 3 } } });
/**
 * A status other than success follows the words, as in `three unSend`.
 */
const shown = () =>
  TUIStore.getData(StoreName.CHAT, 'messageList')?.map(({ payload, status }) => {
    const words = 'text' in payload ? payload.text : 'picture';
    return status === 'success' ? words : `${words} ${status}`;
  });

function cut(line: 'refused' | 'dead') {
  service.line = line;
  // Only a refused line closes the open connection; a dead one leaves the app to find out for
  // itself.
  if (line === 'refused') Line.newest.close();
}

/** The upload ends with this status after so many seconds. */
function uploadFor(seconds: number, status = 200) {
  jest.mocked(sendRequest).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    return { status, isDone: status === 200, type: '', text: '' };
  });
}

async function logIn(userID: string) {
  const client = { SDKAppID: 1, framework: 'rn', useUploadPlugin: true } as const;
  const login = TUILogin.login({ ...client, userID, userSig: userID });
  // Awaited only after time has passed, as the connection opens on a fake timer.
  await pass(1);
  await login;
  await TUIChatEngine.login(TUILogin.getContext());
  TUIConversationService.switchConversation('C2Cchen');
  await pass(1);
}

let accounts = 0;

beforeEach(async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { WebSocket: Line });
  const fresh = { line: 'works', answerMs: 20, isRefusing: false, connections: 0 };
  Object.assign(service, fresh, { arrived: [], recalled: [], missed: [], sequence: 100 });
  // A user ID not used before makes `belongTo` drop the last test's data.
  accounts += 1;
  await logIn(`${accounts}`);
});

afterEach(async () => {
  await TUILogin.logout();
  jest.useRealTimers();
});

describe('a text after a picture', () => {
  // Each row has the upload's seconds and status, the moment to look, and what has arrived by
  // then. In the second the text goes alone by 12 seconds, while the picture follows at 30.
  test.each([
    ['waits for it', 8, 200, 8.2, ['picture', 'text']],
    ['goes on alone after ten seconds', 30, 200, 12, ['text']],
    ['goes on alone when the picture is refused', 3, 403, 3.2, ['text']],
  ])('%s, and stays below it', async (_, seconds, status, time, arrived) => {
    uploadFor(seconds, status);
    sendPicture();
    write('text');
    await pass(2);
    expect(service.arrived).toEqual([]);
    await pass(time - 2);
    expect(service.arrived).toEqual(arrived);
    await pass(30);
    // The picture keeps its place above the text even where it arrived later or failed.
    expect(shown()).toEqual([status === 200 ? 'picture' : 'picture fail', 'text']);
  });

  test('waits longer while the line is lost, and holds up no other conversation', async () => {
    uploadFor(50);
    sendPicture();
    write('text');
    await pass(3);
    cut('refused');
    // At 43 seconds the text has waited far beyond ten, yet it must still hold on for the picture,
    // whose upload ends at 50.
    await pass(40);
    service.line = 'works';
    await pass(5);
    TUIConversationService.switchConversation('C2Cxu');
    write('to another one');
    await pass(1);
    expect(service.arrived).toEqual(['to another one']);
    await pass(5);
    expect(service.arrived).toEqual(['to another one', 'picture', 'text']);
  });
});

test('texts arrive in order after minutes without a line, and fail after too many', async () => {
  cut('refused');
  write('one');
  await pass(200);
  write('two');
  // The first text is now 295 seconds old and still goes out.
  await pass(95);
  service.line = 'works';
  await pass(9);
  expect(service.arrived).toEqual(['one', 'two']);

  cut('refused');
  await pass(200);
  write('three');
  // The line has been gone for 495 seconds, but the text is 295 old: its own age counts, and it
  // fails before 305.
  await pass(295);
  expect(shown()).toEqual(['one', 'two', 'three unSend']);
  await pass(10);
  expect(shown()).toEqual(['one', 'two', 'three fail']);
});

test('whoever asks connects at once, and many who ask are no burden', async () => {
  cut('refused');
  await pass(200);
  const before = service.connections;
  for (let count = 0; count < 20; count++) {
    write(`${count}`);
    await pass(0.05);
  }
  // Twenty texts within one second may open two connections at most.
  expect(service.connections - before).toBeLessThanOrEqual(2);

  await pass(100);
  service.line = 'works';
  // Being online again must end a wait that has grown long, or 1.2 seconds wouldn't do.
  window.dispatchEvent(new Event('online'));
  await pass(1.2);
  expect(service.arrived).toHaveLength(20);
});

test('a line that has died unseen is found out by the first text', async () => {
  cut('dead');
  write('text');
  // Nothing closes the old connection, so only the missing answer can tell that it is dead.
  await pass(3);
  service.line = 'works';
  await pass(3);
  expect(service.arrived).toEqual(['text']);
});

test('a press that goes into a dead line is made on the next one', async () => {
  write('text');
  await pass(1);
  service.line = 'dead';
  const message = TUIStore.getData(StoreName.CHAT, 'messageList')?.at(-1);
  const recalling = message?.revokeMessage();
  await pass(5);
  service.line = 'works';
  await pass(10);
  await recalling;
  // The dead line swallowed the first call, so the one entry comes from a repeated one.
  expect(service.recalled).toEqual([message?.ID]);
});

test('a service that takes nobody in for a moment is asked again', async () => {
  // Every call fails with `busy`, the login too, and that must not end the attempts.
  service.isRefusing = true;
  Line.newest.close();
  await pass(5);
  service.isRefusing = false;
  write('text');
  await pass(3);
  expect(service.arrived).toEqual(['text']);
});

test('a slow line is given time', async () => {
  service.answerMs = 4_500;
  for (const text of ['one', 'two', 'three']) write(text);
  await pass(60);
  // Answers take 4.5 seconds. Counting the login's connection, the app may open just one more.
  expect([shown(), service.connections]).toEqual([['one', 'two', 'three'], 2]);
});

test('what was written before a long break stays in sight, below all that was missed', async () => {
  cut('refused');
  write('one');
  write('two');
  await pass(60);
  const missed = { ID: 'missed', type: 'text', payload: { text: 'missed' }, from: 'chen' };
  // The page ends at 300 and isn't complete, so it leaves a gap after the old messages. The two
  // texts get 301 and 302.
  service.missed = [{ ...missed, sequence: 300, version: 300 }];
  service.sequence = 300;
  service.line = 'works';
  await pass(9);
  expect(shown()).toEqual(['missed', 'one', 'two']);
});

test('another account never sends what this one wrote, which waits for its own', async () => {
  uploadFor(2);
  cut('refused');
  sendPicture();
  write('text');
  await pass(1);
  service.line = 'works';
  await logIn('another one');
  await pass(60);
  // Nothing may go out or show under the other account, even with a minute of working line.
  expect([service.arrived, shown()]).toEqual([[], []]);
  await logIn(`${accounts}`);
  await pass(4);
  expect(service.arrived).toEqual(['picture', 'text']);
});

test('another account sees messages in the order of the service', async () => {
  write('asked');
  await pass(1);
  const asked = TUIStore.getData(StoreName.CHAT, 'messageList')?.at(-1);
  // A copy of the same message with another sender and text, so the order has to come from
  // `sequence`: 90, 101, 102.
  const answered = { ...asked, ID: 'answer', from: 'chen', payload: { text: 'said before' } };
  service.missed = [
    { ...answered, ID: 'first', sequence: 90, payload: { text: 'first' } },
    { ...answered, sequence: 101 },
    { ...asked, sequence: 102 },
  ];
  await logIn('chen');
  expect(shown()).toEqual(['first', 'said before', 'asked']);
});

test('a phone that comes back after long sends what was written', async () => {
  // In the background no timer ends.
  const rest = () => jest.setSystemTime(Date.now() + 20 * 60_000);
  cut('refused');
  write('text');
  await pass(3);
  // The clock jumps twenty minutes while no timer runs, far more than the five or so after which a
  // waiting text fails.
  rest();
  service.line = 'works';
  window.dispatchEvent(new Event('online'));
  await pass(3);
  expect(service.arrived).toEqual(['text']);

  // A status of 500 is tried again, unlike the 403 above, which fails the picture for good.
  uploadFor(2, 500);
  sendPicture();
  await pass(3);
  rest();
  await pass(2);
  uploadFor(2);
  await pass(9);
  expect(service.arrived).toEqual(['text', 'picture']);
});
