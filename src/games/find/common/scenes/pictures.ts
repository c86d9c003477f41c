/*
 * Turns settings and placed things into pictures and nodes for the engine. A thing is drawn with
 * the middle of its foot at (0, 0), so shadows, hooks, ripples and flaws can all be placed from
 * its width and height alone; thingNode then puts the finished picture at the middle of the
 * thing's box. Rooms are painted on the 750 × 1334 plan of the furniture and shifted to the middle
 * of the real screen. Names given to the pictures hold the inputs that change how they look, so a
 * new input belongs in the name too.
 */
import { ink, material, night, tone, white } from '../../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, num, oval, rect } from '../../../../art/drawing/shapes';
import { picture, placed } from '../../../../art/drawing/svg';
import { shaded } from '../../../../art/figures/build/colour';
import { ease, type Node, type Picture, pictureNode, tween } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { atNight } from './nightfall';
import { hasSky, markupOf, type Setting } from './rooms';
import { sourceOf } from './thingSources';
import { type Bearer, boxOf, type Flaw, is, middleOf, type Placed, thingOf } from './things';

/** What shows how a thing is borne; its lower edge lies at y = 0. */
function support(on: Bearer | undefined, width: number, height: number): string {
  if (on === 'floor' || on === 'road') return oval(0, -2, 0.46 * width, 8, ink, faded(0.16));
  if (on === 'top') return oval(0, 0, 0.36 * width, 4, ink, faded(0.16));
  if (on === 'hook')
    return (
      line(`M0 ${-height - 12}V${-0.6 * height}`, material.metalLip, 4) + disc(0, -height - 11, 5, material.metalLip)
    );
  // Water has no part here, since its ripple must lie over the thing and not behind it.
  return '';
}

const ripple = (width: number) =>
  oval(0, 0, 0.54 * width, 9, '#7FD8F8') +
  line(
    `M${-0.5 * width} -5q${0.125 * width} 8 ${0.25 * width} 0t${0.25 * width} 0t${0.25 * width} 0t${0.25 * width} 0`,
    white,
    5,
  );

/** Everything but three tooth marks at the right. */
const bite = (w: number, h: number) =>
  area(
    `M${-w} 10V${-h - 10}H${w}V${-0.86 * h}H${0.4 * w}a13 13 0 0 0 ${-0.17 * w} ${0.2 * h}a13 13 0 0 0 0 ${0.24 * h}a13 13 0 0 0 ${0.17 * w} ${0.18 * h}H${w}V10z`,
    white,
  );

/**
 * Drawn for a thing about 84 across, round its own middle; the side of 1 or -1 mirrors one eye
 * into the other.
 */
const evilFace =
  [-1, 1]
    .map(
      (side) =>
        area(
          `M${4 * side} -2L${24 * side} -14q${3 * side} 20 ${-11 * side} 19q${-8 * side} 0 ${-9 * side} -7z`,
          tone.sun.hi,
          `stroke="${night}" stroke-width="2.5"`,
        ) + disc(13 * side, -1, 3.6, tone.berry.lip),
    )
    .join('') +
  area('M-17 11q17 7 34 0q-4 17-17 17t-17-17z', night) +
  area('M-13 12l4 10l4-8zM13 12l-4 10l-4-8z', white);

/** Of flaws, and of things whose own colour is lost in the night. */
const dyes: Readonly<Record<string, readonly [dark: string, bright: string] | undefined>> = {
  'spider-web': [white, white],
  spider: ['#000000', night],
  blue: [tone.sky.deep, '#5CCBFF'],
  purple: [tone.grape.deep, '#D08CFF'],
};

/** A thing whose box is just what it covers. */
export function thingPicture(id: string, on?: Bearer, flaw?: Flaw): Picture {
  const thing = thingOf(id);
  const { width, height, cover, turn } = thing;
  const paint = () => {
    // A flaw goes before the id, so a haunted spider looks up 'haunted', finds no dye and keeps
    // its own colours.
    const dye = dyes[flaw ?? id];
    const source = dye ? shaded(sourceOf(id), ...dye) : sourceOf(id);
    const k = width / cover.width;
    // Sources are 32 units wide and high, with 16 as their middle. The shift brings the middle of
    // the covered part to x = 0 and its lower edge to y = 0. With k = 4 and a cover from 2 to 26,
    // whose middle is 14, x is 4 × 2 = 8.
    const [x, y] = [k * (16 - cover.x - cover.width / 2), k * (16 - cover.y - cover.height)];
    let body = at(x, y, placed(source, 0, 0, num(32 * k)), 1, turn);
    // Boats come with a piece of sea of their own.
    if (is(thing, 'cropped'))
      body = clipped(`hull-${id}`, rect(-width, -height - 4, 2 * width, height + 4, 0, white), body);
    if (flaw === 'bitten') body = clipped(`bite-${id}`, bite(width, height), body);
    // Half a turn about the foot would leave the thing hanging below y = 0, so it is lifted by its
    // height to stand in its box again.
    if (flaw === 'upside') body = at(0, -height, body, 1, 180);
    if (flaw === 'haunted') body += at(0, -0.5 * height, evilFace, Math.min(width, height) / 84);
    return support(on, width, height) + body + (on === 'water' ? ripple(width) : '');
  };
  return drawing(`find/thing ${id} ${on} ${flaw}`, [-width / 2, -height, width, height], paint, 18);
}

/** A room for a screen of any size; it keeps its place round the middle. */
export function roomPicture(setting: Setting, width = 750, height = 1334): Picture {
  const { room, theme, mirrored = false, night: isDark = false } = setting;
  return picture(`find/room ${room} ${theme} ${mirrored} ${isDark} ${width}×${height}`, width, height, () => {
    // Steps apply from right to left: the plan's middle goes to 0, is mirrored there, then moves
    // to the screen's middle. On a width of 1000, x = 0 lands at 125, or at 875 when mirrored.
    const turn = `translate(${width / 2} ${height / 2 - 667}) scale(${mirrored ? -1 : 1} 1) translate(-375 0)`;
    const markup = markupOf(setting);
    return `<g transform="${turn}">${isDark ? atNight(markup, hasSky(room)) : markup}</g>`;
  });
}

export const roomNode = (setting: Setting): Node => backdrop((width, height) => roomPicture(setting, width, height));

/** A thing at its place, with its anchor in its middle. What flies or swims bobs a little. */
export function thingNode(thing: Placed, { night: isDark }: Pick<Setting, 'night'> = {}): Node {
  const [id, , , scale, on, flaw] = thing;
  const [x, y] = middleOf(boxOf(thing));
  const color = isDark ? '#EEECFF' : undefined;
  // A negative scale flips a thing sideways only; the absolute value keeps it upright.
  const made = pictureNode(id, thingPicture(id, on, flaw), { x, y, scaleX: scale, scaleY: Math.abs(scale), color });
  if (on === 'air' || on === 'deep') {
    // The time depends on the place, from 1.2 to below 1.9 seconds, so that neighbours do not bob
    // in step: x = 10 gives 1.5.
    const seconds = 1.2 + (Math.abs(x) % 7) / 10;
    tween(made)
      .to(seconds, { y: y + 4 }, ease.smooth)
      .to(seconds, { y: y - 4 }, ease.smooth)
      .forever()
      .start();
  }
  return made;
}
