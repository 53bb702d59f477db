/** A colour between two, such as that of a hill in the haze. */
export function mix(from: string, to: string, part: number) {
  const channels = [1, 3, 5].map((place) => {
    const [start, end] = [from, to].map((color) =>
      Number.parseInt(color.slice(place, place + 2), 16),
    );
    return Math.round(start + (end - start) * Math.min(1, Math.max(0, part)));
  });
  return `rgb(${channels.join()})`;
}
