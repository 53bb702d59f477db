/*
 * Shows the app's name, facts and legal pages in a fullscreen window that opens when the component
 * mounts. Every way out goes through close, and the window then calls finish, which tells the
 * parent first and opens a legal page last. The page to open waits in a ref in between, since it
 * has to outlive the closing but needs no render.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openPage } from '@/core/navigation/open-page';
import type { Page } from '@/core/navigation/route-params';
import { commonRoutes } from '@/core/navigation/routes';
import { settings } from '@/core/settings';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { gradient } from '@/platform/gradient';
import { BlurredBackground } from '@/ui/blurred-background';
import { Row } from '@/ui/form/row';
import { RowValue } from '@/ui/form/row-value';
import { profileImages } from '@/ui/images/profile';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { Picture } from '@/ui/picture';
import { SectionCard } from '@/ui/section-card';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { darkText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

/** About the app, over the whole screen. It opens by itself. */
export function AboutModal({ onClosed }: { onClosed: () => void }) {
  const modal = useRef<SmartModalHandle>(null);
  /** Opens once the window is gone, which would else take the next press of the system's back. */
  const nextPage = useRef<Page>(undefined);
  // Added to the padding below the content, so that the last line can be scrolled clear of the
  // system's bottom edge.
  const { bottom } = useSafeAreaInsets();
  // The ref is filled by the time effects run, so the window can be opened here but not during the
  // render. The empty list keeps it to the mount.
  useEffect(() => modal.current?.open(), []);
  const close = () => modal.current?.close();
  useCloseWithPage(close);

  // The page must be stored before close, because finish reads it. For 'privacy.html' the address
  // is the site's, a slash and that name.
  function read(title: string, file: string) {
    nextPage.current = commonRoutes.webview({ url: `${settings.siteUrl}/${file}`, title });
    close();
  }

  // Runs for each closing. After the back button nextPage is still undefined, so only the parent
  // is told.
  function finish() {
    onClosed();
    if (nextPage.current) openPage(nextPage.current);
  }

  return (
    <SmartModal label={TITLE} mode="fullscreen" onClose={finish} ref={modal} tone="dark">
      <View style={styles.page}>
        <BlurredBackground blurRadius={6} shade={SHADE} />
        <ClearNavBar onBack={close} title={TITLE} />
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.md }]}
        >
          <View style={styles.head}>
            <Picture source={profileImages.whiteLogo} style={styles.logo} />
            <Text style={darkText.display}>禾翼云途</Text>
            <Text style={darkText.secondary}>版本 2.4.9</Text>
          </View>
          <SectionCard style={styles.card}>
            {FACTS.map(([title, text], index) => (
              <Row key={title} line={index < FACTS.length - 1} title={title}>
                <RowValue text={text} />
              </Row>
            ))}
          </SectionCard>
          <SectionCard style={styles.card}>
            {LEGAL_PAGES.map(([title, file], index) => (
              <Row
                arrow
                key={title}
                line={index < LEGAL_PAGES.length - 1}
                onPress={() => read(title, file)}
                title={title}
              />
            ))}
          </SectionCard>
          <Text style={styles.rights}>{settings.rightsNotice}</Text>
        </ScrollView>
      </View>
    </SmartModal>
  );
}

const TITLE = '关于禾翼云途';

/**
 * Title and text of each row. The title is also the key, so it must be unique. A line is drawn
 * below all rows but the last: with three facts, below indexes 0 and 1.
 */
const FACTS = [
  ['开发者', '禾翼云途团队'],
  ['联系方式', settings.contactEmail],
  ['官方网站', settings.siteUrl],
];

/**
 * Title and file name; the title is used for the row and again for the page that it opens.
 */
const LEGAL_PAGES = [
  ['隐私政策', 'privacy.html'],
  ['用户协议', 'service.html'],
];

/**
 * Darkest at the top, behind the title, and fading down to an opacity of 0.1 at 70% of the height,
 * from where it stays the same.
 */
const SHADE = gradient('linear-gradient(rgba(17, 19, 24, 0.85), rgba(17, 19, 24, 0.1) 70%)');

/**
 * The content grows to at least the height of the screen, so the automatic top margin of the
 * rights notice pushes it to the bottom when there is room. The logo's radius is half of its 80,
 * which makes a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: firstLevelTheme.chrome },
  content: { flexGrow: 1, gap: spacing.sm, paddingHorizontal: layout.pagePadding },
  head: { alignItems: 'center', gap: spacing.xxs, paddingVertical: spacing.lg },
  logo: { width: 80, height: 80, marginBottom: spacing.xs, borderRadius: 40 },
  card: { overflow: 'hidden', padding: 0 },
  rights: {
    ...darkText.secondary,
    marginTop: 'auto',
    paddingTop: spacing.md,
    textAlign: 'center',
  },
});
