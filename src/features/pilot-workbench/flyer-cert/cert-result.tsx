/*
 * Shows where an application stands once the form is out of the way: pending, failed or approved.
 * The status arrives separately from the application's details, so name and badge appear at once,
 * while a loading or error state fills the place of the rest. A failed application also gets its
 * reason, if one is given, and a button that leads back to the form. Name and card number are
 * partly taken from the session's pilot model.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { InfoRow, infoTextStyle } from '@/features/profile/info-row';
import { maskIdCard } from '@/features/profile/mask-id-card';
import { pilotModel } from '@/session';
import { resolveImageUrl } from '@/ui/image-url';
import { ListEmptyState } from '@/ui/list-empty-state';
import { o } from '@/ui/order-tokens';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { Picture } from '@/ui/picture';
import { PillButton } from '@/ui/pill-button';
import { SectionCard } from '@/ui/section-card';
import { firstLevelTheme, palette, radii, spacing, typography } from '@/ui/theme';
import { DroneType, getDroneTypeText } from './cert-choices';
import type { Application, CertStatus } from './use-certification';

/**
 * The form status is excluded, so the caller must have dealt with it before drawing this.
 */
type ResultStatus = Exclude<CertStatus, 'form'>;

/**
 * Typed as a record over the statuses, so a new status doesn't compile until it has a badge.
 */
const BADGES: Record<ResultStatus, { text: string; bg: string }> = {
  pending: { text: '审核中', bg: '#B45309' },
  fail: { text: '认证失败', bg: firstLevelTheme.danger },
  done: { text: '已认证', bg: firstLevelTheme.success },
};

interface CertResultProps {
  status: ResultStatus;
  /** None until it is loaded. */
  application?: Application;
  /** Why it couldn't be. */
  error?: string;
  /**
   * Offered in the place of the details while they are absent.
   */
  onRetry: () => void;
  /**
   * Reachable only from the failed status, through the button at the bottom.
   */
  onReAuth: () => void;
}

/**
 * Application and error together decide what is drawn: with an application the error is ignored,
 * with an error alone the retry is offered, and with neither it counts as loading.
 */
export function CertResult(props: CertResultProps) {
  const { status, application, error, onRetry, onReAuth } = props;
  const { cardName, cardNo } = pilotModel;
  // Empty texts are passed over as well as missing ones: the application's name comes first, then
  // the session's, then the phone number. If all are empty, the row falls back to 飞手.
  const name = application?.cardName || cardName || application?.phone;
  return (
    <>
      <ScrollView contentContainerStyle={styles.content} style={styles.area}>
        <SectionCard style={styles.card}>
          <InfoRow label="姓名" value={name || '飞手'} />
          <InfoRow label="认证状态">
            <Badge {...BADGES[status]} />
          </InfoRow>
          {status === 'fail' && application?.auditReason ? (
            <InfoRow label="失败原因">
              <Text style={styles.reason}>{application.auditReason}</Text>
            </InfoRow>
          ) : null}
          {application ? (
            <>
              <InfoRow label="身份证" value={maskIdCard(cardNo) || '未知'} />
              <DroneRows {...application} />
            </>
          ) : (
            <ListEmptyState
              error={error}
              loading={!error}
              onRetry={onRetry}
              style={styles.unknown}
            />
          )}
        </SectionCard>
      </ScrollView>
      {status === 'fail' && (
        <BottomBar>
          <PillButton
            color={o.cardBg}
            onPress={onReAuth}
            style={styles.outlined}
            title="重新认证"
            titleColor={o.control}
          />
        </BottomBar>
      )}
    </>
  );
}

/**
 * The defaults stand in for lists that are undefined, so that their length can be read. All drone
 * photos are shown, but of the licence photos just the first.
 */
function DroneRows({ droneType, droneUrl = [], licenseUrl = [] }: Application) {
  // A missing or unknown class is shown as 大型, so the row is never blank.
  const size = getDroneTypeText(droneType) || getDroneTypeText(DroneType.LARGE);
  return (
    <>
      <InfoRow label="无人机机型" value={size} />
      <InfoRow label="无人机图片" value="未上传">
        {droneUrl.length > 0 && (
          <View style={styles.pictures}>
            {droneUrl.map((address) => (
              <Picture
                key={address}
                source={resolveImageUrl(address)}
                style={[styles.picture, styles.drone]}
              />
            ))}
          </View>
        )}
      </InfoRow>
      <InfoRow label="操作执照" noLine value="未上传">
        {licenseUrl.length > 0 && (
          <Picture
            source={resolveImageUrl(licenseUrl[0])}
            style={[styles.picture, styles.license]}
          />
        )}
      </InfoRow>
    </>
  );
}

/**
 * The caller spreads an entry of the badge table into it, hence the same two field names.
 */
function Badge({ text, bg }: { text: string; bg: string }) {
  return <Text style={[styles.badge, { backgroundColor: bg }]}>{text}</Text>;
}

/**
 * The badge hides its overflow because iOS otherwise paints a text's background beyond the rounded
 * corners. Both kinds of pictures have fixed sizes, so the rows keep their height while images
 * load.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { padding: o.pagePadding },
  card: { paddingVertical: spacing.xxs },
  reason: { ...infoTextStyle, color: firstLevelTheme.danger },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: spacing.xxs,
    borderRadius: radii.pill,
    color: palette.white,
    fontSize: typography.footnote,
    fontWeight: '700',
  },
  pictures: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.xs,
    justifyContent: 'flex-end',
  },
  picture: { borderRadius: radii.sm, backgroundColor: o.placeholder },
  drone: { width: 76, height: 76 },
  license: { width: 80, height: 60 },
  // About as high as what takes its place.
  unknown: { minHeight: 300 },
  outlined: { borderWidth: 1, borderColor: o.control },
});
