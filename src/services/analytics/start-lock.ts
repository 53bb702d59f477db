/** The vendors' kits disturb each other while they start, so one starts after the other. */
export const umengInitLock = {
  tail: Promise.resolve(),

  /** Runs the task once every earlier holder has ended, in whatever way. */
  acquire<Result>(task: () => Promise<Result>): Promise<Result> {
    const result = this.tail.then(task);
    const ended = () => {};
    this.tail = result.then(ended, ended);
    return result;
  },
};
