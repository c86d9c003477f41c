import { component, Layout, type Node, node, type Picture, type Point, pictureNode, stage } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import { clickInput } from '../input/clickInput';
import type { Solution } from '../replay/solution';
import { spotOf } from '../replay/spotOf';
import { FoodQueueGameLogic, flightHeights, StackMoveEnd } from './FoodQueueGameLogic';
import { readMove, type Stacks } from './model';
import { tipLabel } from './tipLabel';

/** How a game's stacks look, drawn for items that are 100 wide. */
export interface StackLook {
  item: (kind: number) => Picture;
  /** How far apart items lie. */
  pitch: number;
  /** What holds items up to this height, and how much of it lies below the lowest one. */
  holder: (height: number, index: number) => { picture: Picture; foot: number };
}

/** Where the stacks of a board stand, and how large everything on it is. */
export interface StackPlaces {
  /** Where each lowest item stands. */
  spots: Point[];
  size: number;
  /** How far apart the stacks stand, and how tall their holders are at most. */
  width: number;
  height: number;
  /** How much of a holder lies below its items. */
  foot: number;
  /** The middle and the number of stacks of each row. */
  rows: { y: number; count: number }[];
  holders: ReturnType<StackLook['holder']>[];
}

export const field = { width: 672, bottom: -474, top: 440 };
const between = 76;

/**
 * In one row or in two, whatever shows the pieces larger; in two from `twoRowsFrom` stacks on. They may reach higher
 * by `headroom`.
 */
export function stackPlaces(
  count: number,
  capacity: number,
  { pitch, holder }: StackLook,
  twoRowsFrom = Infinity,
  headroom = 0,
): StackPlaces {
  const holders = Array.from({ length: count }, (_, i) => holder(capacity * pitch, i));
  const tall = Math.max(...holders.map(({ picture }) => picture.height));
  const deep = Math.max(...holders.map(({ foot }) => foot));
  const inRows = (rows: number) => {
    const across = Math.ceil(count / rows);
    const room = (field.top + headroom - field.bottom - (rows - 1) * between) / rows;
    return { across, width: Math.min(190, field.width / across), room };
  };
  const sizeIn = (rows: number) => Math.min(1.7, (0.93 * inRows(rows).width) / 104, inRows(rows).room / tall);
  const rowCount = count >= twoRowsFrom || sizeIn(2) > 1.06 * sizeIn(1) ? 2 : 1;
  const size = sizeIn(rowCount);
  const { across, width } = inRows(rowCount);
  const height = tall * size;
  const middle = (field.top + headroom + field.bottom) / 2;
  const rows = Array.from({ length: rowCount }, (_, row) => ({
    y: middle + ((rowCount - 1) / 2 - row) * (height + between),
    count: row ? count - across : across,
  }));
  const spots = rows.flatMap((row) =>
    Array.from({ length: row.count }, (_, i) => ({
      x: (i - (row.count - 1) / 2) * width,
      y: row.y - height / 2 + deep * size,
    })),
  );
  return { spots, size, width, height, foot: deep * size, rows, holders };
}

const item = (kind: number, look: StackLook, size: number): Node => {
  const picture = look.item(kind);
  return node(String(kind), { size: [100 * size, look.pitch * size] }, [
    pictureNode('look', picture, { size: [picture.width * size, picture.height * size] }),
  ]);
};

/** What lies over the stacks: the blocker of touches, and the tip between the plaque and the uppermost items. */
export const stackCovers = (): Node[] => [clickInput(), tipLabel(stage.height / 2 - 192)];

/** The nodes that the rules of stacks look for by name. */
export function stackBoard(stacks: Stacks, look: StackLook, places: StackPlaces): Node[] {
  const { spots, size, width, height, foot, holders } = places;
  return [
    node(
      'foodContainer',
      {},
      holders.map(({ picture, foot: own }, i) => {
        const { x, y } = spots[i];
        const [w, h] = [picture.width * size, picture.height * size];
        return node(String(i), { x, y: y - foot - between / 2, size: [width, height + between], anchor: [0.5, 0] }, [
          pictureNode('look', picture, { y: h / 2 + between / 2 + foot - own * size, size: [w, h] }),
        ]);
      }),
    ),
    node(
      'foodLayout',
      {},
      stacks.map((kinds, i) =>
        node(String(i), { ...spots[i], anchor: [0.5, 0] }, [
          component(Layout, { kind: 'column', fromBottom: true, sizesNode: true }),
          kinds.map((kind) => item(kind, look, size)),
        ]),
      ),
    ),
    ...stackCovers(),
  ];
}

/**
 * The logic's node with its parts, which keep their places in the level. It stands so high that the flight of the items
 * just clears the holders.
 */
export function stackTable(logic: FoodQueueGameLogic, { rows, height }: StackPlaces, parts: readonly Node[]): Node {
  const y = rows[0].y + height / 2 - flightHeights[0];
  for (const part of parts) part.y -= y;
  return node('table', { y }, [logic, [...parts]]);
}

/** The touches for a move "3>5": both stacks are tapped, and the next move waits for its end. */
export const stackWords = (move: string): Solution => {
  const { foodContainer } = LevelRoot.inst.levelNode!.first(FoodQueueGameLogic)!;
  const taps = readMove(move).map((index) => ({ tap: spotOf(foodContainer.children[index], { x: 0, y: 90 }) }));
  return [...taps, { wait: StackMoveEnd }];
};
