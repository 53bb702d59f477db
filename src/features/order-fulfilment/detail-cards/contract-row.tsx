import CircleCheck from 'lucide-react-native/icons/circle-check';
import { LinkRow } from './link-row';

interface ContractRowProps {
  label?: string;
  /** How far the contract is signed. */
  state: string;
  onPress: () => void;
}

/** Opens the contract of an order. */
export function ContractRow({ label = '查看合同详情', state, onPress }: ContractRowProps) {
  return (
    <LinkRow icon={CircleCheck} label={label} onPress={onPress} state={state} title="合同签订" />
  );
}
