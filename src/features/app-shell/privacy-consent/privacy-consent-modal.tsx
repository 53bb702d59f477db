/*
 * Shows the consent dialog until the person agrees, switching between the consent page and the
 * refusal page. A refusal isn't stored; it only changes the page, and reading again leads back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPrivacyConsented, setPrivacyConsented } from '@/core/storage';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { ConsentPage } from './consent-page';
import { RefusalPage } from './refusal-page';

export { isPrivacyConsented, resetPrivacyConsent, setPrivacyConsented } from '@/core/storage';

/** Asks for consent before anything that collects data may start. It can't be dismissed. */
export function PrivacyConsentModal({ onAgree }: { onAgree: () => void }) {
  // Storage is read once, on mounting. With an earlier consent nothing is shown, and onAgree isn't
  // called.
  const [visible, setVisible] = useState(() => !isPrivacyConsented());
  const [refused, setRefused] = useState(false);

  // The consent is stored before onAgree runs, so whatever the caller starts there already finds
  // it.
  function agree() {
    setPrivacyConsented();
    setVisible(false);
    onAgree();
  }

  if (!visible) return null;
  return (
    <ModalWindow fade label="隐私政策与用户协议" onRequestClose={() => {}}>
      <View style={styles.mask}>
        {refused ? (
          <RefusalPage onReadAgain={() => setRefused(false)} />
        ) : (
          <ConsentPage onAgree={agree} onRefuse={() => setRefused(true)} />
        )}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.55)' },
});
