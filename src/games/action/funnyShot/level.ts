/*
 * Builds the node tree of one board from its FunnyShotLevel data. Small builders make the pieces
 * and funnyShotLevel puts them together. What pieces share is made first and handed over: the
 * bullets' node to the fan, the pools to floor and gears, the guest to the cup. Components look up
 * many children by name, so a renamed node has to be renamed there too.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { elephant } from '../../../art/figures/cast/elephant';
import { cannon as cannonFigure } from '../../../art/figures/drawn/cannon';
import { smoke } from '../../../art/figures/effects';
import { key } from '../../../art/panels/keys';
import { asBoard } from '../../../art/scenery/behind';
import { landscape } from '../../../art/scenery/beyond';
import type { WorldName } from '../../../art/scenery/worlds';
import { knob } from '../../../art/things/metal';
import { plank } from '../../../art/things/wood';
import {
  component,
  Figure,
  Graphics,
  label,
  Mask,
  type Node,
  node,
  Particles,
  pictureNode,
  prefab,
} from '../../../engine';
import { BodyBox, BodyCircle, RigidBody } from '../../../engine/physics';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import * as art from './art';
import { FSBaffle } from './FSBaffle';
import { FSBaffleTouch } from './FSBaffleTouch';
import { FSBullet } from './FSBullet';
import { FSBulletMgr } from './FSBulletMgr';
import { FSCannon } from './FSCannon';
import { FSFanner } from './FSFanner';
import { FSFloor } from './FSFloor';
import { FSPeg } from './FSPeg';
import { FSPortal } from './FSPortal';
import { FSTouchShoot } from './FSTouchShoot';
import { FSTwoWoodOneRotate } from './FSTwoWoodOneRotate';
import { FSWaterCup } from './FSWaterCup';
import { FSWhellGear, MoveType } from './FSWhellGear';
import { FunnyShotGameLogic } from './FunnyShotGameLogic';
import {
  type Baffle,
  board,
  bulletRadius,
  cup,
  draught,
  type FunnyShotLevel,
  fireKey,
  gearRadius,
  millLength,
  onStick,
  pegRadius,
  portalRadius,
  stickLength,
  wall,
} from './things';

const point = ([x, y]: Spot) => ({ x, y });
/** The levels take these in turn: a world, and the colour of the wall in front of it. */
const places: readonly (readonly [WorldName, art.WallColour])[] = [
  ['park', 'cream'],
  ['shop', 'mint'],
  ['sea', 'lilac'],
];
/**
 * A function, since every node needs a body of its own. Contacts are reported because pieces learn
 * of bullets by onBeginContact.
 */
const fixed = () => component(RigidBody, { type: 'static', reportsContacts: true });

/**
 * fixedRotation keeps the drop's highlight on top when it glances off something, and friction 0
 * lets it slide along.
 */
const bullet = prefab('bullet', () =>
  pictureNode('bullet', art.drop(tone.sky), {}, [
    component(RigidBody, { fixedRotation: true }),
    component(BodyCircle, { radius: bulletRadius, density: 4.5, friction: 0, restitution: 0.4 }),
    component(FSBullet, { textures: [art.drop(tone.sky), art.drop(tone.teal)] }),
  ]),
);

/**
 * The outer node stays at the middle of the stick. The touch node holds body and pad, so they move
 * together; its place is worked out with at [0, 0] because it is relative to the outer node.
 */
const bafflePiece = (baffle: Baffle) =>
  node('baffle', point(baffle.at), [
    component(FSBaffle, { lineAngle: baffle.lineAngle, baffleAngle: baffle.baffleAngle, limitLength: stickLength }),
    pictureNode('line', art.stick()),
    node('touch', { ...point(onStick({ ...baffle, at: [0, 0] }, baffle.start)), size: [150, 150] }, [
      component(FSBaffleTouch),
      node('baffle', {}, [
        fixed(),
        component(BodyBox, { size: board, friction: 0, restitution: 0.9 }),
        pictureNode('look', art.pad()),
      ]),
    ]),
  ]);

function gearPiece(route: readonly Spot[], puffs?: EffectPool): Node {
  const [[x, y], ...rest] = route;
  const track = component(Graphics, { lineWidth: 12, strokeAlpha: 0.2 });
  // The spots serve as they are, since the track node stays at the origin. The line belongs to it
  // and not to the gear, or it would turn with the gear.
  track.moveTo(x, y);
  for (const spot of rest) track.lineTo(...spot);
  track.stroke();
  // The route must stay the gear's first child, where FSWhellGear looks. Markers are relative to
  // the gear: a route from [100, 50] to [100, 150] gives a marker at (0, 100).
  return node('track', {}, [
    track,
    pictureNode('gear', art.saw(), { x, y }, [
      component(RigidBody, { type: 'animated', reportsContacts: true }),
      component(BodyCircle, { radius: gearRadius, sensor: true }),
      component(FSWhellGear, { addOrignalPos: true, moveType: MoveType.反向, moveSpeed: 120, puffs }),
      node(
        'route',
        {},
        rest.map(([mx, my]) => node('marker', { x: mx - x, y: my - y })),
      ),
    ]),
  ]);
}

function portalPieces([from, to]: readonly [Spot, Spot]): Node[] {
  // Made first, for the entry's FSPortal holds it. It has no body, so nothing leads back through
  // it.
  const exit = pictureNode('exit', art.whirl(tone.orange, true), point(to));
  const entry = pictureNode('portal', art.whirl(tone.orange, false), point(from), [
    fixed(),
    component(BodyCircle, { radius: portalRadius - 16, sensor: true }),
    component(FSPortal, { exit }),
  ]);
  return [entry, exit];
}

