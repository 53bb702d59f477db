/*
 * Shows the consent texts with links to the two agreements and the push vendor's policy, and
 * offers the two answers. It keeps no state: an answer goes straight to the caller's callback, and
 * a link opens its address without changing the dialog.
 */
import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { LOGIN_AGREEMENT_URL, LOGIN_PRIVACY_URL } from '@/features/app-shell/login/agreement-pages';
import { openUrl } from '@/platform/opener';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { pageText } from '@/ui/text-styles';
import { palette, spacing } from '@/ui/theme';

/**
 * Put together once, when the module is loaded, so a later change of the setting wouldn't reach
 * it.
 */
const PUSH_POLICY_URL = `${settings.pushVendorUrl}/page/policy`;

/**
 * The caller stores the consent and changes the page; nothing is remembered here.
 */
interface Props {
  onRefuse: () => void;
  onAgree: () => void;
}

export function ConsentPage({ onRefuse, onAgree }: Props) {
  return (
    <DialogCard
      primary={{ title: '同意', onPress: onAgree, color: palette.blue }}
      secondary={{ title: '不同意', onPress: onRefuse }}
      title="隐私政策与用户协议"
    >
      <Text style={pageText.secondary}>
        欢迎使用禾翼云途！我们非常重视您的个人信息和隐私保护。在使用我们的服务前，请您仔细阅读并了解：
      </Text>
      <View style={styles.links}>
        <PageLink title="《隐私政策》" url={LOGIN_PRIVACY_URL} />
        <Text style={pageText.secondary}>和</Text>
        <PageLink title="《用户服务协议》" url={LOGIN_AGREEMENT_URL} />
      </View>
      <Text style={pageText.secondary}>点击「同意」即表示您已阅读并同意上述协议的全部内容。</Text>
      <Text style={styles.disclosure}>
        为提供消息推送，我们将在您同意后启用友盟推送 SDK
        （友盟同欣（北京）科技有限公司），并可能按设备品牌使用华为、荣耀、小米、OPPO、vivo
        推送通道，处理必要的设备标识和网络信息；应用列表、位置及旧设备标识等可选采集能力已关闭。
      </Text>
      <PageLink small title="查看《友盟隐私权政策》" url={PUSH_POLICY_URL} />
    </DialogCard>
  );
}

interface PageLinkProps {
  title: string;
  url: string;
  small?: boolean;
}

/**
 * A link that fails to open is passed over in silence, and the catch keeps the failure from
 * becoming an unhandled rejection. The small style comes last in the list, so its footnote size
 * wins over that of the link.
 */
function PageLink({ title, url, small }: PageLinkProps) {
  return (
    <Text
      onPress={() => openUrl(url).catch(() => {})}
      role="link"
      style={[styles.link, small && styles.smallLink]}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: spacing.xs },
  link: { ...pageText.secondary, color: palette.blue },
  smallLink: { ...pageText.footnote, marginTop: spacing.xxs, color: palette.blue },
  disclosure: { ...pageText.footnote, marginTop: spacing.sm },
});
