import { white } from '../../../../art/drawing/palette';
import {
  type Color,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  type NodeProps,
  node,
} from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { Onlooker } from '../../../../kits/actors/Onlooker';
import { playInTurn } from '../../../../kits/actors/playInTurn';

/** White letters with a dark lower layer. */
export const cutWords = (name: string, text: string, size: number, cut: Color, place: NodeProps = {}): Node =>
  node(name, place, [label(text, size, { color: white, cut })]);

/** Who sits at the table and watches; shares the outcome. */
export const host = (data: FigureData, place: NodeProps): Node =>
  node('host', place, [component(Figure, { data, auto: 'daiji' }), component(Onlooker)]);

/** The host of a board is glad for a moment. */
export function cheer(board: Node): void {
  const figure = board.child('host')?.get(Figure);
  if (figure && !LevelOutcome.isDecided && figure.playing() !== 'shengli') playInTurn(figure, ['shengli', 'daiji']);
}
