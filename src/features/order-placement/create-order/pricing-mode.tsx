/*
 * Offers the pricing modes as a radio group and adds a price field below it while the user names
 * the price. Choice and price both belong to the parent: presses and typing go up through the
 * callbacks and return as props.
 */
import Banknote from 'lucide-react-native/icons/banknote';
import { View } from 'react-native';
import { RadioMark } from '@/ui/form/radio-mark';
import { Row } from '@/ui/form/row';
import type { IconProps } from '@/ui/icon';
import { BidInput } from './bid-input';
import type { CreateOrderFormState } from './order-form-state';

type PricingMode = CreateOrderFormState['pricingMode'];

/**
 * The const assertion keeps each mode a literal type; as a plain string it would not fit
 * onModeChange.
 */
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
  // Leaving 'user' unmounts the field but keeps the price, which the parent holds: after 500, a
  // switch to 'flyer' and back passes 500 in again.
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

interface RadioRowProps {
  icon: IconProps['icon'];
  label: string;
  checked: boolean;
  onPress: () => void;
}

function RadioRow({ icon, label, checked, onPress }: RadioRowProps) {
  return (
    <Row aria-checked={checked} icon={icon} onPress={onPress} role="radio" title={label}>
      <RadioMark checked={checked} />
    </Row>
  );
}
