import { ComingScreen } from '@/features/app-shell/coming-screen';

export default function ChatDemo() {
  return <ComingScreen picture="message" title="消息" />;
}
