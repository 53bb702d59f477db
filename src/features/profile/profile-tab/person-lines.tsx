/*
 * Shows the name, the kind of account with its verification state, and the company line if there
 * is one. The badge's text and passed flag come from one helper, the company line from another,
 * and everything is derived from the profile on each render.
 */
import Building from 'lucide-react-native/icons/building-2';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { darkText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';
import { profileColors } from './profile-colors';
import type { ProfileUser } from './use-profile-user';
import { getVerificationBadge } from './verification-badge';

/** Who the person is: name, account and, for a company's people, the company. */
export function PersonLines({ profile }: { profile: ProfileUser }) {
  // The flag chooses the icon and its colour together; the text is shown as it comes.
  const { passed, text } = getVerificationBadge(profile);
  const keyAccount = getKeyAccountText(profile);
  return (
    <View style={styles.lines}>
      <Text numberOfLines={1} style={styles.name}>
        {profile.nickname || '用户'}
      </Text>
      <View style={styles.line}>
        <Text style={styles.meta}>{profile.role === 'pilot' ? '飞手账户' : '用户账户'}</Text>
        <View style={styles.dot} />
        <Icon
          color={passed ? profileColors.heroSuccess : profileColors.heroWarn}
          icon={passed ? CircleCheck : CircleAlert}
          size={14}
        />
        <Text style={styles.meta}>{text}</Text>
      </View>
      {keyAccount !== '' && (
        <View style={styles.line}>
          <Icon color={profileColors.heroAccent} icon={Building} size={14} />
          <Text numberOfLines={1} style={styles.keyAccount}>
            {keyAccount}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Company A and city B give 'A · B区域代理', and A alone gives 'A'. City B alone gives '已绑定大客户主体 ·
 * B区域代理'. An empty result makes the caller leave out the whole line, icon included.
 */
function getKeyAccountText({ kaId, kaCompanyName, kaCityName }: ProfileUser): string {
  // An id without a company or city name isn't enough, nor are names without an id.
  if (!kaId || !(kaCompanyName || kaCityName)) return '';
  const company = kaCompanyName || '已绑定大客户主体';
  return kaCityName ? `${company} · ${kaCityName}区域代理` : company;
}

/**
 * Kept outside the styles because the dot takes its colour from here and the company line builds
 * on it.
 */
const meta = { ...darkText.footnote, color: firstLevelTheme.chromeTextSecondary };

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 3 },
  name: { color: firstLevelTheme.chromeText, fontSize: 22, fontWeight: '700', lineHeight: 30 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  meta,
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: meta.color },
  keyAccount: { ...meta, flexShrink: 1, color: profileColors.heroAccent },
});
