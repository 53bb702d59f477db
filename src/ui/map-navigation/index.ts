export { closeMapNav, openMapNav } from './map-nav-slot';
export { MapNavigationSheet } from './map-navigation-sheet';
