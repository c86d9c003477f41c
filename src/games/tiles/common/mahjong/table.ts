import { pointer } from '../../../../art/figures/drawn/pointer';
import { mergeFlash } from '../../../../art/figures/effects';
import { plaque } from '../../../../art/panels/panels';
import {
  assign,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Pieces,
  pictureNode,
} from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { EffectPool, effectPool } from '../../../../kits/screen/EffectPool';
import { atEdge, fitBoard } from '../../../../kits/screen/playArea';
import { type ClothPrint, type ParlourLook, parlour } from '../parlour/parlour';
import { cheer, host } from '../parlour/parts';

/** From the top of the screen to the table's far edge. */
const edge = 262;

export const table = (look: ParlourLook, far = edge, print?: ClothPrint) =>
  backdrop((width, height) => parlour(look, width, height, far, print));

/** Makes a board fill the cloth. */
export const onTable = (far = edge) => fitBoard({ above: far + 40, below: 156, side: 18, largest: 1.6 });

/** The node "head": who sits across the table, and what stands beside them on the wall. */
export const head = (figure: FigureData, beside: Pieces): Node =>
  node('head', {}, [atEdge('top', edge), host(figure, { x: -280, y: -16, scale: 1.05 }), beside]);

/** What the host has to say about the stage. */
export const saying = (text: string, width = 520, x = 75): Node =>
  pictureNode('saying', plaque(width, 96), { x, y: 70 }, [
    node('words', { y: 3 }, [label(text, 30, { wrap: width - 36 })]),
  ]);

/** The layer in which tiles vanish. */
export const flashes = (): Node =>
  assign(
    effectPool(() => node('flash', { scale: 0.65 }, [component(Figure, { data: mergeFlash })]), 0.5, 'flashNode'),
    { zIndex: 10 },
  );

/** A hand that taps where it is told by `pointAt`, until the first tiles vanish. */
export const tapGuide = (): Node =>
  node('guide', { scale: 0.75, zIndex: 11, active: false }, [component(Figure, { data: pointer, auto: 'tap' })]);

export function pointAt(board: Node, target: () => Node | undefined): void {
  const guide = board.child('guide');
  const tile = guide && target();
  if (guide) guide.active = !!tile;
  if (guide && tile) guide.worldPlace = tile.worldPlace;
}

/** Tiles of the board vanish: they flash, and the host is glad. */
export function celebrate(board: Node, tiles: readonly Node[]): void {
  for (const tile of tiles) board.first(EffectPool)!.play(tile.worldPlace);
  board.child('guide')?.destroy();
  cheer(board.parent!.child('head') ?? board);
}
