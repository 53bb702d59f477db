/*
 * Tries the picture upload with at most five images. The images go back into ImageUpload as its
 * current value, while the reported keys are only listed below it, each one also being its own
 * React key; the list stays away until there is a key.
 */
import { useState } from 'react';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoField } from '@/features/dev-tools/demo-field';
import { DemoText } from '@/features/dev-tools/demo-text';
import { ImageUpload, type UploadedImage } from '@/ui/image-upload';

export function UploadTest() {
  const [images, setImages] = useState<UploadedImage[]>([]);
  const [keys, setKeys] = useState<string[]>([]);
  return (
    <DemoCard title="COS 图片上传测试（选择即上传）">
      <ImageUpload images={images} maxCount={5} onImagesChange={setImages} onUrlsChange={setKeys} />
      {keys.length > 0 && (
        <DemoField label="已上传的图片相对路径 (无域名):">
          {keys.map((key) => (
            <DemoText key={key} text={key} />
          ))}
        </DemoField>
      )}
    </DemoCard>
  );
}
