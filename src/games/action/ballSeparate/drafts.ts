import { distanceToSegment } from '../../../engine/geometry';
import type { Dice } from '../../../kits/makers/Dice';
import type { Spot } from '../../../kits/replay/solution';
import { type BallSeparateLevel, type Cup, type Pocket, type Rock, stray, windTop } from './things';

/** Pockets name their cup by its number, and stand in the order in which they are opened. */
interface Layout {
  pockets: [cup: number, x: number, y: number][];
  cups: number[];
  rocks?: Rock[];
}

const bar = (ax: number, ay: number, bx: number, by: number): Rock => [
  [ax, ay],
  [bx, by],
];
const near = (dice: Dice, x: number, by = 40) => dice.between(x - by, x + by, 20);
const high = (dice: Dice) => dice.pick([320, 360]);

// biome-ignore format: one layout a line
export const layouts = {
  shaft: () => ({ pockets: [[0, 0, 320]], cups: [0] }),
  slope: (d) => ({ pockets: [[0, near(d, -200), high(d)]], cups: [near(d, 160)] }),
  roof: (d) => ({ pockets: [[0, near(d, 0), 360]], cups: [near(d, 0)], rocks: [bar(-360, near(d, 80), near(d, 80), 80)] }),
  pair: (d) => ({ pockets: [[0, near(d, -140, 20), high(d)], [1, near(d, 140, 20), high(d)]], cups: [near(d, -200), near(d, 200)] }),
  gather: (d) => ({ pockets: [[0, near(d, -220), near(d, 280, 0)], [0, near(d, 220), 360]], cups: [near(d, 0, 120)] }),
  zigzag: (d) => ({ pockets: [[0, near(d, -160), 360]], cups: [near(d, -160)], rocks: [bar(-360, 260, near(d, -20), 160), bar(360, 20, near(d, 20), -80)] }),
  stacked: (d) => { const x = near(d, -40); return { pockets: [[0, x, dice40(d, 80)], [1, x, 360]], cups: [near(d, -180), near(d, 200)] }; },
  crossing: (d) => { const x = near(d, 0, 60); return { pockets: [[0, near(d, -220), high(d)], [1, x + 20, 360]], cups: [near(d, 220, 20), x - 60] }; },
  gate: (d) => { const x = near(d, 0, 160); return { pockets: [[0, near(d, -x, 80), 360]], cups: [near(d, -x)], rocks: [bar(-380, 60, x - 100, 60), bar(x + 100, 60, 380, 60)] }; },
  wall: (d) => ({ pockets: [[0, -240, high(d)], [1, near(d, 0, 20), 360]], cups: [near(d, -140), near(d, 200)], rocks: [bar(near(d, -20), 20, 0, -220), bar(-360, near(d, 100), -220, 80)] }),
  three: (d) => ({ pockets: [[0, -240, dice40(d, 280)], [1, near(d, 0, 20), dice40(d, 320)], [2, 240, dice40(d, 280)]], cups: [-240, 0, 240] }),
  between: (d) => ({ pockets: [[1, near(d, 0, 20), dice40(d, 120)], [0, -220, high(d)], [0, near(d, 60), 360]], cups: [near(d, -200), near(d, 180)] }),
  tower: (d) => { const x = near(d, 0, 20); return { pockets: [[1, x, -40], [0, x, 160], [2, x, 360]], cups: [-240, 0, 240] }; },
  braid: (d) => ({ pockets: [[2, 240, dice40(d, -40)], [0, -260, 360], [1, near(d, -80, 0), 360]], cups: [20, -220, 250] }),
} satisfies Record<string, (dice: Dice) => Layout>;

const dice40 = (dice: Dice, y: number) => dice.between(y - 40, y + 40, 40);

export type LayoutName = keyof typeof layouts;
export type Extra = 'rock' | 'thorn' | 'stray' | 'cave' | 'wind' | 'mud';

/** Sets of kinds that are easily told apart. */
// biome-ignore format: a table
const palettes = [[0, 5, 2], [3, 7, 5], [6, 2, 4], [5, 1, 3], [4, 0, 6]];

/** A board of the layout, with its extras somewhere on the straight ways to the cups. */
export function draft(dice: Dice, name: LayoutName, extras: readonly Extra[]): BallSeparateLevel {
  const layout: Layout = layouts[name](dice);
  const side = dice.pick([1, -1]);
  const kinds = dice.pick(palettes);
  // Kinds differ in number, so that no swap of cups can win.
  const counts = layout.cups.length === 1 ? [5] : dice.mix([3, 4, 5]);
  const pockets = layout.pockets.map(([cup, x, y]): Pocket => {
    const isSplit = layout.pockets.filter(([own]) => own === cup).length > 1;
    return [kinds[cup], isSplit ? 3 : counts[cup], side * x, y];
  });
  const cups = layout.cups.map(
    (x, i): Cup => (extras.includes('mud') ? [kinds[i], side * x, 1] : [kinds[i], side * x]),
  );
  const rocks = (layout.rocks ?? []).map(([[ax, ay], [bx, by]]) => bar(side * ax, ay, side * bx, by));
  const thorns: Spot[] = [];
  const caves: [number, number, number, number][] = [];
  const wind = extras.includes('wind') ? dice.pick([1, -1]) : undefined;
  const taken: Spot[] = pockets.map(([, , x, y]) => [x, y]);
  const freeSpot = (tries = 30): Spot => {
    const [cup, px, py] = dice.pick(layout.pockets);
    const y = dice.between(wind ? windTop + 100 : -140, 260, 20);
    const onWay = side * (px + ((layout.cups[cup] - px) * (py - y)) / (py + 260));
    const x = Math.max(-260, Math.min(260, Math.round(onWay) + dice.between(-40, 40) * (tries < 20 ? 5 : 1)));
    const isFree =
      taken.every(([tx, ty]) => Math.hypot(x - tx, y - ty) > 170) &&
      rocks.every(([[ax, ay], [bx, by]]) => distanceToSegment({ x, y }, { x: ax, y: ay }, { x: bx, y: by }) > 100);
    if (!isFree && tries) return freeSpot(tries - 1);
    if (!isFree) throw new RangeError('No room');
    taken.push([x, y]);
    return [x, y];
  };
  for (const extra of extras) {
    if (extra === 'wind' || extra === 'mud') continue;
    const [x, y] = freeSpot();
    const [dx, dy] = [dice.between(40, 70), dice.between(-20, 20)];
    if (extra === 'rock') rocks.push(bar(x - dx, y - dy, x + dx, y + dy));
    else if (extra === 'thorn') thorns.push([x, y]);
    else if (extra === 'stray') pockets.push([stray, 3, x, y]);
    else {
      caves.push([x, y, 72, 60]);
      thorns.push([x, y - 24]);
    }
  }
  return { pockets, cups, rocks, thorns, caves, wind };
}
