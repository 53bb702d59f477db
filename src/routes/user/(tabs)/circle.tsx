/*
 * Shows the circle tab by the `ComingTab` of `@/ui`.
 */
import { ComingTab } from '@/ui/coming-tab';

export default function CircleTab() {
  return <ComingTab tab="circle" />;
}
