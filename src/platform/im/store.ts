import type { ConversationModel, NetState } from './types';

export const StoreName = { CONV: 'CONV', USER: 'USER' } as const;

/** What each store holds, by key. A key has no value until the service has reported one. */
interface Stores {
  CONV: { conversationList: ConversationModel[] };
  USER: { netStateChange: NetState };
}

type Handlers<Values> = { [Key in keyof Values]?: (value: Values[Key]) => void };

class Store<Values extends object> {
  private readonly values: Partial<Values> = {};
  private readonly watchers: { [Key in keyof Values]?: Set<(value: Values[Key]) => void> } = {};

  get<Key extends keyof Values>(key: Key): Values[Key] | undefined {
    return this.values[key];
  }

  set<Key extends keyof Values>(key: Key, value: Values[Key]) {
    this.values[key] = value;
    for (const report of [...(this.watchers[key] ?? [])]) report(value);
  }

  watch(handlers: Handlers<Values>) {
    for (const key in handlers) {
      const report = handlers[key];
      if (!report) continue;
      this.watchers[key] ??= new Set();
      this.watchers[key].add(report);
      const value = this.values[key];
      if (value !== undefined) report(value);
    }
  }

  unwatch(handlers: Handlers<Values>) {
    for (const key in handlers) {
      const report = handlers[key];
      if (report) this.watchers[key]?.delete(report);
    }
  }
}

const stores: { [Name in keyof Stores]: Store<Stores[Name]> } = {
  CONV: new Store(),
  USER: new Store(),
};

export const TUIStore = {
  getData<Name extends keyof Stores, Key extends keyof Stores[Name]>(name: Name, key: Key) {
    return stores[name].get(key);
  },

  update<Name extends keyof Stores, Key extends keyof Stores[Name]>(
    name: Name,
    key: Key,
    value: Stores[Name][Key],
  ) {
    stores[name].set(key, value);
  },

  /** Each handler gets the value at once, when there is one, and again at every change. */
  watch<Name extends keyof Stores>(name: Name, handlers: Handlers<Stores[Name]>) {
    stores[name].watch(handlers);
  },

  unwatch<Name extends keyof Stores>(name: Name, handlers: Handlers<Stores[Name]>) {
    stores[name].unwatch(handlers);
  },

  getConversationModel(conversationID: string): ConversationModel | undefined {
    return stores.CONV.get('conversationList')?.find(
      (conversation) => conversation.conversationID === conversationID,
    );
  },
};
