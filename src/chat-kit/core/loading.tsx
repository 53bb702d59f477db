export function Loading(_props: { color: string }) {
  return null;
}
