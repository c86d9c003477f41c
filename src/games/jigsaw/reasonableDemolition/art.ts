/*
 * Draws the ground, the parts of the houses and the bulldozer from plain shapes, and gives the
 * bulldozer its motions. Storeys and roofs have their foot at y = 0 and rise into negative y, so a
 * house can be stacked by lifting each part by whole storey heights. The name handed to drawing
 * holds every parameter that changes the picture, so different pictures do not share one.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { assemble } from '../../../art/figures/build/parts';
import type { FigureData } from '../../../engine';
import { cellSize, overlap, storeyHeight } from './things';

/**
 * Looked up by height: a house of one storey is berry, one of six is orange. A taller house would
 * need another tone here.
 */
export const wallTones: readonly ToneName[] = ['berry', 'sky', 'teal', 'grape', 'pink', 'orange'];
const [width, height] = [cellSize[0], cellSize[1] + overlap];
/** From the middle of a cell down to the front of what stands on it. */
export const frontY = -80;
/** The depth of a storey's upper face. */
const depth = 44;

export const lotPicture = (isDark: boolean) =>
  drawing(
    `reasonableDemolition lot ${isDark}`,
    [0, 0, width, height],
    () =>
      rect(-2, 10, width + 4, height + 8, 16, material.soilLow) +
      rect(-2, -2, width + 4, height + 4, 16, material.soilHi) +
      rect(4, 4, width - 8, height - 8, 12, isDark ? '#F6D79B' : '#FCE6B8') +
      oval(34, 40, 8, 5, material.soilHi) +
      oval(118, 132, 10, 6, material.soilHi) +
      oval(104, 142, 5, 3, material.soilHi),
    20,
  );

/** Stands on its lower edge. The ground storey has a plate for the number. */
export function storeyPicture(name: ToneName, kind: 'ground' | 'odd' | 'even') {
  const { hi, base, lip } = tone[name];
  const window = (x: number) => rect(x - 12, -38, 24, 26, 6, lip) + rect(x - 9, -35, 18, 20, 4, material.iceHi);
  // Later shapes cover earlier ones, so the ground storey's shadow comes first. The grey upper
  // face reaches beyond the front by depth; the next storey or the roof stands before it, and it
  // shows once the house has lost its roof. The ground storey has a white disc in place of the
  // middle window, its centre 26 above the foot, where the level puts the number.
  const draw = () =>
    (kind === 'ground' ? rect(-72, -30, 144, 38, 14, ink, faded(0.16)) : '') +
    rect(-64, -storeyHeight - depth, 128, depth + 10, 8, tone.grey.hi) +
    rect(-56, -storeyHeight - depth + 7, 112, depth - 13, 5, tone.grey.base) +
    rect(-64, -storeyHeight, 128, storeyHeight, 4, kind === 'even' ? hi : base) +
    rect(-64, -5, 128, 5, 2, lip) +
    window(-42) +
    window(42) +
    (kind === 'ground' ? disc(0, -26, 23, white) : window(0));
  // The box ends at y = 0, so its lower edge is the foot of the wall. The shadow goes 8 further
  // down and is left out, or the anchor at the lower edge would lift the house.
  return drawing(`reasonableDemolition ${kind} ${name}`, [-64, -storeyHeight - depth, 128, storeyHeight + depth], draw);
}

export function roofPicture(name: ToneName) {
  const { base, lip, deep } = tone[name];
  // A trapeze 112 wide at the ridge and 140 at the eaves, which jut out beyond the wall of 128.
  const draw = () =>
    area('M-56-48H56L70 0H-70z', lip, `stroke="${lip}" stroke-width="6" stroke-linejoin="round"`) +
    line('M-54-32H54M-59-16H59', base, 4) +
    rect(-73, -2, 146, 8, 4, deep);
  return drawing(`reasonableDemolition roof ${name}`, [-70, -48, 140, 48], draw);
}

const { sun, grey } = tone;
/**
 * Shared by the front and rear views. From the front the blade is drawn last and covers tracks and
 * hull; from behind it is drawn first and they cover it.
 */
const tracks = rect(-54, -40, 26, 40, 10, ink) + rect(28, -40, 26, 40, 10, ink);
const cab = (x: number, wide: number) =>
  disc(x + wide / 2, -104, 8, tone.berry.base) +
  rect(x, -100, wide, 56, 12, sun.base) +
  rect(x + 7, -92, wide - 14, 34, 8, material.iceHi);
const eyes = (...xs: number[]) => xs.map((x) => oval(x, -74, 5, 8, ink) + disc(x + 1, -77, 2, white)).join('');
const hull = rect(-42, -56, 84, 42, 10, sun.lip) + rect(-42, -58, 84, 34, 10, sun.base);
/** From the side, from the front and from behind. */
const views = [
  cab(-42, 56) +
    eyes(-16, -2) +
    line('M28-56V-80', grey.deep, 7) +
    hull +
    rect(-54, -30, 96, 30, 15, ink) +
    [-38, -17, 5, 26].map((x) => disc(x, -15, 8, grey.base)).join('') +
    line('M14-38L52-24', sun.deep, 8) +
    area('M48-58H62Q54-22 74 0H48z', grey.lip, `stroke="${grey.lip}" stroke-width="4" stroke-linejoin="round"`),
  tracks +
    cab(-32, 64) +
    eyes(-11, 11) +
    hull +
    rect(-60, -34, 120, 36, 8, grey.lip) +
    rect(-54, -30, 108, 18, 6, grey.hi),
  rect(-60, -58, 120, 30, 8, grey.lip) + tracks + cab(-32, 64) + hull + line('M-20-46H20M-20-36H20', sun.deep, 4),
].map((view, i) =>
  drawing(`reasonableDemolition car ${i}`, [-76, -114, 152, 122], () => oval(0, -2, 62, 10, ink, faded(0.22)) + view),
);

/** The last letter of a motion's name tells the view. */
export const bulldozer: FigureData = {
  name: 'reasonableDemolition bulldozer',
  width: 152,
  height: 114,
  parts: assemble([{ name: 'body', picture: views[0], left: -76, bottom: -8, at: [0, 0] }]),
  names: ['daiji1', 'daiji2', 'daiji3', 'yidong1', 'yidong2', 'yidong3'],
  // A drive takes its cycle in 0.1 seconds, standing still in 0.5, so the same shaking looks
  // hurried on the way and calm at rest.
  motion: (name) => ({
    seconds: name.startsWith('yidong') ? 0.1 : 0.5,
    pose(t, part) {
      const body = part('body');
      // Names count from 1 and views from 0: "daiji3" takes views[2], the one from behind. A new
      // motion must end in a digit that has a view.
      body.picture = views[Number(name.at(-1)) - 1];
      // Swells and shrinks by 2.5 percent: t = 0.25 gives 1.025, and t = 0 and t = 1 both give 1,
      // so the cycle closes without a jump.
      body.scaleY = 1 + 0.025 * Math.sin(2 * Math.PI * t);
    },
  }),
};
