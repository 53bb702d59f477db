/*
 * Draws the guide's picture with two lines of text over its lower part and presents the whole to
 * screen readers as one image with one label. PICTURE_ASPECT gives the box its height, and
 * placeCard reckons with the same ratio.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileImages } from '@/ui/images/profile';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { PICTURE_ASPECT } from './place-guide';

/** The words are text, since a drawing can't bring a font along; they grow with the picture alone. */
export function GuidePicture() {
  return (
    <View accessible aria-label="上传真实头像，提升客户信任度" role="img" style={styles.picture}>
      <Picture
        contentFit="contain"
        source={profileImages.avatarGuide}
        style={StyleSheet.absoluteFill}
      />
      <Text allowFontScaling={false} style={pageText.section}>
        上传真实头像
      </Text>
      <Text allowFontScaling={false} style={pageText.secondary}>
        提升客户信任度
      </Text>
    </View>
  );
}

/**
 * The picture is laid out absolutely, so only the texts are pushed to the end. A padding in
 * percent goes by the width: 7% of 306 is about 21.
 */
const styles = StyleSheet.create({
  picture: {
    aspectRatio: PICTURE_ASPECT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 2,
    paddingBottom: '7%',
  },
});
