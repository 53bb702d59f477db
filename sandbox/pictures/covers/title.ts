/** Bold words around a point. */
export const drawTitle = (words: string, x: number, y: number, size: number, color: string) =>
  `<text x="${x}" y="${y}" text-anchor="middle" font-family="PingFang SC, Noto Sans SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif" font-size="${size}" font-weight="700" letter-spacing="2" fill="${color}">${words}</text>`;
