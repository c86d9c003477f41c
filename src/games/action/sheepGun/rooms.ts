// The rooms that most players see, laid out by hand: one idea each, in the order in which they build on each other.
import type { Spot } from '../../../kits/replay/solution';
import { type Box, JianCiMoveType, room, thick } from '../common/oneShot/board';
import type { Layout } from '../common/oneShot/making/make';

/**
 * `make` takes `plan` off and hands the rest to `makeBoard` as the room. It tells a room made by
 * hand by its `walls`; without them it would fall back on the furniture, which is undefined for
 * these levels. So `walls` must be there, even if it holds just one box.
 */
export interface Room extends Layout {
  /** What it asks for, as `Plan` explains. */
  plan: string;
}

const { Down, Left } = JianCiMoveType;
/**
 * x runs from `-side` at the left wall to `side` at the right one, and y grows upward from
 * `floor`, the other way round than in the drawings of art.ts.
 */
const { side, floor } = room;

/** A shelf with its top at `y`. */
const shelf = (from: number, to: number, y: number): Box => [(from + to) / 2, y - thick / 2, to - from, thick];
/**
 * An upright wall with its middle at `x`; `from` is the lower end and must be less than `to`, or
 * the height turns negative. `post(30, 60, 140)` is centred at y 100 and 80 tall.
 */
const post = (x: number, from: number, to: number): Box => [x, (from + to) / 2, thick, to - from];
/** Of the springy kind: "/" turns up into right, "\" turns up into left. */
const spring = (x: number, y: number, length: number, lean: '/' | '\\'): Box => [
  x,
  y,
  length,
  thick,
  lean === '/' ? 45 : -45,
];
/** Walls round a target: left, right, top and bottom, as far as they are named. */
function nook([x, y]: Spot, sides: string, tall: number, half: number): Box[] {
  // Lid and bottom reach over the posts at both ends, but are cut off at the walls of the room.
  // The posts are not cut: for a target at `near`, the right post would lie beyond the wall, so
  // such rooms leave out that letter and let the wall of the room close the side.
  const [left, right] = [x - half - thick, x + half + thick].map((at) => Math.max(-side, Math.min(side, at)));
  const walls: Record<string, Box> = {
    l: post(x - half - thick / 2, y, y + tall),
    r: post(x + half + thick / 2, y, y + tall),
    t: shelf(left, right, y + tall + thick),
    b: shelf(left, right, y),
  };
  // The boxes come in the order of the letters, so `hut(at, 'l')[0]` is the left wall alone, just
  // as it would stand in the full hut. Rooms use this to make one side a cover. A letter other
  // than l, r, t and b would give undefined. The free space inside is `2 * half` wide and `tall`
  // high, since the lid's underside lies at `y + tall` and the bottom's top at `y`.
  return [...sides].map((letter) => walls[letter]);
}
/** Round a figure, and round a goal. */
const hut = (at: Spot, sides: string, tall = 196) => nook(at, sides, tall, 84);
/**
 * The free space is 208 by 180. The `goal` drawing is 192 by 156, so at that size it has 8 to
 * spare on either side and 24 above. Around a figure, `hut` leaves 168 by 196.
 */
const stand = (at: Spot, sides: string, tall = 180) => nook(at, sides, tall, 104);
/** Where figures and goals stand at a wall. */
const [near, goalNear] = [side - 84, side - 104];

/**
 * Nineteen rooms, as many as the first stretch of `course`; the first nine get the full `luck` of
 * 1 in `make`. The y of a shooter, target or bomb is the floor or the top of the shelf beneath it,
 * so both must be moved together: in the first room the target at [50, 0] stands on `shelf(-side,
 * 105, 0)`. A side that serves as cover is left out of the walls, or a solid one would stand in
 * the same place. For the hammer the hut has no lid: its wall ends at −160 + 290 = 130, and the
 * mover waits at 140.
 */
