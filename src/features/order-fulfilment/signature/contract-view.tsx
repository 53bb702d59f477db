import CircleCheck from 'lucide-react-native/icons/circle-check';
import PenLine from 'lucide-react-native/icons/pen-line';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppNavBar } from '@/ui/app-nav-bar';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { lightTheme, palette, spacing, typography } from '@/ui/theme';
import { ContractContent } from './contract/contract-content';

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

function SigningBar({ isSigned, onSign }: { isSigned: boolean; onSign: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 12 }]}>
      {isSigned ? (
        <>
          <Icon color={palette.green} icon={CircleCheck} size={20} />
          <Text style={styles.signed}>已签署</Text>
          <Button
            color={palette.white}
            onPress={onSign}
            style={styles.again}
            title="重新签署"
            titleColor={lightTheme.text}
          />
        </>
      ) : (
        <Button icon={PenLine} onPress={onSign} style={styles.sign} title="签署合同" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: lightTheme.background },
  content: { padding: spacing.md },
  bar: {
    flexDirection: 'row',
    gap: spacing.xs,
    alignItems: 'center',
    paddingHorizontal: spacing.md,
    paddingTop: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: lightTheme.border,
    backgroundColor: lightTheme.surface,
  },
  signed: { color: palette.green, fontSize: typography.body, fontWeight: '600' },
  again: { marginLeft: 'auto', borderColor: palette.gray300, borderWidth: 1 },
  sign: { flex: 1 },
});
