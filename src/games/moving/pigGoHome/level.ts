/*
 * Builds the whole level from its description: the pen with its floor and fence, a gate and a line
 * of carts for each queue, onlookers in free corners and, if asked for, a wolf and a guiding hand.
 * The components are wired up here, so that PGHPigRoot later finds pigs that know their gate,
 * their direction and who follows them. Pigs are numbered from 1, queue by queue and front to
 * back, and both the guide and the solutions count on that order. The last functions turn such
 * numbers into places to tap.
 */
import { wolf as wolfFigure } from '../../../art/figures/cast';
import { farmer } from '../../../art/figures/cast/farmer';
import { hen } from '../../../art/figures/cast/hen';
import { leaves, scuffle } from '../../../art/figures/effects';
import { groundPicture } from '../../../art/scenery/beyond';
import { component, Figure, type FigureData, Layout, type Node, node, pictureNode, prefab } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Solved } from '../../../kits/gameBundle';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { fencePart, floorCell, type LookName, looks, threshold, wing, yard } from './art';
import { cartFigure } from './cart';
import { PGHBoxRoot } from './PGHBoxRoot';
import { PGHEffectRoot } from './PGHEffectRoot';
import { PGHLeafEffect } from './PGHLeafEffect';
import { PGHOpenDoor } from './PGHOpenDoor';
import { PGHPig } from './PGHPig';
import { PGHPigRoot } from './PGHPigRoot';
import { PHGWolf } from './PHGWolf';
import { PigGoHomeGameLogic } from './PigGoHomeGameLogic';
import {
  freeCorners,
  gap,
  gateOf,
  inward,
  type Pen,
  type PenPlace,
  placeOf,
  type Queue,
  type Side,
  sides,
} from './pen';
import { Upright } from './Upright';

export interface PigLevel extends Pen {
  idea?: string;
  look: LookName;
  /** The pig that the hand shows, from 1: the one to tap first. */
  guide?: number;
}

/** Units a second. */
const pigSpeed = 2000;
const wolfSpeed = 1100;

/** Where somebody looks who goes in from that side. */
const angles: Record<Side, number> = { left: 0, right: 180, bottom: 90, top: -90 };

const burst = (name: string, data: FigureData) =>
  prefab(name, () => node(name, {}, [component(PGHLeafEffect), component(Figure, { data })]));
/**
 * What follows the slash must match the names sent with CreateEffect: the first is the default hit
 * effect of PGHPigRoot, the second is what the wolf asks for.
 */
export const effects = { 'prefab/叶子': burst('叶子', leaves), 'prefab/打斗': burst('打斗', scuffle) };

/** A point outside the pen, in line with a gate and so many cells from the fence. */
function outsideOf({ rows, cols }: Pen, { cell, x, y }: PenPlace, side: Side, line: number, far: number) {
  const { x: dx, y: dy } = inward[side];
  const [across, up] = [x + (line + 0.5 - cols / 2) * cell, y + (rows / 2 - line - 0.5) * cell];
  return dy ? { x: across, y: y + dy * (rows / 2 + far) * cell } : { x: x - dx * (cols / 2 + far) * cell, y: up };
}

/** The gate and those who wait before it, the first one first. */
function queueNodes(level: PigLevel, place: PenPlace, [side, line, ...lengths]: Queue) {
  const { look } = level;
  const { cell } = place;
  const angle = angles[side];
  const half = cell / 2 - 8;
  // The right wing is the left one mirrored. For a cell of 100 the hinges are at -42 and 42 and
  // each wing is 40 long, so at angle 0, to which PGHOpenDoor brings them, they all but meet. At
  // 100 degrees they stand open towards the queue.
  const wings = [-1, 1].map((end) =>
    node('wing', { x: end * half, scaleX: -end, angle: end * 100 }, [
      pictureNode('picture', wing(look, cell), { anchor: [0, 0.5] }),
    ]),
  );
  const openDoor = component(PGHOpenDoor, { wings });
  const gate = node('gate', { ...outsideOf(level, place, side, line, 0), angle: angle - 90 }, [
    openDoor,
    pictureNode('threshold', threshold(look, cell)),
    wings,
  ]);
  // Counts cells from the fence to the back of the last cart placed. A cart of 2 followed by one
  // of 1 puts the heads at gap + 0.5 and gap + 2.5.
  let far = gap;
  const pigs = lengths.map((occupyGrid) => {
    const head = outsideOf(level, place, side, line, far + 0.5);
    far += occupyGrid;
    // All pigs of a queue share initGridPos and moveDir, by which PGHPigRoot gets from a tapped
    // pig to the one at the gate. posDir rests on the order of the sides, and the wolf picks its
    // way by it.
    const pig = component(PGHPig, {
      occupyGrid,
      moveSpeed: pigSpeed,
      initGridPos: gateOf(level, side, line),
      moveDir: inward[side],
      twinkTime: 0.4,
      posDir: sides.indexOf(side) + 1,
    });
    // The node stands at the middle of the head's cell: for two cells that is 0.75 of the length.
    // The figure is then moved back by half a cell to the middle of the cart and turned back, as
    // it is already drawn for its side.
    const anchor = [1 - 0.5 / occupyGrid, 0.5] as const;
    return node('pig', { ...head, angle, size: [occupyGrid * cell, cell], anchor }, [
      pig,
      node('figure', { x: (-(occupyGrid - 1) / 2) * cell, angle: -angle }, [
        component(Figure, { data: cartFigure(occupyGrid, cell, side) }),
      ]),
    ]);
  });
  const logics = pigs.map((pig) => pig.get(PGHPig)!);
  // A queue needs at least one pig. The gate passes from pig to pig as they go in, and the last
  // one, whose followPig is undefined, closes it.
  logics[0].openDoor = openDoor;
  for (const [i, logic] of logics.entries()) logic.followPig = logics[i + 1];
  return { gate, pigs };
}

