/*
 * Puts a link to the feedback page below the usual load-more footer. The props go to that footer
 * as they come, and since they are spread after endText, a caller's own endText wins over the one
 * set here.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { Icon } from '@/ui/icon';
import { ListLoadMoreFooter } from '@/ui/paged-list';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

/** Ends the list with a way to tell what it lacks. */
export function ListFooter(props: ComponentProps<typeof ListLoadMoreFooter>) {
  const openOnce = useOpenOnce();
  // The link lies beside the load-more footer and not in it, so it is drawn whatever state the
  // props describe.
  return (
    <View>
      <ListLoadMoreFooter endText="已展示全部机型" {...props} />
      <PressArea
        aria-label="反馈缺少的品牌或机型"
        onPress={() => openOnce(MALL_ROUTES.feedback.path)}
        role="link"
        style={styles.link}
      >
        <Text style={pageText.caption}>没有想要的品牌或机型？</Text>
        <Icon color={firstLevelTheme.textTertiary} icon={ChevronRight} size={16} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.xxs,
  },
});
