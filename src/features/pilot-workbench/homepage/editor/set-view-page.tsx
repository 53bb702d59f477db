export function SetViewPage() {
  return null;
}
