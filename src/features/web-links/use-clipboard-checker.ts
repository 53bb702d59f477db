/*
 * Watches for a copied share link and holds the one found until the person answers. A timer and
 * the return to the foreground both start the same check, which needs consent, a login and a pause
 * since the last one.
 */
import { useEffect, useState } from 'react';
import { getCurrentRole, isPrivacyConsented, isRoleLoggedIn } from '@/core/storage';
import { canReadClipboard } from '@/platform/clipboard-reading';
import { onForeground } from '@/platform/foreground';
import { clearClipboard, getClipboardLink } from './clipboard';
import type { ClipboardLink } from './clipboard-link';
import { handleClipboardLink } from './open-clipboard-link';

const FIRST_CHECK_MS = 2000;
const LEAST_PAUSE_MS = 2000;

/** Looks for a copied share link shortly after the start and at every return to the foreground. */
export function useClipboardChecker() {
  const [detectedLink, setDetectedLink] = useState<ClipboardLink | null>(null);

  useEffect(() => {
    let lastCheck = 0;

    async function check() {
      if (!isPrivacyConsented() || !isRoleLoggedIn(getCurrentRole())) return;
      if (Date.now() - lastCheck < LEAST_PAUSE_MS) return;
      // Set before the first await, so a second check that starts during a slow read is turned
      // away. Checks stopped for want of consent or login do not count.
      lastCheck = Date.now();
      const link = (await canReadClipboard()) && (await getClipboardLink());
      if (link) setDetectedLink(link);
    }

    const firstCheck = setTimeout(check, FIRST_CHECK_MS);
    const stopListening = onForeground(check);
    return () => {
      clearTimeout(firstCheck);
      stopListening();
    };
  }, []);

  function handleConfirm() {
    if (!detectedLink) return;
    // Emptied only after a successful jump; otherwise the same link would be offered again at the
    // next return.
    if (handleClipboardLink(detectedLink)) clearClipboard();
    else console.warn('[Clipboard] 链接跳转失败');
    setDetectedLink(null);
  }

  return { detectedLink, handleConfirm, handleCancel: () => setDetectedLink(null) };
}
