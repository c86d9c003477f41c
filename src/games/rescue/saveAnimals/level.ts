/*
 * Builds the node trees of the game from plain data: a root with the tool keys, and for each
 * numbered field a stage with cells, animals, bomb and claw. Cells come before animals, because
 * each animal is handed the nodes of the two cells it stands on. SaveAnimalsGameLogic looks its
 * parts up by the child names given here, such as 'animalsNode', 'black', 'tip' and 'jiazi', so
 * both sides must change together. For replays, animalsWords turns a recorded move into a tap and
 * a wait.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import hook from '~icons/fluent-emoji-flat/hook?raw';
import { material } from '../../../art/drawing/palette';
import { drawing, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { farmer } from '../../../art/figures/cast/farmer';
import { claw } from '../../../art/figures/drawn/claw';
import { explosion, fuse } from '../../../art/figures/effects';
import { component, Figure, type Node, node, type Pieces, pictureNode } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { countDown } from '../../../flow/rules/CountDown';
import { Gathering } from '../../../kits/actors/Gathering';
import { onlooker } from '../../../kits/actors/Onlooker';
import { CellLayout } from '../../../kits/grids/underFinger';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { checkedField, countryside, groundOf } from '../common/country/countryside';
import { aimLine, dimmer, toolHint } from '../common/country/overlays';
import { cellSize, cellsOf, type Runner } from '../common/runners/herd';
import { boxCollider, runnerNode } from '../common/runners/runnerNode';
import { standing } from '../common/runners/standing';
import { SAAnimalsLogic } from './SAAnimalsLogic';
import { SaveAnimalsGameLogic } from './SaveAnimalsGameLogic';
import { SaveAnimalsRootLogic } from './SaveAnimalsRootLogic';
import { SavedAnimals } from './SavedAnimals';

export interface AnimalField {
  lines: number;
  columns: number;
  animals: readonly Runner[];
  seconds: number;
  /** The animal that the hand points at. */
  guide?: number;
}

/** One of each kind, where the keys were. */
function saved(animals: readonly Runner[], fuse: Node): Node {
  // The set keeps the order of first appearance; kinds after the fifth are left out.
  const kinds = [...new Set(animals.map(([, , , kind]) => kind))].slice(0, 5);
  // A centred row, 142 apart, with every other place raised: three kinds get x −142, 0, 142 and y
  // 22, 0, 22. SavedAnimals pairs animals and spots by index, so both lists must come from the
  // same kinds.
  const spots = kinds.map((_, i) => ({ x: 142 * (i - (kinds.length - 1) / 2), y: i % 2 ? 0 : 22 }));
  return node('saved', {}, [
    atEdge('bottom', 48),
    component(Gathering, { spots, figureScale: 1.35 }),
    component(SavedAnimals, { fuse, animals: kinds.map((kind) => standing[kind]) }),
  ]);
}

/** Units a step. */
const speed = 24;

/** Goes on from the claw's own short rod, so that it hangs from above the screen wherever it grips. */
const rod = drawing(
  'saveAnimals rod',
  [-6, 0, 12, 40],
  () => rect(-6, 0, 12, 40, 0, material.metalLip) + rect(-5.5, 0, 7, 40, 0, material.metal),
  0,
);

/**
 * The method strings must match the handlers of SaveAnimalsRootLogic by name.
 */
export const animalsRoot = (): Node =>
  node('saveAnimals', {}, [
    component(SaveAnimalsRootLogic),
    node('levelRoot'),
    toolKeys(
      { name: '加时', icon: emoji('alarm-clock', alarmClock, 48), method: 'onClickAddTime' },
      { name: '反转', icon: 'restart', method: 'onClickRevert' },
      { name: '撤回', icon: 'undo', method: 'onClickBack' },
      { name: '抓捕', icon: emoji('hook', hook, 48), method: 'onClickArrest' },
    ),
    stageCurtain(),
  ]);

