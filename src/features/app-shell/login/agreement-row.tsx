/*
 * Draws the consent line of the login: a checkbox with its caption, then links to the two legal
 * pages. The row keeps no state of its own; the parent holds agreed and changes it in onToggle.
 * The links stand beside the checkbox and not inside it, so reading a page does not tick the box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { loginImages } from '@/ui/images/login';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { LOGIN_AGREEMENT_URL, LOGIN_PRIVACY_URL } from './agreement-pages';
import { loginStyles } from './login-styles';

interface AgreementRowProps {
  agreed: boolean;
  onToggle: () => void;
}

export function AgreementRow({ agreed, onToggle }: AgreementRowProps) {
  return (
    <View style={styles.row}>
      <PressArea
        aria-checked={agreed}
        aria-label="阅读并同意《用户协议》和《隐私政策》"
        onPress={onToggle}
        role="checkbox"
        style={styles.choice}
      >
        <View style={styles.box}>
          <Picture source={loginImages.icCheckboxOff} style={StyleSheet.absoluteFill} />
          {/* Loaded before it shows, or a press would seem to do nothing. */}
          <Picture
            source={loginImages.icCheckboxOn}
            style={[styles.tick, !agreed && styles.hidden]}
          />
        </View>
        <Text style={loginStyles.agreement}>阅读并同意</Text>
      </PressArea>
      <PageLink title="用户协议" url={LOGIN_AGREEMENT_URL} />
      <Text style={loginStyles.agreement}>和</Text>
      <PageLink title="隐私政策" url={LOGIN_PRIVACY_URL} />
    </View>
  );
}

/**
 * The bare title goes to the web page route; the book title marks are added only to the text drawn
 * here.
 */
function PageLink({ title, url }: { title: string; url: string }) {
  const openOnce = useOpenOnce();
  const open = () => openOnce(commonRoutes.webview({ url, title }));
  return (
    <PressArea onPress={open} role="link" style={styles.touchMargin}>
      <Text style={[loginStyles.agreement, loginStyles.link]}>{`《${title}》`}</Text>
    </PressArea>
  );
}

/** Padding that takes no room: the browser knows no other touch margin. */
const TOUCH_MARGIN = 8;

/**
 * Each touch padding is paired with an equal negative margin. A link of 14 in line height thus
 * takes presses over 8 + 14 + 8 = 30, while the row still counts it as 14. Change both together,
 * or the row grows. The checkbox does the same on its left, which keeps its box flush with the
 * row's edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: TOUCH_MARGIN, alignItems: 'center' },
  touchMargin: { paddingVertical: TOUCH_MARGIN, marginVertical: -TOUCH_MARGIN },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: TOUCH_MARGIN,
    marginVertical: -TOUCH_MARGIN,
    paddingLeft: TOUCH_MARGIN,
    marginLeft: -TOUCH_MARGIN,
  },
  box: { width: 14, height: 14, alignItems: 'center', justifyContent: 'center' },
  tick: { width: 8, height: 8 },
  hidden: { opacity: 0 },
});
