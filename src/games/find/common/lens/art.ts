import { ink, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { at, dashes, disc, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import { picture } from '../../../../art/drawing/svg';
import { shaded } from '../../../../art/figures/build/colour';
import type { Picture } from '../../../../engine';
import type { Furniture } from '../scenes/furniture';

/** The radius of the lens's window. */
export const glass = 116;

const ring = (radius: number, colour: string, width: number, more = '') =>
  disc(0, 0, radius, 'none', `stroke="${colour}" stroke-width="${width}" ${more}`);

/** Rim and handle; the focus lies in the middle of its box. */
export const lensFrame = (rim: ToneName, grip: ToneName) =>
  drawing(`lens/frame ${rim} ${grip}`, [-220, -220, 440, 440], () => {
    const [metal, handle] = [tone[rim], tone[grip]];
    const turned = (inner: string) => at(0, 0, inner, 1, 50);
    const shadow = ring(glass + 12, ink, 26) + turned(rect(glass + 25, -26, 122, 52, 26, ink));
    return [
      at(0, 9, shadow, 1, 0, faded(0.22)),
      turned(
        rect(glass + 10, -15, 40, 30, 4, metal.lip) +
          rect(glass + 34, -28, 116, 56, 26, white) +
          rect(glass + 38, -24, 108, 48, 22, handle.lip) +
          rect(glass + 38, -24, 108, 38, 19, handle.base) +
          line(`M${glass + 60} -13h62`, handle.hi, 7),
      ),
      ring(glass + 12, white, 30),
      ring(glass + 11, metal.lip, 24),
      ring(glass + 13, metal.base, 16),
      line('M-122-40A128 128 0 0 1-40-122', metal.hi, 8),
      line('M-92-32A98 98 0 0 1-54-81M-36-91l8-3', white, 8, faded(0.5)),
      line(dashes(4, 58, 70), white, 4, faded(0.75)),
    ].join('');
  });

/** Behind a target, so that it stands out from what is only seen through. */
export const glow = drawing('lens/glow', [-52, -52, 104, 104], () =>
  [54, 48, 43].map((radius, i) => disc(0, 0, radius, '#FFFBE0', faded(0.2 + 0.28 * i))).join(''),
);

export const foundRing = drawing(
  'lens/found',
  [-54, -54, 108, 108],
  () => ring(52, white, 13) + ring(52, tone.berry.base, 7),
);

/** Round a tiny target, with a tag below for the words. */
export const tinyHint = drawing('lens/tiny', [-62, -62, 124, 124], () =>
  [line(dashes(10, 31, 38), tone.sun.hi, 4), rect(-43, 34, 86, 30, 15, tone.sun.hi)].join(''),
);

/** A place for something that is still to be found. */
export const socket = (size: number) =>
  drawing(`lens/socket ${size}`, [-size / 2, -size / 2, size, size], () =>
    [disc(0, 0, size / 2, tone.paper.lip), disc(0, 2, size / 2 - 3, '#FBEBCB')].join(''),
  );

/** The colours that a picture's black and its white take in another light. */
export type Light = readonly [ofBlack: string, ofWhite: string];

export const inLight = (from: Picture, light: Light): Picture => ({
  ...from,
  name: `${from.name} in ${light}`,
  svg: () => shaded(from.svg(), ...light),
});

/** What the lens shows round a thing that it looks into. */
export const darkGrid = (width: number, height: number) =>
  picture(`lens/grid ${width}×${height}`, width, height, () => {
    const lines = Array.from({ length: 44 }, (_, i) => `M${i * 44} 0V${height}M0 ${i * 44}H${width}`);
    return rect(0, 0, width, height, 0, '#0F2463') + line(lines.join(''), '#1F3F8F', 2);
  });

/** A backdrop that is drawn like the rooms: on 750 × 1334, y down, and far beyond. */
export const roomBackdrop = (name: string, parts: (height: number) => Furniture) => (width: number, height: number) =>
  picture(`${name} ${width}×${height}`, width, height, () => {
    const flat = (part: Furniture): string =>
      typeof part === 'string' ? part : 'kind' in part ? '' : part.map(flat).join('');
    return at(width / 2 - 375, height / 2 - 667, flat(parts(height)));
  });