/**
 * Kinematic: it turns at its own speed and bullets can't push it. One box of millLength serves
 * both planks, each half as long and centred a quarter of the length from the hub.
 */
const millPiece = (at: Spot) =>
  node('mill', point(at), [
    component(RigidBody, { type: 'kinematic' }),
    component(BodyBox, { size: { width: millLength, height: 26 } }),
    component(FSTwoWoodOneRotate),
    [-1, 1].map((side) => pictureNode('wood', plank(millLength / 2, 26, false), { x: (side * millLength) / 4 })),
    pictureNode('hub', knob('navy', 44)),
  ]);

/**
 * The cup's own box is a sensor between the walls; the solid walls are a body of their own on the
 * glass node. The water starts a full cup height down, hidden by the mask and equal to waterMinY.
 * Its surface is then at -cup.height / 2, where the spray waits.
 */
const cupPiece = ({ x, count }: FunnyShotLevel['cup'], guest: Node) =>
  pictureNode('cup', art.cupBack(), { x, y: cup.y }, [
    fixed(),
    component(BodyBox, { size: { width: cup.width - 60, height: 80 }, offset: { x: 0, y: -20 }, sensor: true }),
    component(FSWaterCup, { count, waterMinY: -cup.height, waterMaxY: -16, guest }),
    node('mask', { size: [cup.width - 6, cup.height - 6] }, [
      component(Mask),
      pictureNode('water', art.water(), { y: -cup.height }),
    ]),
    node('spray', { y: -cup.height / 2, active: false }, [
      node('drops', {}, [component(Particles, { recipe: art.spray() })]),
    ]),
    pictureNode('glass', art.cupFront(), {}, [
      fixed(),
      [-1, 1].map((side) =>
        component(BodyBox, { size: { width: 12, height: cup.height }, offset: { x: (side * cup.width) / 2, y: 0 } }),
      ),
    ]),
    node('count', { y: 42 }, [label('', 42, { color: white, cut: ink })]),
  ]);

/**
 * FSPeg scales only the look child, so the body keeps its radius while the knob swells.
 */
const pegPiece = (at: Spot) =>
  node('peg', point(at), [
    fixed(),
    component(BodyCircle, { radius: pegRadius, friction: 0, restitution: 0.5 }),
    component(FSPeg),
    pictureNode('look', art.peg()),
  ]);

export function funnyShotLevel(data: FunnyShotLevel, number: number): Node {
  const { cannon, baffles, gears = [], portal, fan, mill, pegs = [], guide } = data;
  // Numbers start at 1: 1 takes park, 2 shop, 3 sea, and 4 park again.
  const [scenery, colour] = places[(number - 1) % places.length];
  const splashes = effectPool(() => pictureNode('splash', art.splash()), 0.35);
  const puffs = effectPool(smoke);
  // This node lies 250 above the level's origin, so a bullet's own x and y aren't level
  // coordinates; other pieces go by worldPlace.
  const bullets = node('bullets', { y: 250, size: [900, 1500] }, [component(FSBulletMgr, { bullet })]);
  // The cup's bottom. The floor's sensor is 40 high and centred 26 lower, so its top lies 6 below
  // the cup.
  const floor = cup.y - cup.height / 2;
  // It stands on the side with more room, and looks at the cup.
  const facing = Math.sign(data.cup.x || 1);
  const guest = onlooker(elephant, { x: data.cup.x - facing * 195, y: floor, scaleX: facing * 1.7, scaleY: 1.7 });
  const { count, angle: cannonAngle } = cannon;
  const shots = component(FSCannon, { count, cannonAngle, bulletGravity: 2.5, speed: 1.5 });
  // Children are drawn in this order: bullets come before cannon and cup, so they leave from
  // behind the cannon and fall behind the glass.
  return node('funnyShot', {}, [
    component(FunnyShotGameLogic),
    backdrop(landscape(scenery, number)),
    pictureNode('wall', asBoard(art.panel(colour)), { y: wall.top + 20, anchor: [0.5, 1] }),
    node('floor', { y: floor - 26 }, [
      fixed(),
      component(BodyBox, { size: { width: 1200, height: 40 }, sensor: true }),
      component(FSFloor, { splashes: splashes.get(EffectPool) }),
    ]),
    guest,
    pegs.map(pegPiece),
    portal && portalPieces(portal),
    fan &&
      node('fan', { ...point(fan.at), scaleX: fan.side, size: [draught.width, draught.height], anchor: [0, 0.5] }, [
        component(FSFanner, { bullets }),
        pictureNode('air', art.air(), { x: 190 }),
        pictureNode('cage', art.cage()),
        pictureNode('blades', art.blades()),
      ]),
    gears.map((route) => gearPiece(route, puffs.get(EffectPool))),
    mill && millPiece(mill),
    baffles.map(bafflePiece),
    bullets,
    pictureNode('arm', plank(300, 44), { x: cannon.at[0] + Math.sign(cannon.at[0]) * 170, y: cannon.at[1] }),
    pictureNode('cannon', art.mount(), point(cannon.at), [
      shots,
      node('bg', {}, [component(Figure, { data: cannonFigure(), auto: 'daiji' }), node('shootPos', { x: 84 })]),
      node('count', { y: -90 }, [label('', 38, { color: white })]),
    ]),
    cupPiece(data.cup, guest),
    puffs,
    splashes,
    pictureNode('fire', key(300, 116, 'sun'), point(fireKey), [
      component(FSTouchShoot),
      node('title', { y: 6 }, [label('按住发射', 50, { color: white, cut: tone.sun.deep })]),
    ]),
    art.cover(),
    guide && guideHand(guide, false, () => shots.isShooting),
  ]);
}
