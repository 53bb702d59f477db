// Speaks the clips that follow an answer in the exam trainer: npx tsx scripts/render-voices.ts
// Needs espeak-ng and ffmpeg (Debian's packages of these names).
import { execFileSync, spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

interface Voice {
  /** One of espeak's women. */
  speaker: string;
  /** From 0 to 99. */
  pitch: number;
  wordsPerMinute: number;
  /** How much smaller than a person its mouth is: this raises all that it says. */
  smallness: number;
  /** In pinyin, since espeak reads the signs themselves with wrong tones. A space is a short rest. */
  texts: Record<string, string>;
}

const VOICES: Record<string, Voice> = {
  shaonvgulugulu: {
    speaker: 'f5',
    pitch: 55,
    wordsPerMinute: 145,
    smallness: 1.2,
    texts: {
      ok: 'gu1lu5 da2dui4le5', // 咕噜，答对了
      ok1: 'you4dui4le5ne5', // 又对了呢
      ok2: 'lian2dui4san1ti2', // 连对三题
      ok3: 'hao2li4hai5ya5', // 好厉害呀
      ok4: 'tian1cai2ya5', // 天才呀
      fail: 'gu1lu5 da2cuo4le5', // 咕噜，答错了
      fail1: 'mei2guan1xi5de5', // 没关系的
      fail2: 'zai4xiang2xiang3', // 再想想
      fail3: 'man4man4lai2ma5', // 慢慢来嘛
      fail4: 'shou3hua2le5ba5', // 手滑了吧
    },
  },
  yuanqijiujiu: {
    speaker: 'f3',
    pitch: 75,
    wordsPerMinute: 180,
    smallness: 1.45,
    texts: {
      ok: 'jiu1 da2dui4la5', // 啾，答对啦
      ok1: 'you4dui4la5 zhen1bang4', // 又对啦，真棒
      ok2: 'san1lian2dui4 ku4', // 三连对，酷
      ok3: 'tai4li4hai5la5', // 太厉害啦
      ok4: 'wu2di2la5 qi3fei1', // 无敌啦，起飞
      fail: 'jiu1 da2cuo4la5', // 啾，答错啦
      fail1: 'ai1ya5 hao2ke3xi1', // 哎呀，好可惜
      fail2: 'bie2hui1xin1 zai4lai2', // 别灰心，再来
      fail3: 'cha4yi4dian2dian3', // 差一点点
      fail4: 'wan2la5 zha4ji1la5', // 完啦，炸机啦
    },
  },
};

const SAMPLES_PER_SECOND = 22_050;
const LOUDNESS_LUFS = -18;
const LOUDEST_SAMPLE = 0.8;

const folder = mkdtempSync(path.join(tmpdir(), 'voices-'));
const spoken = path.join(folder, 'spoken.wav');
const small = path.join(folder, 'small.wav');
for (const [pack, { texts, ...voice }] of Object.entries(VOICES)) {
  mkdirSync(`assets/audio/${pack}`, { recursive: true });
  for (const [name, text] of Object.entries(texts)) {
    speak(text, voice);
    saveEquallyLoud(`assets/audio/${pack}/${name}.mp3`);
  }
}
rmSync(folder, { recursive: true });

function speak(text: string, { speaker, pitch, wordsPerMinute, smallness }: Omit<Voice, 'texts'>) {
  const voice = `-v cmn-latn-pinyin+${speaker} -p ${pitch} -s ${wordsPerMinute}`;
  // The wider range makes the tones clear.
  const marked = `<prosody range="x-high">${text}</prosody>`;
  execFileSync('espeak-ng', [...voice.split(' '), '-m', '-w', spoken, marked]);
  const silence = 'silenceremove=start_periods=1:start_threshold=-45dB';
  const filters = [
    `asetrate=${SAMPLES_PER_SECOND * smallness}`,
    `aresample=${SAMPLES_PER_SECOND * 2}`,
    `atempo=${1 / smallness}`,
    // Some of espeak's consonants lie beside the middle line, which would count as sound.
    'highpass=f=120',
    `${silence},areverse,${silence},afade=d=0.03,areverse`,
    'apad=pad_dur=0.05',
  ];
  ffmpeg('-i', spoken, '-af', filters.join(), small);
}

/** A second try makes up for what the limiter takes away. */
function saveEquallyLoud(file: string) {
  let gain = 0;
  for (let tries = 0; tries < 4; tries++) {
    const limited = `volume=${gain}dB,alimiter=level=0:limit=${LOUDEST_SAMPLE}:attack=2:release=30`;
    ffmpeg('-i', small, '-af', limited, '-b:a', '64k', file);
    gain += LOUDNESS_LUFS - measureLoudness(file);
  }
}

function measureLoudness(file: string): number {
  const options = `-hide_banner -i ${file} -af ebur128 -f null -`.split(' ');
  const { stderr } = spawnSync('ffmpeg', options, { encoding: 'utf8' });
  return Number(/.*I:\s+(\S+) LUFS/s.exec(stderr)?.[1]);
}

function ffmpeg(...options: string[]) {
  execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...options]);
}
