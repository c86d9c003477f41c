/*
 * Paints the surroundings of a pouring stage from a single seed. The seed picks the wallpaper, the
 * colours and side of the view, and the two guests, so the same seed gives the same place again.
 * The view and the guests hang from the upper edge of the screen and share one depth for the
 * counter, which keeps them together at any screen height.
 */
import { material, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, fall, oval, rect } from '../../../art/drawing/shapes';
import { bear, cat, dog, fox, frog, koala, lion, monkey, panda, pig, rabbit, tiger } from '../../../art/figures/cast';
import { wallpaper } from '../../../art/scenery/wallpaper';
import { cloudMarkup } from '../../../art/things/nature';
import { component, type Node, node } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { Backdrop, backdrop } from '../../../kits/screen/Backdrop';
import { atEdge } from '../../../kits/screen/playArea';

/** From the upper edge of the screen to the counter on which the guests stand. */
export const counterDepth = 322;

/** The sky from above, the hills from far to near, and the sun. */
const views = [
  ['#8FD8FF', '#E4F7FF', '#B5E8C9', '#7FD69A', '#FFF2B8'],
  ['#FFB98C', '#FFF0D0', '#F7BFA6', '#EE9F86', '#FFF7DC'],
  ['#A9B8FF', '#F3E6FF', '#C6C2F4', '#A3A6E6', '#FFFFFF'],
  ['#7FDCF7', '#E3FAF3', '#7ED4F2', '#4DB9E6', '#FFF2B8'],
  ['#FFB3CF', '#FFF0E4', '#F3B9D6', '#C9A1E0', '#FFF7DC'],
] as const;
const guests = [panda, fox, pig, frog, cat, koala, rabbit, lion, dog, bear, monkey, tiger];

/** What is seen over the counter of the juice bar. */
function view(seed: number, width: number) {
  // The seed has to be a whole number from zero up; a negative remainder would find no colours.
  const [high, low, far, near, sun] = views[seed % views.length];
  // Odd seeds mirror the sun, clouds and hills, so views with the same colours can still differ.
  const side = seed % 2 ? -1 : 1;
  // A pale oval 10 higher lies behind each hill and shows as a rim. The centres are 20 below the
  // counter's edge, so the planks hide the widest part.
  const hill = (x: number, rx: number, ry: number, colour: string) =>
    oval(side * x, counterDepth + 20, rx, ry + 10, white, faded(0.35)) +
    oval(side * x, counterDepth + 20, rx, ry, colour);
  // The planks are painted from the deepest to the shallowest over one another. What stays visible
  // is the bright strip from 0 to 9, the wood to 34 and the lip to 48.
  const plank = (y: number, height: number, colour: string) =>
    rect(-width / 2, counterDepth + y, width, height, 0, colour);
  // Seed and width are part of the name because both change the picture.
  return drawing(
    `pourWater view ${seed} ${width}`,
    [-width / 2, 0, width, counterDepth + 48],
    () =>
      [
        fall('sky', high, low),
        rect(-width / 2, 0, width, counterDepth, 0, 'url(#sky)'),
        disc(side * 96, counterDepth - 84, 60, sun, faded(0.45)),
        disc(side * 96, counterDepth - 84, 44, sun),
        at(side * -70, counterDepth - 110, cloudMarkup, 0.6, 0, faded(0.8)),
        at(side * 330, counterDepth - 220, cloudMarkup, 0.8, 0, faded(0.6)),
        hill(-250, 330, 130, far),
        hill(320, 300, 106, far),
        hill(40, 290, 62, near),
        hill(-430, 260, 88, near),
        hill(470, 240, 74, near),
        plank(0, 48, material.woodLip),
        plank(0, 34, material.wood),
        plank(0, 9, material.woodHi),
      ].join(''),
    0,
  );
}

/** The place of a stage: guests wait at the counter, and below it is the wall for the shelves. */
export function juiceBar(seed: number): Node[] {
  // Neighbours in the list come as pairs: seed 5 gives the monkey and the tiger, seed 6 starts
  // again with the panda and the fox. The list needs an even length, or the pairs would shift on
  // the next round.
  const [left, right] = [guests[(2 * seed) % guests.length], guests[(2 * seed + 1) % guests.length]];
  return [
    backdrop((width, height) => wallpaper(seed, width, height)),
    node('view', { anchor: [0.5, 1] }, [
      atEdge('top', 0),
      component(Backdrop, { paint: (width: number) => view(seed, width) }),
    ]),
    node('guests', {}, [
      atEdge('top', counterDepth + 6),
      onlooker(left, { x: -236, scale: 1.4 }),
      onlooker(right, { x: 236, scale: 1.4 }),
    ]),
  ];
}
