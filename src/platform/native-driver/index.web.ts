// The browser has no native driver, and asking for one logs a warning.
export const hasNativeDriver = false;
