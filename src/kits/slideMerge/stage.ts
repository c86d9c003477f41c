/*
 * Builds the node tree of a sliding-block level, and turns a written swipe into a drag on it.
 * `slideMergeStage` reads the board and its blocks, derives one list of level infos for both the
 * blocks and the rules, and hangs rules, goal, board and input under one node. Places are measured
 * from the middle of the board. `slideWords` needs such a tree as the current level, because it
 * finds its block through the rules' own list.
 */
import { white } from '../../art/drawing/palette';
import { confetti, mergeFlash } from '../../art/figures/effects';
import { toast } from '../../art/panels/panels';
import {
  assign,
  component,
  Figure,
  label,
  type Node,
  node,
  type Pieces,
  pictureNode,
  prefab,
  sprite,
} from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import { type Cell, steps } from '../grids/cells';
import { clickInput } from '../input/clickInput';
import type { Solution, Spot } from '../replay/solution';
import { boardPanel, cellSize, emptyCell, heldRim, type LevelName, levelInfos } from './art';
import { BlockFace } from './BlockFace';
import { GoalSign, goalSign } from './GoalSign';
import { readBoard, readSwipe, type SlideMergeLevel } from './levels';
import { type LevelInfo, MathProblemGameLogic } from './MathProblemGameLogic';
import { MergeShow } from './MergeShow';
import MPMoveItemLogic from './MPMoveItemLogic';
import { MpGridMap } from './MpGridMap';
import type { SlideBlock, SlideBoard } from './model';
import { SlideLayout } from './SlideLayout';

/** Units a second: the longest way over a board takes a third of a second. */
const moveSpeed = 1800;

/** The upper left corner of a cell on the board. */
export const placeOf = ({ x, y }: Cell, { lines, columns }: SlideBoard) => ({
  x: (y - columns / 2) * cellSize.width,
  y: (lines / 2 - x) * cellSize.height,
});

/**
 * The logic gets the same sprites, label and face that hang in the node, so both refer to one set
 * of objects. Anchor [0, 1] puts the node's place at its upper left corner, which is what
 * `placeOf` answers: with 4 columns, column 0 starts two cell widths left of the middle.
 */
export function blockNode(name: string, { level, pos }: SlideBlock, board: SlideBoard, info: LevelInfo): Node {
  const rim = node('rim', {}, [sprite(heldRim(), { kind: 'sliced', slice: [28, 28, 28, 28] })]);
  const face = component(BlockFace, { rim });
  const [levelBg, levelName, title] = [sprite(undefined), sprite(undefined), label('', 20, { color: white })];
  const item = component(MPMoveItemLogic, { currLevelNum: level, currPos: pos, levelBg, levelName, title, face });
  const made = node(name, { ...placeOf(pos, board), anchor: [0, 1] }, [
    item,
    node('face', {}, [
      face,
      rim,
      node('levelBg', {}, [levelBg]),
      node('levelName', {}, [levelName]),
      node('title', {}, [title]),
    ]),
  ]);
  item.wear(info);
  return made;
}

/** The prompt that there is no room for a merged block. */
const tipNode = (): Node =>
  pictureNode('TipNode', toast(380, 88), { active: false, zIndex: 5 }, [
    node('tipLabel', {}, [label('没有位置合成', 40, { color: white })]),
  ]);

/** A board of sliding blocks under the given rules. */
export function slideMergeStage(
  level: SlideMergeLevel,
  names: readonly LevelName[],
  rules: MathProblemGameLogic,
  more: Pieces = [],
  /** How the goal's sentence begins. */
  gesture = '滑动屏幕',
): Node {
  const { board, blocks } = readBoard(level);
  const { lines, columns, sizes } = board;
  // Levels count from 1 but this list from 0, so a block of level 3 takes `infos[2]`.
  const infos = levelInfos(names, sizes);
  const goal = goalSign(names, gesture);
  const [flash, paper] = [mergeFlash, confetti].map((data) => component(Figure, { data }));
  const field = pictureNode('board', boardPanel(lines, columns), {}, [
    component(MergeShow, { flash, confetti: paper, goal: goal.get(GoalSign) }),
    node('gridMap', {}, [
      component(MpGridMap, {
        line: lines,
        row: columns,
        gridPrefab: prefab('itemNode', () => pictureNode('itemNode', emptyCell())),
      }),
    ]),
    node('moveNode', {}, [
      blocks.map((block, i) => block && blockNode(`${block.level}_${i + 1}`, block, board, infos[block.level - 1])),
    ]),
    node('flash', { active: false }, [flash]),
    node('confetti', { active: false }, [paper]),
  ]);
  // The caller makes the rules, so they get the speed and this board's infos here, before they
  // join the tree.
  assign(rules, { moveSpeed, currLevelInfoArr: infos });
  return node('slideMerge', {}, [
    rules,
    component(SlideLayout, { goal, board: field }),
    goal,
    field,
    tipNode(),
    node('touchNode', { size: [2000, 3000] }),
    clickInput('inputNode'),
    more,
  ]);
}

/** A swipe "4 up": a drag from the middle of that block, and time for the longest slide. */
export function slideWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  const [number, direction] = readSwipe(move);
  const { node: block } = level.first(MathProblemGameLogic)!.moveItemLogic[number];
  // The block's origin is its upper left corner, so its middle lies half a width right and half a
  // height down.
  const { x, y } = level.toLocal(block.toWorld({ x: block.width / 2, y: -block.height / 2 }));
  const step = steps[direction];
  // A step's x counts lines, which run downwards, and its y counts columns: a step with x −1 ends
  // the drag 120 units higher.
  const end: Spot = [x + 120 * step.y, y - 120 * step.x];
  // At `moveSpeed` 0.45 seconds cover 810 units, more than the longest slide needs.
  return [{ drag: [[x, y], end], for: 0.2 }, { wait: 0.45 }];
}
