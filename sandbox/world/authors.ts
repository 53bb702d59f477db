import { findById, type NextId } from './ids';
import type { Account } from './people';

/** Who wrote a review or a comment. */
export type Author = Pick<Account, 'id' | 'nickname' | 'avatarUrl'>;

/** Everybody who writes for others to read: those with an account, and people who never sign in here. */
export class Authors {
  private readonly strangers: Author[] = [];

  constructor(
    private readonly accounts: readonly Account[],
    private readonly nextId: NextId,
  ) {}

  withId(id: unknown): Author | undefined {
    return findById(this.all(), id);
  }

  /** A name that nobody has yet is that of a new stranger. */
  named(nickname: string): Author {
    return this.all().find((author) => author.nickname === nickname) ?? this.meet(nickname);
  }

  private meet(nickname: string): Author {
    const id = this.nextId('strangers');
    // Who keeps the name of the first login has no portrait either.
    const avatarUrl = nickname.startsWith('云途用户') ? '' : `avatars/${id}.svg`;
    const stranger = { id, nickname, avatarUrl };
    this.strangers.push(stranger);
    return stranger;
  }

  private all(): Author[] {
    return [...this.accounts, ...this.strangers];
  }
}
