/*
 * Draws the head of a shop's page: logo and name, the kinds it sells, an introduction, address and
 * opening hours, and a row of four actions. It keeps no state and fetches nothing; all it shows
 * comes from `detail`, and each press goes to a callback of the parent. Missing facts are replaced
 * by a text that says so, so the layout keeps its parts.
 */
import Clock from 'lucide-react-native/icons/clock';
import MapPin from 'lucide-react-native/icons/map-pin';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Navigation from 'lucide-react-native/icons/navigation';
import Phone from 'lucide-react-native/icons/phone';
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet, Text, View } from 'react-native';
import { growLines } from '@/platform/text-growth';
import type { StoreHomeDetail } from '@/services/api/store';
import { Icon, type IconProps } from '@/ui/icon';
import { MerchantLogo } from '@/ui/merchant-row/merchant-logo';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { StoreAction } from './store-action';
import { StoreIntroduction } from './store-introduction';
import { storeTheme } from './store-theme';

interface StoreHeaderProps {
  detail: StoreHomeDetail;
  /**
   * The four buttons are drawn whatever the shop provides, so these callbacks have to cope with a
   * missing phone, id or place themselves.
   */
  onShare: () => void;
  onCall: () => void;
  onChat: () => void;
  onNavigate: () => void;
}

/** Who the shop is, where and when it is open, and how to reach it. */
export function StoreHeader({ detail, onShare, onCall, onChat, onNavigate }: StoreHeaderProps) {
  const { shopName, shopLogoUrl, contactAddress, workTime, tabs } = detail;
  // An introduction of spaces only counts as none and leaves no gap. The trimmed text is also the
  // component's key, so a changed introduction starts with fresh state.
  const introduction = detail.shopIntroduction.trim();
  // The labels of all tabs are joined into one line, such as '维修 · 零配件', which is left out for a
  // shop without tabs. Address and hours are given twice, once to be seen and once with the name
  // of the fact to be spoken.
  return (
    <View style={styles.header}>
      <View style={styles.identity}>
        <View accessible aria-label={`${shopName}店铺头像`} role="img">
          <MerchantLogo logo={shopLogoUrl} logoSize={56} name={shopName} />
        </View>
        <View style={styles.names}>
          <Text numberOfLines={growLines(2)} role="heading" style={styles.name}>
            {shopName}
          </Text>
          {tabs.length > 0 && (
            <Text numberOfLines={1} style={styles.kinds}>
              {tabs.map(({ label }) => label).join(' · ')}
            </Text>
          )}
        </View>
      </View>
      {introduction !== '' && <StoreIntroduction key={introduction} text={introduction} />}
      <View style={styles.facts}>
        <View style={styles.factLine}>
          <Fact
            icon={MapPin}
            label={`店铺地址${contactAddress || '待完善'}`}
            text={contactAddress || '店铺地址待完善'}
          />
          <Fact
            icon={Clock}
            label={`营业时间${workTime || '待完善'}`}
            text={workTime || '营业待完善'}
          />
        </View>
      </View>
      <View style={styles.actions}>
        <StoreAction icon={Share2} label="分享" onPress={onShare} />
        <StoreAction icon={Phone} label="电话" onPress={onCall} />
        <StoreAction icon={MessageCircle} label="在线咨询" onPress={onChat} />
        <StoreAction icon={Navigation} label="到店导航" onPress={onNavigate} />
      </View>
    </View>
  );
}

interface FactProps extends Pick<IconProps, 'icon'> {
  /**
   * Shown on one line and cut where it is too long; `label` still carries the whole of it.
   */
  text: string;
  label: string;
}

/**
 * Icon and text form a single item for a screen reader, which reads the label in place of both.
 */
const Fact = ({ icon, text, label }: FactProps) => (
  <View accessible aria-label={label} role="img" style={styles.fact}>
    <Icon color={storeTheme.chromeMuted} icon={icon} size={14} />
    <Text numberOfLines={1} style={styles.factText}>
      {text}
    </Text>
  </View>
);

/** Between the facts, to both sides of their divider. */
const FACT_GAP = spacing.sm;

/**
 * The line of facts is shifted left by the gap plus the divider's 1. Were the gap 12, the shift
 * would be 13: the divider lies outside and is cut off, and after 12 of padding the icon begins
 * level with the rest of the head. So the shift, the padding and the divider's width must change
 * together. The actions undo the head's side padding in the same way, to reach both edges.
 */
const styles = StyleSheet.create({
  header: {
    gap: spacing.sm,
    paddingTop: spacing.sm,
    paddingHorizontal: layout.pagePadding,
    backgroundColor: storeTheme.chrome,
  },
  identity: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  names: { flex: 1, gap: 2 },
  name: { ...pageText.section, color: storeTheme.chromeText },
  kinds: { ...pageText.caption, color: storeTheme.chromeMuted },
  // Hides the divider of whatever begins a line: long facts take one each.
  facts: { overflow: 'hidden' },
  factLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spacing.xxs,
    marginLeft: -FACT_GAP - 1,
  },
  fact: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: FACT_GAP,
    borderLeftWidth: 1,
    borderLeftColor: storeTheme.chromeDivider,
  },
  factText: { ...pageText.caption, flexShrink: 1, color: storeTheme.chromeMuted },
  actions: {
    flexDirection: 'row',
    marginHorizontal: -layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: storeTheme.chromeDivider,
    backgroundColor: storeTheme.chromeRaised,
  },
});
