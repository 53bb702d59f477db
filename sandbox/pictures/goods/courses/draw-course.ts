import type { Course } from '../../../world/goods/goods';
import type { Lesson } from '../../../world/goods/looks';
import { DRONE_SCENES } from '../../drone-scenes';
import { inkOn, mix } from '../colors';
import { INK, type Make, WHITE } from '../parts/details';
import { drawThing } from '../parts/draw-thing';
import { box, move, rod, type Thing, tube, turn } from '../parts/solids';
import { drawInStudio, makeOf } from '../show-thing';
import { frame, STUDIO, type View } from '../studio';
import { print } from '../type-setting';
import * as lessons from './lessons';

interface Kind {
  build: (make: Make) => Thing;
  above?: number;
  /** Where it is taught, if not in a room. */
  place?: keyof typeof DRONE_SCENES;
}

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
  if (view === 3) return frame(view, drawKit(course, make));
  const thing = build(make);
  if (view === 4) return frame(view, place ? drawOnField(thing, place) : drawInClass(thing));
  return frame(view, drawInStudio({ thing, above }, view));
}

/** What the students get. */
function drawKit({ title, store }: Course, { color, label }: Make) {
  const cover = `<path fill="${mix(color, '#FFFFFF', 0.8)}" d="M-44-40h88v46h-88z"/>${print(title.split(' ')[0], -12, 15, 80, '#1C1D20')}${print('教材', 34, 16, 60, inkOn(color))}`;
  const book = box([104, 15, 138], color, { top: cover }, 2);
  const card = `<path fill="${color}" d="M-36-24h72v14h-72z"/>${print(store.name, -13, 9, 66, inkOn(color))}<circle cx="-20" cy="6" r="9" fill="#8C949F"/>${print('学员证', 7, 13, 40, '#1C1D20', 14)}${print(label, 20, 10, 40, '#5F636A', 14)}`;
  const kit: Thing = [
    ...move(box([108, 15, 142], WHITE, {}, 2), -60, 0, -10),
    ...move(turn(book, 'y', 7), -60, 15, -10),
    ...move(rod(44, 14, color, 0.96), 74, 0, -40),
    ...move(rod(42, 16, color, 0.8), 74, 14, -40),
    ...move(rod(33, 9, color, 0.5), 74, 30, -40),
    ...move(rod(5, 4, WHITE), 74, 39, -40),
    ...move(box([62, 5, 48], mix(color, '#15161A', 0.25), {}, 2), 74, 0, 14),
    ...tube(
      [
        [34, 4, 66],
        [14, 3, 30],
        [44, 3, 38],
        [46, 4, 66],
      ],
      5,
      INK,
    ),
    ...move(turn(box([76, 4, 54], '#FBF8F1', { top: card }, 2), 'y', -8), 44, 2, 92),
  ];
  return STUDIO + drawThing(kit, { side: 12, above: 44 }, [60, 40, 360, 280]);
}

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
