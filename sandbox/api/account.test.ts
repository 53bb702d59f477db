/** @jest-environment-options {"customExportConditions": ["node"]} */
import { commonApi } from '@/services/api/common-api';
import { userApi } from '@/services/api/user-api';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { newAccount } from '../world/people';

let sandbox: Sandbox;

// Started anew for each test, because the tests change addresses, names and sessions.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

test('an address book belongs to one person, and names its regions itself', async () => {
  const [farm, ...others] = await commonApi.fetchAddressList();
  expect(others).toHaveLength(2);
  expect(farm).toMatchObject({
    provinceName: '安徽省',
    cityName: '合肥市',
    districtName: '长丰县',
  });

  const { id, regionId, lat, lon } = farm;
  // Region and position go along although they don't change: an update reads the whole form again,
  // and a missing regionId would become 0.
  const changed = { phone: '13900000009', regionId, address: '岗集镇粮站', lat, lon };
  await commonApi.updateAddress({ id, ...changed });
  await commonApi.deleteAddress({ id: others[0].id });
  // Region 0 means that none was chosen. It is accepted and comes back without a city name, while
  // the unknown 99999 below is refused.
  await commonApi.saveAddress({ ...changed, regionId: 0 });
  // The update keeps its place, the delete takes out the second address and the save appends:
  // farm, A, B has become farm, B, new.
  expect(await commonApi.fetchAddressList()).toMatchObject([
    { id, ...changed, districtName: '长丰县' },
    others[1],
    { address: '岗集镇粮站', cityName: '' },
  ]);
  await expect(commonApi.saveAddress({ ...changed, regionId: 99999 })).rejects.toThrow('地区');

  // From here on a different account calls. Its own book is empty, and the first person's id is
  // refused like one that doesn't exist.
  logIn(sandbox, sandbox.world.ready.pilot, 'pilot');
  expect(await commonApi.fetchAddressList()).toEqual([]);
  await expect(commonApi.updateAddress({ id, ...changed })).rejects.toThrow('地址不存在');
  await expect(commonApi.deleteAddress({ id })).rejects.toThrow('地址不存在');
});

test('a new name and picture are kept; a missing picture and a long name are refused', async () => {
  const { userId } = await commonApi.getUserProfile();
  expect(userId).toBe(String(sandbox.world.ready.user.id));

  // A picture is accepted by its key in the object store, so one is put there first. The file path
  // further down has no entry and is refused.
  sandbox.world.objects.set('uploads/me.png', { type: 'image/png', bytes: Buffer.from('') });
  await commonApi.updateNickname(' 老许 ');
  const { userInfo } = await commonApi.updateAvatar('uploads/me.png');
  expect(userInfo).toMatchObject({ userId, nickname: '老许', avatarUrl: 'uploads/me.png' });
  await expect(commonApi.updateAvatar('file:///me.png')).rejects.toThrow('头像图片不存在');
  await expect(commonApi.updateNickname('许'.repeat(21))).rejects.toThrow('昵称');
  // Equal to the answer of the successful change, so the two refused calls have left nothing
  // behind.
  expect(await commonApi.getUserProfile()).toEqual(userInfo);
});

test('only newcomers are asked for a picture, until they decline', async () => {
  expect(await commonApi.checkAvatarGuide()).toBe(false);
  // The ready user gets false, so the other case needs a fresh account, put straight into the
  // world's list.
  const newcomer = newAccount(sandbox.world.nextId('people'), '13900000001', '2025-09-01 08:00:00');
  sandbox.world.accounts.push(newcomer);
  logIn(sandbox, newcomer);
  expect(await commonApi.checkAvatarGuide()).toBe(true);
  await commonApi.dismissAvatarGuide();
  expect(await commonApi.checkAvatarGuide()).toBe(false);
});

test('the promotion is the user’s, also while the pilot is current, and shows once', async () => {
  const { promotionDue, ready } = sandbox.world;
  promotionDue.add(ready.user);
  logIn(sandbox, ready.pilot, 'pilot');
  // Asked in the pilot's role, yet answered for ready.user, who is in the set. This first showing
  // uses the promotion up, hence the false below.
  expect(await userApi.checkShowAlert()).toBe(true);
  logIn(sandbox, ready.user);
  expect(await userApi.checkShowAlert()).toBe(false);
});

test('reports get a number, and forms are taken when they are complete', async () => {
  const report = { reportType: 'fraud', description: '收了定金不来' } as const;
  const { reportNo } = await commonApi.submitContentReport({
    ...report,
    targetUserId: String(sandbox.world.ready.pilot.id),
  });
  expect(reportNo).toMatch(/^JB\d{12}$/);
  await expect(commonApi.submitContentReport({ ...report, targetUserId: '7' })).rejects.toThrow(
    '被举报用户不存在',
  );

  await commonApi.submitFeedback({ problemDescription: '定位不准', imageUrls: [] });
  await expect(commonApi.submitFeedback({ feedbackType: 'missing_brand' })).rejects.toThrow('完整');
  const application = { name: '许国栋', phone: '13800000001', role: '农资店' };
  await commonApi.saveAdBillboard(application);
  await expect(commonApi.saveAdBillboard({ ...application, phone: '1' })).rejects.toThrow('手机号');

  // Nothing in this test publishes: the six come with the world as it starts.
  expect(await commonApi.fetchPublishMyStats()).toMatchObject({ publishCount: 6 });
  const { list } = await commonApi.fetchAnnouncementList();
  // Nineteen digits are more than a JavaScript number holds exactly (2^53 has 16), so the id has
  // to reach the app as text.
  expect(list?.[0]).toMatchObject({ tagId: expect.stringMatching(/^\d{19}$/) });
});
