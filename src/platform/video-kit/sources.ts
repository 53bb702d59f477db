/** What a player can play, and what can be loaded ahead. */
export interface VideoSource {
  /** Everything that plays one video has one key. */
  key: string;
  /** Where the video lies, or what it takes to ask for that. */
  place: { url: string } | { vid: string; playAuthToken: string };
}

interface DirectUrl {
  url: string;
  cacheKey: string;
}

export function createDirectUrlSource({ url, cacheKey }: DirectUrl): VideoSource {
  return { key: cacheKey, place: { url } };
}

export function createVidSource(place: { vid: string; playAuthToken: string }): VideoSource {
  return { key: place.vid, place };
}
