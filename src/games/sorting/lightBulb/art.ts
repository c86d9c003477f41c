/*
 * Draws the batteries, the cases with their doors and glow, the fittings and three backdrops.
 * Pictures that depend on a parameter carry it in their name, so a cell of another kind or a rail
 * of another width has a name of its own. Case, shut door and spare place share one centre and
 * height, which lets them lie over each other without shifting. The shapes are SVG strings with y
 * growing downwards, and later ones cover earlier ones.
 */
import books from '~icons/fluent-emoji-flat/books?raw';
import tent from '~icons/fluent-emoji-flat/circus-tent?raw';
import couch from '~icons/fluent-emoji-flat/couch-and-lamp?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import wheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import painting from '~icons/fluent-emoji-flat/framed-picture?raw';
import house from '~icons/fluent-emoji-flat/house-with-garden?raw';
import { material, night, tone, white } from '../../../art/drawing/palette';
import { area, at, dashes, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../art/things/signs';
import { bricks, bunting, hills, place, planks, props, sky, specks } from '../../../kits/screen/layers';

/**
 * Centred on the origin, 22 wide and 36 high, so it can be scaled in place: 1.3 inside a case, 0.9
 * on the shut door.
 */
const bolt = 'M4-18L-11 3H-1L-4 18L11-4H1z';

/**
 * Takes the shared kind from kindOfBattery, not a BatteryType. The picture is 80 high like
 * batteryPitch, so stacked cells meet without a gap, and the 74 wide body leaves 6 on either side
 * in the 86 wide opening of a case. The contact comes first so that the body covers its lower
 * part.
 */
export function cell(kind: number) {
  const t = kindTones(kind);
  return drawing(`lightBulb cell ${kind}`, [-38, -40, 76, 80], () =>
    [
      rect(-13, -40, 26, 14, 5, material.metalHi),
      rect(-37, -32, 74, 71, 13, t.lip),
      rect(-37, -32, 63, 71, 13, t.base),
      area('M-37-17V-20Q-37-32-24-32H24Q37-32 37-20V-17z', material.metal),
      rect(-30, -10, 7, 40, 3.5, t.hi),
      at(0, 11, kindSign(kind, 34)),
    ].join(''),
  );
}

/** A case that is open below. Those under a bulb are brass. */
export function batteryCase(hasBulb: boolean) {
  // The faint bolts inside stand at y -118, -38, 42 and 122, one for each of the four slots and 80
  // apart. They are written out here, so a change of MaxBatteryNum or batteryPitch has to be
  // repeated in this drawing.
  const t = hasBulb ? tone.sun : tone.grey;
  return drawing(`lightBulb case ${hasBulb}`, [-56, -190, 112, 380], () =>
    [
      rect(-52, -176, 112, 352, 22, night, faded(0.25)),
      area('M-56 168V-160Q-56-190-26-190H26Q56-190 56-160V168z', t.lip),
      area('M-56 168V-160Q-56-190-26-190H22Q51-190 51-160V168z', t.base),
      rect(-43, -164, 86, 332, 6, night),
      ...[0, 1, 2, 3].map((i) => at(0, 80 * i - 118, area(bolt, white, faded(0.1)), 1.3)),
      rect(-16, -166, 32, 8, 3, material.metal),
      line('M-40-176H-14', t.hi, 6),
      rect(-60, 150, 18, 22, 6, t.hi),
      rect(42, 150, 18, 22, 6, t.hi),
    ].join(''),
  );
}

export const socket = () =>
  drawing(
    'lightBulb socket',
    [-30, -12, 60, 24],
    () => rect(-30, -12, 60, 24, 8, tone.sun.lip) + rect(-24, -12, 48, 8, 4, tone.sun.hi),
  );

/** The flap hangs aside while a case is open. */
export const openDoor = () =>
  drawing('lightBulb open', [-56, -20, 112, 40], () =>
    at(-52, -14, rect(-5, 0, 10, 36, 5, material.metal) + disc(0, 0, 7, material.metalLip), 1, 18),
  );

/**
 * The pane has the same left, right and upper edge as the dark inside of batteryCase and is faint
 * enough to let the batteries show. The green bar from y 156 to 182 crosses the open end, which
 * lies at 168.
 */
export const shutDoor = () =>
  drawing('lightBulb shut', [-60, -190, 120, 380], () =>
    [
      rect(-43, -164, 86, 330, 6, tone.sun.hi, faded(0.25)),
      line('M-30-40L30-110M-30 0L30-70', white, 9, faded(0.35)),
      rect(-60, 156, 120, 26, 10, tone.leaf.base),
      disc(0, 170, 21, tone.leaf.base),
      at(0, 170, area(bolt, white), 0.9),
    ].join(''),
  );

/**
 * The three discs overlap, so the glow is strongest within radius 68, where all of them add up,
 * and weakest between 88 and 110.
 */
export const halo = () =>
  drawing(
    'lightBulb halo',
    [-110, -110, 220, 220],
    () =>
      [110, 88, 68].map((r) => disc(0, 0, r, '#FFF3A8', faded(0.28))).join('') +
      line(dashes(12, 74, 92, 15), white, 6, faded(0.8)),
  );

/**
 * Has the same frame as batteryCase, so it takes up the room of a real case.
 */
export const sparePlace = () =>
  drawing(
    'lightBulb spare',
    [-56, -190, 112, 380],
    () => rect(-52, -186, 104, 354, 26, white, faded(0.13)) + line('M-18 0H18M0-18V18', white, 8, faded(0.4)),
  );

/** The plank that a row of cases is screwed to, with its cable. */
export const rail = (width: number) =>
  drawing(`lightBulb rail ${width}`, [-width / 2, -140, width, 280], () =>
    [-118, 80]
      .map(
        (y) =>
          rect(-width / 2, y + 6, width, 38, 12, material.woodLip) +
          rect(-width / 2, y, width, 36, 12, material.wood) +
          line(`M${14 - width / 2} ${y + 18}H${width / 2 - 14}`, y < 0 ? tone.berry.base : tone.sky.lip, 7),
      )
      .join(''),
  );

/** The electrician's seat hangs from above the screen. */
export const stool = () =>
  drawing(
    'lightBulb stool',
    [-80, -600, 160, 610],
    () =>
      line('M-68 0V-600M68 0V-600', material.rope, 6) +
      rect(-80, -10, 160, 20, 9, material.wood) +
      rect(-80, -10, 160, 8, 4, material.woodHi),
  );

/** As they look with all lights on. */
export const places = [
  place(
    'lightBulb room',
    sky('#FFE9B8', '#FFD3A0'),
    bricks(0.25),
    planks,
    props([painting, 250, -520, 130], [couch, 190, 585, 170], [books, -250, 590, 100]),
  ),
  place(
    'lightBulb camp',
    sky('#7FB8F5', '#C9F1FF'),
    specks(4, 0.9),
    hills(120, '#A5E3C4'),
    hills(400, '#6CC56A'),
    props([fir, -300, 570, 180], [house, 210, 580, 170], [fir, -180, 600, 110]),
  ),
  place(
    'lightBulb fair',
    sky('#C79BFF', '#FFC2D6'),
    specks(5, 0.8),
    hills(380, '#8FD8A0'),
    props([tent, -200, 585, 170], [wheel, 215, 575, 190]),
    bunting,
  ),
];
