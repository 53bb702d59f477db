/*
 * Draws an author's picture in a white ring and opens their homepage on a press. The busy flag of
 * useAuthorHomepage drives the disabled state, aria-busy and the dark veil with its spinner
 * together, so what is seen, spoken and pressable agree.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Avatar } from '@/ui/avatar';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { useAuthorHomepage } from './use-author-homepage';

interface AuthorPortraitProps {
  userId: string;
  nickname: string;
  /** Of the picture. */
  address: string;
}

/** Leads to the homepage of whoever wrote a post. */
export function AuthorPortrait({ userId, nickname, address }: AuthorPortraitProps) {
  const { busy, open } = useAuthorHomepage();
  return (
    <PressArea
      aria-busy={busy}
      aria-label={`查看${nickname}的主页`}
      disabled={busy}
      onPress={() => open(userId)}
      style={styles.ring}
    >
      <Avatar size={SIZE - 2 * EDGE} uri={address} />
      {busy && (
        <View style={styles.veil}>
          <ActivityIndicator color={palette.white} size="small" />
        </View>
      )}
    </PressArea>
  );
}

/**
 * The outer width of the ring. The picture gets what the edge leaves on both sides: 46 - 2 * 2 =
 * 42.
 */
const SIZE = 46;
const EDGE = 2;

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    padding: EDGE,
    overflow: 'hidden',
    borderRadius: SIZE / 2,
    backgroundColor: palette.white,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
