import { useEffect, useState } from 'react';
import { fetchServiceItems, type ServiceCategory } from '@/services/api/drone-order';

/** The categories with their services; nothing while they load, or when that failed. */
export function useServiceCatalogue() {
  const [categories, setCategories] = useState<ServiceCategory[]>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (failed) return;
    let current = true;
    fetchServiceItems().then(
      (answer) => current && setCategories(answer?.list ?? []),
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [failed]);

  return { categories, failed, retry: () => setFailed(false) };
}
