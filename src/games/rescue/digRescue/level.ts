/*
 * Builds the node tree of one digging level from its data. The earth is made with holes already
 * cut for the pit, the overflow and the old burrows, and each dig reported by it feeds both the
 * crumbs and the sensor that starts the clock. Water is poured at the spout and drawn by a
 * renderer that sits inside the ground. The logic on the root node finds the clock, the water and
 * the tub's sensor among its descendants, so these must stay below it.
 */
import { duck } from '../../../art/figures/cast/duck';
import { elephant } from '../../../art/figures/cast/elephant';
import { frog } from '../../../art/figures/cast/frog';
import { penguin } from '../../../art/figures/cast/penguin';
import { pig } from '../../../art/figures/cast/pig';
import { world } from '../../../art/scenery/worlds';
import { grounds } from '../../../art/things/ground';
import { component, Figure, type Node, node, type Point, pictureNode } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { digGround } from '../../../kits/digging/digGround';
import { digShow } from '../../../kits/digging/digShow';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { MetaBallsRenderer } from '../../../kits/water/MetaBallsRenderer';
import { barsAlong, solid } from '../common/water/solid';
import { thirstyLand } from '../common/water/thirstyLand';
import { groundY, tub } from '../common/water/tub';
import { stream } from '../common/water/WaterCtrl';
import * as art from './art';
import { DigRescueGameLogic } from './DigRescueGameLogic';
import { DRPlayer } from './DRPlayer';
import { DRTimeoutSensor } from './DRTimeoutSensor';
import { DRWaterCtrl } from './DRWaterCtrl';
import { DRWaterSensor } from './DRWaterSensor';
import { type DigLevel, drainThickness, earth, rockThickness } from './things';

/**
 * Picked by place number, in the same order as the praises in the texts, which name these animals.
 */
const bathers = [pig, elephant, frog, duck, penguin];
/**
 * 380 + 62 = 442, above the pit; both the pump's mouth and the box for the drops are put here.
 */
const spoutY = earth.top + 62;

/** The pit under the pump. */
const pitAt = (x: number): Spot[] =>
  Array.from({ length: 13 }, (_, i) => [
    x + 66 * Math.cos((i * Math.PI) / 12),
    earth.top + 4 - 124 * Math.sin((i * Math.PI) / 12),
  ]);

/**
 * Body and picture come from the same points, so what stops the water is what the player sees.
 */
function rockPiece(way: readonly Spot[]): Node {
  const { picture, x, y } = art.rock(way);
  return node('rock', {}, [
    solid(barsAlong(way, rockThickness)),
    pictureNode('look', picture, { x, y, anchor: [0, 1] }),
  ]);
}

export function digRescueLevel(data: DigLevel): Node {
  // Rocks and burrows may be left out, and a missing place means the first ground and the first
  // animal.
  const { source, tub: tubX, seconds, rocks = [], drains = [], place: look = 0, guide } = data;
  // Only the ground wraps round. Place 4 gives 4 % 3 = 1, the sand, but still the fifth animal.
  const place = art.places[look % art.places.length];
  // The pump's own side, with 0 counted as right. The overflow runs out on this side, and the
  // trees and hut stand on the other.
  const outwards = source < 0 ? -1 : 1;
  // The animal stands 215 from the tub, towards the middle or past it, and is mirrored to match: a
  // tub at 130 puts it at -85.
  const toTub = tubX < 0 ? -1 : 1;
  // A burrow that slopes from 318 to 260 and ends at 400, beyond the earth's half width of 360.
  // The pit goes down to 260, so it can hold some water below the point where the surplus leaves.
  const overflow: Spot[] = [
    [source, earth.top - 62],
    [outwards * 400, earth.top - 120],
  ];
  const [crumbs, showDig] = digShow(grounds[place.ground].hi);
  // Made before the tree because it is used twice: the ground's callback calls it, and the clock
  // node carries it.
  const timeout = component(DRTimeoutSensor);
  // Shared as well: the ground holds it, and the water control is given the same one to draw with.
  // Two separate renderers would leave the drops undrawn.
  const metaBallsRenderer = component(MetaBallsRenderer);
  const ground = digGround({
    spr: art.soil(place),
    bgColor: place.hollow,
    edgeColor: grounds[place.ground].low,
    y: (earth.top + earth.bottom) / 2,
    holes: [pitAt(source), ...[overflow, ...drains].flatMap((way) => barsAlong(way, drainThickness))],
    // In the tunnels, and under the earth, which hides its swollen rim.
    inside: node('metaBalls', {}, [metaBallsRenderer]),
    // One report serves both: crumbs for every dig, and the sensor's own check of how far the
    // finger has come.
    onDug: (at: Point) => {
      showDig(at);
      timeout.onDug(at);
    },
  });
  // Not wrapped as the ground is, so place must stay between 0 and 4.
  const bather = bathers[look];
  // Brings the animals to a height of 195 but never more than doubles them: a height of 130 is
  // scaled by 1.5, while one of 60 stops at 2.
  const scale = Math.min(195 / bather.height, 2);
  return node('digRescue', {}, [
    component(DigRescueGameLogic, { winDelay: 1.2, loseDelay: 1 }),
    backdrop((width, height) => world(place.world, width, height)),
    pictureNode('den', art.den(place), { y: earth.bottom + 2, anchor: [0.5, 1] }),
    pictureNode('grove', art.grove(place), {
      x: -outwards * 190,
      y: earth.top - 4,
      anchor: [0.5, 0],
      scaleX: -outwards,
    }),
    ground,
    node('water', {}, [
      component(DRWaterCtrl, { ...stream, radius: 0.25, metaBallsRenderer }),
      node('particleBox', { x: source, y: spoutY }),
    ]),
    rocks.map(rockPiece),
    pictureNode('pump', art.pump(), { x: source, y: spoutY, scaleX: -outwards }),
    [-1, 1].map((side) => pictureNode('cliff', art.cliff(), { x: side * 448, y: groundY, anchor: [0.5, 0] })),
    thirstyLand(place.land),
    tub(tubX, 92, component(DRWaterSensor, { percent: 3 })),
    node('player', { x: tubX - 215 * toTub, y: groundY - 4, scaleX: scale * toTub, scaleY: scale }, [
      component(Figure, { data: bather, auto: 'qidai' }),
      component(DRPlayer, { winAniList: ['chijing', 'shengli'], loseAniList: ['shibai'] }),
    ]),
    node('clock', {}, [atEdge('bottom', 80), timeout, countDown(seconds)]),
    crumbs,
    guide && guideHand(guide),
  ]);
}
