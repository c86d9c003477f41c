import { EVENT_WUGUI } from './WuGui_Data';

/** Turtles that leave the table together; slots are numbered 1 to 9, row by row from the top. */
export interface Match {
  readonly event: EVENT_WUGUI;
  readonly slots: readonly number[];
}

const lines = ['123', '456', '789', '147', '258', '369', '159', '357'].map((line) => [...line].map(Number));

/**
 * What a table earns, in order: lines of three, then pairs, then single turtles of the lucky kind. `table` holds the
 * kinds in the slots 1 to 9, 0 for an empty one. No turtle is taken twice.
 */
export function matches(table: readonly number[], lucky: number): Match[] {
  const left = [...table];
  const found: Match[] = [];
  const take = (event: EVENT_WUGUI, slots: readonly number[]) => {
    for (const slot of slots) left[slot - 1] = 0;
    found.push({ event, slots });
  };
  for (const line of lines) {
    const [kind, ...others] = line.map((slot) => left[slot - 1]);
    if (kind && others.every((other) => other === kind)) take(EVENT_WUGUI.SAN_LIAN, line);
  }
  left.forEach((_, i) => {
    const partner = left.indexOf(left[i], i + 1);
    if (left[i] && partner > 0) take(EVENT_WUGUI.PENG, [i + 1, partner + 1]);
  });
  left.forEach((_, i) => {
    if (left[i] && left[i] === lucky) take(EVENT_WUGUI.XU_YUAN, [i + 1]);
  });
  return found;
}
