import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { randomToken } from './random-token';
import type { StoredObject } from './stored-objects';

const CLIPS = 'sandbox/world/posts/clips';
const TOKEN_SECONDS = 600;

interface Video extends StoredObject {
  /** Stands in its address, so that only who has a token learns that. */
  name: string;
}

/** A file that was announced, until it is known as a video. */
interface VideoUpload {
  storeUri: string;
  /** What the file must bring along. */
  auth: string;
  file?: StoredObject;
}

/** What the video service keeps. */
export class Videos {
  readonly videos = new Map<string, Video>();
  /** By their session keys. */
  readonly uploads = new Map<string, VideoUpload>();
  private readonly playTokens = new Map<string, { vid: string; expiresAt: number }>();

  constructor() {
    for (const file of readdirSync(CLIPS)) {
      const bytes = readFileSync(`${CLIPS}/${file}`);
      this.add({ type: 'video/mp4', bytes }, vidOfClip(file.replace('.mp4', '')));
    }
  }

  add(file: StoredObject, vid = vidOfClip(randomToken())): string {
    this.videos.set(vid, { ...file, name: randomToken() });
    return vid;
  }

  issuePlayToken(vid: string) {
    const playAuthToken = randomToken();
    this.playTokens.set(playAuthToken, { vid, expiresAt: Date.now() + TOKEN_SECONDS * 1000 });
    return { vid, playAuthToken, expireSeconds: TOKEN_SECONDS };
  }

  /** Nothing when the token is for another video or too old. */
  findToPlay(vid: unknown, playAuthToken: unknown): Video | undefined {
    const token = this.playTokens.get(String(playAuthToken));
    const isValid = token && token.vid === vid && Date.now() < token.expiresAt;
    return isValid ? this.videos.get(token.vid) : undefined;
  }
}

/** The first posts name their clips. */
export const vidOfClip = (name: string) => `v0${createHash('sha1').update(name).digest('hex')}`;
