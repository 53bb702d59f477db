/*
 * Shows the message tab by the `ComingTab` of `@/ui`.
 */
import { ComingTab } from '@/ui/coming-tab';

export default function MessageTab() {
  return <ComingTab tab="message" />;
}
