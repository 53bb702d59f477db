import type { PilotHomepage } from '@/services/api/pilot-homepage';

export function JobTab(_props: { homepage: PilotHomepage }) {
  return null;
}
