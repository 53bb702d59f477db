/*
 * Squeezes a day and a night by a lake into twelve seconds, with the passed part of the loop, 0 to
 * 1, as the clock for wind, light, drone and pilot. drawWind puts their drawings together from
 * back to front. Night is a dark sheet laid over the finished land; the stars and the moon come
 * after it and so keep their brightness.
 */
import { repeat } from '../../scenes/ground';
import { mix } from '../colors';
import { drawFlight, ease, fade, move, sway, type Video } from '../motion';
import { drawPerson } from '../people';

/** A day and a night. */
const SECONDS = 12;

/** Colours of the sky through the day, and how much of the night lies over the land. */
const SKIES = [
  [0, '#F1CDB6', 0.1],
  [0.1, '#CBDEE4', 0],
  [0.46, '#CBDEE4', 0],
  [0.55, '#EFAE7C', 0.12],
  [0.6, '#EFAE7C', 0.12],
  [0.69, '#263049', 0.66],
  [0.89, '#263049', 0.66],
  [1, '#F1CDB6', 0.1],
] as const;

/**
 * Finds the two stops around this part and blends them. At 0.62 it is 22% of the way from 0.6 to
 * 0.69, so the night is 0.24. The first and the last stop are alike, which closes the loop.
 */
function lightAt(part: number) {
  const next = Math.max(
    1,
    SKIES.findIndex(([from]) => from > part),
  );
  const [[start, sky, night], [end, nextSky, nextNight]] = [SKIES[next - 1], SKIES[next]];
  const passed = (part - start) / (end - start);
  return { sky: mix(sky, nextSky, passed), night: night + (nextNight - night) * passed };
}

/** From the lake in the morning, back to it in the evening; at noon it doesn't know itself. */
const windAt = (part: number) => Math.cos(2 * Math.PI * part);

const SHORE =
  '<path fill="#AFC0AF" d="M-10 206q50-40 100-20t90-16 100 10v40H-10z"/><path fill="#8FA88A" d="M-10 212q60-16 110-6t170-10v26H-10z"/>';
const BANK = `<path fill="#7C9A68" d="M-10 372q60-22 120-22t170-26v180H-10z"/><path fill="#8FAA78" d="M-10 392q80-24 150-20t140-26v160H-10z"/>
<path fill="#6A4A35" d="M26 352h5v40h-5zM66 350h5v40h-5z"/><path fill="#A9773F" d="M-10 346H96l10 12H-10z"/><path fill="#8F6238" d="M-10 358H106v5H-10z"/>`;
const PAD =
  '<ellipse rx="52" ry="11" fill="#B4562A"/><ellipse cy="-2" rx="52" ry="11" fill="#EFE7DD"/><ellipse cy="-2" rx="43" ry="8" fill="none" stroke="#C9652A" stroke-width="2.500"/>';
const REED =
  '<path fill="none" stroke="#5E7F4C" stroke-width="4" stroke-linecap="round" d="M0 0Q2-60 0-122M4 0Q16-50 34-84M-4 0Q-14-44-32-70"/><path fill="#8A5E3C" d="M-4.500-120q0-5 4.500-5t4.500 5v28q0 5-4.500 5t-4.500-5z"/>';
/** Colour and width of its pieces, from the pole on. */
const SOCK = [
  ['#C9652A', 10],
  ['#F4ECE2', 9],
  ['#C9652A', 8],
  ['#F4ECE2', 7],
] as const;

/**
 * Built from the tip back to the pole: with the list reversed, each piece wraps what hangs beyond
 * it, so turning one turns the rest with it.
 */
function drawSock(part: number) {
  const wind = windAt(part);
  const flutter = (joint: number) => sway(part, 16, 4 + 5 * Math.abs(wind), -joint / 5);
  // Each piece hangs on the one before and flutters a little later.
  const pieces = [...SOCK].reverse().reduce((rest, [color, width], index) => {
    // Joint 0 sits at the pole, without an offset and with less flutter. The others are set 17
    // along a piece that is 18 long, so neighbours overlap by one.
    const joint = SOCK.length - 1 - index;
    return move(
      0,
      joint ? 17 : 0,
      `${rest}<path fill="${color}" d="M${-width} 0H${width}L${width - 1} 18H${1 - width}z"/>`,
      1,
      flutter(joint) * (joint ? 1 : 0.4),
    );
  }, '');
  // The sign is kept apart because a negative base with the exponent 0.6 gives NaN. The exponent
  // lifts the sock even in light wind: 0.25 already gives about 37 of the 84 degrees. At 0 it
  // hangs straight down.
  return `<path stroke="#6F7B82" stroke-width="4.500" d="M72 350V114"/><circle cx="72" cy="112" r="4" fill="#C9652A"/>${move(72, 121, pieces, 0.94, -84 * Math.sign(wind) * Math.abs(wind) ** 0.6)}`;
}

/**
 * Arithmetic on the index scatters the stars, so they stand in the same places in every picture.
 */
const STARS = repeat(
  22,
  (index) =>
    `<circle cx="${(index * index * 37 + index * 61) % 270}" cy="${14 + ((index * index * 17) % 150)}" r="${0.8 + (index % 3) * 0.4}"/>`,
);

