/*
 * Turns a level's recorded solution into a hint that shows the moves as a series of pictures.
 * rescueTip picks a simulation by the kind of level; each one numbers the pieces, replays the
 * moves on its own copy of the layout and leaves the real board as it is. For each move it notes
 * where to touch, which pieces move or fade, and where the rest settle. The steps depend on each
 * other, since each starts from the layout that the one before has left.
 */
import type { Node, Point } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { spotOf } from '../../../kits/replay/spotOf';
import { movingTip } from '../../../kits/tips/movingTip';
import type { Step } from '../../../kits/tips/solutionMarks';
import { deepened, tipPicture } from '../../../kits/tips/tipPicture';
import { EliminateBeadGameLogic } from './beads/EliminateBeadGameLogic';
import { ERBoard } from './boards/ERBoard';
import { groupAt, isUniform, type Kinds, packed, runsOf, type Slot, settled, transposed, without } from './model';
import { floorY, type HeapLevel, type RescueLevel } from './things';
import { rescueWords, slotSpot } from './words';

/**
 * Keeps the moves written as words and drops other entries of the solution; a level without a
 * solution gives an empty list.
 */
const wordsOf = ({ solution = [] }: Solved) => solution.filter((move) => typeof move === 'string');

/**
 * "2,3>2,4" becomes [[2, 3], [2, 4]], and a tap such as "2,3" becomes a list of one slot.
 */
const slotsOf = (move: string) =>
  move.split('>').map((slot): Slot => {
    const [l, c] = slot.split(',').map(Number);
    return [l, c];
  });

/** The taps or swaps in a heap, which lies in each picture as those before have left it. */
function heapTip(level: Node, data: HeapLevel): Node {
  const { scene, clears } = data;
  const board = level.first(ERBoard)!;
  // Cells without a node are holes. They are left out here, so indexOf gives them -1 in the heap
  // below, which the rest of the function reads as empty.
  const cells = board.gridMap.flat().filter(({ gridNode }) => gridNode);
  const role = level.child('role')!;
  /** The numbers of the cells. */
  let heap: Kinds = board.gridMap.map((line) => line.map((cell) => cells.indexOf(cell)));
  const kindsIn = (line: readonly number[]) => line.map((cell) => (cell < 0 ? -1 : cells[cell].gridType));
  const placeOf = ([l, c]: Slot): Point => ({
    x: board.gridMap[0][c].gridPos.x,
    y: board.gridMap[board.currLine - heap.length + l][0].gridPos.y,
  });

  /** Each answers what vanishes. */
  const tap = (slot: Slot): number[] => {
    // Groups of one or two stay, but the heap is settled all the same, so a tap on a lone block
    // can still close holes. The numbers of the cleared cells are read before heap is replaced.
    const group = groupAt(heap.map(kindsIn), slot);
    const cleared = group.length > 2 ? group : [];
    const gone = cleared.map(([l, c]) => heap[l][c]);
    heap = settled(without(heap, cleared));
    return gone;
  };
  const swap = ([a, b]: Slot, [c, d]: Slot): number[] => {
    [heap[a][b], heap[c][d]] = [heap[c][d], heap[a][b]];
    const isGone = (line: readonly number[]) => isUniform(kindsIn(line));
    // Full lines and full columns are both looked up before anything is taken out. Under 'both' a
    // cell may be listed twice, which the Set in the step removes.
    const gone = [
      ...(clears === 'columns' ? [] : heap.filter(isGone).flat()),
      ...(clears === 'lines' ? [] : transposed(heap).filter(isGone).flat()),
    ];
    // Taking the cells out of their lines closes the gaps by itself: later columns move up one
    // index, and a line left empty is dropped.
    heap = heap.map((line) => line.filter((cell) => !gone.includes(cell))).filter((line) => line.length);
    return gone;
  };

  const steps = wordsOf(data).map((move): Step => {
    const slots = slotsOf(move);
    // The touched pieces and their places must be read before swap or tap changes heap, and the
    // fallen ones after it.
    const touched = slots.map(([l, c]) => heap[l][c]);
    const places = slots.map(placeOf);
    const [first, second] = slots;
    const gone = second ? swap(first, second) : tap(first);
    const fallen = heap.flatMap((line, l) =>
      line.flatMap((piece, c) => (piece < 0 ? [] : [{ piece, to: placeOf([l, c]) }])),
    );
    // Whom a tower carries stands on its last column.
    const height = board.blockWidth * heap.filter((line) => line.at(-1)! >= 0).length;
    // For a swap, 1 - indexOf sends each touched piece to the other's place: index 0 goes to
    // places[1], index 1 to places[0]. A piece that was not touched has index -1 and reads
    // places[2], which is undefined, so it gets no new place and just fades. A tapped piece reads
    // places[1], which is missing too.
    return {
      ways: [places.map((place) => spotOf(board.gridNode, place))],
      taps: second ? 0 : 1,
      moves: [...new Set([...touched, ...gone])].map((piece) => ({
        piece,
        to: { ...places[1 - touched.indexOf(piece)], ...(gone.includes(piece) && { opacity: 0 }) },
      })),
      settles: scene === 'tower' ? [...fallen, { piece: cells.length, to: { y: floorY + height } }] : fallen,
    };
  });
  // The role comes after the cells, which is why the tower steps can address it as cells.length.
  return movingTip(level, [...cells.map(({ gridNode }) => gridNode!), role], steps);
}

