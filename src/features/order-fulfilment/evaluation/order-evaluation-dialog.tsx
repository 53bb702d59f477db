/*
 * Asks a user to rate a pilot with stars, a text and the choice to stay anonymous. The entries
 * live in the state of the inner dialog and go to `onSubmit` together. While that call runs, a
 * shared busy flag locks the window, the close button and the submit button. The dialog never
 * closes itself after sending: the parent does so by changing `visible`, which lets a failed
 * attempt keep its entries.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSingleRun } from '@/hooks/use-single-run';
import type { OrderPartyInfo } from '@/services/api/drone-order';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { RadioMark } from '@/ui/form/radio-mark';
import { TextField } from '@/ui/form/text-field';
import { resolveImageUrl } from '@/ui/image-url';
import { orderImages } from '@/ui/images/order';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { InteractiveStarRating } from './interactive-star-rating';

interface Evaluation {
  /** From 1 to 5. */
  rating: number;
  /**
   * Passed on as typed, with outer spaces and possibly empty.
   */
  content: string;
  anonymous: boolean;
}

interface OrderEvaluationDialogProps {
  visible: boolean;
  onClose: () => void;
  pilot?: Pick<OrderPartyInfo, 'avatarUrl' | 'nickname'>;
  /** The dialog waits for what it gives, and can't be closed meanwhile. */
  onSubmit: (evaluation: Evaluation) => unknown;
}

/** What a user thinks of a pilot's work. Each opening starts anew. */
export function OrderEvaluationDialog({ visible, ...props }: OrderEvaluationDialogProps) {
  // Unmounting the inner dialog is what discards its state. Were it only hidden, the next opening
  // would show the old stars, text and checkbox.
  return visible ? <OpenDialog {...props} /> : null;
}

/**
 * Exists only while the dialog is open, so its hooks start from their initial values each time.
 */
function OpenDialog({ onClose, pilot, onSubmit }: Omit<OrderEvaluationDialogProps, 'visible'>) {
  // Starts at the best rating, so submitting without touching the stars sends 5.
  const [rating, setRating] = useState(5);
  const [content, setContent] = useState('');
  const [anonymous, setAnonymous] = useState(false);
  const { busy, run } = useSingleRun();

  // The inner `await` keeps the run going until `onSubmit` has settled; without it `busy` would
  // end while the evaluation is still on its way. `void` drops the result, as closing is up to the
  // parent.
  const submit = () => run(async () => void (await onSubmit({ rating, content, anonymous })));

  // `busy` goes to three places because there are several ways out: `locked` covers the window and
  // `closeDisabled` the card's own button, while the primary button shows the progress. A nickname
  // of only spaces is trimmed to nothing and replaced by the general word for a pilot.
  return (
    <DialogWindow label="评价" locked={busy} onClose={onClose} opacity={0.6}>
      <DialogCard
        backdrop={<Shapes />}
        closeDisabled={busy}
        onClose={withoutKeyboard(onClose)}
        primary={{ title: '提交评价', onPress: withoutKeyboard(submit), busy }}
        style={styles.card}
        title="您对飞手的作业满意吗？"
      >
        <View style={styles.pilot}>
          <Picture
            contentFit="cover"
            source={resolveImageUrl(pilot?.avatarUrl) || orderImages.serviceThumb}
            style={styles.avatar}
          />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={pageText.title}>
              {pilot?.nickname?.trim() || '飞手'}
            </Text>
            <View style={styles.line}>
              <Text style={pageText.caption}>满意值</Text>
              <InteractiveStarRating onChange={setRating} rating={rating} />
            </View>
          </View>
        </View>
        <TextField
          label="评价内容"
          multiline
          onChangeText={setContent}
          placeholder="作业怎么样？"
          style={styles.content}
          value={content}
        />
        <PressArea
          aria-checked={anonymous}
          hitSlop={8}
          onPress={() => setAnonymous(!anonymous)}
          role="checkbox"
          style={styles.anonymous}
        >
          <RadioMark checked={anonymous} />
          <Text style={pageText.label}>匿名评价</Text>
        </PressArea>
      </DialogCard>
    </DialogWindow>
  );
}

/**
 * A disc and a ring as decoration behind the card's content. The ring comes second and so lies on
 * top where the two overlap.
 */
function Shapes() {
  return (
    <View style={styles.shapes}>
      <View style={[styles.shape, styles.disc]} />
      <View style={[styles.shape, styles.ring]} />
    </View>
  );
}

/**
 * Both shapes start outside the card and are clipped by `shapes`. Of the disc, 136 wide and high,
 * 88 by 80 remain visible in the corner. Without `overflow: 'hidden'` they would stick out over
 * the card's edge.
 */
const styles = StyleSheet.create({
  card: { width: '100%', marginVertical: 0 },
  shapes: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: radii.lg },
  shape: { position: 'absolute', borderRadius: radii.pill },
  disc: { top: -56, left: -48, width: 136, height: 136, backgroundColor: '#FFF6EE' },
  ring: {
    top: -20,
    left: 44,
    width: 64,
    height: 64,
    borderWidth: 10,
    borderColor: '#FFF1E4',
  },
  pilot: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  avatar: { width: 52, height: 52, borderRadius: 26, backgroundColor: o.placeholder },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.xs },
  content: { height: 112, marginTop: spacing.xs },
  anonymous: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    marginTop: spacing.sm,
  },
});
