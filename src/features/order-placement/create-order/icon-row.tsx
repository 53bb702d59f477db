/*
 * Draws a pressable row with an icon, a label and an arrow, and hands RowValue both the value and
 * the text that replaces an empty one.
 */
import { Row } from '@/ui/form/row';
import { RowValue } from '@/ui/form/row-value';
import type { IconProps } from '@/ui/icon';

interface IconRowProps {
  icon: IconProps['icon'];
  label: string;
  value: string;
  /** Stands in place of an empty value. */
  placeholder?: string;
  onPress: () => void;
}

export function IconRow({ icon, label, value, placeholder, onPress }: IconRowProps) {
  return (
    <Row arrow icon={icon} onPress={onPress} title={label}>
      <RowValue placeholder={placeholder} text={value} />
    </Row>
  );
}
