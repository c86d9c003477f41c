/*
 * Draws the plates, screws, holes and wall of the screw games as vector pictures. Each function
 * gives `drawing` a name made from its arguments, a box and a callback that joins shapes from back
 * to front, so the order of the strings is the order of the layers. Plates come in as outlines
 * from `plates.ts` in picture space with y up, and `platePicture` moves them into a box round
 * their own middle with y down. Whatever changes the look of a drawing should also be part of its
 * name.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  dashes,
  disc,
  drawing,
  faded,
  line,
  num,
  oval,
  polygon,
  rect,
} from '../../../../art/drawing/shapes';
import type { Point } from '../../../../engine';
import { onPlate, type Plate } from './plates';

/**
 * Each mark is drawn round its own origin, since platePicture shifts it to its spot. In the face,
 * `side` mirrors cheeks and eyes, but the glints sit 3 to the right of both eyes, as if lit from
 * one side.
 */
const marks: Record<string, string> = {
  eye: disc(0, 0, 19, white) + disc(2, 0, 12, ink) + disc(6, -5, 4.5, white),
  face:
    [-1, 1]
      .map(
        (side) =>
          oval(side * 44, 14, 13, 8, tone.berry.hi, faded(0.8)) +
          oval(side * 27, -8, 9, 12, ink) +
          disc(side * 27 + 3, -13, 3.5, white),
      )
      .join('') + line('M-13 12Q0 27 13 12', ink, 6),
  spokes:
    line(dashes(12, 60, 186), tone.teal.base, 10) +
    disc(0, 0, 186, 'none', `stroke="${tone.teal.lip}" stroke-width="14"`),
  window:
    rect(-36, -36, 72, 72, 22, ink, faded(0.3)) +
    rect(-30, -30, 60, 60, 17, material.waterHi) +
    line('M-16 4L4-16M-4 14L14-4', white, 7),
};

/** A lacquered plate with its holes cut out, round the middle of its box. */
export function platePicture(plate: Plate, holes: readonly Point[]) {
  const t = tone[plate.tone];
  const [width, height] = plate.size;
  // Outlines have y up and drawings y down, hence the minus. On a plate whose middle is (0, -140),
  // the point (0, -40) lies 100 above the middle and becomes (0, -100).
  const spot = (point: Point) => [onPlate(plate, point).x, -onPlate(plate, point).y] as const;
  const cuts = holes.map(spot);
  return drawing(`screws plate ${plate.name} ${cuts.flat().map(num)}`, [-width / 2, -height / 2, width, height], () => {
    const edge = polygon(plate.outline.map(spot));
    // A circle of radius 23 as two half arcs, starting at its left end. Joined to the edge in one
    // path, the even-odd rule turns each circle into a hole that shows what lies behind.
    const rings = cuts.map(([x, y]) => `M${num(x - 23)} ${num(y)}a23 23 0 1 0 46 0a23 23 0 1 0-46 0z`).join('');
    // Two slanted bands, 46 and 16 wide, that run from y 400 to -400 whatever the plate's size;
    // the clip below trims them to the plate.
    const sheen = `M-150 400L90-400h46L-104 400zM-84 400L156-400h16L-68 400z`;
    // The wide faint line goes first so that the body covers its inner half. The clip keeps the
    // sheen and the two shifted edge lines off the holes: the light one, 6 lower, shows inside the
    // upper edge, and the dark one, 4 higher, inside the lower edge. The mark comes last, on top
    // of the lacquer.
    return [
      line(edge, ink, 14, faded(0.14)),
      area(edge + rings, t.base, 'fill-rule="evenodd"'),
      clipped(
        'plate',
        area(edge + rings, white, 'clip-rule="evenodd"'),
        area(sheen, t.hi, faded(0.3)) + at(0, 6, line(edge, t.hi, 9)) + at(0, -4, line(edge, t.lip, 7, faded(0.4))),
      ),
      line(edge + rings, t.lip, 5),
      plate.mark ? at(...spot(plate.mark), marks[plate.mark.kind]) : '',
    ].join('');
  });
}

/** They run on from each other. */
const cracks = [
  'M3-32L-4-22L5-13L0 0L-5 14L4 22L-2 32M32 4L22-2L14 4',
  'M14 4L6-2L0 0M-5 14L-14 10L-21 17L-27 15M5-13L14-19L21-17L25-22',
  'M-4-22L-13-18L-16-9L-26-7L-32-10M-16-9L-8-2L0 0M4 22L13 18L19 24M22-2L19 8L25 15L24 22M-14 10L-17 1L-26-7',
];

