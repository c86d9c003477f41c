/*
 * Builds the node trees of the game: macaronStage lays out one stage from its level data,
 * macaronRoot the frame around it with wall, keys and curtain. The stage first works out columns,
 * rows and pitches from the number of boxes and their capacity, then makes boxes, logic and board
 * from these figures. Spare boxes follow the filled ones in the same row of indices and start
 * inactive, which is how the logic tells them apart.
 */
import { cook } from '../../../art/figures/cast/cook';
import { stars } from '../../../art/figures/effects';
import { component, type Node, node, pictureNode } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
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
  shelfPitchOf,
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
  // Stages count from 1 and share a bakery in pairs: 1 and 2 take the first, 3 and 4 the second,
  // 11 the first again.
  const bakery = bakeries[Math.floor((number - 1) / 2) % bakeries.length];
  const count = stacks.length + spares;
  const cols = count > 5 ? 2 : 1;
  const rows = Math.ceil(count / cols);
  // A single column gets 170 of extra width, which keeps the showcase from becoming too slim.
  const boxPitch = boxWidth(capacity) + (cols > 1 ? 14 : 170);
  const width = cols * boxPitch + 8;
  const shelfPitch = shelfPitchOf(width, rows);
  const [pitch, height] = [{ x: boxPitch, y: shelfPitch }, rows * shelfPitch];
  const placeOf = (i: number) => {
    const { x, y } = inRows(i, count, rows, pitch);
    // The centre of a box lies 82 above the lower edge of its row. Its front reaches 68 down from
    // there, which leaves 14, the height of the shelf board.
    return { x, y: y + 82 - shelfPitch / 2 };
  };
  // Centred on the box: four slots stand at -108, -36, 36 and 108.
  const slot = (i: number) => ({ x: (i - (capacity - 1) / 2) * slotPitch, y: 10 });
  // The order is the depth: carton, macarons, then the front over them. PackMacaronsBox finds
  // these children by name. A spare has no stack and so begins without macarons.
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
  // The Set leaves one info for each kind, however many macarons it has.
  const logic = component(PackMacaronsGameLogic, {
    levelInfos: [...new Set(stacks.flat())].map((type) => ({
      type,
      macaronsSprite: standingMacaron(type),
      boxSprite: fullBox(type, capacity),
    })),
    poses: Array.from({ length: capacity }, (_, i) => slot(i)),
    offset: { x: slotPitch / 2, y: 96 },
    outPos: { x: slot(capacity - 1).x + 14, y: 104 },
  });
  const all = Array.from({ length: count }, (_, i) => i);
  const tall = height + caseTop + 50;
  // The anchor keeps the origin in the middle of the shelves although more stands above than
  // below: a height of 600 gives 350 / 840. moveRoot follows boxRoot, so flying macarons pass in
  // front of the boxes.
  return stackStage(level, number, bakery.wall, logic, [
    node('board', { size: [width + 32, tall], anchor: [0.5, (height / 2 + 50) / tall] }, [
      fitBoard({ above: 200, side: 8, largest: 1.35, spareAbove: 0.7 }),
      onlooker(cook, { x: 90 - width / 2, y: height / 2 + 22, scale: 1.35 }),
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
    aimAboveKeys('每一盒只放一种颜色'),
    stageCurtain(),
  ]);
