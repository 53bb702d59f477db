export { MessageScreen } from '@/chat-kit/app/message-screen';
