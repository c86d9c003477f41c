/*
 * Puts a head picture on a small drawn body and dresses it. Clothing takes three ways: patterns
 * from `dresses` become part of the torso picture, overlays and the cape are pieces of their own,
 * and accessories are sorted by the place where they are worn. The list in `toy` runs from back to
 * front with parents first, and `assemble` turns its absolute places into offsets from the parent.
 */
import type { Tones } from '../../drawing/palette';
import { material, tone, white } from '../../drawing/palette';
import { picture, placed } from '../../drawing/svg';
import { accessoryPiece } from './accessory';
import { type CastFigure, castFigure, type Outfit } from './castFigure';
import { assemble, drawn, joint, marks, type Piece, shadow } from './parts';

/** The colours of a toy's body: trunk, limbs and shade, and a lighter belly for animals. */
export type Suit = readonly [body: string, limb: string, belly?: string];

const hand = { left: [-33, 25], right: [33, 25] } as const;

/**
 * The box and pivot are in figure units with y up, while the line is drawn with y down, hence 48
 * for the pivot and -48 in the path. The arm turns about its shoulder at height 48 and ends at the
 * hand, 33 out and 25 up; `side` gives the sign.
 */
const arm = (side: -1 | 1, limb: string) => {
  const name = side < 0 ? 'handL' : 'handR';
  const box = [side < 0 ? -42 : 13, 16, 29, 41] as const;
  const line = `<path d="M${22 * side}-48L${33 * side}-25" stroke="${limb}" stroke-width="14" stroke-linecap="round"/>`;
  return drawn(name, `${name}-${limb}`, box, [22 * side, 48], () => line, 'body');
};

const foot = (side: -1 | 1, limb: string): Piece => ({
  name: side < 0 ? 'footL' : 'footR',
  picture: picture(`foot-${limb}`, 22, 22, () => `<circle cx="11" cy="11" r="10" fill="${limb}"/>`),
  left: 14 * side - 11,
  bottom: -2,
  at: [14 * side, 6],
  parent: 'root',
});

const trunk = 'M-18-62H18C26-45 29-31 27-19Q26-6 13-6H-13Q-26-6-27-19C-29-31-26-45-18-62Z';

const dresses: Readonly<Record<string, () => string>> = {
  stripes: () => '<path d="M-26-41H26M-27-25H27M-25-10H25" stroke="#433B6B" stroke-width="7"/>',
  apron: () =>
    `<path d="M-12-46H12L14-32H22Q24-18 20-9Q0-4-20-9Q-24-18-22-32H-14z" fill="${white}"/><path d="M-26-31H26" stroke="${tone.berry.lip}" stroke-width="4"/><path d="M-9-22H9v5q-9 5-18 0z" fill="#E4DDEC"/>`,
  rope: () =>
    [-39, -28, -17]
      .map(
        (y) =>
          `<path d="M-28 ${y}Q0 ${y + 7} 28 ${y}" fill="none" stroke="${material.ropeLip}" stroke-width="10" stroke-linecap="round"/><path d="M-28 ${y - 1}Q0 ${y + 6} 28 ${y - 1}" fill="none" stroke="${material.rope}" stroke-width="6.5" stroke-linecap="round"/>`,
      )
      .join(''),
};

