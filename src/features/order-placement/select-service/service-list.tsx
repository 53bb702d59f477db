import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { ServiceCategory } from '@/services/api/drone-order';
import { Heading } from '@/ui/heading';
import { spacing } from '@/ui/theme';
import { ServiceCard, type ServiceItem } from './service-card';

/** Share of the list's height that stays free below, so that late sections reach its upper edge too. */
const FREE_SHARE = 0.8;

interface ServiceListProps {
  ref: Ref<ScrollView>;
  categories: ServiceCategory[];
  /** Of the area that the list fills. */
  height: number;
  /** Without this it is laid out, but not to be seen. */
  shown: boolean;
  onOpen: (item: ServiceItem, categoryName: string) => void;
  onScroll: ScrollViewProps['onScroll'];
  onSectionTop: (categoryName: string, top: number) => void;
}

export function ServiceList({
  ref,
  categories,
  height,
  shown,
  onOpen,
  onScroll,
  onSectionTop,
}: ServiceListProps) {
  return (
    <ScrollView
      contentContainerStyle={{ paddingBottom: FREE_SHARE * height }}
      onScroll={onScroll}
      ref={ref}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={!shown && styles.unseen}
    >
      {categories.map(({ categoryName, list }) => (
        <View
          key={categoryName}
          onLayout={({ nativeEvent }) => onSectionTop(categoryName, nativeEvent.layout.y)}
          style={styles.section}
        >
          <Heading style={styles.heading} title={categoryName} />
          {list.map((item) => (
            <ServiceCard item={item} key={item.id} onOpen={() => onOpen(item, categoryName)} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  section: { paddingTop: spacing.md, paddingBottom: spacing.xs, paddingHorizontal: spacing.sm },
  heading: { marginBottom: spacing.xxs },
});
