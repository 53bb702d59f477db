/*
 * Collects the applicant's phone number, gender and region in one card. Each field reads its value
 * from the form and reports a change of just its own key; only the region is left to the parent,
 * which opens the sheet for it.
 */
import { tidyPhone } from '@/core/validation';
import { RegionField } from '@/features/profile/region-picker/region-field';
import { RequiredField } from '@/ui/form/required-field';
import { TextField } from '@/ui/form/text-field';
import { SectionCard } from '@/ui/section-card';
import { type CertCardProps, cardStyles } from './cert-card';
import { GENDERS } from './cert-choices';
import { RadioField } from './radio-field';

/**
 * The region is picked outside the card, so the card only tells of the press.
 */
interface ContactCardProps extends CertCardProps {
  onPressRegion: () => void;
}

/**
 * The phone field passes the typed text through the tidying together with the number before the
 * edit, so the form receives the tidied number and not the raw input.
 */
export function ContactCard({ form, onChange, onPressRegion }: ContactCardProps) {
  // Without a region all three names are undefined; a region chosen down to the city lacks only
  // the district.
  const { province, city, district } = form.region ?? {};
  return (
    <SectionCard style={cardStyles.card}>
      <RequiredField label="联系电话">
        <TextField
          autoComplete="tel"
          inputMode="tel"
          label="联系电话"
          onChangeText={(text) => onChange({ phone: tidyPhone(text, form.phone) })}
          placeholder="请输入联系电话"
          value={form.phone}
        />
      </RequiredField>
      <RadioField
        choices={GENDERS}
        label="性别"
        onChange={(gender) => onChange({ gender })}
        value={form.gender}
      />
      <RequiredField label="所在地区">
        <RegionField
          label="所在地区"
          names={[province, city, district]}
          onPress={onPressRegion}
          placeholder="请选择省/市/区县"
        />
      </RequiredField>
    </SectionCard>
  );
}
