import { boxSize, PackingGrid, type Piece } from './PackingGrid';
import { quickChoice } from './quickPlayer';

/** A tray as it may come to stand. */
interface Outlook {
  columns: readonly (readonly Piece[])[];
  /** Pieces that no box has taken yet. */
  waiting: readonly Piece[];
  /** Places left in the box. */
  room: number;
  /** What is taken first on the way there. */
  first?: Piece;
}

/** One more that isn't wanted would lose. */
const mostWaiting = 4;
/** So many ways to fill the first box are followed on to the second one. */
const mostFollowed = 24;

/** What a player taps who sees the grid and two boxes, and thinks through how to fill both. */
export function thoughtfulChoice(grid: PackingGrid): Piece | undefined {
  const { boxes, curBoxIndex, curInBoxNum, wanted } = grid;
  const trial = new PackingGrid(grid.lines, grid.columns.length, { boxes: [], pieces: [] });
  const tappableIn = ({ columns }: Outlook): Piece[] => {
    for (const [i, column] of columns.entries()) trial.columns[i] = [...column];
    return trial.tappable;
  };
  /** A wanted piece costs nothing, so there is a choice only among more than get in. */
  const choiceIn = (outlook: Outlook, kind: number): Piece[] => {
    const free = tappableIn(outlook);
    const fitting = free.filter((piece) => piece.kind === kind);
    if (fitting.length) return fitting.length > outlook.room ? fitting : fitting.slice(0, 1);
    return outlook.waiting.length < mostWaiting ? free : [];
  };

  /** All trays on which a box of this kind has just been filled, those with the fewest waiting pieces first. */
  const filled = (starts: readonly Outlook[], kind: number): Outlook[] => {
    const found: Outlook[] = [];
    const seen = new Set<string>();
    const open = starts.map((start) => letIn(start, kind));
    for (let outlook = open.pop(); outlook; outlook = open.pop()) {
      if (!outlook.room) found.push(outlook);
      else
        for (const piece of choiceIn(outlook, kind)) {
          const after = without(outlook, piece, piece.kind === kind);
          const look = lookOf(after);
          if (!seen.has(look)) open.push(after);
          seen.add(look);
        }
    }
    return found.sort((a, b) => a.waiting.length - b.waiting.length);
  };

  const now = { columns: grid.columns, waiting: grid.slots.pieces, room: boxSize - curInBoxNum };
  const sure = choiceIn(now, wanted);
  if (sure.length === 1) return sure[0];
  const soon = filled([now], wanted);
  const next = boxes[curBoxIndex + 1];
  const starts = soon.slice(0, mostFollowed).map((outlook) => ({ ...outlook, room: boxSize }));
  const worth = (outlook: Outlook) => tappableIn(outlook).length - 3 * outlook.waiting.length;
  const [best = soon[0]] = (next ? filled(starts, next) : []).sort((a, b) => worth(b) - worth(a));
  return best?.first ?? quickChoice(grid);
}

/** Those who wait for this box get in at once. */
function letIn(outlook: Outlook, wanted: number): Outlook {
  const fitting = outlook.waiting.filter(({ kind }) => kind === wanted).slice(0, outlook.room);
  const waiting = outlook.waiting.filter((piece) => !fitting.includes(piece));
  return { ...outlook, waiting, room: outlook.room - fitting.length };
}

const without = ({ columns, waiting, room, first }: Outlook, piece: Piece, isWanted: boolean): Outlook => ({
  columns: columns.map((column) => (column.includes(piece) ? column.filter((one) => one !== piece) : column)),
  waiting: isWanted ? waiting : [...waiting, piece],
  room: room - Number(isWanted),
  first: first ?? piece,
});

/** Equal for trays that are as good as each other: what is gone from them is in boxes or waits. */
const lookOf = ({ columns }: Outlook): string =>
  columns.map((column) => String.fromCharCode(...column.map(({ kind }) => 64 + kind))).join(' ');
