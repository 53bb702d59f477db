/*
 * Reads the lesson clips from disk once, when the module loads, and builds the course list from
 * them. `keyOf` names the files and the listed videos alike, which is how a title finds its bytes
 * and, through them, its length. `LESSON_CLIPS` has to stand before `COURSES`, which looks clips
 * up while it's being built.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { StoredObject } from '../stored-objects';

/**
 * Relative to the working directory, so the process must start in the folder that holds `sandbox`.
 */
const FOLDER = 'sandbox/world/exam/clips';

/** What the chapters teach, each video by its title and the name of its clip. */
const CHAPTERS: Record<string, readonly (readonly [title: string, clip: string])[]> = {
  飞行原理: [
    ['升力是怎样产生的', 'lift'],
    ['迎角与升力', 'angle-of-attack'],
    ['失速与改出', 'stall'],
    ['平飞时的四个力', 'four-forces'],
  ],
  多旋翼怎样飞: [
    ['四旋翼：悬停', 'four-hover'],
    ['四旋翼：上升', 'four-up'],
    ['四旋翼：下降', 'four-down'],
    ['四旋翼：向前飞', 'four-forward'],
    ['四旋翼：向后飞', 'four-back'],
    ['四旋翼：向左飞', 'four-left'],
    ['四旋翼：向右飞', 'four-right'],
    ['四旋翼：机头左转', 'four-turn-left'],
    ['四旋翼：机头右转', 'four-turn-right'],
    ['四旋翼：一个电机停转', 'four-failed'],
    ['十字形四旋翼：向前飞', 'plus-forward'],
    ['十字形四旋翼：向右飞', 'plus-right'],
    ['六旋翼：悬停', 'six-hover'],
    ['六旋翼：上升', 'six-up'],
    ['六旋翼：下降', 'six-down'],
    ['六旋翼：向前飞', 'six-forward'],
    ['六旋翼：向后飞', 'six-back'],
    ['六旋翼：向左飞', 'six-left'],
    ['六旋翼：向右飞', 'six-right'],
    ['六旋翼：机头左转', 'six-turn-left'],
    ['六旋翼：机头右转', 'six-turn-right'],
    ['六旋翼：一个电机停转', 'six-failed'],
  ],
  固定翼的起飞与着陆: [
    ['起飞：从滑跑到爬升', 'take-off'],
    ['着陆：从下滑到停稳', 'landing'],
  ],
  空域与高度: [
    ['空域的类别', 'airspace'],
    ['真高、相对高度和海拔高度', 'heights'],
    ['视距内飞行的范围', 'in-sight'],
  ],
  风与航线: [
    ['侧风中的航行速度三角形', 'cross-wind'],
    ['顺风中的空速与地速', 'tail-wind'],
    ['逆风中的空速与地速', 'head-wind'],
  ],
  锋面天气: [
    ['冷锋过境', 'cold-front'],
    ['暖锋过境', 'warm-front'],
  ],
};

/** By its key among the images. */
export const LESSON_CLIPS = new Map(
  readdirSync(FOLDER).map((file): [string, StoredObject] => [
    keyOf(file),
    { type: 'video/mp4', bytes: readFileSync(`${FOLDER}/${file}`) },
  ]),
);

export const COURSES = Object.entries(CHAPTERS).map(([name, videos], chapter) => ({
  id: chapter + 1,
  name,
  videos: videos.map(([title, clip], place) => {
    const key = keyOf(`${clip}.mp4`);
    // A listed clip without a file doesn't fail here: its length becomes 0.
    const seconds = readSeconds(LESSON_CLIPS.get(key)?.bytes);
    // Ids follow the position: the third video of the second chapter gets 2 * 100 + 2 + 1 = 203.
    // Inserting one earlier shifts those after it.
    return { id: (chapter + 1) * 100 + place + 1, fileName: `${title}.mp4`, key, seconds };
  }),
}));

function keyOf(file: string) {
  return `lessons/${file}`;
}

/** A clip's own header tells how long it is. */
function readSeconds(clip?: Buffer) {
  const header = clip?.indexOf('mvhd') ?? -1;
  if (!clip || header < 0) return 0;
  // Counted from the letters "mvhd", a version 0 header has its units per second at 16 and its
  // duration at 20: 5400 units at 1000 per second give 5.
  return Math.round(clip.readUInt32BE(header + 20) / clip.readUInt32BE(header + 16));
}
