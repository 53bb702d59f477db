import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { type LocalFile, StoreName, TUIChatService, TUIStore } from '@/platform/im';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { AS_JPEG } from '@/services/uploads/as-jpeg';
import { isIOS } from '../core/is-ios';
import type { CloseToolbox } from './chat-state-fields';

const CAMERA = {
  explanation: 'camera',
  ask: requestCameraPermissionsAsync,
  refused: 'Camera permission denied',
  open: launchCameraAsync,
} as const;

const LIBRARY = {
  explanation: 'storage',
  ask: requestMediaLibraryPermissionsAsync,
  refused: 'Media library permission denied',
  open: launchImageLibraryAsync,
} as const;

export const takePhoto = (close?: CloseToolbox) =>
  openOnce(() => pickMedia(CAMERA, 'images', 'Camera error:', close));

export const pickPicture = (close?: CloseToolbox) =>
  openOnce(() => pickMedia(LIBRARY, 'images', 'Image picker error:', close));

export const recordVideo = (close?: CloseToolbox) =>
  openOnce(() => pickMedia(CAMERA, 'videos', 'Error recording video:', close));

export const pickFile = (close?: CloseToolbox) => openOnce(() => pickDocument(close));

/** By then the picker lies over the app. Not every browser tells that its dialog was closed with nothing. */
const OPENING_MS = 3000;
let openedAt = -OPENING_MS;

/** A second press opens no second picker. */
async function openOnce(run: () => Promise<void>) {
  if (performance.now() - openedAt < OPENING_MS) return;
  openedAt = performance.now();
  try {
    await run();
  } finally {
    openedAt = -OPENING_MS;
  }
}

async function pickDocument(close?: CloseToolbox) {
  const send = sendToOpenConversation();
  leaveSheet(close);
  const result = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true }).catch(
    () => null,
  );
  if (isIOS) close?.();
  const [document] = result?.assets ?? [];
  if (!document) return;
  const file = { ...document, type: document.mimeType };
  send(() => TUIChatService.sendFileMessage({ payload: { file } }));
}

async function pickMedia(
  source: typeof CAMERA | typeof LIBRARY,
  mediaTypes: 'images' | 'videos',
  failure: string,
  close?: CloseToolbox,
) {
  const send = sendToOpenConversation();
  leaveSheet(close);
  const asset = await pick(source, mediaTypes).catch((error: unknown) => {
    console.warn(failure, error);
  });
  if (isIOS) close?.();
  if (!asset) return;
  const { uri, width, height, duration } = asset;
  const file: LocalFile = {
    uri,
    type: generateSafeFileType(asset.mimeType, asset.type),
    fileName: String(asset.fileName ?? ''),
    fileSize: Number(asset.fileSize ?? 0),
  };
  setLocalImageAndVideoInfo(asset);
  // A browser's dialog offers every file to whoever asks for them.
  const isVideo = (asset.type ?? mediaTypes).startsWith('video');
  send(() =>
    isVideo
      ? TUIChatService.sendVideoMessage({
          payload: { file: { ...file, duration: Number(duration ?? 0) } },
        })
      : TUIChatService.sendImageMessage({ payload: { file: { ...file, width, height } } }),
  );
}

async function pick(
  { explanation, ask, refused, open }: typeof CAMERA | typeof LIBRARY,
  mediaTypes: ImagePickerOptions['mediaTypes'],
): Promise<ImagePickerAsset | undefined> {
  if (!(await explainBeforePermission(explanation))) return undefined;
  if (!(await ask()).granted) {
    console.log(refused);
    return undefined;
  }
  const { assets } = await open({ ...AS_JPEG, mediaTypes, allowsEditing: false, quality: 1 });
  return assets?.[0];
}

/** iPhones open no picker while a sheet goes away, so there it is only made invisible. */
function leaveSheet(close?: CloseToolbox) {
  if (isIOS) close?.(true);
  else close?.();
}

/** What was picked belongs to the conversation that was open before, or to none. */
function sendToOpenConversation() {
  const getOpen = () => TUIStore.getData(StoreName.CONV, 'currentConversationID');
  const before = getOpen();
  return (send: () => unknown) => {
    if (getOpen() === before) send();
  };
}

/** The MIME type that a picker tells, or the one that goes with the kind of what was picked. */
export function generateSafeFileType(mimeType?: string, kind?: string | null): string {
  if (mimeType?.trim()) return mimeType.trim();
  const known = kind?.trim() || 'image';
  const types: Record<string, string> = { image: 'image/jpeg', video: 'video/mp4' };
  return types[known.toLowerCase()] ?? known;
}

/** Own pictures need a size before the service knows one. */
function setLocalImageAndVideoInfo({ uri, width, height }: ImagePickerAsset) {
  const known = TUIStore.getData(StoreName.CUSTOM, 'localImageAndVideoInfo');
  const sizes = new Map(known).set(uri, { width, height });
  TUIStore.update(StoreName.CUSTOM, 'localImageAndVideoInfo', sizes);
}
