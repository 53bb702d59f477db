/** TypeScript leaves it out, as only some browsers know it. */
const PERMISSION: object = { name: 'clipboard-read' };

/** Without that permission, as in Firefox, a button to paste would come up where the mouse is. */
export async function canReadClipboard(): Promise<boolean> {
  try {
    await navigator.permissions.query(PERMISSION as PermissionDescriptor);
    return true;
  } catch {
    return false;
  }
}
