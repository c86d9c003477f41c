/*
 * Builds the node tree of a level from its data and translates moves into finger ways.
 * hunterManLevel makes pieces, places and land, and hands the same nodes to HunterManGameLogic,
 * which runs the game on them. The shore is computed once from places, exits and ways, and serves
 * as touch area, screen frame and edge of the bay. wayOf is shared by the guiding hand and by
 * hunterWords, so a shown move and a replayed one follow the same path; hunterWords needs a
 * running level, since it reads HunterManGameLogic.inst.
 */
import {
  component,
  Figure,
  type FigureData,
  type Node,
  node,
  type Point,
  PolygonCollider,
  pictureNode,
  type Rect,
} from '../../../engine';
import { rectCorners, type Spot } from '../../../engine/geometry';
import { Actor } from '../../../kits/actors/Actor';
import { pairsOf } from '../../../kits/graphs/links';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import type { Solution } from '../../../kits/replay/solution';
import { bay, dwellers } from '../../../kits/screen/bay';
import { fillScreen, upright } from '../../../kits/screen/fillScreen';
import { gestureHand } from '../../../kits/screen/GuideHand';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { type Ground, landPicture, players, readyRing, room, targetRing } from './art';
import { numbersIn } from './chase';
import { DragWish } from './DragWish';
import { HunterManGameLogic } from './HunterManGameLogic';
import { HunterMover } from './HunterMover';
import { HunterRunerMover } from './HunterRunerMover';
import { figureFoot, HunterSigns } from './HunterSigns';
import type { Roles, Trick } from './roles';
import { middleOf, shoreOf } from './shore';

/**
 * Place numbers in the texts and in runerPos count from 1, while places is an array from 0, so
 * place p lies at places[p - 1].
 */
export interface HunterLevel {
  ground: Ground;
  roles: Roles;
  places: readonly Spot[];
  /** As the rules read them. */
  mapInfo: readonly string[];
  /**
   * Numbers with commas between them, such as "1,2"; an empty text means no exit.
   */
  outs: string;
  runerPos: number;
  /**
   * Adds one thing to the level: "water" makes the runner draggable, "call" keeps a hunter in
   * reserve. Either also removes DragWish.
   */
  trick?: Trick;
  /** A move that a hand shows: the words of the solution. */
  guide?: string;
}

/** A dropped piece is judged by the finger, which holds it by its belly. */
const placeBox = rectCorners({ x: -78, y: -52, width: 156, height: 150 });
/**
 * Added to a place's y to get the point where a finger holds the piece. It must stay within
 * placeBox, which reaches from -52 to 98, or a drop at this height would miss its place.
 */
const belly = 42;
/** How much water is always seen round the island. */
const sound = 40;

const figure = (data: FigureData, scale = 0.95): Node =>
  node('figure', { size: [100, 140], anchor: [0.5, 0], y: figureFoot, scale }, [
    component(Figure, { data }),
    component(Actor),
  ]);

/**
 * The mover is optional: a runner who can't be thrown gets none and so doesn't follow the finger.
 */
const piece = (name: string, [x, y]: Spot, data: FigureData, mover?: HunterMover | HunterRunerMover): Node =>
  node(name, { x, y, size: [120, 140], anchor: [0.5, 0.2] }, [upright(), mover, figure(data)]);

/**
 * The negative scaleX mirrors the figure, so both scales have to change together to keep its
 * proportions.
 */
const carrierAt = (data: FigureData): Node =>
  node('carrier', { size: [100, 100], anchor: [0.5, 0], y: -30, scaleX: -1.4, scaleY: 1.4 }, [
    component(Figure, { data, auto: 'daiji' }),
  ]);

/**
 * Both rings start at opacity 0 and stay in the tree, so that they can be shown without building
 * nodes during the game. Only exits get a carrier.
 */
const place = ([x, y]: Spot, carrier?: FigureData): Node => {
  const ring = node('place', { x, y }, [
    component(PolygonCollider, { points: placeBox }),
    pictureNode('ready', readyRing, { opacity: 0 }),
    carrier && node('berth', {}, [upright(), carrierAt(carrier)]),
    pictureNode('target', targetRing, { opacity: 0 }),
  ]);
  // The node has no size of its own, so its hit test is replaced by one that is asked about this
  // node.
  ring.hitTest = (world) => UtilsSystem.touchInNode(ring, world);
  return ring;
};

/** The island with the water round it, into which a runner may be thrown. */
function boardOf(shore: readonly Point[]): Rect {
  const [xs, ys] = [shore.map(({ x }) => x), shore.map(({ y }) => y)];
  const [left, low] = [Math.min(...xs) - sound, Math.min(...ys) - sound];
  return { x: left, y: low, width: Math.max(...xs) + sound - left, height: Math.max(...ys) + sound - low };
}

/** Every way once, and those that hunters go in one direction only. */
const waysOf = (mapInfo: readonly string[]) => pairsOf(mapInfo.map((text, p) => (p ? numbersIn(text) : [])));

/**
 * Expects places, ways and exits that agree with each other: a number without a place would leave
 * a piece without a spot.
 */
