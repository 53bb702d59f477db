/*
 * Draws the end of the contract: a line for each party with the signature's picture, or a note
 * that it is still awaited, and below them the date.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { lightTheme, spacing } from '@/ui/theme';
import { ContractLine } from './contract-line';

interface SignatureLinesProps {
  parties: { title: string; signature?: string }[];
}

export function SignatureLines({ parties }: SignatureLinesProps) {
  // Read on the first render and then kept, so the date stays the same while the contract is open,
  // even past midnight.
  const [today] = useState(getToday);
  return (
    <View style={styles.lines}>
      {parties.map(({ title, signature }) => (
        <View key={title} style={styles.line}>
          <ContractLine label={`${title}：`} />
          {signature ? (
            <Picture
              accessibilityLabel={`${title}签名`}
              contentFit="contain"
              contentPosition="left"
              source={resolveImageUrl(signature)}
              style={styles.signature}
            />
          ) : (
            <Text style={styles.missing}>等待签字</Text>
          )}
        </View>
      ))}
      <View style={styles.line}>
        <ContractLine label="日期：" text={today} />
      </View>
    </View>
  );
}

/**
 * Goes by the device's time zone. Months count from 0, hence the 1 added: for 7 March 2025
 * getMonth gives 2 and the text is "2025年3月7日", without leading zeros.
 */
function getToday(): string {
  const now = new Date();
  return `${now.getFullYear()}年${now.getMonth() + 1}月${now.getDate()}日`;
}

/**
 * The 50 high picture fits into the minimum height of 58, so a line keeps its height when a
 * signature takes the place of the note.
 */
const styles = StyleSheet.create({
  lines: {
    marginTop: spacing.lg,
    paddingTop: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: lightTheme.border,
  },
  line: { minHeight: 58, flexDirection: 'row', alignItems: 'center' },
  signature: { width: 120, height: 50 },
  missing: { ...pageText.secondary, color: lightTheme.textTertiary },
});
