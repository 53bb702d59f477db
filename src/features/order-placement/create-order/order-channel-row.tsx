/*
 * Shows through which channel the order comes, in a row that has no press handler. The channel
 * picks icon and text from a fixed table, and the company's name joins them for one channel only.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Compass from 'lucide-react-native/icons/compass';
import QrCode from 'lucide-react-native/icons/qr-code';
import { StyleSheet, Text, View } from 'react-native';
import { Row } from '@/ui/form/row';
import { RowValue } from '@/ui/form/row-value';
import { pageText } from '@/ui/text-styles';

/**
 * The channel prop takes its type from these keys, so each channel it allows has an icon and a
 * text here.
 */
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

/**
 * An empty company vanishes from both places: the label ends after the channel's text, and no
 * second line is drawn.
 */
export function OrderChannelRow({ channel, companyName }: OrderChannelRowProps) {
  const { icon, text } = CHANNELS[channel];
  const company = channel === 'bigadmin' ? companyName : '';
  return (
    <Row
      accessible
      aria-label={`下单渠道：${text}${company && `，绑定主体：${company}`}`}
      icon={icon}
      role="group"
      title="下单渠道"
    >
      <View style={styles.channel}>
        <RowValue text={text} />
        {company !== '' && (
          <Text numberOfLines={1} style={[pageText.footnote, styles.company]}>
            {company}
          </Text>
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  channel: { flexShrink: 1, alignItems: 'flex-end' },
  company: { maxWidth: 190 },
});
