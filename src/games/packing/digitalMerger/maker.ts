import { seeded, seedOf } from '../../../engine/random';
import { type Cell, type Direction, steps } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { DMBlockType, fighterOf, gainOf } from './DMDef';

/**
 * `ground` has a row of cells after the other: "#" rocks, "0" withered grass, "w" where a wolf stands. `extras` come
 * anywhere beside the way: "#" rocks, "0" withered grass, "b" a rich bait, "C" a cow too big to be worth it. On the way,
 * "." is bare ground and "c" a cow that has to be beaten. With "=" a wolf is as strong as the sheep one step before it
 * can be beaten; with "!" the way takes in every cell.
 */
type Chapter = [idea: string, levels: number, ground: string, wolves: number, extras: string];

const meadow = (columns: number, lines: number) => Array(lines).fill('.'.repeat(columns)).join(' ');

const chapters: Chapter[] = [
  // Each idea by itself,
  ['eat first, fight then', 1, meadow(3, 3), 1, ''],
  ['small wolves feed the fight with big ones', 1, meadow(3, 3), 2, ''],
  ['rocks make dead ends', 1, '... #.. ..# ...', 2, ''],
  ['cows are food too, if they are weaker', 1, meadow(3, 4), 2, 'cc'],
  ['equal is not enough', 1, meadow(3, 4), 2, '='],
  ['bare ground is a bridge, once', 1, meadow(4, 4), 2, '...'],
  ['withered grass is a wall', 1, '.... .0.. ..0. ....', 2, ''],
  ['a herd of cows among rocks', 1, meadow(4, 4), 2, 'cccC##'],
  ['the richest bite is a trap', 1, meadow(4, 4), 2, 'bb'],
  ['a pack on bare ground', 1, meadow(4, 4), 5, '....'],
  ['every bite counts', 1, meadow(3, 4), 2, '!#'],
  // then in many ways, with a new ground now and then.
  ['rocks make dead ends', 5, meadow(4, 4), 3, '##='],
  ['one gate parts two meadows', 6, '.... .... #.## .... ....', 3, ''],
  ['bare ground is a bridge, once', 6, meadow(4, 4), 3, '...#'],
  ['cows are food too, if they are weaker', 5, meadow(4, 5), 3, 'ccC#'],
  ['a wolf stands in the gate', 6, '.... .... ##w# .... ....', 4, 'c'],
  ['withered grass is a wall', 6, meadow(4, 5), 4, '000='],
  ['the richest bite is a trap', 6, meadow(4, 5), 4, 'bb#'],
  ['out by one gate, back by the other', 7, '..... ..... .###. ..... .....', 4, ''],
  ['every bite counts', 6, meadow(4, 5), 3, '!##'],
  ['a pack on bare ground', 6, meadow(5, 5), 5, '....##0'],
  ['three meadows in a row', 6, '.... .... .### .... ###. .... ....', 5, 'c'],
  ['every bite counts, among cows', 5, meadow(5, 5), 5, '!cc##0'],
  ['baits among cows', 3, meadow(5, 5), 4, 'bbccC##'],
  ['the whole valley', 6, meadow(5, 6), 6, 'bc..###00='],
];

type Neighbours = { to: number; direction: Direction }[][];

/** Rocks and withered grass are nobody's neighbours, and have none. */
function neighboursOf(ground: string): Neighbours {
  const rows = ground.split(' ');
  const layout = new CellLayout(rows.length, rows[0].length, 1);
  const isOpen = ({ x, y }: Cell) => layout.has({ x, y }) && !'#0'.includes(rows[x][y]);
  return layout.cells.map((from) =>
    Object.entries(steps).flatMap(([direction, step]) => {
      const to = { x: from.x + step.x, y: from.y + step.y };
      return isOpen(from) && isOpen(to) ? { to: layout.indexOf(to), direction: direction as Direction } : [];
    }),
  );
}

function wander(dice: Dice, near: Neighbours, length: number): number[] {
  return drawUntil({ cells: near.length, length }, 100_000, () => {
    const way = [dice.pick([...near.keys()].filter((i) => near[i].length))];
    while (way.length < length) {
      const openFrom = (at: number) => near[at].filter(({ to }) => !way.includes(to));
      const open = openFrom(way[way.length - 1]);
      if (!open.length) break;
      // Corners are taken along, or else a way through a gate would hardly ever take in most of two meadows.
      const narrow = open.filter(({ to }) => openFrom(to).length === 1);
      way.push(dice.pick(narrow.length && dice.chance(0.6) ? narrow : open).to);
    }
    return way.length === length ? way : undefined;
  });
}

