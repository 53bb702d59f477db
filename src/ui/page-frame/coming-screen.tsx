import { BarPage } from './bar-page';
import { ComingNotice } from './coming-notice';

/** What a path shows until its screen exists. */
export function ComingScreen({ title }: { title?: string }) {
  return (
    <BarPage title={title}>
      <ComingNotice />
    </BarPage>
  );
}
