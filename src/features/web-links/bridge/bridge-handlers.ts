/*
 * Builds the table of actions that a web page can ask of the app, keyed by the action's name. The
 * screen's close and setTitle are bound when the table is made, whereas the role comes with each
 * call. Payloads can be anything, so text is checked first, and an action without usable text does
 * nothing.
 */
import type { AppRole } from '@/core/storage';
import { toast } from '@/core/toast';
import { openInAppBrowser } from '@/platform/in-app-browser';
import { toFields } from '@/services/api/fields';
import type { WebViewAppContext } from './app-context';
import type { BridgeResponse } from './bridge-notices';

/** What a handler can do with the screen that shows the page. */
export interface BridgeHandlerContext {
  role: AppRole;
  postToWeb(response: BridgeResponse): void;
  setTitle(title: string): void;
  close(): void;
}

export type BridgeHandlers = Record<
  string,
  (payload: unknown, context: BridgeHandlerContext) => unknown
>;

interface BuiltInOptions extends Omit<BridgeHandlerContext, 'role'> {
  /** Only for pages that may know it. */
  appContext?: WebViewAppContext;
}

export function createBuiltInBridgeHandlers({
  appContext,
  close,
  setTitle,
}: BuiltInOptions): BridgeHandlers {
  return {
    close: () => close(),
    setTitle(payload) {
      const title = typeof payload === 'string' && payload.trim();
      // This is the function from the options: a method's short form doesn't bind its own name, so
      // it doesn't call itself.
      if (title) setTitle(title);
    },
    toast(payload) {
      const title = readText(payload, 'message');
      if (title) toast.info(title);
    },
    async openExternal(payload) {
      const url = readText(payload, 'url');
      if (url) await openInAppBrowser(url);
    },
    // Without an appContext the page learns the role and nothing more, so no token.
    getAppContext: (_payload, { role }) => appContext ?? { role },
  };
}

/** The payload itself, or its field of that name. */
function readText(payload: unknown, field: string): string {
  // For 'message', both 'Hi' and { message: 'Hi' } give 'Hi', while { message: 5 } gives an empty
  // text.
  const text = typeof payload === 'string' ? payload : toFields(payload)[field];
  return typeof text === 'string' ? text : '';
}
