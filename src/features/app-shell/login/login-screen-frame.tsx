import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageProps } from '@/platform/image';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { Picture } from '@/ui/picture';
import type { DesignRect } from './login-frame';
import { loginColors } from './login-styles';
import { useLoginLayoutScale } from './use-login-layout-scale';

interface LoginScreenFrameProps {
  /** The glow in the top left corner and the wave in the lower half. */
  decorations: { source: ImageProps['source']; place: DesignRect }[];
  /** How far down the content reaches at the least; a shorter window scrolls. */
  contentBottom: number;
  /** Space to keep free between the focused field and the keyboard. */
  keyboardOffset?: number;
  children: ReactNode;
}

export function LoginScreenFrame({
  decorations,
  contentBottom,
  keyboardOffset = 0,
  children,
}: LoginScreenFrameProps) {
  const { rect, windowHeight } = useLoginLayoutScale();
  return (
    <KeyboardScroll bottomOffset={keyboardOffset} bounces={false} style={styles.screen}>
      <LightStatusBar />
      <View style={{ minHeight: Math.max(windowHeight, contentBottom) }}>
        {/* Cut off apart from the fields: a browser that brings one into view would move all aside. */}
        <View style={styles.decorations}>
          {decorations.map(({ source, place }) => (
            <Picture key={place.top} source={source} style={rect(place)} />
          ))}
        </View>
        {children}
      </View>
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: loginColors.background },
  decorations: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
