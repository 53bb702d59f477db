import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation/go-back';
import { useBackPress } from '@/core/navigation/use-back-press';
import { FreeTapArea } from '@/platform/free-taps';
import { IconButton } from '@/ui/icon-button';
import { MallTopBar } from '@/ui/page-frame/mall-top-bar';
import { firstLevelTheme, layout } from '@/ui/theme';
import { SearchField, type SearchFieldProps } from './search-field';

interface SearchPageProps extends SearchFieldProps {
  /** Undoes an inner step, such as to show results, in place of leaving; the system's back does too. */
  onBack?: () => void;
  /** A list in it needs `keyboardShouldPersistTaps="handled"`, or its rows take two presses. */
  children: ReactNode;
}

/** A field to search with, which has the focus when the page has opened, above what is found. */
export function SearchPage({ onBack, children, ...field }: SearchPageProps) {
  const { tone } = field;
  useBackPress(onBack);

  const Bar = tone === 'dark' ? MallTopBar : LightTopBar;
  return (
    <View style={styles.page}>
      <Bar>
        <IconButton
          color={tone === 'dark' ? firstLevelTheme.chromeText : firstLevelTheme.text}
          icon={ChevronLeft}
          label="返回"
          onPress={onBack ?? goBack}
        />
        <SearchField {...field} />
      </Bar>
      <FreeTapArea onTap={Keyboard.dismiss}>{children}</FreeTapArea>
    </View>
  );
}

function LightTopBar({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.lightBar}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.surface },
  lightBar: {
    minHeight: layout.headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
  },
});
