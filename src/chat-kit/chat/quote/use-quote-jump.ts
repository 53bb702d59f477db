import { useContext } from 'react';
import { ChatContext } from '../chat-context';

/** Shows a message of the list in its middle, and makes it flash. */
export function useQuoteJump() {
  // Read at the press: whoever followed the list would be drawn anew with every message.
  const chat = useContext(ChatContext);
  return (ID: string) => {
    if (!chat) return;
    const { messageList, messageListRef, setHightedMessageID } = chat.value;
    setHightedMessageID(ID);
    const index = messageList.findIndex((message) => message.ID === ID);
    if (index < 0) return;
    messageListRef?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
  };
}
