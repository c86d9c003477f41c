let advances: Readonly<Record<string, number>> = {};

/** Takes the font's widths, in thousandths of its size; every sign that is not listed is as wide as a Chinese one. */
export function setAdvances(table: Readonly<Record<string, number>>): void {
  advances = table;
}

export function textWidth(text: string, size: number): number {
  let sum = 0;
  for (const sign of text) sum += advances[sign] ?? 920;
  return (sum * size) / 1000;
}