export function pigGoHomeLevel(level: PigLevel, number: number): Node {
  const { look, rows, cols, queues, wolf, guide } = level;
  const place = placeOf(level);
  const { cell, x, y, outside } = place;
  const [width, height] = [cols * cell, rows * cell];
  const doorRoot = node('doorRoot', { x, y });
  let count = 0;
  const boxRoot = component(PGHBoxRoot, {
    row: rows,
    col: cols,
    doorRoot,
    boxPrefab: prefab('cell', () => {
      // The shade follows from the order in which cells are made, which has to be row by row. With
      // 4 columns, cell 5 is in row 1, column 1; the sum 2 is even, so it is light.
      const i = count++;
      return pictureNode('cell', floorCell(look, cell, (Math.floor(i / cols) + (i % cols)) % 2 === 1));
    }),
    closeDoorPrefab: prefab('fence', () => pictureNode('fence', fencePart(look, cell))),
  });
  const waiting = queues.map((queue) => queueNodes(level, place, queue));
  const pigs = waiting.flatMap((queue) => queue.pigs);
  const guests = freeCorners(level, place).slice(0, 2);
  // Free means more than 110 from each guest and outside the rectangle of pen and queues. If the
  // pen is 400 wide around x = 0 with 3 cells of 100 outside on the left, that begins beyond -500.
  const isFree = (px: number, py: number) =>
    guests.every((guest) => Math.hypot(px - guest.x, py - guest.y) > 110) &&
    (Math.abs(px - x) > width / 2 + (px < x ? outside.left : outside.right) * cell ||
      Math.abs(py - y) > height / 2 + (py < y ? outside.bottom : outside.top) * cell);
  return node('pigGoHome', {}, [
    component(PigGoHomeGameLogic, { winDelay: 0.8, loseDelay: 0.8 }),
    backdrop(
      groundPicture(looks[look].ground, number % 7, {
        name: `pigGoHome ${number}`,
        // The picture counts from its top left corner with y downwards, the level from its middle
        // with y upwards: (0, 0) becomes (-375, 667).
        cover: (px, py) => !isFree(px - 375, 667 - py),
      }),
    ),
    guests.map((guest, i) => {
      const scale = (i ? 0.72 : 1) * guest.scale;
      return onlooker(i ? hen : farmer, { x: guest.x, y: guest.y - 61 * scale, scale });
    }),
    pictureNode('yard', yard(width + 30, height + 30), { x, y }),
    node('pen', { x, y }, [component(Layout, { kind: 'grid' }), boxRoot]),
    doorRoot,
    node('gates', {}, [waiting.map(({ gate }) => gate)]),
    node('pigs', { size: [1500, 2400] }, [
      component(PGHPigRoot, { boxRoot, isHasWolf: wolf, isAutoCheckGameLose: !wolf }),
      pigs,
    ]),
    wolf &&
      node('wolf', { x: x - width / 2 - 0.8 * cell, y: y + height / 2 + 0.85 * cell }, [
        component(PHGWolf, { moveSpeed: wolfSpeed }),
        node('upright', { scale: cell / 100 }, [
          component(Upright),
          node('figure', { y: -70 }, [component(Figure, { data: wolfFigure })]),
        ]),
      ]),
    node('effects', {}, [component(PGHEffectRoot)]),
    guide !== undefined && guideHand([tapOn(pigs[guide - 1])]),
  ]);
}

/** The middle of a pig, in the level's space. */
function tapOn({ x, y, angle, anchorX, width }: Pick<Node, 'x' | 'y' | 'angle' | 'anchorX' | 'width'>): Spot {
  // From the anchor in the head back to the middle: an anchor of 0.75 and a width of 200 give -50,
  // which at angle 90 is 50 below the head.
  const back = (0.5 - anchorX) * width;
  const radians = (angle * Math.PI) / 180;
  return [x + back * Math.cos(radians), y + back * Math.sin(radians)];
}

/** "3" taps the third pig, wherever it stands now. */
export const pigWords = (move: string): Solution => [
  { tap: tapOn(LevelRoot.inst.levelNode!.first(PGHPigRoot)!.pigs[Number(move) - 1].node) },
];

/** Whoever waits in a queue has come to its gate by then. */
export function pigTip(level: Node, { solution = [] }: PigLevel & Solved): Node {
  const { pigs } = level.first(PGHPigRoot)!;
  // Climbs the queue by looking for whoever has this pig behind it. It needs the links as they
  // were built, since a pig that goes in drops its own.
  const firstOf = (pig: PGHPig): PGHPig => {
    const ahead = pigs.find(({ followPig }) => followPig === pig);
    return ahead ? firstOf(ahead) : pig;
  };
  return tipPicture(level, solution, (move) => {
    const pig = pigs[Number(move) - 1];
    // The place is that of the first in the queue, but angle, anchor and width are the pig's own,
    // so a longer or shorter cart is still hit in its middle.
    const { x, y } = firstOf(pig).node;
    const { angle, anchorX, width } = pig.node;
    return [{ tap: tapOn({ x, y, angle, anchorX, width }) }];
  });
}
