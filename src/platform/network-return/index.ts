/** Nobody waits on phones: Android's loader of pictures tries again by itself. */
export function useNetworkReturn(_waiting: boolean, _onReturn: () => void) {}
