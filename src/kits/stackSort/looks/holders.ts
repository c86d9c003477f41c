/*
 * Draws the holders on which stacks stand, as tall as the stack needs and in one colour per stack.
 * `holder` takes the fixed part of a design, then the colours, and gives a function that is called
 * with a height and a stack's index. Each painter gets the height and a colour name; it keeps y =
 * 0 at the foot of the lowest item and draws upwards into negative y. What is tied to the upper
 * end is measured from `top`, and the part below zero keeps its size at any height.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, num, oval, rect } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import type { StackLook } from '../stackBoard';

/**
 * Taken from `StackLook`, so the holders have to follow whatever signature the board's look asks
 * for.
 */
type Holder = StackLook['holder'];

/** A holder of its own colour for each stack, drawn upwards from the lowest item's foot at (0, 0). */
export const holder =
  (name: string, tip: number, foot: number, draw: (height: number, colour: ToneName) => string, width = 104) =>
  (colours: readonly ToneName[]): Holder =>
  (height, index) => {
    // Colours repeat when there are more stacks than colours. The list must not be empty, or there
    // is no colour to look up.
    const colour = colours[index % colours.length];
    // `tip` is the room above the stack and `foot` the room below it. For the stick at height 320
    // the box starts at -366 and is 320 + 46 + 96 = 462 high, so it ends at y 96. A painter that
    // draws beyond `tip` or `foot` leaves its box.
    const box = [-width / 2, -height - tip, width, height + tip + foot] as const;
    // Colour and height both go into the name because both change the drawing. `foot` is handed
    // back so that the caller can tell where in the picture the lowest item stands.
    return { picture: drawing(`${name} ${colour} ${height}`, box, () => draw(height, colour)), foot };
  };

const { woodHi, wood, woodLip, woodGrain } = material;

/** A bamboo stick with a coloured grip. */
export const skewer = holder('stick', 46, 96, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  // The point rises 44 units above the stack, inside the 46 that the stick reserves, and the grip
  // ends at y 94, inside its 96.
  const top = -height;
  return [
    area(`M0 ${top - 44}L9 ${top - 16}V22H-9V${top - 16}z`, woodLip),
    area(`M0 ${top - 44}L4 ${top - 16}V22H-9V${top - 16}z`, woodHi),
    rect(-17, 12, 34, 82, 17, lip),
    rect(-17, 12, 34, 74, 17, base),
    rect(-10, 22, 8, 40, 4, hi),
    line('M-12 70H12', white, 6, faded(0.75)),
  ].join('');
});

/** A cord with a loop above and a tassel below. */
export const cord = holder('cord', 34, 92, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  // The loop reaches 18 + 11 + 3.5 = 32.5 units above the stack, so the tip of 34 just holds it.
  // The cord starts at the loop's lower edge, and the knot is painted over its end.
  const top = -height;
  return [
    disc(0, top - 18, 11, 'none', `stroke="${lip}" stroke-width="7"`),
    line(`M0 ${top - 6}V26`, lip, 11),
    line(`M-1 ${top - 6}V26`, hi, 4),
    area('M0 8L22 28L0 48L-22 28z', lip),
    area('M0 8L22 26L0 44L-22 26z', base),
    area('M0 18L10 27L0 36L-10 27z', tone.sun.hi),
    area('M-15 46H15L19 90H-19z', base),
    line('M-9 54L-12 86M0 54V86M9 54L12 86', lip, 4),
    rect(-16, 42, 32, 11, 5, tone.sun.base),
  ].join('');
});

/** A branch that grows out of a vase. */
export const branch = holder('branch', 40, 92, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  const top = -height - 30;
  // The `T` command mirrors the last control point, so the branch bends the other way without a
  // break. The bends are shares of the whole length: at height 320 `top` is -350, and the middle
  // point lies at -192.5.
  const way = `M0 30Q-16 ${num(0.3 * top)} 2 ${num(0.55 * top)}T-2 ${top}`;
  // A leaf is drawn pointing right from its stalk and then turned about it; negative angles turn
  // it upwards, so -38 points up to the right and -150 up to the left.
  const leaf = (x: number, y: number, turn: number) =>
    at(x, y, area('M0 0Q10-24 40-20Q34 6 0 0z', tone.leaf.base) + line('M4-2Q16-14 30-16', tone.leaf.hi, 3), 1, turn);
  return [
    line(way, woodLip, 19),
    line(way, woodGrain, 12),
    line(way, woodHi, 3),
    leaf(0, top + 10, -38),
    leaf(-2, top + 16, -150),
    leaf(6, 0, 0),
    area('M-30 14H30Q24 34 34 54Q40 88 16 90H-16Q-40 88-34 54Q-24 34-30 14z', lip),
    area('M-30 12H30Q24 32 34 50Q38 82 16 83H-16Q-38 82-34 50Q-24 32-30 12z', base),
    rect(-34, 8, 68, 13, 6, hi),
    line('M-24 52Q-26 66-18 73', white, 6, faded(0.7)),
  ].join('');
});

