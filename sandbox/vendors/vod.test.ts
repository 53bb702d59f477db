/** @jest-environment-options {"customExportConditions": ["node"]} */
import { settings } from '@/core/settings';
import { getAccount, startSessionEpoch } from '@/core/storage';
import { fetchVodPlayAuth, fetchVodUploadStsToken, fetchVodVideoPage } from '@/services/api/vod';
import { buildAuthorization } from '@/services/vod/build-authorization';
import { uploadVideo } from '@/services/vod/upload-video';
import { VolcUploader } from '@/services/vod/volc-uploader';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';

/**
 * Assigned anew before each test, which is why `fileUri` is a function: a constant would be worked
 * out before there is an address.
 */
let sandbox: Sandbox;
/** Any file that can be read serves as a video. */
const fileUri = () => `${sandbox.urls.api}/images/avatars/1.svg`;

// A new sandbox for each test lets the counts of uploads start afresh. The address is set again
// too, because some tests below point it at a place where nobody answers.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  Object.assign(settings, { vodServiceUrl: sandbox.urls.vendors });
});
// Undoes the frozen clock and the muted console. The result of `close` is returned so that Jest
// can wait for it before the next test starts.
afterEach(() => {
  jest.restoreAllMocks();
  return sandbox.close();
});

/**
 * `change` is spread last and so replaces single fields of a newly fetched token, while the others
 * stay valid.
 */
const upload = async (change = {}, uri = fileUri()) =>
  new VolcUploader({ ...(await fetchVodUploadStsToken()), ...change }).upload(uri);

test('an uploaded video arrives whole, and plays for whoever has a token for it', async () => {
  const { vid, tosKey } = await upload();
  expect(vid).toMatch(/^v\w{19,}$/);
  expect(tosKey).toMatch(/^videos\//);
  const { videos } = sandbox.world;
  expect(String(videos.videos.get(vid)?.bytes)).toContain('<svg');

  const { playAuthToken } = await fetchVodPlayAuth(vid);
  expect(videos.findToPlay(vid, playAuthToken)).toBeTruthy();
  // A token belongs to one video: with the vid of another it finds nothing.
  const [other] = (await fetchVodVideoPage(1, 1)).list;
  expect(videos.findToPlay(other.vid, playAuthToken)).toBeUndefined();
  // The argument is worked out while the spy still passes calls on, so the clock stands still 601
  // seconds from now. By then the same token no longer finds its video.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 601_000);
  expect(videos.findToPlay(vid, playAuthToken)).toBeUndefined();
});

test.each([
  [{ SecretAccessKey: 'wrong' }, { step: 'apply', status: 403 }, /SignatureDoesNotMatch/],
  [{ SessionToken: '' }, { step: 'apply', status: 403 }, /InvalidSecurityToken/],
  [{ spaceName: 'another' }, { step: 'apply', status: 404 }, /SpaceNotFound/],
])('with %j nothing is uploaded', async (change, fault, message) => {
  // One attempt is awaited twice, so both expectations look at the same error.
  const refused = upload(change);
  await expect(refused).rejects.toMatchObject({ name: 'UploadError', ...fault });
  await expect(refused).rejects.toThrow(message);
  expect(sandbox.world.videos.uploads.size).toBe(0);
});

test('tells at which step an upload failed, and why', async () => {
  // A source that can't be read also counts as step `tos`.
  await expect(upload({}, `${sandbox.urls.api}/images/none.mp4`)).rejects.toMatchObject({
    step: 'tos',
    message: expect.stringMatching(/^读取文件失败/),
  });
  const { uploads } = sandbox.world.videos;
  // Once the upload has been applied for, the service forgets it, so the transfer is refused.
  const uploader = new VolcUploader(await fetchVodUploadStsToken(), {
    onApply: () => uploads.clear(),
  });
  await expect(uploader.upload(fileUri())).rejects.toMatchObject({
    ...{ step: 'tos', status: 403, message: 'TOS 上传失败 (403): AccessDenied' },
  });
  // The same loss one step later: the bytes have been sent, and only the commit fails.
  const late = new VolcUploader(await fetchVodUploadStsToken(), {
    onTosUpload: () => uploads.clear(),
  });
  await expect(late.upload(fileUri())).rejects.toMatchObject({ step: 'commit', status: 400 });
  // The test's browser logs what it can't reach.
  jest.spyOn(console, 'error').mockImplementation();
  Object.assign(settings, { vodServiceUrl: 'http://127.0.0.1:9' });
  await expect(upload()).rejects.toThrow('网络请求失败: 请检查网络后重试');
});

test('a video that is there is only confirmed again, unless the service has forgotten it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { uploads } = sandbox.world.videos;
  const shares: number[] = [];
  // With `isCutOff` the address changes during the progress report above 0.98, late enough for the
  // file to be there and early enough for the commit to fail.
  const send = (isCutOff: boolean) =>
    uploadVideo(fileUri(), getAccount(), (share) => {
      shares.push(share);
      // The file has arrived.
      if (isCutOff && share > 0.98)
        Object.assign(settings, { vodServiceUrl: 'http://127.0.0.1:9' });
    });
  const lose = () => expect(send(true)).rejects.toMatchObject({ step: 'commit' });
  const reconnect = () => Object.assign(settings, { vodServiceUrl: sandbox.urls.vendors });

  await lose();
  // A share of 1 is kept for a confirmed video, so an upload that was cut off stays below it.
  expect(Math.max(...shares)).toBeLessThan(1);
  reconnect();
  const { vid } = await send(false);
  expect(shares.at(-1)).toBe(1);
  // The confirmation has used up the waiting upload. Sending the same file once more still gives
  // the same vid.
  expect(uploads.size).toBe(0);
  expect((await send(false)).vid).toBe(vid);

  startSessionEpoch('user');
  await lose();
  // Now there is nothing left to confirm, so the file has to be sent again and gets another vid.
  uploads.clear();
  reconnect();
  expect((await send(false)).vid).not.toBe(vid);

  // Somebody else has no part in what is there.
  startSessionEpoch('user');
  await lose();
  reconnect();
  startSessionEpoch('user');
  await send(false);
  // What remains is the first person's unconfirmed upload. Had the second one taken it over, the
  // count would be 0.
  expect(uploads.size).toBe(1);
});

test('without a security token the signature names one header less', () => {
  const names = (sessionToken?: string) =>
    buildAuthorization(
      { accessKeyId: 'a', secretAccessKey: 'b', sessionToken },
      {},
    ).Authorization.match(/SignedHeaders=([^,]+)/)?.[1];
  // The names are in alphabetical order, so that of the token comes last.
  const always = 'content-type;host;x-content-sha256;x-date';
  expect([names(), names('token')]).toEqual([always, `${always};x-security-token`]);
});
