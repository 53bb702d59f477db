export { TUIChatEngine } from './chat-engine';
export { TUIConstants, TUICore } from './core-events';
export { TUIEventBus } from './event-bus';
export { TUILogin } from './login';
export { StoreName, TUIStore } from './store';
export { type ConversationModel, TYPES } from './types';
