import {
  fetchPendingOrderList,
  fetchPendingOrderListPage,
  fetchPublicOrderDetail,
  grabOrder,
} from '@/services/api/open-order';
import {
  pilotAuditSubmit,
  pilotPreCheck,
  validateAuditSubmitParams,
} from '@/services/api/pilot-audit';
import {
  deletePilotStage,
  endPilotWork,
  fetchPilotOrderDetail,
  fetchPilotOrderList,
  fetchPilotOrderListPage,
  signPilotContract,
  startPilotWork,
  submitPilotStage,
  updatePilotStage,
} from '@/services/api/pilot-order';
import {
  createPilotQuote,
  deletePilotQuote,
  fetchPilotQuoteList,
  updatePilotQuote,
} from '@/services/api/pilot-quote';
import {
  formatPendingCreatedAt,
  formatPendingOrderRegion,
  mapPendingOrderToHomeTask,
  mapPilotOrderToHomeTask,
} from './tasks/pilot-home-task';

/** The calls of the pilot's side. A screen that needs one family imports that instead. */
export const pilotApi = {
  createPilotQuote,
  deletePilotQuote,
  deletePilotStage,
  endPilotWork,
  fetchPendingOrderList,
  fetchPendingOrderListPage,
  fetchPilotOrderDetail,
  fetchPilotOrderList,
  fetchPilotOrderListPage,
  fetchPilotQuoteList,
  fetchPublicOrderDetail,
  formatPendingCreatedAt,
  formatPendingOrderRegion,
  grabOrder,
  mapPendingOrderToHomeTask,
  mapPilotOrderToHomeTask,
  pilotAuditSubmit,
  pilotPreCheck,
  signPilotContract,
  startPilotWork,
  submitPilotStage,
  updatePilotQuote,
  updatePilotStage,
  validateAuditSubmitParams,
};
