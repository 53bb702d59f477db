/*
 * Puts the category tabs beside the list of services and keeps the two in step through one shared
 * scroll hook. A pressed tab goes to the hook, which moves the list, while the list reports its
 * offsets and the tops of its sections back to it. Until the list stands at its first category, an
 * indicator covers it. A failure or an empty catalogue shows a notice instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServiceCategory } from '@/services/api/drone-order';
import { ListEmptyState } from '@/ui/list-empty-state';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { CategorySidebar } from './category-sidebar';
import type { ServiceItem } from './service-card';
import { ServiceList } from './service-list';
import { useCategoryScroll } from './use-category-scroll';

const NONE: ServiceCategory[] = [];

interface ServiceCatalogueProps {
  /** Nothing while they load, or when that failed. */
  categories: ServiceCategory[] | undefined;
  /**
   * Together with categories it tells three states apart: an error, an empty array, and neither of
   * them, which means still loading.
   */
  error: string | undefined;
  initialName: string | undefined;
  /**
   * The category goes along because an item does not carry the name of its own.
   */
  onOpen: (item: ServiceItem, categoryName: string) => void;
  onRetry: () => void;
}

/** The categories beside one long list of their services. */
export function ServiceCatalogue({
  categories,
  error,
  initialName,
  onOpen,
  onRetry,
}: ServiceCatalogueProps) {
  // Tabs, sections and measured tops are matched by these names, in the order of the catalogue.
  const names = (categories ?? NONE).map(({ categoryName }) => categoryName);
  const { list, placed, activeName, recordTop, goTo, followScroll } = useCategoryScroll(
    names,
    initialName,
  );
  // Zero until the column has been laid out. The list takes its height as a number, so it is
  // mounted only after that.
  const [height, setHeight] = useState(0);
  // Ends the waiting as well: without categories no list is mounted that could ever be placed.
  const hasNothing = error || categories?.length === 0;

  return (
    <View style={styles.columns}>
      <CategorySidebar activeName={activeName} names={names} onPress={goTo} />
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.services}
      >
        {categories?.length && height > 0 ? (
          <ServiceList
            categories={categories}
            height={height}
            onOpen={onOpen}
            onScroll={followScroll}
            onSectionTop={recordTop}
            ref={list}
            shown={placed}
          />
        ) : null}
        {hasNothing ? <ListEmptyState error={error} onRetry={onRetry} /> : null}
        {placed || hasNothing ? null : (
          <View style={styles.waiting}>
            <LoadingIndicator size="page" />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  services: { flex: 2 },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
