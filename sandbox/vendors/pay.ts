/*
 * Plays the payment apps for the sandbox: the app starts a payment, a window shows it, and the
 * choice made there becomes its outcome. Starting one checks the order and keeps it in a map under
 * a random id, by which the window page and the later calls find it. The app's request for the
 * outcome stays open until a choice or a leave ends the payment.
 */
import { type Answer, send } from '../http/answer';
import { ApiRouter, Refusal } from '../http/api-router';
import { localSettings } from '../local-settings';
import { CHOICES, paymentWindowPage, staleWindowPage } from '../site/payment-window';
import { randomToken } from '../world/random-token';
import type { World } from '../world/world';
import { OpenPayment } from './open-payment';
import { checkUnpaid, findAlipayOrder, findWechatOrder } from './payment-parameters';

const WINDOW_PATH = '/pay/window/';

/** WeChat and Alipay in one: whoever tries the app decides in a window how each payment ends. */
export function openPay(world: World): Answer {
  const router = new ApiRouter(world);
  const { payments } = world;
  // The ids can't be guessed, so that only the window and the app that opened it can end a payment.
  const openPayments = new Map<unknown, OpenPayment>();
  const find = (id: unknown) => {
    const payment = openPayments.get(id);
    if (!payment) throw new Refusal('没有找到这笔支付');
    return payment;
  };

  router.openPost('/pay/register', ({ body }) => {
    const { EXPO_PUBLIC_WECHAT_APP_ID: wechat, EXPO_PUBLIC_ALIPAY_APP_ID: alipay } = localSettings;
    const known = body.channel === 'wechat' ? wechat : alipay;
    // An app id that isn't configured counts as unregistered, even when the request names none
    // either.
    if (!known || body.appId !== known) throw new Refusal('应用未在支付平台登记');
  });

  router.openPost('/pay/start', ({ body }) => {
    const order =
      body.channel === 'wechat'
        ? findWechatOrder(payments, body)
        : findAlipayOrder(payments, body.orderString);
    checkUnpaid(order.bill);
    const id = randomToken();
    openPayments.set(id, new OpenPayment(order));
    return { id };
  });

  router.openPost('/pay/outcome', ({ body }) => find(body.id).wait());
  // The first outcome stands, so leaving after a choice returns that choice and not 'cancelled'.
  router.openPost('/pay/leave', ({ body }) => find(body.id).end('cancelled'));

  router.openPost('/pay/choose', ({ body }) => {
    const payment = find(body.id);
    const choice = CHOICES[payment.order.channel].find(({ outcome }) => outcome === body.outcome);
    if (!choice) throw new Refusal('请选择一个支付结果');
    if (payment.outcome) throw new Refusal('这笔支付已经结束，请返回应用');
    if (choice.takesMoney) {
      // The bill may have been paid or closed since the start, for instance through a second
      // window.
      checkUnpaid(payment.order.bill);
      payments.take(payment.order);
    }
    // Comes after the money is taken, so that the waiting app finds the bill paid once it wakes.
    payment.end(choice.outcome);
  });

  return (request, response) => {
    const { method, url = '' } = request;
    if (method !== 'GET' || !url.startsWith(WINDOW_PATH)) return router.answer(request, response);
    const payment = openPayments.get(url.slice(WINDOW_PATH.length));
    if (payment) send(response, 200, 'html', paymentWindowPage(payment.order));
    else send(response, 404, 'html', staleWindowPage);
  };
}
