import type { AccessibilityActionEvent } from 'react-native';

/** For a view with the role `slider`: screen readers move it on by swipes. */
export const sliderSteps = (step: (direction: 1 | -1) => void) => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(nativeEvent.actionName === 'increment' ? 1 : -1),
});
