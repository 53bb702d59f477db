/*
 * Lists the conditions on site as two lines of text, one for who comes along and one for meals and
 * stay, followed by photos if there are some. The formatters turn the raw order fields into texts
 * and URLs, so the card itself only lays them out.
 */
import UsersRound from 'lucide-react-native/icons/users-round';
import Utensils from 'lucide-react-native/icons/utensils';
import { StyleSheet } from 'react-native';
import {
  extractImageUrls,
  formatAccompanying,
  formatMealStayTags,
} from '@/features/order-fulfilment/order-formatters';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { Heading } from '@/ui/heading';
import { SectionCard } from '@/ui/section-card';
import { IconLine } from './icon-line';
import { PhotoRow } from './photo-row';

/** What awaits the pilot on site. */
export function JobConditionsCard({ detail }: { detail: DroneOrderDetail }) {
  const { accompanying, meal, stay, staySceneImages } = detail;
  // Three photos fill exactly one line of `PhotoRow`. Further ones are dropped, and nothing on the
  // card tells of them.
  const photos = extractImageUrls(staySceneImages).slice(0, MOST_PHOTOS);
  return (
    <SectionCard style={styles.card}>
      <Heading title="作业条件" />
      <IconLine icon={UsersRound} text={formatAccompanying(accompanying)} />
      <IconLine icon={Utensils} text={formatMealStayTags(meal, stay)} />
      {photos.length > 0 && <PhotoRow placeholderCount={0} urls={photos} />}
    </SectionCard>
  );
}

const MOST_PHOTOS = 3;

const styles = StyleSheet.create({ card: { gap: 8 } });
