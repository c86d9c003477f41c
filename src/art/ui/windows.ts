import { assign, Graphics, type Node } from '../../engine';
import { com, Definition, type Icon, loader, object, type Props, screen, text, UIObject } from '../../gui';
import { inkSoft, night, type ToneName, tone } from '../drawing/palette';
import { drawing, fall, rect } from '../drawing/shapes';
import { goldStand, plaque, ribbon as ribbonPicture, windowFrame } from '../panels/panels';
import { coin } from './counters';
import { key, round } from './keys';
import { lettering } from './letters';

/** Wider than the screen, so that no edge shows while its window grows in. */
const beyond = { left: -140, right: -140, top: -180, bottom: -180 };

export interface FrameProps {
  /** Height of the head: 124, with tabs 224. */
  head?: number;
  /** Makes a small window of this height, in the middle. */
  h?: number;
  /** Where a line parts the keys below from the list, from the screen's lower edge. */
  foot?: number;
  tone?: ToneName;
}

/**
 * A window's frame: a veil that stops touches, the panel with its title, and the key that closes it.
 * Its paper begins at y 184, with tabs at 284; a list there starts at that edge and has a `pad` of 22.
 */
export function frame<N extends string>(
  title: string,
  closeName: N,
  { head = 124, h, foot = 0, tone: name = 'sky' }: FrameProps = {},
) {
  const w = h ? 622 : 702;
  const fromTop = (down: number, height: number) =>
    h ? { h: height, dy: down + (height - h) / 2 } : { h: height, top: 60 + down };
  const parts = {
    veil: object({ ...beyond, opaque: true, alpha: 0.6, fill: night }),
    panel: object({
      w,
      ...(h ? { h } : { top: 60, bottom: 58 }),
      opaque: true,
      skin: (width, height) => windowFrame(width, height, { tone: name, paperTop: head, tabs: head > 124 }),
    }),
    line: object({ w: w - 28, h: 8, bottom: foot, visible: foot > 0, fill: tone.paper.lip }),
    heading: text(title, { ...lettering(name), ...fromTop(24, 80), w: w - 200, size: h ? 56 : 64 }),
  };
  const close = { [closeName]: round('berry', 'close', { ...fromTop(-24, 100), dx: w / 2 - 40 }) };
  return { ...parts, ...(close as Record<N, ReturnType<typeof round>>) };
}

/** Corners of a list that begins at the paper's upper edge, and ends at the line above the keys or at its lower edge. */
export const paperCorners = { untilLine: [22, 0], untilEdge: [22, 22] } as const;

/** A sentence on a window's paper. */
export const sentence = (words: string, place: Props = {}) =>
  text(words, { size: 34, color: inkSoft, strong: false, wraps: true, w: 500, lineHeight: 50, ...place });

/** Places in a small window of this height: how far below its upper edge, and how high. */
export const within = (h: number) => (top: number, height: number) => ({ h: height, dy: top + (height - h) / 2 });

export interface OfferProps {
  icon?: Icon;
  /** Whether the answer costs a video. */
  video?: boolean;
  tone?: ToneName;
  /** A fixed text before a label that code writes ("0/2"). */
  caption?: string;
}

/** The parts of a small window that offers something, for those that add some of their own. */
export function offerParts<C extends string, S extends string>(
  title: string,
  words: string,
  closeName: C,
  sureName: S,
  label: string,
  { icon, video = true, tone: name = video ? 'grape' : 'leaf', caption }: OfferProps = {},
) {
  const pictured = icon === undefined ? 0 : 190;
  const lines = Math.ceil((34 * 0.92 * words.length) / 500);
  const h = 124 + 44 + pictured + 50 * lines + 40 + 124 + 62;
  const from = within(h);
  const sure = { [sureName]: key(name, label, { ...from(h - 62 - 124, 124), w: 460, video, caption }) };
  return {
    ...frame(title, closeName, { h }),
    icon: loader({ ...from(124 + 36, 170), w: 300, icon }),
    sentence: sentence(words, from(124 + 44 + pictured, 50 * lines)),
    ...(sure as Record<S, ReturnType<typeof key>>),
  };
}

/** The whole content of such a window. */
export const offer = <C extends string, S extends string>(...parts: Parameters<typeof offerParts<C, S>>) =>
  com({ ...screen }, offerParts<C, S>(...parts));

/** The banner of a result; its `title` is the text on it. */
export const ribbon = (title: string, name: ToneName = 'berry', place: Props = {}) =>
  com(
    { w: 546, h: 134, skin: () => ribbonPicture(430, name), ...place },
    { title: text(title, { ...lettering(name), w: 390, top: 0, h: 106, size: 84 }) },
  );

/** Broad rays and a soft glow around the node's middle. */
export function paintRays(node: Node): void {
  const pen = node.addComponent(Graphics, { fillColor: tone.grape.hi, fillAlpha: 0.2 });
  const corner = (angle: number) => {
    const turn = (angle * Math.PI) / 180;
    return { x: 1500 * Math.cos(turn), y: 1500 * Math.sin(turn) };
  };
  for (let angle = 0; angle < 360; angle += 20) {
    pen.polygon([{ x: 0, y: 0 }, corner(angle - 5), corner(angle + 5)]);
    pen.fill();
  }
  assign(pen, { fillColor: tone.pink.hi, fillAlpha: 0.14 });
  for (const radius of [270, 200]) {
    pen.circle(0, 0, radius);
    pen.fill();
  }
}

/** They turn 12° a second behind winners. */
class Rays extends UIObject {
  override onConstruct(): void {
    paintRays(this.node);
  }
  override onUpdate(dt: number): void {
    this.angle += 12 * dt;
  }
}

/** What falls over a board at its end, to be stretched over the screen: a fall of colours needs few pixels. */
export const nightFall = () =>
  drawing(
    'night fall',
    [0, 0, 2, 64],
    () => fall('fall', '#241743', '#4A2F93', '#7B4BB5') + rect(0, 0, 2, 64, 0, 'url(#fall)'),
    0,
  );

/**
 * The page of a win (`berry`), a loss (`sky`) or a pause: night over the board, a ribbon, figures on their stand,
 * a tip, the coins and the way home. Its own keys stand from y 980 on (313 below the middle).
 */
export function page<N extends string>(title: string, homeName: N, name: ToneName = 'berry') {
  const parts = {
    ground: object({ ...beyond, opaque: true, alpha: 0.93, skin: nightFall }),
    rays: new Definition(Rays, { dy: -127, visible: name === 'berry' }),
    ribbon: ribbon(title, name, { dy: -454 }),
    stand: object({ w: 452, h: 98, dy: 94, skin: () => goldStand() }),
    loader: loader({ w: 452, h: 440, dy: -135 }),
    tip: com(
      { w: 620, h: 96, dy: 212, skin: (w, h) => plaque(w, h, 36) },
      { text: text('', { left: 30, right: 30, top: 0, bottom: 0, size: 30, color: inkSoft, strong: false }) },
    ),
    coinCom: coin.at({ right: 24, top: 38 }),
  };
  const home = { [homeName]: round('paper', 'home', { left: 24, top: 24 }) };
  return { ...parts, ...(home as Record<N, ReturnType<typeof round>>) };
}
