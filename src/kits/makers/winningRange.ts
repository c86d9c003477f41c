/** How far a number of a solution may go each way, in steps, and still win: a hand finds the middle again. */
export function winningRange(
  from: number,
  step: number,
  [least, most]: readonly [number, number],
  wins: (value: number) => boolean,
): [low: number, high: number] {
  const edge = (way: number) => {
    let value = from;
    for (;;) {
      const next = Math.min(most, Math.max(least, value + way * step));
      if (next === value || !wins(next)) return value;
      value = next;
    }
  };
  return [edge(-1), edge(1)];
}
