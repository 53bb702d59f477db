export { TencentChatDemo } from '@/chat-kit/app/tencent-chat-demo';
