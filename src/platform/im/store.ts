import type { ConversationModel } from './conversation-model';
import type { MessageModel } from './message-model';
import type { GroupMember, GroupProfile, UserProfile } from './relay-protocol';
import type { NetState } from './types';

export const StoreName = {
  APP: 'APP',
  CHAT: 'CHAT',
  CONV: 'CONV',
  CUSTOM: 'CUSTOM',
  GRP: 'GRP',
  USER: 'USER',
} as const;

export interface Size {
  width: number;
  height: number;
}

/** What each store holds, by key. A key has no value until there is one to know. */
export interface Stores {
  /** Whether the conversation that is open counts as read while it grows. */
  APP: { enableAutoMessageRead: boolean };
  /** Of the current conversation. */
  CHAT: {
    /** Oldest first, without the deleted ones. */
    messageList: MessageModel[];
    /** By `ID`, with the deleted ones. */
    knownMessages: ReadonlyMap<string, MessageModel>;
    /** There are no older ones. */
    isCompleted: boolean;
    /** What the next text answers. */
    quoteMessage: { message?: MessageModel; type: 'quote' };
  };
  CONV: {
    conversationList: ConversationModel[];
    currentConversation: ConversationModel;
    currentConversationID: string;
  };
  CUSTOM: {
    /** Sizes of the pictures and videos that were sent from here, by their local addresses. */
    localImageAndVideoInfo: ReadonlyMap<string, Size>;
  };
  GRP: {
    currentGroup: GroupProfile;
    currentGroupID: string;
    /** As far as it has been loaded. */
    currentGroupMemberList: GroupMember[];
    /** All members are there. */
    isCompleted: boolean;
  };
  USER: {
    userProfile: UserProfile;
    netStateChange: NetState;
    /** Whose conversations and messages the stores hold. */
    accountID: string;
  };
}

export type StoreHandlers<Values> = {
  [Key in keyof Values]?: (value: Values[Key] | undefined) => void;
};

class Store<Values extends object> {
  private values: Partial<Values> = {};
  private readonly watchers: {
    [Key in keyof Values]?: Set<(value: Values[Key] | undefined) => void>;
  } = {};

  get<Key extends keyof Values>(key: Key): Values[Key] | undefined {
    return this.values[key];
  }

  set<Key extends keyof Values>(key: Key, value: Values[Key] | undefined) {
    if (value === this.values[key]) return;
    this.values[key] = value;
    // A watcher may change the value again, and the next one must not end with the old one.
    for (const report of [...(this.watchers[key] ?? [])]) report(this.values[key]);
  }

  empty() {
    for (const key in this.values) this.set(key, undefined);
  }

  watch(handlers: StoreHandlers<Values>) {
    for (const key in handlers) {
      const report = handlers[key];
      if (!report) continue;
      this.watchers[key] ??= new Set();
      this.watchers[key].add(report);
      report(this.values[key]);
    }
  }

  unwatch(handlers: StoreHandlers<Values>) {
    for (const key in handlers) {
      const report = handlers[key];
      if (report) this.watchers[key]?.delete(report);
    }
  }
}

const stores: { [Name in keyof Stores]: Store<Stores[Name]> } = {
  APP: new Store(),
  CHAT: new Store(),
  CONV: new Store(),
  CUSTOM: new Store(),
  GRP: new Store(),
  USER: new Store(),
};

export const TUIStore = {
  getData<Name extends keyof Stores, Key extends keyof Stores[Name]>(name: Name, key: Key) {
    return stores[name].get(key);
  },

  update<Name extends keyof Stores, Key extends keyof Stores[Name]>(
    name: Name,
    key: Key,
    value: Stores[Name][Key] | undefined,
  ) {
    stores[name].set(key, value);
  },

  /** Each handler gets the value at once, also when there is none, and again at every change. */
  watch<Name extends keyof Stores>(name: Name, handlers: StoreHandlers<Stores[Name]>) {
    stores[name].watch(handlers);
  },

  unwatch<Name extends keyof Stores>(name: Name, handlers: StoreHandlers<Stores[Name]>) {
    stores[name].unwatch(handlers);
  },

  /** The current one is known before it has a message, with which it comes into the list. */
  getConversationModel(conversationID: string): ConversationModel | undefined {
    const isAsked = (conversation?: ConversationModel) =>
      conversation?.conversationID === conversationID;
    const current = stores.CONV.get('currentConversation');
    return (
      stores.CONV.get('conversationList')?.find(isAsked) ?? (isAsked(current) ? current : undefined)
    );
  },

  /** One of the current conversation, also when it has been deleted. */
  getMessageModel: (ID: string): MessageModel | undefined =>
    stores.CHAT.get('knownMessages')?.get(ID),
};

/** The settings stay, and what is known of the connection. */
export function emptyAccountStores() {
  stores.CHAT.empty();
  stores.CONV.empty();
  stores.GRP.empty();
  stores.USER.set('userProfile', undefined);
}
