/*
 * Draws the game's pictures as SVG markup put together from small shape helpers. Each has a name
 * and a box of left, top, width and height. Here y grows downward, so heights taken from the level
 * change their sign. Within a picture, what comes later in the list is painted over what came
 * before. The connectors' pictures share one box, so one can replace another without a shift.
 */
import magnet from '~icons/fluent-emoji-flat/magnet?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { screwMarkup } from '../../../art/things/metal';
import { cloudMarkup } from '../../../art/things/nature';
import { masonry, type WallColours } from '../common/walls/walls';
import { floorY, stone } from './things';

/**
 * Walls and floors have three shades each; the sky is what shows through the openings.
 */
const halls: readonly { wall: WallColours; sky: string; floor: WallColours }[] = [
  { wall: ['#FFF1D8', '#FDE8C6', '#F3D7AC'], sky: '#A8E0FB', floor: ['#E5AC78', '#C98552', '#AD6A40'] },
  { wall: ['#E6F4FD', '#D8ECFA', '#C2DDF2'], sky: '#FFE3BC', floor: ['#A9B4D6', '#8590BC', '#6F7AAB'] },
  { wall: ['#EEE6FB', '#E4DAF7', '#D2C5EE'], sky: '#A99BE6', floor: ['#B898D8', '#9673C2', '#7C59AB'] },
  { wall: ['#E6F7E6', '#D8F0DA', '#C0E2C6'], sky: '#BFE9FF', floor: ['#D8AB6C', '#B58447', '#9C6C38'] },
];

/** The inside of a mill tower. */
export function hallPicture(number: number) {
  // With four halls, level 1 gets index 1, level 4 gets 0 and level 5 gets 1 again. The picture's
  // name carries the index and not the number, so levels with the same hall ask for the same name.
  const index = number % halls.length;
  const { wall, sky, floor } = halls[index];
  return drawing(
    `gearRescue hall ${index}`,
    [-500, -1000, 1000, 2000],
    () => {
      // For r = 62 it goes from (-62, 112) up to y 0, over a half circle to x 62, and down to 112
      // again.
      const arch = (r: number) => `M${-r} ${r + 50}V0a${r} ${r} 0 0 1 ${2 * r} 0V${r + 50}z`;
      const opening =
        area(arch(76), wall[2]) +
        area(arch(62), sky) +
        at(0, 60, cloudMarkup, 0.5, 0, faded(0.8)) +
        line('M0-62V112M-62 14H62', wall[0], 8) +
        rect(-88, 112, 176, 18, 8, white);
      // The slanting ends at y -540 disappear behind the beam, which covers -570 to -518 and is
      // painted later.
      const braces = [-1, 1].map(
        (side) =>
          line(`M${400 * side}-400L${260 * side}-540`, material.woodGrain, 30) +
          rect(385 * side - 26, -1000, 52, 1500, 0, material.woodGrain),
      );
      // The ceiling boards lie 80 apart but are 72 high, so 8 of the dark ground shows between
      // them. Odd and even halls swap the heights of their two openings.
      return [
        masonry([-500, -1000, 1000, 1500], wall),
        at(-215, index % 2 ? -170 : -60, opening),
        at(215, index % 2 ? -60 : -170, opening),
        ...braces,
        rect(-500, -1000, 1000, 450, 0, material.woodLip),
        ...[-960, -880, -800, -720, -640].map((y) => rect(-500, y, 1000, 72, 0, floor[1])),
        rect(-500, -570, 1000, 52, 0, material.woodLip),
        rect(-500, -570, 1000, 42, 0, material.wood),
        ...[-300, -100, 100, 300].map((x) => at(x, -550, screwMarkup('slot', 11))),
        masonry([-500, -floorY, 1000, 500], [floor[1], floor[1], floor[2]]),
        rect(-500, -floorY - 4, 1000, 22, 0, floor[0]),
      ].join('');
    },
    0,
  );
}

/** What is kept in the mill, with a lamp on it. */
export const barrelPicture = drawing('gearRescue barrel', [-60, -170, 120, 170], () => {
  // The sides are 44 from the middle at top and foot and bulge to 51 halfway, since such a curve
  // goes only half of the way to its control point at 58.
  const body = 'M-44-100Q-58-50-44 0H44Q58-50 44-100z';
  return [
    oval(0, 0, 58, 9, ink, faded(0.14)),
    area(body, material.woodLip),
    area('M-44-100Q-58-50-44 0H-16V-100z', material.wood),
    line('M-16-100V0M16-100V0', material.woodGrain, 5),
    line('M-49-78H49M-49-24H49', material.metalLip, 10),
    disc(0, -132, 46, tone.sun.hi, faded(0.35)),
    rect(-17, -156, 34, 50, 10, tone.sun.hi),
    line('M-17-156H17M-20-104H20M0-156v-10', tone.cocoa.lip, 8),
  ].join('');
});

/** What a gear hangs on, from its axle up to the ceiling. */
export const bracketPicture = (length: number) =>
  drawing(
    `gearRescue bracket ${length}`,
    [-20, -length, 40, length],
    () => rect(-20, -length, 40, length, 0, material.metalLip) + rect(-12, -length, 16, length, 0, material.metal),
  );

