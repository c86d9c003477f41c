/*
 * Draws the surroundings of the work: a backdrop, a floor of boards and a cloth. All three look up
 * the same entry of places, so passing one Place to each gives matching colours. Floor and cloth
 * put what their drawing depends on into its name, so a new parameter that changes the picture
 * belongs in the name too.
 */
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { at, disc, drawing, faded, oval, rect } from '../../../../art/drawing/shapes';
import { wallpaper } from '../../../../art/scenery/wallpaper';
import { type WorldName, world } from '../../../../art/scenery/worlds';
import { type Node, node, pictureNode, sprite } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';

/** Where painting is done: what is seen behind (a wall if nothing), the floor, its joints, and the cloth on it. */
const places = {
  workshop: { floor: material.woodHi, joint: material.wood, cloth: '#C9D6F2' },
  garden: { view: 'park', floor: '#8FDA8A', joint: '#7BCD7C', cloth: '#F6E2B8' },
  attic: { floor: material.wood, joint: material.woodGrain, cloth: '#CFEBDD' },
  yard: { view: 'canyon', floor: '#EDBE8C', joint: '#E0AB78', cloth: '#D5CDEB' },
  hall: { floor: '#C9605C', joint: '#B44F50', cloth: '#F7DDB0' },
  roof: { view: 'night', floor: '#5C4A9E', joint: '#4C3C8A', cloth: '#B9B4E6' },
} satisfies Record<string, { view?: WorldName; floor: string; joint: string; cloth: string }>;

export type Place = keyof typeof places;
export const placeNames = Object.keys(places) as Place[];

export function studioBackdrop(place: Place, seed: number): Node {
  const look = places[place];
  // A place without a view gets wallpaper, which takes the whole seed. A world gets 0, 1 or 2:
  // seed 7 gives 1.
  return backdrop((width, height) =>
    'view' in look ? world(look.view, width, height, seed % 3) : wallpaper(seed, width, height),
  );
}

/** From `horizon` down beyond every screen; it belongs to the board, so that figures keep their feet on it. */
export function studioFloor(place: Place, horizon: number): Node {
  const { floor, joint } = places[place];
  // The joints run across the full width, so this drawing of 40 by 750 can be stretched to the
  // node's 3000 by 1500. The first, at the far edge, is 7 thick; the others are 2.5 thick and 52
  // apart.
  const boards = drawing(
    `painting floor ${place}`,
    [0, 0, 40, 750],
    () =>
      rect(0, 0, 40, 750, 0, floor) +
      Array.from({ length: 14 }, (_, i) => rect(0, 52 * i, 40, i ? 2.5 : 7, 0, joint)).join(''),
    0,
  );
  return node('floor', { y: horizon, size: [3000, 1500], anchor: [0.5, 1] }, [sprite(boards)]);
}

const splash = (colour: string) =>
  oval(0, 0, 17, 13, colour) + disc(17, 9, 7, colour) + disc(-24, -11, 4, colour) + disc(9, -21, 3, colour);

/** The sheet that keeps the floor clean, and has not stayed so itself. */
export function dropCloth(place: Place, width: number, height: number, y: number): Node {
  // Half sizes, as the drawing's origin is its middle. The inner line keeps 16 from the edges: for
  // a width of 712 it runs from -340 to 340.
  const [w, h] = [width / 2, height / 2];
  const cloth = drawing(`painting cloth ${place} ${width} ${height}`, [-w, -h, width, height], () =>
    [
      rect(-w, 9 - h, width, height, 44, ink, faded(0.18)),
      rect(-w, -h, width, height, 44, places[place].cloth),
      rect(16 - w, 16 - h, width - 32, height - 32, 30, 'none', `stroke="${white}" stroke-width="5" opacity=".6"`),
      ...[tone.pink, tone.sky, tone.sun, tone.teal].map(({ hi }, i) =>
        at((i % 2 ? 1 : -1) * (w - 62), (i < 2 ? -1 : 1) * (h - 58), splash(hi), 1, 80 * i, faded(0.6)),
      ),
    ].join(''),
  );
  return pictureNode('cloth', cloth, { y });
}
