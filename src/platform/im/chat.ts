import { ChatSession } from './chat-session';
import { StoreName, TUIStore } from './store';
import { type ConversationModel, type Credentials, TYPES } from './types';

/** The service's client. There is one for the whole process, whoever is logged in. */
class Chat {
  private session: ChatSession | null = null;

  /** Of the finished login. */
  get credentials(): Credentials | null {
    return this.session?.isAccepted ? this.session.credentials : null;
  }

  /** Ends the login before, running or finished, so that the newest always wins. */
  async login(credentials: Credentials) {
    this.logout();
    // When loading fails the connection is lost again, and the next one loads.
    const session = new ChatSession(credentials, () => this.loadConversations().catch(() => {}));
    this.session = session;
    await session.open();
  }

  logout() {
    if (!this.session) return;
    this.session.end();
    this.session = null;
    TUIStore.update(StoreName.CONV, 'conversationList', []);
  }

  async loadConversations() {
    const list = await this.call<ConversationModel[]>('getConversationList');
    TUIStore.update(StoreName.CONV, 'conversationList', list);
    TUIStore.update(StoreName.USER, 'netStateChange', TYPES.NET_STATE_CONNECTED);
  }

  setMessageRead(options: { conversationID: string }) {
    return this.call('setMessageRead', options);
  }

  markConversation(options: {
    conversationIDList: string[];
    markType: string;
    enableMark: boolean;
  }) {
    return this.call('markConversation', options);
  }

  private async call<Answer = void>(name: string, data?: object): Promise<Answer> {
    if (!this.session) throw new Error('Not logged in to the chat service');
    return this.session.call(name, data);
  }
}

export const chat = new Chat();
