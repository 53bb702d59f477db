/** What a machine looks like; every picture of it is drawn from this. */
export interface MachineLook {
  rotors: 4 | 6 | 8;
  /** Each arm has a second rotor below the first. */
  isCoaxial?: boolean;
  frame: 'slim' | 'sturdy' | 'ring';
  /** What it carries beneath, by which people know what it is for. */
  load: 'tank' | 'spreader' | 'hook' | 'box' | 'lance' | 'camera' | 'laser' | 'lights' | 'cabin';
  /** Of the body and of its details, as `#RRGGBB`. */
  colors: readonly [body: string, detail: string];
  /** How much it has been through: 0 for a new one. */
  wear?: 0 | 1 | 2 | 3;
}

export type PartKind =
  | 'battery'
  | 'charger'
  | 'cabinet'
  | 'generator'
  | 'power-bank'
  | 'propeller'
  | 'blades'
  | 'motor'
  | 'bearings'
  | 'speed-controller'
  | 'pump'
  | 'nozzle'
  | 'fan-nozzles'
  | 'jet-nozzle'
  | 'tank'
  | 'spreader'
  | 'disc'
  | 'hose'
  | 'coupling'
  | 'filter'
  | 'strainers'
  | 'bucket'
  | 'remote'
  | 'sun-shade'
  | 'whips'
  | 'antenna'
  | 'radar'
  | 'camera'
  | 'lens'
  | 'arm'
  | 'landing-gear'
  | 'floats'
  | 'hook'
  | 'sling'
  | 'net'
  | 'case'
  | 'carrier'
  | 'cover-kit';

/** What a course is about. */
export type Lesson =
  | 'classroom'
  | 'simulator'
  | 'exam'
  | 'certificate'
  | 'field'
  | 'station'
  | 'plane'
  | 'instructor'
  | 'spraying'
  | 'lifting'
  | 'washing'
  | 'workshop';

export type FarmWare =
  | 'bottle'
  | 'canister'
  | 'pouch'
  | 'sack'
  | 'seeds'
  | 'carton'
  | 'jugs'
  | 'film'
  | 'trays'
  | 'soil-kit'
  | 'auger'
  | 'sprayer'
  | 'suit'
  | 'mask'
  | 'gloves'
  | 'boards'
  | 'trap'
  | 'egg-cards'
  | 'lamp'
  | 'netting'
  | 'drip-tape'
  | 'hive'
  | 'shears';

/** What anything else than a machine looks like. */
export interface Look<Kind> {
  thing: Kind;
  color: string;
}
