/*
 * Answers the signed calls before and after a video's upload, told apart by the Action in the
 * query. ApplyUploadInfo opens an entry in world.videos.uploads and returns its address and
 * authorization, with which takeVideo adds the file. Any other action counts as the commit, which
 * turns the entry into a video and gives its id.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { send } from '../http/answer';
import { randomToken } from '../world/random-token';
import type { World } from '../world/world';
import { findVodSignatureFault } from './vod-signature';

export const VOD_OPEN_API_PATH = '/?Action=';
export const VOD_FILES_PATH = '/vod/files/';
/** Where the marketplace keeps its videos. */
export const VIDEO_SPACE = 'heyi-yuntu';

/** The two calls around the upload of a video: one gives it a place, the other an id. */
export function answerVodOpenApi(world: World, request: IncomingMessage, response: ServerResponse) {
  const refuse = (status: number, code: string) => {
    const fault = { Code: code, Message: MESSAGES[code] ?? `请求被拒绝（${code}）` };
    send(response, status, 'json', JSON.stringify({ ResponseMetadata: { Error: fault } }));
  };
  const reply = (Data: object) =>
    send(response, 200, 'json', JSON.stringify({ ResponseMetadata: {}, Result: { Data } }));

  const fault = findVodSignatureFault(request, world.storageKeys);
  if (fault) return refuse(403, fault);
  // A request's url has no host, and URL needs one to parse it; this one is not used further.
  const { searchParams: query } = new URL(request.url ?? '', 'http://127.0.0.1');
  if (query.get('SpaceName') !== VIDEO_SPACE) return refuse(404, 'SpaceNotFound');

  if (query.get('Action') === 'ApplyUploadInfo') {
    const [storeUri, auth, SessionKey] = [`videos/${randomToken()}`, randomToken(), randomToken()];
    world.videos.uploads.set(SessionKey, { storeUri, auth });
    const UploadAddress = {
      SessionKey,
      StoreInfos: [{ StoreUri: storeUri, Auth: auth }],
      VpcTosUploadAddress: {
        PutUrl: `http://${request.headers.host}${VOD_FILES_PATH}${storeUri}`,
        PutUrlHeaders: { Authorization: auth },
      },
    };
    return reply({ UploadAddress });
  }

  const sessionKey = query.get('SessionKey') ?? '';
  const upload = world.videos.uploads.get(sessionKey);
  // The commit has to repeat the place and authorization that were given for this session.
  const isOwn =
    query.get('StoreInfos[0].StoreUri') === upload?.storeUri &&
    query.get('StoreInfos[0].Auth') === upload?.auth;
  // The file is missing until takeVideo has accepted it, so a commit that comes too early ends
  // here.
  if (!upload?.file || !isOwn) return refuse(400, 'UploadNotFound');
  // A session is good for one commit: repeating it finds no upload and adds no second video.
  world.videos.uploads.delete(sessionKey);
  reply({ Vid: world.videos.add(upload.file), Mid: randomToken() });
}

/**
 * Codes that are not listed, such as SpaceNotFound, get the general sentence with the code in it.
 */
const MESSAGES: Record<string, string> = {
  ExpiredToken: '上传凭证已过期，请重试',
  RequestTimeTooSkewed: '手机时间不准，请校准后重试',
  UploadNotFound: '没有找到上传的视频，请重新上传',
};
