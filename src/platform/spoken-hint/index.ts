/** For a `Pressable`. Phones take its own `accessibilityHint`. */
export const spokenHint = (_hint: string | undefined) => ({});
