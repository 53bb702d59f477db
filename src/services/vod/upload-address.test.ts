/*
 * Checks where a parsed upload address sends the file and with which headers, or that it gives no
 * target.
 */
import { findUploadTarget, toUploadAddress } from './upload-address';

const ADDRESS = {
  SessionKey: 'session',
  StoreInfos: [{ StoreUri: 'space/field', Auth: 'key' }],
  UploadHosts: ['near.test', 'far.test'],
  UploadHeader: [{ Key: 'X-Region', Value: 'north' }],
};
const WHOLE = { PutUrl: 'https://whole.test/field' };

// The second case has no hosts and still works: PutUrl counts first, and its missing PutUrlHeaders
// become an empty record, without the Authorization of StoreInfos.
test.each([
  [{}, 'https://near.test/space/field', { Authorization: 'key', 'X-Region': 'north' }],
  [{ UploadHosts: null, VpcTosUploadAddress: WHOLE }, WHOLE.PutUrl, {}],
])('with %j the file goes to %s', (more, url, headers) =>
  expect(findUploadTarget(toUploadAddress({ ...ADDRESS, ...more }))).toEqual({ url, headers }),
);

test.each([{ UploadHosts: [] }, { StoreInfos: [{ StoreUri: 'space/field' }] }])(
  'with %j there is no place for the file',
  (less) => expect(findUploadTarget(toUploadAddress({ ...ADDRESS, ...less }))).toBeUndefined(),
);
