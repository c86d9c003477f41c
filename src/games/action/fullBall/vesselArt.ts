/*
 * Turns a vessel's form into a drawing. The outline from `things` has y going up, so
 * `vesselPicture` flips it, measures bellies, waists and mouth into a `Build`, and hands that to
 * the vessel's entry in `looks`, which draws the trimmings to fit. The layers go from back to
 * front: trimmings, legs, glass with its pattern, walls. Eyes, pupils and lids are drawings of
 * their own, and `eyeAt` gives their place in the unflipped, upward coordinates.
 */
import { ink, material, type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, curve, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import type { Point } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { type Form, footHeight, insideOf, type VesselName, vessels, wallsOf } from './things';

/** What its trimmings are fitted to; y goes down from the vessel's bottom. */
interface Build {
  t: Tones;
  /** Half the width and the middle of each belly. */
  bellies: readonly Point[];
  /** Half the width and the height of the openings between them. */
  waists: readonly Point[];
  /**
   * Half the width of the mouth and the y of the rim, which is negative because the rim lies above
   * the bottom.
   */
  mouth: Point;
}

/**
 * One path stroked twice: at width 26 the base stroke is 17 wide, which leaves 4.5 of the lip tone
 * along each edge as an outline.
 */
const thick = (d: string, t: Tones, width = 26) => line(d, t.lip, width) + line(d, t.base, width - 9);
const solid = (d: string, t: Tones) => area(d, t.base, `stroke="${t.lip}" stroke-width="7" stroke-linejoin="round"`);
/** A drawing of the right side, and its mirror image. */
const pair = (right: string) => `${right}<g transform="scale(-1 1)">${right}</g>`;
/** The same on both sides. */
const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);
/**
 * Each arm starts 10 units inside the belly's widest point, so the glass and wall painted later
 * cover its root.
 */
const arms = (t: Tones, { x, y }: Point, up = 60) =>
  both((side) => thick(`M${side * (x - 10)} ${y}q${side * 50} 10 ${side * 66} ${-up}`, t, 24));

