import { Color } from 'pixi.js';
import { Shade } from '../engine/look/shade';
import { Sprite } from '../engine/look/sprite';
import type { Node } from '../engine/node';
import type { Picture } from '../engine/picture';
import { stage } from '../engine/stage';
import { inDrawingOrder } from '../engine/touches';
import { newContext } from './canvas';
import { paintSvg } from './painter/paint';

/** What one sees along an edge of the stage. */
interface Edge {
  readonly ground: Node;
  readonly colour: string;
}

/** How many places along an edge are looked at. */
const across = 48;

const light = ([r, g, b]: Uint8ClampedArray) => 3 * r + 6 * g + b;
const seen = new WeakMap<Picture, Map<number, string | undefined>>();

/**
 * A picture's colour at this share of its height, or none where one sees through it. Of several it is a dark one: over an
 * awning's stripes lies its box, and no flower on a lawn gives its colour to the whole edge.
 */
function colourAt(picture: Picture, share: number): string | undefined {
  const row = Math.min(Math.floor(picture.height) - 1, Math.max(0, Math.round(share * picture.height)));
  const known = seen.get(picture) ?? new Map<number, string | undefined>();
  seen.set(picture, known);
  if (!known.has(row)) {
    const context = newContext(across, 1);
    const scale = across / picture.width;
    paintSvg(context, picture.svg(), Math.round(-picture.margin * scale), -picture.margin - row, scale, 1);
    const { data } = context.getImageData(0, 0, across, 1);
    const places = Array.from({ length: across }, (_, i) => data.subarray(4 * i, 4 * i + 4));
    places.sort((one, other) => light(one) - light(other));
    const [r, g, b] = places[across / 3];
    known.set(row, places.every(([, , , alpha]) => alpha > 250) ? new Color({ r, g, b }).toHex() : undefined);
  }
  return known.get(row);
}

/** All that is drawn, the foremost first. */
function* fromTheFront(node: Node): Generator<Node> {
  if (!node.active || !node.opacity) return;
  for (const child of inDrawingOrder(node.children).reverse()) yield* fromTheFront(child);
  yield node;
}

/** Under what is this opaque, of 255, nothing else gives an edge its colour. */
const opaque = 230;

/** What fills the stage's width at the height `y`, foremost, and its colour there. */
export function edgeAt(y: number): Edge | undefined {
  for (const ground of fromTheFront(stage.root)) {
    const picture = ground.get(Sprite)?.picture;
    const plain = ground.get(Shade);
    if (ground.opacity * (picture ? 1 : (plain?.opacity ?? 0)) < opaque) continue;
    const box = ground.worldBox();
    const [right, top] = [box.x + box.width, box.y + box.height];
    if (box.x > stage.left + 1 || right < stage.right - 1 || box.y > y || top < y) continue;
    const colour = picture ? colourAt(picture, (top - y) / box.height) : plain?.color;
    if (colour) return { ground, colour: new Color(colour).multiply(ground.color).toHex() };
  }
  return undefined;
}
