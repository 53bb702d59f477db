import { goBack } from '@/core/navigation/go-back';
import { ErrorState } from './error-state';
import { HomepageLoading } from './homepage-loading';
import { HomepageView } from './homepage-view';
import { usePublicHomepage } from './use-public-homepage';

/** A pilot's homepage as visitors see it. Without an id there is none. */
export function GetViewPage({ id }: { id: string }) {
  return id ? <PublicHomepage id={id} /> : <ErrorState onBack={goBack} />;
}

function PublicHomepage({ id }: { id: string }) {
  const { data, loading, error, refresh, reload } = usePublicHomepage(id);
  if (loading) return <HomepageLoading />;
  // Covers a failure and a load that ended without a homepage; the error text, if there is one,
  // decides which the visitor reads.
  if (!data?.homepage) return <ErrorState error={error} onBack={goBack} onRetry={reload} />;
  return <HomepageView homepage={data.homepage} id={id} place={data.place} refresh={refresh} />;
}