/** A rack that stands on a foot. */
export const rack = holder(
  'rack',
  26,
  54,
  (height, colour) => {
    const { hi, base, lip } = tone[colour];
    // The frame runs 14 units below zero, where the foot, painted later, covers its end. That foot
    // is 114 wide, more than the default box, hence the 116 passed below.
    const top = -height - 20;
    return [
      rect(-54, top, 108, height + 34, 26, lip),
      rect(-54, top, 108, height + 28, 26, base),
      rect(-46, top + 10, 92, height + 12, 20, mix(lip, base, 0.4)),
      rect(-46, top + 16, 92, height + 6, 20, mix(hi, white, 0.62)),
      rect(-57, 6, 114, 44, 18, lip),
      rect(-57, 6, 114, 34, 17, base),
      rect(-44, 12, 52, 7, 3.5, hi),
    ].join('');
  },
  116,
);

/** A lane for a queue, with a stop sign at its head. */
export const lane = holder(
  'lane',
  24,
  74,
  (height, colour) => {
    const { hi, base, lip } = tone[colour];
    // The dashes are counted from the upper end of the lane, so a cut-off dash can only fall at
    // the lower end, next to the sign.
    const top = -height - 18;
    return [
      rect(-53, top, 106, height + 62, 30, ink, faded(0.14)),
      rect(-53, top, 106, height + 54, 30, white),
      rect(-45, top + 8, 90, height + 38, 23, mix(hi, white, 0.5)),
      line(`M0 ${top + 30}V-8`, white, 7, 'stroke-dasharray="22 26"'),
      disc(0, 40, 32, lip),
      disc(0, 36, 32, base),
      rect(-17, 22, 34, 25, 7, white),
      rect(-12, 27, 24, 10, 3, lip),
      disc(-9, 49, 4.5, white),
      disc(9, 49, 4.5, white),
    ].join('');
  },
  116,
);

/**
 * These tones stay the same for every stack; the stack's colour goes to the sleeve alone.
 */
const skin = { hi: '#FFDDB8', base: '#FFC794', lip: '#E59B62' };

/** An arm that is held up, out of a coloured sleeve. */
export const arm = holder('arm', 92, 84, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  const top = -height;
  // A finger runs 24 units below its own base so that the palm, painted afterwards, covers the end
  // and no gap shows. The light part is 3 units narrower, which leaves a dark right edge.
  const finger = (x: number, y: number, length: number) =>
    rect(x - 8, top - y - length, 17, length + 24, 8, skin.lip) +
    rect(x - 8, top - y - length, 14, length + 24, 7, skin.base);
  return [
    finger(-21, 32, 22),
    finger(-4, 34, 28),
    finger(13, 32, 24),
    at(28, top - 14, rect(-8, -30, 17, 40, 8, skin.lip), 1, 32),
    rect(-30, top - 42, 60, 52, 22, skin.lip),
    rect(-30, top - 42, 55, 50, 22, skin.base),
    rect(-24, top - 8, 48, height + 40, 10, skin.lip),
    rect(-24, top - 8, 41, height + 40, 10, skin.base),
    rect(-18, top, 8, height + 10, 4, skin.hi),
    area('M-36 22H36L42 82H-42z', lip),
    area('M-36 18H36L42 74H-42z', base),
    rect(-40, 8, 80, 20, 10, hi),
  ].join('');
});

/** The lead of a pencil; its wood is what is put on. */
export const pencilTip = holder('pencil tip', 30, 84, (height, colour) => {
  // The wood is 78 wide at y 0, the same as a `pencilPart`, so the lowest part continues into the
  // cone. The lead also runs up through the clear case behind the parts.
  const { base, lip } = tone[colour];
  return [
    rect(-40, -height - 6, 80, height + 12, 14, white, faded(0.55)),
    rect(-7, -height - 26, 14, height + 30, 5, lip),
    rect(-7, -height - 26, 8, height + 30, 4, base),
    area('M-39 0H39L7 70H-7z', woodLip),
    area('M-39 0H26L2 70H-7z', woodHi),
    area('M-14 50H14L4 80Q0 84-4 80z', lip),
    area('M-14 50H5L0 80Q-2 82-4 80z', base),
  ].join('');
});

/** A plate on a stem: what stands there lies open. */
export const stand = holder('stand', 22, 70, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  // The stem goes first, and the base covers its lower end at y 44. The knob reaches 22 units
  // above the stack, exactly the tip that is reserved.
  return [
    rect(-8, -height - 16, 16, height + 60, 8, woodLip),
    rect(-8, -height - 16, 11, height + 60, 5, wood),
    disc(0, -height - 12, 10, lip),
    disc(-1, -height - 14, 9, base),
    oval(0, 52, 44, 15, lip),
    oval(0, 47, 44, 14, base),
    oval(0, 10, 50, 13, lip),
    oval(0, 5, 50, 12, hi),
  ].join('');
});
