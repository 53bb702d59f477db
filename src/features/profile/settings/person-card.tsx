/*
 * Draws the personal rows of the settings page from the stored record. The picture, name and about
 * rows can be pressed and report their key through `onPress`, while the phone and key account rows
 * just show text. What a press leads to is up to the page.
 */
import { StyleSheet } from 'react-native';
import type { UserInfoModel } from '@/session';
import { CoverPicture } from '@/ui/cover-picture';
import { Row } from '@/ui/form/row';
import { RowValue } from '@/ui/form/row-value';
import { resolveImageUrl } from '@/ui/image-url';
import { tabBarImages } from '@/ui/images/tab-bar';
import { Picture } from '@/ui/picture';
import { SectionCard } from '@/ui/section-card';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { maskPhone } from './mask-phone';

interface PersonCardProps {
  person: UserInfoModel;
  /** Address of a picture on this device, which shows in place of the stored one. */
  pickedAvatar?: string;
  onPress: (item: 'avatar' | 'name' | 'about') => void;
}

export function PersonCard({ person, pickedAvatar, onPress }: PersonCardProps) {
  const { nickname, loginPhone, avatarUrl, kaId, kaCompanyName, kaCityName } = person;
  // The picked picture wins for as long as it is set, since the stored address may still be the
  // former one.
  const avatar = pickedAvatar ?? resolveImageUrl(avatarUrl);
  // Both key account rows need a `kaId`. With '7' and no company name, the first shows its stock
  // text; the region also needs a city. A company and city without a `kaId` show nothing.
  return (
    <SectionCard style={styles.card}>
      <Row arrow line onPress={() => onPress('avatar')} style={styles.row} title="头像">
        <CoverPicture
          address={avatar}
          // Or the last one would show until this one has loaded.
          key={avatar}
          placeholder={<Picture source={tabBarImages.tabProfileInactive} style={styles.outline} />}
          style={styles.avatar}
        />
      </Row>
      <Row arrow line onPress={() => onPress('name')} style={styles.row} title="名称">
        <RowValue text={nickname} />
      </Row>
      <Row line style={styles.row} title="手机号">
        <RowValue text={maskPhone(loginPhone)} />
      </Row>
      {kaId !== '' && (
        <Row line style={styles.row} title="绑定主体">
          <RowValue lines={2} text={kaCompanyName || '已绑定大客户主体'} />
        </Row>
      )}
      {kaId !== '' && kaCityName !== '' && (
        <Row line style={styles.row} title="代理区域">
          <RowValue text={`${kaCityName}区域代理`} />
        </Row>
      )}
      <Row arrow onPress={() => onPress('about')} title="关于禾翼云途" />
    </SectionCard>
  );
}

/**
 * Half of it is the corner radius, which makes the square a circle.
 */
const AVATAR_SIZE = 40;

const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  row: { paddingVertical: spacing.xs },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  outline: { width: 24, height: 24 },
});
