/*
 * Checks both sources of the address, the bucket's own host and a configured endpoint, whose
 * trailing slash must not be doubled. The key's slashes stay while its other characters are
 * encoded.
 */
import { getUploadUrl } from './cos-object';

test.each([
  ['', 'https://photos-125.cos.ap-shanghai.myqcloud.com/uploads/%E7%94%B2%201.png'],
  ['https://up.example.com/', 'https://up.example.com/uploads/%E7%94%B2%201.png'],
])('with the endpoint %j, an object goes to %s', (endpoint, url) => {
  const bucket = { bucket: 'photos-125', region: 'ap-shanghai', endpoint };
  const keys = { tmpSecretId: '', tmpSecretKey: '', sessionToken: '', expiredTime: 0 };
  expect(getUploadUrl({ ...keys, ...bucket }, 'uploads/甲 1.png')).toBe(url);
});
