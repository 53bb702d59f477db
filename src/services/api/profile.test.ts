/*
 * Checks how a person's record is read from the three calls that bring one, and when the promotion
 * shows. The record calls answer through the mocked request, the alert through the mocked
 * userRequest, while the rest of the http module stays real.
 */
import { request, userRequest } from '@/core/http';
import { checkShowAlert, getUserProfile, updateAvatar, updateNickname } from './profile';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
  userRequest: jest.fn(),
}));

const answerWith = (answer: unknown) => jest.mocked(request).mockResolvedValue(answer);

test.each([
  [
    { realPerson: '0', isBanned: '' },
    { realPerson: false, isBanned: false },
  ],
  [
    { realPerson: '1', isBanned: true },
    { realPerson: true, isBanned: true },
  ],
  [
    { kaId: 12, kaCityName: null },
    { kaId: '12', kaCityName: '', isBanned: false },
  ],
  [{ level: 3 }, { level: 3 }],
])('every call that brings a person’s record maps %j to %j', async (userInfo, stored) => {
  // `auditing` has no reader of its own, yet must survive beside the record.
  answerWith({ userInfo, auditing: 1 });
  expect(await getUserProfile()).toMatchObject(stored);
  for (const update of [updateAvatar, updateNickname]) {
    expect(await update('x')).toMatchObject({ auditing: 1, userInfo: stored });
  }
});

// Fetching fails without a record, but an update still succeeds and leaves it out.
test('an answer without a record never becomes one', async () => {
  answerWith({ auditing: 1 });
  await expect(getUserProfile()).rejects.toThrow('获取个人信息失败');
  expect(await updateNickname('x')).toEqual({ auditing: 1 });
});

// The lower-case spelling wins whenever it is present, even as 0; the other counts only when it is
// null or undefined.
test.each([
  [{ showAlert: true }, true],
  [{ ShowAlert: 1 }, true],
  [{ showAlert: 0, ShowAlert: 1 }, false],
  [null, false],
])('the alert of the user’s side with %j shows: %s', async (answer, shows) => {
  jest.mocked(userRequest).mockResolvedValue(answer);
  expect(await checkShowAlert()).toBe(shows);
});
