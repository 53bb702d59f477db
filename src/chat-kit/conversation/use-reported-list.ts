import { useEffect, useState } from 'react';
import { type ConversationModel, StoreName, TUIStore } from '@/platform/im';

/** The conversations as the chat service reports them. It counts as loading until there are some to know. */
export function useReportedList() {
  const [list, setList] = useState(() => TUIStore.getData(StoreName.CONV, 'conversationList'));
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const handlers = {
      conversationList(reported: ConversationModel[] | undefined) {
        // The first report can come before there is a list.
        if (Array.isArray(reported)) setList(reported);
      },
    };
    TUIStore.watch(StoreName.CONV, handlers);
    const timer = setTimeout(() => setIsLate(true), LONGEST_LOADING_MS);
    return () => {
      clearTimeout(timer);
      TUIStore.unwatch(StoreName.CONV, handlers);
    };
  }, []);

  return { conversationList: list ?? NONE, isLoading: !list && !isLate };
}

const LONGEST_LOADING_MS = 8000;
const NONE: ConversationModel[] = [];
