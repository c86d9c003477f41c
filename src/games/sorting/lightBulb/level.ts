/*
 * Builds the node trees for a stage of the battery sorting and for the game's root. bulbStage
 * turns a level's stacks and bulb signs into containers in two rows, and hands LightBulbGameLogic
 * a prefab and a place for one more. The root begins with an empty levelRoot and with keys that
 * name methods of LightBulbGameRootLogic by string, so renaming such a method needs the same
 * change here.
 */
import { mechanic } from '../../../art/figures/cast/mechanic';
import { stars } from '../../../art/figures/effects';
import { bulb } from '../../../art/things/power';
import { component, Figure, type Node, node, type Point, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import type { StackLevel } from '../../../kits/timedStacks/model';
import { inRows, stackStage, timeKey, undoKey } from '../../../kits/timedStacks/stage';
import { batteryCase, cell, halo, openDoor, places, rail, shutDoor, socket, sparePlace, stool } from './art';
import { BatteryContainerLogic } from './BatteryContainerLogic';
import { BatteryItemLogic } from './BatteryItemLogic';
import LightBulbGameLogic from './LightBulbGameLogic';
import LightBulbGameRootLogic from './LightBulbGameRootLogic';

interface BulbLevel extends StackLevel {
  /** A sign for each container: "o" carries a bulb. */
  bulbs: string;
}

const itemPrefab = prefab('battery', () => pictureNode('battery', cell(0), {}, [component(BatteryItemLogic)]));
const pitch = { x: 136, y: 540 };

/**
 * The lit bulb lies over the dark one at opacity 0, and the shut door and the stars start
 * inactive, so a new container looks open and unlit whatever config holds.
 */
const container = (config: readonly number[], isShowBulb: boolean, at?: Point): Node =>
  node('container', { ...at, size: [pitch.x, pitch.y], anchor: [0.5, 0.45] }, [
    node('spine', { y: 236 }, [
      pictureNode('dark', bulb(false, 104)),
      node('lit', { opacity: 0 }, [pictureNode('halo', halo(), { y: 10 }), pictureNode('bulb', bulb(true, 104))]),
    ]),
    pictureNode('deng', socket(), { y: 194 }),
    pictureNode('case', batteryCase(isShowBulb)),
    node('itemRoot', { y: 160 }),
    pictureNode('menKai', openDoor(), { y: -182 }),
    pictureNode('menGuan', shutDoor(), { active: false }),
    node('animation', { y: 60, active: false }, [component(Figure, { data: stars })]),
    component(BatteryContainerLogic, { itemPrefab, config, isShowBulb }),
  ]);

export function bulbStage(level: BulbLevel, number: number): Node {
  const { stacks, bulbs } = level;
  // One place more than there are stacks is laid out from the start, so adding a container moves
  // none of the others.
  const count = stacks.length + 1;
  // At least four columns wide: 3 stacks make 4 places in 2 columns, yet the width is 4 * 136 =
  // 544, while 9 stacks need 5 columns and 680.
  const width = Math.max(4, Math.ceil(count / 2)) * pitch.x;
  const placeOf = (i: number) => inRows(i, count, 2, pitch);
  const addPos = placeOf(stacks.length);
  const logic = component(LightBulbGameLogic, {
    addPos,
    containerPrefab: prefab('container', () => container([], false)),
  });
  const perch = { x: 84 - width / 2, y: 590 };
  // Two stages in a row share a place: numbers 1 and 2 take index 0, 3 and 4 take index 1.
  return stackStage(level, number, places[Math.floor((number - 1) / 2) % places.length], logic, [
    node('board', { size: [width, 1230], anchor: [0.5, 0.425] }, [
      fitBoard({ above: 150 }),
      onlooker(mechanic, { ...perch, scale: 1.1 }),
      pictureNode('stool', stool(), { ...perch, anchor: [0.5, 0.016] }),
      [-1, 1].map((side) => pictureNode('rail', rail(width + 16), { y: (side * pitch.y) / 2 })),
      pictureNode('spare', sparePlace(), addPos),
      node('containerRoot', {}, [stacks.map((stack, i) => container(stack, bulbs[i] === 'o', placeOf(i)))]),
      node('tempNode'),
    ]),
  ]);
}

export const bulbRoot = (): Node =>
  node('lightBulb', {}, [
    component(LightBulbGameRootLogic),
    backdrop(places[0]),
    node('levelRoot'),
    toolKeys({ ...undoKey, method: 'onClickBack' }, timeKey, {
      name: '加一格',
      icon: 'plus',
      method: 'onClickAddContainer',
    }),
    aimAboveKeys('同色电池排一起，点亮灯泡'),
    stageCurtain(),
  ]);
