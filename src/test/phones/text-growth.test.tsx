/*
 * Sets the system's font scale to 2, applies the limit before anything is drawn and reads from the
 * drawn props how far letters and lines may grow.
 */
import { act } from 'react';
import { PixelRatio, Platform, StyleSheet, Text, TextInput } from 'react-native';
import { createRoot, type TestInstance } from 'test-renderer';
import { limitTextGrowth } from '@/platform/app-start/limit-text-growth';

const SETTING = 2;

test('letters and their lines grow only so far, and a text may stop sooner', async () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(SETTING);
  limitTextGrowth();
  const root = createRoot();
  const style = { lineHeight: 20 };
  await act(async () =>
    root.render(
      <>
        <Text style={style}>订单</Text>
        <Text maxFontSizeMultiplier={1.2} style={style} />
        <TextInput style={style} />
      </>,
    ),
  );

  const drawn = root.container.children as TestInstance[];
  expect(drawn.map(({ props }) => props.maxFontSizeMultiplier)).toEqual([1.35, 1.2, 1.35]);
  const lineHeights = drawn.slice(0, 2).map(({ props }) => {
    // Android is taken to stretch a line by the full setting, so its style must already be
    // reduced: 13.5 × 2 = 27 and 12 × 2 = 24. Elsewhere 20 × 1.35 and 20 × 1.2 give the same.
    const growth = Platform.OS === 'android' ? SETTING : props.maxFontSizeMultiplier;
    return StyleSheet.flatten(props.style).lineHeight * growth;
  });
  expect(lineHeights).toEqual([27, 24]);
});
