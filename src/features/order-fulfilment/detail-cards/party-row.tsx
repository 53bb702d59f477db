/*
 * Lays out one party of an order: picture, name with a line from the caller below it, and the
 * contact buttons. The pilot's and the user's cards differ only in the `who` and the children they
 * pass in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OrderPartyInfo } from '@/services/api/drone-order';
import { resolveImageUrl } from '@/ui/image-url';
import { orderImages } from '@/ui/images/order';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { ContactButtons } from './contact-buttons';

interface PartyRowProps {
  party: OrderPartyInfo;
  /** What the party is called, also where it has no name. */
  who: string;
  /** Below the name. */
  children: ReactNode;
}

/** The other party of an order, and the ways to reach it. */
export function PartyRow({ party, who, children }: PartyRowProps) {
  // The id may come under either spelling, and `userId` wins unless it is null or undefined. An
  // empty string or '0' therefore does not fall back to `userID`. Name and picture use `||`
  // instead, so there an empty value gets the replacement too.
  const { userId, userID, nickname, avatarUrl, loginPhone } = party;
  return (
    <View style={styles.row}>
      <Picture
        contentFit="cover"
        source={resolveImageUrl(avatarUrl) || orderImages.serviceThumb}
        style={styles.avatar}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={pageText.title}>
          {nickname || who}
        </Text>
        {children}
      </View>
      <ContactButtons phone={loginPhone} userId={userId ?? userID} who={who} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 44, height: 44, borderRadius: 22, backgroundColor: o.placeholder },
  texts: { flex: 1, gap: 4 },
});
