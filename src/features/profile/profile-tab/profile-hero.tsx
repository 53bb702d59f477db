import { StyleSheet, View } from 'react-native';
import { profileImages } from '@/ui/images/profile';
import { Picture } from '@/ui/picture';

/** The evening sky behind the top of the tab, darkened for what stands on it. */
export function ProfileHero() {
  return (
    <View style={styles.hero}>
      <Picture contentFit="cover" source={profileImages.heroBackground} style={styles.picture} />
      <View style={styles.shade} />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { position: 'absolute', top: 0, left: 0, right: 0, height: 240, pointerEvents: 'none' },
  picture: StyleSheet.absoluteFill,
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(8,8,10,0.16)' },
});
