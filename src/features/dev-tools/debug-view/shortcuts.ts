/*
 * A fixed table of debug destinations, each with an id for the row key, a title and a route
 * target.
 */
import { commonRoutes, personalChatRoute } from '@/core/navigation/routes';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { settings } from '@/core/settings';

/**
 * Built once when the module loads, so a later change of the setting would not reach this target.
 */
const serviceChat = personalChatRoute(settings.serviceImUserId);

/**
 * The order here is the order on screen, and the ids must stay unique because they serve as React
 * keys.
 */
export const SHORTCUTS = [
  { id: 'login', title: '登录', target: commonRoutes.login },
  { id: 'chatDemo', title: '会话列表 (IM)', target: commonRoutes.chatDemo },
  { id: 'customerServiceChat', title: '与官方客服聊天', target: serviceChat },
  { id: 'pilotSchool', title: '飞校', target: commonRoutes.pilotSchool },
  { id: 'maintain', title: '维修网点', target: commonRoutes.maintain },
  { id: 'farm-res', title: '农资', target: commonRoutes.farmRes },
  { id: 'vodFeed', title: '视频列表', target: commonRoutes.vodFeedDemo },
  // Leads to the order whose id is typed above.
  { id: 'orderDetail', title: '订单详情', target: null },
  { id: 'myOrders', title: '我的订单', target: PROFILE_ROUTES.myOrders.path },
] as const;
