// The kit's control passes its scroll view through and draws nothing.
export const hasNativeRefreshControl = false;
