/*
 * Lays out the conditions page: three questions, then the description between two groups of
 * pictures, then the save button. The page keeps no state of its own. Its controls read from
 * `form` and hand partial changes to `useOperationForm`, which merges them and later checks,
 * uploads and answers. The questions and the description are marked as required; the pictures are
 * not.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { FieldLabel } from '@/ui/form/field-label';
import { FormBand } from '@/ui/form/form-band';
import { ImageUpload } from '@/ui/image-upload';
import { HeroPage } from '@/ui/page-frame/hero-page';
import { PillButton } from '@/ui/pill-button';
import { layout, spacing } from '@/ui/theme';
import { BoolRow } from './bool-row';
import { DescriptionField } from './description-field';
import { useOperationForm } from './use-operation-form';

/**
 * `as const` keeps the field names literal, so `form[field]` is typed as an answer and not as just
 * any form value. A further entry needs a field that holds a boolean or null. The order here is
 * the order on screen, and the checks in the page's test refuse in the same order.
 */
const QUESTIONS = [
  { field: 'groundCrew', label: '地面协同地勤人员' },
  { field: 'meal', label: '作业餐食' },
  { field: 'accommodation', label: '住宿' },
] as const;

export function OperationRelatedPage() {
  const { form, change, saving, save } = useOperationForm();
  // The inset is added to the padding of the scrolled content, so the save button can be moved
  // clear of the system's bottom area.
  const { bottom } = useSafeAreaInsets();
  return (
    <HeroPage title="作业相关">
      <KeyboardScroll
        bottomOffset={spacing.lg}
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom + spacing.lg }}
      >
        {QUESTIONS.map(({ field, label }) => (
          <View key={field}>
            <BoolRow
              label={label}
              onChange={(answer) => change({ [field]: answer })}
              required
              value={form[field]}
            />
            <FormBand />
          </View>
        ))}
        <Block>
          <FieldLabel title="食宿条件照片" />
          <ImageUpload
            images={form.accommodationImages}
            onImagesChange={(accommodationImages) => change({ accommodationImages })}
          />
        </Block>
        <FormBand />
        <Block>
          <FieldLabel required title="需求描述" />
          <DescriptionField
            onChange={(description) => change({ description })}
            value={form.description}
          />
        </Block>
        <FormBand />
        <Block>
          <FieldLabel title="作业场景图片" />
          <ImageUpload
            images={form.sceneImages}
            onImagesChange={(sceneImages) => change({ sceneImages })}
          />
        </Block>
        <PillButton
          disabled={saving}
          onPress={save}
          style={styles.save}
          title={saving ? '保存中...' : '保存并返回'}
        />
      </KeyboardScroll>
    </HeroPage>
  );
}

/**
 * Gives a title and its control a common gap and padding. The question rows do without it, as they
 * bring their own height and padding.
 */
function Block({ children }: { children: ReactNode }) {
  return <View style={styles.block}>{children}</View>;
}

/**
 * The save button stands outside the blocks and so needs its own side margin to line up with them.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.sm, padding: layout.pagePadding },
  save: { marginTop: spacing.xs, marginHorizontal: layout.pagePadding },
});