/** Along its way over the sky, from one shore to the other. */
const drawLight = (passed: number, size: number, color: string) =>
  passed > 0 && passed < 1
    ? `<circle cx="${-10 + 290 * passed}" cy="${(214 - 150 * Math.sin(Math.PI * passed)).toFixed(1)}" r="${size}" fill="${color}"/>`
    : '';

const drawRipples = (part: number) =>
  repeat(16, (index) => {
    const depth = (index % 8) / 7;
    const drift = sway(part, 1, 26 + 60 * depth) + index * 73 + depth * 40;
    // The drift can be negative, hence the double remainder. x wraps between -40 and 290, and the
    // longest ripple, 32, ends at -8 there, so the jump happens outside the picture.
    const x = (((drift % 330) + 330) % 330) - 40;
    return `M${x.toFixed(1)} ${(224 + depth * 112 + (index % 3) * 4).toFixed(1)}h${(10 + depth * 22).toFixed(1)}`;
  });

/** Only the morning is for flying. */
function drawWork(time: number, part: number) {
  // 0 on the pad and 1 at work: it rises from 0.015 to 0.115 of the loop and falls from 0.3 to
  // 0.4.
  const out = ease((part - 0.015) / 0.1) - ease((part - 0.3) / 0.1);
  const [x, y] = [
    176 - 22 * out + sway(part, 3, 12) * out,
    356 - 168 * out ** 0.7 + sway(part, 8, 3) * out,
  ];
  const seeds = repeat(36, (index) => {
    const fall = (time * 1.3 + index * 0.381) % 1;
    const side = (((index * 29) % 61) - 30) * (0.4 + fall);
    return `<circle cx="${(x + side + fall * fall * 26).toFixed(1)}" cy="${(y + 26 + fall * 104).toFixed(1)}" r="1.900"/>`;
  });
  // The shadow jumps from the bank to the water when the drone is 0.6 of its way out. Its opacity
  // is 0 just there, so the jump can't be seen.
  const shadow = `<ellipse cx="${x}" cy="${out > 0.6 ? 306 : 360}" rx="44" ry="5" fill="#111318" fill-opacity="${(0.22 * Math.abs(out - 0.6) * 2).toFixed(2)}"/>`;
  const working = out > 0.97 ? `<g fill="#F6E7C6">${seeds}</g>` : '';
  return `${shadow}${working}${drawFlight('yellow', out > 0 ? time : 0, x, y, 0.92 + 0.26 * out, 8 * out * windAt(part))}`;
}

/** He goes home at noon and comes back before the sun. */
function drawPilot(time: number, part: number) {
  const away = ease((part - 0.42) / 0.12) - ease((part - 0.88) / 0.12);
  const walking = away > 0.02 && away < 0.98 ? 0.5 * Math.sin(time * 9) : 0.08;
  const person = drawPerson(walking, { cloth: '#2F5D50', hat: '#D9B26B' });
  // He is turned round again at 0.7, while he stands 38 to the left of the picture.
  const leaves = part > 0.42 && part < 0.7;
  return move(
    112 - 150 * away,
    380,
    leaves ? `<g transform="scale(-1 1)">${person}</g>` : person,
    0.62,
  );
}

function drawWind(time: number) {
  const part = time / SECONDS;
  // Light that changes with each picture would double the file.
  const { sky, night } = lightAt(Math.floor(part * 75) / 75);
  const wind = windAt(part);
  // Runs from 0 to 1 between 0.64 and 0.98 of the loop; outside of that drawLight returns nothing.
  const moon = (part - 0.64) / 0.34;
  const reeds = [10, 44, 88, 226, 262].map((x, index) =>
    move(
      x,
      486 + (index % 3) * 12,
      REED,
      1 + (index % 2) * 0.2,
      15 * wind + sway(part, 8, 3, index / 6),
    ),
  );
  const sail = `<path fill="#FFF" d="M2-40L${2 + 24 * wind}-8H2z"/><path stroke="#5A4030" stroke-width="2" d="M2-42V-2"/><path fill="#A2522A" d="M-18-6h38l-6 8h-26z"/>`;
  const dark = `<path fill="#1E2740" fill-opacity="${night.toFixed(3)}" d="M0 0h270v480H0z"/>`;
  // The sun comes before the shore, so it sets behind it. The stars begin to show when the night
  // passes 0.4 and are asked for in full from 0.6.
  return `<path fill="${sky}" d="M0 0h270v480H0z"/>
${drawLight((part + 0.03) / 0.64, 20, '#FFF3DF')}${SHORE}<path fill="#96B9C4" d="M0 214h270v200H0z"/>
<path fill="#D6E4E6" fill-opacity=".35" d="M0 214h270v14H0z"/><path stroke="#C6DCE3" stroke-width="2.500" stroke-linecap="round" d="${drawRipples(part)}"/>${move(186 + sway(part, 1, 44), 238, sail, 0.8)}
${BANK}${move(176, 372, PAD)}${drawPilot(time, part)}
${drawSock(part)}${drawWork(time, part)}${reeds.join('')}${dark}${fade((night - 0.4) * 5, `<g fill="#F6E7C6">${STARS}</g>`)}${fade(Math.sin(Math.PI * moon) * 3 - 1.4, drawLight(moon, 14, '#F3EFE2'))}`;
}

export const lake: Video = {
  seconds: SECONDS,
  cover: 1.9,
  draw: drawWind,
  sounds: { wind: 0.7, water: 0.4 },
};
