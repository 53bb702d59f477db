/*
 * Pins the shift of three positions to within 5e-10 degrees, well below a millimetre on the
 * ground, with one outside China that is shifted like the others.
 */
import { wgsToGcj } from './wgs-to-gcj';

test.each([
  ['北京', [116.404, 39.915], [116.41024449916938, 39.91640428150164]],
  ['乌鲁木齐', [87.6168, 43.8256], [87.61964994946926, 43.82680539311119]],
  ['London, where maps need no shift', [-0.1, 51.5], [-0.08160104034897953, 51.497309842732754]],
] as const)('shifts a position in %s', (_place, [lng, lat], shifted) => {
  const [shiftedLng, shiftedLat] = wgsToGcj(lng, lat);
  expect(shiftedLng).toBeCloseTo(shifted[0], 9);
  expect(shiftedLat).toBeCloseTo(shifted[1], 9);
});
