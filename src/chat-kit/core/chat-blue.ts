/** What can be pressed or is chosen in the chat. */
export const CHAT_BLUE = '#147AFF';
