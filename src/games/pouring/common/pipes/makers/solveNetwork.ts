import type { Dice } from '../../../../../kits/makers/Dice';
import type { Solution } from '../../../../../kits/replay/solution';
import { type GroupData, type PortData, wordOf } from '../boards';
import { Bench, restOf } from './Bench';

/** Without a mouth the head is only pulled out. */
type Plug = readonly [head: PortData, mouth?: PortData];

/** Long enough for any liquid to arrive in one step. */
const leap = 60;
/** A tub fills before its animal is judged. */
const fillSeconds = 0.8;

export const apart = (a: PortData, b: PortData): number => Math.hypot(a.at[0] - b.at[0], a.at[1] - b.at[1]);

/** The mouths of other groups on a head's side, nearest first. */
export const mouthsBefore = (head: PortData, groups: readonly GroupData[]): PortData[] =>
  groups
    .flatMap(({ ports }) => (ports.includes(head) ? [] : ports))
    .filter(({ is, at }) => is === 'mouth' && head.is === 'head' && head.facing * (at[1] - head.at[1]) > 0)
    .sort((a, b) => apart(head, a) - apart(head, b));

const plugsOf = (groups: readonly GroupData[]): Plug[] =>
  groups
    .flatMap(({ ports }) => ports)
    .flatMap((head) =>
      head.is === 'head'
        ? mouthsBefore(head, groups).flatMap((mouth): Plug[] =>
            apart(head, mouth) <= head.reach ? [[head, mouth]] : [],
          )
        : [],
    );

function played(groups: readonly GroupData[], moves: readonly Plug[]): Bench {
  const bench = new Bench(groups);
  bench.settle(leap);
  for (const move of moves) {
    bench.move(...move);
    bench.settle(leap);
  }
  return bench;
}

/** Serves one receiver after the other, each by the fewest moves; what is served stays so, hence no way back is needed. */
export function solveNetwork(groups: readonly GroupData[]): Plug[] | undefined {
  const plugs = plugsOf(groups);
  const groupOf = (port?: PortData) => groups.findIndex(({ ports }) => ports.includes(port!));
  const follows = (a: Plug, b: Plug) =>
    a.some((x) => b.some((y) => groupOf(x) === groupOf(y) && x!.at[1] !== y!.at[1]));
  const routes = [
    ...plugs.map((plug) => [plug]),
    ...plugs.flatMap((a) => plugs.filter((b) => a[0] !== b[0] && a[1] !== b[1] && follows(a, b)).map((b) => [a, b])),
  ];
  const moves: Plug[] = [];
  for (;;) {
    const now = played(groups, moves);
    if (now.isWon) return moves;
    const tries = routes.flatMap((route) => {
      const fresh = route.filter(([head, mouth]) => now.plugs.get(head) !== mouth);
      const others = [...now.plugs].filter(
        ([head, mouth]) => !route.some((plug) => plug[0] === head && plug[1] === mouth),
      );
      const inTheWay = others.filter(([, mouth]) => fresh.some((plug) => plug[1] === mouth));
      return [inTheWay, others].map((out) => [...out.map(([head]): Plug => [head]), ...fresh]);
    });
    const next = tries
      .sort((a, b) => a.length - b.length)
      .find((more) => {
        const then = played(groups, [...moves, ...more]);
        return !then.isLost && then.received.size > now.received.size;
      });
    if (!next) return undefined;
    moves.push(...next);
  }
}

/** Whether plugging every head into the nearest free mouth wins. */
export function nearestWins(groups: readonly GroupData[]): boolean {
  const moves: Plug[] = [];
  for (const plug of plugsOf(groups).sort((a, b) => apart(a[0], a[1]!) - apart(b[0], b[1]!)))
    if (!moves.some(([head, mouth]) => head === plug[0] || mouth === plug[1])) moves.push(plug);
  return played(groups, moves).isWon;
}

/** The share of blind games that are won. */
export function blindWins(groups: readonly GroupData[], dice: Dice, games = 24): number {
  const plugs = plugsOf(groups);
  let wins = 0;
  for (let game = 0; game < games; game++) {
    const bench = played(groups, []);
    for (let move = 0; move < 24 && !bench.isLost && !bench.isWon; move++) {
      const [head, mouth] = dice.pick(plugs);
      bench.move(head, [...bench.plugs.values()].includes(mouth!) ? undefined : mouth);
      bench.settle(leap);
    }
    if (bench.isWon) wins++;
  }
  return wins / games;
}

/** The moves as touches, with the time that the liquid takes after each. */
export function touchesOf(groups: readonly GroupData[], moves: readonly Plug[]): Solution {
  const bench = new Bench(groups);
  const wait = (seconds: number) => (seconds > 0 ? [{ wait: Math.ceil(10 * seconds) / 10 }] : []);
  return [
    ...wait(bench.settle()),
    ...moves.flatMap(([head, mouth]) => {
      const from = bench.plugs.get(head)?.at ?? restOf(head);
      const served = bench.received.size;
      bench.move(head, mouth);
      const seconds = bench.settle() + (bench.received.size > served ? fillSeconds : 0);
      return [wordOf(mouth ? [from, mouth.at] : [from]), ...wait(bench.isWon ? 0 : seconds)];
    }),
  ];
}
