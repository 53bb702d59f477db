/*
 * Gives the coming screen the message picture and a fixed title.
 */
import { ComingScreen } from '@/ui/coming-screen';

export default function ChatDemo() {
  return <ComingScreen picture="message" title="消息" />;
}