/** A screw's head without light from one side, so that it can turn; from 0, whole, to 3, about to break. */
export const screwHead = (colour: ToneName = 'grey', cracked = 0) =>
  drawing(`screws head ${colour} ${cracked}`, [-35, -35, 70, 70], () => {
    // Discs of falling radius cover each other and leave rings. Grey takes lighter tones than the
    // other colours. Cracks add up: 2 draws the first two paths at width 4, and 0 draws none.
    const t = tone[colour];
    return [
      disc(0, 0, 38, ink, faded(0.2)),
      disc(0, 0, 34, t.deep),
      disc(0, 0, 31, colour === 'grey' ? white : t.hi),
      disc(0, 0, 26, colour === 'grey' ? t.hi : t.base),
      line('M-11-11L11 11M11-11L-11 11', colour === 'grey' ? t.lip : t.deep, 9),
      cracked ? line(cracks.slice(0, cracked).join(''), ink, 3 + 0.5 * cracked) : '',
    ].join('');
  });

export const screwThread = () =>
  drawing('screws thread', [-16, 0, 32, 105], () => {
    // The shaft is 26 wide and tapers to a tip from 88 to 105. Five ridges, 13 apart, rise 7 to
    // the right and stick out 2 on either side.
    const { hi, base, lip } = tone.grey;
    return (
      area('M-13 0H13V88L0 105L-13 88z', base) +
      rect(-9, 0, 7, 88, 3, hi) +
      [34, 47, 60, 73, 86].map((y) => line(`M-15 ${y}L15 ${y - 7}`, lip, 5)).join('')
    );
  });

/** Lets a golden key or padlock stand out from wood and lacquer. */
export const badge = () =>
  drawing('screws badge', [-42, -42, 84, 84], () => disc(0, 0, 43, white) + disc(0, 0, 38, tone.navy.base));

/**
 * The white disc lies 3 lower than the wooden rim, so it shows as a bright edge beneath it. The
 * darkest disc is 5 lower and reaches down to 22, still inside the 24 of the hollow, which leaves
 * a shaded upper wall.
 */
export const holePicture = () =>
  drawing(
    'screws hole',
    [-30, -30, 60, 60],
    () =>
      disc(0, 3, 30, white, faded(0.55)) +
      disc(0, 0, 29, material.woodLip) +
      disc(0, 0, 24, tone.cocoa.deep) +
      disc(0, 5, 17, '#5E3520'),
  );

/** The pale wooden wall that everything is screwed to; a `rail` across its top takes the spare holes. */
export const wallPicture = (width: number, height: number, rail = 0) =>
  drawing(
    `screws wall ${width}×${height} ${rail}`,
    [0, 0, width, height],
    () => {
      // Inset by 12 on every side; it serves as the clip shape for boards and rail, so the frame
      // stays free around them.
      const face = rect(12, 12, width - 24, height - 24, 28, '#F7D9A8');
      const boards = [0, 1, 2, 3, 4].map((i) => {
        // The remainder scatters the grain from board to board without chance, so the same size
        // gives the same wall. At height 1000 the grain starts at 160, 530, 200, 570 and 240. The
        // height has to be above 300 for this to work.
        const [x, y] = [(i * width) / 5, 160 + ((i * 370) % (height - 300))];
        return (
          rect(x, 0, width / 5, height, 0, i % 2 ? '#F2CF98' : '#F7D9A8') +
          line(`M${x} 0V${height}`, material.wood, 3, faded(0.6)) +
          line(
            `M${x + 45} ${y}q-14 60 0 130M${x + 72} ${y + 30}q18 40 0 76q-16-38 0-76M${x + 100} ${y - 30}q12 90 0 190`,
            material.wood,
            3,
            faded(0.35),
          )
        );
      });
      // The shadow and the lip are the same shape as the frame, 20 and 11 lower, and show only
      // beneath it. The rail's dark band is 8 taller than the rail and so forms its shadow; with a
      // rail of 0 it ends above y 12, where the clip begins, and stays hidden.
      return [
        rect(0, 20, width, height, 38, ink, faded(0.18)),
        rect(0, 11, width, height, 38, material.woodLip),
        rect(0, 0, width, height, 38, material.wood),
        clipped(
          'wall',
          face,
          boards.join('') +
            rect(0, 0, width, rail + 8, 0, material.woodLip, faded(0.35)) +
            rect(0, 0, width, rail, 0, material.woodHi),
        ),
      ].join('');
    },
    24,
  );
