/*
 * Draws the pictures of the arithmetic game as SVG markup: portraits, the race track, the halves
 * and the burst of the matching screen, the answer box and the type signs. Each function hands
 * drawing a name, a view box and a callback that returns the markup, with later shapes covering
 * earlier ones. Whatever parameter changes a picture is also part of its name, so a new parameter
 * has to be added there too. The track takes its measures from lane, which the bars and faces of
 * the duel use as well.
 */
import boy from '~icons/fluent-emoji-flat/boy?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import flag from '~icons/fluent-emoji-flat/chequered-flag?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import girl from '~icons/fluent-emoji-flat/girl?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import { ink, type ToneName, tone, white, world } from '../../art/drawing/palette';
import { area, clipped, disc, drawing, faded, fall, light, line, lit, num, rays, rect } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import type { Picture } from '../../engine';
import { lane } from './lane';

/**
 * The position is the id that portrait takes, so the order is fixed: the player comes first, and
 * the four opponents follow.
 */
const faces: readonly (readonly [raw: string, ground: ToneName])[] = [
  [boy, 'sky'],
  [girl, 'pink'],
  [catFace, 'teal'],
  [panda, 'leaf'],
  [fox, 'grape'],
];

/** A face on a round ground: 0 the player, 1 to 4 the opponents. */
export function portrait(id: number, size: number): Picture {
  // An id outside 0 to 4 throws here, since there is no entry to take apart.
  const [raw, ground] = faces[id];
  const r = size / 2;
  // From back to front: a shadow lowered by a twentieth of the size, a white disc, and the face on
  // its ground, cut at 0.92 of the radius. At size 100 this leaves a white rim 4 wide.
  return drawing(`portrait ${id} ${size}`, [0, 0, size, size], () =>
    [
      light(tone[ground]),
      disc(r, r + 0.05 * size, r, ink, faded(0.2)),
      disc(r, r, r, white),
      clipped(
        'face',
        disc(r, r, 0.92 * r, white),
        disc(r, r, r, lit(tone[ground])) + placed(raw, r, 1.06 * r, 0.78 * size),
      ),
    ].join(''),
  );
}

/** Two lanes in the grass, from the start to a chequered line with its flag. */
export const raceGround = (): Picture =>
  drawing(
    'race ground',
    [-351, -105, 702, 210],
    () => {
      // The dashed line between the lanes begins 12 before the bars, and the chequers stand 22
      // behind their end: -338 and 176 with the present lane.
      const [from, to] = [lane.left - 12, lane.left + lane.length + 22];
      // Two columns of 13 squares: i % 2 gives the column and half of i the row, and the parity of
      // their sum the colour. 13 rows of 14 make 182, exactly the height of the track from -91 to
      // 91.
      const chequers = Array.from({ length: 26 }, (_, i) =>
        rect(to + 13 * (i % 2), -91 + 14 * Math.floor(i / 2), 13, 14, 0, (i + Math.floor(i / 2)) % 2 ? ink : white),
      );
      // The rects with radius 0 square off corners of the rounded ones: those 40 wide at the
      // finish, and the one 33 high along the inner edge of the upper lane.
      return [
        rect(-351, -97, 702, 210, 44, ink, faded(0.16)),
        rect(-351, -105, 702, 210, 44, world.parkNearHi),
        rect(-351, -98, 702, 203, 42, world.parkNear),
        rect(-337, -91, to + 337, 182, 32, '#E38A5E'),
        rect(to - 40, -91, 40, 182, 0, '#E38A5E'),
        rect(-337, -91, to + 337, 84, 32, '#EE9C70'),
        rect(to - 40, -91, 40, 84, 0, '#EE9C70'),
        rect(-337, -40, to + 337, 33, 0, '#EE9C70'),
        line(`M${from} 0H${to - 6}`, white, 6, 'stroke-dasharray="26 20"'),
        line(`M${lane.left + 52}-76V76`, white, 6, faded(0.8)),
        ...chequers,
        placed(flag, to + 36, -122, 84),
      ].join('');
    },
    64,
  );

/** Half of the screen before a duel; the upper one ends in a slanting edge, the lower one begins with it. */
export function duelHalf(upper: boolean): Picture {
  const [width, height, slant] = [1100, 1000, 90];
  const t = upper ? tone.sky : tone.berry;
  // Both halves slope alike, from 90 below the seam at the left to 90 above it at the right. With
  // their centres 500 above and below the middle of the screen, the two edges fall on one line and
  // leave no gap.
  const d = upper
    ? `M0 0H${width}V${height - slant}L0 ${height + slant}z`
    : `M0 ${slant}L${width} ${-slant}V${height}H0z`;
  // The rays start 330 from the seam, close to where the matching screen puts the faces, at 300
  // and 340.
  const middle = upper ? height - 330 : 330;
  return drawing(
    `duel half ${upper}`,
    [0, 0, width, height],
    () =>
      [
        fall('ground', ...(upper ? [t.lip, t.base, t.hi] : [t.hi, t.base, t.lip])),
        clipped(
          'half',
          area(d, white),
          rect(0, -slant, width, height + 2 * slant, 0, 'url(#ground)') +
            `<g transform="translate(${width / 2} ${middle})" opacity=".14">${area(rays(14, 1200, 6), white)}</g>`,
        ),
        upper ? line(`M0 ${height + slant}L${width} ${height - slant}`, white, 14) : '',
      ].join(''),
    slant + 10,
  );
}

/** The burst between the two halves. */
export const versus = (): Picture =>
  drawing('versus', [-130, -130, 260, 260], () => {
    // 24 points, one every 15 degrees, lie in turn at 128 and 92 from the centre, which makes a
    // star of 12 spikes.
    const spikes = Array.from({ length: 24 }, (_, i) => {
      const angle = (i * Math.PI) / 12;
      const r = i % 2 ? 92 : 128;
      return `${num(r * Math.cos(angle))} ${num(r * Math.sin(angle))}`;
    });
    const d = `M${spikes.join('L')}z`;
    // A stroke in the colour given, with round joins, blunts the tips of the spikes.
    const round = (colour: string) => `stroke="${colour}" stroke-width="12" stroke-linejoin="round"`;
    return [
      light(tone.sun),
      `<g transform="translate(0 10)">${area(d, tone.sun.lip, round(tone.sun.lip))}</g>`,
      area(d, lit(tone.sun), round(tone.sun.base)),
    ].join('');
  });

/** The round-ended box that an answer is typed into. */
export const answerBox = (width: number): Picture =>
  drawing(
    `answer box ${width}`,
    [0, 0, width, 84],
    () => rect(0, 0, width, 84, 24, tone.sun.base) + rect(5, 5, width - 10, 74, 20, '#FFF3CC'),
    4,
  );

/** A question type's sign on a toy block. */
export const signBlock = (name: ToneName): Picture =>
  drawing(`sign block ${name}`, [0, 0, 92, 92], () =>
    [light(tone[name]), rect(0, 0, 92, 92, 26, tone[name].lip), rect(0, 0, 92, 84, 26, lit(tone[name]))].join(''),
  );
