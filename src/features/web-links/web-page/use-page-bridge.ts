import { useNavigation } from 'expo-router';
import type { RefObject } from 'react';
import { openPage } from '@/core/navigation/open-page';
import { commonRoutes } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { type AppRole, getRoleStorage } from '@/core/storage';
import { createAppContext } from '@/features/web-links/bridge/app-context';
import {
  type BridgeHandlers,
  createBuiltInBridgeHandlers,
} from '@/features/web-links/bridge/bridge-handlers';
import { parseBridgeMessage } from '@/features/web-links/bridge/bridge-message';
import {
  type BridgeResponse,
  toContextNotice,
  toResponseNotice,
} from '@/features/web-links/bridge/bridge-notices';
import { readChatRequest } from '@/features/web-links/bridge/chat-request';
import { dispatchBridgeMessage } from '@/features/web-links/bridge/dispatch-bridge-message';
import { getOrigin, isTrustedPage } from '@/features/web-links/host-rules';
import type { WebPageHandle } from '@/platform/web-view';

interface PageBridge {
  page: RefObject<WebPageHandle | null>;
  role: AppRole;
  /** Whether pages of the app's own may learn who is logged in. */
  sharesContext: boolean;
  setTitle?: (title: string) => void;
  close?: () => void;
  bridgeHandlers?: BridgeHandlers;
}

/** What the app tells its own pages at their start, and what it does with the texts that pages send. */
export function usePageBridge(bridge: PageBridge) {
  const { page, role, sharesContext, setTitle = ignore, close = ignore, bridgeHandlers } = bridge;
  const navigation = useNavigation();
  const guardNavigation = useNavigationGuard();
  // A page runs on beneath the screens that cover it, and must not close those or open others.
  const leave = (navigate: () => void) => {
    if (navigation.isFocused()) guardNavigation(navigate);
  };
  // Read anew each time: tokens are renewed while a page is open.
  const readContext = () => createAppContext(role, getRoleStorage(role).getAccessToken());

  function receive(text: string, pageUrl: string) {
    const message = parseBridgeMessage(text);
    if (!message) {
      const conversationID = readChatRequest(text);
      if (conversationID) {
        leave(() => openPage({ pathname: commonRoutes.chatDemo, params: { conversationID } }));
      }
      return;
    }
    const origin = getOrigin(pageUrl);
    const postToWeb = (response: BridgeResponse) => {
      if (origin) page.current?.tell(toResponseNotice(response), origin);
    };
    const appContext = sharesContext && isTrustedPage(pageUrl, role) ? readContext() : undefined;
    const screen = { postToWeb, setTitle, close: () => leave(close) };
    const handlers = {
      ...createBuiltInBridgeHandlers({ appContext, ...screen }),
      ...bridgeHandlers,
    };
    dispatchBridgeMessage(message, handlers, { role, ...screen });
  }

  return { greeting: sharesContext ? toContextNotice(readContext()) : undefined, receive, leave };
}

function ignore() {}
