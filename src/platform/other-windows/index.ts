/** A phone shows the app once, so nobody else writes to its store. */
export async function otherWindowsWritten(): Promise<void> {}

export const onOtherWindowWrite = (_listener: () => void) => () => {};

export function tellLogout(_role: string): void {}

export const onLogoutElsewhere = (_listener: (role: string) => void) => () => {};

export function tellChange(_subject: string): void {}

export const onChangeElsewhere = (_listener: (subject: string) => void) => () => {};

export function startWindowAnew(): void {}

/** The store is enough for the only window. */
export const windowMemory: Storage | undefined = undefined;
