/*
 * Turns the plain data of a level into the node tree that is played. `recaptureLevel` makes
 * people, drink and islands, then decides by `cuts` how the player acts: with cuts there are
 * scissors and a counter, without them the islands get colliders to be dragged by. Things that can
 * be moved and the scissors share the same touches, so each movable piece gets its own `hitTest`,
 * and the scissors refuse whatever one of these accepts. The cut counter is made before the tree,
 * because the guiding hand asks it whether a cut has been used.
 */
import { counter } from '../../../art/panels/panels';
import {
  component,
  Figure,
  Layout,
  label,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
  prefab,
  type Rect,
  ref,
} from '../../../engine';
import { rectCorners, type Spot } from '../../../engine/geometry';
import { ByDepth } from '../../../kits/screen/ByDepth';
import { bay } from '../../../kits/screen/bay';
import { fillScreen, steady, upright } from '../../../kits/screen/fillScreen';
import { guideHand } from '../../../kits/screen/GuideHand';
import { sayWish } from '../../../kits/screen/nudge';
import { atEdge } from '../../../kits/screen/playArea';
import { scissorsPicture } from '../common/paving/look';
import {
  dashPicture,
  drinkPicture,
  gripRing,
  handlePicture,
  islandPicture,
  type LandName,
  lands,
  loners,
  mats,
  pairs,
  startPicture,
} from './art';
import { RecaptureQYCutCount } from './RecaptureQYCutCount';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYIncisionDraw } from './RecaptureQYIncisionDraw';
import { RecaptureQYIncisionLine } from './RecaptureQYIncisionLine';
import { RecaptureQYPlayerBase } from './RecaptureQYPlayerBase';
import { RecaptureQYPlayerRoot } from './RecaptureQYPlayerRoot';
import { RecaptureQYRub } from './RecaptureQYRub';
import { RecaptureQYSpecial } from './RecaptureQYSpecial';
import { RecaptureQYUISplitTexture } from './RecaptureQYUISplitTexture';
import { body, type Isle, inWorldOf, keg, outlineOf, stature } from './things';

/** How far from the middle strokes begin and end. */
const strokeReach = 336;

/** Somebody's feet, and what the finger can do with them. */
export interface Person {
  at: Spot;
  captor?: boolean;
  /**
   * Any trick puts the person among the movable pieces, so no stroke can begin on them.
   */
  trick?: 'drag' | 'rub';
}

export interface RecaptureLevel {
  land: LandName;
  /** Who plays: a number of `pairs`. Without one everybody wants to be alone. */
  pair?: number;
  isles: readonly Isle[];
  people: readonly Person[];
  /** Without cuts the ground itself is dragged. */
  cuts?: number;
  /** How many straight stretches a stroke may have. */
  lines?: number;
  /** Where a drink stands that draws all captors. */
  drink?: Spot;
  /** Ground that is dragged can be held only here. */
  handle?: Spot;
  /** The hand shows this. */
  guide?: readonly Spot[];
}

/**
 * A `Rect` is given by its low corner, the node by its middle: x -58 with width 116 gives a node
 * at x 0.
 */
const box = ({ x, y, width, height }: Rect): Node =>
  node('Rect', { x: x + width / 2, y: y + height / 2, size: [width, height] });

const person = ({ at: [x, y], captor = false, trick }: Person, i: number, pair?: number): Node => {
  // Without a pair the first one is read all the same, since a person to be rubbed takes the
  // target's figure and voice from it.
  const [captors, targets] = pairs[pair ?? 0];
  // Loners are dealt out by index and begin again when there are more people than looks.
  const { figure, voice } = pair === undefined ? loners[i % loners.length] : captor ? captors : targets;
  const look = pair === undefined ? mats.loner : captor ? mats.captor : mats.target;
  // Only people with a trick get a size. With this anchor it covers x -46 to 46 and y -12 to 108
  // around the feet.
  return node('player', { x, y, ...(trick && { size: [92, 120], anchor: [0.5, 0.1] }) }, [
    component(RecaptureQYPlayerBase, {
      isAttacker: captor,
      canDrag: trick === 'drag',
      canRub: trick === 'rub',
      playerName: voice,
    }),
    trick === 'rub' && [
      component(PolygonCollider, { points: rectCorners({ x: -58, y: -28, width: 116, height: 142 }) }),
      component(RecaptureQYRub, { look: targets.figure, voice: targets.voice }),
    ],
    box(body),
    pictureNode('mat', look),
    trick === 'rub' && pictureNode('nextMat', mats.target, { active: false }),
    trick && pictureNode('grip', gripRing),
    node('body', {}, [
      upright(stature),
      node('figure', { size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data: figure, auto: 'daiji' })]),
    ]),
  ]);
};

const isle = (one: Isle, land: LandName, canDrag: boolean, handle?: Spot): Node => {
  // These points are relative to the isle, whose node stands at `at`, so they go to picture and
  // colliders without moving them.
  const points = outlineOf(one);
  const [x, y] = one.at;
  const splitter = component(RecaptureQYUISplitTexture, {
    textureRoot: ref('root'),
    pic: islandPicture(points, land),
    canDrag,
    needOutLine: false,
    rim: lands[land].rim,
  });
  // The handle is given in the same space as `at`, but drawn as a child of the isle. For an isle
  // at [40, -100], a handle at [40, 80] becomes x 0, y 180.
  const grip = handle && { x: handle[0] - x, y: handle[1] - y };
  // With a handle only this field grips, from 60 below it to 70 above; otherwise the whole outline
  // does. The outline collider below keeps the full shape in both cases.
  const held = grip ? rectCorners({ x: grip.x - 90, y: grip.y - 60, width: 180, height: 130 }) : points;
  return node('isle', { x, y }, [
    canDrag && component(PolygonCollider, { points: held }),
    splitter,
    node('root'),
    node('outline', {}, [component(PolygonCollider, { points })]),
    grip && pictureNode('handle', handlePicture, grip),
  ]);
};