/** Each vessel's colour; what stands behind it; and the pattern of its glass. */
const looks: Record<VesselName, { colour: ToneName; behind: (b: Build) => string; glass?: (b: Build) => string }> = {
  teapot: {
    colour: 'teal',
    // Handle on the right, spout on the left. Both begin and end inside the belly, so the glass
    // hides the joints.
    behind: ({ t, bellies: [{ x, y }] }) =>
      thick(`M${x - 20} ${y - 90}q110-10 96 90t-120 90`, t, 38) +
      solid(`M${-x + 20} ${y + 80}q-66-20-76-110t-48-100l48-14q34 34 46 90t50 44z`, t),
    glass: ({ t, bellies: [{ x, y }] }) =>
      both((side) => disc(side * 0.45 * x, y, 40, t.hi) + disc(side * 0.45 * x, y, 16, white)) +
      disc(0, y - 70, 40, t.hi),
  },
  pumpkin: {
    colour: 'orange',
    behind: ({ mouth }) =>
      thick(`M${mouth.x + 40} ${mouth.y + 46}q60-10 50-56`, tone.leaf, 22) +
      solid(`M${-mouth.x - 30} ${mouth.y + 50}q-90 10-100-60 70-10 100 60z`, tone.leaf),
    // With a belly of half width 200, the ribs start at 60 and 136 to each side and bow 30 further
    // out at half height, since a quadratic curve reaches half of its control point's offset.
    glass: ({ t, bellies: [{ x, y }] }) =>
      [0.3, 0.68]
        .map((k) =>
          line(`M${-k * x} ${y - 170}q${-0.3 * x} 170 0 340M${k * x} ${y - 170}q${0.3 * x} 170 0 340`, t.hi, 12),
        )
        .join(''),
  },
  honeypot: {
    colour: 'sun',
    behind: ({ t, bellies: [{ x, y }] }) => arms(t, { x, y: y + 20 }),
    // Six hexagons in three columns, with 104 between the two cells of a column. The middle column
    // is lowered by half of that: its cells sit at y and y + 104, the others at y - 52 and y + 52,
    // so they interlock.
    glass: ({ t, bellies: [{ y }] }) =>
      [-90, 0, 90]
        .flatMap((x, i) =>
          [-52, 52].map((up) => at(x, y + up + (i % 2 ? 52 : 0), line('M-46 0-23-40H23L46 0 23 40H-23z', t.hi, 11))),
        )
        .join(''),
  },
  apple: {
    colour: 'berry',
    behind: ({ mouth }) =>
      thick(`M${mouth.x + 34} ${mouth.y + 40}q30-40 20-84`, tone.cocoa, 22) +
      solid(`M${mouth.x + 60} ${mouth.y - 6}q10-70 90-62-6 66-90 62z`, tone.leaf),
    glass: ({ t, bellies: [{ x, y }] }) =>
      both((side) => oval(side * 0.5 * x, y - 60, 34, 74, t.hi)) + oval(0, y + 90, 120, 40, t.hi, faded(0.6)),
  },
  cauldron: {
    colour: 'grape',
    behind: ({ t, mouth, bellies: [{ x, y }] }) =>
      both((side) => thick(`M${side * (x - 30)} ${y - 90}q${side * 90}-10 ${side * 84} 60t${side * -76} 50`, t, 24)) +
      both((side) => disc(side * (mouth.x + 20), mouth.y + 70, 20, t.lip)),
    glass: ({ t, bellies: [{ x, y }] }) =>
      [-0.55, 0, 0.55].map((k, i) => disc(k * x, y + (i === 1 ? 70 : -30), 46, t.hi)).join('') +
      [-0.28, 0.28].map((k) => disc(k * x, y + 10, 24, white)).join(''),
  },
  melon: {
    colour: 'lime',
    behind: ({ mouth }) => line(`M${-mouth.x - 40} ${mouth.y + 40}q-60-10-44-60t50-10`, tone.leaf.base, 12),
    // The constant 24 keeps the middle stripe wavy, where k is 0 and every other sideways term
    // vanishes.
    glass: ({ t, bellies: [{ x, y }] }) =>
      [-0.75, -0.38, 0, 0.38, 0.75]
        .map((k) =>
          line(`M${k * x} ${y - 190}q${0.5 * k * x + 24} 60 ${0.2 * k * x} 130t${-0.3 * k * x} 250`, t.hi, 24),
        )
        .join(''),
  },
  boat: {
    colour: 'cocoa',
    behind: ({ mouth, bellies: [{ y }] }) =>
      line(`M${mouth.x + 30} ${y}V${mouth.y - 60}`, tone.cocoa.lip, 12) +
      solid(`M${mouth.x + 28} ${mouth.y - 60}l-96 30 96 30z`, tone.berry),
    glass: ({ t, bellies: [{ x, y }] }) =>
      line(`M${-x} ${y - 60}H${x}M${-x} ${y + 20}H${x}M${-x} ${y + 100}H${x}`, t.hi, 10),
  },
  bucket: {
    colour: 'sky',
    behind: ({ mouth, t }) =>
      both(
        (side) =>
          disc(side * (mouth.x + 14), mouth.y + 90, 24, t.lip) +
          thick(`M${side * (mouth.x + 14)} ${mouth.y + 90}q${side * 60} 130 ${side * -20} 210`, tone.grey, 18),
      ),
    glass: ({ t, bellies: [{ x, y }] }) => line(`M${-x} ${y - 110}H${x}M${-x} ${y + 90}H${x}`, t.hi, 22),
  },
  gourd: {
    colour: 'lime',
    // The bow is tied at the lowest waist. The form must have a waist, as reading y from an empty
    // list throws; the same holds for the snowman and the doll.
    behind: ({ waists: [{ y }], mouth }) =>
      solid(`M${mouth.x + 30} ${mouth.y + 30}q20-80 96-66-6 78-96 66z`, tone.leaf) +
      both((side) => solid(`M${side * 70} ${y}l${side * 170}-30v60z`, tone.berry)) +
      line(`M-190 ${y + 20}v70m-12-6v40m12-34v44m12-50v40`, tone.berry.base, 9),
    glass: ({ t, bellies }) => bellies.map(({ y }) => disc(0, y, 64, t.hi, faded(0.8))).join(''),
  },
  snowman: {
    colour: 'sky',
    // The bellies are listed from the bottom up, so the first one, which carries the stick arms,
    // is the lowest.
    behind: ({ waists: [{ y }], bellies: [{ x, y: low }] }) =>
      both((side) =>
        line(
          `M${side * (x - 6)} ${low - 20}l${side * 80}-70m${side * -26} 22l${side * 4}-46m${side * 20} 26l${side * 42} 2`,
          tone.cocoa.lip,
          13,
        ),
      ) +
      both((side) => solid(`M${side * 60} ${y - 22}h${side * 150}q${side * 30} 22 0 44h${side * -150}z`, tone.berry)) +
      solid(`M170 ${y + 6}l34 100h-62l-10-90z`, tone.berry),
    glass: ({ bellies }) =>
      bellies.map(({ y }) => disc(0, y - 40, 15, tone.navy.base) + disc(0, y + 36, 15, tone.navy.base)).join(''),
  },
  doll: {
    colour: 'berry',
    behind: ({ waists: [{ y }] }) => pair(solid(`M66 ${y}q60-50 140-22 16 40-14 64-70 0-126-42z`, tone.sun)),
    // Five petals for each belly: one disc 42 above the centre, repeated in turns of 72 degrees.
    glass: ({ bellies }) =>
      bellies
        .map(
          ({ y }) =>
            [0, 72, 144, 216, 288].map((turn) => at(0, y, disc(0, -42, 27, tone.pink.hi), 1, turn)).join('') +
            disc(0, y, 22, tone.sun.base),
        )
        .join(''),
  },
  hourglass: {
    colour: 'grape',
    // The posts reach from the rim to 20 below the bottom. Rects grow rightwards from their left
    // edge, so the left foot needs its own start: with x 200 the feet span -260 to -90 and 90 to
    // 260, just past the posts' outer edges at 247, and the middle stays free.
    behind: ({ mouth, bellies: [{ x }] }) =>
      both(
        (side) =>
          rect(side * (x + 34) - 13, mouth.y, 26, -mouth.y + 20, 13, tone.sun.lip) +
          rect(side * (x + 34) - 13, mouth.y, 18, -mouth.y + 20, 9, tone.sun.base),
      ) +
      both((side) =>
        rect(side > 0 ? 90 : -x - 60, -4, x - 30, 30, 14, tone.sun.base, `stroke="${tone.sun.lip}" stroke-width="6"`),
      ),
  },
  caterpillar: {
    colour: 'leaf',
    behind: ({ bellies, mouth, t }) =>
      bellies
        .map(({ x, y }) => both((side) => thick(`M${side * (x - 10)} ${y + 20}l${side * 44} 18`, tone.sun, 26)))
        .join('') +
      both(
        (side) =>
          thick(`M${side * (mouth.x + 40)} ${mouth.y}q${side * 6}-70 ${side * 40}-84`, t, 16) +
          disc(side * (mouth.x + 82), mouth.y - 86, 17, tone.berry.base),
      ),
    glass: ({ t, bellies }) => bellies.map(({ x, y }) => oval(0, y, 0.55 * x, 42, t.hi, faded(0.7))).join(''),
  },
  cactus: {
    colour: 'leaf',
    // The right arm grows from the second belly and the left one from the lowest, so this vessel
    // needs at least two.
    behind: ({ bellies, mouth, t }) =>
      thick(`M${bellies[1].x - 20} ${bellies[1].y + 20}q90 20 84-100`, t, 50) +
      thick(`M${-bellies[0].x + 20} ${bellies[0].y}q-96 10-88-110`, t, 50) +
      at(
        mouth.x + 74,
        mouth.y + 40,
        [0, 72, 144, 216, 288].map((turn) => at(0, 0, disc(0, -22, 17, tone.pink.base), 1, turn)).join('') +
          disc(0, 0, 13, tone.sun.base),
      ),
    glass: ({ t, bellies }) =>
      bellies
        .flatMap(({ x, y }) =>
          [-0.6, -0.2, 0.2, 0.6].map((k, i) => line(`M${k * x - 9} ${y + (i % 2 ? 22 : -22)}l9-16 9 16`, t.hi, 8)),
        )
        .join(''),
  },
  pagoda: {
    colour: 'berry',
    // Each waist is the top of the belly with the same index, so a roof takes its width from the
    // belly beneath it. With half width 200 the eave runs from 60 to 180 and curls up to a tip at
    // 246. Starting at 60 leaves the middle of the waist uncovered.
    behind: ({ waists, bellies }) =>
      pair(
        waists
          .map(({ y }, i) => solid(`M60 ${y - 24}H${0.9 * bellies[i].x}q40-6 66-40 10 70-50 96H60z`, tone.sun))
          .join(''),
      ),
    glass: ({ t, bellies }) =>
      bellies
        .map(({ x, y }) => [-0.5, 0, 0.5].map((k) => rect(k * x - 26, y - 34, 52, 68, 26, t.hi)).join(''))
        .join(''),
  },
};

