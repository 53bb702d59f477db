/*
 * Fills the section with the general coming notice and nothing else.
 */
import { ComingNotice } from '@/ui/coming-notice';

export function CaacExamSection() {
  return <ComingNotice />;
}
