/*
 * Plays whole publishing runs against a small server held in memory, where calls and answers get
 * lost or come late, then compares the alert titles and the posts that are left. `answer` replaces
 * `send` on both HTTP clients, so the code above that level runs for real. A row names its steps,
 * `run` plays them in order, and the server and the steps share `posts`, `faults`, `late` and
 * `last`. The posts and the held calls begin empty for each case, and the faults come from the
 * row.
 */
import { act, cleanup } from '@testing-library/react';
import { pilotHttp, userHttp } from '@/core/http';
import { setCurrentRole, startSessionEpoch } from '@/core/storage';
import { showAlert } from '@/platform/alert';
import type { HttpRequest } from '@/platform/send-request';
import type { PostDraft } from '@/services/api/publish';
import { pickMedia, uploadImagesToCos } from '@/services/uploads';
import { openRoutes } from '@/test/open-routes';
import { press, pressText, type } from '@/test/press';
import { PublishDialog } from './publish-dialog';
import { PublishPage } from './publish-page';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Rows here use pictures, so the video side of uploading needs no functions.
jest.mock('@/services/uploads', () => ({ pickMedia: jest.fn(), uploadImagesToCos: jest.fn() }));
jest.mock('@/services/vod/upload-video', () => ({}));

interface StoredPost extends PostDraft {
  postId: string;
  author: unknown;
  publishedAt?: string;
}

/**
 * The call arrives but its answer doesn't, it never arrives, or it arrives before the next press or
 * after all of them.
 */
type Fault = 'answer lost' | 'call lost' | 'late' | 'last';

/**
 * Newest save first, which is also the order in which a row lists its expected posts.
 */
let posts: StoredPost[];
/**
 * A queue for each call name, from which every such call takes one entry. `undefined` lets a call
 * through: `[...Array(5), 'call lost']` lets five calls pass and loses the sixth.
 */
let faults: Partial<Record<string, Fault[]>>;
let late: (() => void)[];
let last: (() => void)[];

const find = (id: string) => posts.find(({ postId }) => postId === id);

type Call = (body: PostDraft & { postId: string }, author: unknown) => unknown;

/**
 * The keys are the last part of the request's path.
 */
const calls: Record<string, Call> = {
  // Without an id the post gets the next number, so '1' on an empty server. A known id is merged
  // over, which keeps its `publishedAt`; an id that is gone makes the post anew.
  save(body, author) {
    const { postId = String(posts.length + 1) } = body;
    const post = { ...find(postId), ...body, postId, author };
    posts = [post, ...posts.filter(({ postId }) => postId !== post.postId)];
    return { postId: post.postId };
  },
  // For a deleted post the date lands on a throwaway object and the call still succeeds. A
  // publication that arrives after the deletion therefore makes nothing public.
  publish: ({ postId }) => Object.assign(find(postId) ?? {}, { publishedAt: '2027-01-01' }),
  delete({ postId }) {
    posts = posts.filter((post) => post.postId !== postId);
    return {};
  },
  detail: ({ postId }) => find(postId),
  // Gives what this role has and hasn't published, so a post saved under one role doesn't show up
  // for the other.
  list: (_body, author) => ({
    list: posts.filter((post) => !post.publishedAt && post.author === author),
  }),
};

async function answer({ url, headers, body }: HttpRequest) {
  const call = url.split('/').at(-1) ?? '';
  // Nothing happens on the server until this is called. The body and the role are those of the
  // request, even if the role has changed by the time it arrives.
  const handle = () => calls[call](JSON.parse(String(body)), headers['X-App-Role']);
  const fault = faults[call]?.shift();
  if (fault === 'late') late.push(handle);
  if (fault === 'last') last.push(handle);
  // The server does its part here, and the throw below still leaves the app without an answer. For
  // 'call lost' nothing is done at all.
  if (fault === 'answer lost') handle();
  if (fault) throw new Error('The request was cut off');
  const data = handle();
  // A post that isn't found has no data, and it is answered with an error code inside a response
  // of status 200.
  const text = JSON.stringify(data ? { code: 0, data } : { code: 400, message: '动态不存在' });
  return { status: 200, isDone: true, type: 'application/json', text };
}

