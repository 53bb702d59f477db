export function GetViewPage(_props: { id: string }) {
  return null;
}
