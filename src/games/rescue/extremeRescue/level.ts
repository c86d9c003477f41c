/*
 * Turns the plain data of a rescue level into its tree of nodes. Small builders make the player,
 * the bees of a hive and the bomb, each with a body, a shape, a picture and the component that
 * drives it. The level function then places them among scenery, drawing layer, sea and clock.
 * Players are given by their feet but built around their middle, so the limits for sinking are
 * shifted by the same amount.
 */
import { bee } from '../../../art/figures/cast/bee';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { explosion } from '../../../art/figures/effects';
import { component, Figure, label, type Node, node, pictureNode } from '../../../engine';
import { BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { Actor } from '../../../kits/actors/Actor';
import type { Solved } from '../../../kits/gameBundle';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { pen } from '../common/shield/pen';
import { spots } from '../common/shield/strokes';
import { type Land, land, sea } from '../common/shore/land';
import { type PlaceName, places } from '../common/shore/places';
import { vista } from '../common/shore/vista';
import * as art from './art';
import { RescuePlayerSpineAniEnum } from './Constant';
import { FallMark } from './FallMark';
import { RescueBee } from './RescueBee';
import { RescueBomb } from './RescueBomb';
import { RescueDrawLine } from './RescueDrawLine';
import { RescueGameLogic } from './RescueGameLogic';
import { RescuePlayer } from './RescuePlayer';
import { RescueTimeLabel } from './RescueTimeLabel';
import { stung } from './stung';

/**
 * The keys are also the names that a level may use for its players.
 */
const cast = { dog, cat, pig, panda, rabbit };

interface Player {
  who: keyof typeof cast;
  feet: Spot;
  /** Has no ground under its feet. */
  falls?: boolean;
}

export interface RescueLevel extends Solved {
  place: PlaceName;
  lands: readonly Land[];
  /** The bees go for the first. */
  players: readonly Player[];
  hives?: readonly Spot[];
  /** Some bees of each hive go round by these places, one by each. */
  flanks?: readonly Spot[];
  bombs?: readonly Spot[];
  guide?: readonly Spot[];
  /** A second drawing that wins. */
  otherSolution?: Solution;
}

/**
 * Shared by players, bombs and the drawn line, so that they all fall at the same rate.
 */
const gravityScale = 2;
const seaLevel = -540;
/** From a player's feet to its middle. */
const waist = 72;
/** So deep may feet stand in the sea, and so deep dip in: whoever falls into a line that hangs there comes up again. */
const [wading, dip] = [24, 56];
/**
 * The lowest corners lie at -72, exactly at the feet, so a player placed on the ground neither
 * overlaps it nor drops onto it.
 */
const playerOutline = spots(-34, -waist, 34, -waist, 48, 30, 26, 68, -26, 68, -48, 30).map(([x, y]) => ({ x, y }));
/** Around a hive on the right. */
const swarm = spots(-104, 10, -76, -66, 0, -104, 76, -66, 96, 14);

const fallMark = (y: number) => pictureNode('fall', art.fallMark(), { y }, [component(FallMark)]);

/**
 * The node sits 72 above the feet: feet at -300 put it at -228. The limits work out as dieY = -540
 * - 56 + 72 = -524 and soakY = -540 - 24 + 72 = -492. Fixed rotation keeps the player upright when
 * it is hit. Both side limits must stay other than 0, or the player ignores them.
 */
const player = ({ who, feet: [x, y], falls }: Player) =>
  node('player', { x, y: y + waist }, [
    component(RigidBody, { gravityScale, fixedRotation: true }),
    component(BodyPolygon, { points: playerOutline, friction: 0.9, density: 5 }),
    node('figure', { y: -waist, scale: 1.12 }, [
      component(Figure, { data: cast[who].with({ motions: { shoushang: stung } }) }),
    ]),
    falls && fallMark(-130),
    component(RescuePlayer, {
      dieY: seaLevel - dip + waist,
      soakY: seaLevel - wading + waist,
      dieWidth: { x: -420, y: 420 },
      orignSpineAni: falls ? RescuePlayerSpineAniEnum.吃惊 : RescuePlayerSpineAniEnum.待机,
    }),
  ]);

/**
 * A hive on the left gets the mirrored swarm. On the right the bees are turned by 180 degrees, and
 * scaleY -1 keeps them from flying upside down. The speeds fall from 380 to 300, so the swarm
 * spreads out. Flanks are matched by index: with two of them, the first two bees of each hive make
 * a detour and the other three get none.
 */
const bees = ([x, y]: Spot, flanks: readonly Spot[]) =>
  swarm.map(([dx, dy], i) =>
    node('bee', { x: x + (x < 0 ? -dx : dx), y: y + dy, angle: x < 0 ? 0 : 180, scaleY: x < 0 ? 1 : -1 }, [
      component(RigidBody, { gravityScale: 0, fixedRotation: true }),
      component(BodyCircle, { radius: 26, density: 0.08, friction: 0 }),
      node('figure', { y: -30, scale: 0.74 }, [component(Figure, { data: bee }), component(Actor, { idle: 'move' })]),
      component(RescueBee, { speed: 380 - 20 * i, firstMovePos: flanks[i] && { x: flanks[i][0], y: flanks[i][1] } }),
    ]),
  );

const bomb = ([x, y]: Spot) =>
  node('bomb', { x, y }, [
    component(RigidBody, { gravityScale, fixedRotation: true }),
    component(BodyCircle, { radius: 34, density: 2, friction: 1 }),
    pictureNode('SprNode', art.bomb(), { x: 5, y: 6 }),
    node('Ani', {}, [component(Figure, { data: explosion })]),
    fallMark(-96),
    component(RescueBomb),
  ]);

/** Behind the lowest ground that anybody stands on, or behind the sea. */
function horizonOf(lands: readonly Land[]): number {
  const heights = lands.map((outline) => outline.map(([, y]) => y));
  // Only ground that reaches below the sea counts, so a rock hanging in the air does not lift the
  // horizon.
  const tops = heights.filter((ys) => Math.min(...ys) < seaLevel).map((ys) => Math.max(...ys));
  // Tops of -140, -300 and -140 give -300; a lone top of -110 is held down to -150; with no such
  // ground it is the sea level.
  return tops.length ? Math.min(-150, ...tops) : seaLevel;
}

/**
 * The order of the children is the order of the layers: backdrop and vista lie at the back, and
 * the sea comes after the pieces, so that it covers whoever stands in it. Missing hives, flanks or
 * bombs count as empty lists and add nothing.
 */
export function rescueLevel({ place, lands, players, hives = [], flanks = [], bombs = [], guide }: RescueLevel): Node {
  const { paint, ground } = places[place];
  const horizon = horizonOf(lands);
  return node('rescue', {}, [
    component(RescueGameLogic),
    backdrop(paint),
    pictureNode('vista', vista(place, horizon - seaLevel), { y: seaLevel, anchor: [0.5, 0] }),
    hives.map(([x, y]) => pictureNode('hive', art.hive(), { x, y, scaleX: x < 0 ? -1 : 1 })),
    node('OtherRoot', {}, [
      lands.map((outline) => land(outline, ground)),
      players.map(player),
      hives.map((hive) => bees(hive, flanks)),
      bombs.map(bomb),
    ]),
    node('DrawRoot', {}, [
      pen('TouchNode'),
      component(RescueDrawLine, { gravityScale, bounceFactor: 120, bounceSpeedDamping: 1 }),
    ]),
    sea(seaLevel),
    node('TimeRoot', {}, [
      atEdge('top', 240),
      pictureNode('time', art.dial(), {}, [node('text', {}, [label('', 68)]), component(RescueTimeLabel)]),
    ]),
    guide && guideHand(guide),
  ]);
}
