import { Image, type ImageProps } from 'expo-image';

/** A picture that screen readers pass over, unless it has a label of its own. */
export function Picture(props: ImageProps) {
  // In the browser this becomes the picture's "alt"; the property of that name is ignored there.
  return <Image accessibilityLabel="" {...props} />;
}
