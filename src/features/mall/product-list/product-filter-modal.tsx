/*
 * Lets the user put together a filter selection in a bottom sheet. The parent opens it through the
 * ref and may pass the selection to begin from; presses then change a draft kept in state here.
 * Submitting sends that draft to onSubmit and closes, while cancelling closes without a call. The
 * options come from the config record, and until its data is there the sheet shows the record's
 * loading or error state with a way to reload.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  listFilters,
  SCENE_KEY,
  type SceneFilterSelection,
} from '@/features/mall/machines/filters';
import { OptionGroups } from '@/features/mall/machines/option-groups';
import type { useRecord } from '@/hooks/use-record';
import { useAppHeight } from '@/platform/app-frame';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import {
  type FilterOption,
  getOptionCode,
  type SceneFilterConfig,
} from '@/services/api/scene-product';
import { DialogButtons } from '@/ui/dialog/dialog-buttons';
import { SheetFrame } from '@/ui/dialog/sheet-panel';
import { Heading } from '@/ui/heading';
import { ListEmptyState } from '@/ui/list-empty-state';
import { PressArea } from '@/ui/press-area';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { toggleItem } from '@/ui/toggle-item';

const TITLE = '筛选';

export interface ProductFilterModalHandle {
  /** With a selection the choice begins anew from it. */
  open(selection?: SceneFilterSelection): void;
  close(): void;
}

interface ProductFilterModalProps {
  ref?: Ref<ProductFilterModalHandle>;
  config: ReturnType<typeof useRecord<SceneFilterConfig>>;
  onSubmit: (selection: SceneFilterSelection) => void;
}

/** Nothing that is chosen here counts before it is submitted. */
export function ProductFilterModal({ ref, config, onSubmit }: ProductFilterModalProps) {
  const modal = useRef<SmartModalHandle>(null);
  // The draft. Closing doesn't empty it, so opening without a selection goes on from where it was
  // left.
  const [selection, setSelection] = useState<SceneFilterSelection>({});
  const { bottom } = useSafeAreaInsets();
  // 680 where the app is 800 high. Without data the sheet has just this height, with data it is
  // only the upper limit.
  const height = 0.85 * useAppHeight();

  const close = () => modal.current?.close();
  useImperativeHandle(ref, () => ({
    open(next) {
      // Drops what a cancelled round left in the draft. An empty selection is an object too and so
      // clears it; only a missing one keeps it.
      if (next) setSelection(next);
      modal.current?.open();
    },
    close,
  }));

  function toggle(key: string, option: FilterOption) {
    const code = getOptionCode(option);
    // A press on a scene is reported whether it chooses the scene or takes it back, with the code
    // where there is no name.
    if (key === SCENE_KEY) {
      trackEventData(AnalyticsEvent.MallSceneSelectorClick, { scene_name: option.name || code });
    }
    // Works from the last state, so that two presses before the next render both count.
    setSelection((last) => toggleOption(last, key, code));
  }

  // 重置 only empties the draft; the parent learns of that here, when it gets the empty selection.
  function submit() {
    onSubmit(selection);
    close();
  }

  return (
    <SmartModal label={TITLE} maskClosable={false} mode="bottom" ref={modal}>
      <SheetFrame
        onClose={close}
        // The options mostly fill it, so it needn't grow when they come.
        style={[
          config.data ? { maxHeight: height } : { height },
          { paddingBottom: bottom + spacing.sm },
        ]}
      >
        <View style={styles.header}>
          <Heading style={pageText.section} title={TITLE} />
          <PressArea onPress={() => setSelection({})} style={styles.reset}>
            <Text style={pageText.secondary}>重置</Text>
          </PressArea>
        </View>
        {config.data ? (
          <ScrollView contentContainerStyle={styles.groups} style={styles.scroller}>
            <OptionGroups
              filters={listFilters(config.data)}
              onChoose={toggle}
              selection={selection}
            />
          </ScrollView>
        ) : (
          <ListEmptyState
            error={config.error}
            loading={config.loading}
            loadingText="加载筛选配置..."
            onRetry={config.reload}
          />
        )}
        <DialogButtons
          primary={{ title: '提交', onPress: submit }}
          secondary={{ title: '取消', onPress: close }}
          style={styles.buttons}
        />
      </SheetFrame>
    </SmartModal>
  );
}

/** Of the scenes several can be chosen, of any other filter one option. */
function toggleOption(selection: SceneFilterSelection, key: string, code: string) {
  const codes = selection[key] ?? [];
  // For a radio the new code takes the place of the old: ['default'] and a press on price_asc give
  // ['price_asc'], and a second press gives []. The key then stays with an empty list, for which
  // listTags makes no tag.
  const one = codes.includes(code) ? [] : [code];
  return { ...selection, [key]: key === SCENE_KEY ? toggleItem(codes, code) : one };
}

/**
 * The scroller may shrink, so many options scroll between the header and the buttons and don't
 * push the buttons out of the sheet.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: spacing.xxs,
    paddingLeft: layout.pagePadding,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  reset: {
    minHeight: layout.minTouchTarget,
    justifyContent: 'center',
    paddingHorizontal: layout.pagePadding,
  },
  scroller: { flexShrink: 1 },
  groups: { paddingHorizontal: layout.pagePadding, paddingVertical: spacing.sm },
  buttons: {
    marginTop: 0,
    paddingTop: spacing.sm,
    paddingHorizontal: layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
  },
});
