import { Text } from 'react-native';
import type { OrderPartyInfo } from '@/services/api/drone-order';
import { pageText } from '@/ui/text-styles';
import { PartyRow } from './party-row';

/** Who placed the order, as the pilot sees them. */
export function PilotUserCard({ user }: { user: OrderPartyInfo }) {
  return (
    <PartyRow party={user} who="用户">
      <Text style={pageText.caption}>下单用户</Text>
    </PartyRow>
  );
}
