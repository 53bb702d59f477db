/*
 * Checks the in-memory log on fresh Logger instances: how many entries it holds, which ones it
 * drops, how errors are picked, and how one entry is written as text.
 */
import { Logger } from './logger';

test('the last hundred entries are kept, and errors can be picked out', () => {
  const logger = new Logger();
  // With 101 entries the limit of 100 pushes out the first, so the oldest one left is "2".
  for (let number = 1; number <= 101; number++) logger.info(`${number}`);
  expect(
    logger
      .getLogs()
      .map(({ message }) => message)
      .slice(0, 2),
  ).toEqual(['2', '3']);
  expect(logger.getLogs()).toHaveLength(100);
  logger.error('a');
  logger.warn('b');
  logger.error('c');
  expect(logger.getRecentErrors(1).map(({ message }) => message)).toEqual(['c']);
  expect(logger.getRecentErrors().map(({ message }) => message)).toEqual(['a', 'c']);
});

test('entries are written with time, level and extra', () => {
  const entry = { level: 'warn', message: '慢', timestamp: 0 } as const;
  const circular: Record<string, unknown> = {};
  // JSON.stringify throws on an object that holds itself, so the text must come from String
  // instead.
  circular.self = circular;
  const logger = new Logger();
  expect(logger.formatMessage(entry)).toBe('[1970-01-01T00:00:00.000Z] [WARN] 慢');
  expect(logger.formatMessage({ ...entry, extra: { a: 1 } })).toMatch(/慢\n\{\n {2}"a": 1\n\}$/);
  expect(logger.formatMessage({ ...entry, extra: circular })).toMatch(/慢\n\[object Object\]$/);
});
