/*
 * Names the places in the app that code can navigate to, as plain paths or as functions that build
 * a path with its parameters. The tables are constant, and the `Page` type is derived from their
 * literal texts, so a path that is added here can be opened at once, and one that is removed stops
 * its callers from compiling. The functions at the end choose between the tables by role.
 */
import type { AppRole } from '@/core/storage';
import type { RouteId } from './route-params';

/**
 * `Path` keeps the exact text of the path in the result's type; as a mere `string` it would no
 * longer fit `Page`. The id becomes a text, 7 turning into '7'.
 */
const shopRoute = <Path extends string>(pathname: Path, shopId: RouteId) => ({
  pathname,
  params: { shopId: String(shopId) },
});

/** The pages behind these decode both texts once more. */
const addressRoute = <Path extends string>(pathname: Path, { url, title }: AddressTarget) => ({
  pathname,
  params: { url: encodeURIComponent(url), ...(title && { title: encodeURIComponent(title) }) },
});

interface AddressTarget {
  url: string;
  /**
   * An empty title counts as none, and the parameter is then left out.
   */
  title?: string;
}

/** Routes that both roles reach. */
export const commonRoutes = {
  login: '/login',
  loginSms: '/login/sms',
  publish: '/publish',
  debugView: '/debug-view',
  chatDemo: '/chat-demo',
  pilotSchool: '/circle/school',
  maintain: '/circle/maintain',
  farmRes: '/circle/farm-res',
  farmResSearch: '/circle/farm-res-search',
  maintainSearch: '/circle/maintain-search',
  schoolSearch: '/circle/school-search',
  farmResProfile: (shopId: RouteId) => shopRoute('/circle/farm-res-profile', shopId),
  schoolProfile: (shopId: RouteId) => shopRoute('/circle/school-profile', shopId),
  maintainProfile: (shopId: RouteId) => shopRoute('/circle/maintain-profile', shopId),
  demo1: '/demo1',
  demo2: '/demo2',
  demo3: '/demo3',
  refreshListDemo: '/refresh-list-demo',
  vodPlayerDemo: '/vod-player-demo',
  vodFeedDemo: '/vod-feed-demo',
  // Gives a finished address such as '/news/42' instead of a path with parameters, which is why
  // `Page` lists its result separately.
  newsDetail: (id: RouteId) => `/news/${id}` as const,
  postDetail: (postId: RouteId) =>
    ({ pathname: '/circle/post-detail', params: { postId } }) as const,
  videoDetail: (postId: RouteId) =>
    ({ pathname: '/circle/video-detail', params: { postId } }) as const,
  scan: '/scan',
  imageDetail: (target: AddressTarget) => addressRoute('/image-detail', target),
  circleRanking: '/circle/ranking',
  // Without an id only the view is passed. An id of 0 or an empty text is left out in the same
  // way, while 7 gives `{ view: 'public', id: 7 }`.
  userHomepage: (id?: RouteId) =>
    ({ pathname: '/profile/intro', params: { view: 'public', ...(id && { id }) } }) as const,
  webview: (target: AddressTarget) => addressRoute('/webview', target),
} as const;

/** Of any post: videos have a page of their own. */
export const postRoute = (postId: RouteId, isVideo: boolean) =>
  isVideo ? commonRoutes.videoDetail(postId) : commonRoutes.postDetail(postId);

/** The conversation with one person. */
export const personalChatRoute = (userId: string) =>
  ({ pathname: commonRoutes.chatDemo, params: { conversationID: `C2C${userId}` } }) as const;

export const userRoutes = {
  home: '/user',
  circle: '/user/circle',
  mall: '/user/mall',
  messages: '/user/message',
  profile: '/user/profile',
  createOrder: '/user/create-order',
} as const;

/**
 * Has the same keys as `userRoutes` except `createOrder`, so that callers can read a shared key
 * without knowing the role.
 */
export const pilotRoutes = {
  home: '/pilot',
  circle: '/pilot/circle',
  mall: '/pilot/mall',
  messages: '/pilot/message',
  profile: '/pilot/profile',
} as const;

/**
 * The result is one of two types: only keys that both tables have can be read from it directly.
 */
export function getRoleRoutes(role: AppRole) {
  return role === 'pilot' ? pilotRoutes : userRoutes;
}

export function getRoleHomeRoute(role: AppRole) {
  return getRoleRoutes(role).home;
}

/** Both roles log in at the same place. */
export function getRoleLoginRoute(_role: AppRole) {
  return commonRoutes.login;
}