const farm: Room[] = [
  { idea: 'first bounce', plan: 'R', shooter: [-240, floor], target: [50, 0], walls: [shelf(-side, 105, 0)] },
  { idea: 'over the wall', plan: '1', shooter: [-240, floor], target: [240, floor], walls: [post(0, floor, 70)] },
  {
    idea: 'behind the back',
    plan: '1',
    shooter: [230, 130],
    target: [170, floor],
    walls: [shelf(155, side, 130), shelf(55, side, -135)],
  },
  {
    idea: 'springboard',
    plan: '1',
    shooter: [-240, floor],
    target: [230, 170],
    walls: [shelf(-45, side, 170), spring(-185, 290, 280, '/')],
  },
  {
    idea: 'bomb',
    plan: 'bomb0',
    shooter: [-240, 60],
    target: [near, floor],
    bomb: [-20, floor],
    walls: [shelf(-side, -194, 60), ...hut([near, floor], 'lt', 330)],
  },
  {
    idea: 'hammer',
    plan: 'hammer1',
    shooter: [-240, floor],
    target: [near, -160],
    movers: [[near, 140, Down]],
    walls: hut([near, -160], 'bl', 290),
  },
  {
    idea: 'portal',
    plan: 'portal0',
    shooter: [-240, floor],
    target: [-20, 60],
    portal: [273, -165],
    // The lower shelf ends where a ball to the middle of the portal still passes it.
    walls: [...hut([-20, 60], 'lrtb', 312), shelf(160, side, -50), shelf(205, side, -240)],
  },
  {
    idea: 'paper door',
    plan: 'rub0',
    shooter: [-240, -200],
    target: [near, floor],
    cover: { how: 'rub', box: hut([near, floor], 'l')[0] },
    walls: [shelf(-side, -194, -200), ...hut([near, floor], 't')],
  },
  {
    idea: 'out of the box',
    plan: 'lift0',
    shooter: [-240, -200],
    target: [near, floor],
    lift: 226,
    walls: [shelf(-side, -194, -200), ...hut([near, floor], 'lt'), shelf(100, side, 40)],
  },
  {
    idea: 'under the table',
    plan: '1',
    shooter: [-240, 170],
    target: [near, floor],
    walls: [shelf(-side, -194, 170), shelf(120, side, -225)],
  },
  {
    idea: 'switchback',
    plan: '2',
    shooter: [-240, floor],
    target: [180, 80],
    walls: [shelf(40, side, 80), shelf(-side, 40, -190)],
  },
  {
    idea: 'long ride',
    plan: 'ram1',
    shooter: [-240, floor],
    target: [-near, 60],
    movers: [[90, 146, Left]],
    walls: [shelf(-side, 170, 60), ...hut([-near, 60], 't')],
  },
  {
    idea: 'bomb in a bowl',
    plan: 'bomb1',
    shooter: [-240, floor],
    target: [near, floor],
    bomb: [120, 60],
    walls: [...hut([near, floor], 'lt', 330), shelf(15, 225, 60), post(30, 60, 140), post(210, 60, 140)],
  },
  {
    idea: 'periscope',
    plan: '2',
    shooter: [-240, floor],
    target: [200, floor],
    walls: [post(60, floor, 120), spring(-190, 300, 240, '/'), spring(200, 300, 240, '\\')],
  },
  {
    idea: 'paper roof',
    plan: 'rub1',
    shooter: [-240, floor],
    target: [100, floor],
    cover: { how: 'rub', box: hut([100, floor], 't')[0] },
    walls: hut([100, floor], 'lr'),
  },
  {
    idea: 'portal upstairs',
    plan: 'portal1',
    shooter: [240, floor],
    target: [-near, -130],
    portal: [273, 230],
    walls: hut([-near, -130], 'rtb', 312),
    loose: [shelf(90, side, 60)],
  },
  {
    idea: 'through the gap',
    plan: '1',
    shooter: [-240, -100],
    target: [40, floor],
    walls: [shelf(-side, -194, -100)],
    loose: [post(-40, floor, -170), post(-40, 0, room.ceiling)],
  },
  {
    idea: 'the other hammer',
    plan: 'decoy1',
    shooter: [-240, floor],
    target: [100, -160],
    movers: [
      [100, 140, Down],
      [-240, -130, Down],
    ],
    walls: hut([100, -160], 'blr', 290),
  },
  {
    idea: 'up and round',
    plan: 'lift1',
    shooter: [240, floor],
    target: [-near, floor],
    lift: 226,
    walls: hut([-near, floor], 'rt'),
    loose: [post(0, floor, -60)],
  },
];

