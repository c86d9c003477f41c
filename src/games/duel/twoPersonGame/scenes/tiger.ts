/*
 * Builds a counting duel in which hairs are plucked from a sleeping tiger's head. The head is
 * drawn twice, asleep and roaring, and onEnd swaps the two pictures when the last hair is gone.
 * The hairs form a separate pile over the head, placed in the head's own coordinates, so both
 * nodes must share the same y.
 */
import zzz from '~icons/fluent-emoji-flat/zzz?raw';
import { ink, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import { component, ease, node, pictureNode, prefab, tween } from '../../../../engine';
import type { Scene } from '../../common/counting/table';
import { beads } from './beads';
import { HGGameBody } from './HGGameBody';

/**
 * Chosen by look % 3 in tigerScene; another coat is only reached if that 3 grows with this list.
 */
const coats = [
  { fur: '#FF9636', shade: '#E06F14', stripe: '#5A3320' },
  { fur: '#F4F1FA', shade: '#C9C2DE', stripe: '#54477A' },
  { fur: '#FFC533', shade: '#E8990C', stripe: '#7A4212' },
];
/**
 * Takes the half with positive x and adds its mirror image, so a shape that is to appear once has
 * to be drawn outside it.
 */
const mirrored = (half: string) => `${half}<g transform="scale(-1 1)">${half}</g>`;

const asleep = mirrored(line('M56-6q30 28 62 0', ink, 11) + line('M0 66q0 30 36 24', ink, 8));
const roaring =
  mirrored(oval(88, -8, 34, 30, white) + disc(80, -4, 15, tone.berry.lip) + line('M44-30L124-58', ink, 15)) +
  oval(0, 118, 72, 56, tone.berry.deep) +
  oval(0, 148, 40, 22, tone.berry.hi) +
  mirrored(area('M24 64L42 112L58 82Z', white));

const head = (coat: number, isAwake: boolean) =>
  drawing(`twoPersonGame tiger ${coat} ${isAwake}`, [-290, -200, 580, 400], () => {
    const { fur, shade, stripe } = coats[coat];
    // Painted from back to front: the ears come before the head, which hides their lower parts,
    // and the nose and paws come after the face.
    return [
      oval(0, 178, 290, 26, ink, faded(0.16)),
      oval(0, 96, 268, 96, shade),
      mirrored(disc(196, -78, 54, shade) + disc(196, -78, 30, tone.pink.hi)),
      oval(0, 10, 228, 166, fur),
      mirrored(area('M228-4L150 20L226 36Z', stripe) + area('M216 62L146 66L196 94Z', stripe)),
      line('M-36-104H36M-26-78H26M-42-52H42M0-104V-52', stripe, 11),
      mirrored(oval(42, 86, 66, 52, white)),
      isAwake ? roaring : asleep,
      area(
        'M-26 40H26L0 66Z',
        tone.berry.base,
        `stroke="${tone.berry.base}" stroke-width="12" stroke-linejoin="round"`,
      ),
      mirrored(oval(170, 162, 68, 38, fur) + line('M148 172v20M192 172v20', shade, 7)),
    ].join('');
  });

/**
 * The box reaches equally far above and below the root at y 0. So the root is the middle of the
 * picture, and turning the node leans the hair about its root.
 */
const hair = (isLast: boolean) =>
  drawing(`twoPersonGame hair ${isLast}`, [-20, -130, 40, 260], () =>
    area(
      'M-9 0Q-22-70 12-126Q2-66 9 0Q0 10-9 0Z',
      isLast ? tone.berry.base : ink,
      `stroke="${white}" stroke-width="3" stroke-linejoin="round"`,
    ),
  );
const scar = prefab('scar', () =>
  pictureNode(
    'scar',
    drawing(
      'twoPersonGame scar',
      [-12, -12, 24, 24],
      () => disc(0, 0, 11, tone.berry.hi) + disc(0, 0, 4, tone.berry.lip),
    ),
  ),
);

/** A sleeping tiger with hairs on its head; the red one is the last, and wakes it. */
export function tigerScene(amount: number, look: number): Scene {
  const { board, places, markSize } = beads(amount);
  const y = -50;
  // Spreads the hairs as a fan, from right to left, on an ellipse a little inside the head's
  // outline, so that their roots sit in the fur. The fan widens by 0.14 per hair up to 1.9
  // radians: 17 hairs run from lean 0.95, at x 167 and angle -49, to its mirror image. It takes at
  // least two hairs, since a single one would divide 0 by 0.
  const hairs = Array.from({ length: amount }, (_, i) => {
    const lean = (0.5 - i / (amount - 1)) * Math.min(1.9, 0.14 * amount);
    const at = { x: 205 * Math.sin(lean), y: 146 * Math.cos(lean) - 8, angle: -52 * lean };
    return pictureNode('hair', hair(i === 0), at);
  });
  const up = pictureNode('up', head(look % 3, false), {}, [
    pictureNode('zzz', emoji('zzz', zzz, 84), { x: 300, y: 30 }),
  ]);
  const down = pictureNode('down', head(look % 3, true), { active: false });
  // The zzz is a child of the sleeping head and vanishes with it.
  const onEnd = () => {
    up.active = false;
    down.active = true;
    tween(down)
      .to(0.25, { scale: 1.15 }, ease.backOut)
      .to(0.07, { angle: 3 })
      .to(0.07, { angle: -3 })
      .repeat(3)
      .start();
  };
  const tiger = node('tiger', { y }, [component(HGGameBody, { onEnd, endSound: '吼' }), up, down]);
  const pile = node('pile', { y, zIndex: 19 }, hairs);
  return { nodes: [tiger, pile, board], places, markSize, pile, scar, reach: { x: 0, y: 150 } };
}
