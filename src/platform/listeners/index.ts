/** Those who want to hear of every change of something. */
export class Listeners {
  private readonly all = new Set<() => void>();

  /** Gives what ends it, as `useSyncExternalStore` wants it. */
  readonly subscribe = (listener: () => void): (() => void) => {
    this.all.add(listener);
    return () => {
      this.all.delete(listener);
    };
  };

  /** Whoever begins to listen meanwhile hears of the next change only. */
  tell(): void {
    for (const listener of [...this.all]) listener();
  }
}
