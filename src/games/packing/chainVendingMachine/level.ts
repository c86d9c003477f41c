/*
 * Builds the node trees of a stage and of the game's root. Columns are made from the stacks first
 * and then from the spares, which start locked and empty, and all stand in a grid inside the
 * machine. The logic components find their parts by node names such as items, lights, video,
 * columnRoot and lihua, so a name changed here must change there too.
 */
import { tone } from '../../../art/drawing/palette';
import { panda } from '../../../art/figures/cast/panda';
import { confetti } from '../../../art/figures/effects';
import { slot } from '../../../art/things/boards';
import { component, Figure, label, type Node, node, pictureNode } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import type { StackLevel } from '../../../kits/timedStacks/model';
import { belowClock, inRows, stackStage, undoKey } from '../../../kits/timedStacks/stage';
import { bay, corners, crown, guard, lamp, machine, plinth, rails, shutter, snack } from './art';
import { ChainVendingMachineColumn, ChainVendingMachineItem } from './ChainVendingMachineColumn';
import ChainVendingMachineGameLogic from './ChainVendingMachineGameLogic';
import ChainVendingMachineRootLogic from './ChainVendingMachineRootLogic';

/**
 * In the order of lightString: red, yellow, green.
 */
const lampTones = ['berry', 'sun', 'leaf'] as const;

export function vendingStage(level: StackLevel, number: number): Node {
  const { stacks, spares } = level;
  // Stages 1 and 2 get the first corner, 3 and 4 the second, and 7 the first again.
  const corner = corners[Math.floor((number - 1) / 2) % corners.length];
  const count = stacks.length + spares;
  // Eight columns stay in 2 rows of 4; ten go into 3 rows with Math.ceil(10 / 3) = 4 places each.
  const rows = count > 8 ? 3 : 2;
  const cols = Math.ceil(count / rows);
  // The 64 matches the machine's body, which is wider than its bays by 2 * 6 and 2 * 26.
  const [width, height] = [cols * bay.x + 64, rows * bay.y];
  // Rails, goods and guard wire come in this order so that each covers the one before. Past the
  // last stack, stacks[i] is undefined and the column gets no items.
  const column = (i: number) =>
    node('column', { ...inRows(i, count, rows, bay), size: [bay.x, bay.y] }, [
      pictureNode('iron1', rails),
      node('items', { y: -36 }, [
        stacks[i]?.map((id) => pictureNode('item', snack(id), {}, [component(ChainVendingMachineItem, { id })])),
      ]),
      pictureNode('iron2', guard),
      node('lights', { y: -102 }, [
        ChainVendingMachineColumn.lightString.map((name, at) => pictureNode(name, lamp(lampTones[at]))),
      ]),
      pictureNode('video', shutter, { y: 15 }, [pictureNode('sign', slot('video', 72, 76))]),
      component(ChainVendingMachineColumn, { isLock: i >= stacks.length }),
    ]);
  // The anchor below puts 0 at the window's middle, not the board's: with 2 rows it is (236 + 150)
  // / 718, about 0.54 of the height.
  const tall = height + crown + plinth;
  return stackStage(level, number, corner.wall, component(ChainVendingMachineGameLogic), [
    node('board', { size: [width, tall], anchor: [0.5, (height / 2 + plinth) / tall] }, [
      fitBoard({ above: belowClock, spareAbove: 0.75 }),
      pictureNode('machine', machine(corner.machine, cols, rows)),
      node('sign', { y: height / 2 + 50 }, [label('串串售货机', 42, { color: tone[corner.machine].lip })]),
      onlooker(panda, { x: 84 - width / 2, y: -height / 2 - plinth, scale: 0.95 }),
      node('columnRoot', {}, [Array.from({ length: count }, (_, i) => column(i))]),
      node('lihua', { active: false, zIndex: 1 }, [
        node('confetti', { y: 160, scale: 0.7 }, [component(Figure, { data: confetti })]),
      ]),
    ]),
  ]);
}

/**
 * The method strings must match the method names in ChainVendingMachineRootLogic.
 */
export const vendingRoot = (): Node =>
  node('chainVendingMachine', {}, [
    component(ChainVendingMachineRootLogic),
    backdrop(corners[0].wall),
    node('levelRoot'),
    toolKeys(
      undoKey,
      { name: '重置', icon: 'restart', method: 'onClickReset' },
      { name: '加列', icon: 'plus', method: 'onClickAddCol' },
    ),
    aimAboveKeys('每一列只放一种零食'),
    stageCurtain(),
  ]);
