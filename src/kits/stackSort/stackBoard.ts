import { white } from '../../art/palette';
import { toast } from '../../art/panels';
import { component, Layout, label, type Node, node, type Picture, pictureNode } from '../../engine';
import { LevelRoot } from '../../flow/LevelRoot';
import { clickInput } from '../input/clickInput';
import type { Solution, Spot } from '../replay/solution';
import { FoodQueueGameLogic, StackMoveEnd } from './FoodQueueGameLogic';
import { readMove, type Stacks } from './model';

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
  xs: number[];
  /** Where the lowest items stand. */
  y: number;
  size: number;
  /** The space for each stack. */
  width: number;
  /** The lower and the upper end of the holders. */
  bottom: number;
  top: number;
  holders: ReturnType<StackLook['holder']>[];
}

const field = { width: 726, bottom: -500, top: 424, middle: -34 };

/** All stacks in one row, as large as the screen allows. */
export function stackPlaces(count: number, capacity: number, { pitch, holder }: StackLook): StackPlaces {
  const width = Math.min(176, field.width / count);
  const holders = Array.from({ length: count }, (_, i) => holder(capacity * pitch, i));
  const tall = Math.max(...holders.map(({ picture }) => picture.height));
  const foot = Math.max(...holders.map((one) => one.foot));
  const size = Math.min(1.42, (0.93 * width) / 100, (field.top - field.bottom) / tall);
  const bottom = Math.max(field.bottom, field.middle - (size * tall) / 2);
  return {
    xs: Array.from({ length: count }, (_, i) => (i - (count - 1) / 2) * width),
    y: bottom + size * foot,
    size,
    width,
    bottom,
    top: bottom + size * tall,
    holders,
  };
}

const item = (kind: number, look: StackLook, size: number): Node => {
  const picture = look.item(kind);
  return node(String(kind), { size: [100 * size, look.pitch * size] }, [
    pictureNode('look', picture, { size: [picture.width * size, picture.height * size] }),
  ]);
};

/** The nodes that the rules of stacks look for by name. */
export function stackBoard(stacks: Stacks, look: StackLook, places: StackPlaces): Node[] {
  const { xs, y, size, width, bottom, top, holders } = places;
  const reach = 60;
  return [
    node(
      'foodContainer',
      {},
      holders.map(({ picture }, i) => {
        const [w, h] = [picture.width * size, picture.height * size];
        const area: [number, number] = [width, top - bottom + reach];
        return node(String(i), { x: xs[i], y: bottom, size: area, anchor: [0.5, 0] }, [
          pictureNode('look', picture, { y: h / 2, size: [w, h] }),
        ]);
      }),
    ),
    node(
      'foodLayout',
      {},
      stacks.map((kinds, i) =>
        node(String(i), { x: xs[i], y, anchor: [0.5, 0] }, [
          component(Layout, { kind: 'column', fromBottom: true, sizesNode: true }),
          kinds.map((kind) => item(kind, look, size)),
        ]),
      ),
    ),
    clickInput(),
    node('tipLabel', { y: 440, scale: 0, zIndex: 50 }, [
      pictureNode('toast', toast(420, 76)),
      node('text', {}, [label('', 34, { color: white })]),
    ]),
  ];
}

/** The touches for a move "3>5": both stacks are tapped, and the next move waits for its end. */
export const stackWords = (move: string): Solution => {
  const { foodContainer } = LevelRoot.inst.levelNode!.first(FoodQueueGameLogic)!;
  const taps = readMove(move).map((index) => {
    const { x, y } = foodContainer.children[index];
    return { tap: [x, y + 90] as Spot };
  });
  return [...taps, { wait: StackMoveEnd }];
};
