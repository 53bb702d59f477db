export type { DrawingPadHandle } from './drawing-pad-props';
export { DrawingPad } from './web-view-pad';
