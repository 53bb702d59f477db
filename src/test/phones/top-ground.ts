/*
 * Finds the colour under the status bar from the tree and its styles alone, without a layout. The
 * walk goes down along the views that touch the top, where a deeper or later ground replaces the
 * one before, and the colour found is then weighed for brightness.
 */
import { processColor, StyleSheet, type ViewStyle } from 'react-native';
import type { TestInstance } from 'test-renderer';

/** Whether time, signal and battery stand on a dark ground: on the last one drawn at the screen's top. */
export function hasDarkTop(screen: TestInstance): boolean {
  // Without any ground the screen counts as white, which is light.
  const ground = Number(processColor(findGround(screen) ?? '#FFFFFF'));
  const [red, green, blue] = [16, 8, 0].map((bits) => (ground >> bits) & 0xff);
  return 0.299 * red + 0.587 * green + 0.114 * blue < 128;
}

function findGround(view: TestInstance): string | undefined {
  const { backgroundColor, paddingTop } = readStyle(view);
  let ground = SOLID.test(String(backgroundColor)) ? String(backgroundColor) : undefined;
  // Only the first child in the flow can touch the top, and none does below a padding. Absolute
  // children don't take that place.
  let isTaken = Number(paddingTop) > 0;
  for (const child of view.children) {
    if (typeof child === 'string') continue;
    const { position, top, marginTop } = readStyle(child);
    if (position === 'absolute') {
      if (top !== 0) continue;
    } else {
      if (isTaken) continue;
      isTaken = true;
      if (Number(marginTop) > 0) continue;
    }
    ground = findGround(child) ?? ground;
  }
  return ground;
}

const SOLID = /^(#|rgb\()/;

const readStyle = (view: TestInstance): ViewStyle => StyleSheet.flatten(view.props.style) ?? {};
