/*
 * Builds the node tree of a stage from its garden, and that of the page around it. The components
 * find their parts by the node names given here, such as 'root/pigRoot' or 'bodyNode', so a name
 * can't be changed on one side alone. The pigs keep the order of the garden's list, because the
 * solution names them by index, both for the guide in stage 1 and for the replay in pigWords.
 */
import { farmer } from '../../../art/figures/cast/farmer';
import { hen } from '../../../art/figures/cast/hen';
import { stars } from '../../../art/figures/effects';
import { rock } from '../../../art/things/nature';
import { component, Figure, type Node, node, pictureNode, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { touchNode } from '../../../kits/exitBoard/board';
import { CellLayout } from '../../../kits/grids/underFinger';
import { tapGuide } from '../../../kits/input/TapGuide';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { party } from '../../../kits/screen/party';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { bed, crumbs, farms, girth, head, spriteCfg, tail } from './art';
import { cellLength, type Garden, type PigPlan } from './PigArchCabbageDef';
import PigArchCabbageGameLogic from './PigArchCabbageGameLogic';
import { PigArchCabbageCell, PigArchCabbageFood, PigArchCabbageMap, PigArchCabbageRock } from './PigArchCabbageMap';
import { PigArchCabbagePig } from './PigArchCabbagePig';
import PigArchCabbageRootLogic from './PigArchCabbageRootLogic';

/**
 * In units per second. pigWords reckons its wait from it too, so a replay keeps up with a changed
 * pace.
 */
const moveSpeed = 680;

/**
 * Built with the pictures of type 1 whatever the pig's own type; setType swaps them when the logic
 * starts. Body and touch area are anchored at their near end, so they grow only away from the
 * head. The touch area begins half a cell before the head's middle: at length 2 it spans −50.5 to
 * 151.5.
 */
const pigNode = ([row, col, dir, length, type]: PigPlan): Node =>
  node('pig', {}, [
    node('bodyNode', { size: [girth, 0], anchor: [0.5, 0] }, [sprite(spriteCfg[0].pigBodySprite)]),
    node('tailNode', {}, [
      pictureNode('tailSprite', spriteCfg[0].pigTailSprite),
      node('tailSpine', { y: 31 }, [component(Figure, { data: tail })]),
    ]),
    node('headNode', {}, [component(Figure, { data: head, auto: 'daiji' })]),
    node('touchNode', { y: -cellLength / 2, size: [cellLength, cellLength], anchor: [0.5, 0] }),
    component(PigArchCabbagePig, { posIndex: { x: row, y: col }, dir, length, type, shakeRange: 22 }),
  ]);

export function pigStage(
  { rows, cols, pigs, cabbages, rocks, solution }: Garden & { solution: string[] },
  number: number,
): Node {
  const layout = new CellLayout(rows, cols, cellLength);
  const [width, height] = layout.size;
  const cell = (row: number, col: number) => {
    const isHere = ([r, c]: readonly number[]) => r === row && c === col;
    const type = cabbages.find(isHere)?.[2];
    // The garden counts rows from the bottom, so the row is flipped for the layout: of 5 rows, row
    // 0 becomes 4.
    return node('cell', layout.middleOf({ x: rows - 1 - row, y: col }), [
      component(PigArchCabbageCell),
      type !== undefined && pictureNode('food', spriteCfg[0].sprite, {}, [component(PigArchCabbageFood, { type })]),
      rocks.some(isHere) && pictureNode('rock', rock(90), {}, [component(PigArchCabbageRock)]),
    ]);
  };
  // Held in a constant because the guide below reads its stepStack, to vanish after the first
  // walk.
  const logic = component(PigArchCabbageGameLogic, { spriteCfg, moveSpeed, isSpeedUp: true });
  const pigNodes = pigs.map(pigNode);
  // The onlookers have their plain scale at a width of 670; sizes and sideways places shrink or
  // grow together with the garden.
  const zoom = width / 670;
  const behind = height / 2 + 14;
  return node('stage', {}, [
    backdrop(farms[Math.floor((number - 1) / 2) % farms.length]),
    node('root', { size: [width + 30, height + 40] }, [
      fitBoard({ above: 330, spareAbove: 0.6 }),
      onlooker(farmer, { x: -130 * zoom, y: behind, scale: 1.05 * zoom }),
      onlooker(hen, { x: 20 * zoom, y: behind, scale: 0.6 * zoom }),
      pictureNode('bed', bed(rows, cols)),
      node('map', {}, [
        component(PigArchCabbageMap, { rowColNum: { x: rows, y: cols } }),
        layout.cells.map(({ x, y }) => cell(x, y)),
      ]),
      node('pigRoot', {}, [pigNodes]),
      effectPool(crumbs, 0.4, 'eatEffects'),
      effectPool(stars, 0.7, 'hitEffects'),
    ]),
    number === 1 && tapGuide(() => (logic.stepStack.length ? undefined : pigNodes[Number(solution[0])])),
    touchNode(),
    logic,
    party(),
  ]);
}

/**
 * The key gets its method as text, so renaming onClickRevoke in the root logic means changing it
 * here as well.
 */
export const pigRoot = (): Node =>
  node('pigArchCabbage', {}, [
    component(PigArchCabbageRootLogic),
    backdrop(farms[0]),
    node('levelRoot'),
    toolKeys({ name: '撤回', icon: 'undo', method: 'onClickRevoke' }),
    aimAboveKeys('小猪只吃同色的白菜'),
    stageCurtain(),
  ]);

/** "3": the fourth pig is tapped, and gets the time that the longest walk takes. */
export function pigWords(index: string): Solution {
  // Pigs that have left are only inactive and remain children, so the indices hold to the end of a
  // solution. The wait allows for one and a half times the rows: with 9 rows it is 1.5 × 9 × 101 /
  // 680, about 2 s.
  const { pigRoot, map } = runningStage(PigArchCabbageGameLogic)!;
  return [tapOn(pigRoot.children[Number(index)]), { wait: (1.5 * map.rowColNum.x * cellLength) / moveSpeed }];
}