export function animalsStage({ lines, columns, animals, seconds, guide }: AnimalField, number: number): Node {
  const layout = new CellLayout(lines, columns, cellSize);
  // Two fields make a level: numbers 1 and 2 give level 1, numbers 3 and 4 level 2. groundOf
  // counts from 0.
  const level = Math.ceil(number / 2);
  const ground = groundOf(level - 1);
  // The stage itself keeps the screen's measure, since animals are saved where they leave the screen.
  const size = [columns * cellSize + 28, lines * cellSize + 36] as const;
  // Ground, cells and animals get the same size and the same fitting, so they stay aligned when
  // the board is fitted to the screen.
  const layer = (name: string, pieces: Pieces) =>
    node(name, { size }, [fitBoard({ above: 276, side: 14, largest: 1.4, spareAbove: 0.62 }), pieces]);
  const cells = layout.cells.map((cell, i) =>
    node(String(i), layout.middleOf(cell), [boxCollider(cellSize, cellSize)]),
  );
  const animalNodes = animals.map((runner) => {
    // The cell nodes keep the order of layout.cells, so indexOf leads from a cell to its node.
    const [pos_1, pos_2] = cellsOf(runner).map((cell) => cells[layout.indexOf(cell)]);
    return runnerNode(runner, layout, [component(SAAnimalsLogic, { pos_1, pos_2, animalAngle: runner[2], speed })]);
  });
  // Compared with undefined because 0 is a valid index. Without a guide both the hand and the aim
  // line are left out.
  const shown = guide === undefined ? undefined : animalNodes[guide];
  // Held in a variable since two places need the same node: it burns on the bomb, and SavedAnimals
  // puts it out after a win.
  const spark = node('spark', { x: 46, y: 46 }, [component(Figure, { data: fuse, auto: 'animation' })]);
  return node('field', {}, [
    component(SaveAnimalsGameLogic),
    countryside(ground, level),
    layer('ground', [
      node('rim', { y: size[1] / 2 - 12, scale: size[0] / 760 }, [
        pictureNode('bomb', emoji('bomb', bomb, 124), { x: -190, y: 54 }, [spark]),
        countDown(seconds, { y: 58 }),
        onlooker(farmer, { x: 186, scale: 0.92 }),
      ]),
      pictureNode('field', checkedField(ground, lines, columns, cellSize)),
    ]),
    shown && aimLine('炸弹爆炸前，让动物都跑出去'),
    layer('mapNode', cells),
    dimmer('black'),
    layer('animalsNode', [animalNodes, shown && guideHand([[shown.x, shown.y]])]),
    saved(animals, spark),
    toolHint('tip', '点一只动物，让它掉头'),
    node('jiazi', { y: 1300 }, [
      node('claw', { y: -170, scale: 1.3 }, [
        pictureNode('rod', rod, { y: 1100, scaleY: 32 }),
        node('figure', {}, [component(Figure, { data: claw })]),
      ]),
    ]),
    node('baozha', { scale: 4.5, active: false }, [component(Figure, { data: explosion, timeScale: 0.55 })]),
  ]);
}

/** "7" taps the eighth animal and lets it leave the field. */
export function animalsWords(move: string): Solution {
  const board = LevelRoot.inst.levelNode!.first(SaveAnimalsGameLogic)!;
  const { node: animal, animalAngle } = board.animalList[Number(move)];
  const { width, height } = animal.parent!;
  // The distance from the animal to the edge it faces, by heading: 0 up, 1 left, 2 down, 3 right.
  // Facing right at x −150 on a parent 528 wide, it has 264 + 150 = 414 to go.
  const way = [height / 2 - animal.y, width / 2 + animal.x, height / 2 + animal.y, width / 2 - animal.x][animalAngle];
  // Reckoned at 60 steps a second, so 1440 units a second: a way of 720 takes 0.5 s and leaves 0.2
  // s to wait. Below 432 the result would be negative and becomes 0.
  return [{ tap: spotOf(animal) }, { wait: Math.max(0, way / (60 * speed) - 0.3) }];
}
