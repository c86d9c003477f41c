/*
 * Draws the blind bags and moves them as they open. The opening figure consists of a front, an
 * upper strip cut from the closed bag's picture, and five shreds, all under one root. Each kind of
 * bag has its own motion, looked up by the names in WuGui_Data, and `tear` computes the whole pose
 * from `t`, which runs from 0 to 1 within `opening.all` seconds.
 */
import { white } from '../../art/drawing/palette';
import { clipped, drawing, rect } from '../../art/drawing/shapes';
import { picture, placed } from '../../art/drawing/svg';
import { assemble, joint, type Piece } from '../../art/figures/build/parts';
import { along, squash, wave } from '../../art/figures/moves';
import { blindBag } from '../../art/things/goods';
import { kindTones } from '../../art/things/signs';
import type { FigureData, Motion, Picture } from '../../engine';
import { WuGui_Data } from './WuGui_Data';

export const bagSize = { width: 160, height: 200 } as const;
const { width, height } = bagSize;

/** Green, red, blue and purple. */
const colours = [3, 0, 5, 6];

/** A closed bag of a kind, 1 to 4. */
export const bag = (kind: number): Picture => blindBag(colours[kind - 1], false, width);

/** The welded upper edge, which is torn off. */
const strip = (kind: number): Picture =>
  drawing(`bag strip ${kind}`, [0, 0, width, 40], () => {
    const whole = bag(kind);
    // The picture's full side with its margin on both ends, so that the bag keeps its scale; the
    // clip then leaves the part from y = -9 to 40.
    const size = height + 2 * whole.margin!;
    return clipped('strip', rect(-9, -9, width + 18, 49, 0, white), placed(whole.svg(), width / 2, height / 2, size));
  });

const shred = (kind: number): Picture => {
  const { hi } = kindTones(colours[kind - 1]);
  return picture(`shred ${hi}`, 22, 14, () => `<path d="M0 4L14 0L22 9L8 14z" fill="${hi}"/>`);
};
const shreds = [-52, -24, 4, 30, 58];

const piece = (name: string, look: Picture, [left, bottom]: readonly [number, number], at: Piece['at']): Piece => ({
  name,
  picture: look,
  left,
  bottom,
  at,
  parent: 'root',
});

/** Seconds until the turtle peeks out of the opening bag, and until it jumps. */
export const opening = { peek: 0.18, jump: 0.42, all: 0.62 } as const;

/** The share of that time after which its edge gives way. */
const tearing = 0.16;

/** A bag crouches, loses its upper edge, shakes while somebody looks out, and drops away. */
const tear = (kind: number): Motion => ({
  seconds: opening.all,
  // Most changes are added to or multiplied with what a part already has, so each call counts on
  // parts in their rest pose.
  pose(t, part) {
    const [front, edge] = [part('front'), part('strip')];
    const isTorn = t > tearing;
    // The closed picture still contains the edge. Front and strip change over at the same `t`, so
    // the edge is neither doubled nor missing.
    front.picture = isTorn ? blindBag(colours[kind - 1], true, width) : bag(kind);
    edge.picture = strip(kind);
    squash(part('root'), along(t, 0, 0, 0.12, 0.14, 0.22, -0.08, 0.32, 0));

    // Runs from 0 at t = 0.18 to 1 at 0.78. The strip is highest halfway, 37.5 up, and fades from
    // there until it is gone at 0.75.
    const torn = Math.max(0, (t - 0.18) / 0.6);
    edge.angle -= along(t, tearing, 0, 0.34, 75, 0.8, 210);
    edge.x += 60 * torn;
    edge.y += 150 * torn * (1 - torn);
    edge.opacity = isTorn ? Math.min(1, Math.max(0, 3 - 4 * torn)) : 0;

    front.angle += t > 0.32 && t < 0.7 ? 3 * wave(4 * t) : 0;
    // Starts at 0.68 of 0.62 seconds, about 0.42, which is `opening.jump`: the bag drops away as
    // the turtle leaves it.
    const gone = Math.max(0, (t - 0.68) / 0.32);
    front.y -= 60 * gone * gone;
    front.scaleX *= 1 - 0.3 * gone;
    front.scaleY *= 1 - 0.5 * gone;
    front.opacity = 1 - gone;

    for (const [i, x] of shreds.entries()) {
      const bit = part(`shred${i}`);
      // Each shred starts 0.03 after the one before, the last at t = 0.3.
      const u = Math.max(0, (t - 0.18 - 0.03 * i) / 0.6);
      bit.picture = shred(kind);
      bit.x += 1.2 * x * u;
      bit.y += (170 + 30 * (i % 2)) * u * (1.15 - u);
      bit.angle += 300 * u * (i % 2 ? 1 : -1);
      bit.opacity = u > 0 ? Math.max(0, Math.min(1, 3 - 3 * u)) : 0;
    }
  },
});

/**
 * A name's index is its kind of bag, so 'hong' gets `tear(2)`.
 */
const motions = new Map(WuGui_Data.Instance._Ani_Gift_Open_Name.map((name, kind) => [name as string, tear(kind)]));

/** The bag's foot is at its origin. */
export const openingBag: FigureData = {
  name: 'opening-bag',
  width,
  height,
  parts: assemble([
    joint('root', [0, 0]),
    piece('front', blindBag(colours[0], true, width), [-width / 2, 0], [0, 0]),
    piece('strip', strip(1), [-width / 2, height - 40], [width / 2 - 8, height - 20]),
    ...shreds.map((x, i) => ({
      ...piece(`shred${i}`, shred(1), [x - 11, height - 40], [x, height - 33]),
      hidden: true,
    })),
  ]),
  names: WuGui_Data.Instance._Ani_Gift_Open_Name.slice(1),
  motion: (name) => (name ? motions.get(name) : undefined),
};
