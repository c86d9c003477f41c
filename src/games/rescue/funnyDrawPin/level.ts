/*
 * Builds the node tree of a level from its rows of signs. `plumbingOf` reads the three upper rows
 * into flasks, chutes and pins, while the floor row is read here for creatures, basins and drains.
 * The logics of fish and shark, the sources and the surface are made before the tree, because the
 * spawner is given the same objects that the tree holds. The children are listed from back to
 * front: backs of the vessels, liquid, creatures, then the glass before them.
 */
import { tone, white } from '../../../art/drawing/palette';
import { fish } from '../../../art/figures/cast/fish';
import { shark } from '../../../art/figures/cast/shark';
import { sicken } from '../../../art/figures/motions';
import { toast } from '../../../art/panels/panels';
import {
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
  sprite,
} from '../../../engine';
import { BodyBox, RigidBody } from '../../../engine/physics';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { MetaBallsRenderer } from '../../../kits/water/MetaBallsRenderer';
import { barsAlong, pointOf, solid } from '../common/water/solid';
import * as art from './art';
import { CCFishLogic } from './CCFishLogic';
import { CCShaYuNodeLogic } from './CCShaYuNodeLogic';
import { CCSliderNodeLogic } from './CCSliderNodeLogic';
import { FunnyDrawPinGameLogic } from './FunnyDrawPinGameLogic';
import { ParticleType, type WaterParticleInfo } from './PinDef';
import {
  basinWall,
  columnX,
  type Flask,
  flaskWall,
  floorY,
  mirrored,
  type Pin,
  type PinLevel,
  plumbingOf,
  wallThickness,
} from './plumbing';
import type { SeaCreature } from './SeaCreature';
import { WaterShowPrefabLogic } from './WaterShowPrefabLogic';
import { WaterSpawnLogic } from './WaterSpawnLogic';

const goldfish = fish.with({ colour: tone.sun });
/** On its back, it would look beaten where the level is lost. */
const sickShark = shark.with({ motions: { duye: sicken } });

/**
 * The sprite starts without a picture, as one prefab serves every kind of liquid; the specks for
 * all kinds go to the logic.
 */
const showPrefab = prefab('drop', () =>
  node('drop', { size: [48, 48] }, [sprite(undefined), component(WaterShowPrefabLogic, { pictures: art.specks })]),
);

/**
 * Bars follow each half on its own, so the rims and the neck of a flask stay open. A basin is
 * closed because both its halves end at (0, 7).
 */
const vessel = (half: typeof flaskWall) =>
  solid([half, mirrored(half)].flatMap((way) => barsAlong(way, wallThickness)));

/** Three sources side by side fill a flask in little more than a second. */
const sourcesOf = ({ at: [x, y], kind, drops }: Flask): WaterParticleInfo[] =>
  (drops ? [-40, -4, 32] : []).map((dx) => ({
    parType: kind,
    isInfinite: !Number.isFinite(drops),
    parNum: drops / 3,
    parPosNode: node('source', { x: x + dx, y: y + 126 }),
  }));

/**
 * The outer node is turned by `angle`, so the slider moves along its own x, and a larger x is
 * further out whichever way the pin points. The solid part ends short of the ring: for a length of
 * 124 it is 100 wide around -74, from the tip at -124 to -24.
 */
const pinPiece = ({ ring, angle, length, travel, isOut }: Pin) =>
  node('pin', { ...pointOf(ring), angle }, [
    // A quick finger leaves the range in one move, so the range ends well beyond where the pin has done its work.
    component(CCSliderNodeLogic, { minPos: -16, maxPos: travel + 22 }),
    node('slider', { x: isOut ? travel : 0, size: [96, 96] }, [
      component(RigidBody, { type: 'animated' }),
      component(BodyBox, {
        size: { width: length - 24, height: wallThickness },
        offset: { x: -length / 2 - 12, y: 0 },
      }),
      pictureNode('look', art.pin(length)),
    ]),
  ]);

/**
 * Scale and mirroring sit on the inner node, so the box keeps its 138 by 100 whatever the figure's
 * size, and fits between the basin's walls at 82 on either side. As a sensor it notices drops
 * without holding them up. In the right column the figure is mirrored.
 */
function creature(name: string, column: number, data: FigureData, scale: number, logic: SeaCreature): Node {
  const facing = column === 2 ? -1 : 1;
  return node(name, { x: columnX(column), y: floorY + 66 }, [
    logic,
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width: 138, height: 100 }, sensor: true }),
    node('figure', { y: -50, scaleX: facing * scale, scaleY: scale }, [component(Figure, { data })]),
  ]);
}

/**
 * The floor row needs an "F", since the fish takes its column from there, and at most one "S" gets
 * a shark.
 */
export function funnyDrawPinLevel({ rows, place = 0, guide }: PinLevel): Node {
  const { flasks, chutes, pins } = plumbingOf(rows);
  const floor = [...rows[3]].map((sign, column) => ({ sign, at: { x: columnX(column), y: floorY } }));
  const basins = floor.filter(({ sign }) => sign !== '.');
  const fishLogic = component(CCFishLogic);
  // A flask with only a few drops counts too. The shark's remark names lava only in a level that
  // has some.
  const hasLava = flasks.some(({ kind }) => kind === ParticleType.Lave);
  // Without a shark this stays undefined, for the spawner as well as for the tree below.
  const shaYuLogic = rows[3].includes('S') ? component(CCShaYuNodeLogic, { hasLava }) : undefined;
  // Three sources share a flask's drops, so its content should divide by three: 99 gives 33 each
  // and 9 gives 3. An empty flask gives no source, and an endless one stays infinite after the
  // division.
  const waterParInfoArr = flasks.flatMap(sourcesOf);
  const surface = component(MetaBallsRenderer, { colors: art.liquidColours });
  return node('funnyDrawPin', {}, [
    component(FunnyDrawPinGameLogic),
    backdrop((width, height) => art.vault(place, width, height)),
    [...rows[0]].map((sign, i) => sign === '.' && pictureNode('banner', art.banner(place), { x: columnX(i), y: 385 })),
    waterParInfoArr.map(({ parPosNode }) => parPosNode),
    flasks.map(({ at }) => pictureNode('back', art.flaskBack(), pointOf(at))),
    basins.map(({ at }) => pictureNode('back', art.basinBack(), at)),
    node('surface', {}, [surface]),
    node('drops', {}, [component(WaterSpawnLogic, { waterParInfoArr, fishLogic, shaYuLogic, showPrefab, surface })]),
    creature('fish', rows[3].indexOf('F'), goldfish, 1.5, fishLogic),
    shaYuLogic && creature('shark', rows[3].indexOf('S'), sickShark, 1.56, shaYuLogic),
    pictureNode('floor', art.floor(place), { y: floorY, anchor: [0.5, 1] }),
    floor.map(({ sign, at }) =>
      sign === '.'
        ? pictureNode('drain', art.drain(), { x: at.x, y: floorY - 18 })
        : pictureNode('basin', art.basin(sign === 'F' ? 'sky' : 'berry'), at, vessel(basinWall)),
    ),
    [...pins.values()].map(pinPiece),
    flasks.map(({ at, kind }) => pictureNode('flask', art.flask(kind), pointOf(at), vessel(flaskWall))),
    pictureNode('chutes', art.chutes(chutes), {}, solid(chutes.flatMap((way) => barsAlong(way, wallThickness)))),
    pictureNode('dry', toast(400, 76), { y: -240, active: false }, [
      node('text', {}, [label('能用的都没了', 40, { color: white })]),
    ]),
    guide && guideHand(guide),
  ]);
}
