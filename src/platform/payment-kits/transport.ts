import { settings } from '@/core/settings';

const TIMEOUT_MS = 10_000;

/** The service understood the call and said no, in words for the person who pays. */
export class PayServiceRefusal extends Error {}

export async function callPayService<Answer = void>(
  name: string,
  content: object,
): Promise<Answer> {
  const { code, message, data } = await post(name, content);
  if (code !== 0) throw new PayServiceRefusal(message);
  return data;
}

async function post(name: string, content: object) {
  try {
    const response = await fetch(`${settings.payServiceUrl}/${name}`, {
      method: 'POST',
      body: JSON.stringify(content),
      signal: AbortSignal.timeout(TIMEOUT_MS),
    });
    return await response.json();
  } catch {
    throw new Error('无法连接支付服务，请检查网络后重试');
  }
}