const linePrefab = prefab('dash', () => pictureNode('dash', dashPicture));
const cornerPrefab = prefab('corner', () => pictureNode('corner', startPicture));
/**
 * The anchor at the left end makes a strip start at its own origin instead of being centred on it.
 */
const lineList = prefab('strip', () => node('strip', { anchor: [0, 0.5] }, [component(Layout, { spacingX: 10 })]));

/** Strokes begin anywhere but on what can be moved itself. */
function scissors(lines: number, free: (node: Node) => readonly Node[]): Node {
  const made = node('cut', {}, [
    steady(),
    component(RecaptureQYIncisionDraw, { canDrawLineCount: lines, drawLinesDelayTime: 0.45 }),
    node('TouchNode', { size: [1100, 1700] }),
    node('line', { active: false }, [
      component(RecaptureQYIncisionLine, {
        linePrefab,
        lineList,
        cornerPrefab,
        listRoot: ref('strips'),
        corners: ref('corners'),
      }),
      node('strips'),
      node('corners'),
      pictureNode('point_0', startPicture),
      node('point_1', {}, [pictureNode('scissors', scissorsPicture, { x: 44 })]),
    ]),
  ]);
  // `free` is called at each touch. `valid` is asked first, so a piece that is gone no longer
  // blocks a cut. `hitTest!` holds because `recaptureLevel` gives every movable piece one before
  // the scissors are made.
  made.child('TouchNode')!.hitTest = (world) => !free(made).some((piece) => piece.valid && piece.hitTest!(world));
  return made;
}

/** The islands with the heads of those at their upper edge. Strokes need the room beside them. */
function boardOf(isles: readonly Isle[]): Rect {
  const heights = isles.flatMap((one) => outlineOf(one).map(({ y }) => y + one.at[1]));
  // The margin is 30 below the lowest point and 70 above the highest, for the heads. Outlines from
  // -200 to 150 give a board from -230 to 220.
  const [low, high] = [Math.min(...heights) - 30, Math.max(...heights) + 70];
  return { x: -strokeReach, y: low, width: 2 * strokeReach, height: high - low };
}

/**
 * `cuts` left out counts as 0 and means ground that is dragged.
 */
export function recaptureLevel(level: RecaptureLevel, number: number): Node {
  const { land, pair, isles, people, cuts = 0, lines = 1, drink, guide } = level;
  const players = people.map((one, i) => person(one, i, pair));
  const special =
    drink &&
    node('drink', { x: drink[0], y: drink[1], size: [96, 110], anchor: [0.5, 0.1] }, [
      component(RecaptureQYSpecial),
      box(keg),
      pictureNode('grip', gripRing),
      pictureNode('picture', drinkPicture, { anchor: [0.5, 0] }, [upright()]),
    ]);
  // The end of a touch runs the drink's action; a cancel brings the hint unless it is marked as
  // interrupted.
  if (special) {
    const action = special.get(RecaptureQYSpecial)!;
    special.on('end', () => action.onClick(), action);
    // It can't be carried to the captors: they come to it.
    special.on('cancel', ({ interrupted }) => !interrupted && sayWish(special, '点一下'), action);
  }
  // The first person to be rubbed, or undefined. If there is one, the hand's condition hangs on
  // their `finishAction` and not on the cuts.
  const rub = players.flatMap((one) => one.get(RecaptureQYRub) ?? [])[0];
  // Made even without cuts, but put into the tree only with them.
  const count = component(RecaptureQYCutCount, { maxCutCount: cuts });
  // `players` and `people` have the same order, so the index finds the trick that belongs to a
  // node.
  const movable = [...players.filter((_, i) => people[i].trick), ...(special ? [special] : [])];
  // The dashed ring under them grips as well, but in the water a cut begins.
  for (const piece of movable)
    piece.hitTest = (world) => {
      const { x, y } = piece.toLocal(world);
      // A touch 50 beside and 20 below the feet is outside the 92 by 120 size, yet on the ring. It
      // grips over ground; over water the piece refuses it and the scissors may take it.
      const isOnRing = Math.abs(x) <= 58 && Math.abs(y) <= 28;
      return piece.holds(world) || (isOnRing && RecaptureQYGameLogic.inst.isGround(world));
    };
  // Where nothing else is to be done first, the hand shows a cut.
  const isUncut = cuts > 0 && !movable.length && (() => count.curCutCount === cuts);
  return node('recapture', {}, [
    component(RecaptureQYGameLogic, { useSamePlayer: pair === undefined }),
    fillScreen(boardOf(isles), { above: 250, below: 168, side: 22, largest: 1.05, stretch: 1.3 }),
    bay(
      land,
      number,
      isles.map((one) => inWorldOf(one, outlineOf(one))),
    ),
    isles.map((one) => isle(one, land, cuts === 0, level.handle)),
    node('players', {}, [component(RecaptureQYPlayerRoot), component(ByDepth), players, special]),
    cuts > 0 && [
      scissors(lines, () => movable),
      node('display', {}, [
        steady(),
        node('counter', {}, [
          atEdge('top', 206),
          pictureNode('plaque', counter(250, 60)),
          node('left', { y: 2 }, [label('', 32), count]),
        ]),
      ]),
    ],
    guide && guideHand(guide, rub ? () => !rub.finishAction : isUncut),
  ]);
}