/** What people do, and what happens to them. */
const steps = {
  async 发布() {
    // Held calls arrive just before the press, so the app meets their effects in what it does
    // next. `splice(0)` empties the queue, and none arrives twice.
    for (const arrive of late.splice(0)) arrive();
    await pressText('发布');
  },
  async 存草稿() {
    for (const arrive of late.splice(0)) arrive();
    // The page and the dialog name this button differently.
    await press(/^(存草稿箱|保存)$/);
  },
  改标题: async () => type('标题', '改过'),
  // Unmounts the page while its run may still be going on.
  离开: async () => cleanup(),
  async 打开草稿() {
    await act(async () => openRoutes('/', { './index.tsx': Editor }));
  },
  换身份: async () => setCurrentRole('pilot'),
  重新登录: async () => startSessionEpoch('user'),
  // Calls the server directly, past `answer`, so it uses up no fault.
  在别处发布: async () => void calls.publish(posts[0] as never, 'user'),
  async 发布到达() {
    for (const arrive of last.splice(0)) arrive();
  },
  在别处删除: async () => void posts.shift(),
  // Presses the second button of the last alert. If that alert has no buttons, nothing happens,
  // and the row then expects no further title.
  重试: () => act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.()),
};
type Step = keyof typeof steps;

interface Case {
  faults?: typeof faults;
  /** While the first upload is on its way. */
  meanwhile?: Step[];
  steps: Step[];
  told: string[];
  /** What the server has at the end. */
  posts: string[];
}

async function run({ meanwhile = [], ...row }: Case) {
  faults = row.faults ?? {};
  jest.mocked(uploadImagesToCos).mockImplementation(async (assets) => {
    // Emptied on the first upload, so a retry doesn't go through the same steps again.
    for (const step of meanwhile.splice(0)) await steps[step]();
    return assets.map(({ uri }) => ({ url: `key of ${uri}` }));
  });
  for (const step of row.steps) await steps[step]();
  // What is still held arrives after the last step and before the comparison, so a row also proves
  // that a very late publication does no harm.
  for (const arrive of last) arrive();
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(row.told);
  expect(
    posts.map(
      ({ author, title, publishedAt }) => `${author} ${title} ${publishedAt ? '公开' : '草稿'}`,
    ),
  ).toEqual(row.posts);
}

beforeEach(() => {
  jest.resetAllMocks();
  setCurrentRole('user');
  for (const client of [userHttp, pilotHttp]) client.send = answer;
  posts = [];
  late = [];
  last = [];
});

/**
 * The id fits both the first post that the server numbers and the draft that the second table puts
 * there.
 */
const Editor = () => <PublishDialog onClosed={() => {}} postId="1" />;

