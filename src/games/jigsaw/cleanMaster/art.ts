import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { type Item, pitch } from './things';

const colours: readonly (readonly [ToneName, string])[] = [
  ['sky', '蓝色'],
  ['sun', '黄色'],
  ['leaf', '绿色'],
  ['grape', '紫色'],
  ['orange', '橙色'],
  ['teal', '青色'],
  ['pink', '粉色'],
  ['lime', '浅绿色'],
  ['navy', '深蓝色'],
  ['cocoa', '棕色'],
];
/** The tone of a stage's item, and what tips call it. None is red: that is for parts that collide. */
export const colourOf = (stage: number, item: number) => colours[(stage + item) % colours.length];
export const thickness = 46;

/** All pictures of an item show it with its mouth at (0, 0) and its stem to the right. Part 0 is the stem. */
export const partsOf = ({ arms }: Item) => [
  { left: 0, right: arms.length * pitch, top: 0, bottom: 0 },
  ...arms
    .map(([one, other], i) => ({
      left: (i + 1) * pitch,
      right: (i + 1) * pitch,
      top: -one * pitch,
      bottom: other * pitch,
    }))
    .filter(({ top, bottom }) => top < bottom),
];
type Part = ReturnType<typeof partsOf>[number];
const pathOf = ({ left, right, top, bottom }: Part) => `M${left} ${top}L${right} ${bottom}`;

/** Slime that has run out along a stem and to its sides. */
export function slimePicture(item: Item, name: ToneName) {
  const { hi, base, lip } = tone[name];
  const parts = partsOf(item);
  const path = parts.map(pathOf).join('');
  const tips = parts.slice(1).flatMap(({ left, top, bottom }) => [top, bottom].filter(Boolean).map((y) => [left, y]));
  const layer = (colour: string, less: number) =>
    line(path, colour, thickness + 8 - less) + tips.map(([x, y]) => disc(x, y, 33 - less / 2, colour)).join('');
  const draw = () =>
    layer(lip, 0) +
    layer(base, 9) +
    line(path, hi, 14, faded(0.6)) +
    tips.map(([x, y]) => disc(x, y, 15, hi) + disc(x - 5, y - 5, 5, white)).join('');
  const reach = Math.max(...item.arms.flat()) * pitch + 36;
  return drawing(`cleanMaster slime ${item.arms} ${name}`, [-36, -reach, parts[0].right + 72, 2 * reach], draw, 0);
}

export const redPicture = (part: Part) =>
  drawing(
    `cleanMaster red ${pathOf(part)}`,
    [part.left - 30, part.top - 30, part.right - part.left + 60, part.bottom - part.top + 60],
    () => line(pathOf(part), '#FF2238', thickness + 10),
    0,
  );

/** The nozzle and its opening are stretched, so they are plain; the face sits on top. */
export const nozzlePicture = (name: ToneName, angle: number) =>
  drawing(`cleanMaster nozzle ${name} ${angle}`, [-42, -42, 84, 84], () =>
    at(0, 0, rect(-41, -41, 66, 82, 22, tone[name].deep) + rect(-37, -37, 58, 74, 18, tone[name].lip), 1, -angle),
  );
export const openingPicture = (angle: number) =>
  drawing(`cleanMaster opening ${angle}`, [-36, -36, 72, 72], () =>
    at(0, 0, rect(0, -34, 26, 68, 12, white) + rect(6, -29, 22, 58, 10, ink), 1, -angle),
  );
export const eyesPicture = (angle: number) =>
  drawing(`cleanMaster eyes ${angle}`, [-36, -36, 72, 72], () =>
    at(0, 0, [-15, 15].map((y) => oval(-18, y, 13, 13, white) + disc(-14, y, 7, ink)).join(''), 1, -angle),
  );
