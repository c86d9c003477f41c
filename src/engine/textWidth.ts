/** Chinese characters are all equally wide, in thousandths of the letter size. */
const usualAdvance = 920;

let advances: Readonly<Record<string, number>> = {};

/** Takes the widths of all other characters, which come with the font. Without them texts measure too wide. */
export function setAdvances(table: Readonly<Record<string, number>>): void {
  advances = table;
}

export const letterWidth = (letter: string, size: number): number => ((advances[letter] ?? usualAdvance) * size) / 1000;

/** The width of a text in one line. Letters stand side by side without kerning, so the same text is always as wide. */
export function textWidth(text: string, size: number): number {
  let sum = 0;
  for (const letter of text) sum += advances[letter] ?? usualAdvance;
  return (sum * size) / 1000;
}
