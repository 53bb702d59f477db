/*
 * Draws the picture of a course for one view. The lesson in `course.look.thing` selects an entry
 * of `KINDS`, whose builder turns the course's `Make` into a solid thing, and every view ends in
 * `frame`. View 2 looks closer and from higher up, view 4 puts the thing into its surroundings,
 * and view 3 shows handouts that depend on the title, the shop and the colour but not on the
 * lesson's builder.
 */
import type { Course } from '../../../world/goods/goods';
import type { Lesson } from '../../../world/goods/looks';
import { DRONE_SCENES } from '../../drone-scenes';
import { inkOn, mix } from '../colors';
import { bend, type Make, WHITE } from '../parts/details';
import { drawThing } from '../parts/draw-thing';
import { box, move, rise, rod, roundedCorners, type Thing, tube, turn } from '../parts/solids';
import { drawInStudio, makeOf } from '../show-thing';
import { frame, STUDIO, type View } from '../studio';
import { breakLines, print } from '../type-setting';
import * as lessons from './lessons';

interface Kind {
  build: (make: Make) => Thing;
  /**
   * How far from above the thing is seen in the studio and close up; 23 where it is left out. View
   * 4 has its own fixed values.
   */
  above?: number;
  /** Where it is taught, if not in a room. */
  place?: keyof typeof DRONE_SCENES;
}

/**
 * A Record over `Lesson`, so a new lesson does not compile until it has a builder here.
 */
const KINDS: Record<Lesson, Kind> = {
  classroom: { build: lessons.buildClassroom },
  simulator: { build: lessons.buildSimulator },
  exam: { build: lessons.buildExam },
  certificate: { build: lessons.buildCertificate },
  field: { build: lessons.buildField, above: 32, place: 'village' },
  station: { build: lessons.buildStation },
  plane: { build: lessons.buildPlane, above: 36, place: 'river' },
  instructor: { build: lessons.buildInstructor, place: 'seedbed' },
  spraying: { build: lessons.buildSpraying, above: 28, place: 'paddy' },
  lifting: { build: lessons.buildLifting, above: 24, place: 'mountain' },
  washing: { build: lessons.buildWashing, place: 'site' },
  workshop: { build: lessons.buildWorkshop },
};

export function drawCourse(course: Course, view: View): string {
  const { build, above = 23, place } = KINDS[course.look.thing];
  const make = makeOf(course);
  // Returns before `build` is called, since the kit needs nothing from the lesson's own thing.
  if (view === 3) return frame(view, drawKit(course, make));
  const thing = build(make);
  if (view === 4) return frame(view, place ? drawOnField(thing, place) : drawInClass(thing));
  if (view === 2) {
    // Twelve more than in the studio, so a classroom is seen from 35 and a field from 44.
    const near = drawThing(thing, { side: -10, above: above + 12 }, [24, 12, 432, 336]);
    return frame(view, STUDIO + near);
  }
  return frame(view, drawInStudio({ thing, above }, view));
}

