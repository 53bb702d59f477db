import type { Sound, Video } from '../../sandbox/pictures/videos/motion';

/** Four rotors that never turn equally fast, each with two overtones. */
const ROTORS = [142, 147, 153, 161]
  .flatMap((tone) => [1, 2, 3].map((over) => `${0.09 / over}*sin(${2 * over * tone}*PI*t)`))
  .join('+');
/** Calls of two birds, every three and every four seconds or so. */
const BIRDS = [
  [3400, 9, 2.7],
  [2700, 6, 3.9],
]
  .map(
    ([tone, trill, pause]) =>
      `0.1*sin(2*PI*${tone}*t+60*sin(2*PI*${trill}*t))*pow(sin(PI*mod(t,${pause})/0.6),2)*lt(mod(t,${pause}),0.6)`,
  )
  .join('+');
/** What ffmpeg makes each sound of. */
const SOUNDS: Record<Sound, string> = {
  birds: `aevalsrc='${BIRDS}'`,
  rotors: `aevalsrc='${ROTORS}',tremolo=f=5:d=0.2`,
  street: 'anoisesrc=color=brown:amplitude=0.8:seed=4,lowpass=f=320,tremolo=f=0.2:d=0.5',
  water: 'anoisesrc=color=pink:amplitude=0.3:seed=3,highpass=f=700,lowpass=f=4000',
  wind: 'anoisesrc=color=brown:amplitude=0.9:seed=2,lowpass=f=600,highpass=f=90,tremolo=f=0.3:d=0.7',
};

/** Options that make ffmpeg add them. */
export function mixSounds(sounds: Video['sounds'], seconds: number) {
  const tracks = Object.entries(sounds ?? {});
  if (tracks.length === 0) return ['-an'];
  const sources = tracks.map(
    ([name, volume], index) => `${SOUNDS[name as Sound]},volume=${volume * 0.5}[s${index}]`,
  );
  const names = tracks.map((_, index) => `[s${index}]`).join('');
  // Short fades, so that the loop doesn't click.
  const end = `afade=d=0.1,afade=t=out:st=${seconds - 0.1}:d=0.1`;
  const filter = `${sources.join(';')};${names}amix=inputs=${tracks.length}:normalize=0,atrim=end=${seconds},${end}[sound]`;
  const form = '-map 0:v -map [sound] -c:a aac -b:a 32k -ac 1 -ar 32000';
  return ['-filter_complex', filter, ...form.split(' ')];
}
