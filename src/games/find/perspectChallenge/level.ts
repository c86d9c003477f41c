/*
 * Builds the playable scene of a lens level from its plain data. Each thing in the room is made
 * once as a still node and kept in a map, so that the `host` index of something hidden leads to
 * the very node that must wobble. The room goes to the hunt twice, in its own colours for outside
 * the glass and in two-tone light for inside, together with the targets and decoys.
 */
import { lens } from '../../../art/figures/accessories/lens';
import { fox } from '../../../art/figures/cast/fox';
import { component, ease, type Node, node, type Point, pictureNode, stopTweens, tween } from '../../../engine';
import { inLight, type Light } from '../common/lens/art';
import { huntLevel, type Wanted } from '../common/lens/hunt/huntLevel';
import { PCFindNodeLogic } from '../common/lens/hunt/PCFindNodeLogic';
import { farFirst, roomInLight, stillThing, stillThings } from '../common/lens/inRooms';
import { glowing, targetNode, wantLens } from '../common/lens/nodes';
import { roomNode, thingPicture } from '../common/scenes/pictures';
import type { Setting } from '../common/scenes/rooms';
import { type Placed, thingOf } from '../common/scenes/things';

export interface Hidden extends Point {
  id: string;
  tiny?: boolean;
  /** The index of the thing that it makes wobble. */
  host?: number;
  /** Goes to and fro between its place and this x. */
  roams?: number;
}

export interface PerspectLevel extends Setting {
  title: string;
  things: readonly Placed[];
  targets: readonly Hidden[];
  decoys: readonly Hidden[];
  guide?: boolean;
}

const size = 72;
const roomRays: Light = ['#7FE9FF', '#0B1F5C'];
const thingRays: Light = ['#2C6FD0', '#8FE4FF'];
const shadow: Light = ['#B99C6E', '#CDB183'];
const seeker = fox.with({ wears: [lens] });

/**
 * The longer side comes out at 72, so a thing of 144 by 90 is drawn at half scale.
 */
const scaleOf = (id: string) => size / Math.max(thingOf(id).width, thingOf(id).height);
const lookOf = (id: string) => glowing(thingPicture(id), { scale: scaleOf(id) });

/**
 * The wait grows with the index, so that hosts do not all shake at once: 1.6 seconds for index 0,
 * 3 for index 2.
 */
function wobble(host: Node, index: number): void {
  tween(host)
    .delay(1.6 + 0.7 * index)
    .to(0.07, { angle: 7 })
    .to(0.12, { angle: -7 })
    .to(0.12, { angle: 5 })
    .to(0.08, { angle: 0 })
    .forever()
    .start();
}

function wantedOf(hidden: Hidden, index: number, host?: Node): Wanted {
  const { id, tiny, roams, x } = hidden;
  if (host) wobble(host, index);
  // The wobble never ends by itself, and may be caught in mid-swing, so the angle is set back to
  // upright as well.
  const onTaken = () => {
    if (!host) return;
    stopTweens(host);
    host.angle = 0;
  };
  const made = targetNode(index, hidden, component(PCFindNodeLogic, { isNeedClick: tiny, onTaken }), lookOf(id));
  if (roams !== undefined) {
    // The time follows from the distance, so that all roam at the same average speed: 170 units
    // take 2 seconds each way.
    const seconds = Math.abs(roams - x) / 85;
    tween(made).to(seconds, { x: roams }, ease.smooth).to(seconds, { x }, ease.smooth).forever().start();
  }
  return { node: made, size, sign: pictureNode('shape', inLight(thingPicture(id), shadow), { scale: scaleOf(id) }) };
}

export function perspectLevel(level: PerspectLevel): Node {
  const { things, targets, decoys, guide } = level;
  const shown = new Map(farFirst(things).map((thing) => [thing, stillThing(thing)]));
  if (level.night) for (const thing of shown.values()) thing.color = '#A9A6E6';
  // `host` counts in the order of `things`, not in the order of drawing. The lookup is by
  // identity, so `farFirst` must hand on the same records and not copies.
  const hostOf = ({ host }: Hidden) => (host === undefined ? undefined : shown.get(things[host]));
  const hunt = huntLevel({
    outside: [roomNode(level), node('things', {}, [...shown.values()])],
    inside: [roomInLight(level, roomRays), stillThings(things, thingRays)],
    wanted: targets.map((one, i) => wantedOf(one, i, hostOf(one))),
    decoys: decoys.map((one, i) => {
      const host = hostOf(one);
      // Decoys count on from the last target, which gives their hosts waits of their own. Nothing
      // here stops their wobble.
      if (host) wobble(host, targets.length + i);
      return node('decoy', { x: one.x, y: one.y }, [lookOf(one.id)]);
    }),
    seeker,
    rim: 'sun',
    handle: 'berry',
    guide,
  });
  wantLens(hunt, [...shown.values()]);
  return hunt;
}
