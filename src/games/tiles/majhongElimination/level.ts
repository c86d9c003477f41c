/*
 * Builds the nodes of a stage and of the screen around it. The places of a level become tiles,
 * scaled so that the heap fits between the count and the rack, and the logic components find their
 * parts by node name. Names such as levelNode, tempNode, posConatianer, subLabel, lock, shu and
 * xie therefore have to match what the logic asks for.
 */
import { white } from '../../../art/drawing/palette';
import { fox } from '../../../art/figures/cast/fox';
import { component, label, type Node, node, pictureNode, sprite } from '../../../engine';
import { party } from '../../../kits/screen/party';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { rack, rackSlot, shuffleIcon, tileShade, tileSize } from '../common/mahjong/art';
import { flashes, onTable, table, tapGuide } from '../common/mahjong/table';
import { host } from '../common/parlour/parts';
import { lock, mat, tea } from './art';
import { MajhongEliminationGameLogic } from './MajhongEliminationGameLogic';
import { MajhongEliminationGameRootLogic } from './MajhongEliminationGameRootLogic';
import { MEMajhongItemLogic } from './MEMajhongItemLogic';
import type { EliminationLevel } from './things';

/** The table reaches up to the display: the host sits at its near side. */
const farEdge = 128;
/**
 * From one tile to the next at scale 1; places count in halves of this.
 */
const [pitchX, pitchY] = [94, 112];
/** The heap's room, and the whole board's lower end. */
const [heapWidth, heapTop, heapBottom, bottom] = [690, 640, -170, -586];
/** The count stands above the heap. */
const top = heapTop + 56;
const barY = -500;
/**
 * Eight slots centred on 0, from x -304.5 to 304.5.
 */
const slotPlace = (i: number) => ({ x: 87 * (i - 3.5), y: barY + 5 });

function tiles(places: EliminationLevel['places']): Node[] {
  // The largest column and row. The places must not be empty, since the maximum of nothing is
  // -Infinity.
  const [right, low] = [0, 1].map((axis) => Math.max(...places.map((place) => place[axis])));
  // The tightest of three limits. With right and low both 6, width would allow 1.75 and height
  // 1.81, so 1.4 holds; with both 12 they allow 1.02 and 1.03, and the width decides.
  const scale = Math.min(
    1.4,
    heapWidth / (pitchX * (right / 2 + 1.2)),
    (heapTop - heapBottom) / (pitchY * (low / 2 + 1)),
  );
  const size = tileSize(114);
  return places.map(([column, row, layerIndex]) => {
    // Halved because columns are half steps: at scale 1.4 and right 6, column 0 lies at -197.4 and
    // column 6 at 197.4.
    const x = (scale * pitchX * (column - right / 2)) / 2;
    // Row 0 is the top one, and the heap is centred at 235, halfway between its top and bottom.
    const y = (heapTop + heapBottom + scale * pitchY * (low / 2 - row)) / 2;
    return node('tile', { x, y, scale }, [
      component(MEMajhongItemLogic, { layerIndex, boardScale: scale }),
      node('shu', { size: tileSize(86) }, [sprite(undefined)]),
      node('xie', { size, y: -4 }, [sprite(undefined)]),
      node('mask', { size, y: -4 }, [sprite(tileShade('#B4561E', '#6E2420', true))]),
    ]);
  });
}

export function eliminationStage({ places, majhongTypeNum }: EliminationLevel, number: number): Node {
  const open = Array.from({ length: 8 }, (_, i) => i);
  // The board's anchor puts y 0 at 586 above its lower end, so that the fixed heights here can be
  // used as they are. The tiles keep the order of the places, on which the logic builds its
  // zIndex.
  return node('stage', {}, [
    node('board', { size: [724, top - bottom], anchor: [0.5, bottom / (bottom - top)] }, [
      onTable(farEdge),
      // However large the heap is, it has fallen in two seconds.
      component(MajhongEliminationGameLogic, { majhongTypeNum, dropDeltaTime: Math.min(0.05, 1.6 / places.length) }),
      pictureNode('mat', mat, { y: -300 }),
      node('subLabel', { y: top - 18 }, [label('', 32, { color: white })]),
      host(fox, { x: -280, y: -412, scale: 1.3 }),
      pictureNode('tea', tea, { x: 278, y: -340 }),
      pictureNode('rack', rack(724), { y: barY }),
      open.map((i) => pictureNode('well', rackSlot, slotPlace(i))),
      node('posConatianer', {}, [
        open.map((i) => (i < 7 ? node('pos', slotPlace(i)) : pictureNode('lock', lock, slotPlace(i)))),
      ]),
      node('levelNode', {}, tiles(places)),
      node('tempNode'),
      flashes(),
      number === 1 && tapGuide(),
    ]),
    party(),
  ]);
}

/**
 * The method names are those of the root component, and the key names are the ones it looks up for
 * its marks.
 */
export const eliminationRoot = (): Node =>
  node('majhongElimination', {}, [
    component(MajhongEliminationGameRootLogic),
    table('wine', farEdge),
    node('levelRoot'),
    toolKeys(
      { name: '移除', icon: 'up', method: 'onClickMoveOut', marked: false },
      { name: '撤回', icon: 'undo', method: 'onClickBack', marked: false },
      { name: '打乱', icon: shuffleIcon, method: 'onClickMix' },
      { name: '加一格', title: '加格', icon: 'plus', method: 'onClickAddPos' },
    ),
    aimAboveKeys('点麻将，三张一样就消除'),
    stageCurtain(),
  ]);
