import { seeded, seedOf } from '../../../engine/random';
import { type Direction, steps } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { DMBlockType, fighterOf, gainOf } from './DMDef';

/**
 * `extras` stand beside the way: "#" rocks, "0" withered grass, "b" a rich bait, "C" a cow too big to be worth it. On
 * the way, "." is bare ground and "c" a cow that has to be beaten. With "=" a wolf is as strong as the sheep one step
 * before it can be beaten; with "!" the way takes in every cell.
 */
type Chapter = [idea: string, levels: number, columns: number, lines: number, wolves: number, extras: string];

const chapters: Chapter[] = [
  ['eat first, fight then', 2, 3, 3, 1, ''],
  ['small wolves feed the fight with big ones', 4, 3, 3, 2, ''],
  ['equal is not enough', 5, 3, 4, 2, '='],
  ['rocks make dead ends', 3, 3, 4, 2, '#'],
  ['rocks make dead ends', 6, 4, 4, 3, '##='],
  ['bare ground is a bridge, once', 8, 4, 4, 3, '...#'],
  ['cows are food too, if they are weaker', 3, 4, 4, 2, 'cc'],
  ['cows are food too, if they are weaker', 6, 4, 5, 3, 'ccC#'],
  ['withered grass is a wall', 8, 4, 5, 4, '000='],
  ['the richest bite is a trap', 9, 4, 5, 4, 'bb#'],
  ['every bite counts', 8, 4, 5, 3, '!##'],
  ['a pack on bare ground', 8, 5, 5, 5, '....##0'],
  ['baits among cows', 7, 5, 5, 4, 'bbccC##'],
  ['every bite counts, among cows', 5, 5, 5, 4, '!cc##0'],
  ['the whole valley', 8, 5, 6, 6, 'bc..###00='],
];

type Neighbours = { to: number; direction: Direction }[][];

function neighboursOf(layout: CellLayout): Neighbours {
  return layout.cells.map(({ x, y }) =>
    Object.entries(steps).flatMap(([direction, step]) => {
      const cell = { x: x + step.x, y: y + step.y };
      return layout.has(cell) ? { to: layout.indexOf(cell), direction: direction as Direction } : [];
    }),
  );
}

function wander(dice: Dice, near: Neighbours, length: number): number[] {
  return drawUntil({ cells: near.length, length }, 100_000, () => {
    const way = [dice.between(0, near.length - 1, 1)];
    while (way.length < length) {
      const open = near[way[way.length - 1]].filter(({ to }) => !way.includes(to));
      if (!open.length) break;
      way.push(dice.pick(open).to);
    }
    return way.length === length ? way : undefined;
  });
}

/** Lays the way first, and sets the numbers along it so that it only just works. */
function draft(dice: Dice, near: Neighbours, wolves: number, extras: string) {
  const aside = [...extras].filter((sign) => '#0bC'.includes(sign));
  const spare = extras.includes('!') ? 0 : dice.between(1, Math.ceil(near.length / 5), 1) + (wolves === 1 ? 3 : 0);
  const way = wander(dice, near, near.length - aside.length - spare);
  const special = [...'w'.repeat(wolves - 1), ...[...extras].filter((sign) => '.c'.includes(sign))];
  const signs = ['g', ...dice.mix([...special, ...'g'.repeat(Math.max(0, way.length - 3 - special.length))]), 'w'];
  let hp = dice.between(2, 6, 1);
  let bite = 0;
  const cells = near.map(() => '');
  cells[way[0]] = `S${hp}`;
  for (const [i, sign] of signs.entries()) {
    const isTight = i === signs.length - 1 || (hp < 60 && dice.chance(0.75));
    const close = extras.includes('=') && bite ? hp - bite : hp - dice.between(1, extras.includes('!') ? 1 : 2, 1);
    const foe = isTight ? close : dice.between(Math.ceil(hp / 4), Math.ceil(hp / 2), 1);
    bite = sign === '.' ? 0 : sign === 'g' ? dice.between(1, near.length > 12 ? 9 : 5, 1) : Math.max(1, foe);
    cells[way[i + 1]] = sign === '.' ? sign : sign + bite;
    hp += bite;
  }
  const looks: Record<string, () => string> = {
    '#': () => '#',
    0: () => 'g0',
    b: () => `g${dice.between(12, 25, 1)}`,
    C: () => `c${dice.between(Math.ceil(hp / 2), hp, 1)}`,
  };
  for (const i of dice.mix([...cells.keys()].filter((i) => !cells[i])))
    cells[i] = looks[aside.pop() ?? '']?.() ?? `g${dice.between(1, 4, 1)}`;
  return { cells, way };
}

