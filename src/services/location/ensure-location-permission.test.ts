/*
 * Drives ensureLocationPermission with the platform calls and the explanation mocked, so that each
 * case decides what is held, what the person agrees to and what the system answers.
 */
import { hasLocationPermission, requestLocationPermission } from '@/platform/location';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { ensureLocationPermission } from './ensure-location-permission';

jest.mock('@/platform/location');
jest.mock('@/services/explain-before-permission');

const has = jest.mocked(hasLocationPermission);
const explain = jest.mocked(explainBeforePermission);
const ask = jest.mocked(requestLocationPermission);

// A reset also removes the answers set by the previous case, not only its recorded calls.
beforeEach(() => jest.resetAllMocks());

test.each([
  ['nobody is asked for what is allowed already', true, false, false, true, 0],
  ['the system asks after the explanation', false, true, true, true, 1],
  ['a refusal at the system’s question counts', false, true, false, false, 1],
  ['the system never asks when the explanation is refused', false, false, true, false, 0],
])('%s', async (_case, held, goesOn, granted, result, questions) => {
  has.mockResolvedValue(held);
  explain.mockResolvedValue(goesOn);
  ask.mockResolvedValue(granted);
  expect(await ensureLocationPermission()).toBe(result);
  expect(ask).toHaveBeenCalledTimes(questions);
});

test('several callers share one question, and a failure of it counts as a refusal', async () => {
  has.mockResolvedValue(false);
  explain.mockResolvedValue(true);
  // Had each caller asked for itself, the second would have got true; two refusals show that both
  // waited for the same question.
  ask.mockRejectedValueOnce(new Error('no activity')).mockResolvedValueOnce(true);
  const answers = [ensureLocationPermission(), ensureLocationPermission()];
  expect(await Promise.all(answers)).toEqual([false, false]);
  expect(ask).toHaveBeenCalledTimes(1);
  // The shared question is dropped once settled, so this call asks again and gets the second
  // answer.
  expect(await ensureLocationPermission()).toBe(true);
});
