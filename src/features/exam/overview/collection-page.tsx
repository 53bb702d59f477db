import type { Bank } from '@/services/api/caac';
import { ComingScreen } from '@/ui/page-frame/coming-screen';

interface CollectionPageProps {
  mode: 'wrong' | 'difficult';
  initialBank: Bank;
}

export const CollectionPage = ({ mode }: CollectionPageProps) => (
  <ComingScreen title={mode === 'wrong' ? '我的错题库' : '全站易错题'} />
);
