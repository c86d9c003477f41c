/*
 * Builds the node trees of the game: `trackRoot` the lasting frame with driver, tools and effects,
 * `trackStage` one course from its field data. The driver finds its parts by node name and the
 * tools call it by method name, so a renamed string here breaks the link without a type error. A
 * stage hands its nodes to `TrackBoard` and also hangs them on the board; the driver then turns
 * the children of `animals` into running animals.
 */
import flag from '~icons/fluent-emoji-flat/chequered-flag?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import { tone, white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { boy } from '../../../art/figures/cast/boy';
import { mergeFlash } from '../../../art/figures/effects';
import { pond } from '../../../art/things/nature';
import { component, label, type Node, node, pictureNode } from '../../../engine';
import { Gathering } from '../../../kits/actors/Gathering';
import { onlooker } from '../../../kits/actors/Onlooker';
import { CellLayout } from '../../../kits/grids/underFinger';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { checkedField, countryside, groundOf } from '../common/country/countryside';
import { aimLine, dimmer, faultMark, toolHint } from '../common/country/overlays';
import { cellSize, type Runner } from '../common/runners/herd';
import { runnerNode } from '../common/runners/runnerNode';
import { trackPicture } from './art';
import { SaveAnimalsLogic } from './SaveAnimalsLogic';
import { TrackBoard } from './TrackBoard';

/** Where the saved gather; the starter stands in the middle, with his flag to the right. */
const friendSpots = [-96, 168, -170, 242, -244, 316, -318, -392].map((x) => ({ x, y: 0 }));

export interface TrackField {
  /**
   * Lines count from the top down and columns from the left, both from 0, in `corners` and
   * `animals` alike.
   */
  lines: number;
  columns: number;
  /** The track's corners, clockwise. */
  corners: readonly (readonly [line: number, column: number])[];
  animals: readonly Runner[];
  /** Nobody stands inside the track: there is a pond. */
  hasPond?: boolean;
  /** The animal that the hand points at. */
  guide?: number;
}

export function trackRoot(): Node {
  const keys = toolKeys(
    { name: '撤回', icon: 'undo', method: 'undoBtn' },
    { name: '减速', icon: emoji('snail', snail, 48), method: 'slowBtn' },
    { name: '翻转', icon: 'restart', method: 'invertBtn' },
  );
  // Starts empty; the driver writes the seconds left into this label and blanks it when the slow
  // ends.
  keys.child('减速')!.add(node('time', { x: 92, y: 48 }, [label('', 44, { color: white, cut: tone.sky.deep })]));
  return node('animalsEliminate', {}, [
    component(SaveAnimalsLogic),
    node('levelRoot'),
    effectPool(mergeFlash, 1, 'xiaoshi'),
    keys,
    toolHint('翻转提示', '点一只动物，让它掉头'),
    stageCurtain(),
  ]);
}

export function trackStage({ lines, columns, corners, animals, hasPond, guide }: TrackField, number: number): Node {
  const layout = new CellLayout(lines, columns, cellSize);
  // Two stages make a level: numbers 1 and 2 give level 1, 3 and 4 give level 2. The ground is
  // picked by the level counted from 0.
  const level = Math.ceil(number / 2);
  const ground = groundOf(level - 1);
  const [width, height] = layout.size;
  // In a grid place x is the line and y the column, so the pair is not swapped by mistake.
  const waypoints = corners.map(([x, y]) => layout.middleOf({ x, y }));
  const cells = layout.cells.map((cell) => node('cell', { ...layout.middleOf(cell), size: [cellSize, cellSize] }));
  // The order of the keys is the order in which the parts are added to the board: the dimmer comes
  // after the cells and before the animals, so it can darken the field without covering them.
  const parts = {
    mapNode: node('mapNode', {}, cells),
    path: node('path', {}, [waypoints.map((point) => node('waypoint', point))]),
    black: dimmer('black'),
    animals: node('animals', {}, [animals.map((runner) => runnerNode(runner, layout))]),
    fault: faultMark(),
  };
  // Compared with undefined because 0 is a valid guide, the first animal.
  const shown = guide === undefined ? undefined : parts.animals.children[guide];
  // The pond is sized from these two as opposite corners, so a stage with a pond needs a
  // rectangular track listed clockwise from its upper left corner.
  const [first, , third] = waypoints;
  const saved = component(Gathering, { spots: friendSpots, figureScale: 0.8 });
  return node('course', {}, [
    component(TrackBoard, { ...parts, saved }),
    countryside(ground, level),
    node('board', { size: [width + 28, height + 36] }, [
      fitBoard({ above: 276, side: 10, largest: 1.2, spareAbove: 0.62 }),
      node('starter', { y: height / 2 + 8, scale: width / 820 }, [
        pictureNode('flag', emoji('chequered-flag', flag, 84), { x: 64, y: 66 }),
        onlooker(boy, {}),
        node('saved', {}, [saved]),
      ]),
      pictureNode('field', checkedField(ground, lines, columns, cellSize)),
      pictureNode('track', trackPicture(waypoints, width, height)),
      hasPond && pictureNode('pond', pond(third.x - first.x - 150, first.y - third.y - 130)),
      Object.values(parts),
      shown && guideHand([[shown.x, shown.y]]),
    ]),
    shown && aimLine('三只同类上跑道就消除，别撞上'),
  ]);
}
