import { useState } from 'react';
import { getActiveRole, userModel } from '@/session';
import { createCaacApi } from './create-caac-api';

/** For whoever is there when the screen first shows. */
export function useCaacApi() {
  const [api] = useState(() => createCaacApi(getActiveRole(), userModel.userId));
  return api;
}
