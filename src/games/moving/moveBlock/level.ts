/*
 * Builds the node tree of a block level: the frame with a figure behind the pieces, the pieces,
 * the tapes on their seams, the ring effects and the touch area. At play, MBTouch reports a swipe,
 * MBBlockMgr finds its piece and MBCheckLogic judges it, all by App events. The check logic sits
 * on the board because it searches there for both the manager and the tapes.
 */
import { asBoard } from '../../../art/scenery/behind';
import { component, type Node, node, pictureNode, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { alarmRing, type Cut, filmPicture, framePicture, motifs, piecePicture, room, tapePicture } from './art';
import { MBBlock } from './MBBlock';
import { MBBlockMgr } from './MBBlockMgr';
import { MBCheckLogic } from './MBCheckLogic';
import { MBObstacle } from './MBObstacle';
import { MBObstacleEffectRoot } from './MBObstacleEffectRoot';
import { MBTouch } from './MBTouch';
import { MoveBlockGameLogic } from './MoveBlockGameLogic';

/** The two pieces on which it sticks, counted row by row from the upper left, and the axis that it allows. */
export type Tape = readonly [a: number, b: number, axis: 'x' | 'y'];

export interface MoveBlockLevel extends Cut {
  motif: number;
  tapes: readonly Tape[];
  /** The corner that the tip names. */
  corner?: string;
  guide?: readonly Spot[];
}

/**
 * Shared by the frame and the pieces, which would part if only one moved. The figure hangs 146
 * below it, level with the disc painted in the frame.
 */
const middleY = -14;

/**
 * Rows count downwards but y grows upwards, hence the reversed row term. With 3 by 3 pieces of
 * 208, piece 0 is at -208, 194 and piece 5 at 208, -14.
 */
export const spotOf = ({ columns, rows, size }: Cut, piece: number): Spot => [
  ((piece % columns) - (columns - 1) / 2) * size,
  ((rows - 1) / 2 - Math.floor(piece / columns)) * size + middleY,
];

export function moveBlockLevel(level: MoveBlockLevel): Node {
  const { columns, rows, size, motif, tapes, guide } = level;
  // The child must be called `film`, since MBBlock looks it up by that name to blink it.
  const block = (piece: number) => {
    const [x, y] = spotOf(level, piece);
    const [column, row] = [piece % columns, Math.floor(piece / columns)];
    return node('block', { x, y, size: [size, size] }, [
      sprite(piecePicture(level, motif, column, row)),
      pictureNode('film', filmPicture(level, column, row), { opacity: 0 }),
      component(MBBlock, { blinkTime: 0.15, blinkCount: 2 }),
    ]);
  };
  // The tape lies midway between its two pieces. It has to overlap both and touch no third,
  // because play finds the held pieces by their boxes; `a` and `b` are not kept.
  const tape = ([a, b, axis]: Tape) => {
    const [[ax, ay], [bx, by]] = [spotOf(level, a), spotOf(level, b)];
    return node('tape', { x: (ax + bx) / 2, y: (ay + by) / 2, size: [88, 88], scale: Math.min(1.15, size / 150) }, [
      sprite(tapePicture(axis === 'y')),
      component(MBObstacle, { dir: { x: Number(axis === 'x'), y: Number(axis === 'y') } }),
    ]);
  };
  // The ring closes twice in 0.3 seconds each, which fits into 0.65. The effect root is added to
  // this very node because it looks for the pool on its own.
  const effects = effectPool(() => pictureNode('ring', alarmRing()), 0.65);
  effects.addComponent(MBObstacleEffectRoot);
  // At 1500 a piece covers its 1000 units in about 0.67 seconds, less than the win delay of 1.
  const blocks = component(MBBlockMgr, { blockMoveSpeed: 1500 });
  return node('moveBlock', {}, [
    component(MoveBlockGameLogic, { winDelay: 1 }),
    backdrop(room(motif)),
    pictureNode('frame', asBoard(framePicture(level)), { y: middleY }),
    onlooker(motifs[motif].hidden, { y: middleY - 146, scale: 2.4 }),
    node('board', {}, [
      component(MBCheckLogic),
      node('blocks', {}, [blocks, Array.from({ length: columns * rows }, (_, piece) => block(piece))]),
      node('obstacles', {}, [tapes.map(tape)]),
    ]),
    effects,
    node('touch', { size: [1100, 1800] }, [component(MBTouch)]),
    guide && guideHand(guide, () => blocks.blocks.length === columns * rows),
  ]);
}
