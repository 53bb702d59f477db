/*
 * Leads a new user from a refused order through the identity check and back to the form, where an
 * order is then placed. The face check runs in a frame within the page, so the test has to reach
 * into it. The name given must turn up again in the contract and in the stored order.
 */
import { expect, test } from './app';
import {
  addAddress,
  chooseDay,
  chooseService,
  openRow,
  pickAddress,
  signContract,
} from './order-form';
import { press, startLoggedIn } from './steps';

test('somebody new is verified by face, and orders at once', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const phone = '13700001234';
  await startLoggedIn(page, sandbox, 'user', phone);
  await press(page, '去下单');
  // Nothing is filled in yet, so the missing identity must be reported before any other gap.
  await press(page, '提交订单');
  await expect(page.getByRole('dialog', { name: '提示' })).toContainText(
    '请先完成实名认证后再下单',
  );
  await press(page, '去认证');

  const cardNo = page.getByRole('textbox', { name: '身份证号' });
  const liveness = page.frameLocator('iframe');
  await page.getByRole('textbox', { name: '真实姓名' }).fill('周知微');
  // The small x must become the capital X expected below.
  await cardNo.fill('34010419950612002x');
  await press(page, '开始人脸识别');
  await liveness.getByText('核验 周知微 本人').waitFor();
  // Asks the framed document itself what it may use: the page must grant it camera and microphone,
  // but not the location.
  const mayFilm = await liveness.locator('body').evaluate(() => {
    const { featurePolicy } = document as never as {
      featurePolicy: { allowsFeature(name: string): boolean };
    };
    return ['camera', 'microphone', 'geolocation'].map((it) => featurePolicy.allowsFeature(it));
  });
  expect(mayFilm).toEqual([true, true, false]);

  await page.goBack();
  await expect(cardNo).toHaveValue('34010419950612002X');
  await press(page, '开始人脸识别');
  await liveness.getByRole('link', { name: '认证通过' }).click();
  await expect(page.getByText('认证通过')).toBeVisible();
  await expect(page.getByText('3401 **** **** **** 002X')).toBeVisible();
  await page.getByText('返回', { exact: true }).click();

  await chooseService(page);
  await openRow(page, '请选择作业地址');
  await addAddress(page, phone, ['安徽省', '合肥市', '长丰县'], '岗集镇晒谷场');
  await pickAddress(page);
  await chooseDay(page);
  await signContract(page, ['周知微', '34010419950612002X']);
  await press(page, '提交订单');

  await expect(page.getByRole('heading', { name: '待接单' })).toBeVisible();
  expect(world.droneOrders.at(-1)).toMatchObject({ user: { phone, cardName: '周知微' } });
});
