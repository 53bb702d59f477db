import { COUNTRY_SCENES } from './scenes/country-scenes';
import { FIELD_SCENES } from './scenes/field-scenes';
import { HILL_SCENES } from './scenes/hill-scenes';
import { ORCHARD_SCENES } from './scenes/orchard-scenes';
import { SOLAR_SCENES } from './scenes/solar-scenes';
import { WALL_SCENES } from './scenes/wall-scenes';
import { YARD_SCENES } from './scenes/yard-scenes';

/** Where drones are seen, 480 wide and 360 high. */
export const DRONE_SCENES = {
  ...COUNTRY_SCENES,
  ...FIELD_SCENES,
  ...HILL_SCENES,
  ...ORCHARD_SCENES,
  ...SOLAR_SCENES,
  ...WALL_SCENES,
  ...YARD_SCENES,
};
