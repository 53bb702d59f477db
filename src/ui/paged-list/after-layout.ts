/** New rows have been laid out by then. */
const LAYOUT_MS = 250;

/** Calls once the rows that are new now have been laid out. Gives a function that calls it off. */
export function afterLayout(call: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  // Counted from a frame: on a busy machine the lengths of before would still stand.
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(call, LAYOUT_MS);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
