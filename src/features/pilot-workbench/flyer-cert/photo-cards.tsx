/*
 * Two cards of the certification form: one for the photos of the licence, one for the drone's
 * photos, type and name. Neither keeps state: the values come from `form`, and an edit goes up
 * through `onChange` as a change of that one field. Both leave their pictures to `PhotoField`,
 * which sets the limit and counts them in the label.
 */
import { Text } from 'react-native';
import { RequiredField } from '@/ui/form/required-field';
import { TextField } from '@/ui/form/text-field';
import { ImageUpload, type UploadedImage } from '@/ui/image-upload';
import { SectionCard } from '@/ui/section-card';
import { type CertCardProps, cardStyles } from './cert-card';
import { DRONE_TYPES } from './cert-choices';
import { RadioField } from './radio-field';

export function LicenseCard({ form, onChange }: CertCardProps) {
  return (
    <SectionCard>
      <PhotoField
        hint="请上传您的无人机操作执照，最多3张"
        images={form.licenseImages}
        label="无人机操作执照"
        onChange={(licenseImages) => onChange({ licenseImages })}
        size={120}
      />
    </SectionCard>
  );
}

export function DroneCard({ form, onChange }: CertCardProps) {
  return (
    <SectionCard style={cardStyles.card}>
      <PhotoField
        hint="建议上传清晰的多角度无人机照片，最多3张"
        images={form.droneImages}
        label="无人机照片"
        onChange={(droneImages) => onChange({ droneImages })}
        size={76}
      />
      <RadioField
        choices={DRONE_TYPES}
        label="机型选择"
        onChange={(droneType) => onChange({ droneType })}
        value={form.droneType}
      />
      <RequiredField label="机型名称">
        <TextField
          label="机型名称"
          onChangeText={(droneName) => onChange({ droneName })}
          placeholder="请输入机型名称"
          value={form.droneName}
        />
      </RequiredField>
    </SectionCard>
  );
}

/**
 * Serves the label's count as well as the uploader's limit. The hints in both cards spell out the
 * same 3, so they have to change with it.
 */
const MAX_PHOTOS = 3;

interface PhotoFieldProps {
  label: string;
  hint: string;
  images: UploadedImage[];
  size: number;
  onChange: (images: UploadedImage[]) => void;
}

/**
 * With two pictures the label ends in "(2/3)". The list given to `onChange` replaces the old one
 * in the form.
 */
function PhotoField({ label, hint, images, size, onChange }: PhotoFieldProps) {
  return (
    <RequiredField label={`${label} (${images.length}/${MAX_PHOTOS})`}>
      <Text style={cardStyles.hint}>{hint}</Text>
      <ImageUpload
        imageSize={size}
        images={images}
        maxCount={MAX_PHOTOS}
        onImagesChange={onChange}
      />
    </RequiredField>
  );
}
