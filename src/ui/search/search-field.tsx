/*
 * Draws a controlled search input with a clear and a search button. The text belongs to the
 * caller: each change goes out through `onChangeText` and comes back as `text`, while only the
 * focus mark is kept here. The keyboard's search key and the search button run the same `search`.
 * After mounting, a timer gives the field the focus once, unless it holds text by then.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { useNewest } from '@/hooks/use-newest';
import { IconButton } from '@/ui/icon-button';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

export interface SearchFieldProps {
  /** Of the bar that it stands in. */
  tone: 'dark' | 'light';
  placeholder: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Gets the text without the blanks around it, which may leave nothing. */
  onSearch: (keyword: string) => void;
}

export function SearchField({ tone, placeholder, text, onChangeText, onSearch }: SearchFieldProps) {
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  // The timer's callback is made at the first render and would only see that render's `text`, so
  // it reads this ref when it fires.
  const newestText = useNewest(text);
  const look = LOOKS[tone];

  useEffect(() => {
    const timer = setTimeout(() => {
      // Whoever has pressed an old keyword meanwhile wants no keyboard.
      if (!newestText.current) input.current?.focus();
    }, FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  // Emptying the text also takes away the button just pressed, as that is drawn only beside text.
  // The focus goes back to the input so that typing can go on.
  const clear = () => {
    onChangeText('');
    input.current?.focus();
  };
  // "  tea " is handed over as "tea", while the field itself keeps its blanks. With nothing but
  // blanks the keyboard stays up for another try, yet `onSearch` is still called, with an empty
  // keyword.
  const search = () => {
    const keyword = text.trim();
    if (keyword) Keyboard.dismiss();
    onSearch(keyword);
  };
  return (
    <View style={[styles.field, { backgroundColor: look.ground }, focused && styles.focused]}>
      <TextInput
        aria-label={placeholder}
        autoCorrect={false}
        blurOnSubmit={false}
        onBlur={() => setFocused(false)}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onSubmitEditing={search}
        placeholder={placeholder}
        placeholderTextColor={look.faint}
        ref={input}
        returnKeyType="search"
        style={[styles.input, { color: look.text }]}
        value={text}
      />
      {text !== '' && (
        <IconButton
          color={look.faint}
          hitSlop={spacing.xxs}
          icon={CircleX}
          label="清空"
          onPress={clear}
          size={16}
          style={styles.clear}
        />
      )}
      <IconButton
        color={look.text}
        hitSlop={spacing.xxs}
        icon={Search}
        label="搜索"
        onPress={search}
        size={18}
        style={styles.search}
      />
    </View>
  );
}

const LOOKS = {
  dark: {
    ground: firstLevelTheme.chromeMuted,
    text: firstLevelTheme.chromeText,
    faint: firstLevelTheme.chromeTextTertiary,
  },
  light: {
    ground: firstLevelTheme.surfaceMuted,
    text: firstLevelTheme.text,
    faint: firstLevelTheme.textTertiary,
  },
} as const;

/** The screen slides in meanwhile. */
const FOCUS_DELAY_MS = 300;
/**
 * Shared with both buttons, so that their press areas are as high as the field.
 */
const HEIGHT = 40;

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: spacing.md,
    borderColor: 'transparent',
    borderRadius: radii.pill,
    borderWidth: 1,
  },
  focused: { borderColor: firstLevelTheme.accent },
  input: {
    flex: 1,
    // A browser's input is at least 20 letters wide otherwise.
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingLeft: spacing.md,
    // Smaller text makes a phone's browser zoom in on the field.
    fontSize: typography.title,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { minWidth: 36, minHeight: HEIGHT },
  search: { minWidth: HEIGHT, minHeight: HEIGHT },
});
