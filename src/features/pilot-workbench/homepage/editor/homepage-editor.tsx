/*
 * Draws the pilot's own homepage with its editable parts in place. `useHomepageForm` holds the
 * introduction, the drone pictures and the service tags; their fields read from `form` and write
 * through `change` or `toggleTag`, and the button at the end calls `save`. Certificates, region
 * and drone name are read straight from `homepage` and can't be changed here.
 */
import Cpu from 'lucide-react-native/icons/cpu';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOwnRecord } from '@/features/profile/use-own-record';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { Icon } from '@/ui/icon';
import { ImageUpload } from '@/ui/image-upload';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { HeroBackground } from '@/ui/page-frame/hero-background';
import { PillButton } from '@/ui/pill-button';
import { layout } from '@/ui/theme';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { ImageCardList } from '../blocks/image-card-list';
import { InfoCard } from '../blocks/info-card';
import { PilotAvatar } from '../blocks/pilot-avatar';
import { Section } from '../blocks/section';
import { ServiceTagGrid } from '../blocks/service-tag-grid';
import { colors, radii, spacing, typography } from '../homepage-theme';
import { HOMEPAGE_SERVICE_TAGS, type OwnHomepage } from './homepage-form';
import { IntroductionField } from './introduction-field';
import { useHomepageForm } from './use-homepage-form';

/** The own homepage as visitors see it, with what the pilot can change of it. */
export function HomepageEditor({ homepage }: { homepage: OwnHomepage }) {
  // `PilotAvatar` adds the top inset to `extraTop`, so it is taken off beforehand: its padding
  // comes to `AVATAR_TOP - layout.headerHeight`, whatever the inset. `bottom` goes into the
  // sheet's padding, to keep the save button clear of the screen's lower edge.
  const { top, bottom } = useSafeAreaInsets();
  // Stands in where the homepage has no nickname or portrait of its own. `||` rather than `??`
  // lets an empty string fall through as well; if both names are empty, the title is "飞手的主页".
  const { person } = useOwnRecord();
  // `change` takes single fields, so that editing the introduction leaves the pictures alone.
  // While `saving`, the button shows as busy.
  const { form, change, toggleTag, saving, save } = useHomepageForm(homepage);
  // Where one of these is empty, its section is left out together with the title. The conditions
  // below end in null, as an empty string doesn't belong among the children of a `View`.
  const { regionName, droneName } = homepage;

  return (
    <>
      <HeroBackground />
      <ClearNavBar
        title={`${homepage.nickname || person.nickname || '飞手'}的主页`}
        titleColor={colors.white}
      />
      <KeyboardScroll
        bottomOffset={spacing.lg}
        bounces={false}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={styles.area}
        tools
      >
        <PilotAvatar
          avatarUrl={homepage.avatarUrl || person.avatarUrl}
          extraTop={AVATAR_TOP - layout.headerHeight - top}
        />
        <View style={[styles.sheet, { paddingBottom: bottom + 40 }]}>
          <Section center title="个人简介">
            <IntroductionField
              onChange={(introduce) => change({ introduce })}
              text={form.introduce}
            />
            <View style={styles.tip}>
              <Icon color={colors.star} icon={Lightbulb} size={16} />
              <Text style={styles.tipText}>主页信息完善度越高，曝光效果越好，更易促成订单。</Text>
            </View>
          </Section>
          <Section title="飞机设备">
            <ImageUpload
              imageBorderRadius={radii.md}
              imageSize={100}
              images={form.drones}
              maxCount={3}
              onImagesChange={(drones) => change({ drones })}
            />
          </Section>
          <ImageCardList images={homepage.licenseUrl} title="我的证书" />
          <Section title="主营业务">
            <ServiceTagGrid
              editable
              onToggle={toggleTag}
              selected={form.serviceTypes}
              tags={HOMEPAGE_SERVICE_TAGS}
            />
          </Section>
          {regionName ? (
            <Section title="服务地区">
              <InfoCard icon={MapPin} text={regionName} />
            </Section>
          ) : null}
          {droneName ? (
            <Section title="无人机信息">
              <InfoCard icon={Cpu} text={droneName} />
            </Section>
          ) : null}
          <PillButton
            blockedOpacity={0.7}
            busy={saving}
            color={colors.bg}
            label="保存"
            onPress={withoutKeyboard(save)}
            style={styles.save}
            title="保  存"
          />
        </View>
      </KeyboardScroll>
    </>
  );
}

/** Below the system's icons, as on the page for visitors. */
const AVATAR_TOP = 80;

/**
 * The avatar's ring reaches `AVATAR_SIZE / 2 + 2` into the sheet: its negative margin is half the
 * size plus 10, less the 8 of padding below it. The sheet's `paddingTop` has to grow with that
 * size, or the avatar would cover the first title. `flexGrow` on both content and sheet carries
 * the white down to the bottom when there is little to show.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    // The avatar hangs over the upper edge.
    paddingTop: 52,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  tip: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: spacing.md },
  tipText: {
    flexShrink: 1,
    color: colors.textSec,
    fontSize: typography.small,
    lineHeight: 18,
  },
  save: { marginTop: spacing.md, marginHorizontal: spacing.lg },
});
