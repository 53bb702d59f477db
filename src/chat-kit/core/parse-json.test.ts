/*
 * Checks that only a JSON object comes through, and that anything else gives an empty record.
 */
import { parseJSON } from './parse-json';

test.each([undefined, '', 'null', '7', '"text"', '[1]', 'true', '{"messageReply":'])(
  '%s is no record',
  (text) => expect(parseJSON(text)).toEqual({}),
);

test('a record comes as it is', () => {
  expect(parseJSON('{"messageReply":{"messageID":"5"}}')).toEqual({
    messageReply: { messageID: '5' },
  });
});
