/*
 * Joins one page to the shared event bus, collecting the messages it hears and holding a count.
 * Both subscriptions last until the page changes or unmounts, and both pass each event through one
 * filter on its sender.
 */
import { useEffect, useState } from 'react';
import { TUIEventBus } from '@/platform/im';
import {
  type CounterEvent,
  type DemoPage,
  EventFactory,
  EventNames,
  type MessageEvent,
} from './page-events';

/** A page's talk with the others while it is open: demo 3 hears the other two, they hear only it. */
export function usePageEvents(page: DemoPage) {
  const [messages, setMessages] = useState<MessageEvent[]>([]);
  const [counter, setCounter] = useState(0);

  useEffect(() => {
    // True when exactly one of sender and listener is demo3. A page therefore never hears itself,
    // and two pages other than demo3 don't hear each other.
    const hears = (from: DemoPage) => (from === 'demo3') !== (page === 'demo3');
    const stopMessages = TUIEventBus.subscribe<MessageEvent>(EventNames.MESSAGE, (event) => {
      if (hears(event.from)) setMessages((heard) => [...heard, event]);
    });
    const stopCounter = TUIEventBus.subscribe<CounterEvent>(EventNames.COUNTER, (event) => {
      if (hears(event.from)) setCounter(event.count);
    });
    return () => {
      stopMessages();
      stopCounter();
    };
  }, [page]);

  return {
    messages,
    clearMessages: () => setMessages([]),
    sendMessage: (message: string) =>
      TUIEventBus.emit(EventNames.MESSAGE, EventFactory.createMessage(page, message)),
    counter,
    countUp() {
      TUIEventBus.emit(EventNames.COUNTER, EventFactory.createCounter(page, counter + 1));
      // The filter drops this page's own event, so its count has to be set here too.
      setCounter(counter + 1);
    },
  };
}
