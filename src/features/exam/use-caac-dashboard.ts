import { useCaacApi } from './use-caac-api';
import { useCaacResource } from './use-caac-resource';

/** The person's progress in all banks and topics. */
export const useCaacDashboard = () =>
  useCaacResource(useCaacApi().dashboard, { about: 'learning' });
