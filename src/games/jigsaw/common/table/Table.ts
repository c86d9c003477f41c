import { groundPicture, landscape } from '../../../../art/scenery/beyond';
import type { Ground } from '../../../../art/scenery/seasons';
import type { WorldName } from '../../../../art/scenery/worlds';
import { Component, component, type Node, node, type Pieces, type Point } from '../../../../engine';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { fitBoard } from '../../../../kits/screen/playArea';
import { doubleTapMark } from '../../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../../kits/tips/tipPicture';
import { frame, tray } from './layout';

/** Marks the space in which a level's pieces lie. It grows with the screen, so solutions are told in words. */
class Table extends Component {
  static inst?: Table;

  override onLoad(): void {
    Table.inst = this;
  }
  override onDestroy(): void {
    if (Table.inst === this) Table.inst = undefined;
  }
}

const [top, bottom] = [frame.height / 2 + 34, tray.y - tray.height / 2 - 12];
const wholeTable = { size: [frame.width, top - bottom], anchor: [0.5, -bottom / (top - bottom)] } as const;

/** Without a size it holds frame and tray. */
export const table = (pieces: Pieces, size?: [number, number], fit = fitBoard({ largest: 1.5 })) =>
  node('table', size ? { size } : wholeTable, [fit, component(Table), pieces]);

/** A level: its place, and before it the table, which carries the rules. */
export const tableLevel = (name: string, place: WorldName, seed: number, pieces: Pieces, size?: [number, number]) =>
  node(name, {}, [backdrop(landscape(place, seed)), table(pieces, size)]);

const seasons = ['meadow', 'autumn', 'snow', 'dusk'] as const satisfies readonly Ground[];
export type Season = (typeof seasons)[number];
export const seasonOf = (number: number): Season => seasons[(number - 1) % seasons.length];

/** A level out of doors; the season changes with its number. */
export function outdoorLevel(name: string, number: number, pieces: Pieces, size: [number, number]): Node {
  return node(name, {}, [backdrop(groundPicture(seasonOf(number), number % 7)), table(pieces, size)]);
}

/** Keeps all touches off what lies below while it is shown. */
export function cover(name: string): Node {
  const made = node(name, { size: [3000, 4000], active: false });
  made.on('start', () => {}, made);
  return made;
}

function spotOf(world: Point): Spot {
  const { x, y } = Table.inst!.node.parent!.toLocal(world);
  return [x, y];
}

/** "40,-80" taps that point of the table; "40,-80>0,0" draws a finger from one to the other. Then it waits. */
export const touchWords =
  (seconds: number) =>
  (move: string): Solution => {
    const spots = move.split('>').map((spot) => {
      const [x, y] = spot.split(',').map(Number);
      return spotOf(Table.inst!.node.toWorld({ x, y }));
    });
    return [spots.length > 1 ? { drag: spots, for: 0.1 } : { tap: spots[0] }, { wait: seconds }];
  };
export const touchWord = (...points: Point[]) =>
  points.map(({ x, y }) => `${Math.round(x)},${Math.round(y)}`).join('>');

/** "p2>40,-80" drags the piece "p2" until its origin lies there on the table; "p2!" taps it twice. */
export function tableWords(move: string): Solution {
  const table = Table.inst!.node;
  const [name, goal] = move.split(/[>!]/);
  const piece = table.subtree().find((one) => one.name === name && one.listeners?.length);
  if (!piece) throw new Error(`There is no piece "${name}" on the table.`);
  // The middle of a bent piece may be no part of it.
  const grip = piece.hitTest ? piece.children.find(({ active }) => active)! : piece;
  const from = spotOf(grip.worldPlace);
  if (!goal) return [{ tap: from, times: 2 }];
  const [x, y] = goal.split(',').map(Number);
  const [held, middle] = [grip, piece].map(({ worldPlace }) => table.toLocal(worldPlace));
  // It is held by that cell, and full-grown.
  const size = Math.abs(piece.scaleX);
  const to = { x: x + (held.x - middle.x) / size, y: y + (held.y - middle.y) / size };
  return [{ drag: [from, spotOf(table.toWorld(to))], for: 0.3 }];
}

export const dragWord = (name: string, { x, y }: Point) => `${name}>${Math.round(x)},${Math.round(y)}`;

/**
 * The level with its hidden node "answer" in place of the loose pieces, which are named "p0", "p1" … Those that a
 * double tap changes stay, and say so.
 */
export const answerTip = (level: Node) =>
  solvedTip(level, (copyOf) => {
    for (const one of level.subtree()) {
      if (one.name === 'answer') copyOf(one).active = true;
      const isPiece = /^p\d+$/.test(one.name);
      // Two that hang together are one piece.
      if (isPiece && /^p\d+$/.test(one.parent!.name)) continue;
      const changes = isPiece && one.subtree().some(({ name }) => name === 'badge');
      if (changes) copyOf(one.parent!).add(doubleTapMark(one, 1.35));
      else if (isPiece || /^(hand|trace)$/.test(one.name)) copyOf(one).active = false;
    }
  });
