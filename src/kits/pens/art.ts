import { ink, material, type ToneName, tone, white } from '../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../art/drawing/shapes';
import type { Picture } from '../../engine';

export type PenLook = 'pencil' | 'felt';

const keySign = (colour: string) =>
  line('M-4 0H20M11 0v9M20 0v9', colour, 6) + disc(-13, 0, 8, 'none', `stroke="${colour}" stroke-width="6"`);

/** It points to the right. Its dark contour tells which of two lies on top. */
export function penPicture(look: PenLook, name: ToneName, length: number): Picture {
  const t = tone[name];
  const [l, r] = [-length / 2, length / 2];
  const shape =
    look === 'pencil'
      ? `M${l + 14} -21H${r - 58}L${r} 0L${r - 58} 21H${l + 14}q-14 0-14-14v-14q0-14 14-14z`
      : `M${l + 18} -21H${r - 62}L${r - 26} -11L${r} -3v6L${r - 26} 11L${r - 62} 21H${l + 18}q-18 0-18-21t18-21z`;
  const barrel = (from: number) =>
    rect(from, -21, r - 60 - from, 42, 0, t.base) +
    rect(from, -21, r - 60 - from, 12, 0, t.hi) +
    rect(from, 11, r - 60 - from, 10, 0, t.lip);
  const pencil = () =>
    area(shape, '#F9D9A8') +
    area(`M${r - 22} -8L${r} 0L${r - 22} 8z`, t.lip) +
    rect(l, -21, 46, 42, 14, '#FFA9B8') +
    barrel(l + 46) +
    rect(l + 28, -21, 22, 42, 0, material.metal) +
    line(`M${l + 35} -19v38M${l + 43} -19v38`, material.metalLip, 2.5);
  const felt = () =>
    area(shape, white) +
    area(`M${r - 26} -11L${r} -3v6L${r - 26} 11z`, t.base) +
    rect(l, -21, 60, 42, 19, t.lip) +
    barrel(l + 30);
  // The clip's arrow points backwards; without these it would be taken for the pen's way.
  const way = line([84, 104, 124].map((back) => `M${r - back} -11l12 11l-12 11`).join(''), white, 6);
  return drawing(
    `pens/${look} ${name} ${length}`,
    [l, -23, length, 46],
    () => line(shape, ink, 18, faded(0.13)) + line(shape, t.deep, 7) + (look === 'pencil' ? pencil() : felt()) + way,
  );
}

const handles = 'M-18-22L-27-34q-2-6 6-6H21q8 0 6 6L18-22M-18 22L-27 34q-2 6 6 6H21q8 0 6-6L18 22';

/** A clamp round the pen; the arrow shows the way by which it comes off. */
export const clipPicture = (name: ToneName): Picture =>
  drawing(`pens/clip ${name}`, [-36, -40, 72, 80], () =>
    [
      rect(-40, -33, 80, 66, 13, ink, faded(0.15)),
      line(handles, tone.grey.deep, 10),
      line(handles, material.metalHi, 5),
      rect(-35, -28, 70, 56, 9, ink),
      rect(-31, -24, 62, 48, 6, material.metal),
      rect(-31, -17, 62, 34, 3, material.metalHi),
      line('M19 0H-17M-6-11L-18 0L-6 11', tone[name].lip, 8),
    ].join(''),
  );

export const clipRush = (): Picture =>
  drawing('pens/clip rush', [-20, -36, 40, 72], () => line('M-16-32H12M-16 32H12M-16 0H18', white, 7));

export const keyBadge = (name: ToneName): Picture =>
  drawing(
    `pens/key ${name}`,
    [-34, -21, 68, 42],
    () => rect(-34, -19, 68, 38, 19, white) + at(0, -1, keySign(tone[name].deep)),
  );

/** A striped bar on two feet, high enough for a pen but not for its clip; the keyhole asks for the pen with the key. */
export function lockPicture(name: ToneName): Picture {
  const t = tone[name];
  const stripe = (x: number) => area(`M${x} 14l12-28h9l-12 28z`, white);
  const foot = (x: number) => rect(x, -25, 16, 50, 7, t.deep) + rect(x + 3.5, -21.5, 9, 43, 4, material.metal);
  return drawing(`pens/lock ${name}`, [-58, -29, 116, 58], () =>
    [
      rect(-58, -27, 116, 56, 12, ink, faded(0.13)),
      foot(-54),
      foot(38),
      rect(-49, -18, 98, 36, 9, t.deep),
      rect(-45, -14, 90, 28, 5, t.base),
      stripe(-43),
      stripe(24),
      disc(0, 0, 21, t.deep),
      disc(0, 0, 17, white),
      disc(0, -4, 6, t.deep),
      rect(-3, -3, 6, 14, 2.5, t.deep),
    ].join(''),
  );
}
