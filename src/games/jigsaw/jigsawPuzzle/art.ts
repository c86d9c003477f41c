import { ink, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, drawing, faded, line } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { Point } from '../../../engine';
import { shapePicture } from '../common/pieces/art';
import { pathOf } from '../common/table/art';
import { type ThingName, thingSize, things } from './things';

const box = [-310, -310, 620, 620] as const;

export const printOf = (thing: ThingName) => placed(things[thing][0], 0, 0, thingSize);

/** The part of a thing that lies round `middle`; the outline is seen from there. */
export const piecePicture = (name: string, thing: ThingName, outline: readonly Point[], middle: Point) =>
  shapePicture(`jigsawPuzzle ${name}`, outline, () => {
    const edge = pathOf(outline);
    const face = area(edge, white) + at(-middle.x, middle.y, printOf(thing)) + line(edge, white, 9, faded(0.55));
    return clipped('piece', area(edge, white), face) + line(edge, ink, 3, faded(0.45));
  });

/** The light on the place of a piece that hovers over it. */
export const glowPicture = (name: string, outline: readonly Point[]) =>
  shapePicture(
    `jigsawPuzzle glow ${name}`,
    outline,
    () => area(pathOf(outline), tone.sun.hi, faded(0.85)) + line(pathOf(outline), white, 6),
  );

/** What the board tells: the pale picture with the pieces' places, its shadow with the places, or the mere shadow. */
export type Help = 'picture' | 'seams' | 'shadow';

export const bedPicture = (thing: ThingName, outline: readonly Point[], parts: readonly Point[][], help: Help) =>
  drawing(`jigsawPuzzle bed ${thing}`, box, () => {
    const edge = pathOf(outline);
    const [wall, floor] = help === 'picture' ? ['#CDB68E', '#F6ECD6'] : ['#40356B', '#62569A'];
    const seams = line(parts.map(pathOf).join(''), help === 'picture' ? '#B39A6C' : '#B9AEE6', 4);
    const hollow = [
      area(edge, wall),
      at(0, 9, area(edge, floor)),
      `<g ${faded(help === 'picture' ? 0.33 : 0.13)}>${printOf(thing)}</g>`,
      help === 'shadow' ? '' : seams,
    ];
    return line(edge, white, 16) + clipped('bed', area(edge, white), hollow.join(''));
  });

export const wholePicture = (thing: ThingName, outline: readonly Point[]) =>
  drawing(
    `jigsawPuzzle whole ${thing}`,
    box,
    () => at(0, 12, area(pathOf(outline), ink, faded(0.18))) + area(pathOf(outline), white) + printOf(thing),
  );
