/*
 * Turns the things and setting of a room into nodes, either plain or as they look in the light of
 * the lens. Leaving out `light` gives the plain look.
 */
import { type Node, node, type Point, pictureNode } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { roomPicture, thingPicture } from '../scenes/pictures';
import type { Setting } from '../scenes/rooms';
import type { Placed } from '../scenes/things';
import { inLight, type Light } from './art';
import { placeOf } from './roomPlaces';

/**
 * Descending y, so that what stands lower is drawn later and in front. Sorts a copy, because
 * `sort` would reorder the level's own list.
 */
export const farFirst = (things: readonly Placed[]) => [...things].sort((a, b) => b[2] - a[2]);

export const roomInLight = (setting: Setting, light: Light): Node =>
  backdrop((width, height) => inLight(roomPicture(setting, width, height), light));

/** A thing that keeps still, so that it lies at the same place with and without the lens. */
export function stillThing(thing: Placed, light?: Light, place: Point = placeOf(thing)): Node {
  // A negative scale mirrors sideways only: −0.9 gives scaleX −0.9 and scaleY 0.9, and the thing
  // stays upright.
  const [id, , , scale, on, flaw] = thing;
  const picture = thingPicture(id, on, flaw);
  return pictureNode(id, light ? inLight(picture, light) : picture, {
    ...place,
    scaleX: scale,
    scaleY: Math.abs(scale),
  });
}

export const stillThings = (things: readonly Placed[], light?: Light): Node =>
  node(
    'things',
    {},
    farFirst(things).map((thing) => stillThing(thing, light)),
  );
