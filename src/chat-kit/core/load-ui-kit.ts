import { selectChinese } from './select-chinese';
import { UIKitInit } from './ui-kit-init';

let isLoaded = false;

/** The message screen calls it before it draws anything of the chat. Only the first call does anything. */
export function loadUIKit() {
  if (isLoaded) return;
  isLoaded = true;
  selectChinese();
  UIKitInit.getInstance();
}
