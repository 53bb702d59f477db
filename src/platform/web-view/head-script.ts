/** For the head of a page. Run `alone`, the script keeps all others in the page from running. */
export function headScript(script: string, alone: boolean): string {
  if (!alone) return `<script>${script}</script>`;
  // New for each page, so that no markup can name it.
  const nonce = Math.random().toString(36).slice(2);
  const policy = `script-src 'nonce-${nonce}'; form-action 'none'`;
  return `<meta http-equiv="Content-Security-Policy" content="${policy}">
<script nonce="${nonce}">${script}</script>`;
}
