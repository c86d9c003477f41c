/*
 * Draws the pictures of the knot game as SVG text: a button in a given colour, and the frame with
 * its cloth, held by two hands. Shapes are joined in painting order, so a later one covers an
 * earlier one. Each picture's name contains the colours it was given, so different colourings get
 * different names.
 */
import basket from '~icons/fluent-emoji-flat/basket?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';

export const floorY = -500;

export const buttonPicture = (name: ToneName) =>
  drawing(`handKnot button ${name}`, [-36, -36, 72, 72], () => {
    const { hi, base, lip, deep } = tone[name];
    // Two by two offsets make four holes. The white cross is drawn last and runs through their
    // centres, like thread.
    const holes = [-8, 8].flatMap((x) => [-8, 8].map((y) => disc(x, y, 5, deep)));
    return (
      disc(0, 4, 37, deep) +
      disc(0, 0, 36, hi) +
      disc(0, 0, 27, lip) +
      disc(0, 2, 25, base) +
      holes.join('') +
      line('M-8-8L8 8M8-8L-8 8', white, 4)
    );
  });

/** From above: the sleeve, the back of the hand, and four fingers over the frame's edge. */
function hand(sleeve: ToneName): string {
  const [skin, crease] = ['#FFD2A8', '#E9A877'];
  // The two middle fingers reach 10 further than the outer ones. The darker stroke is 6 wider than
  // the skin over it, which leaves an edge of 3 on each side.
  const fingers = [-45, -15, 15, 45].map(
    (x) =>
      line(`M${x}-30V${Math.abs(x) > 20 ? 14 : 24}`, crease, 33) +
      line(`M${x}-40V${Math.abs(x) > 20 ? 12 : 22}`, skin, 27),
  );
  // The dark shapes come first and the skin covers all but their edges; the sleeve follows, to
  // hide the end of the wrist.
  return [
    line('M50-76L88-34', crease, 36),
    rect(-62, -130, 124, 110, 40, crease),
    ...fingers,
    line('M48-78L87-36', skin, 30),
    rect(-59, -130, 118, 108, 38, skin),
    rect(-72, -520, 144, 400, 20, tone[sleeve].base),
    rect(-76, -146, 152, 44, 16, tone[sleeve].hi),
    line('M-48-136v24m32-24v24m32-24v24m32-24v24', tone[sleeve].base, 5),
  ].join('');
}

/** Two hands hold a frame with a cloth in it; more wool lies on the floor. */
export const framePicture = (cloth: string, sleeve: ToneName) =>
  drawing(
    `handKnot frame ${cloth} ${sleeve}`,
    [-500, -900, 1000, 1800],
    () => {
      // Little crosses in 6 columns and 7 rows, 100 apart: number 8 falls in column 2 of row 1, at
      // -56, -266.
      const stitches = Array.from(
        { length: 42 },
        (_, i) => `M${-256 + 100 * (i % 6)} ${-366 + 100 * Math.floor(i / 6)}l12 12m0-12l-12 12`,
      );
      // The hand is drawn once for the left and mirrored for the right, which fits because x = 0
      // is the middle of the frame.
      const held = at(-205, -478, hand(sleeve), 1, -14);
      return [
        oval(0, 520, 340, 84, tone[sleeve].base),
        oval(0, 516, 312, 66, tone[sleeve].hi),
        rect(-351, -466, 702, 846, 90, ink, faded(0.14)),
        rect(-351, -478, 702, 844, 90, material.woodLip),
        rect(-351, -484, 702, 840, 90, material.wood),
        rect(-333, -466, 666, 804, 74, cloth),
        rect(-319, -452, 638, 776, 62, 'none', `stroke="${white}" stroke-width="5" stroke-dasharray="18 14"`),
        line(stitches.join(''), white, 4, faded(0.7)),
        held,
        `<g transform="scale(-1 1)">${held}</g>`,
        line('M-60 530q60 40 130 6t150 10', tone.sky.lip, 6),
        placed(basket, -120, 480, 130),
        placed(yarn, -50, 515, 76),
      ].join('');
    },
    0,
  );
