/*
 * Draws the crates, parachute, plane, camp and wind sock as vector pictures. Each drawing gets a
 * key, a view box of left, top, width and height, and a function that makes its markup. Wherever a
 * picture varies, its key carries what varies, such as the food or the width, so that two looks
 * never share a key. Within a picture later shapes cover earlier ones.
 */
import bread from '~icons/fluent-emoji-flat/bread?raw';
import tree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import meat from '~icons/fluent-emoji-flat/poultry-leg?raw';
import apple from '~icons/fluent-emoji-flat/red-apple?raw';
import { material, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, fall, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';

/**
 * level.ts takes the crate's body and collider from this too, but the numbers in crate() are
 * written out for 88 and have to be changed with it.
 */
export const crateSize = 88;
export const campHeight = 190;
const foods = [apple, bread, meat];

export const plant = (isWarm: boolean) => emoji(`airdropRescue-${isWarm ? 'palm' : 'fir'}`, isWarm ? palm : tree, 230);

/**
 * The remainder is used in the key as well as the picture: numbers 1 and 4 both give bread under
 * one key.
 */
export const crate = (food: number) =>
  drawing(`airdropRescue crate ${food % 3}`, [-44, -44, crateSize, crateSize], () =>
    [
      rect(-44, -44, 88, 88, 10, material.woodLip),
      rect(-39, -39, 78, 78, 7, material.wood),
      line('M-37-14H37M-37 14H37', material.woodGrain, 4),
      disc(0, 0, 32, tone.paper.base),
      placed(foods[food % 3], 0, 0, 52),
    ].join(''),
  );

/**
 * The cords end at y 0, the lower edge of the box. level.ts anchors that edge to the crate's top,
 * so the canopy grows out of the crate as its scale goes from 0 to 1.
 */
export const parachute = () =>
  drawing('airdropRescue parachute', [-84, -150, 168, 150], () =>
    [
      line('M-80-76L-30 0M-28-76L-10 0M28-76L10 0M80-76L30 0', white, 4),
      area('M-82-74C-82-172 82-172 82-74q-27-20-54 0q-28-20-56 0q-27-20-54 0z', tone.berry.base),
      area('M0-148Q-32-126-28-74q28-20 56 0Q32-126 0-148z', white),
    ].join(''),
  );

/** Flying to the left. */
export const plane = () =>
  drawing('airdropRescue plane', [-120, -66, 240, 132], () =>
    [
      light(tone.orange),
      line('M-24 30V66M24 30V66', material.ropeLip, 5),
      area('M66-14L92-60Q98-66 112-62L110 0z', tone.berry.base),
      oval(-34, -28, 38, 26, '#DFF7FF'),
      line('M-54-36q8-10 20-10', white, 6),
      area('M-104 0Q-104-30-60-30H10L112-14Q120 0 104 8L10 38H-60Q-104 34-104 0z', lit(tone.orange)),
      line('M-92-2H100', white, 8),
      oval(-6, 16, 54, 13, tone.berry.lip),
      oval(-6, 12, 54, 11, tone.berry.base),
      oval(-112, 2, 7, 48, white, faded(0.75)),
      disc(-108, 2, 11, tone.navy.base),
    ].join(''),
  );

/** The target area: a picnic cloth between two flags, with a plate that asks for food. */
export const camp = (width: number) =>
  drawing(`airdropRescue camp ${width}`, [-width / 2, -campHeight, width, campHeight], () => {
    const left = -width / 2;
    // Left ends of the stripes, 18 wide and 18 apart. A width of 300 gives 8 of them, from 12 to
    // 264, so the last ends at 282.
    const steps = Array.from({ length: Math.floor(width / 36) }, (_, i) => 36 * i + 12);
    // With side −1 or 1 the pole stands at the left or right edge, and −side turns the pennant
    // inwards: at width 300 the right one runs from 142 to 80.
    const flag = (side: number) =>
      rect(side * (width / 2 - 5) - 5, -campHeight, 10, campHeight, 5, material.woodLip) +
      area(`M${side * (width / 2 - 8)} ${-campHeight + 4}l${-side * 62} 22l${side * 62} 22z`, tone.berry.base);
    return [
      fall('airdropCamp', white, white, tone.sun.hi),
      rect(left, -campHeight, width, campHeight, 10, 'url(#airdropCamp)', faded(0.5)),
      line(steps.map((x) => `M${left + x} ${-campHeight}h18`).join(''), white, 7),
      flag(-1),
      flag(1),
      oval(0, -78, 74, 62, tone.grey.base, faded(0.5)),
      oval(0, -84, 74, 62, white),
      oval(0, -84, 54, 44, tone.grey.hi),
      placed(meat, 0, -90, 84, faded(0.8)),
      rect(left, -14, width, 24, 8, white),
      ...steps.map((x) => rect(left + x, -14, 18, 24, 0, tone.berry.base)),
    ].join('');
  });

/** A wind sock: the crates drift far. */
export const windSock = () =>
  drawing(
    'airdropRescue wind',
    [-70, -170, 140, 170],
    () =>
      line('M0 0V-166', material.metalLip, 8) +
      area('M4-166L76-154V-136L4-124z', tone.orange.base) +
      area('M28-162L52-158V-132L28-128z', white),
  );
