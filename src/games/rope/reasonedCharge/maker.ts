/*
 * Holds the boards as data, each with the moves that solve it, and hands them out under their
 * level numbers. Small helpers fill in what the boards share, so that an entry shows just what is
 * special about it. Places in a solution are written by hand and must agree with the layout above
 * them: whoever moves a plug or a socket has to change the moves too. The tests play these
 * solutions with changes, so the order of the moves counts there as well.
 */
import type { Spot } from '../../../engine/geometry';
import type { Solved } from '../../../kits/gameBundle';
import type { Move } from '../../../kits/replay/solution';
import type { ChargeLevel, Phone } from './level';

const drag = (...way: Spot[]): Move => ({ drag: way });
/** Comes from below, so as to pass no other socket point. */
const plugIn = (from: Spot, [x, y]: Spot): Move => drag(from, [x, y - 90], [x, y]);
/**
 * `x` is the middle of the row and the points are 104 apart: two columns around 0 lie at -52 and
 * 52, three around -40 at -144, -40 and 64.
 */
const row = (x: number, y: number, columns: number) => ({ at: [x, y] as const, columns, rows: 1 });
/**
 * `more` is spread last and so can replace the usual place and shape.
 */
const phone = (x: number, colour: Phone['colour'], more: Partial<Phone> = {}): Phone => ({
  at: [x, -120],
  shape: 'small',
  colour,
  ...more,
});
/**
 * Drags the empty wall 450 to the left, farther than the `pan` of 380 at which the room stops.
 * Later moves still use the room's places: a port at 610 is then seen at 230.
 */
const look: Spot[] = [
  [250, 340],
  [-200, 340],
];

/**
 * The position in this list makes the level number, so a new board belongs at the end. In the
 * third board, the points are at -156, -52, 52 and 156; the wide plug at 156 leaves -156 and -52
 * to the small ones.
 */
const boards: (ChargeLevel & Solved)[] = [
  {
    idea: 'plug in',
    phones: [phone(-190, 'berry'), phone(190, 'sky')],
    walls: [row(-190, 260, 1), row(190, 260, 1)],
    guide: [
      [-190, -120],
      [-190, 260],
    ],
    solution: [plugIn([-190, -120], [-190, 260]), plugIn([190, -120], [190, 260])],
  },
  {
    idea: 'a strip needs power too',
    phones: [phone(-190, 'berry'), phone(190, 'sky')],
    walls: [row(-200, 370, 1)],
    strip: { ...row(0, 120, 2), plug: { at: [230, 340], shape: 'small', colour: 'orange' } },
    solution: [drag([230, 340], [-200, 370]), plugIn([-190, -120], [-52, 120]), plugIn([190, -120], [52, 120])],
  },
  {
    idea: 'the wide plug goes to the end',
    phones: [phone(-250, 'berry'), phone(0, 'grape', { shape: 'wide' }), phone(250, 'leaf')],
    walls: [row(0, 260, 4)],
    solution: [plugIn([0, -120], [156, 260]), plugIn([-250, -120], [-156, 260]), plugIn([250, -120], [-52, 260])],
  },
  {
    idea: 'behind the picture',
    phones: [phone(-190, 'orange'), phone(190, 'teal')],
    walls: [row(-190, 200, 1), row(160, 290, 1)],
    painting: [160, 290],
    solution: [drag([160, 290], [-100, 400]), plugIn([-190, -120], [-190, 200]), plugIn([190, -120], [160, 290])],
  },
  {
    idea: 'pull the strip out',
    phones: [phone(-230, 'berry', { at: [-230, -150] }), phone(0, 'sun'), phone(230, 'grape')],
    drawer: 170,
    guide: [
      [-5, 170],
      [215, 170],
    ],
    solution: [
      drag([-5, 170], [250, 170]),
      plugIn([230, -120], [215, 170]),
      plugIn([0, -120], [111, 170]),
      drag([-230, -150], [10, -100], [10, 170]),
    ],
  },
  {
    idea: 'take the adapter off',
    phones: [phone(-170, 'sky', { splits: true }), phone(200, 'berry')],
    walls: [row(0, 280, 2)],
    solution: [{ tap: [-170, -120], times: 2 }, plugIn([-170, -130], [-52, 280]), plugIn([200, -120], [52, 280])],
  },
  {
    idea: 'join head and cable',
    phones: [phone(-170, 'leaf', { head: [240, 130] }), phone(170, 'grape', { head: [-240, 130] })],
    walls: [row(0, 350, 2)],
    guide: [
      [240, 130],
      [-170, -120],
    ],
    solution: [
      drag([240, 130], [-170, -120], [-52, 200], [-52, 350]),
      drag([-240, 130], [170, -120], [52, 200], [52, 350]),
    ],
  },
  {
    idea: 'the room goes on',
    phones: [phone(-170, 'orange'), phone(200, 'sky', { isUsb: true })],
    walls: [row(-120, 220, 1)],
    usbPort: [610, 220],
    pan: 380,
    guide: look,
    solution: [plugIn([-170, -120], [-120, 220]), drag(...look), plugIn([200, -120], [610, 220])],
  },
  {
    idea: 'all at once',
    phones: [
      phone(-250, 'berry', { shape: 'big' }),
      phone(0, 'leaf', { head: [-240, 380] }),
      phone(250, 'grape', { shape: 'big' }),
    ],
    walls: [row(610, 260, 1)],
    strip: { ...row(-40, 140, 3), plug: { at: [270, 200], shape: 'small', colour: 'orange' } },
    painting: [610, 260],
    pan: 380,
    solution: [
      drag([-240, 380], [-290, 60], [0, -120], [-40, 50], [-40, 140]),
      plugIn([-250, -120], [-144, 140]),
      plugIn([250, -120], [64, 140]),
      drag(...look),
      drag([610, 260], [600, -60]),
      drag([270, 200], [610, 260]),
    ],
  },
];

/**
 * Nine boards give 67001 to 67009, the same range as in the level config; a tenth would need a
 * longer range there.
 */
export const make = () => Object.fromEntries(boards.map((board, i) => [67001 + i, board]));
