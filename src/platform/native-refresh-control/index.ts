/** Whether the platform draws a refresh control of its own. */
export const hasNativeRefreshControl = true;