/** The swaps in a shaft or over a burrow, whose blocks drop into the gaps. */
function digTip(level: Node, data: RescueLevel & Solved): Node {
  const board = level.first(ERBoard)!;
  const cells = board.gridMap.flat();
  const role = board.node.parent!.child('role')!;
  /** The numbers of the cells, from the lowest line. */
  let heap: Kinds = board.gridMap.map((line) => line.map((cell) => cells.indexOf(cell)));
  const steps = wordsOf(data).map((move): Step => {
    const [[a, b], [c, d]] = slotsOf(move);
    const places = [board.gridMap[a][b].gridPos, board.gridMap[c][d].gridPos];
    const touched = [heap[a][b], heap[c][d]];
    // The swap is made first, since the runs are looked for in the layout that it creates.
    [heap[a][b], heap[c][d]] = [heap[c][d], heap[a][b]];
    const runs = runsOf(heap.map((line) => line.map((cell) => (cell < 0 ? -1 : cells[cell].gridType))));
    const gone = runs.map(([l, k]) => heap[l][k]).filter((cell) => cell >= 0);
    const columns = transposed(without(heap, runs));
    heap = transposed(columns.map((column) => packed(column.reverse()).reverse()));
    // The role stands on the third column: its height is that of the board plus one block for each
    // line still filled at index 2. With 4 such lines it ends 4 block widths above the board's
    // origin.
    return {
      ways: [places.map((place) => spotOf(board.gridNode, place))],
      taps: 0,
      moves: [...new Set([...touched, ...gone])].map((piece) => ({
        piece,
        to: { ...places[1 - touched.indexOf(piece)], ...(gone.includes(piece) && { opacity: 0 }) },
      })),
      settles: [
        ...heap.flatMap((line, l) =>
          line.flatMap((piece, k) => (piece < 0 ? [] : [{ piece, to: { ...board.gridMap[l][k].gridPos } }])),
        ),
        {
          piece: cells.length,
          to: { y: board.node.y + board.blockWidth * heap.filter((line) => line[2] >= 0).length },
        },
      ],
    };
  });
  return movingTip(level, [...cells.map(({ gridNode }) => gridNode!), role], steps);
}

/** Three beads of a colour go with each word, and those above them fall. */
function beadTip(level: Node, data: RescueLevel): Node {
  const { beads } = level.first(EliminateBeadGameLogic)!;
  const places = beads.map(({ node: { x, y } }) => ({ x, y }));
  /** The lowest bead in the column of each; they are listed from there upwards. */
  const foot: number[] = [];
  // A bead belongs to the column of the one listed before it if it has nearly the same x and lies
  // higher; otherwise it starts a new column. Beads at (0, 0), (0, 40), (0, 80) and (50, 0) give
  // feet 0, 0, 0, 3.
  for (const [i, { x, y }] of places.entries()) {
    const below = places[i - 1];
    foot.push(below && Math.abs(x - below.x) < 1 && y > below.y ? foot[i - 1] : i);
  }
  const left = new Set(beads.keys());
  // A bead lies as many places above its foot as there are beads left below it in its column. Once
  // bead 0 of that example is gone, bead 2 takes the place that bead 1 had at first.
  const placeOf = (bead: number) =>
    places[foot[bead] + [...left].filter((one) => one < bead && foot[one] === foot[bead]).length];
  const steps = wordsOf(data).map((move): Step => {
    // The set keeps its beads in list order, so the first three left of the colour are taken, as
    // in spotsOf.
    const three = [...left].filter((bead) => beads[bead].id === Number(move.slice(1))).slice(0, 3);
    // The spots have to be worked out before the deletion, because placeOf counts the beads that
    // are still left.
    const way = three.map((bead) => spotOf(beads[bead].node.parent!, placeOf(bead)));
    for (const bead of three) left.delete(bead);
    return {
      ways: [way],
      taps: 3,
      moves: three.map((piece) => ({ piece, to: { opacity: 0 } })),
      settles: [...left].map((piece) => ({ piece, to: placeOf(piece) })),
    };
  });
  return movingTip(
    level,
    beads.map(({ node }) => node),
    steps,
  );
}

export function rescueTip(level: Node, data: RescueLevel & Solved): Node {
  // Only heap levels have a clears field. The bead test must come before the general case too,
  // since words like "b1" hold no slots that digTip could read.
  if ('clears' in data) return heapTip(level, data);
  if (data.scene === 'beads') return beadTip(level, data);
  // A solution without words has no moves to replay on a board, so it is drawn as it stands.
  if (!wordsOf(data).length) return tipPicture(level, data.solution ?? [], rescueWords);
  const tip = digTip(level, data);
  // One digs down a shaft to where the screen shows nothing yet.
  return data.scene === 'shaft' ? deepened(tip, level, slotSpot(level.first(ERBoard)!, [0, 0])[1] - 80) : tip;
}