// Take the late save. The first press gets no answer and tells '未收到保存结果'; the second one first
// lets '收工' arrive as post 1 and then saves '改过'. One draft has to remain, not two. A saved draft
// adds nothing to `told`, because the page reports it in a dialog of its own and not by
// `showAlert`.
test.each<[string, Case]>([
  [
    'the answer to the save is lost',
    {
      faults: { save: ['answer lost'] },
      steps: ['发布'],
      told: ['发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'the save arrives late, after the text was changed',
    {
      faults: { save: ['late'] },
      steps: ['存草稿', '改标题', '存草稿'],
      told: ['未收到保存结果'],
      posts: ['user 改过 草稿'],
    },
  ],
  [
    'the save and the question after it get no answer, and then the text is changed',
    {
      faults: { save: ['answer lost'], list: ['call lost'] },
      steps: ['存草稿', '改标题', '存草稿'],
      told: ['未收到保存结果'],
      posts: ['user 改过 草稿'],
    },
  ],
  [
    'the answer to the publication is lost',
    {
      faults: { publish: ['answer lost'] },
      steps: ['发布'],
      told: ['发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'the publication never arrives, and the changed text is kept as a draft',
    {
      faults: { publish: ['call lost'] },
      steps: ['发布', '改标题', '存草稿'],
      told: ['未收到发布结果'],
      posts: ['user 改过 草稿'],
    },
  ],
  [
    'the publication arrives after the changed text was kept as a draft',
    {
      faults: { publish: ['last'] },
      steps: ['发布', '改标题', '存草稿'],
      told: ['未收到发布结果'],
      posts: ['user 改过 草稿'],
    },
  ],
  [
    'it is kept as a draft after all, which takes three tries',
    {
      faults: { publish: ['last'], delete: ['call lost', 'answer lost'] },
      steps: ['发布', '存草稿', '存草稿', '存草稿'],
      told: ['未收到发布结果', '未收到发布结果', '未收到发布结果'],
      posts: ['user 收工 草稿'],
    },
  ],
  [
    'it is public by the time that it is kept as a draft after all',
    {
      faults: { publish: ['last'], delete: ['call lost'] },
      steps: ['发布', '存草稿', '发布到达', '存草稿'],
      told: ['未收到发布结果', '未收到发布结果', '发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'it is public by the time that its changed text is kept as a draft',
    {
      faults: { publish: ['last'], delete: ['call lost'] },
      steps: ['发布', '改标题', '存草稿', '发布到达', '存草稿'],
      told: ['未收到发布结果', '未收到发布结果', '之前的内容已经发布'],
      posts: ['user 改过 草稿', 'user 收工 公开'],
    },
  ],
  [
    'it is published after all, from the post that was to keep it as a draft',
    {
      faults: {
        publish: ['last', 'answer lost'],
        delete: ['call lost'],
        detail: [...Array(5), 'call lost'],
      },
      steps: ['发布', '存草稿', '发布', '发布'],
      told: ['未收到发布结果', '未收到发布结果', '未收到发布结果', '发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'nobody knows whether it is public, and it is then kept as a draft',
    {
      faults: { publish: ['answer lost'], detail: ['call lost'] },
      steps: ['发布', '存草稿'],
      told: ['未收到发布结果', '发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'the publication arrives late, and what was changed since becomes a draft of its own',
    {
      faults: { publish: ['late'] },
      steps: ['发布', '改标题', '存草稿', '存草稿'],
      told: ['未收到发布结果', '之前的内容已经发布'],
      posts: ['user 改过 草稿', 'user 收工 公开'],
    },
  ],
  [
    'the network is gone for good',
    {
      faults: {
        publish: ['answer lost'],
        detail: ['call lost', 'call lost', 'call lost'],
      },
      steps: ['发布', '发布', '存草稿'],
      told: ['未收到发布结果', '未收到发布结果', '未收到发布结果'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'the role changes while the pictures go up',
    {
      meanwhile: ['离开', '换身份'],
      steps: ['发布'],
      told: ['发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'the page is gone when the save fails, and it is tried again from the alert',
    {
      faults: { save: ['call lost'] },
      meanwhile: ['离开', '换身份'],
      steps: ['发布', '重试'],
      told: ['发布失败', '发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'somebody else logs in while the pictures go up',
    { meanwhile: ['重新登录'], steps: ['发布'], told: ['发布失败'], posts: [] },
  ],
  [
    'its login and its page are gone, and no other try could help',
    { meanwhile: ['离开', '重新登录'], steps: ['发布', '重试'], told: ['发布失败'], posts: [] },
  ],
])('a new post: %s', async (_name, row) => {
  await act(async () => openRoutes('/', { './index.tsx': PublishPage }));
  type('标题', '收工');
  // A title and one picture, which is also the cover, are enough to publish. The upload itself
  // waits for the press, and that is when `meanwhile` is played.
  jest
    .mocked(pickMedia)
    .mockResolvedValueOnce([{ uri: 'sunset', type: 'image', width: 8, height: 6 }]);
  await pressText('图片或视频');
  await run(row);
});

// These begin with a post that is already on the server, and in the dialog, where a successful
// save shows no alert. That is why a row that ends well can expect no titles at all.
test.each<[string, Case]>([
  [
    'the answer to the publication is lost, and the changed text saved',
    {
      faults: { publish: ['late'] },
      steps: ['发布', '改标题', '存草稿', '存草稿'],
      told: ['未收到发布结果', '之前的内容已经发布'],
      posts: ['user 改过 草稿', 'user 收工 公开'],
    },
  ],
  [
    'it is opened again and saved before its publication arrives',
    {
      faults: { publish: ['last'] },
      steps: ['发布', '离开', '打开草稿', '改标题', '存草稿'],
      told: ['未收到发布结果'],
      posts: ['user 改过 草稿'],
    },
  ],
  [
    'another window has published it',
    {
      steps: ['在别处发布', '存草稿'],
      told: ['发布成功'],
      posts: ['user 收工 公开'],
    },
  ],
  [
    'another window has deleted it',
    { steps: ['在别处删除', '改标题', '存草稿'], told: [], posts: ['user 改过 草稿'] },
  ],
])('a draft: %s', async (_name, row) => {
  const picture = { url: 'sunset.png', width: 8, height: 6 };
  // The author is the role set before each test, so the list of drafts includes this post.
  posts = [
    {
      ...{ postId: '1', author: 'user', publishType: 1, title: '收工', mediaType: 1 },
      ...{ images: [picture], coverUrl: picture.url },
    },
  ];
  // The draft is loaded before `run` puts the row's faults in place, so they count from the first
  // step on.
  await steps.打开草稿();
  await run(row);
});