/**
 * A cover's box is middle and size: [77, −340, 80, 180] spans x 37 to 117 and y −430 to −250, as
 * tall as the space in a `stand`. A gate's `by` is upright and larger than its box, 230 against
 * 180, while that of a drag is level. `walk` has a sign: 260 from −240 leads to 20, which is 56
 * short of the shelf's end at 76, and −260 from 240 mirrors this. Goals to be stretched stand in a
 * nook of only 116 by 92, closed on all four sides. The last room is the u-turn again, with a
 * cover and a lid added.
 */
const football: Room[] = [
  {
    idea: 'wall pass',
    plan: 'R',
    shooter: [0, floor],
    target: [-goalNear, -130],
    walls: [shelf(-side, -100, -130)],
  },
  {
    idea: 'low roof',
    plan: '1',
    shooter: [-240, floor],
    target: [goalNear, floor],
    walls: [post(20, floor, -150)],
    loose: [shelf(-130, 130, 170)],
  },
  {
    idea: 'under the stand',
    plan: '1',
    shooter: [180, 100],
    target: [goalNear, floor],
    walls: [shelf(124, side, 100), shelf(40, side, -170)],
  },
  {
    idea: 'rub the defender out',
    plan: 'rub0',
    shooter: [-240, -250],
    target: [goalNear, floor],
    cover: { how: 'rub', box: [77, -340, 80, 180] },
    walls: [shelf(-side, -184, -250), ...stand([goalNear, floor], 't')],
  },
  {
    idea: 'corner spring',
    plan: '1',
    shooter: [-120, floor],
    target: [goalNear, 170],
    walls: [shelf(60, side, 170), spring(-50, 250, 240, '/')],
  },
  {
    idea: 'switchback',
    plan: '2',
    shooter: [240, floor],
    target: [-120, 100],
    walls: [shelf(-side, -20, 100), shelf(-60, side, -180)],
  },
  {
    idea: 'pull the defender away',
    plan: 'drag0',
    shooter: [240, -60],
    target: [-goalNear, floor],
    cover: { how: 'drag', box: [-77, -340, 80, 180], by: [290, 0] },
    walls: [shelf(184, side, -60), ...stand([-goalNear, floor], 't')],
  },
  {
    idea: 'pinball',
    plan: '1',
    shooter: [-240, floor],
    target: [goalNear, floor],
    walls: [post(34, floor, -170)],
    bumpers: [
      [34, 20, 36],
      [-200, 230, 44],
      [250, 260, 44],
    ],
  },
  {
    idea: 'pull the goal large',
    plan: 'stretch0',
    shooter: [-240, floor],
    target: [150, -170],
    stretch: true,
    walls: [...nook([150, -170], 'lrtb', 92, 58), shelf(20, side, 110), post(-10, 110, 300)],
  },
  {
    idea: 'goalkeeper',
    plan: 'gate0',
    shooter: [-240, floor],
    target: [goalNear, floor],
    cover: { how: 'gate', box: [60, -340, 80, 180], by: [0, 230] },
    walls: stand([goalNear, floor], 't'),
  },
  {
    idea: 'run up',
    plan: 'walk1',
    shooter: [-240, 140],
    walk: 260,
    target: [0, floor],
    walls: [shelf(-side, 76, 140), shelf(-side, -50, 370)],
  },
  {
    idea: 'u-turn',
    plan: '2',
    shooter: [-240, 100],
    target: [-goalNear, floor],
    walls: [shelf(-side, 90, 100), spring(230, 150, 220, '\\'), spring(230, -340, 220, '/')],
  },
  {
    idea: 'rub, then off the wall',
    plan: 'rub1',
    shooter: [240, 60],
    target: [goalNear, floor],
    cover: { how: 'rub', box: [77, -340, 80, 180] },
    walls: [shelf(184, side, 60), ...stand([goalNear, floor], 't')],
  },
  {
    idea: 'over the edge',
    plan: 'SS',
    shooter: [-240, floor],
    target: [-110, 130],
    walls: [shelf(-side, 70, 130)],
    loose: [spring(250, -360, 240, '/'), spring(190, 215, 230, '\\')],
  },
  {
    idea: 'large goal, long way',
    plan: 'stretch1',
    shooter: [240, floor],
    target: [150, 60],
    stretch: true,
    walls: [...nook([150, 60], 'lrtb', 92, 58), shelf(0, side, -130)],
  },
  {
    idea: 'lift shaft',
    plan: '3',
    shooter: [-240, floor],
    target: [-20, 170],
    walls: [shelf(-side, 95, 170), post(80, -150, 140)],
  },
  {
    idea: 'pull, then off the wall',
    plan: 'drag1',
    shooter: [-240, 170],
    target: [-goalNear, floor],
    cover: { how: 'drag', box: [-77, -340, 80, 180], by: [290, 0] },
    walls: [shelf(-side, -184, 170), ...stand([-goalNear, floor], 't')],
  },
  {
    idea: 'keeper, off the wall',
    plan: 'gate1',
    shooter: [160, 100],
    target: [goalNear, floor],
    cover: { how: 'gate', box: [70, -340, 80, 180], by: [0, 230] },
    walls: [shelf(103, 229, 100), ...stand([goalNear, floor], 't')],
  },
  {
    idea: 'run up to the corner',
    plan: 'walk1',
    shooter: [240, -60],
    walk: -260,
    target: [goalNear, floor],
    walls: [shelf(-76, side, -60), shelf(50, side, 170)],
  },
  {
    idea: 'corner to corner',
    plan: '2',
    shooter: [240, floor],
    target: [-190, floor],
    walls: [post(-20, floor, 0), spring(190, 90, 240, '\\'), spring(-190, 90, 240, '/')],
  },
  {
    idea: 'spring, then a defender',
    plan: 'rub1',
    shooter: [-240, floor],
    target: [goalNear, 60],
    cover: { how: 'rub', box: [77, 150, 80, 180] },
    walls: [shelf(-20, side, 60), ...stand([goalNear, 60], 't'), spring(-190, 166, 240, '/')],
  },
  {
    idea: 'into the pocket',
    plan: '1',
    shooter: [240, floor],
    target: [-goalNear, 40],
    walls: [...stand([-goalNear, 40], 'rb', 100)],
    bumpers: [
      [130, 120, 50],
      [-60, -150, 44],
    ],
  },
  {
    idea: 'goal over the edge',
    plan: 'stretch1',
    shooter: [-240, 170],
    target: [0, -330],
    stretch: true,
    walls: [...nook([0, -330], 'lrtb', 92, 58), shelf(-side, -184, 170), shelf(-140, 110, 0)],
  },
  {
    idea: 'spring under the roof',
    plan: '2',
    shooter: [-240, 60],
    target: [goalNear, floor],
    walls: [shelf(-side, -60, 60), post(60, floor, 120)],
    loose: [spring(210, 300, 220, '\\')],
  },
  {
    idea: 'round to the defender',
    plan: 'rub2',
    shooter: [-240, 100],
    target: [-goalNear, floor],
    cover: { how: 'rub', box: [-77, -340, 80, 180] },
    walls: [
      shelf(-side, 90, 100),
      spring(230, 150, 220, '\\'),
      spring(230, -340, 220, '/'),
      ...stand([-goalNear, floor], 't'),
    ],
  },
];

