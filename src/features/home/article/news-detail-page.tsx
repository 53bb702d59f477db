import { ComingScreen } from '@/ui/coming-screen';

/** An article with what people say about it. */
export function NewsDetailPage() {
  return <ComingScreen title="资讯详情" />;
}
