import type { Random } from '../../../../engine/random';
import { type PlainPlay, plainWins } from '../../../../kits/makers/plainPlay';
import { afterStroke, type Being, type Board, isFree, pieceOf, type Stroke, strokesAlong } from '../board';

interface Position {
  board: Board;
  cuts: number;
}

/** How far, in radians, a line between two people may be off the right angle, and where it runs between them. */
const turns = [-0.7, -0.35, 0, 0.35, 0.7];
const shares = [0.35, 0.5, 0.65];

function linesBetween({ at: a }: Being, { at: b }: Being): Stroke[] {
  // One aims between the figures, not between their feet.
  const high = 44;
  const across = Math.atan2(b.y - a.y, b.x - a.x) + Math.PI / 2;
  return shares.flatMap((share) => {
    const middle = { x: a.x + share * (b.x - a.x), y: a.y + high + share * (b.y - a.y) };
    return turns.map((turn): Stroke => {
      const angle = across + turn;
      return [middle, { x: middle.x + 100 * Math.cos(angle), y: middle.y + 100 * Math.sin(angle) }];
    });
  });
}

/** Whether one looks at two people who may not stay together. */
const isQuarrel = ({ alone }: Board, a: Being, b: Being) => alone || a.captor !== b.captor;

const game: PlainPlay<Position> = {
  *next({ board, cuts }) {
    if (!cuts) return;
    const { beings } = board;
    for (const [i, a] of beings.entries())
      for (const b of beings.slice(i + 1)) {
        if (!isQuarrel(board, a, b) || pieceOf(board, a) !== pieceOf(board, b)) continue;
        for (const line of linesBetween(a, b))
          for (const stroke of strokesAlong(board, ...line)) {
            const after = afterStroke(board, stroke);
            if (!after.beings.includes(a) || !after.beings.includes(b) || pieceOf(after, a) !== pieceOf(after, b))
              yield { board: after, cuts: cuts - 1 };
          }
      }
  },
  isWon: ({ board }) => isFree(board),
  key: ({ board, cuts }) =>
    `${cuts} ${board.beings.map((being) => `${being.at.x},${being.at.y}:${pieceOf(board, being)}`).join(' ')}`,
};

const players = 100;

/** The share of players who win by drawing lines between somebody and the nearest to be parted from, whichever they are. */
export const plainShare = (board: Board, cuts: number, random: Random): number =>
  plainWins(game, { board, cuts }, random, players) / players;
