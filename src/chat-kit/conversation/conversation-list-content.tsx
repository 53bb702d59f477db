import { memo, useEffect, useRef, useState } from 'react';
import { FlatList } from 'react-native';
import type { ConversationModel } from '@/platform/im';
import { hastenListUpdates } from '@/platform/list-updates';
import { type ConversationActionKey, ConversationActionsType } from './conversation-actions';
import { ConversationActionsModel } from './conversation-actions-model';
import type { ConversationListSlotProps } from './conversation-list';
import { useConversationListContext } from './conversation-list-context';
import { ConversationPreview } from './conversation-preview';

hastenListUpdates();

export const ConversationListContent = memo(
  ({ conversationList = NONE }: ConversationListSlotProps) => {
    const context = useConversationListContext();
    const { currentActivator, setCurrentActivator } = context;
    const [isShow, setIsShow] = useState(false);
    // The conversation may vanish below its open sheet, and come back with its next message.
    if (isShow && !currentActivator) setIsShow(false);

    const newest = useRef(context);
    useEffect(() => {
      newest.current = context;
    }, [context]);

    // Always the same ones, or each change of the list would draw every row again.
    const [handlers] = useState(() => ({
      onTouchRight(conversation: ConversationModel) {
        newest.current.setCurrentActivator(conversation);
      },
      onPressConversation(conversation: ConversationModel) {
        newest.current.onPressConversation?.(conversation);
        // The page that it opens comes first.
        setTimeout(() => newest.current.setCurrentConversation(conversation), 1);
      },
      onPressAction(conversation: ConversationModel, key: ConversationActionKey) {
        const { markConversationUnread, setMessageRead } = newest.current;
        if (key === ConversationActionsType.MARK_UNREAD)
          return markConversationUnread(conversation);
        if (key === ConversationActionsType.MARK_READ) return setMessageRead(conversation);
        // Screen readers and the keyboard come here without a touch.
        newest.current.setCurrentActivator(conversation);
        setIsShow(true);
      },
    }));

    const today = new Date().toDateString();
    return (
      <>
        <FlatList
          data={conversationList}
          extraData={currentActivator?.conversationID}
          initialNumToRender={FIRST_ROWS}
          keyExtractor={({ conversationID }) => conversationID}
          renderItem={({ item }) => (
            <ConversationPreview
              conversation={item}
              isActive={item.conversationID === currentActivator?.conversationID}
              today={today}
              {...handlers}
            />
          )}
          showsVerticalScrollIndicator={false}
          windowSize={3.5}
        />
        <ConversationActionsModel
          conversation={currentActivator}
          isShow={isShow}
          onClose={() => {
            setIsShow(false);
            setCurrentActivator();
          }}
        />
      </>
    );
  },
);

/** They fill a large phone. */
const FIRST_ROWS = 12;
const NONE: ConversationModel[] = [];
