/*
 * Draws the screw puzzle: the screw as a figure that turns through three pictures, the groove it
 * leaves by, and the wooden block. The name of each drawing holds every value its picture depends
 * on, so different pictures have different names; a new parameter belongs in the name too.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, clipped, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import type { FigureData, Motion, Point } from '../../../engine';
import { headHalf, headLength, shaftHalf } from './things';

export const nailTones: readonly ToneName[] = ['berry', 'sky', 'leaf', 'grape', 'sun', 'teal', 'pink'];
const frames = 3;
const thread = 21;

/** One picture of the turning screw: its threads and the ribs of its head wander. */
function screwFrame(length: number, name: ToneName, frame: number) {
  const t = tone[name];
  // The frames shift the pattern by 0, 1/3 and 2/3 of a spacing. The threads, 21 apart, move 7
  // units a frame, so after the third frame the first one follows on without a jump.
  const share = frame / frames;
  return drawing(`putOutNail screw ${length} ${name} ${frame}`, [-headHalf, 0, 2 * headHalf, length], () => {
    // The outline is 5 wide and adds 2.5 on each side, which brings the visible edge back to about
    // shaftHalf.
    const half = shaftHalf - 2;
    const shaft = `M${-half} 30H${half}V${length - 36}L0 ${length}L${-half} ${length - 36}Z`;
    const turns = Array.from(
      { length: Math.ceil(length / thread) },
      (_, i) => `M-26 ${(i + share) * thread + 34}l52-12`,
    ).join('');
    // The cosine crowds the ribs towards the edges, as on a round head seen from the side: frame 0
    // puts them at about -31, -21.9, 0 and 21.9.
    const ribs = Array.from(
      { length: 4 },
      (_, i) => `M${(-31 * Math.cos(((i + share) * Math.PI) / 4)).toFixed(1)} 19v14`,
    ).join('');
    return [
      line(shaft, t.deep, 5),
      area(shaft, t.base),
      clipped('shaft', area(shaft, white), rect(-13, 30, 10, length, 0, t.hi) + line(turns, t.lip, 7)),
      rect(-headHalf, 0, 2 * headHalf, headLength, 14, t.deep),
      rect(3 - headHalf, 3, 2 * headHalf - 6, headLength - 6, 11, t.base),
      line(ribs, t.lip, 5),
      line('M-27 10H-14M14 10H27', white, 5, faded(0.8)),
      rect(-6, 0, 12, 14, 3, t.deep),
    ].join('');
  });
}

export function screwFigure(length: number, name: ToneName): FigureData {
  const daiji: Motion = { seconds: 0.1, pose() {} };
  const zhuan: Motion = {
    seconds: 0.15,
    // The remainder brings t = 1 back to frame 0, since there is no frame 3.
    pose(t, part) {
      part('screw').picture = screwFrame(length, name, Math.floor(t * frames) % frames);
    },
  };
  return {
    name: `putOutNail-screw-${length}-${name}`,
    width: 2 * headHalf,
    height: length,
    parts: [{ name: 'screw', picture: screwFrame(length, name, 0), x: 0, y: 0, pivotX: 0.5, pivotY: 1 }],
    names: ['daiji', 'zhuan'],
    // Every name but zhuan gets the resting motion, whose pose leaves the picture as it is.
    motion: (motion) => (motion === 'zhuan' ? zhuan : daiji),
  };
}

/** The channel from the block's edge down to the screw's tip, with arrows that show the way out. */
export const groove = (way: number, length: number) =>
  drawing(`putOutNail groove ${way} ${length}`, [-20, 0, 40, way + length], () => {
    // Arrows stand 44 apart, the lowest 20 above the end of the way: a way of 140 gives two, at
    // 120 and 76. Below 74 there is none, and the bare M0 40 then keeps the path from being empty.
    const arrows = Array.from({ length: Math.floor((way - 30) / 44) }, (_, i) => `M-8 ${way - 20 - 44 * i}l8-9l8 9`);
    return (
      rect(-16, 28, 32, way + length - 34, 16, material.woodLip, faded(0.4)) +
      line(arrows.join('') || 'M0 40', material.woodHi, 5)
    );
  });

/**
 * Both x and y are half sizes, measured from the middle. The edge reaches 8 units beyond them on
 * all sides and the shadow 34 below, so the picture is larger than the box given here.
 */
export const block = ({ x, y }: Point, wood: string) =>
  drawing(
    `putOutNail block ${x} ${y} ${wood}`,
    [-x, -y, 2 * x, 2 * y],
    () => {
      // Seven lines run from -0.81 to 0.81 of the half width, and neighbours bend opposite ways.
      const grain = Array.from(
        { length: 7 },
        (_, i) => `M${(i - 3) * x * 0.27} ${26 - y}q${i % 2 ? 24 : -18} ${y / 2} 0 ${y - 26}t0 ${y - 26}`,
      );
      const edge = mix(wood, material.woodLip, 0.3);
      return [
        rect(-x - 8, 20 - y, 2 * x + 16, 2 * y + 14, 40, ink, faded(0.18)),
        rect(-x - 8, -y, 2 * x + 16, 2 * y + 22, 40, material.woodLip),
        rect(-x - 8, -y - 8, 2 * x + 16, 2 * y + 16, 40, edge),
        rect(4 - x, 4 - y, 2 * x - 8, 2 * y - 8, 30, wood),
        line(grain.join(''), edge, 4, faded(0.45)),
        oval(x * 0.42, -y * 0.5, 13, 28, 'none', `stroke="${edge}" stroke-width="5" opacity=".6"`),
      ].join('');
    },
    40,
  );
