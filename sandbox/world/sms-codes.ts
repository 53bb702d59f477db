import { randomInt } from 'node:crypto';

const VALID_MS = 5 * 60_000;
const RESEND_MS = 60_000;
const TRIES = 5;

interface SmsCode {
  code: string;
  expiresAt: number;
  triesLeft: number;
  sentAt: number;
}

/** The codes that are on their way to a phone. */
export class SmsCodes {
  /** Stands in for the text message. */
  deliver: (phone: string, code: string) => void = () => {};

  private readonly codes = new Map<string, SmsCode>();

  /** Lays a code ready that serves without being asked for, until it has been used. */
  prepare(phone: string): string {
    const code = randomCode();
    this.codes.set(phone, { code, expiresAt: Infinity, triesLeft: TRIES, sentAt: -Infinity });
    return code;
  }

  /** Seconds until another message may go to this phone; 0 when one may go now. */
  secondsToWait(phone: string): number {
    const sentAt = this.codes.get(phone)?.sentAt ?? -Infinity;
    return Math.max(0, Math.ceil((sentAt + RESEND_MS - Date.now()) / 1000));
  }

  /** A code that still holds is sent again, so that it doesn't matter which message a person reads. */
  send(phone: string) {
    const now = Date.now();
    const held = this.usable(phone);
    const code = held?.code ?? randomCode();
    this.codes.set(phone, {
      code,
      expiresAt: Math.max(held?.expiresAt ?? 0, now + VALID_MS),
      triesLeft: held?.triesLeft ?? TRIES,
      sentAt: now,
    });
    this.deliver(phone, code);
  }

  /** The code that a phone could sign in with now. */
  current(phone: string): string | undefined {
    return this.usable(phone)?.code;
  }

  /** Uses the code up when it is right; a wrong one costs a try. */
  redeem(phone: string, code: string): 'right' | 'wrong' | 'none' {
    const held = this.usable(phone);
    if (!held) return 'none';
    if (held.code === code) {
      this.codes.delete(phone);
      return 'right';
    }
    held.triesLeft -= 1;
    return 'wrong';
  }

  private usable(phone: string): SmsCode | undefined {
    const held = this.codes.get(phone);
    return held && held.triesLeft > 0 && held.expiresAt > Date.now() ? held : undefined;
  }
}

const randomCode = () => randomInt(1_000_000).toString().padStart(6, '0');
