import type { AppVersions } from '@/services/api/app-version';

export interface AppVersionUpdateInfo {
  latestVersion: string;
  /** The app can't be used until it is updated. */
  forceUpdate: boolean;
  updateUrl: string;
  releaseNote: string;
}

const DEFAULT_NOTE = '发现新版本，建议立即更新以获得更好体验。';

/** The update that the server's answer makes due for this version, if any. */
export function resolveAppVersionUpdate(
  version: string,
  answer: AppVersions,
): AppVersionUpdateInfo | undefined {
  const entry = pickPlatformVersionInfo(answer);
  if (!entry?.latestVersion || !isVersionOlder(version, entry.latestVersion)) return undefined;
  return {
    latestVersion: entry.latestVersion,
    forceUpdate: entry.forceUpdate === 1,
    updateUrl: entry.updateUrl ?? '',
    releaseNote: entry.releaseNote?.trim() || DEFAULT_NOTE,
  };
}

export const pickPlatformVersionInfo = ({ android }: AppVersions) => android;

/** Compares piece by piece as numbers: 1.2.9 is older than 1.2.10, and 1.2 is as old as 1.2.0. */
export function isVersionOlder(version: string, other: string): boolean {
  const pieces = toPieces(version);
  const otherPieces = toPieces(other);
  const length = Math.max(pieces.length, otherPieces.length);
  for (let index = 0; index < length; index++) {
    const difference = (pieces[index] ?? 0) - (otherPieces[index] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}

const toPieces = (version: string) =>
  version
    .trim()
    .split('.')
    .map((piece) => Number(/^\d*/.exec(piece)?.[0]));
