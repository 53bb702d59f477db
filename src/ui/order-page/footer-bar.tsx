import { StyleSheet, Text } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { FooterFrame } from './footer-frame';

export interface FooterAction {
  /** Also tells the buttons of one bar apart. */
  label: string;
  variant: 'outline' | 'solid';
  onPress: () => void;
}

interface FooterBarProps {
  actions: FooterAction[];
  /** The safe area below the bar. */
  bottomInset: number;
}

/** What can be done with an order, at the lower edge of its page. Without actions there is no bar. */
export function FooterBar({ actions, bottomInset }: FooterBarProps) {
  const runOnce = useNavigationGuard();
  if (actions.length === 0) return null;
  return (
    <FooterFrame bottomInset={bottomInset}>
      {actions.map(({ label, variant, onPress }) => (
        <PressArea
          key={label}
          onPress={() => runOnce(onPress)}
          style={[styles.button, styles[variant]]}
        >
          <Text style={[pageText.title, variant === 'solid' && styles.solidLabel]}>{label}</Text>
        </PressArea>
      ))}
    </FooterFrame>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
  outline: { borderColor: o.borderStrong },
  solid: { borderColor: o.control, backgroundColor: o.control },
  solidLabel: { color: o.controlText },
});
