/*
 * Assembles the node trees of the car game: `carStage` builds one stage from its level data, and
 * `carRoot` the frame with the keys, the aim and the place for levels. Lane and car sizes are
 * worked out from the number of lanes and the capacity, then passed both to the pictures and to
 * the node positions, so the two agree. Lanes and their cars live in separate containers but share
 * x and index names.
 */
import { policeman } from '../../../art/figures/cast/policeman';
import { component, type Node, node, pictureNode } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { tipLabel } from '../../../kits/stackSort/tipLabel';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import type { StackLevel } from '../../../kits/timedStacks/model';
import { stackStage, timeKey, undoKey } from '../../../kits/timedStacks/stage';
import { barrier, car, exitRoad, headlights, laneCover, sites, tarmac } from './art';
import CarSortGameLogic from './CarSortGameLogic';
import CarSortGameRootLogic from './CarSortGameRootLogic';
import { gateX, laneEndY, parkWidth, placeLength } from './park';

export function carStage(level: StackLevel, number: number): Node {
  const { stacks, capacity, spares } = level;
  // Two stages in a row share a site: 1 and 2 are in town, 3 and 4 at the beach, and 11 would
  // start again in town.
  const site = sites[Math.floor((number - 1) / 2) % sites.length];
  const count = stacks.length + spares;
  // Locked lanes count too, so unlocking one shifts nothing. The 12 leaves a margin of 6 on either
  // side; four lanes get 178 each.
  const pitch = (parkWidth - 12) / count;
  // Centres lie evenly around 0: four lanes stand at -267, -89, 89 and 267.
  const lanes = Array.from({ length: count }, (_, i) => ({ name: String(i), x: (i - (count - 1) / 2) * pitch }));
  const length = placeLength(capacity);
  // The node's name carries the kind. Car 0 stands at the closed end, half a place up: at 92 with
  // a capacity of 4, the next at 276. Narrow lanes shrink the cars: eight lanes of 89 give a width
  // of 79.
  const carAt = (kind: number, i: number) =>
    pictureNode(
      String(kind),
      car(kind, Math.min(100, Math.round(pitch - 10)), Math.round(length - 16)),
      { y: (i + 0.5) * length },
      [pictureNode('lights', headlights(), { y: length / 2 + 14, active: false })],
    );
  // Lanes from `stacks.length` on are the spares: their cover is active, and `stacks[i]?.` gives
  // them no cars.
  return stackStage(level, number, site.ground, component(CarSortGameLogic, { maxNum: capacity }), [
    node('board', { size: [750, 1150], anchor: [0.5, 0.43] }, [
      fitBoard({ above: 200, side: 4, spareAbove: 0.7 }),
      pictureNode('exit', exitRoad(site.road), { x: gateX, y: 820 }),
      pictureNode('sights', site.sights(), { y: 580 }),
      onlooker(policeman, { x: 72, y: 470, scale: 1.15 }),
      pictureNode('tarmac', tarmac(count, pitch, capacity, site.road)),
      node('roadContainer', { y: laneEndY + 370 }, [
        lanes.map(({ name, x }, i) =>
          node(name, { x, size: [pitch, 820] }, [
            pictureNode('lock', laneCover(Math.round(pitch)), { active: i >= stacks.length }),
          ]),
        ),
      ]),
      node('carContainer', {}, [
        lanes.map(({ name, x }, i) => node(name, { x, y: laneEndY }, [stacks[i]?.map(carAt)])),
      ]),
      node('tempNode'),
      node('door', { x: gateX + 76, y: 492 }, [pictureNode('henggan', barrier())]),
    ]),
    tipLabel(235),
  ]);
}

/**
 * The keys name their methods as text, so renaming a click method in `CarSortGameRootLogic` means
 * changing it here too.
 */
export const carRoot = (): Node =>
  node('carSort', {}, [
    component(CarSortGameRootLogic),
    backdrop(sites[0].ground),
    node('levelRoot'),
    toolKeys(
      { ...undoKey, method: 'clickBack' },
      { ...timeKey, method: 'clickAddTime' },
      { name: '加车道', icon: 'plus', method: 'clickAddRoad' },
    ),
    aimAboveKeys('每条车道只停一种颜色'),
    stageCurtain(),
  ]);
