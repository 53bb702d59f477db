/** Whether the app may look into the clipboard by itself. */
export async function canReadClipboard(): Promise<boolean> {
  return true;
}
