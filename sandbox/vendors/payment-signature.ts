import { generateKeyPairSync, type KeyPairKeyObjectResult, sign, verify } from 'node:crypto';

let keys: KeyPairKeyObjectResult | undefined;

/** The merchant's keys, known to the payment apps too. Made at the first use, since it takes a while. */
function getKeys() {
  keys ??= generateKeyPairSync('rsa', { modulusLength: 2048 });
  return keys;
}

export function signText(text: string): string {
  return sign('sha256', Buffer.from(text), getKeys().privateKey).toString('base64');
}

export function isSignatureValid(text: string, signature: string): boolean {
  return verify('sha256', Buffer.from(text), getKeys().publicKey, Buffer.from(signature, 'base64'));
}

/** An order as Alipay takes it: signed, and encoded like the query of an address. */
export function toOrderString(parameters: Record<string, string>): string {
  const signature = signText(toSignedText(Object.entries(parameters)));
  return new URLSearchParams({ ...parameters, sign: signature }).toString();
}

/** Nothing when somebody else signed the order, or it was changed since. */
export function readOrderString(orderString: string): URLSearchParams | undefined {
  const parameters = new URLSearchParams(orderString);
  const signature = parameters.get('sign') ?? '';
  parameters.delete('sign');
  return isSignatureValid(toSignedText([...parameters]), signature) ? parameters : undefined;
}

const toSignedText = (parameters: [name: string, value: string][]) =>
  parameters
    .map((pair) => pair.join('='))
    .sort()
    .join('&');