/**
 * Ten rooms for a stretch of fifteen levels; the other five come from `drawn` in maker.ts. The
 * missing letters of a hut are the way in: 'lr' is open at the top, 'lt' on the right. On the snow
 * slope, a ball flying right at y 200 meets the middle of the spring at x 235 and is turned down,
 * between 106 and 274, where the hut's space lies. Doors that slide are the hut's own left wall,
 * 196 tall, and `by` takes them 206 up. Posts that end at `room.ceiling` hang from above, with
 * their free end at `from`.
 */
const christmas: Room[] = [
  {
    idea: 'down the chimney',
    plan: '1',
    shooter: [-240, floor],
    target: [80, floor],
    walls: hut([80, floor], 'lr', 220),
  },
  {
    idea: 'in at the back door',
    plan: '1',
    shooter: [-240, -60],
    target: [0, floor],
    walls: [shelf(-side, -194, -60), ...hut([0, floor], 'lt')],
  },
  {
    idea: 'sliding door',
    plan: 'gate1',
    shooter: [-120, floor],
    target: [near, -40],
    cover: { how: 'gate', box: hut([near, -40], 'l')[0], by: [0, 206] },
    walls: hut([near, -40], 'tb'),
    loose: [shelf(-85, 35, -140)],
  },
  {
    idea: 'off the snow slope',
    plan: 'S',
    shooter: [-240, 130],
    target: [190, floor],
    walls: [shelf(-side, -194, 130), ...hut([190, floor], 'l', 300), spring(235, 200, 220, '\\')],
  },
  {
    idea: 'baubles',
    plan: '1',
    shooter: [-240, floor],
    target: [0, 80],
    walls: [shelf(-90, 90, 80)],
    bumpers: [
      [-200, 210, 44],
      [200, 330, 44],
      [0, -90, 40],
    ],
  },
  {
    idea: 'icicles',
    plan: '1',
    shooter: [-100, floor],
    target: [-near, 110],
    walls: [shelf(-side, -140, 110), post(-30, 250, room.ceiling), post(90, 180, room.ceiling)],
  },
  {
    idea: 'door downstairs',
    plan: 'gate1',
    shooter: [60, 130],
    target: [near, floor],
    cover: { how: 'gate', box: hut([near, floor], 'l')[0], by: [0, 206] },
    walls: [shelf(14, 130, 130), ...hut([near, floor], 't')],
  },
  {
    idea: 'three floors',
    plan: '3',
    shooter: [240, floor],
    target: [20, 190],
    walls: [shelf(-95, side, 190), post(-80, -150, 160)],
  },
  {
    idea: 'round two corners',
    plan: '2',
    shooter: [-240, 130],
    target: [-near, floor],
    walls: [shelf(-side, 90, 130), spring(230, 180, 220, '\\'), spring(230, -310, 220, '/'), post(-100, floor, -400)],
  },
  {
    idea: 'zigzag to bed',
    plan: '2',
    shooter: [240, 190],
    target: [-near, floor],
    walls: [shelf(194, side, 190), shelf(-side, 40, -130)],
  },
];

/**
 * The order has to follow `course`, because `make` pairs room and theme by index: 19 farm, 25
 * football and 10 christmas rooms fill levels 0 to 53. The furniture of `drawn` begins at
 * `rooms.length`, so one room more or less here shifts all of it by a level, and its 71 entries
 * would no longer fill the 125 levels exactly.
 */
export const rooms: readonly Room[] = [...farm, ...football, ...christmas];
