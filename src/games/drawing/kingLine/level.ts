/*
 * Builds the node tree of a level from its board and the picture for its tip. A board with rows
 * becomes a bed with the logic for one path, any other an island with the logic for pairs. The
 * names and the order of the nodes matter, as the logic finds its parts by name and the grid
 * numbers its points by position. Pictures, touch places and tips take their positions from the
 * same spots of the board.
 */
import { tone, white } from '../../../art/drawing/palette';
import { cableLook, wayLook } from '../../../art/things/lines';
import { component, label, type Node, node, PolygonCollider, pictureNode } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { gestureHand } from '../../../kits/screen/GuideHand';
import { colouredTip, tipPicture } from '../../../kits/tips/tipPicture';
import { middleY, pointOf } from '../common/joining/lattice';
import { host, pen, winEffect } from '../common/joining/pieces';
import {
  badge,
  bedPicture,
  coverPicture,
  disguisePicture,
  flowerPicture,
  gardens,
  icePicture,
  islandPicture,
  islands,
  pairKinds,
  sproutPicture,
} from './art';
import { type GridBoard, gridPitch, gridSpot, type KingBoard, type PairsBoard, shoreOf } from './boards';
import { KingDisguise } from './KingDisguise';
import { KingDrawLogic1 } from './KingDrawLogic1';
import { KingDrawLogic2 } from './KingDrawLogic2';
import { KingGameLogic1 } from './KingGameLogic1';
import { KingGameLogic2 } from './KingGameLogic2';
import { KingGameObject1 } from './KingGameObject1';
import { KingGameObject2 } from './KingGameObject2';

/**
 * Goes round the list of kinds: with seven of them, firstKind 5 and pair 3 give 8 % 7 = 1. More
 * pairs than kinds would repeat a colour.
 */
const kindOf = ({ firstKind }: PairsBoard, pair: number) => (firstKind + pair) % pairKinds.length;

function pairPoint(board: PairsBoard, spot: Spot, mId: number): Node {
  const { pairs, numbered, covered, disguise } = board;
  // The points of a pair follow each other in the flattened list: mId 5 is end 1, the food, of
  // pair 2.
  const [groudId, end] = [Math.floor(mId / 2), mId % 2];
  const kind = kindOf(board, groudId);
  const name = pairKinds[kind].tone;
  const isCovered = covered?.includes(mId);
  // An egg hides an animal, the others hide food.
  const hiddenBy = mId === (disguise === 'egg' ? 0 : 1) ? disguise : undefined;
  // A covered point is raised so that its bush lies over neighbouring points too. A disguised one
  // starts with SprNode inactive, for which KingGameObject1 reports no group.
  return node('point', { ...pointOf(spot), scale: pairs.length < 5 ? 1.14 : 1, zIndex: isCovered ? 1 : 0 }, [
    component(KingGameObject1, { mId, groudId, lineSucEffectColor: tone[name].hi }),
    node('draw', {}, [
      component(KingDrawLogic1),
      node('line', {}, [pen(wayLook(name))]),
      node('touchNode', { size: [90, 90] }),
    ]),
    // So small that its bush, dragged one place aside, no longer covers it, also if a tap had pushed that a little the other
    // way.
    node('SprNode', { size: [20, 20], active: !hiddenBy }, [
      pictureNode('look', badge(kind, numbered ? undefined : end), {}, [
        numbered && node('number', {}, [label(String(groudId + 1), 60, { color: white, cut: tone[name].deep })]),
      ]),
    ]),
    hiddenBy && pictureNode('disguise', disguisePicture(hiddenBy), {}, [component(KingDisguise)]),
    isCovered && node('cover', { size: [100, 100] }, [component(DragCtrl), pictureNode('bush', coverPicture())]),
  ]);
}

/**
 * The collider and the picture start from the same corners, so a change of the shore moves the
 * visible edge and the tested one together.
 */
function pairsLevel(board: PairsBoard, theme: number) {
  return [
    component(KingGameLogic1),
    component(PolygonCollider, { points: shoreOf(board.shore).map(pointOf) }),
    backdrop(islands[theme].place),
    pictureNode('island', islandPicture(board.shore, theme)),
    host(islands[theme].host),
    node('PointRoot', {}, [board.pairs.flat().map((spot, i) => pairPoint(board, spot, i))]),
  ];
}

function gridLevel(board: GridBoard, theme: number) {
  const { rows } = board;
  const pitch = gridPitch(board);
  // Stones get a point as well, so that the position among the children stays the cell number;
  // without a SprNode they are out of play. A sprout in ice has an inactive one and is neither
  // accepted nor counted until that is shown. At a pitch of 200 the touch box is 164 wide, which
  // leaves 36 between neighbours.
  const gridPoint = (cell: string, i: number) =>
    node('point', { ...pointOf(gridSpot(board, i)), size: [82, 82], scale: pitch / 100 }, [
      component(KingGameObject2),
      cell !== '.' &&
        node('SprNode', { active: cell !== '?' }, [
          pictureNode('sprout', sproutPicture()),
          pictureNode('flower', flowerPicture(theme), { active: false }),
        ]),
      cell === '?' && pictureNode('disguise', icePicture(), {}, [component(KingDisguise)]),
    ]);
  // Rows go into x and columns into y. Joining the rows numbers the points row by row, which is
  // the order KingGameLogic2 relies on.
  return [
    component(KingGameLogic2, { rowLineCount: { x: rows.length, y: rows[0].length } }),
    backdrop(gardens[theme].place),
    pictureNode('bed', bedPicture(rows, pitch), { y: middleY }),
    host(gardens[theme].host),
    node('draw', {}, [
      component(KingDrawLogic2),
      node('line', {}, [pen(cableLook('sky', 0.26 * pitch))]),
      node('touchNode', { size: [1100, 1800] }),
    ]),
    node('PointRoot', {}, [[...rows.join('')].map(gridPoint)]),
  ];
}

/** Neighbours differ, and so do beds with two islands in between. */
const gardenOf = (number: number) => (number + Math.floor(number / 3)) % gardens.length;

/**
 * The number of the level only chooses the scenery; left out, it gives garden 0 or island 1.
 */
export const kingLineLevel = (board: KingBoard, number = 0): Node =>
  node('kingLine', {}, [
    'rows' in board ? gridLevel(board, gardenOf(number)) : pairsLevel(board, (number + 1) % islands.length),
    winEffect(),
    board.guide && gestureHand(board.guide),
  ]);

/**
 * A board without a solution gives a tip with an empty one. For pairs, the ends are marked in the
 * same tones as their badges, with the index from flatMap serving as the number of the pair.
 */
export function kingTip(level: Node, board: KingBoard & Solved): Node {
  const { solution = [] } = board;
  if ('rows' in board) return tipPicture(level, solution);
  const startsOf = (pair: readonly Spot[], i: number) =>
    pair.map((end) => ({ ...pointOf(end), colour: pairKinds[kindOf(board, i)].tone }));
  return colouredTip(level, solution, board.pairs.flatMap(startsOf));
}
