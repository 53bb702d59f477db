/*
 * Gets pages of videos, the token that plays one, and the temporary keys for an upload. Answers
 * about pages and play tokens are read through NAMES, whose alternatives pickString and pickNumber
 * try in order. A page answer that cannot be read becomes an empty list, whereas a play token or
 * upload secret that is absent ends in an ApiError.
 */
import { ApiError, type RequestOptions, request } from '@/core/http';
import type { Account } from '@/core/storage';
import { createVidFeedItem, type VodFeedItem } from '@/services/vod/feed-item';
import { type Fields, isFields, recordOf, toText } from './fields';
import { type PageResult, toPageResult } from './paging';

export const VOD_VIDEO_LIST_PATH = '/api/v1/video/page';
export const VOD_PLAY_AUTH_PATH = '/api/v1/vod/play/token';
const VOD_UPLOAD_STS_PATH = '/api/v1/vod/upload/token';

type CallOptions = Pick<RequestOptions, 'showLoading' | 'role'>;

/** What the video service asks for before it plays a video. */
export interface VodPlayAuth {
  vid: string;
  /** Means nothing to the app. */
  playAuthToken: string;
  /**
   * Undefined when the answer holds no finite number for it; the token is still returned.
   */
  expireSeconds?: number;
}

export async function fetchVodVideoPage(
  page: number,
  pageSize: number,
  { showLoading = false, role }: CallOptions = {},
): Promise<PageResult<VodFeedItem>> {
  const options = { method: 'GET', params: { page, pageSize }, showLoading, role };
  const answer = await request(VOD_VIDEO_LIST_PATH, options);
  return toPageResult(normalizeVideoListPage(answer), page, pageSize);
}

export async function fetchVodPlayAuth(
  vid: string,
  { showLoading = false, role }: CallOptions = {},
): Promise<VodPlayAuth> {
  const options = { method: 'POST', data: { vid }, showLoading, role };
  const auth = normalizePlayAuthPayload(await request(VOD_PLAY_AUTH_PATH, options));
  if (!auth) throw new ApiError(0, '播放 Token 接口返回格式不正确');
  return auth;
}

/** Temporary keys with which the app itself gives a video to the video service. */
const toVodStsToken = recordOf({
  AccessKeyId: toText,
  SecretAccessKey: toText,
  SessionToken: toText,
  CurrentTime: toText,
  ExpiredTime: toText,
  /** Where the service keeps the video. */
  spaceName: toText,
  appId: toText,
});

export type VodStsToken = ReturnType<typeof toVodStsToken>;

export async function fetchVodUploadStsToken(account?: Account): Promise<VodStsToken> {
  const options = { method: 'POST', showLoading: false, account };
  const answer = await request(VOD_UPLOAD_STS_PATH, options);
  const token = toVodStsToken(answer);
  // Members that are absent read as empty texts instead of failing, so an answer without keys
  // shows itself only here.
  if (!token.SecretAccessKey) throw new ApiError(0, '获取上传凭证失败');
  return token;
}

/** The server names the same things in several ways; the first that has a value counts. */
const NAMES = {
  rows: ['list', 'records', 'items', 'rows', 'data'],
  total: ['total', 'totalCount', 'count'],
  vid: ['vid', 'videoId', 'video_id', 'volcVid'],
  id: ['id', 'videoId', 'video_id'],
  title: ['title', 'name', 'videoTitle', 'video_name'],
  playAuthToken: ['playAuthToken', 'play_auth_token', 'playAuth', 'token'],
  expireSeconds: ['expireSeconds', 'expire_seconds'],
};

export function normalizeVideoListPage(answer: unknown): { list: VodFeedItem[]; total: number } {
  if (!isFields(answer)) return { list: [], total: 0 };
  // Takes the first name whose value is not null or undefined, whether or not it is an array. So {
  // list: null, records: [...] } reads records, but { list: {}, records: [...] } gives no rows.
  const rows = NAMES.rows.map((name) => answer[name]).find((value) => value != null);
  const list = (Array.isArray(rows) ? rows : [])
    .map(normalizeVideoListItem)
    .filter((item) => item !== undefined);
  // A total of 0 from the server is kept, since ?? replaces only a missing one. The fallback
  // counts the rows left on this page after the filter, not those of other pages.
  return { list, total: pickNumber(answer, NAMES.total) ?? list.length };
}

/**
 * Gives undefined for a row that is no record or names no video, and the caller filters it out. A
 * row with only volcVid 'v3' gets the id 'v3' and the title '视频 v3'.
 */
function normalizeVideoListItem(row: unknown): VodFeedItem | undefined {
  const vid = isFields(row) && pickString(row, NAMES.vid);
  if (!vid) return undefined;
  return createVidFeedItem({
    id: pickString(row, NAMES.id) ?? vid,
    vid,
    title: pickString(row, NAMES.title) ?? `视频 ${vid}`,
    playAuthToken: pickString(row, NAMES.playAuthToken),
  });
}

function normalizePlayAuthPayload(answer: unknown): VodPlayAuth | undefined {
  if (!isFields(answer)) return undefined;
  const vid = pickString(answer, NAMES.vid);
  const playAuthToken = pickString(answer, NAMES.playAuthToken);
  // The vid must come from the answer itself: the one that was asked for is not filled in, so a
  // token without a vid is refused as well.
  if (!vid || !playAuthToken) return undefined;
  return { vid, playAuthToken, expireSeconds: pickNumber(answer, NAMES.expireSeconds) };
}

/**
 * Values of another type are skipped, not converted: for { id: 7, video_id: 'v2' } the id names
 * give 'v2'. An empty text is skipped too, so a later name can still supply the value.
 */
function pickString(record: Fields, names: string[]): string | undefined {
  return names
    .map((name) => record[name])
    .find((value): value is string => typeof value === 'string' && value !== '');
}

/**
 * Passes over numeric text such as '12' as well as NaN and the infinities, but accepts 0.
 */
function pickNumber(record: Fields, names: string[]): number | undefined {
  return names
    .map((name) => record[name])
    .find((value): value is number => typeof value === 'number' && Number.isFinite(value));
}
