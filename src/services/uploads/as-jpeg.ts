import {
  type ImagePickerOptions,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

/** Else iPhones hand over their photos as HEIC, which most other devices can't show. */
export const AS_JPEG: ImagePickerOptions = {
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};