const down = (points: readonly Spot[]) => points.map(([x, y]): Spot => [x, -y]);

/** Where the eyes sit on the rim. */
export const eyeAt = (form: Form) => {
  const { mouth } = vessels[form.vessel];
  // The cap matters for wide mouths: 290 + 30 would be 320, but the eye stays at 305, where its
  // box of half width 46 ends at 351, within the picture's 375.
  return { x: Math.min(mouth + 30, 305), y: insideOf(form)[0][1] + 12 };
};

/** Its box stands on the vessel's bottom; the feet reach below. */
export function vesselPicture(form: Form) {
  const { vessel, gaps, second, aside, partition, leak } = form;
  const { colour, behind, glass } = looks[vessel];
  const t = tone[colour];
  const inside = down(insideOf(form));
  // The outline starts at the rim, so its first point gives the top.
  const [[, top]] = inside;
  let low = 0;
  // The running total makes the order matter. Heights 300 and 200 give a first belly with middle
  // -150 and top -300, and a second with middle -400 and top -500.
  const bellies = vessels[vessel].bellies.map(([x, height]) => {
    low -= height;
    return { x, y: low + height / 2, top: low };
  });
  // The first gap is no waist and is skipped, so the gap at index i + 1 is matched with the top of
  // belly i. Gaps are full widths: 80 becomes 40.
  const waists = gaps.slice(1).map((gap, i) => ({ x: gap / 2, y: bellies[i].top }));
  const build: Build = { t, bellies, waists, mouth: { x: vessels[vessel].mouth, y: top } };
  const [left, right] = feetOf(form);
  // The foot's height is in drawing coordinates already; only the start of the leg has to be
  // flipped. The shoe is a flat arc about 18 high, so the leg stops 20 short of the ground and
  // meets it there.
  const leg = ([x, y]: Spot) =>
    line(`M${x} ${-y}V${footHeight - 20}`, t.lip, 34) +
    line(`M${x} ${-y}V${footHeight - 20}`, t.base, 24) +
    area(
      `M${x - 24} ${footHeight}a26 30 0 0 1 48 0z`,
      tone.cocoa.base,
      `stroke="${tone.cocoa.lip}" stroke-width="7" stroke-linejoin="round"`,
    );
  // With the rim at -600 the box runs from -710 to 0. The 110 above the rim is room for trimmings:
  // the caterpillar's feelers need 103 of it.
  return drawing(
    `ball vessel ${[vessel, gaps, second, aside, partition, leak]}`,
    [-375, top - 110, 750, -top + 110],
    () => {
      // Used as the outline of the clip and again as the first layer inside it, where its opaque
      // white hides the trimmings behind the glass.
      const shape = area(polygon(inside), white);
      // All lip strokes are painted before the first base stroke, so where two arcs meet at a
      // waist, neither one's outline cuts across the other.
      const arcs = wallsOf(form).map(down).flatMap(arcsOf);
      return [
        // Nothing covers a hole in the right side.
        leak ? clipped('left', rect(-375, top - 110, 375, 110 - top, 0, white), behind(build)) : behind(build),
        leg(left),
        leg(right),
        clipped(
          'glass',
          shape,
          `${shape}${area(polygon(inside), t.hi, faded(0.34))}<g opacity="0.42">${glass?.(build) ?? ''}</g>`,
        ),
        ...arcs.map((d) => line(d, t.lip, 28)),
        ...arcs.map((d) => line(d, t.base, 19)),
        ...arcs.map((d) => line(d, t.hi, 5)),
      ].join('');
    },
    footHeight + 20,
  );
}

