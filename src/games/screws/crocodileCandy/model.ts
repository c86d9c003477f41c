import type { Machine } from './things';

/** What lies in each chamber; "." where the pin is gone. */
type State = string;

export interface Plan {
  order: number[];
  blasts: number[];
  /** How many bombs leave by a slide. */
  dumps: number;
}

/** What becomes of two heaps that meet; nothing if a bomb meets candy. */
function meet(a: string, b: string): string | undefined {
  if (b === '-') return a;
  if (a === 'b' || b === 'b') return a === b ? '-' : undefined;
  return a === 'c' ? a : b;
}

/** The machine without physics: heaps fall whole, and rest before the next pin is pulled. */
export function study({ towers, bowl }: Machine): { plan?: Plan; luck: number } {
  const start = towers.join('') + bowl;
  const last = start.length - 1;
  const below = (i: number) => (i === last ? -1 : i === towers[0].length - 1 ? last : i + 1);

  function pull(state: State, pin: number): { next: State; blast?: boolean; dump?: boolean } | undefined {
    const cells = [...state];
    const heap = cells[pin];
    cells[pin] = '.';
    if ('-/'.includes(heap)) return { next: cells.join('') };
    let to = below(pin);
    while (cells[to] === '.') to = below(to);
    if (to < 0) return heap === 'c' ? { next: cells.join('') } : undefined;
    if (cells[to] === '/') return heap === 'b' ? { next: cells.join(''), dump: true } : undefined;
    const met = meet(heap, cells[to]);
    if (!met) return undefined;
    cells[to] = met;
    return { next: cells.join(''), blast: met === '-' };
  }

  const known = new Map<State, { plan?: Plan; luck: number }>();
  function from(state: State): { plan?: Plan; luck: number } {
    if (!/[cw]/.test(state)) return { plan: { order: [], blasts: [], dumps: 0 }, luck: 1 };
    if (known.has(state)) return known.get(state)!;
    const pins = [...state].flatMap((cell, i) => (cell === '.' ? [] : [i]));
    const best: { plan?: Plan; luck: number } = { luck: 0 };
    for (const pin of pins) {
      const step = pull(state, pin);
      if (!step) continue;
      const { plan, luck } = from(step.next);
      best.luck += luck / pins.length;
      if (!plan || (best.plan && best.plan.order.length <= plan.order.length + 1)) continue;
      best.plan = {
        order: [pin, ...plan.order],
        blasts: [...(step.blast ? [0] : []), ...plan.blasts.map((at) => at + 1)],
        dumps: plan.dumps + Number(step.dump ?? 0),
      };
    }
    known.set(state, best);
    return best;
  }
  return from(start);
}
