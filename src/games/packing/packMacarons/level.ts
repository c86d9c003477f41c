import { stars } from '../../../art/effects';
import { cook } from '../../../art/figures/cast/cook';
import { component, type Node, node, pictureNode } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/Backdrop';
import { effectPool } from '../../../kits/EffectPool';
import { fitBoard } from '../../../kits/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import type { StackLevel } from '../../../kits/timedStacks/model';
import { inRows, stackStage, timeKey, undoKey } from '../../../kits/timedStacks/stage';
import {
  bakeries,
  boxWidth,
  caseTop,
  fullBox,
  giftFront,
  plainBox,
  plainFront,
  shelfPitch,
  showcase,
  slotPitch,
  sparePlace,
  standingMacaron,
} from './art';
import { PackMacaronsBox, PackMacaronsMacarons } from './PackMacaronsBox';
import PackMacaronsGameLogic from './PackMacaronsGameLogic';
import PackMacaronsRootLogic from './PackMacaronsRootLogic';

export function macaronStage(level: StackLevel, number: number): Node {
  const { stacks, capacity, spares } = level;
  const bakery = bakeries[Math.floor((number - 1) / 2) % bakeries.length];
  const count = stacks.length + spares;
  const cols = count > 5 ? 2 : 1;
  const rows = Math.ceil(count / cols);
  const pitch = { x: boxWidth(capacity) + (cols > 1 ? 22 : 130), y: shelfPitch };
  const [width, height] = [cols * pitch.x + 8, rows * shelfPitch];
  const placeOf = (i: number) => {
    const { x, y } = inRows(i, count, rows, pitch);
    return { x, y: y - 16 };
  };
  const slot = (i: number) => ({ x: (i - (capacity - 1) / 2) * slotPitch, y: 6 });
  const box = (i: number) =>
    node('box', { ...placeOf(i), size: [pitch.x, shelfPitch], active: i < stacks.length }, [
      pictureNode('white', plainBox(capacity)),
      pictureNode('color', plainBox(capacity), { active: false }),
      node('itemRoot', {}, [
        stacks[i]?.map((type) =>
          pictureNode('macaron', standingMacaron(type), {}, [component(PackMacaronsMacarons, { type })]),
        ),
      ]),
      pictureNode('whiteLine', plainFront(capacity)),
      pictureNode('colorLine', giftFront(capacity), { active: false }),
      component(PackMacaronsBox),
    ]);
  const logic = component(PackMacaronsGameLogic, {
    levelInfos: [...new Set(stacks.flat())].map((type) => ({
      type,
      macaronsSprite: standingMacaron(type),
      boxSprite: fullBox(type, capacity),
    })),
    poses: Array.from({ length: capacity }, (_, i) => slot(i)),
    offset: { x: slotPitch / 2, y: 88 },
    outPos: { x: slot(capacity - 1).x + 14, y: 92 },
  });
  const all = Array.from({ length: count }, (_, i) => i);
  const tall = height + caseTop + 50;
  return stackStage(level, number, bakery.wall, logic, [
    node('board', { size: [width + 32, tall], anchor: [0.5, (height / 2 + 50) / tall] }, [
      fitBoard({ above: 200, largest: 1.35, spareAbove: 0.7 }),
      onlooker(cook, { x: 76 - width / 2, y: height / 2 + 22, scale: 1.15 }),
      pictureNode('showcase', showcase(bakery.case, width, rows)),
      all.slice(stacks.length).map((i) => pictureNode('spare', sparePlace(capacity), placeOf(i))),
      node('boxRoot', {}, [all.map(box)]),
      node('moveRoot'),
      effectPool(stars),
    ]),
  ]);
}

export const macaronRoot = (): Node =>
  node('packMacarons', {}, [
    component(PackMacaronsRootLogic),
    backdrop(bakeries[0].wall),
    node('levelRoot'),
    toolKeys(undoKey, timeKey, { name: '加盒', icon: 'plus', method: 'onClickUnlockBox' }),
    stageCurtain(),
  ]);
