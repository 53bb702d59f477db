/*
 * Draws a hoop around the machine in four arcs, each with a strut up to the body, and then glowing
 * bulbs along it. Arcs and bulbs are all parts of their own, so the far ones can go behind the
 * body and the near ones before it.
 */
import { isDark, mix } from '../../colors';
import { plus } from '../../vectors';
import { ring } from '../stage';
import { CARBON } from '../style';
import type { Load } from './load';

/** A hoop of lamps for shows at night. */
export const LIGHTS: Load = {
  height: 46,
  room: [0, 0],
  closeUp: [140, 0],
  draw: (stage, { look, dice }, height) => {
    const [z, size] = [height - 30, 44];
    const lamp = mix(look.colors[1], '#CFE4FF', isDark(look.colors[1]) ? 0.65 : 0.1);
    const hoop = ring([0, 0, z], size, size);
    for (let start = 0; start < hoop.length; start += 6) {
      // Seven points for six steps, so neighbours share an end; the last arc takes points 18 to 23
      // and wraps to 0.
      const piece = Array.from({ length: 7 }, (_, step) => hoop[(start + step) % hoop.length]);
      const [x, y] = piece[3];
      stage.part(piece[3], () => {
        stage.bar(piece[3], [x * 0.3, y * 0.3, height - 8], 1.2, CARBON);
        stage.tube(piece, 1.8, CARBON, true);
      });
    }
    for (const bulb of ring([0, 0, z - 3], size, size, 2, 10 + (dice[12] % 3) * 2)) {
      stage.part(plus(bulb, [0, 0, 1]), () =>
        stage.sprite(bulb, (x, y, scale) => {
          // One unit is about 10 in the drawing, so whole numbers are fine enough: 3.4 becomes
          // about 34.
          const circle = (radius: number, fill: string, more = '') =>
            `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="${(radius * scale).toFixed()}" fill="${fill}"${more}/>`;
          const glow = circle(10, mix(lamp, '#FFFFFF', 0.3), ' fill-opacity=".3"');
          return glow + circle(5.2, lamp) + circle(3.4, mix(lamp, '#FFFFFF', 0.8));
        }),
      );
    }
  },
};
