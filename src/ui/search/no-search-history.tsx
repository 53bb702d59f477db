/*
 * Fills the search page with an icon and a line of text, centred, while there is no history to
 * list.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

export function NoSearchHistory() {
  return (
    <View style={styles.area}>
      <Icon color={firstLevelTheme.borderStrong} icon={Search} size={56} />
      <Text style={pageText.secondary}>暂无搜索历史</Text>
    </View>
  );
}

/**
 * The bottom padding moves the centre upwards, since centring uses the space that the padding
 * leaves.
 */
const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    // Else the keyboard, which opens along with the page, lies over it.
    paddingBottom: '30%',
  },
});
