import type { IconProps } from '@/ui/icon';
import { Row } from '@/ui/row';
import { RowValue } from '@/ui/row-value';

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
