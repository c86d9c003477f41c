/*
 * Builds the node trees of the game: `blocksStage` makes one stage from its board data, and
 * `blocksRoot` the room round the stages with the tool key. Grid and frame get the same `edgeIds`,
 * one to judge the slides and one to show the colours. From then on both follow the same turn
 * event, which keeps them in step. `blocksWords` turns a direction from a solution into a drag and
 * a pause.
 */
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { koala } from '../../../art/figures/cast/koala';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { landscape } from '../../../art/scenery/beyond';
import type { WorldName } from '../../../art/scenery/worlds';
import { component, Figure, type Node, node, pictureNode, prefab, ref } from '../../../engine';
import { type Direction, steps } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { bitPicture, easel, edgePicture, framePicture, frameSide, gridSide, jelly, tonesOf, wellPicture } from './art';
import { EBBlock } from './EBBlock';
import { EBBlockEffect } from './EBBlockEffect';
import { EBBlockEffectRoot } from './EBBlockEffectRoot';
import { EBBlockRoot } from './EBBlockRoot';
import { EBBoxRoot } from './EBBoxRoot';
import { EBEdgeTouchRotate } from './EBEdgeTouchRotate';
import { EBWatcher } from './EBWatcher';
import { EliminateBlocksGameLogic } from './EliminateBlocksGameLogic';
import { EliminateBlocksRootLogic } from './EliminateBlocksRootLogic';
import { type BlockBoard, directions } from './model';

const places: readonly WorldName[] = ['park', 'shop', 'canyon', 'night', 'street'];
/**
 * Needs a length that does not divide 3, or both watchers would be the same animal.
 */
const friends = [frog, rabbit, panda, fox, pig, koala, cat, bear];

/**
 * Nine bits a burst, which `EBBlockEffect` finds as the children of its node.
 */
const effectPrefab = prefab('burst', () =>
  node('burst', {}, [component(EBBlockEffect), Array.from({ length: 9 }, () => pictureNode('bit', bitPicture()))]),
);

/** The place that lies `far` from the middle towards an edge. */
const towards = (direction: Direction, far: number) => [steps[direction].y * far, -steps[direction].x * far] as const;

/**
 * Boards are square: the number of rows serves as the number of columns too. The speed of 1900
 * bounds a slide: less than 570 units take under 0.3 s, and vanishing adds 0.1 s, which fits the
 * 0.45 s that `blocksWords` waits.
 */
function grid({ rows, edgeIds }: BlockBoard): Node {
  const size = gridSide / rows.length;
  const layout = new CellLayout(rows.length, rows.length, size);
  const edgeColor = edgeIds.map((id) => tonesOf(id).base);
  return pictureNode('grid', wellPicture(rows.length), {}, [
    component(EBBlockRoot, { row: rows.length, cow: rows.length, blockSpeed: 1900, edgeIds, edgeColor }),
    layout.cells
      .filter(({ x, y }) => rows[x][y] !== '.')
      .map((cell) => {
        // A cell's `x` is the row and its `y` the column, which is also why `towards` swaps the
        // two axes.
        const mId = Number(rows[cell.x][cell.y]);
        return node('block', layout.middleOf(cell), [
          component(EBBlock, { mId }),
          pictureNode('look', jelly(mId, size)),
        ]);
      }),
  ]);
}

const frame = (edgeIds: number[]) =>
  pictureNode('frame', framePicture(), {}, [
    component(EBBoxRoot),
    component(EBEdgeTouchRotate),
    edgeIds.map((id, edge) => {
      // 285 + 33 = 318 is the middle of the frame's border. The picture shows the upper edge, so
      // up, left, down and right turn it by 0, 90, 180 and 270.
      const [x, y] = towards(directions[edge], gridSide / 2 + 33);
      return pictureNode('edge', edgePicture(id), { x, y, angle: 90 * edge });
    }),
  ]);

export function blocksStage(board: BlockBoard, number: number): Node {
  // Two stages share a level, and so the scenery and the watchers: 1 and 2 give 0, 3 and 4 give 1,
  // and 11 gives 5, which is the first place again.
  const level = Math.floor((number - 1) / 2);
  const first = (board.solution?.[0] ?? 'right') as Direction;
  // Level 6 gets friends 6 and 9 % 8 = 1, cat and rabbit. The path '../grid' relies on the grid
  // being a sibling with that name, and only the left watcher speaks.
  const watcher = (i: number) =>
    node('watcher', { x: i ? 150 : -150, y: frameSide / 2, scale: 1.25 }, [
      component(Figure, { data: friends[(level + 3 * i) % friends.length] }),
      component(EBWatcher, { grid: ref('../grid', EBBlockRoot), speaks: !i }),
    ]);
  // Made ahead of the tree, because `isSliding` asks this very grid whether its blocks still move.
  const blocks = grid(board);
  const isSliding = () => !blocks.get(EBBlockRoot)!.allFinishMove;
  return node('eliminateBlocks', {}, [
    component(EliminateBlocksGameLogic),
    backdrop(landscape(places[level % places.length], level)),
    node('board', { size: [frameSide, 1000], anchor: [0.5, 0.47] }, [
      fitBoard(),
      pictureNode('easel', easel(), { y: -frameSide / 2 - 55 }),
      [0, 1].map(watcher),
      frame(board.edgeIds),
      blocks,
      node('effects', {}, [component(EBBlockEffectRoot, { effectPrefab })]),
      // Wherever a tap ends, it slides them too.
      number === 1 && guideHand([towards(first, -140), towards(first, 220)], false, isSliding),
    ]),
  ]);
}

/**
 * The key finds its action by name, so 'onClickRotate' must match the method of
 * `EliminateBlocksRootLogic`.
 */
export const blocksRoot = (): Node =>
  node('eliminateBlocks', {}, [
    component(EliminateBlocksRootLogic),
    node('levelRoot'),
    toolKeys({ name: '旋转', icon: 'restart', method: 'onClickRotate' }),
    stageCurtain(),
  ]);

/** "up", "left", "down" or "right". */
export const blocksWords = (move: string): Solution => [
  { drag: [[0, 0], towards(move as Direction, 120)], for: 0.1 },
  { wait: 0.45 },
];
