import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppNavBar } from '@/ui/app-nav-bar';
import { LightStatusBar } from '@/ui/light-status-bar';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';
import { AnyoneCard } from './anyone-card';
import { ConfirmBar } from './confirm-bar';
import { FlyerCard } from './flyer-card';
import { NearbyFlyers } from './nearby-flyers';
import { useFlyerChoice } from './use-flyer-choice';

/** Who does the job: a pilot nearby, or whoever the platform finds. */
export function SelectFlyerPage() {
  const { busy, error, flyers, reload, unlisted, selectedId, summary, select, confirm } =
    useFlyerChoice();
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <AppNavBar
        backgroundColor={firstLevelTheme.chrome}
        borderBottom={false}
        title="选择飞手"
        tone="dark"
      />
      <ScrollView bounces={false} overScrollMode="never">
        <View aria-label="选择飞手" role="radiogroup" style={styles.choices}>
          <Text style={styles.title}>派单方式</Text>
          <AnyoneCard onPress={() => select(null)} selected={selectedId === null} />
          {unlisted && (
            <>
              <Text style={styles.title}>当前指定</Text>
              <FlyerCard
                flyer={unlisted}
                onPress={() => select(unlisted.id)}
                selected={selectedId === unlisted.id}
              />
            </>
          )}
          <View style={styles.header}>
            <Text style={styles.title}>附近飞手</Text>
            {!busy && !error && <Text style={styles.count}>共 {flyers.length} 位</Text>}
          </View>
          <NearbyFlyers
            busy={busy}
            error={error}
            flyers={flyers}
            onRetry={reload}
            onSelect={select}
            selectedId={selectedId}
          />
        </View>
      </ScrollView>
      <ConfirmBar onConfirm={confirm} summary={summary} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.content },
  choices: { gap: 10, paddingHorizontal: layout.pagePadding, paddingBottom: spacing.xl },
  title: {
    marginTop: spacing.md,
    color: firstLevelTheme.text,
    fontSize: typography.title,
    fontWeight: '600',
  },
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  count: { color: firstLevelTheme.textSecondary, fontSize: typography.caption },
});