/** Smooth between the waists, sharp at them. */
function arcsOf(wall: readonly Spot[]): string[] {
  // Finds the points where the wall is split: its ends and its waists. For x values 60, 200, 40,
  // 210, 50 the cuts are 0, 2 and 4. A wall of fewer than four points is cut at each of them, so
  // its pieces have two points.
  const cuts = wall.flatMap(([x], i) => {
    const [before, after] = [wall[i - 1], wall[i + 1]];
    const isEnd = !before || !after;
    // A point on the middle line is nearer to it than its neighbours too, but is no waist; the
    // curve runs on through it.
    const isWaist = !isEnd && Math.abs(x) < Math.abs(before[0]) && Math.abs(x) < Math.abs(after[0]) && x !== 0;
    return isEnd || isWaist || wall.length < 4 ? [i] : [];
  });
  // Neighbouring pieces share their cut point, which keeps the wall unbroken.
  return cuts.slice(1).map((cut, i) => curve(wall.slice(cuts[i], cut + 1)));
}

/** The feet stand beside whatever hole there is; each leg begins at the wall. */
function feetOf(form: Form): [Spot, Spot] {
  const inside = insideOf(form);
  const foot = (side: 1 | -1): Spot => {
    // The left side is mirrored to positive x, so the same sums serve both feet; `side` turns the
    // result back at the end.
    const half = inside.map(([x, y]): Spot => [side * x, y]).filter(([x]) => x >= 0);
    // The outermost point of the outline at the very bottom, or 0 when there is none. An edge of
    // 150 puts the foot at 184, or at 158 with `aside`; an edge of 60 gives 94, which is raised to
    // 130.
    const edge = Math.max(0, ...half.filter(([, y]) => y === 0).map(([x]) => x));
    // Beside a hole near the side there is only the wall's end to stand on.
    const x = Math.max(130, edge + (form.aside ? 8 : 34));
    // The height is that of the outline point nearest in x, not one worked out between points. At
    // least one point of each half must lie below 150, as reducing an empty list throws.
    const near = half.filter(([, y]) => y < 150).reduce((a, b) => (Math.abs(b[0] - x) < Math.abs(a[0] - x) ? b : a));
    return [side * x, near[1]];
  };
  return [foot(-1), foot(1)];
}

