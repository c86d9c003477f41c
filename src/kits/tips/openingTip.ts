import type { Node } from '../../engine';
import type { Solution, Spot } from '../replay/solution';
import { tipPicture } from './tipPicture';

const most = 4;
/** Between two arrows, so that those of the same holders lie above each other. */
const pitch = 54;

/** Two taps, of which the second names the aim, are one arrow. */
function arrowOf(touches: Solution, i: number): Solution {
  const taps = touches.flatMap((touch) => (typeof touch === 'object' && 'tap' in touch ? [touch.tap] : []));
  if (taps.length !== 2) return touches;
  return [{ drag: taps.map(([x, y]): Spot => [x, y + pitch * ((most - 1) / 2 - i)]) }];
}

/**
 * The first moves from holder to holder, in a game whose words are "3>5", or "3.2>5" for what hangs at a place there.
 * Such a place is known only as long as nothing has come to it.
 */
export function openingTip(level: Node, solution: Solution, words: (move: string) => Solution): Node {
  const changed = new Set<string>();
  const opening: Solution[number][] = [];
  let moves = 0;
  for (const move of solution) {
    const [, from, place, to] = (typeof move === 'string' && /^(\d+)(\.\d+)?>(\d+)$/.exec(move)) || [];
    if (!from) continue;
    if (moves === most || (place && changed.has(from))) break;
    changed.add(to);
    opening.push(...arrowOf(words(move as string), moves++));
  }
  return tipPicture(level, opening);
}
