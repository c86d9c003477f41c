import type { Dice } from '../../../kits/makers/Dice';
import { carelessPaths } from '../../../kits/makers/fullPath';

function linksOf(cells: readonly number[], columns: number): number[][] {
  const steps = (a: number, b: number) =>
    Math.abs((a % columns) - (b % columns)) + Math.abs(Math.floor(a / columns) - Math.floor(b / columns));
  return cells.map((a) => cells.flatMap((b, i) => (steps(a, b) === 1 ? [i] : [])));
}

/** A walk that turns its end about whenever it is stuck, until it is long enough. */
function walk(dice: Dice, links: readonly number[][], length: number): number[] {
  let path = [dice.between(0, links.length - 1, 1)];
  for (let turns = 0; path.length < length && turns < 400; turns++) {
    const next = dice.pick(links[path.at(-1)!]);
    const met = path.indexOf(next);
    if (met < 0) path.push(next);
    else path = [...path.slice(0, met + 1), ...path.slice(met + 1).reverse()];
    if (dice.chance(0.2)) path.reverse();
  }
  return path;
}

/** The steps of a path that alone join what lies before them to what lies after. */
const bridgesOf = (links: readonly number[][]) =>
  [...links.keys()].filter(
    (step) =>
      step > 3 && step < links.length - 4 && links.slice(0, step).every((near) => near.every((to) => to <= step)),
  );

/** A frozen sprout in the only passage, or two sprouts at which alone a path can begin and end. */
export type GridTwist = 'ice' | 'dead ends';

/** Beds with a path over all their sprouts, those first that a careless player loses most often. */
export function gridDrafts(dice: Dice, rows: number, columns: number, stones: number, twist?: GridTwist) {
  const all = Array.from({ length: rows * columns }, (_, cell) => cell);
  const grid = linksOf(all, columns);
  const drafts: { path: number[]; rows: string[]; ease: number }[] = [];
  for (let tries = 0; tries < 20000 && drafts.length < 400; tries++) {
    const path = walk(dice, grid, all.length - stones);
    const links = linksOf(path, columns);
    const ice = twist === 'ice' ? path[dice.pick(bridgesOf(links))] : -1;
    if (path.length < all.length - stones || ice === undefined) continue;
    // None of them lies in the first corner, where many begin without a thought.
    const deadEnds = path.filter((_, i) => links[i].length === 1);
    if (twist === 'dead ends' && (deadEnds.length < 2 || deadEnds.includes(Math.min(...path)))) continue;
    const marks = all.map((cell) => (cell === ice ? '?' : path.includes(cell) ? 'o' : '.')).join('');
    const wins =
      carelessPaths({ links, start: 0 }, dice.random, 60) +
      carelessPaths({ links, start: path.length - 1 }, dice.random, 60);
    // Open ground leaves many ways; it is the stones inside a bed that make one think.
    const open = links.filter((near) => near.length === 4).length;
    drafts.push({ path, rows: marks.match(new RegExp(`.{${columns}}`, 'g'))!, ease: wins + 3 * open });
  }
  return drafts.sort((a, b) => a.ease - b.ease);
}
