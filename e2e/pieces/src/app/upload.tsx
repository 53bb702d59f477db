/*
 * Shows the image upload in three setups: a single image, at most three, and one that starts with
 * an image. Each Field holds its own images and prints the addresses it would submit.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getRoleStorage } from '@/core/storage';
import { ImageUpload, type UploadedImage } from '@/ui/image-upload';

const PREFILLED = [{ uri: '', url: 'avatars/1873920456132732832.svg' }];

/** Uploads need a signed-in caller: `/upload?token=` and the access token of a user. */
export default function Upload() {
  const { token } = useLocalSearchParams<{ token: string }>();
  // The initializer runs in the first render, before the fields mount, so the session is set
  // before an upload can start. An effect would run only after they had mounted.
  useState(() => getRoleStorage('user').setSession({ token }));
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Field label="一张" single />
      <Field label="最多三张" maxCount={3} />
      <Field label="已有图片" start={PREFILLED} />
    </ScrollView>
  );
}

interface FieldProps {
  label: string;
  single?: boolean;
  maxCount?: number;
  start?: UploadedImage[];
}

function Field({ label, start = [], ...limits }: FieldProps) {
  const [images, setImages] = useState(start);
  // Undefined until the upload reports a change, so 未改动 differs from an emptied list, which still
  // shows 提交.
  const [urls, setUrls] = useState<string[]>();
  return (
    <View aria-label={label} role="group" style={styles.field}>
      <Text>{label}</Text>
      <ImageUpload {...limits} images={images} onImagesChange={setImages} onUrlsChange={setUrls} />
      <Text role="status">{urls ? `提交：${urls.join(' ')}` : '未改动'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, padding: 16, backgroundColor: '#FFFFFF' },
  field: { gap: 12 },
});
