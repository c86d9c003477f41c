import type { FigureData, FigurePart, Motion } from '../../../engine/figureData';
import type { Picture } from '../../../engine/picture';
import type { Tones } from '../../drawing/palette';
import { motionFor } from '../motions';
import { washed } from './colour';

/** Something worn or held. */
export interface Accessory {
  name: string;
  raw: string;
  on: 'head' | 'hand' | 'neck' | 'back';
  /** Across, and the place of its middle: in the figure, or for what is held from the middle of the hand. */
  size: number;
  x: number;
  y: number;
  angle?: number;
  mirrored?: boolean;
  /** Colours whose shapes are left out: straps that would cross a face. */
  without?: readonly string[];
}

/** What a game may change about a member of the cast. */
export interface Outfit {
  /** Clothes of toys, the main colour of whole animals and vehicles. */
  colour?: Tones;
  /** Drawn over the clothes. */
  dress?: readonly ('stripes' | 'apron' | 'cape' | 'rope' | 'noose' | 'cuffs' | 'cage')[];
  wears?: readonly Accessory[];
  /** Own answers to names, over the common ones. */
  motions?: Readonly<Record<string, Motion>>;
}

export interface CastFigure extends FigureData {
  /** The same figure in other clothes, colours, or moving in another way. */
  with(outfit: Outfit): CastFigure;
}

/** Names whose motion also colours the figure: until that share of the round. */
const washes: Readonly<Record<string, readonly [colour: string, share: number, until: number]>> = {
  shibai_bin: ['#A8E6FF', 0.55, 2],
  shibai_du: ['#9BDB3A', 0.45, 2],
  shibai_huo: ['#4A3A4E', 0.55, 2],
  yanjiang: ['#F9603A', 0.5, 2],
  duye: ['#9BDB3A', 0.5, 2],
  shouji: ['#FFFFFF', 0.7, 0.3],
  shoushang: ['#FFFFFF', 0.7, 0.3],
};
const unwashed = /^(shadow|root|puff|mark|flash)/;

function inWash(motion: Motion, parts: readonly FigurePart[], [colour, share, until]: (typeof washes)[string]): Motion {
  const pictures = parts
    .filter(({ name, hidden, picture }) => !hidden && picture.name !== 'nothing' && !unwashed.test(name))
    .map((part): [string, Picture] => [part.name, washed(part.picture, colour, share)]);
  const pose: Motion['pose'] = (t, part) => {
    if (t < until) for (const [name, picture] of pictures) part(name).picture = picture;
    motion.pose(t, part);
  };
  return { seconds: motion.seconds, events: motion.events, pose };
}

interface Recipe {
  name: string;
  width: number;
  height: number;
  parts: readonly FigurePart[];
  /** Answers of this build, then those of the figure itself. */
  build?: Readonly<Record<string, Motion>>;
  own?: Readonly<Record<string, Motion>>;
  again(outfit: Outfit): CastFigure;
}

export function castFigure({ name, width, height, parts, build, own = {}, again }: Recipe): CastFigure {
  const answers = { ...build, ...own };
  const washedMotions = new Map<string, Motion>();
  const motion = (asked: string): Motion | undefined => {
    const found = washedMotions.get(asked) ?? motionFor(asked, answers);
    if (!found || washedMotions.has(asked) || !Object.hasOwn(washes, asked)) return found;
    const coloured = inWash(found, parts, washes[asked]);
    washedMotions.set(asked, coloured);
    return coloured;
  };
  return { name, width, height, parts, motion, names: Object.keys(own), with: again };
}

/** The figure with a skin for each colour, for games that change it in play by name. */
export function inColours(figure: CastFigure, colours: Readonly<Record<string, Tones>>): CastFigure {
  const skin = (colour: Tones) => {
    const changed = figure
      .with({ colour })
      .parts.filter(({ picture }, i) => picture.name !== figure.parts[i].picture.name);
    return Object.fromEntries(changed.map(({ name, picture }) => [name, picture]));
  };
  return { ...figure, skins: Object.fromEntries(Object.entries(colours).map(([name, tones]) => [name, skin(tones)])) };
}