/** What the students get. */
function drawKit({ title, store }: Course, { color }: Make) {
  // Only the title up to its first space goes on the cover, or all of it if there is none.
  const lines = breakLines(title.split(' ')[0], 6);
  // Each further line lifts the first by 6: one line sits at -23, two at -29 and -12, three at
  // -35, -18 and -1. The pale panel ends at 4, so a fourth line, at 10, would leave it.
  const name = lines.map((line, row) =>
    print(line, row * 17 - 17 - lines.length * 6, 15, 84, '#1C1D20'),
  );
  const cover = `<path fill="#FBF8F1" d="M-46-50h92v54h-92z"/>${name.join('')}${print('讲义', 38, 20, 60, inkOn(color))}`;
  const card = `<path fill="${color}" d="M-42-30h84v18h-84z"/>${print(store.name, -17, 10, 76, inkOn(color))}<g fill="#8C949F"><circle cx="-24" cy="0" r="7"/><path d="M-36 22q2-14 12-14t12 14z"/></g>${print('学员证', 8, 14, 48, '#1C1D20', 16)}<path stroke="#B9B5AC" stroke-width="3" d="M-6 18h44"/>`;
  const dark = mix(color, '#15161A', 0.2);
  // The crown is a stack of rods in which each starts where the last one ends. Heights add up (16,
  // 28, 37, 42), and so do the radii: 46 * 0.97 is about 44.6, 44.6 * 0.88 about 39.3 and 39.3 *
  // 0.76 about 29.8. Change one rod and those above it must follow, or a step shows in the dome.
  const cap: Thing = [
    ...move(rise(roundedCorners(78, 84, 32), 5, dark), 0, 0, 34),
    ...rod(46, 16, color, 0.97),
    ...move(rod(44.6, 12, color, 0.88), 0, 16),
    ...move(rod(39.3, 9, color, 0.76), 0, 28),
    ...move(rod(29.8, 5, color, 0.6), 0, 37),
    ...move(rod(5, 3, dark), 0, 42),
    ...move(
      box(
        [34, 20, 2],
        '#F8F4EC',
        {
          front: `<g fill="none" stroke="${dark}" stroke-width="3"><path d="M-7-5L7 5M7-5L-7 5"/></g>`,
        },
        6,
      ),
      0,
      10,
      45,
    ),
  ];
  const kit: Thing = [
    ...move(box([108, 13, 142], WHITE, {}, 2), -66, 0, -10),
    ...move(turn(box([104, 15, 138], color, { top: cover }, 2), 'y', 7), -66, 13, -10),
    ...move(turn(cap, 'y', 16), 62, 0, -44),
    ...tube(bend([40, 3, 64], [-30, 3, 20], [22, 3, 92]), 5, dark),
    ...move(turn(box([88, 4, 64], '#FBF8F1', { top: card }, 2), 'y', -8), 66, 0, 84),
  ];
  return STUDIO + drawThing(kit, { side: 12, above: 44 }, [60, 30, 360, 296]);
}

/**
 * The scene moves up by 40, and the two grass shapes, both ending at 360, cover the foot of the
 * picture where it moved away. The thing comes last, to stand on the grass.
 */
const drawOnField = (thing: Thing, place: keyof typeof DRONE_SCENES) =>
  `<g transform="translate(0 -40)">${DRONE_SCENES[place]}</g>
<path fill="#93AD78" d="M0 206q240-14 480 0v154H0z"/><path fill="#A3BA86" d="M0 214q240-14 480 0v146H0z"/>
${drawThing(thing, { side: -20, above: 16 }, [90, 40, 300, 290])}`;

const WINDOW =
  '<path fill="#DCE9EF" d="M44 26h150v104H44z"/><path fill="#B5C9A8" d="M44 104q40-30 80-10t70-14v50H44z"/><path fill="none" stroke="#F8F4EC" stroke-width="8" d="M44 26h150v104H44zM119 26v104"/>';

/** On a desk between a window and the timetable. */
const drawInClass = (thing: Thing) =>
  `<path fill="#E9E2D6" d="M0 0h480v360H0z"/>${WINDOW}
<path fill="#FBF8F1" d="M322 30h112v92H322z"/><path fill="#D8682B" d="M322 30h112v18H322z"/><path stroke="#CFC3B0" stroke-width="3" d="M322 72h112M322 97h112M359 48v74M397 48v74"/><path fill="#9DB285" d="M363 52h30v16h-30zM326 76h29v17h-29zM401 101h29v17h-29z"/>
<path fill="#C99F6E" d="M0 190h480v138H0z"/><path fill="#B98A58" d="M0 218h480v3H0zM0 262h480v3H0z"/><path fill="#8F6238" d="M0 328h480v32H0z"/>
${drawThing(thing, { side: 20, above: 20 }, [90, 56, 300, 250])}`;
