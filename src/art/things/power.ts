/*
 * Draws a battery and a bulb, and holds the signs of the liquids as bare path data. Both pictures
 * are laid out at one fixed size and then scaled as a whole, so their inner numbers stay the same
 * at every size. The keys of `liquids` define the type `Liquid`, which in turn decides which signs
 * must exist.
 */
import type { Picture } from '../../engine/picture';
import { material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, dashes, disc, drawing, faded, light, line, lit, rect } from '../drawing/shapes';

const dark = '#3A3F5C';

/** A battery, plus pole up. */
export function battery(name: ToneName = 'leaf', height = 120): Picture {
  const t = tone[name];
  // The layout is 64 by 120, so the width follows from the height: a height of 60 gives a box of
  // 32 by 60 and a scale of 0.5.
  return drawing(`battery ${name} ${height}`, [0, 0, (64 * height) / 120, height], () =>
    at(
      0,
      0,
      [
        light(t),
        rect(20, 0, 24, 18, 5, material.metalLip),
        rect(2, 10, 60, 110, 12, material.metalLip),
        rect(2, 10, 60, 104, 12, dark),
        area('M2 44H62V102a12 12 0 0 1-12 12H14A12 12 0 0 1 2 102z', lit(t)),
        line('M32 20v16M24 28h16M24 96h16', white, 5),
        line('M12 54V84', white, 6, faded(0.6)),
      ].join(''),
      height / 120,
    ),
  );
}

/** A bulb, dark or lit with its rays. */
export function bulb(on: boolean, size = 110): Picture {
  return drawing(`bulb ${on} ${size}`, [0, 0, size, 1.2 * size], () => {
    const t = on ? tone.sun : tone.off;
    // The glass is drawn around (0, 0), which lands at (55, 56) in a bulb of 110. The box is 1.2
    // times as high as wide to leave room for the socket below.
    return at(
      (size * 55) / 110,
      (size * 56) / 110,
      [
        on ? disc(0, 0, 54, tone.sun.hi, faded(0.35)) + line(dashes(8, 52, 62, 22.5), tone.sun.base, 7) : '',
        area('M-17 34H17V52q0 12-17 12T-17 52z', material.metalLip),
        line('M-15 42H15M-13 52H13', material.metalHi, 5),
        area('M0-42A40 40 0 0 1 24 30Q18 36 18 42H-18Q-18 36-24 30A40 40 0 0 1 0-42z', t.base),
        area('M0-42A40 40 0 0 1 30 16Q0 30-30 16A40 40 0 0 1 0-42z', t.hi),
        line('M-9 38V10L0 18L9 10V38', on ? tone.sun.lip : t.lip, 4),
        line('M-27-6Q-24-22-12-28', white, 6, faded(0.9)),
      ].join(''),
      size / 110,
    );
  });
}

/** What flows through hoses: each has a tone and a sign of its own. */
const liquids = {
  water: { tone: 'sky', name: 'shui' },
  ice: { tone: 'teal', name: 'bin' },
  poison: { tone: 'lime', name: 'du' },
  fire: { tone: 'orange', name: 'huo' },
  power: { tone: 'sun', name: 'neng' },
  none: { tone: 'grey', name: 'None' },
} as const satisfies Record<string, { tone: ToneName; name: string }>;
export type Liquid = keyof typeof liquids;

/**
 * Paths around (0, 0), for the caller to place and colour. The type demands a sign for each key of
 * `liquids`. The eyes of `poison` run against the direction of the skull, so the default nonzero
 * fill rule leaves them open as holes.
 */
export const liquidSigns: Record<Liquid, string> = {
  water: 'M0-20C10-6 15 0 15 8A15 15 0 0 1-15 8C-15 0-10-6 0-20z',
  ice: 'M-3-20H3V-5L16-13L19-8L6 0L19 8L16 13L3 5V20H-3V5L-16 13L-19 8L-6 0L-19-8L-16-13L-3-5z',
  poison:
    'M0-18A17 17 0 0 1 11 8V18H-11V8A17 17 0 0 1 0-18zM-7-6A4 4 0 1 0-7 2A4 4 0 1 0-7-6zM7-6A4 4 0 1 0 7 2A4 4 0 1 0 7-6z',
  fire: 'M2-22C4-10 16-6 16 7A16 15 0 0 1-16 7C-16-1-10-4-9-11C-5-9-3-6-3-3C2-8 3-14 2-22z',
  power: 'M5-21L-13 4H-2L-5 21L13-5H2z',
  none: 'M-12-3H12V3H-12z',
};
