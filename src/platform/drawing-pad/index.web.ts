export { DrawingPad } from './canvas-pad';
export type { DrawingPadHandle } from './drawing-pad-props';
