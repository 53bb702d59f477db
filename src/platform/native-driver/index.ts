/** Whether animations of opacity and transform may run beside the script thread. */
export const hasNativeDriver = true;
