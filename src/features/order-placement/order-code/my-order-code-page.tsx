export function MyOrderCodePage() {
  return null;
}
