import { StyleSheet } from 'react-native';
import type { UserInfoModel } from '@/session';
import { resolveImageUrl } from '@/ui/image-url';
import { Row } from '@/ui/row';
import { RowValue } from '@/ui/row-value';
import { SectionCard } from '@/ui/section-card';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { Avatar } from './avatar';
import { maskPhone } from './mask-phone';

interface PersonCardProps {
  person: UserInfoModel;
  /** Address of a picture on this device, which shows in place of the stored one. */
  pickedAvatar?: string;
  onPress: (item: 'avatar' | 'name' | 'about') => void;
}

export function PersonCard({ person, pickedAvatar, onPress }: PersonCardProps) {
  const { nickname, loginPhone, avatarUrl, kaId, kaCompanyName, kaCityName } = person;
  const avatar = pickedAvatar ?? resolveImageUrl(avatarUrl);
  return (
    <SectionCard style={styles.card}>
      <Row arrow onPress={() => onPress('avatar')} style={styles.row} title="头像">
        <Avatar key={avatar} uri={avatar} />
      </Row>
      <Row arrow onPress={() => onPress('name')} style={styles.row} title="名称">
        <RowValue text={nickname} />
      </Row>
      <Row style={styles.row} title="手机号">
        <RowValue text={maskPhone(loginPhone)} />
      </Row>
      {kaId !== '' && (
        <Row style={styles.row} title="绑定主体">
          <RowValue lines={2} text={kaCompanyName || '已绑定大客户主体'} />
        </Row>
      )}
      {kaId !== '' && kaCityName !== '' && (
        <Row style={styles.row} title="代理区域">
          <RowValue text={`${kaCityName}区域代理`} />
        </Row>
      )}
      <Row arrow onPress={() => onPress('about')} title="关于禾翼云途" />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  row: {
    paddingVertical: spacing.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
});
