/*
 * Shows the contract as a full page: a bar with the way back, the scrolling text, and a bar for
 * signing at the bottom. Whether onSign is given decides between signing and mere reading, for the
 * title as well as for the bottom bar. The signature comes in with the contract's own props, so
 * the page keeps no state and changes when its owner passes a new one.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import PenLine from 'lucide-react-native/icons/pen-line';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, spacing } from '@/ui/theme';
import { ContractContent } from './contract/contract-content';

/**
 * Takes over all props of ContractContent, so a field added there reaches the contract through the
 * spread without a change here.
 */
interface ContractViewProps extends ComponentProps<typeof ContractContent> {
  onClose: () => void;
  /** Left out for who may only read. */
  onSign?: () => void;
}

export function ContractView({ onClose, onSign, ...contract }: ContractViewProps) {
  return (
    <View style={styles.view}>
      <AppNavBar onBack={onClose} title={onSign ? '合同签订' : '合同详情'} />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <ContractContent {...contract} />
      </ScrollView>
      {onSign && <SigningBar isSigned={Boolean(contract.userSignature)} onSign={onSign} />}
    </View>
  );
}

/**
 * Signing for the first time and signing again call the same onSign. Only the look differs, by
 * whether the viewer's own signature is there; that of the other party plays no part.
 */
function SigningBar({ isSigned, onSign }: { isSigned: boolean; onSign: () => void }) {
  return (
    <BottomBar style={styles.bar}>
      {isSigned ? (
        <>
          <Icon color={palette.green} icon={CircleCheck} size={20} />
          <Text style={styles.signed}>已签署</Text>
          <PillButton
            color={palette.white}
            onPress={onSign}
            style={styles.again}
            title="重新签署"
            titleColor={lightTheme.text}
          />
        </>
      ) : (
        <PillButton icon={PenLine} onPress={onSign} style={styles.sign} title="签署合同" />
      )}
    </BottomBar>
  );
}

/**
 * The automatic left margin of "again" pushes that button to the far end of the row, while "sign"
 * fills the row alone.
 */
const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: lightTheme.background },
  content: { padding: spacing.md },
  bar: { flexDirection: 'row', alignItems: 'center' },
  signed: { ...pageText.body, color: palette.green, fontWeight: '600' },
  again: { marginLeft: 'auto', borderColor: palette.gray300, borderWidth: 1 },
  sign: { flex: 1 },
});
