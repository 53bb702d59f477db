/*
 * Checks the signature against a known result, which covers the key derivation, the header order
 * and the encoding in one go.
 */
import { signRequest } from './cos-signature';

test('the example that the storage service publishes gets its published signature', () => {
  const keys = { tmpSecretId: 'an-id', tmpSecretKey: 'BQYIM75p8x0iWVFSIgqEKwFprpRSVHlz' };
  const authorization = signRequest(keys, '1557989151;1557996351', {
    method: 'PUT',
    path: '/exampleobject(腾讯云)',
    headers: {
      Date: 'Thu, 16 May 2019 06:45:51 GMT',
      Host: 'examplebucket-1250000000.cos.ap-beijing.myqcloud.com',
      'Content-Type': 'text/plain',
      'Content-Length': '13',
      'Content-MD5': 'mQ/fVh815F3k6TAUm8m0eg==',
      'x-cos-acl': 'private',
      'x-cos-grant-read': 'uin="100000000011"',
    },
  });
  // The headers were passed with Date first and in mixed case, but are listed sorted and in lower
  // case.
  expect(authorization).toBe(
    [
      'q-sign-algorithm=sha1',
      'q-ak=an-id',
      'q-sign-time=1557989151;1557996351',
      'q-key-time=1557989151;1557996351',
      'q-header-list=content-length;content-md5;content-type;date;host;x-cos-acl;x-cos-grant-read',
      'q-url-param-list=',
      'q-signature=3b8851a11a569213c17ba8fa7dcf2abec6935172',
    ].join('&'),
  );
});
