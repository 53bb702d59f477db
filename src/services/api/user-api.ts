import { fetchArticleDetail, fetchArticleList, likeArticle } from './article';
import { fetchArticleCommentList, likeComment, publishComment } from './article-comment';
import {
  cancelUserOrder,
  createOrder,
  fetchServiceItemDetail,
  fetchServiceItems,
  fetchUserOrderDetail,
  fetchUserOrderList,
  fetchUserOrderListPage,
  reviewUserStage,
  submitUserOrderEvaluation,
  validateCreateOrderParams,
  validateOperationRelatedForm,
} from './drone-order';
import { fetchNearbyPilots } from './location';
import { cancelAccount, fetchUserProfile, userLogin, userLogout } from './login';
import { checkShowAlert } from './profile';

/** The calls of the user's side. A screen that needs one family imports that instead. */
export const userApi = {
  cancelAccount,
  cancelUserOrder,
  checkShowAlert,
  createOrder,
  fetchArticleCommentList,
  fetchArticleDetail,
  fetchArticleList,
  fetchNearbyPilots,
  fetchServiceItemDetail,
  fetchServiceItems,
  fetchUserOrderDetail,
  fetchUserOrderList,
  fetchUserOrderListPage,
  fetchUserProfile,
  likeArticle,
  likeComment,
  publishComment,
  reviewUserStage,
  submitUserOrderEvaluation,
  userLogin,
  userLogout,
  validateCreateOrderParams,
  validateOperationRelatedForm,
};
