import type { Account } from './people';
import { randomToken } from './random-token';

export interface LivenessCheck {
  account: Account;
  /** Where the page leads back to. */
  callbackUrl: string;
  cardName: string;
  cardNo: string;
  /** One for each way in which it can end. */
  tokens: { passed: string; failed: string };
}

/** Verifications that have begun, each behind a page of its own. */
export class LivenessChecks {
  private readonly checks = new Map<string, LivenessCheck>();

  /** Gives the id of its page. */
  begin(check: Omit<LivenessCheck, 'tokens'>): string {
    const id = randomToken();
    this.checks.set(id, { ...check, tokens: { passed: randomToken(), failed: randomToken() } });
    return id;
  }

  find(id: string): LivenessCheck | undefined {
    return this.checks.get(id);
  }

  /** The person's check that ended with this token. It serves once, and its page is gone afterwards. */
  redeem(token: string, account: Account): (LivenessCheck & { hasPassed: boolean }) | undefined {
    for (const [id, check] of this.checks) {
      const { passed, failed } = check.tokens;
      if (check.account !== account || (token !== passed && token !== failed)) continue;
      this.checks.delete(id);
      return { ...check, hasPassed: token === passed };
    }
    return undefined;
  }
}
