/** The notes of a line with one sign an eighth: a sign begins a note, "-" lets it go on, "." is silence. */
export const read = (line: string) =>
  [...line.matchAll(/([^-.])-*/g)].map(({ 0: { length }, 1: sign, index }) => ({ sign, at: index, long: length }));
