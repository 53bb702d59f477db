import Banknote from 'lucide-react-native/icons/banknote';
import { Pressable, StyleSheet, View } from 'react-native';
import { RadioMark } from '@/ui/radio-mark';
import { BidInput } from './bid-input';
import type { CreateOrderFormState } from './order-form-state';
import { RowHead, type RowHeadProps, rowStyles } from './row-head';

type PricingMode = CreateOrderFormState['pricingMode'];

const MODES = [
  { mode: 'flyer', label: '飞手实际作业定价' },
  { mode: 'user', label: '用户出价' },
] as const;

interface PricingModeChoiceProps {
  mode: PricingMode;
  price: string;
  onModeChange: (mode: PricingMode) => void;
  onPriceChange: (price: string) => void;
}

/** Who names the price, and the user's own one. */
export function PricingModeChoice(props: PricingModeChoiceProps) {
  const { mode: chosen, price, onModeChange, onPriceChange } = props;
  return (
    <>
      <View aria-label="出价模式" role="radiogroup">
        {MODES.map(({ mode, label }) => (
          <RadioRow
            checked={mode === chosen}
            icon={Banknote}
            key={mode}
            label={label}
            onPress={() => onModeChange(mode)}
          />
        ))}
      </View>
      {chosen === 'user' && <BidInput onChange={onPriceChange} value={price} />}
    </>
  );
}

interface RadioRowProps extends RowHeadProps {
  checked: boolean;
  onPress: () => void;
}

function RadioRow({ icon, label, checked, onPress }: RadioRowProps) {
  return (
    <Pressable
      aria-checked={checked}
      onPress={onPress}
      role="radio"
      style={({ pressed }) => [rowStyles.row, pressed && rowStyles.pressed]}
    >
      <RowHead icon={icon} label={label} />
      <View style={styles.space} />
      <RadioMark checked={checked} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ space: { flex: 1 } });
