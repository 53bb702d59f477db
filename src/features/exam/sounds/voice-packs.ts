/*
 * Defines the voice packs and the keys of their clips, and finds a pack by its id. The key lists
 * give the type that each pack's `sources` must fill, so a pack that lacks a clip doesn't compile.
 * The lookup falls back to the default pack, so callers needn't handle an id that has gone.
 */
import type { SoundClip } from '@/platform/sound';

/**
 * `as const` keeps the literal names, from which `SoundKey` is made. A new name here needs a clip
 * in every pack.
 */
export const PRAISE = ['ok', 'ok1', 'ok2', 'ok3', 'ok4'] as const;
export const COMMENTS = ['fail', 'fail1', 'fail2', 'fail3', 'fail4'] as const;

export type SoundKey = (typeof PRAISE | typeof COMMENTS)[number];
export type VoiceClips = Record<SoundKey, SoundClip>;

export interface VoicePack {
  /**
   * Must differ between packs: the lookup takes the first match, and the page uses it as the key
   * of a row.
   */
  id: string;
  name: string;
  /** What kind of voice it is. */
  tone: string;
  sources: VoiceClips;
}

/** `scripts/render-voices.ts` speaks the clips. */
export const VOICE_PACKS: readonly VoicePack[] = [
  {
    id: 'shaonvgulugulu',
    name: '咕噜咕噜',
    tone: '少女音',
    sources: {
      ok: require('../../../../assets/audio/shaonvgulugulu/ok.mp3'),
      ok1: require('../../../../assets/audio/shaonvgulugulu/ok1.mp3'),
      ok2: require('../../../../assets/audio/shaonvgulugulu/ok2.mp3'),
      ok3: require('../../../../assets/audio/shaonvgulugulu/ok3.mp3'),
      ok4: require('../../../../assets/audio/shaonvgulugulu/ok4.mp3'),
      fail: require('../../../../assets/audio/shaonvgulugulu/fail.mp3'),
      fail1: require('../../../../assets/audio/shaonvgulugulu/fail1.mp3'),
      fail2: require('../../../../assets/audio/shaonvgulugulu/fail2.mp3'),
      fail3: require('../../../../assets/audio/shaonvgulugulu/fail3.mp3'),
      fail4: require('../../../../assets/audio/shaonvgulugulu/fail4.mp3'),
    },
  },
  {
    id: 'yuanqijiujiu',
    name: '啾啾',
    tone: '活力少女音',
    sources: {
      ok: require('../../../../assets/audio/yuanqijiujiu/ok.mp3'),
      ok1: require('../../../../assets/audio/yuanqijiujiu/ok1.mp3'),
      ok2: require('../../../../assets/audio/yuanqijiujiu/ok2.mp3'),
      ok3: require('../../../../assets/audio/yuanqijiujiu/ok3.mp3'),
      ok4: require('../../../../assets/audio/yuanqijiujiu/ok4.mp3'),
      fail: require('../../../../assets/audio/yuanqijiujiu/fail.mp3'),
      fail1: require('../../../../assets/audio/yuanqijiujiu/fail1.mp3'),
      fail2: require('../../../../assets/audio/yuanqijiujiu/fail2.mp3'),
      fail3: require('../../../../assets/audio/yuanqijiujiu/fail3.mp3'),
      fail4: require('../../../../assets/audio/yuanqijiujiu/fail4.mp3'),
    },
  },
];

/**
 * Must be the id of a pack in the list. An unknown id such as `x` makes `getVoicePack` call itself
 * with this one, which finds `啾啾`; if this one were missing too, the calls would never end.
 */
export const DEFAULT_VOICE_PACK_ID = 'yuanqijiujiu';

/** The default one also for an id that isn't known. */
export const getVoicePack = (id = DEFAULT_VOICE_PACK_ID): VoicePack =>
  VOICE_PACKS.find((pack) => pack.id === id) ?? getVoicePack();
