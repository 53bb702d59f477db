import type { AppRole } from '@/core/storage';
import type { commonRoutes, pilotRoutes, userRoutes } from './routes';
import type { HOME_ROUTES, MALL_ROUTES, PROFILE_ROUTES } from './screen-routes';

export type RouteId = string | number;

/** What is to be bought. Without a known type the page goes by where it stands, or by the source. */
type Purchased = { productId: string; productType?: string; source?: string };

/** Something that a shop sells or does, and the shop; some links use the second names. */
type StoreItem = {
  itemId?: RouteId;
  productId?: RouteId;
  merchantId?: RouteId;
  shopId?: RouteId;
  itemType?: string;
};

/** Of a page that gives a value back to the one that opened it. */
type Asked = { resultId?: string };

/**
 * What the pages take, each in a line under its path; a path without a line takes nothing.
 *
 * A page starts anew when it gets another value of a parameter whose name ends in "id", "url" or "urls".
 */
export interface RouteParams {
  /** Pages of the exam trainer; `feature` names the one to show. */
  '/caac/[feature]': {
    feature: string;
    bank?: string;
    categoryId?: string;
    mode?: string;
    questionId?: string;
    chapterId?: string;
    videoId?: string;
    examId?: string;
  };
  '/chat-demo': { conversationID?: string };
  '/circle/farm-product-buy': Purchased;
  /** The local merchants of one kind; those nearby can be shown first. */
  '/circle/farm-res': { view?: 'nearby' };
  '/circle/farm-res-product': StoreItem;
  '/circle/farm-res-profile': { shopId: RouteId };
  '/circle/maintain': { view?: 'nearby' };
  '/circle/maintain-profile': { shopId: RouteId };
  '/circle/post-detail': { postId: RouteId };
  '/circle/school': { view?: 'nearby' };
  '/circle/school-course': StoreItem;
  '/circle/school-course-pay': Purchased;
  '/circle/school-profile': { shopId: RouteId };
  '/circle/video-detail': { postId: RouteId };
  '/demo2': Asked & { fromValue?: string };
  /** `urls` holds several addresses, joined by semicolons. All three are encoded once more. */
  '/image-detail': { url?: string; urls?: string; title?: string };
  '/login/sms': Asked & { role: AppRole };
  /** The name and logo show until the brand itself has loaded. */
  '/mall/brand-detail': { brandId: string; brandName?: string; brandLogo?: string };
  '/mall/order-confirm': Purchased & { productType: string };
  '/mall/order-detail': { orderId: string };
  /** A new machine unless the source says that it is a used one. */
  '/mall/product-detail': { productId: string; source?: 'scene' | 'secondHand' };
  /** New machines unless the mode says that used ones are looked for. */
  '/mall/search-result': { mode?: 'secondHand' };
  '/mall/spare-part-detail': { productId: string };
  '/mall/store-detail': { storeId: RouteId; source?: string };
  '/mall/store-item-detail': StoreItem & { itemType: string };
  '/news/[id]': { id: RouteId };
  '/pilot/mall': { id?: RouteId };
  '/profile/address-manage': Asked;
  '/profile/content-report': ContentReportParams;
  '/profile/intro': { id?: RouteId; view?: 'public' };
  '/profile/invite-flyer': { inviteCode?: string };
  '/profile/job-quote-add': { quoteType?: number };
  /** The template as the list shows it; `quoteRule` is the JSON text of its price ladder. */
  '/profile/job-quote-edit': {
    id?: string;
    quoteType?: number;
    templateName?: string;
    cropName?: string;
    heightDiffMin?: number;
    heightDiffMax?: number;
    distanceMin?: number;
    distanceMax?: number;
    remark?: string;
    quoteRule?: string;
  };
  /** Pilots can start on the orders of one status. */
  '/profile/my-orders': { id?: RouteId; status?: string };
  '/profile/order-detail': { orderId: RouteId; openEvaluation?: '1' };
  '/profile/pending-order-detail': { orderId: RouteId };
  /** The token with which the liveness check led back. */
  '/profile/real-name-auth': { authToken?: string };
  '/profile/school-order-detail': { orderId: string };
  '/profile/settings': { autoPickAvatar?: 'true' };
  '/region-picker': Asked & {
    level?: 2 | 3;
    province?: string;
    city?: string;
    district?: string;
    lng?: number;
    lat?: number;
  };
  '/user/create-order': {
    preselectedFlyerId?: string;
    preselectedFlyerName?: string;
    preselectedFlyerAvatar?: string;
    orderChannel?: 'code';
    openServiceSelector?: '1';
    serviceCategoryName?: string;
    serviceCategoryIndex?: number;
  };
  '/user/create-order/operation-related': Asked & { initialData?: string };
  '/user/create-order/select-flyer': Asked & {
    currentFlyerId?: string;
    currentFlyerName?: string;
    currentFlyerAvatar?: string;
  };
  '/user/create-order/select-service': Asked & { categoryName?: string; categoryIndex?: number };
  '/user/mall': { id?: RouteId };
  /** Both are encoded once more. */
  '/webview': { url: string; title?: string };
}

/**
 * What the pages that are `Asked` answer, each in a line under its path. The lines of the features stand
 * beside the types of their answers.
 */
export interface RouteAnswers {
  '/login/sms': true;
}

/** The paths whose pages answer. */
export type AskedPath = {
  [Path in keyof RouteParams]: 'resultId' extends keyof RouteParams[Path] ? Path : never;
}[keyof RouteParams];

/** Who is reported. */
export type ContentReportParams = {
  targetUserId: string;
  /** What they are called; openers without a name pass the id. */
  nickname: string;
};

type TextsOf<Table> = Extract<Table[keyof Table], string>;
type PathsOf<Table> = Table[keyof Table] extends { path: infer Path } ? Path : never;

export type RoutePath =
  | keyof RouteParams
  | TextsOf<typeof commonRoutes>
  | TextsOf<typeof userRoutes>
  | TextsOf<typeof pilotRoutes>
  | PathsOf<typeof PROFILE_ROUTES>
  | PathsOf<typeof MALL_ROUTES>
  | PathsOf<typeof HOME_ROUTES>;

export type ParamsOf<Path> = Path extends keyof RouteParams ? RouteParams[Path] : never;

type PageAt<Path> = Path extends keyof RouteParams
  ? Partial<RouteParams[Path]> extends RouteParams[Path]
    ? Path | { pathname: Path; params?: RouteParams[Path] }
    : { pathname: Path; params: RouteParams[Path] }
  : Path;

/** What can be opened: a path alone or with its parameters. */
export type Page = PageAt<RoutePath> | ReturnType<typeof commonRoutes.newsDetail>;
