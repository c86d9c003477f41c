/*
 * Builds the node tree of a board from plain level data, with y pointing upwards.
 * `ballSeparateLevel` first makes the parts that others refer to: the effect pool the balls share,
 * the outlines of what is hollow from the start, the balls and the cups. It then hangs them in one
 * tree with soil, stones, thorns, cliffs and water. A set `wind` changes both the ball class and
 * the game logic, so these two choices must stay in step.
 */
import { ink, white } from '../../../art/drawing/palette';
import { bear, cat, fox, frog, hamster, lion, monkey, penguin, pig, rabbit } from '../../../art/figures/cast';
import { explosion } from '../../../art/figures/effects';
import { world } from '../../../art/scenery/worlds';
import { grounds } from '../../../art/things/ground';
import { ball } from '../../../art/things/signs';
import {
  component,
  type FigureData,
  label,
  Mask,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
} from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { BodyBox, BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { onlooker } from '../../../kits/actors/Onlooker';
import { digGround } from '../../../kits/digging/digGround';
import { digShow } from '../../../kits/digging/digShow';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { splashes } from '../../../kits/water/Splashes';
import * as art from './art';
import { BallSeparateGameLogic } from './BallSeparateGameLogic';
import { BallSeparateGameLogicNew } from './BallSeparateGameLogicNew';
import { BSBall, thornTag } from './BSBall';
import { BSNewBall } from './BSNewBall';
import { BSRub } from './BSRub';
import { BSTerminal } from './BSTerminal';
import { BSWindLogic } from './BSWindLogic';
import { lakeLife } from './lakeLife';
import {
  type BallSeparateLevel,
  ballRadius,
  type Cup,
  cup,
  earth,
  legOutline,
  ovalOutline,
  pocketSize,
  type Rock,
  rockOutline,
  thornRadius,
  waterLine,
  windTop,
} from './things';

const point = ([x, y]: Spot) => ({ x, y });
const fixed = () => component(RigidBody, { type: 'static' });
const centred = (width: number, height: number) => rectCorners({ x: -width / 2, y: -height / 2, width, height });
/** Where the balls of a pocket lie at first. */
// biome-ignore format: a row of points
const nest: Spot[] = [[0, -32], [-43, -19], [43, -19], [-20, 19], [24, 21]];
/**
 * With half = 85 and low = 67.5, the wall below is an open U: from the left rim (-87, 73.5) down
 * to the inner floor at -61.5, across, up to the right rim, and back along the underside at -87.5.
 * The order of the points matters, as it keeps the inside hollow for the balls.
 */
const [half, low] = [cup.width / 2, cup.height / 2];
// biome-ignore format: a row of points
const cupWall: Spot[] = [[-half - 2, low + 6], [-half + 17, -low + 6], [half - 17, -low + 6], [half + 2, low + 6], [half, -low - 20], [-half, -low - 20]];

/** The boatmen of each place. */
const crews = [
  [pig, penguin, frog],
  [monkey, lion, frog],
  [penguin, bear, fox],
  [rabbit, hamster, cat],
];

function cupPiece([kind, x, covered]: Cup, i: number, cups: readonly Cup[], crew: readonly FigureData[]): Node {
  // The boatman stands on the side with more room, and is as big as that allows.
  const room = (side: number) =>
    Math.min(earth.width / 2 + 100 - side * x, ...cups.map(([, other]) => side * (other - x)).filter((gap) => gap > 0));
  const side = room(1) >= room(-1) ? 1 : -1;
  const scale = room(side) < 330 ? 0.62 : 0.95;
  const behind = { behindId: kind, behindSpr: art.tub(kind) };
  // The node's centre lies half a cup below `cup.y`, which puts the rim at that height. A covered
  // cup starts with the tub drawn without a kind, while the picture that shows the kind waits in
  // `behind`.
  return pictureNode('terminal', covered ? art.tub() : behind.behindSpr, { x, y: cup.y - low }, [
    component(PolygonCollider, { points: centred(cup.width - 30, cup.height - 30) }),
    component(BSTerminal, { mId: kind, canRub: !!covered }),
    fixed(),
    component(BodyPolygon, { points: cupWall.map(point) }),
    !!covered &&
      pictureNode('cover', art.mud(), {}, [
        component(PolygonCollider, { points: centred(cup.width, cup.height) }),
        component(BSRub, { behind }),
      ]),
    onlooker(crew[i], { x: side * (70 + 45 * scale), y: -low + 4, scale }),
    node('count', { y: -low - 28 }, [label('', 38, { color: white, cut: ink })]),
  ]);
}

/**
 * The node gets no place of its own, so the outline can stay in level coordinates; the picture has
 * to be moved to the middle of the bar.
 */
const rockPiece = (rock: Rock) =>
  node('rock', {}, [
    fixed(),
    component(BodyPolygon, { points: rockOutline(rock).map(point), friction: 0.1 }),
    pictureNode('look', art.rock(rock), { x: (rock[0][0] + rock[1][0]) / 2, y: (rock[0][1] + rock[1][1]) / 2 }),
  ]);

/**
 * Fills the cave from -80 down to -260, so its centre is at -170 and its height 180. The sign of
 * `wind` turns both the speed and the gusts.
 */
const windPiece = (wind: number) =>
  node('wind', { y: (windTop + earth.bottom) / 2, size: [earth.width, windTop - earth.bottom] }, [
    component(BSWindLogic, { speed: 420 * wind }),
    [-240, -120, 0, 120, 240].map((x, i) => pictureNode('gust', art.gust(), { x, y: i % 2 ? 40 : -36, scaleX: wind })),
  ]);

export function ballSeparateLevel(data: BallSeparateLevel): Node {
  const { pockets, cups, rocks = [], thorns = [], caves = [], chutes = [], wind, guide } = data;
  // The same index picks the crew further down, so places and crews must keep the same order and
  // length. Place 1, for example, brings the monkey, the lion and the frog.
  const place = art.places[data.place ?? 0];
  // Made before the balls, because each of them is handed this one pool; it joins the tree near
  // the end.
  const bursts = effectPool(explosion);
  const [crumbs, onDug] = digShow(grounds[place.ground].hi);
  // A chute of n points gives n - 1 legs: `slice(1)` supplies the ends, and `way[i]` is then the
  // point before each. The legs have round ends, which overlap at a bend and leave no soil in the
  // corner.
  const holes = [
    ...pockets.map(([, , x, y]) => ovalOutline(x, y, ...pocketSize)),
    ...caves.map((cave) => ovalOutline(...cave)),
    ...chutes.flatMap((way) => way.slice(1).map((end, i) => legOutline(way[i], end))),
  ];
  // Reaches from -400 to 400 and from -80 down to -380, beyond the soil on both sides and below,
  // so that no rim of earth is left round the cave.
  if (wind) holes.push(rectCorners({ x: -400, y: windTop - 300, width: 800, height: 300 }).map(({ x, y }) => [x, y]));
  // Takes the first `count` places of the nest, so a pocket holds five balls at most. Neighbours
  // in the nest are just over 44 apart, one ball's width, so the bodies don't overlap at the
  // start; keep that when moving a point. The picture is 4 wider than the body.
  const balls = pockets.flatMap(([kind, count, x, y]) =>
    nest
      .slice(0, count)
      .map(([dx, dy]) =>
        node('ball', { x: x + dx, y: y + dy }, [
          component(RigidBody, { gravityScale: 4, damping: 1, reportsContacts: true }),
          component(BodyCircle, { radius: ballRadius, friction: 0.05, restitution: 0.1 }),
          component(wind ? BSNewBall : BSBall, { mId: kind, bursts: bursts.get(EffectPool) }),
          pictureNode('look', ball(kind, 2 * ballRadius + 4)),
        ]),
      ),
  );
  const cupNodes = cups.map((one, i) => cupPiece(one, i, cups, crews[data.place ?? 0]));
  // The first covered cup's rubbing, or undefined if no cup is covered. The guide hand gets a
  // condition only in the first case, and that reads `finishAction` anew on each call.
  const rub = cupNodes.flatMap((one) => one.first(BSRub) ?? [])[0];
  // Several sizes here hang together. The cliffs are 240 wide and centred 120 beyond the earth, so
  // their inner faces meet its edges at -360 and 360. The safe area's lower edge is the water
  // line, and the mask of the balls is 980 high, which ends it at -490, 20 below the water.
  return node('ballSeparate', {}, [
    component(wind ? BallSeparateGameLogicNew : BallSeparateGameLogic, { winDelay: 1.2 }),
    backdrop((width, height) => world(place.world, width, height)),
    pictureNode('grotto', art.grotto(place), { y: earth.bottom + 4, anchor: [0.5, 1] }),
    pictureNode('skyline', art.skyline(place), { y: earth.top - 4, anchor: [0.5, 0] }),
    node('safeArea', { y: waterLine + 1000, size: [900, 2000] }),
    digGround({
      spr: art.soil(place),
      bgColor: place.hollow,
      edgeColor: grounds[place.ground].low,
      y: (earth.top + earth.bottom) / 2,
      holes,
      onDug,
    }),
    !!wind && windPiece(wind),
    node('rocks', {}, rocks.map(rockPiece)),
    thorns.map((spot) =>
      pictureNode('thorn', art.thorn(), point(spot), [
        fixed(),
        component(BodyCircle, { radius: thornRadius, tag: thornTag }),
      ]),
    ),
    [-1, 1].map((side) =>
      pictureNode('cliff', art.cliff(), { x: side * (earth.width / 2 + 120), y: -30 }, [
        fixed(),
        component(BodyBox, { size: { width: 240, height: 1020 }, friction: 0 }),
      ]),
    ),
    pictureNode('lake', art.lake(), { y: waterLine + 8, anchor: [0.5, 1] }),
    lakeLife(),
    cupNodes,
    node('balls', { size: [900, -2 * (waterLine - 20)] }, [component(Mask), balls]),
    splashes(balls, waterLine),
    crumbs,
    bursts,
    guide && guideHand(guide, rub && (() => !rub.finishAction)),
  ]);
}
