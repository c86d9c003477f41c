/*
 * Supplies the pictures for the rescue levels: the bomb comes from an emoji, the others are put
 * together from shapes in SVG coordinates, where y grows downwards. Within a picture, later shapes
 * cover earlier ones.
 */
import bombRaw from '~icons/fluent-emoji-flat/bomb?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';

export const bomb = () => emoji('rescue-bomb', bombRaw, 96);

/** On a bough that comes in from the right; the hive's middle is the picture's. */
export const hive = () =>
  drawing('rescue hive', [-420, -130, 840, 260], () => {
    // Each pair is a ring's top and half its width: [-62, 38] gives a bar from x = -38 to 38 and y
    // = -62 to -34. Its darker copy reaches down to -27, so 7 units show as a lower edge.
    const rings = [
      [-62, 38],
      [34, 46],
      [-38, 58],
      [10, 62],
      [-14, 68],
    ].map(
      ([y, half]) =>
        rect(-half, y + 5, 2 * half, 30, 15, tone.sun.lip) + rect(-half, y, 2 * half, 28, 14, tone.sun.base),
    );
    const leaves = [
      [-84, -92],
      [-30, -116],
      [66, -108],
      [110, -70],
      [190, -112],
    ].map(([x, y], i) => oval(x, y, 34, 17, i % 2 ? tone.leaf.base : tone.leaf.lip));
    // The bough and the leaves come first so that the rings cover them; the hole comes last to lie
    // on top.
    return [
      line('M420-70Q200-100-70-88M0-88V-56', material.woodLip, 20),
      ...leaves,
      ...rings,
      line('M-44-26h26M-54-2h20', tone.sun.hi, 7),
      disc(0, 14, 19, tone.sun.deep),
    ].join('');
  });

export const dial = () =>
  drawing('rescue dial', [-56, -56, 112, 112], () =>
    [disc(0, 7, 56, ink, faded(0.18)), disc(0, 0, 56, tone.berry.base), disc(0, 0, 45, white)].join(''),
  );

/** Arrows that fade away below whatever is going to fall. */
export const fallMark = () =>
  drawing(
    'rescue fall',
    [-20, 0, 40, 84],
    () =>
      line('M-16 4l16 14 16-14', white, 8) +
      line('M-16 34l16 14 16-14', white, 8, faded(0.7)) +
      line('M-16 64l16 14 16-14', white, 8, faded(0.4)),
  );
