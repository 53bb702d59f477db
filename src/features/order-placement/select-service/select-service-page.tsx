/*
 * Lets the user pick a service from the catalogue and hands the choice back to the form that
 * opened the route. Route parameters name the category to start at, and a pressed service is kept
 * as state, which mounts its detail sheet. A confirmed selection is given as the answer at once,
 * but the page goes back only when the sheet reports that it has closed.
 */
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useRecord } from '@/hooks/use-record';
import { fetchServiceItems } from '@/services/api/drone-order';
import { HeroPage } from '@/ui/page-frame/hero-page';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { resolveInitialCategory } from './category-rules';
import type { ServiceItem } from './service-card';
import { ServiceCatalogue } from './service-catalogue';
import { ServiceDetailSheet } from './service-detail/service-detail-sheet';
import type { ServiceSelection } from './service-selection';

/** Answers the order form with a service and its quantities. */
export function SelectServicePage() {
  const { categoryName, categoryIndex } = useRouteParams<'/user/create-order/select-service'>();
  const { giveAnswer } = useRouteAnswer<'/user/create-order/select-service'>();
  const { data: categories, error, reload } = useRecord(fetchCategories, []);
  const [opened, setOpened] = useState<{ id: string; categoryName: string; itemName: string }>();
  const navigation = useNavigation();
  const detailSheet = useRef<SmartModalHandle>(null);
  // A ref, as it draws nothing: confirm sets it and closeDetail reads it once the sheet is gone.
  const answered = useRef(false);
  // Undefined while nothing has loaded, since an empty list has no first category.
  const initial = resolveInitialCategory(categories ?? [], categoryName, categoryIndex);

  // Here categoryName is that of the section the service stands in, and hides the wanted one from
  // the route.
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
    // Cleared for the next sheet, which may be closed without a choice and must then leave the
    // page open.
    answered.current = false;
  }

  return (
    <HeroPage title="选择服务">
      <ServiceCatalogue
        categories={categories}
        error={error}
        initialName={initial?.categoryName}
        onOpen={openDetail}
        onRetry={reload}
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

/**
 * Unwraps the list, so that an empty answer is an empty array, distinct from the undefined of
 * loading or failure.
 */
async function fetchCategories() {
  const { list } = await fetchServiceItems();
  return list;
}
