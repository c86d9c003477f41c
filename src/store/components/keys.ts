import { type GlyphName, glyph, videoMark } from '../../art/drawing/glyphs';
import { ink, type ToneName, tone, white } from '../../art/drawing/palette';
import { type KeyState, keyBuild, roundKey, key as thickKey } from '../../art/panels/keys';
import { hasVideos } from '../../art/ui/videos';
import {
  Component,
  component,
  label,
  type Node,
  type NodeProps,
  node,
  type Picture,
  type Pieces,
  pictureNode,
  Sprite,
  sprite,
  textWidth,
} from '../../engine';
import { markKey } from '../../engine/keys';

/** How letters look on a ground of this colour. */
export const lettering = (name: ToneName) =>
  name === 'paper' || name === 'off' ? { color: ink } : { color: white, cut: tone[name].deep };

type Ground = (state: KeyState) => Picture;

/** Sinks under a finger, as all thick things do. */
export class Sinks extends Component {
  /** How the ground looks, by state. */
  ground?: Ground;
  depth = 6;

  override onLoad(): void {
    markKey(this.node);
    this.node.on('start', () => this.show('down'), this);
    this.node.on('end', () => this.show('up'), this);
    this.node.on('cancel', () => this.show('up'), this);
  }

  private show(state: KeyState): void {
    this.node.get(Sprite)!.picture = this.ground?.(state);
    this.node.child('face')!.y = state === 'down' ? -this.depth : 0;
  }
}

/** A key of any ground. What lies on its face is placed from the middle of the face and sinks with it. */
export function sinking(
  name: string,
  ground: Ground,
  lip: number,
  props: NodeProps,
  face: Pieces,
  more: Pieces = [],
): Node {
  const { width, height } = ground('up');
  return node(name, { size: [width, height], ...props }, [
    sprite(ground('up')),
    component(Sinks, { ground, depth: lip - 4 }),
    node('face', {}, [node('', { y: lip / 2 }, face)]),
    more,
  ]);
}

export interface KeyLook {
  w: number;
  h: number;
  tone?: ToneName;
  /** Of the letters. */
  size?: number;
  icon?: GlyphName | Picture;
  /** Stands behind the title, and is so wide. */
  tail?: readonly [part: Node, width: number];
}

/** A key with a title: `w` × `h`, smaller letters where the title is long. */
export function titledKey(
  name: string,
  title: string,
  { w, h, tone: colour = 'sun', size, icon, tail: follower }: KeyLook,
  props: NodeProps = {},
  more: Pieces = [],
): Node {
  const picture = typeof icon === 'string' ? glyph(icon, 0.5 * h, colour === 'paper' ? undefined : white) : icon;
  const sign = picture?.width ?? 0;
  const gap = icon ? 14 : 0;
  const wanted = size ?? Math.round(0.5 * h);
  const letters = Math.min(wanted, Math.floor((wanted * (w - 40 - sign - gap)) / textWidth(title, wanted)));
  const [tail, tailWidth] = follower ?? [undefined, 0];
  const end = sign + gap + textWidth(title, letters);
  const all = end + (tail ? 18 + tailWidth : 0);
  if (tail) tail.x = (all - tailWidth) / 2;
  return sinking(name, (state) => thickKey(w, h, colour, state), keyBuild(h).lip, props, [
    picture && pictureNode('', picture, { x: (sign - all) / 2 }),
    node('', { x: end - (all + textWidth(title, letters)) / 2 }, [label(title, letters, lettering(colour))]),
    tail,
    more,
  ]);
}

/** A round key with a sign or a picture. */
export function signKey(
  name: string,
  icon: GlyphName | Picture,
  { tone: colour = 'paper' as ToneName, size = 92 } = {},
  props: NodeProps = {},
  more: Pieces = [],
): Node {
  const sign = colour === 'paper' ? undefined : white;
  const picture = typeof icon === 'string' ? glyph(icon, Math.round(0.6 * size), sign) : icon;
  return sinking(name, (state) => roundKey(colour, state, size), 8, props, [pictureNode('', picture)], more);
}

/** A small key with a sign and its word. */
export const wordKey = (
  name: string,
  title: string,
  picture: Picture,
  props: NodeProps = {},
  more: Pieces = [],
): Node =>
  sinking(
    name,
    (state) => thickKey(108, 108, 'paper', state, 34),
    10,
    props,
    [pictureNode('', picture, { y: 15 }), node('', { y: -28 }, [label(title, 28, { color: ink })])],
    more,
  );

/** On the corner of a small key: it costs a video. */
export const videoCorner = () => hasVideos && pictureNode('', videoMark(44), { x: 46, y: 46 });
