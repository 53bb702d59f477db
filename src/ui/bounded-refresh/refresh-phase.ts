/** `failed` takes the place of `done` after a refresh that failed. */
export type RefreshPhase = 'idle' | 'armed' | 'refreshing' | 'done' | 'failed';

/** Runs a refresh to its end. One that completes with `false` has failed too. */
export async function toLastPhase(refresh: () => unknown): Promise<RefreshPhase> {
  try {
    return (await refresh()) === false ? 'failed' : 'done';
  } catch {
    return 'failed';
  }
}
