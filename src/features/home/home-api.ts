export { pilotApi } from '@/features/pilot-workbench/pilot-api';
export { commonApi } from '@/services/api/common-api';
export { userApi } from '@/services/api/user-api';
