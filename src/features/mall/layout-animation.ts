import { LayoutAnimation } from 'react-native';

/** Fades in what the next drawing adds, and moves the rest to its new place. Browsers draw it at once. */
export function configureEaseInEaseOut(durationMs = 200) {
  LayoutAnimation.configureNext(LayoutAnimation.create(durationMs, 'easeInEaseOut', 'opacity'));
}

export const configureExpandCollapse = configureEaseInEaseOut;

export function animateLayout(change: () => void) {
  configureEaseInEaseOut();
  change();
}
