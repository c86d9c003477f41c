/*
 * Draws a level's solution as numbered strips, one for each crossing, with an arrow and the
 * passengers aboard. The moves are first replayed to learn who sits in the boat at each 'go'; the
 * strips are then laid out in two columns and shrunk until all rows fit the room.
 */
import { glyph } from '../../../../art/drawing/glyphs';
import { tint, tone } from '../../../../art/drawing/palette';
import { drawing, rect } from '../../../../art/drawing/shapes';
import { label, type Node, node, pictureNode } from '../../../../engine';
import { asWay } from '../../../../kits/tips/tipPicture';
import { lookNode } from './looks';
import { RCSpace, type RiverLevel } from './RCDef';

const room = { width: 550, height: 736 };
const strip = (width: number, height: number, colour: string) =>
  drawing(
    `quiz crossing ${width} ${height} ${colour}`,
    [0, 0, width, height],
    () => rect(0, 0, width, height, 20, colour),
    0,
  );

/** Who is aboard at each departure. */
export function crossingsOf(solution: readonly string[]): number[][] {
  // The set lives on from one crossing to the next, so whoever isn't taken off is listed again at
  // the next departure.
  const aboard = new Set<number>();
  return solution.flatMap((move) => {
    if (move[0] === '+') aboard.add(Number(move.slice(1)));
    if (move[0] === '-') aboard.delete(Number(move.slice(1)));
    return move === 'go' ? [[...aboard].sort((a, b) => a - b)] : [];
  });
}

/** The answer as a list of crossings: the ways there on the left, the ways back on the right, a lone one large. */
export function crossingsTip(_level: Node, level: RiverLevel): Node {
  const crossings = crossingsOf(level.solution);
  const lines = Math.ceil(crossings.length / 2);
  // Seven crossings make 4 lines, capped at 150 each; eleven make 6 lines of 122.
  const high = Math.min(150, Math.floor(room.height / lines));
  const wide = room.width / 2 - 6;
  // At full height the cap for the seats decides; at 122 the height allows 0.73, which shrinks
  // only the figures of boats with one or two seats.
  const scale = Math.min(level.seats > 2 ? 0.58 : 0.78, (high - 16) / 145);
  const isLone = crossings.length === 1;
  const rows = crossings.map((ids, i) => {
    const isBack = i % 2 === 1;
    // Ways there point up unless the level starts at 右; ways back point the other way.
    const isUp = isBack === (level.from === RCSpace.右);
    // The rows are centred on half the room's height: a single line of 150 lies at 443 - 75 = 368.
    const place = {
      x: isLone ? 0 : (isBack ? 1 : -1) * (wide / 2 + 6),
      y: (room.height + lines * high) / 2 - (Math.floor(i / 2) + 0.5) * high,
      scale: isLone ? 1.8 : 1,
    };
    return pictureNode('crossing', strip(wide, high - 8, isBack ? tint.peach : tint.sky), place, [
      node('number', { x: -104, y: 20 }, [label(`${i + 1}`, 34)]),
      pictureNode('way', glyph(isUp ? 'up' : 'down', 36, isBack ? tone.orange.lip : tone.sky.lip), { x: -104, y: -18 }),
      ids.map((id, seat) =>
        lookNode(level, level.passengers[id], {
          x: 26 + (seat - (ids.length - 1) / 2) * 116 * scale,
          y: -70 * scale,
          scale,
        }),
      ),
    ]);
  });
  const tip = node('tip', {}, rows);
  return isLone ? tip : asWay(tip);
}
