import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { HeroPage } from '@/ui/hero-page';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { resolveInitialCategory } from './category-rules';
import type { ServiceItem } from './service-card';
import { ServiceCatalogue } from './service-catalogue';
import { ServiceDetailSheet } from './service-detail/service-detail-sheet';
import type { ServiceSelection } from './service-selection';
import { useServiceCatalogue } from './use-service-catalogue';

type SelectServiceParams = Partial<Record<'resultId' | 'categoryName' | 'categoryIndex', string>>;

/** Answers the order form with a service and its quantities. */
export function SelectServicePage() {
  const { resultId, categoryName, categoryIndex } = useLocalSearchParams<SelectServiceParams>();
  const giveAnswer = useRouteAnswer<ServiceSelection>(resultId);
  const { categories, failed, retry } = useServiceCatalogue();
  const [opened, setOpened] = useState<{ id: string; categoryName: string; itemName: string }>();
  const navigation = useNavigation();
  const detailSheet = useRef<SmartModalHandle>(null);
  const answered = useRef(false);
  const initial = resolveInitialCategory(categories ?? [], categoryName, categoryIndex);

  function openDetail({ id, itemName }: ServiceItem, categoryName: string) {
    setOpened({ id: String(id), categoryName, itemName });
    // The sheet has to be there first.
    setTimeout(() => detailSheet.current?.open());
  }

  function confirm(selection: ServiceSelection) {
    giveAnswer(selection);
    answered.current = true;
  }

  function closeDetail() {
    setOpened(undefined);
    // Not before: the second press of a double tap would reach the form below, which has its button
    // for ordering at the same place. The browser may have gone back meanwhile.
    if (answered.current && navigation.isFocused()) goBack();
    answered.current = false;
  }

  return (
    <HeroPage title="选择服务">
      <ServiceCatalogue
        categories={categories}
        failed={failed}
        initialName={initial?.categoryName}
        onOpen={openDetail}
        onRetry={retry}
      />
      {opened ? (
        <ServiceDetailSheet
          {...opened}
          onClose={closeDetail}
          onConfirm={confirm}
          ref={detailSheet}
        />
      ) : null}
    </HeroPage>
  );
}
