/*
 * Builds three kinds of share text from fixed sample data, puts the chosen one on the clipboard
 * and reports the outcome in a toast. Each text is generated on press, not when the module loads.
 */
import { toast } from '@/core/toast';
import { setClipboardContent } from '@/features/web-links/clipboard';
import {
  generateFlyerClipboardContent,
  generateOrderClipboardContent,
  generateProductClipboardContent,
} from '@/features/web-links/share-text';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';

export function ShareTextDemo() {
  return (
    <DemoCard title="剪切板内容生成">
      <DemoButtons
        buttons={[
          { title: '生成商品分享', onPress: () => copy(productText()) },
          { title: '生成飞手推荐', onPress: () => copy(flyerText()) },
        ]}
      />
      <DemoButtons buttons={[{ title: '生成订单分享', onPress: () => copy(orderText()) }]} />
    </DemoCard>
  );
}

/**
 * The toast depends on what setClipboardContent resolves to. On success it repeats the text, so
 * the result can be read without pasting it anywhere.
 */
async function copy(text: string) {
  if (await setClipboardContent(text)) toast.success('已复制到剪切板', text);
  else toast.error('复制失败');
}

/**
 * The fields differ by kind: a product carries a coupon code, a flyer an invite code, and an order
 * its id without any code.
 */
const productText = () =>
  generateProductClipboardContent({
    productName: '植保无人机 T40',
    url: 'https://www.example.com/product/123',
    couponCode: 'SPRING50',
    platform: '商城',
  });

const flyerText = () =>
  generateFlyerClipboardContent({
    flyerName: '飞手陈默',
    url: 'https://www.example.com/flyer/456',
    inviteCode: 'FLY888',
    platform: '飞手平台',
  });

const orderText = () =>
  generateOrderClipboardContent({
    orderId: 'DD202506180001',
    url: 'https://www.example.com/order/789',
    platform: '订单平台',
  });
