import { StyleSheet, Text, View } from 'react-native';
import { PAGE_SIZE } from '@/services/api/caac';
import { CaacButton } from './caac-button';
import { s } from './caac-styles';

interface ListPagerProps {
  /** Rows before the page that shows. */
  offset: number;
  /** Rows of all pages. */
  total: number;
  disabled?: boolean;
  onChange: (offset: number) => void;
}

/** Leads from page to page of a list, if it has more than one. */
export function ListPager({ offset, total, disabled = false, onChange }: ListPagerProps) {
  if (total <= PAGE_SIZE) return null;
  const previous = offset - PAGE_SIZE;
  const next = offset + PAGE_SIZE;
  return (
    <View style={s.row}>
      <View style={s.flex}>
        <CaacButton
          disabled={disabled || offset === 0}
          label="上一页"
          onPress={() => onChange(previous)}
          secondary
        />
      </View>
      <Text style={styles.page}>{`${next / PAGE_SIZE} / ${Math.ceil(total / PAGE_SIZE)}`}</Text>
      <View style={s.flex}>
        <CaacButton
          disabled={disabled || next >= total}
          label="下一页"
          onPress={() => onChange(next)}
          secondary
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.flatten(s.muted), minWidth: 56, textAlign: 'center' },
});
