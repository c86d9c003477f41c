/** "#RRGGBB". */
export type Color = string;

const channels = (color: Color) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

export function mixColors(from: Color, to: Color, share: number): Color {
  const end = channels(to);
  // Each channel is mixed and rounded by itself: halfway from "#000000" to "#ffffff" is 127.5, so
  // 128, and gives "#808080".
  const mixed = channels(from).map((value, i) => Math.round(value + (end[i] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
