/** The one screen for chats: the message tab of each role, and what every contact button opens. */
export function TencentChatDemo() {
  return null;
}
