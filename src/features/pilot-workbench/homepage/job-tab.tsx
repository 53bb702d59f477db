import { StyleSheet, View } from 'react-native';
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { ImageCardList } from './blocks/image-card-list';
import { SectionTitle } from './blocks/section-title';
import { ServiceTagGrid } from './blocks/service-tag-grid';
import { spacing } from './homepage-theme';
import { QuoteSection } from './quote-section/quote-section';

/** What the pilot works with, does and charges. */
export function JobTab({ homepage }: { homepage: PilotHomepage }) {
  const { droneUrl, licenseUrl, serviceType, quoteAgri, quoteTransport, quoteHighAlt } = homepage;
  return (
    <>
      <ImageCardList images={droneUrl} title="飞机设备" />
      <ImageCardList images={licenseUrl} title="我的证书" />
      <View style={styles.section}>
        <SectionTitle title="主营业务" />
        <ServiceTagGrid selected={serviceType} />
      </View>
      <View style={styles.section}>
        <SectionTitle title="我的报价" />
        <QuoteSection
          quoteAgri={quoteAgri}
          quoteHighAlt={quoteHighAlt}
          quoteTransport={quoteTransport}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: spacing.xl, paddingHorizontal: spacing.lg },
});
