/*
 * Shows the pilot's equipment, certificates, services and quotes in this order, all from the
 * homepage record it is given. It loads nothing and keeps no state, so new content comes only with
 * a new record from the parent.
 */
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { ImageCardList } from './blocks/image-card-list';
import { Section } from './blocks/section';
import { ServiceTagGrid } from './blocks/service-tag-grid';
import { QuoteSection } from './quote-section/quote-section';

/** What the pilot works with, does and charges. */
export function JobTab({ homepage }: { homepage: PilotHomepage }) {
  // The three lists of quotes go on separately, as the kind of a quote follows from its list.
  const { droneUrl, licenseUrl, serviceType, quoteAgri, quoteTransport, quoteHighAlt } = homepage;
  return (
    <>
      <ImageCardList images={droneUrl} title="飞机设备" />
      <ImageCardList images={licenseUrl} title="我的证书" />
      <Section title="主营业务">
        <ServiceTagGrid selected={serviceType} />
      </Section>
      <Section title="我的报价">
        <QuoteSection
          quoteAgri={quoteAgri}
          quoteHighAlt={quoteHighAlt}
          quoteTransport={quoteTransport}
        />
      </Section>
    </>
  );
}
