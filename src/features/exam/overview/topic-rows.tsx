import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '@/features/exam/caac-route';
import type { ProgressItem } from '@/services/api/caac';
import { ProgressRow } from './progress-row';

/** Each topic of the special bank leads to its first question that wasn't practised. */
export function TopicRows({ topics }: { topics: ProgressItem[] }) {
  const open = useOpenOnce();
  return topics.map((topic) => (
    <ProgressRow
      key={topic.categoryId}
      onPress={() =>
        open(caacRoute('sequential', { bank: 'special', categoryId: topic.categoryId }))
      }
      progress={topic}
    />
  ));
}
