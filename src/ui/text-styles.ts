/*
 * Builds one set of text styles per ground, so that sizes and line heights agree and the colours
 * alone differ. Components spread an entry and then override parts of it.
 */
import { StyleSheet } from 'react-native';
import { darkTheme, firstLevelTheme, typography } from './theme';

/** On light ground. */
export const pageText = createTextStyles(firstLevelTheme);

/** On dark ground. */
export const darkText = createTextStyles(darkTheme);

interface TextColors {
  text: string;
  textSecondary: string;
  textTertiary: string;
}

/**
 * Has to stay a function declaration: the two exports above call it while the module loads, which
 * works because declarations are hoisted. Line heights are fixed, so a larger size in typography
 * does not raise them.
 */
function createTextStyles({ text, textSecondary, textTertiary }: TextColors) {
  return StyleSheet.create({
    display: { color: text, fontSize: typography.display, fontWeight: '700', lineHeight: 28 },
    section: { color: text, fontSize: typography.section, fontWeight: '700', lineHeight: 26 },
    title: { color: text, fontSize: typography.title, fontWeight: '600', lineHeight: 24 },
    body: { color: text, fontSize: typography.body, lineHeight: 22 },
    label: { color: text, fontSize: typography.secondary, lineHeight: 20 },
    secondary: { color: textSecondary, fontSize: typography.secondary, lineHeight: 20 },
    // As high as a label, so that both stand on one line.
    caption: { color: textSecondary, fontSize: typography.caption, lineHeight: 20 },
    footnote: { color: textTertiary, fontSize: typography.footnote, lineHeight: 18 },
  });
}