/**
 * Half the side of the pupil's box; the disc has radius 18, so 9 units stay clear around it.
 */
const iris = 27;

/**
 * The coloured disc is smaller and 2 units higher than the lip disc, so the dark rim shows 2 units
 * above and 6 below.
 */
export const eye = (colour: ToneName) =>
  drawing(
    `ball eye ${colour}`,
    [-46, -46, 92, 92],
    () => disc(0, 0, 44, tone[colour].lip) + disc(0, -2, 40, tone[colour].base) + disc(0, 0, 32, white),
  );
export const pupil = () =>
  drawing('ball pupil', [-iris, -iris, 2 * iris, 2 * iris], () => disc(0, 0, 18, ink) + disc(-6, -7, 6, white));
/** Eyes squeezed with joy, or wet with sorrow. */
export const lid = (isGlad: boolean, colour: ToneName) =>
  drawing(
    `ball lid ${isGlad} ${colour}`,
    [-46, -46, 92, 92],
    () =>
      disc(0, 0, 44, tone[colour].lip) +
      disc(0, -2, 40, tone[colour].base) +
      line(isGlad ? 'M-22 10q22-34 44 0' : 'M-20-8q20 26 40 0', ink, 9) +
      (isGlad ? '' : area('M14 14q16 24 0 32-16-8 0-32z', material.water)),
  );
/**
 * Gives the name, not the tones, since `eye` and `lid` take a name.
 */
export const colourOf = (vessel: VesselName) => looks[vessel].colour;