/** Lays the way first, and sets the numbers along it so that it only just works. */
function draft(dice: Dice, ground: string, near: Neighbours, wolves: number, extras: string) {
  const room = near.filter(({ length }) => length).length;
  const aside = [...extras].filter((sign) => '#0bC'.includes(sign));
  const spare = extras.includes('!') ? 0 : dice.between(1, Math.ceil(room / 5), 1) + (wolves === 1 ? 3 : 0);
  const way = wander(dice, near, room - aside.length - spare);
  const special = [...'w'.repeat(wolves - 1), ...[...extras].filter((sign) => '.c'.includes(sign))];
  const signs = ['g', ...dice.mix([...special, ...'g'.repeat(Math.max(0, way.length - 3 - special.length))]), 'w'];
  let hp = dice.between(2, 6, 1);
  let bite = 0;
  const cells = [...ground.replaceAll(' ', '')].map((sign) => ({ '#': '#', 0: 'g0' })[sign] ?? '');
  cells[way[0]] = `S${hp}`;
  for (const [i, sign] of signs.entries()) {
    const isTight = i === signs.length - 1 || (hp < 60 && dice.chance(0.75));
    const close = extras.includes('=') && bite ? hp - bite : hp - dice.between(1, extras.includes('!') ? 1 : 2, 1);
    const foe = isTight ? close : dice.between(Math.ceil(hp / 4), Math.ceil(hp / 2), 1);
    bite = sign === '.' ? 0 : sign === 'g' ? dice.between(1, room > 12 ? 9 : 5, 1) : Math.max(1, foe);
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

const without = (cells: string[], sign: string) => cells.map((cell) => (cell[0] === sign ? '#' : cell));

/** So many levels show one idea each. */
const lessons = 11;

/** The main line introduces the game with this board: a hand shows the gesture there, too. */
const mainLineFirst = 38003;

export function make() {
  const plans = chapters.flatMap((chapter) => Array.from({ length: chapter[1] }, (_, nth) => ({ chapter, nth })));
  const levels = plans.map(({ chapter: [idea, , ground, wolves, extras], nth }, i) => {
    const dice = new Dice(seeded(seedOf('digitalMerger', i)));
    const near = neighboursOf(ground);
    // Grounds that rocks part are crossed by all their gates.
    const gates = ground
      .split(' ')
      .flatMap((row, y) =>
        row.includes('##')
          ? [...row].flatMap((sign, x) => (sign === '#' ? [] : { cell: y * row.length + x, sign }))
          : [],
      );
    // Hardness is in halvings of a blind player's chance; it dips where a chapter begins.
    const aim = i < 2 ? 0.6 + i : 2.4 + i / 9.5 + 0.25 * (nth - 2);
    // The other lessons are half easy: the share of plain players who win.
    const luck = i < 2 || i >= lessons ? undefined : 0.68 - 0.03 * (i - 2);
    const boards = Array.from({ length: 30 }, () =>
      drawUntil({ idea, level: i + 1 }, 100_000, () => {
        const { cells, way } = draft(dice, ground, near, wolves, extras);
        if (!gates.every(({ cell, sign }) => way.includes(cell) && (sign === '.' || cells[cell][0] === sign)))
          return undefined;
        // What a lesson shows is needed.
        const isIdle = (sign: string) => extras.includes(sign) && measure(without(cells, sign), near, way[0]).ways;
        if (i < lessons && (isIdle('.') || isIdle('c'))) return undefined;
        const { ways, chance, plain, greedy, visits } = measure(cells, near, way[0]);
        const isPuzzle = i < 2 || (!greedy && (luck ? extras.includes('!') || ways > 2 : chance < 0.2 && ways <= 12));
        if (!ways || !isPuzzle || visits > 40000 || cells.some((cell) => cell.length > 4)) return undefined;
        return { cells, way, ways, miss: luck ? Math.abs(plain - luck) : Math.abs(-Math.log2(chance) - aim) };
      }),
    );
    const [{ cells, way, ways }] = boards.sort((a, b) => a.miss - b.miss);
    const rows = ground.split(' ').map(({ length }, y) => cells.slice(y * length, (y + 1) * length).join(' '));
    const solution = way.slice(1).map((cell, step) => near[way[step]].find(({ to }) => to === cell)!.direction);
    return [38001 + i, { idea, rows, ways, teaches: 38001 + i === mainLineFirst || undefined, solution }];
  });
  return Object.fromEntries(levels);
}
