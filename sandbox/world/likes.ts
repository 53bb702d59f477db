import type { Author } from './authors';

/** Who likes something. */
export class Likes {
  private readonly people: Set<string>;

  constructor(
    /** How many more there are than those named. */
    private readonly others = 0,
    people: Author[] = [],
  ) {
    this.people = new Set(people.map(({ id }) => String(id)));
  }

  toggle({ id }: Author) {
    const person = String(id);
    if (!this.people.delete(person)) this.people.add(person);
  }

  /** As every answer tells them. */
  seenBy(userId: unknown) {
    return {
      likeCount: this.others + this.people.size,
      isLiked: this.people.has(String(userId)),
    };
  }
}
