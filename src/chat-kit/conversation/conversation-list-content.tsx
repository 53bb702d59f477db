import { memo, useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useNewest } from '@/hooks/use-newest';
import type { ConversationModel } from '@/platform/im';
import { hastenListUpdates } from '@/platform/list-updates';
import { MAX_TEXT_GROWTH } from '@/platform/text-growth';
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

    const guard = useNavigationGuard();
    const newest = useNewest(context);

    // Always the same ones, or each change of the list would draw every row again.
    const [handlers] = useState(() => ({
      onTouchRight(conversation: ConversationModel) {
        newest.current.setCurrentActivator(conversation);
      },
      onPressConversation(conversation: ConversationModel) {
        // A second row that is pressed while the page comes must not count as read.
        guard(() => {
          newest.current.onPressConversation?.(conversation);
          // The page that it opens comes first.
          setTimeout(() => newest.current.setCurrentConversation(conversation), 1);
        });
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

    // A list that knows the heights needn't measure each row, for which the browser would lay out anew.
    const growth = Math.min(useWindowDimensions().fontScale, MAX_TEXT_GROWTH);
    const height = ROW_SPACE + ROW_TEXT * growth;
    const today = new Date().toDateString();
    return (
      <>
        <FlatList
          data={conversationList}
          extraData={currentActivator?.conversationID}
          getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
          initialNumToRender={FIRST_ROWS}
          keyExtractor={({ conversationID }) => conversationID}
          renderItem={({ item }) => (
            <ConversationPreview
              conversation={item}
              height={height}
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

/** Two lines of text grow with the phone's type size, and the space around them doesn't. */
const ROW_TEXT = 42;
const ROW_SPACE = 26;
/** They fill a large phone. */
const FIRST_ROWS = 12;
const NONE: ConversationModel[] = [];