/**
 * Tries all ways: how many win, the chance of a blind player and of one who steps into no dead end that shows, and
 * whether the biggest bite each time wins.
 */
function measure(cells: string[], near: Neighbours, start: number) {
  const foes = cells.map(fighterOf);
  const shut = cells.map((cell) => cell === '#');
  const found = { ways: 0, chance: 0, plain: 0, greedy: false, visits: 0 };
  const openFrom = (at: number, hp: number) =>
    near[at].filter(({ to }) => !shut[to] && (!foes[to] || gainOf({ type: DMBlockType.食草, hp }, foes[to])));
  const visit = (at: number, hp: number, wolves: number, chance: number, plain: number, greedy: boolean) => {
    if (++found.visits > 40000) return;
    if (!wolves) {
      found.ways++;
      found.chance += chance;
      found.plain += plain;
      found.greedy ||= greedy;
      return;
    }
    const open = openFrom(at, hp).map(({ to }) => ({ to, gain: foes[to]?.hp ?? 0 }));
    const most = Math.max(...open.map(({ gain }) => gain));
    const leftAfter = (to: number) => wolves - Number(foes[to]?.type === DMBlockType.食肉);
    shut[at] = true;
    const good = open.filter(({ to, gain }) => !leftAfter(to) || openFrom(to, hp + gain).length);
    for (const step of open) {
      const { to, gain } = step;
      const isPlain = good.includes(step);
      visit(
        to,
        hp + gain,
        leftAfter(to),
        chance / open.length,
        isPlain ? plain / good.length : 0,
        greedy && gain === most,
      );
    }
    shut[at] = false;
  };
  visit(start, foes[start]!.hp, cells.filter((cell) => cell[0] === 'w').length, 1, 1, true);
  return found;
}

/** From this level on a plain player hardly wins. */
const halfEasy = 9;

export function make() {
  const plans = chapters.flatMap((chapter) => Array.from({ length: chapter[1] }, (_, nth) => ({ chapter, nth })));
  const levels = plans.map(({ chapter: [idea, , columns, lines, wolves, extras], nth }, i) => {
    const dice = new Dice(seeded(seedOf('digitalMerger', i)));
    const near = neighboursOf(new CellLayout(lines, columns, 1));
    // Hardness is in halvings of a blind player's chance; it dips where a chapter begins.
    const aim = i < 2 ? 0.6 + i : 2.4 + i / 9.5 + 0.25 * (nth - 2);
    // After the first two come a few that are half easy: the share of plain players who win.
    const luck = i < 2 || i >= halfEasy ? undefined : 0.68 - 0.05 * (i - 2);
    const boards = Array.from({ length: 30 }, () =>
      drawUntil({ idea, level: i + 1 }, 100_000, () => {
        const { cells, way } = draft(dice, near, wolves, extras);
        const { ways, chance, plain, greedy, visits } = measure(cells, near, way[0]);
        const isPuzzle = i < 2 || (!greedy && (luck || chance < 0.2) && ways <= 12);
        if (!ways || !isPuzzle || visits > 40000 || cells.some((cell) => cell.length > 4)) return undefined;
        return { cells, way, ways, miss: luck ? Math.abs(plain - luck) : Math.abs(-Math.log2(chance) - aim) };
      }),
    );
    const [{ cells, way, ways }] = boards.sort((a, b) => a.miss - b.miss);
    const rows = Array.from({ length: lines }, (_, y) => cells.slice(y * columns, (y + 1) * columns).join(' '));
    const solution = way.slice(1).map((cell, step) => near[way[step]].find(({ to }) => to === cell)!.direction);
    return [38001 + i, { idea, rows, ways, solution }];
  });
  return Object.fromEntries(levels);
}
