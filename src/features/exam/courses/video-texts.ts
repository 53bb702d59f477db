import { formatSeconds } from '@/ui/formats';

const EXTENSION = /\.(mp4|mov|m4v|webm|m3u8)$/i;

export const toVideoTitle = (fileName: string) => fileName.replace(EXTENSION, '') || '教学视频';

/** Minutes and seconds; empty where the server doesn't know them. */
export function toDurationText(duration: number) {
  const seconds = Math.round(duration);
  return seconds > 0 ? formatSeconds(seconds) : '';
}

export const countVideos = (count: number, minutes = 0) =>
  `${count} 节视频${minutes > 0 ? ` · ${minutes} 分钟` : ''}`;
