import { Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

/** Tells why the dialog is still open, without covering what it shows. */
export function BillNotice({ text }: { text: string }) {
  return (
    <Text role="alert" style={[pageText.caption, { color: firstLevelTheme.danger }]}>
      {text}
    </Text>
  );
}
