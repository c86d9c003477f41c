/*
 * Builds a hunt in a dark room where the lens shows things in their colours. The room is made
 * twice, by night with darkened shapes outside the lens and lit inside it. Each target has a dark
 * shape and a wanted entry of the same index; when it is taken, PCFindNodeLogic calls back and the
 * shape goes.
 */
import { tone } from '../../../art/drawing/palette';
import { owl } from '../../../art/figures/cast/owl';
import { assign, component, label, type Node, node } from '../../../engine';
import type { Light } from '../common/lens/art';
import { huntLevel, type Wanted } from '../common/lens/hunt/huntLevel';
import { PCFindNodeLogic } from '../common/lens/hunt/PCFindNodeLogic';
import { farFirst, stillThing, stillThings } from '../common/lens/inRooms';
import { targetNode, wantLens } from '../common/lens/nodes';
import { placeOf } from '../common/lens/roomPlaces';
import { roomNode } from '../common/scenes/pictures';
import type { Setting } from '../common/scenes/rooms';
import { boxOf, type Placed } from '../common/scenes/things';

export interface SearchLevel extends Setting {
  title: string;
  targets: readonly Placed[];
  others: readonly Placed[];
  /** So many of the last targets are tiny. */
  tiny: number;
  guide?: boolean;
}

/** Shapes can be guessed in the dark, colours can't. */
const dark: Light = ['#1B1747', '#2B2765'];

/** A room by night; the lens lights it up. */
export function searchLevel(level: SearchLevel): Node {
  const { targets, others, tiny, guide } = level;
  const shapes = targets.map((thing) => stillThing(thing, dark));
  const wanted = targets.map((thing, i): Wanted => {
    // Of 7 targets with tiny 2, those at 5 and 6 are tiny, so the order of the targets matters.
    const isNeedClick = i >= targets.length - tiny;
    const { width, height } = boxOf(thing);
    const size = Math.max(width, height);
    // A tiny one stands on its ledge like the others.
    const middle = placeOf(thing);
    // At half size about the same middle, a thing 80 high would end 20 above its ledge; height / 4
    // lowers it by just that. What hangs on a hook keeps its middle.
    const place = isNeedClick && thing[4] !== 'hook' ? { ...middle, y: middle.y - height / 4 } : middle;
    // A negative scale mirrors the thing; only scaleX keeps the sign, so it doesn't turn upside
    // down.
    if (isNeedClick) assign(shapes[i], { ...place, scaleX: thing[3] / 2, scaleY: Math.abs(thing[3]) / 2 });
    const logic = component(PCFindNodeLogic, { isNeedClick, onTaken: () => shapes[i].destroy() });
    // Drawn about the origin, because targetNode already gets the place.
    const loose = stillThing([thing[0], 0, 0, thing[3], 'air', thing[5]], undefined, { x: 0, y: 0 });
    return {
      node: targetNode(i, place, logic, node('picture', {}, [loose])),
      size,
      sign: node('unknown', { scale: size / 64 }, [label('?', 52, { color: tone.paper.lip })]),
    };
  });
  const rest = stillThings(others, dark);
  const hunt = huntLevel({
    outside: [roomNode({ ...level, night: true }), rest, node('shapes', {}, shapes)],
    inside: [roomNode(level)],
    wanted,
    decoys: farFirst(others).map((thing) => stillThing(thing)),
    seeker: owl,
    rim: 'orange',
    handle: 'teal',
    guide,
  });
  wantLens(hunt, [...shapes, ...rest.children]);
  return hunt;
}
