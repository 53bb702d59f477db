/*
 * Lays out the answers as one radio group: no particular pilot, the pilot that the form holds if
 * the list lacks them, and the pilots nearby. The hook owns the state, and the cards only change
 * its selection. Nothing goes back to the form before the bar below is pressed.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { AnyoneCard } from './anyone-card';
import { ConfirmBar } from './confirm-bar';
import { FlyerCard } from './flyer-card';
import { NearbyFlyers } from './nearby-flyers';
import { useFlyerChoice } from './use-flyer-choice';

/** Who does the job: a pilot nearby, or whoever the platform finds. */
export function SelectFlyerPage() {
  // While the list loads it is empty, so a held pilot first stands under 当前指定 and moves to 附近飞手 if
  // the list turns out to have them.
  const { busy, error, flyers, reload, unlisted, selectedId, summary, select, confirm } =
    useFlyerChoice();
  // The bar lies outside the scrolled part and stays in view. The count waits for a loaded list,
  // since 共 0 位 during loading or after a failure would read as a result.
  return (
    <BarPage title="选择飞手">
      <ScrollView bounces={false} overScrollMode="never">
        <View aria-label="选择飞手" role="radiogroup" style={styles.choices}>
          <Heading style={styles.title} title="派单方式" />
          <AnyoneCard onPress={() => select(null)} selected={selectedId === null} />
          {unlisted && (
            <>
              <Heading style={styles.title} title="当前指定" />
              <FlyerCard
                flyer={unlisted}
                onPress={() => select(unlisted.id)}
                selected={selectedId === unlisted.id}
              />
            </>
          )}
          <View style={styles.header}>
            <Heading style={styles.title} title="附近飞手" />
            {!busy && !error && <Text style={pageText.caption}>共 {flyers.length} 位</Text>}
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
    </BarPage>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 10, paddingHorizontal: layout.pagePadding, paddingBottom: spacing.xl },
  title: { marginTop: spacing.md },
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
