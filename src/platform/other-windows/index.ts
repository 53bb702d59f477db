/** A phone shows the app once, so nobody else writes to its store. */
export async function otherWindowsWritten(): Promise<void> {}

export const onOtherWindowWrite = (_listener: () => void) => () => {};

export function startWindowAnew(): void {}
