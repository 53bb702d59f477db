import { StyleSheet } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { Heading } from '@/ui/heading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { ComingScreen } from '@/ui/page-frame/coming-screen';
import { PillButton } from '@/ui/pill-button';
import { SectionCard } from '@/ui/section-card';
import { layout, spacing } from '@/ui/theme';
import { CAAC_FEATURES, isCaacFeature } from './caac-features';

/** The page of the exam trainer that the address names. */
export function CaacFeaturePage() {
  const { feature } = useRouteParams<'/caac/[feature]'>();
  if (!isCaacFeature(feature)) return <UnknownFeature />;
  return <ComingScreen title={CAAC_FEATURES[feature].title} />;
}

function UnknownFeature() {
  return (
    <BarPage title="CAAC考试" tone="light">
      <SectionCard style={styles.card}>
        <Heading title="暂未找到该学习功能" />
        <PillButton onPress={goBack} title="返回" />
      </SectionCard>
    </BarPage>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.md, margin: layout.pagePadding },
});
