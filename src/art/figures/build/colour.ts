import type { Picture } from '../../../engine/picture';
import type { Tones } from '../../drawing/palette';

const colours = /#(?:[0-9a-f]{6}|[0-9a-f]{3})\b(?=")/gi;

function rgb(hex: string): number[] {
  const full = hex.length === 4 ? hex.replace(/[0-9a-f]/gi, '$&$&') : hex;
  return [1, 3, 5].map((i) => Number.parseInt(full.slice(i, i + 2), 16));
}
const hex = (parts: number[]) =>
  `#${parts
    .map((v) =>
      Math.round(Math.min(255, Math.max(0, v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export function mix(a: string, b: string, share: number): string {
  const to = rgb(b);
  return hex(rgb(a).map((v, i) => v + (to[i] - v) * share));
}

const light = ([r, g, b]: number[]) => (0.3 * r + 0.59 * g + 0.11 * b) / 255;

function hue([r, g, b]: number[]): number | undefined {
  const max = Math.max(r, g, b);
  const range = max - Math.min(r, g, b);
  if (range < 40) return undefined;
  const sixth = max === r ? (g - b) / range : max === g ? 2 + (b - r) / range : 4 + (r - g) / range;
  return (sixth * 60 + 360) % 360;
}

/**
 * Turns the main colour of a picture, and its lighter and darker shades, into another and leaves the rest. The main
 * colour is the first coloured one, the hindmost and so mostly the largest; `main` names it where that fails.
 */
export function tint(raw: string, to: Tones, main?: string): string {
  const found = [...raw.matchAll(colours)].map(([colour]) => colour);
  const from = rgb(main ?? found.find((colour) => hue(rgb(colour)) !== undefined) ?? found[0]);
  const own = hue(from);
  return raw.replace(colours, (colour) => {
    const parts = rgb(colour);
    const its = hue(parts);
    const apart = own === undefined || its === undefined ? 0 : Math.abs(((its - own + 540) % 360) - 180);
    const bright = light(parts);
    if ((own === undefined) !== (its === undefined) || apart > 22 || bright < 0.13 || bright > 0.94) return colour;
    const step = bright - light(from);
    if (Math.abs(step) < 0.04) return to.base;
    return step > 0 ? mix(to.base, to.hi, Math.min(1, step * 4)) : mix(to.base, to.lip, Math.min(1, -step * 5));
  });
}

/** The same picture in the shades between two colours: as it looks before anybody has coloured it. */
export const shaded = (raw: string, dark: string, bright: string): string =>
  raw.replace(colours, (own) => mix(dark, bright, light(rgb(own))));

/** The same picture under a coloured lamp: what was white takes the lamp's colour. */
export function multiplied(raw: string, lamp: string): string {
  const shares = rgb(lamp);
  return raw.replace(colours, (own) => hex(rgb(own).map((v, i) => (v * shares[i]) / 255)));
}

/** The same picture seen through a colour: frozen, poisoned, charred, or white for the moment of a blow. */
export function washed(from: Picture, colour: string, share: number): Picture {
  const svg = () => from.svg().replace(colours, (own) => mix(own, colour, share));
  return { ...from, name: `${from.name}~${colour}${share}`, svg };
}
