import { tone, white } from '../../art/drawing/palette';
import { at, disc, drawing, faded, fall, oval, rect } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { cloudMarkup } from '../../art/things/nature';
import { type Node, type NodeProps, type Picture, pictureNode } from '../../engine';

// Strokes for the places and boxes of the packing games, in the board's space with y down.

/** Beyond every screen. */
const reach = 900;

export const band = (top: number, bottom: number, fill: string, more = '') =>
  rect(-reach, top, 2 * reach, bottom - top, 0, fill, more);
export const below = (top: number, fill: string) => band(top, reach, fill);

/** Something every `pitch` across the screen. */
export const row = (pitch: number, draw: (x: number, i: number) => string): string => {
  const count = Math.ceil(620 / pitch);
  return Array.from({ length: 2 * count + 1 }, (_, i) => draw((i - count) * pitch, i)).join('');
};

export const skies = {
  day: ['#5FC0FA', '#D5F2FF'],
  dawn: ['#FFB7C9', '#FFF1CF'],
  dusk: ['#F98A73', '#FFE1A1'],
  night: ['#2B2A72', '#7D6BC9'],
} as const;

export function sky(time: keyof typeof skies): string {
  const [high, low] = skies[time];
  const lights =
    time === 'night'
      ? row(57, (x, i) => disc(x, -700 + ((i * 83) % 230), 2 + (i % 3), white, faded(0.8)))
      : row(290, (x, i) => at(x - 110, -570 + 45 * (i % 2), cloudMarkup, 0.7, 0, faded(0.75)));
  return fall('sky', high, low) + below(-reach, high) + band(-720, -340, 'url(#sky)') + lights;
}

export const hills = (y: number, fill: string, pitch = 380) =>
  row(pitch, (x, i) => oval(x + y / 2, y + 70, 0.7 * pitch, 70 + 30 * (i % 2), fill));

/** Pictures of the set: x, the y of their feet, and size. */
export const standing = (...things: (readonly [raw: string, x: number, y: number, size: number])[]) =>
  things.map(([raw, x, y, size]) => placed(raw, x, y - 0.44 * size, size)).join('');

/** A part of a box, drawn in the box's own space within `bounds`. */
export function boxPart(
  name: string,
  pictureName: string,
  bounds: readonly [x: number, y: number, width: number, height: number],
  markup: () => string,
  props: NodeProps = {},
): Node {
  const [x, y, width, height] = bounds;
  return pictureNode(name, drawing(pictureName, bounds, markup), { x: x + width / 2, y: -y - height / 2, ...props });
}

export function wheel(x: number, y: number, radius: number, hub: string = tone.grey.hi): Node {
  const picture = drawing(`packing wheel ${radius} ${hub}`, [-radius, -radius, 2 * radius, 2 * radius], () =>
    [
      disc(0, 0, radius, '#3A3F5C'),
      disc(0, 0, 0.6 * radius, hub),
      ...[0, 72, 144, 216, 288].map((angle) => at(0, 0, disc(0.36 * radius, 0, 0.1 * radius, '#3A3F5C'), 1, angle)),
    ].join(''),
  );
  return pictureNode('wheel', picture, { x, y, zIndex: 3 });
}

/** A light tile under a piece that can leave. */
export const litTile =
  (fill: string, rim: string, corner = 20) =>
  (width: number, height: number): Picture =>
    drawing(`packing marker ${fill} ${rim} ${corner} ${width}×${height}`, [0, 0, width, height], () =>
      rect(4, 4, width - 8, height - 8, corner, fill, `stroke="${rim}" stroke-width="4"`),
    );