export function hunterManLevel(level: HunterLevel, number: number): Node {
  const { ground, places, mapInfo, runerPos, trick } = level;
  const outs = numbersIn(level.outs);
  const [hunter, runner, carrier] = players[level.roles];
  const island = { places, outs, ...waysOf(mapInfo) };
  // One instance for all movers, so that they share a single view of which finger leads.
  const finger = new FirstFinger();
  const hunterAt = (spot: Spot) => piece('hunter', spot, hunter, component(HunterMover, { finger }));
  const hunters = numbersIn(mapInfo[0]).map((p) => hunterAt(places[p - 1]));
  const runer = piece(
    'runner',
    places[runerPos - 1],
    runner,
    trick === 'water' ? component(HunterRunerMover, { finger }) : undefined,
  );
  // The called hunter exists from the start but is inactive; his spot [0, 0] has no meaning until
  // then.
  const genHunter = trick === 'call' ? hunterAt([0, 0]) : undefined;
  if (genHunter) genHunter.active = false;
  const shore = shoreOf(island, room);
  const land = pictureNode('bg', landPicture(island, ground, `${number}`));
  // Touches on the land follow the outline of the shore, not the rectangle of the picture. That
  // tells land from water when a runner is dropped.
  land.addComponent(PolygonCollider, { points: shore });
  land.hitTest = (world) => UtilsSystem.touchInNode(land, world);
  // Place 0 is nowhere.
  const pos = node('pos', {}, [
    node('nowhere'),
    places.map((spot, i) => place(spot, outs.includes(i + 1) ? carrier : undefined)),
  ]);
  const root = node('hunterMan', {}, [
    component(HunterManGameLogic, {
      winDelay: 0.8,
      hunters,
      runer,
      pos,
      genHunter,
      mapInfo,
      runerPos,
      outs: level.outs,
    }),
    fillScreen(boardOf(shore), { above: 214, below: 164, side: 8, largest: 1.35, stretch: 1.22 }),
    bay(ground, number, [shore], dwellers),
    land,
    pos,
    node('pieces', {}, [hunters, runer, genHunter]),
    // Where a trick wins, a word that asks to drag would mislead.
    node('signs', {}, [component(HunterSigns), trick ? undefined : component(DragWish)]),
  ]);
  // Added last, when everything it points at is in place.
  if (level.guide) root.add(gestureHand(wayOf(level.guide, level), true));
  return root;
}

const up = ([x, y]: Spot): Spot => [x, y + belly];

/** The finger's way for a move: "3>5" takes a hunter to another place, "+4" calls one, "~" throws the runner out. */
function wayOf(move: string, { places, runerPos, mapInfo, outs }: Omit<HunterLevel, 'ground' | 'roles'>): Spot[] {
  // "3>5" gives 3 and 5. "+4" is split before the 4, so the called place is in the second slot as
  // well. "~" holds no number and uses neither.
  const [from, to] = move.split(/[>+]/).map(Number);
  // A single point, since a call is tapped and not dragged; it is the place itself, without the
  // lift to the belly.
  if (move.startsWith('+')) return [places[to - 1]];
  if (move !== '~') return [up(places[from - 1]), up(places[to - 1])];
  const runner = up(places[runerPos - 1]);
  return [runner, waterNear(runner, { places, outs: numbersIn(outs), ...waysOf(mapInfo) })];
}

/** The sea on the shortest way. */
function waterNear([x, y]: Spot, island: Parameters<typeof shoreOf>[0]): Spot {
  // Each shore point is pushed 36 outwards from the middle: at a distance of 300 the factor is 336
  // / 300 = 1.12. As 36 is less than sound, the target stays inside the frame that boardOf keeps
  // visible.
  const [mx, my] = middleOf(island.places);
  const sea = shoreOf(island, room).map((point): Spot => {
    const far = Math.hypot(point.x - mx, point.y - my);
    const share = (far + 36) / far;
    return [Math.round(mx + (point.x - mx) * share), Math.round(my + (point.y - my) * share)];
  });
  const distance = ([sx, sy]: Spot) => Math.hypot(sx - x, sy - y);
  // The nearest point to the runner's belly, where the drag begins; of equal ones the first is
  // kept.
  return sea.reduce((best, spot) => (distance(spot) < distance(best) ? spot : best));
}

/** The touches of a move in the running level. */
export function hunterWords(move: string): Solution {
  // Read anew for each move, because a throw has to start where the runner stands by then.
  const { pos, mapInfo, outs, runerPos } = HunterManGameLogic.inst;
  // Drops "nowhere", so that the array starts with place 1 as wayOf expects.
  const places = pos.children.slice(1).map(({ x, y }): Spot => [x, y]);
  const way = wayOf(move, { places, mapInfo, outs, runerPos });
  if (move.startsWith('+')) return [{ wait: 0.2 }, { tap: way[0], times: 2 }];
  // The closing wait keeps the next move of a solution from starting while dragging is still
  // locked.
  return [{ wait: 0.2 }, { drag: way }, { wait: 'DragCoolDown' }];
}
