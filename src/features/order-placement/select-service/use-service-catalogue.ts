import { useEffect, useState } from 'react';
import { fetchServiceItems, type ServiceCategory } from '@/services/api/drone-order';

/** The categories with their services; nothing while they load, and none when that failed. */
export function useServiceCatalogue(): ServiceCategory[] | undefined {
  const [categories, setCategories] = useState<ServiceCategory[]>();

  useEffect(() => {
    let current = true;
    fetchServiceItems()
      .catch(() => null)
      .then((answer) => current && setCategories(answer?.list ?? []));
    return () => {
      current = false;
    };
  }, []);

  return categories;
}
