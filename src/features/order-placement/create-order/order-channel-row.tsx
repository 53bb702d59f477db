import Building2 from 'lucide-react-native/icons/building-2';
import Compass from 'lucide-react-native/icons/compass';
import QrCode from 'lucide-react-native/icons/qr-code';
import { StyleSheet, Text, View } from 'react-native';
import { firstLevelTheme, typography } from '@/ui/theme';
import { RowHead, rowStyles } from './row-head';

const CHANNELS = {
  bigadmin: { icon: Building2, text: '大客户下单' },
  code: { icon: QrCode, text: '扫码下单' },
  default: { icon: Compass, text: '默认渠道' },
} as const;

interface OrderChannelRowProps {
  channel: keyof typeof CHANNELS;
  /** Of a key account. */
  companyName: string;
}

export function OrderChannelRow({ channel, companyName }: OrderChannelRowProps) {
  const { icon, text } = CHANNELS[channel];
  const company = channel === 'bigadmin' ? companyName : '';
  return (
    <View
      accessible
      aria-label={`下单渠道：${text}${company && `，绑定主体：${company}`}`}
      role="group"
      style={rowStyles.row}
    >
      <RowHead icon={icon} label="下单渠道" />
      <View style={styles.channel}>
        <Text style={rowStyles.value}>{text}</Text>
        {company !== '' && (
          <Text numberOfLines={1} style={styles.company}>
            {company}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  channel: { flex: 1, alignItems: 'flex-end', gap: 2 },
  company: { maxWidth: 190, color: firstLevelTheme.textTertiary, fontSize: typography.footnote },
});
