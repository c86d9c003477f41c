/*
 * Turns the data of a level into its tree of nodes, and draws the tip over a copy of that tree.
 * The chambers worked out in things.ts place the heaps, bombs, pins and gates, so solid bodies and
 * pictures share one geometry. Balls, crocodile and score label are made before the root, because
 * the game logic is handed references to them. Pins, too, must exist before the gates, which
 * attach their logic to them.
 */
import { ink } from '../../../art/drawing/palette';
import { crocodile } from '../../../art/figures/drawn/crocodile';
import { world } from '../../../art/scenery/worlds';
import {
  BoxCollider,
  CircleCollider,
  component,
  Figure,
  Label,
  label,
  type Node,
  node,
  pictureNode,
  sprite,
} from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { BodyBox, BodyCircle, RigidBody } from '../../../engine/physics';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { solutionMarks } from '../../../kits/tips/solutionMarks';
import { asWay, solvedTip } from '../../../kits/tips/tipPicture';
import * as art from './art';
import { BallNodeLogic } from './BallNodeLogic';
import { Tag } from './CrocodileCandyDef';
import { CrocodileCandyGameLogic } from './CrocodileCandyGameLogic';
import { KeyNodeLogic } from './KeyNodeLogic';
import { SlideGateLogic } from './SlideGateLogic';
import {
  ballRadius,
  ballsInHeap,
  bombRadius,
  type CandyLevel,
  type Chamber,
  chambersOf,
  firstNumbered,
  handleOf,
  openingOf,
  pinColours,
  pinLookOf,
  wallsOf,
  wallWidth,
  waterLine,
} from './things';
import { ZhaDanLogic } from './ZhaDanLogic';

/** Far enough to leave the widest screen. */
const pinWay = 900;
/** Without it, candy shoots up the far side of the funnel and out by the opening of a slide. */
const ballDamping = 2;
/**
 * Shared by candy and bombs. A body that sleeps is left out of the simulation until something
 * wakes it; with sleep off, a heap at rest stays in play. Fixed rotation keeps stripes and fuse
 * from turning.
 */
const loose = { gravityScale: 2.5, maySleep: false, fixedRotation: true };

/**
 * Lays a bar from the first spot to the second. The node stands at the first spot and is turned
 * towards the second, so the body is built along its own x and moved by half its length: spots 340
 * apart give an offset of 170.
 */
function span([ax, ay]: Spot, [bx, by]: Spot) {
  const length = Math.round(Math.hypot(bx - ax, by - ay));
  const bar = { size: { width: length, height: wallWidth }, offset: { x: length / 2, y: 0 }, friction: 0 };
  return { length, bar, place: { x: ax, y: ay, angle: angleOf({ x: bx - ax, y: by - ay }) } };
}

function wall([from, to]: readonly [Spot, Spot]): Node {
  const { bar, place } = span(from, to);
  return node('wall', place, [component(RigidBody, { type: 'static' }), component(BodyBox, bar)]);
}

/**
 * The bar runs from tip to heel, so a pin with its handle on the left is turned by about 180
 * degrees. Scaling the picture by `side` sets it upright again, and the number undoes the angle
 * for itself. pinColours has eight entries, so a ninth pin would throw here.
 */
function pin(chamber: Chamber, index: number, level: number): Node {
  const { tip, heel, side } = chamber;
  const { length, bar, place } = span(tip, heel);
  // Goes from the tip through the heel and on, so the pin leaves along its own line even when it
  // slopes. A tip at x = 170 with its heel at −170 ends at 170 − 340 × 900 / 340 = −730.
  const [endPosX, endPosY] = [0, 1].map((i) => tip[i] + ((heel[i] - tip[i]) * pinWay) / length);
  const picture = art.pinPicture(length, pinColours[index][0], pinLookOf(level));
  return node('pin', { ...place, size: [picture.width + 14, 92], anchor: [0, 0.5] }, [
    component(RigidBody, { type: 'animated' }),
    component(BodyBox, bar),
    component(KeyNodeLogic, { endPosX, endPosY, moveSpeed: 900 }),
    pictureNode('look', picture, { anchor: [0, 0.5], scaleY: side }),
    level >= firstNumbered &&
      node('number', { x: picture.width - 46, angle: -place.angle }, [label(String(index + 1), 28, { color: ink })]),
  ]);
}

/** Shuts the opening of a slide, and isn't there until then. */
function gate(chamber: Chamber, level: number): Node {
  const [[x, top], [, bottom]] = openingOf(chamber);
  const height = top - bottom;
  // The node stands at the upper edge of the opening, and both body and picture hang down from it.
  // In a tower of three floors, each 190 high, the gate is 190 − 24 = 166 high.
  const bar = { size: { width: wallWidth, height }, offset: { x: 0, y: -height / 2 }, friction: 0 };
  return node('gate', { x, y: top, active: false }, [
    pictureNode('look', art.gate(height, level), { anchor: [0.5, 1] }),
    component(RigidBody, { type: 'static' }),
    component(BodyBox, bar),
  ]);
}

