import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const SearchResultPage = () => <ComingScreen title="搜索结果" />;
