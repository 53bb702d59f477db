import { LayoutAnimation } from 'react-native';

/** Lets what the next drawing moves glide, and what comes or goes fade. Browsers go without. */
export function configureEaseInEaseOut(durationMs = 200): void {
  const { Types, Properties, create, configureNext } = LayoutAnimation;
  configureNext(create(durationMs, Types.easeInEaseOut, Properties.opacity));
}

/** For what unfolds and folds. */
export const configureExpandCollapse = configureEaseInEaseOut;

export function animateLayout(change: () => void): void {
  configureEaseInEaseOut();
  change();
}
