import { onChangeElsewhere, tellChange } from '@/platform/other-windows';

/** What people change on the server, and records and lists can be about. */
export type Subject = 'orders' | 'mall-orders' | 'posts' | 'comments' | 'learning';

/** Loads again what has become old, and ends once that shows. */
type CatchUp = () => unknown;

const followers = new Map<CatchUp, Subject>();

let caughtUp: Promise<unknown> = Promise.resolve();

/** Something of the subject has changed on the server, or may have: what shows it is old. */
export function noteChange(subject: Subject): void {
  tellFollowers(subject);
  tellChange(subject);
}

/** Ends once what is in front shows the changes that were noted until now. */
export async function changesShown(): Promise<void> {
  await caughtUp;
}

/** Calls `catchUp` at each change of the subject, here and in other windows. */
export function followChanges(subject: Subject, catchUp: CatchUp): () => void {
  followers.set(catchUp, subject);
  const stopHearing = onChangeElsewhere((changed) => {
    if (changed === subject) catchUp();
  });
  return () => {
    followers.delete(catchUp);
    stopHearing();
  };
}

function tellFollowers(subject: Subject): void {
  const loads = [...followers].flatMap(([catchUp, about]) =>
    about === subject ? [catchUp()] : [],
  );
  caughtUp = Promise.allSettled([caughtUp, ...loads]);
}
