/*
 * `sendRequest` turns down a plain http address before it opens any XMLHttpRequest, so nothing
 * reaches the network.
 */
import { sendRequest } from '.';

test('no request leaves for another machine in the clear', async () => {
  const open = jest.spyOn(XMLHttpRequest.prototype, 'open');
  const url = 'http://storage.example.com/uploads/1.jpg';
  await expect(sendRequest({ url, headers: {} })).rejects.toThrow('https');
  expect(open).not.toHaveBeenCalled();
});
