/*
 * Wraps the vendor's kit: its own members are spread in first, and the methods below replace those
 * that need a check. Page calls go through `currentPage`, so a page has to be left before another
 * can be entered. Events with a reserved id or key throw before the kit is called, and the caller
 * has to catch that.
 */
import { RNTUmengAnalytics } from '@/platform/analytics-sdk';

/** Details of an event; counts and amounts travel as decimal text. */
type EventData = Record<string, string>;

/** The vendor keeps these names for itself. */
const RESERVED_WORDS = ['id', 'ts', 'du'];

let currentPage: string | undefined;

/** The vendor's kit, with the checks that it leaves to its caller. */
export const nativeFace = {
  ...RNTUmengAnalytics,

  enterPage(page: string) {
    if (currentPage !== undefined) return;
    RNTUmengAnalytics.enterPage(page);
    // Set after the kit's call, so a call that throws leaves no page current.
    currentPage = page;
  },

  leavePage(page: string) {
    if (currentPage !== page) return;
    RNTUmengAnalytics.leavePage(page);
    currentPage = undefined;
  },

  sendEvent(eventId: string) {
    refuseReservedId(eventId);
    RNTUmengAnalytics.sendEvent(eventId);
  },

  sendEventLabel(eventId: string, label: string) {
    refuseReservedId(eventId);
    RNTUmengAnalytics.sendEventLabel(eventId, label);
  },

  sendEventData(eventId: string, data: EventData) {
    refuseReservedId(eventId);
    refuseReservedKeys(data);
    RNTUmengAnalytics.sendEventData(eventId, data);
  },

  sendEventCounter(eventId: string, data: EventData, counter: number) {
    refuseReservedId(eventId);
    refuseReservedKeys(data);
    RNTUmengAnalytics.sendEventCounter(eventId, data, counter);
  },

  sendError(text: string) {
    // Does nothing when the kit lacks this method.
    RNTUmengAnalytics.sendError?.(text);
  },
};

function refuseReservedId(eventId: string) {
  if (RESERVED_WORDS.includes(eventId)) {
    throw new Error(`[${eventId}] 是保留字段，不能作为 event id.`);
  }
}

function refuseReservedKeys(data: EventData) {
  // Looks at key names, not values: `{ ts: '1' }` is refused.
  const reserved = RESERVED_WORDS.find((word) => Object.hasOwn(data, word));
  if (reserved) throw new Error(`${reserved} 是保留字段，不能作为 event data 的 key.`);
}
