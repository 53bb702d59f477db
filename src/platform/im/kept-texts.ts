import type { MessageModel } from './message-model';
import type { MessageRecord } from './relay-protocol';

/** Of the role whose account is logged in, and emptied with its session. */
export interface TextStore {
  getJSON<T>(key: string): T | null;
  setJSON(key: string, value: unknown): void;
  removeItem(key: string): void;
}

type KeptText = MessageRecord & { conversationID: string };

const KEY = 'im/unsent_texts';

let store: TextStore | undefined;

export function keepTextsIn(next: TextStore | undefined) {
  store = next;
}

/** What the app was still sending when it ended, oldest first. */
export const readKeptTexts = () => store?.getJSON<KeptText[]>(KEY) ?? [];

/** Keeps it over an end of the app. Gives what forgets it again. */
export function keepText(message: MessageModel): () => void {
  const home = store;
  // Other windows keep theirs in the same place.
  const readOthers = () =>
    (home?.getJSON<KeptText[]>(KEY) ?? []).filter(({ ID }) => ID !== message.ID);
  try {
    home?.setJSON(KEY, [...readOthers(), message]);
  } catch {
    // A full store is no reason not to send it.
  }
  return () => {
    // The end of the session has forgotten them already.
    if (!home?.getJSON(KEY)) return;
    const others = readOthers();
    if (others.length > 0) home.setJSON(KEY, others);
    else home.removeItem(KEY);
  };
}