export const magnetPicture = drawing(
  'gearRescue magnet',
  [-46, -46, 92, 92],
  () => disc(0, 0, 46, tone.berry.lip) + disc(0, 0, 41, white) + placed(magnet, 0, 0, 64),
);

/** The posts between which a stone slides, with the line up to which it must rise. Its box lies round the eye's place. */
export const railsPicture = drawing('gearRescue rails', [-150, -350, 300, 700], () => {
  // Both are measured from the eye's place at rest. The goal lies above it and is negative: a lift
  // of 300 would give -276, which is 24 below the eye once it is up. The foot is the drop from the
  // stone to the floor.
  const [goal, foot] = [24 - stone.lift, stone.y - floorY];
  const posts = [-1, 1].map((side) =>
    [
      rect(106 * side - 12, goal - 50, 24, foot - goal + 50, 8, material.woodLip),
      rect(106 * side - 9, goal - 47, 14, foot - goal + 47, 6, material.wood),
      rect(106 * side - 24, foot - 18, 48, 22, 8, material.woodLip),
      area(`M${118 * side} ${goal - 46}l${40 * side} 18l${-40 * side} 18z`, tone.leaf.base),
    ].join(''),
  );
  return line(`M-96 ${goal}H96`, tone.leaf.base, 8, 'stroke-dasharray="14 16"') + posts.join('');
});

/**
 * Three strokes on one path: a rim 7 wider, the colour itself, and a light a quarter as wide,
 * shifted up and to the left. A width of 16 gives 23, 16 and 4.
 */
const strong = (d: string, { lip, base, hi }: typeof tone.sun, width: number) =>
  line(d, lip, width + 7) + line(d, base, width) + at(-2, -2, line(d, hi, width / 4));
/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing.
 */
const circle = (y: number, r: number) => `M${-r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;

/** Round its eye. It scowls at whoever stands below. */
export const stonePicture = drawing('gearRescue stone', [-100, -150, 200, 300], () => {
  const { hi, base, lip, deep } = tone.grey;
  // The pupils sit lower and nearer the middle than the whites, so the look goes down; the brows
  // fall inward from 54 to 68.
  const scowl = [-1, 1].map(
    (side) =>
      oval(34 * side, 78, 15, 17, white) +
      disc(32 * side, 84, 8, ink) +
      line(`M${54 * side} 54L${18 * side} 68`, deep, 9),
  );
  // The body comes after the eye and hides its lowest edge. Its top face is 14 shorter than the
  // layer beneath, which shows as a thick lower rim.
  return [
    strong(circle(2, 22), tone.sun, 10),
    rect(-97, 22, 194, 120, 26, deep),
    rect(-93, 26, 186, 112, 23, lip),
    rect(-93, 26, 186, 98, 23, base),
    line('M-78 56q2-16 18-17', hi, 7),
    line('M72 28l-8 18l12 12M-90 104l16-6l6 12', lip, 4),
    ...scowl,
    line('M-18 114q18-14 36 0', deep, 7),
  ].join('');
});

/** The wedges that hold a stone until a gear bites. */
export const wedgesPicture = drawing('gearRescue wedges', [-120, -170, 240, 340], () =>
  [-1, 1].map((side) => area(`M${112 * side} 142H${62 * side}L${112 * side} 176z`, tone.berry.base)).join(''),
);
export const markPicture = drawing('gearRescue mark', [-50, -50, 100, 100], () =>
  line(circle(0, 46), tone.orange.base, 6, 'stroke-dasharray="12 13"'),
);

const hook =
  strong('M0-46V-14C-44-6-36 48 0 48C20 48 32 34 32 14', tone.orange, 16) + strong(circle(-54, 11), tone.orange, 7);
const ring = strong(circle(0, 34), tone.teal, 15) + rect(-14, 36, 28, 24, 8, tone.teal.lip);
/**
 * The middle of the box is the connector's own place.
 */
const box = [-60, -120, 120, 240] as const;

export const hookPicture = drawing('gearRescue hook', box, () => hook);
export const ringPicture = drawing('gearRescue ring', box, () => ring);
/**
 * The hook is made smaller and raised by 56, so that its bend lies over the ring.
 */
export const joinedPicture = drawing('gearRescue joined', box, () => ring + at(0, -56, hook, 0.85));
/**
 * A star of three points with two equal radii is a hexagon.
 */
export const nutPicture = drawing('gearRescue nut', box, () =>
  [
    area(star(3, 54, 54), tone.navy.deep),
    area(star(3, 48, 48), tone.navy.hi),
    disc(0, 0, 33, material.metalHi),
    disc(0, 0, 20, tone.navy.deep),
  ].join(''),
);
export const pegPicture = drawing(
  'gearRescue peg',
  box,
  () =>
    rect(-42, -42, 84, 84, 16, material.woodLip) + rect(-37, -39, 74, 72, 13, material.wood) + screwMarkup('cross', 24),
);