/** Drawn over the whole toy, hands and all. */
const overlays: Readonly<Record<string, () => Piece>> = {
  noose: () =>
    drawn(
      'noose',
      'noose',
      [-30, 36, 60, 24],
      [0, 48],
      () => {
        const loop = (width: number, colour: string) =>
          `<path d="M-22-50Q0-40 22-50" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
        // The wider stroke goes first, so the narrower one on top leaves an edge of 2 units on
        // either side.
        return loop(11, material.ropeLip) + loop(7, material.rope);
      },
      'body',
    ),
  cuffs: () =>
    drawn(
      'cuffs',
      'cuffs',
      [-42, 14, 84, 22],
      [0, 24],
      () => {
        const ring = (x: number) =>
          `<circle cx="${x}" cy="-25" r="7.5" fill="none" stroke="${material.metalLip}" stroke-width="5"/><circle cx="${x}" cy="-26" r="7.5" fill="none" stroke="${material.metal}" stroke-width="3.5"/>`;
        return `<path d="M-25-24Q0-12 25-24" fill="none" stroke="${material.metalLip}" stroke-width="5" stroke-dasharray="1 7" stroke-linecap="round"/>${ring(-33)}${ring(33)}`;
      },
      'body',
    ),
  // Has no parent, unlike the noose and the cuffs, so it stands still while `root` and `body`
  // move.
  cage: () =>
    drawn('cage', 'cage', [-66, -12, 132, 176], [0, 0], () => {
      const bars = [-44, -22, 0, 22, 44];
      const rods = (width: number, colour: string) =>
        bars.map((x) => `<path d="M${x}-142V0" stroke="${colour}" stroke-width="${width}"/>`).join('');
      const { metal, metalHi, metalLip } = material;
      const rail = (y: number) =>
        `<rect x="-60" y="${y}" width="120" height="17" rx="8" fill="${metalLip}"/><rect x="-60" y="${y}" width="120" height="12" rx="6" fill="${metal}"/><path d="M-50 ${y + 4}H10" stroke="${metalHi}" stroke-width="3" stroke-linecap="round"/>`;
      return rods(9, metalLip) + rods(5, metal) + rail(-152) + rail(-9);
    }),
};

const cape = () =>
  drawn(
    'cape',
    'cape',
    [-50, 2, 100, 60],
    [0, 54],
    () => {
      return `<path d="M-20-58H20Q42-36 48-8Q36-15 25-6Q12-13 0-6Q-12-13-25-6Q-36-15-48-8Q-42-36-20-58z" fill="${tone.berry.lip}"/>`;
    },
    'body',
  );

/**
 * A head of the set on the small body that all toys share: 140 high, feet at y = 0. `mirrored` heads look right, where
 * the set draws them looking left.
 */
export function toy(name: string, raw: string, suit: Suit, more: { mirrored?: boolean } & Outfit = {}): CastFigure {
  const { mirrored, colour, dress = [], wears = [], motions } = more;
  // A colour replaces the whole suit, and `clothes` gives no belly, so a recoloured animal loses
  // its belly patch.
  const [body, limb, belly] = colour ? clothes(colour) : suit;
  // Names that are not patterns, such as `cape`, drop out here and are handled further down. The
  // result is also part of the torso picture's name, which keeps a striped torso apart from a
  // plain one.
  const over = dress.filter((item) => item in dresses);
  const face = () => {
    const inner = placed(raw, 48, 48, 96);
    // The flip sends x to -x and the shift of 96 brings it back into the box, so x = 10 ends at
    // 86.
    return mirrored ? `<g transform="translate(96 0) scale(-1 1)">${inner}</g>` : inner;
  };
  const torso = () =>
    `<path d="${trunk}" fill="${body}"/>${belly ? `<ellipse cy="-22" rx="16" ry="13" fill="${belly}"/>` : ''}${over.map((item) => dresses[item]()).join('')}<ellipse cy="-54" rx="21" ry="6.5" fill="${limb}" opacity=".55"/>`;
  const worn = (on: string) => wears.filter((thing) => thing.on === on);
  // The fingers are drawn again after the thing, so that the hand seems to close round it. Both
  // hang on `handR` and follow the arm.
  const held = worn('hand').flatMap((thing): Piece[] => {
    const [x, y] = hand.right;
    const fingers = `<circle cx="${x}" cy="${-y}" r="7" fill="${limb}"/>`;
    return [
      accessoryPiece(thing, 'handR', x, y),
      drawn('fingers', `fingers-${limb}`, [x - 8, y - 8, 16, 16], [x, y], () => fingers, 'handR'),
    ];
  });
  // The order matters twice: `root`, `body` and `handR` must come before what hangs on them, and
  // the cape and things on the back must come before the torso to lie behind it.
  const pieces: Piece[] = [
    shadow(),
    joint('root', [0, 0]),
    joint('body', [0, 6], 'root'),
    ...(dress.includes('cape') ? [cape()] : []),
    ...worn('back').map((thing) => accessoryPiece(thing, 'body')),
    foot(-1, limb),
    foot(1, limb),
    arm(-1, limb),
    arm(1, limb),
    drawn('torso', `torso-${body}${limb}${belly}${over}`, [-30, 4, 60, 60], [0, 6], torso, 'body'),
    ...worn('neck').map((thing) => accessoryPiece(thing, 'body')),
    {
      name: 'head',
      picture: picture(`${name}-head`, 96, 96, face),
      left: -48,
      bottom: 45,
      at: [0, 52],
      parent: 'body',
    },
    ...worn('head').map((thing) => accessoryPiece(thing, 'head')),
    ...held,
    ...dress.filter((item) => item in overlays).map((item) => overlays[item]()),
    ...marks(140),
  ];
  // The name lists what was put on, and `filter(Boolean)` drops a missing colour: a plain toy is
  // just `name`, one with a cape `name+cape`.
  return castFigure({
    name: [name, colour?.base, ...dress, ...wears.map((thing) => thing.name)].filter(Boolean).join('+'),
    width: 100,
    height: 140,
    parts: assemble(pieces),
    own: motions,
    // Keeps what the new outfit does not mention, `mirrored` included, but a given key replaces
    // the old value whole: a new `dress` drops the earlier items.
    again: (outfit) => toy(name, raw, suit, { ...more, ...outfit }),
  });
}

/** A toy's body dressed in a colour. */
const clothes = ({ base, lip }: Tones): Suit => [base, lip];
