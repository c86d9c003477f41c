/*
 * Draws a treasure box from three parts, glow, lower and lid, and gives it the motion of opening.
 * In each drawing the later shapes cover the earlier ones, so the order of the arrays matters. The
 * motion works out its pose from t alone and keeps nothing between frames; a single value, lift,
 * moves the lid and lights the glow, which keeps the two in step.
 */
import { material, tone, white } from '../../art/drawing/palette';
import { area, disc, drawing, faded, light, line, lit, oval, rays, rect } from '../../art/drawing/shapes';
import type { FigureData, FigurePart, Motion } from '../../engine';

const { woodLip } = material;
/**
 * The face is 6 shorter than the strip behind it, which leaves a darker edge of 6 at the bottom.
 */
const band = (x: number, top: number, height: number) =>
  rect(x, top, 30, height, 6, tone.sun.lip) + rect(x, top, 30, height - 6, 6, tone.sun.base);

const lower = () =>
  drawing('box lower', [0, 0, 260, 150], () =>
    [
      light(tone.cocoa),
      rect(0, 0, 260, 150, 22, woodLip),
      rect(0, 0, 260, 138, 22, lit(tone.cocoa)),
      line('M16 60H244M16 100H244', woodLip, 5, faded(0.4)),
      band(34, 0, 144),
      band(196, 0, 144),
      disc(130, 40, 30, tone.sun.lip),
      disc(130, 36, 28, tone.sun.base),
      disc(130, 32, 7, tone.sun.deep) + rect(126, 32, 8, 20, 4, tone.sun.deep),
    ].join(''),
  );
const lid = () =>
  drawing('box lid', [0, 0, 276, 100], () =>
    [
      light(tone.cocoa),
      area('M0 100V66A66 66 0 0 1 66 0H210A66 66 0 0 1 276 66V100z', woodLip),
      area('M0 88V66A66 66 0 0 1 66 0H210A66 66 0 0 1 276 66V88z', lit(tone.cocoa)),
      line('M24 60Q26 26 58 22', white, 9, faded(0.6)),
      band(42, 2, 94),
      band(204, 2, 94),
    ].join(''),
  );
const glow = () =>
  drawing('box glow', [-200, -200, 400, 400], () =>
    [area(rays(12, 196, 7), tone.sun.hi, faded(0.7)), oval(0, 0, 110, 90, white, faded(0.8))].join(''),
  );

/**
 * Parts turn and scale about the middle of one edge by default; the glow sets pivotY to 0.5 to
 * grow from its centre.
 */
const part = (name: string, picture: FigurePart['picture'], y: number, more: Partial<FigurePart> = {}): FigurePart => ({
  name,
  picture,
  x: 0,
  y,
  pivotX: 0.5,
  pivotY: 0,
  ...more,
});

/** It trembles, then its lid jumps up and light comes out. */
const open: Motion = {
  seconds: 1,
  pose(t, pose) {
    // The swing starts near 5 degrees and weakens with t; at 0.1 it is sin(4) * 0.9 * 5, about
    // -3.4.
    const shaking = t < 0.4 ? Math.sin(40 * t) * (1 - t) * 5 : 0;
    // Runs from 0 to 1 between t = 0.4 and 0.65 and is clamped outside; 0.525 gives 0.5.
    const up = Math.max(0, Math.min(1, (t - 0.4) / 0.25));
    // Fast at first, then slowing: an up of 0.5 already gives 0.75, which puts the lid at 42 of
    // its 56.
    const lift = up * (2 - up);
    for (const name of ['lower', 'lid']) pose(name).angle = shaking;
    const top = pose('lid');
    top.y = 56 * lift;
    // Replaces the angle from the loop. The two terms don't mix, since lift stays 0 until the
    // shaking has ended.
    top.angle = shaking + 10 * lift;
    const shine = pose('glow');
    shine.opacity = lift;
    // Grows from 0.5 to 1.1 while it fades in.
    shine.scaleX = shine.scaleY = 0.5 + 0.6 * lift;
  },
};

/** The treasure box of the timed popup. */
export const box: FigureData = {
  name: 'bx',
  width: 276,
  height: 240,
  parts: [part('glow', glow(), 150, { pivotY: 0.5, hidden: true }), part('lower', lower(), 0), part('lid', lid(), 132)],
  names: ['bx'],
  // Whichever motion is asked for, this is the answer.
  motion: () => open,
};
