import { fetchBannerList } from './ad-banner';
import { saveAdBillboard } from './ad-billboard';
import { deleteAddress, fetchAddressList, saveAddress, updateAddress } from './address';
import { fetchAnnouncementList } from './announcement';
import { fetchAppVersionCheck } from './app-version';
import {
  CONTENT_REPORT_TYPE_OPTIONS,
  submitContentReport,
  validateContentReportSubmitParams,
} from './content-report';
import { fetchStsCredentials, uploadFileViaBackend } from './cos';
import { submitFeedback, validateFeedbackSubmitParams } from './feedback';
import { livenessAuthCall } from './liveness';
import { reportLocation } from './location';
import {
  applyMallOrderAfterSale,
  applyMallOrderAfterSaleByType,
  applyMallOrderPlatformIntervene,
  applyMallOrderRefund,
  cancelMallOrder,
  confirmMallOrderReceive,
  createMallOrder,
  fetchMallOrderDetail,
  fetchMallOrderList,
  fetchMallOrderPreview,
  MALL_ORDER_STATUS,
} from './mall-order';
import { geocode, reverseGeocode } from './map';
import { checkAvatarGuide, dismissAvatarGuide } from './profile';
import {
  fetchPilotHomepage,
  fetchPilotPublicHomepage,
  getQuoteRuleText,
  getServiceTypeText,
  getUserProfile,
  updateAvatar,
  updateNickname,
  updatePilotHomepage,
  validateHomepageUpdateParams,
} from './profile-api';
import { fetchPublishMyStats } from './publish';

/** The calls that both roles' screens share. A screen that needs one family imports that instead. */
export const commonApi = {
  CONTENT_REPORT_TYPE_OPTIONS,
  MALL_ORDER_STATUS,
  applyMallOrderAfterSale,
  applyMallOrderAfterSaleByType,
  applyMallOrderPlatformIntervene,
  applyMallOrderRefund,
  cancelMallOrder,
  checkAvatarGuide,
  confirmMallOrderReceive,
  createMallOrder,
  deleteAddress,
  dismissAvatarGuide,
  fetchAddressList,
  fetchAnnouncementList,
  fetchAppVersionCheck,
  fetchBannerList,
  fetchMallOrderDetail,
  fetchMallOrderList,
  fetchMallOrderPreview,
  fetchPilotHomepage,
  fetchPilotPublicHomepage,
  fetchPublishMyStats,
  fetchStsCredentials,
  geocode,
  getQuoteRuleText,
  getServiceTypeText,
  getUserProfile,
  livenessAuthCall,
  reportLocation,
  reverseGeocode,
  saveAdBillboard,
  saveAddress,
  submitContentReport,
  submitFeedback,
  updateAddress,
  updateAvatar,
  updateNickname,
  updatePilotHomepage,
  uploadFileViaBackend,
  validateContentReportSubmitParams,
  validateFeedbackSubmitParams,
  validateHomepageUpdateParams,
};
