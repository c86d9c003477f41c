/*
 * Holds one set of colours for each ground and turns a meadow picture into another ground by
 * swapping colour codes in its SVG text. This works only while the meadow's painters spell their
 * colours exactly as meadowColours does.
 */
import type { Picture } from '../../engine/picture';

/** The meadow in other seasons and countries: grounds for boards seen from above. */
const meadowColours = {
  top: '#B9EC94',
  bottom: '#93DB78',
  patch: '#CDF4A8',
  hedge: '#6CC56A',
  hedgeHi: '#98E08C',
  tuft: '#74C663',
  bush: '#5DBB5A',
  bushHi: '#8ADB7C',
  bank: '#7FCB6C',
} as const;
/**
 * Taking its keys from the meadow makes the type checker demand a counterpart for each replaced
 * colour.
 */
export type Season = Record<keyof typeof meadowColours, string>;

export const grounds = {
  meadow: meadowColours,
  beach: {
    top: '#FFE9B5',
    bottom: '#FBD58D',
    patch: '#FFF3D2',
    hedge: '#39B9E8',
    hedgeHi: '#9BE6FA',
    tuft: '#E3B765',
    bush: '#8CCB5E',
    bushHi: '#B7E487',
    bank: '#EFC272',
  },
  autumn: {
    top: '#FFDF9A',
    bottom: '#F6BE73',
    patch: '#FFEDBD',
    hedge: '#E58A3C',
    hedgeHi: '#FFB765',
    tuft: '#DE9A4B',
    bush: '#DB7433',
    bushHi: '#F6A35C',
    bank: '#E9A052',
  },
  snow: {
    top: '#F4FBFF',
    bottom: '#D3EAF8',
    patch: '#FFFFFF',
    hedge: '#7FB9D9',
    hedgeHi: '#DDF2FD',
    tuft: '#B3D6EA',
    bush: '#8EC3DE',
    bushHi: '#EAF7FF',
    bank: '#B5DCEF',
  },
  dusk: {
    top: '#9C8FE0',
    bottom: '#7D71CB',
    patch: '#B0A4EC',
    hedge: '#5549A6',
    hedgeHi: '#8A7CDB',
    tuft: '#6A5DBA',
    bush: '#5D51AE',
    bushHi: '#8F82DF',
    bank: '#6A5DBA',
  },
} as const satisfies Record<string, Season>;
export type Ground = keyof typeof grounds;

/** A picture of the meadow in the colours of another ground. */
export function recoloured(picture: Picture, name: string, ground: Season): Picture {
  // Compares the object itself, which grounds.meadow shares; an equal copy would go through the
  // replacement.
  if (ground === meadowColours) return picture;
  const colours = Object.entries(meadowColours) as [keyof Season, string][];
  // The colours are replaced one after another, so a ground must not use a meadow colour that is
  // still to come, or it would be replaced again.
  const svg = () => colours.reduce((text, [place, colour]) => text.replaceAll(colour, ground[place]), picture.svg());
  return { ...picture, name: `${picture.name} ${name}`, svg };
}
