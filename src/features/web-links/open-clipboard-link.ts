/*
 * Turns a recognised link into a page of the app and opens it. The link's type picks a builder
 * from TARGETS, which takes the id out of the address with readId. The current role decides which
 * mall is meant and whether a flyer may be shown at all.
 */
import { openPage } from '@/core/navigation/open-page';
import type { Page } from '@/core/navigation/route-params';
import { getRoleRoutes, userRoutes } from '@/core/navigation/routes';
import { HOME_ROUTES, MALL_ROUTES, PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { getCurrentRole } from '@/core/storage';
import { toast } from '@/core/toast';
import type { ClipboardLink, ClipboardLinkType } from './clipboard-link';

/**
 * A function, so that the role is read when a link is opened and not when the module loads.
 */
const getMall = () => getRoleRoutes(getCurrentRole()).mall;

/** The screen that belongs to a link of each type. */
const TARGETS: Record<ClipboardLinkType, (url: URL) => Page> = {
  invite: (url) => ({
    pathname: PROFILE_ROUTES.inviteFlyer.path,
    params: { inviteCode: url.searchParams.get('code') ?? '' },
  }),
  product: (url) => ({ pathname: getMall(), params: { id: readId(url) } }),
  // The detail screen needs an id; without one, as in /pilot/, the circle page opens instead.
  flyer: (url) => {
    const id = readId(url);
    return id ? { pathname: HOME_ROUTES.flyerIntro.path, params: { id } } : userRoutes.circle;
  },
  store: (url) => {
    const storeId = readId(url);
    return storeId ? { pathname: MALL_ROUTES.storeDetail.path, params: { storeId } } : getMall();
  },
  // Naming parameters replaces the default list, so "id" has to be named again beside "order_id".
  order: (url) => ({
    pathname: PROFILE_ROUTES.myOrders.path,
    params: { id: readId(url, 'id', 'order_id') },
  }),
};

const TYPE_NAMES: Record<ClipboardLinkType, string> = {
  invite: '邀请',
  product: '商品',
  flyer: '飞手',
  store: '店铺',
  order: '订单',
};

/** Opens the screen that a copied link leads to; tells whether it did. */
export function handleClipboardLink(link: ClipboardLink): boolean {
  if (link.type === 'flyer' && getCurrentRole() !== 'user') {
    toast.info('请切换到用户身份后再查看');
    return false;
  }
  // The page is built inside the try as well, since new URL throws on a malformed address.
  try {
    openPage(TARGETS[link.type](new URL(link.url)));
    return true;
  } catch (error) {
    console.warn(`[Clipboard] 处理${TYPE_NAMES[link.type]}链接失败:`, error);
    return false;
  }
}

/** The first of the named query parameters, else the last segment of the path. */
function readId(url: URL, ...names: string[]): string | undefined {
  for (const name of names.length > 0 ? names : ['id']) {
    const value = url.searchParams.get(name);
    if (value) return value;
  }
  // /store/12 gives "12"; /store/ gives an empty text, which becomes undefined.
  return url.pathname.slice(url.pathname.lastIndexOf('/') + 1) || undefined;
}