function heap({ holds, left, right, floor }: Chamber): Node[] {
  const pitch = 2 * ballRadius + 2;
  // The room is the chamber less the wall and a margin of 12. The funnel, 148 wide, takes
  // floor(118 / 36) = 3 in a row and so needs four rows for ten balls; a tower 340 wide would take
  // 8 but is held to 5.
  const inRow = Math.min(5, Math.floor((right - left - wallWidth - 12) / pitch));
  return Array.from({ length: ballsInHeap }, (_, i) => {
    const row = Math.floor(i / inRow);
    // Rows are centred, then shifted by 5 to either side in turn, so that no ball starts exactly
    // above the one below it and balances there.
    const x = (left + right) / 2 + ((i % inRow) - (inRow - 1) / 2) * pitch + (row % 2 ? 5 : -5);
    const ball = node('ball', { x, y: floor + 30 + row * pitch, size: [2 * ballRadius, 2 * ballRadius] }, [
      sprite(art.whiteCandy()),
      component(RigidBody, { ...loose, damping: ballDamping, reportsContacts: true }),
      component(BodyCircle, { radius: ballRadius, tag: Tag.ball, friction: 0, restitution: 0.15 }),
      component(CircleCollider, { radius: ballRadius, tag: Tag.ball }),
    ]);
    ball.addComponent(BallNodeLogic, { imageArr: art.candies(), ballSpeed: 110 }).initBall(holds === 'w', 1);
    return ball;
  });
}

/**
 * The collider reaches 3 beyond the body. Bodies that merely touch therefore overlap as colliders,
 * and the contact that lights the bomb is noticed.
 */
const bomb = ({ left, right, floor }: Chamber) =>
  node('bomb', { x: (left + right) / 2, y: floor + bombRadius + 10 }, [
    component(RigidBody, loose),
    component(BodyCircle, { radius: bombRadius, friction: 0 }),
    component(CircleCollider, { radius: bombRadius + 3, tag: Tag.bomb }),
    component(ZhaDanLogic),
    node('figure', {}, [component(Figure, { data: art.bomb, auto: 'daiji' })]),
  ]);

const zone = (tag: number, y: number, width: number, height: number) =>
  node('zone', { y }, [component(BoxCollider, { tag, size: { width, height } })]);

/**
 * Level numbers start at 14001, so 14001 is level 1, which alone gets the guide hand.
 */
export function candyLevel(data: CandyLevel, number: number): Node {
  const level = number - 14000;
  const chambers = chambersOf(data);
  const ballsNode = node('balls', {}, chambers.filter(({ holds }) => 'cw'.includes(holds)).flatMap(heap));
  // Turned so that the open jaws point up at the spout.
  const eYu = node('eyu', { x: 88, y: -425, angle: 73, scale: 0.85 }, [component(Figure, { data: crocodile })]);
  const share = node('share', { x: -20, y: 44 }, [label('0', 46, { color: ink })]);
  // The handle of the first pin to pull, where the guide hand points.
  const [x, y] = handleOf(chambers[data.order[0]]);
  const pins = chambers.map((chamber, i) => pin(chamber, i, level));
  const bombs = node('bombs', {}, chambers.filter(({ holds }) => holds === 'b').map(bomb));
  // Each slide gets a gate, and the logic that shuts it goes on the slide's own pin. It also gets
  // the bombs, since an opening in which one lies has to stay open.
  const gates = chambers.flatMap((chamber, i) => {
    if (chamber.holds !== '/') return [];
    const made = gate(chamber, level);
    pins[i].addComponent(SlideGateLogic, { gate: made, bombs });
    return [made];
  });
  // The zones follow the fall. The spout ends at −305, the noWhite zone spans −320 to −360 and the
  // crocodile's −395 to −465, so candy meets them in that order. The line zone lies below the
  // water and is far wider than the machine, to meet what leaves by a slide.
  return node('crocodileCandy', {}, [
    component(CrocodileCandyGameLogic, {
      ballsNode,
      ballNum: ballsNode.children.length,
      eYuSpine: eYu.get(Figure),
      numLabel: share.get(Label),
    }),
    backdrop((width, height) => world(level % 10 < 6 ? 'park' : 'canyon', width, height, level % 4)),
    pictureNode('far water', art.pond(false), { x: 20, y: waterLine + 70, anchor: [0.5, 1] }),
    node('sign', { x: -215, y: -430 }, [
      pictureNode('board', art.scoreSign()),
      share,
      node('percent', { x: 46, y: 40 }, [label('%', 32, { color: ink })]),
    ]),
    pictureNode('glass', art.machineBack(data), { y: art.machineY }),
    node('walls', {}, wallsOf(data).map(wall)),
    pictureNode('shoulders', art.shoulders(), { y: -590 }),
    ballsNode,
    eYu,
    pictureNode('frame', art.machineFrame(data, level), { y: art.machineY }),
    node('gates', {}, gates),
    node('pins', {}, pins),
    bombs,
    pictureNode('water', art.pond(true), { y: waterLine - 10, anchor: [0.5, 1] }),
    zone(Tag.noWhite, -340, 260, 40),
    zone(Tag.crocodile, -430, 290, 70),
    zone(Tag.line, waterLine - 80, 6000, 100),
    level === 1 &&
      guideHand([
        [x + 30, y - 30],
        [x, y],
      ]),
  ]);
}

/** The order of the pins, over the candy that the level itself still hides when the tip is drawn. */
export function candyTip(level: Node, { solution }: CandyLevel): Node {
  // Showing the balls and adding the marks is done on the copy, so the level in play keeps its own
  // state.
  const tip = solvedTip(level, (copyOf) => {
    copyOf(level.child('balls')!).active = true;
    copyOf(level).add(solutionMarks(solution));
  });
  return solution.length > 1 ? asWay(tip) : tip;
}
