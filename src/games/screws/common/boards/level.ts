/*
 * Builds the node tree of a screw board and turns the moves of its solution into taps. Holes are
 * made first, because screws are welded to the holes' bodies and plates hang on them by joints, so
 * both builders are handed the finished hole nodes. The position of a hole in the board's list is
 * its number throughout: the first ones carry screws, and locks, the breakable screw and moves
 * refer to the same numbers. What happens in play is left to the components attached here, which
 * share the hole list and the lifted screw through ScrewHistory and report falls and unlocking as
 * events.
 */
import keyIcon from '~icons/fluent-emoji-flat/key?raw';
import lockIcon from '~icons/fluent-emoji-flat/locked?raw';
import { tone, white } from '../../../../art/drawing/palette';
import { emoji } from '../../../../art/drawing/svg';
import { pointer } from '../../../../art/figures/drawn/pointer';
import { toast } from '../../../../art/panels/panels';
import { asBoard } from '../../../../art/scenery/behind';
import { wallpaper } from '../../../../art/scenery/wallpaper';
import { ownSound } from '../../../../art/sound/sounds';
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import {
  assign,
  BoxCollider,
  Component,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Point,
  pictureNode,
  sprite,
} from '../../../../engine';
import { pointInPolygon } from '../../../../engine/geometry';
import { RevoluteJoint, RigidBody, WeldJoint } from '../../../../engine/physics';
import { countDown } from '../../../../flow/rules/CountDown';
import { clickInput } from '../../../../kits/input/clickInput';
import type { Solution } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { atEdge } from '../../../../kits/screen/playArea';
import { sideboard } from '../../../../kits/screen/sideboard';
import { ring } from '../../../../kits/tips/solutionMarks';
import { peepingApprentice } from '../plates/apprentice';
import { badge, holePicture, screwHead, screwThread, wallPicture } from '../plates/art';
import { FallWatcher, plateNode } from '../plates/plateNode';
import { onPlate, platesOf, pointOf } from '../plates/plates';
import { readMove, type ScrewBoard, screwRadius, wall } from './board';
import { ColliderBox } from './ColliderBox';
import { FunnyScrewGameEvent } from './FunnyScrewGameEvent';
import { FunnyScrewGameLogic } from './FunnyScrewGameLogic';
import { HoleNode } from './HoleNode';
import { KeyNode } from './KeyNode';
import { ScrewHistory } from './ScrewHistory';
import { ScrewLevelTools } from './ScrewLevelTools';
import { ScrewNode } from './ScrewNode';

export const screwSounds = [ownSound('fall', 'xiaowan'), ownSound('key', 'kaiqicaowei'), 'break'];

/**
 * Drafted seats lie at least 92 apart, twice this radius, so the touch circles of two such
 * neighbours meet in one point at most. A larger value would let them overlap.
 */
const reach = 46;
/**
 * Y grows upwards, so this is 30 below the lower edge of the wall.
 */
export const underWall = wall.y - wall.height / 2 - 30;

/** Takes the touches in a circle, so that neighbours on a slant don't steal each other's. */
function round(piece: Node): Node {
  // The touch is measured in the piece's own coordinates, so the circle goes along when the piece
  // or a parent moves.
  piece.hitTest = (world) => Math.hypot(piece.toLocal(world).x, piece.toLocal(world).y) <= reach;
  return piece;
}

/** A lifted screw is taken by its head, too, wherever no hole lies under that. */
function byHead(screw: Node): Node {
  // Keeps the circle test that round() has set, so round() must have been applied before;
  // otherwise there is nothing to call here.
  const isOnHole = screw.hitTest!;
  screw.hitTest = (world) => {
    if (isOnHole(world)) return true;
    // Read at each touch and not when the screw is built, since the lifted screw changes during
    // play.
    const { holeList, funnyScrewGameLogic: logic } = ScrewHistory;
    // Holes go first: a touch on a hole beneath the raised head has to reach that hole, or the
    // screw could not be put there.
    if (logic.currSelectScrew?.node !== screw || holeList.some((hole) => hole.hitTest!(world))) return false;
    // This second circle is centred on the raised picture, 15 above the screw. A touch 60 above
    // the screw fails the first test, as 60 > 46, but passes here with 45.
    const { x, y } = screw.child('clickState')!.toLocal(world);
    return Math.hypot(x, y) <= reach;
  };
  return screw;
}

/**
 * The body is static, so it can carry the weld of a screw and the joints of plates without moving
 * itself.
 */
const holeNode = (place: Point, isWeld: boolean, isLock: boolean): Node =>
  round(
    node('hole', { ...place, size: [60, 60], group: 'hole' }, [
      sprite(holePicture()),
      component(RigidBody, { type: 'static' }),
      component(BoxCollider, { size: { width: 40, height: 40 } }),
      component(HoleNode, { isWeld, isLock }),
      isLock && pictureNode('lock', emoji('locked', lockIcon, 62), { y: 6 }),
    ]),
  );

/**
 * Each number is both the name of a part and its direction in radians. Six steps of one radian
 * nearly fill the circle of about 6.28, so the pieces fly apart almost evenly.
 */
const splinters = [0, 1, 2, 3, 4, 5];
const breaking = (): FigureData => ({
  name: 'screws breaking',
  width: 70,
  height: 70,
  parts: splinters.map((i) => ({
    name: `${i}`,
    picture: screwHead('orange', 3),
    x: 0,
    y: 0,
    pivotX: 0.5,
    pivotY: 0.5,
  })),
  names: ['step_1'],
  motion: () => ({
    seconds: 0.25,
    // The pose depends on t alone. At t = 0 the pieces are 15 from the centre at half size; at t =
    // 1 they are 105 away and have shrunk to nothing.
    pose(t, part) {
      const scale = 0.5 * (1 - t);
      for (const i of splinters)
        assign(part(`${i}`), {
          x: (15 + 90 * t) * Math.cos(i),
          y: (15 + 90 * t) * Math.sin(i),
          scaleX: scale,
          scaleY: scale,
        });
    },
  }),
});

function screwNode(hole: Node, isLock: boolean, isCanBreak: boolean): Node {
  // Three stages of damage, the first of which is shown from the start. An ordinary screw gets an
  // empty list and so falls back to the plain head below.
  const cracking = isCanBreak ? [1, 2, 3].map((cracked) => screwHead('orange', cracked)) : [];
  const head = cracking[0] ?? screwHead();
  // One and the same component is handed to ScrewNode and placed in the hidden "break" node, so
  // what ScrewNode does with it shows there.
  const screwSpine = isCanBreak ? component(Figure, { data: breaking() }) : undefined;
  // Screw and hole start at the same place and are welded centre to centre, so the weld has no
  // distance to pull together.
  const origin = { x: 0, y: 0 };
  const screw = round(
    node('screw', { x: hole.x, y: hole.y, group: 'screw' }, [
      component(RigidBody, { type: 'static', reportsContacts: true }),
      component(WeldJoint, { other: hole.get(RigidBody), anchor: origin, otherAnchor: origin }),
      component(ScrewNode, { circleColliderRadius: screwRadius, isLock, isCanBreak, cracking, screwSpine }),
      pictureNode('initialState', head),
      node('clickState', { y: 15, active: false }, [
        node('shaft', {}, [
          pictureNode('thread', screwThread(), { anchor: [0.5, 1], scaleY: 0 }),
          pictureNode('head', head),
        ]),
      ]),
      screwSpine && node('break', { active: false }, [screwSpine]),
    ]),
  );
  return byHead(screw);
}

/** The padlock on a screw goes also when a video has opened it before the key. */
class Padlock extends Component {
  override onLoad(): void {
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.Unlock, () => {
      this.node.opacity = 0;
    });
  }
}

/**
 * Passes the fallen plate on as an event, so the plate needs no reference to whoever acts on it.
 */
const reportDrop = (dropNode: Node) =>
  void QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.DropNode, { dropNode });

function boardNodes({ picture, screws }: ScrewBoard, holes: Node[]): Node[] {
  return platesOf(picture).map((plate, i) => {
    // Only the leading holes hold screws at the start. A later hole may lie behind the plate too,
    // but it is empty and must not pin it.
    const pins = holes.slice(0, screws).filter((hole) => pointInPolygon(hole, plate.outline));
    // The names run from n1 to n8 and then repeat: the ninth plate, with i = 8, is n1 again. Each
    // pin adds a joint to the hole's body and a marker at the same spot on the plate.
    return plateNode(plate, pins, `n${(i % 8) + 1}`, [
      component(ColliderBox),
      component(FallWatcher, { onGone: reportDrop }),
      pins.map((hole) => [
        component(RevoluteJoint, { other: hole.get(RigidBody), anchor: onPlate(plate, hole) }),
        node('marker', onPlate(plate, hole)),
      ]),
    ]);
  });
}

const hint = (text: string) => label(text, 32, { color: white, cut: tone.cocoa.deep });

export function screwLevel(board: ScrewBoard, number: number, { isStage = false, teaches = false } = {}): Node {
  // A board with a key must name its locked screw too, because the padlock is placed on that
  // screw's hole.
  const { screws, lockedHole, lockedScrew, key, breakable } = board;
  const holes = board.holes.map((hole, i) => holeNode(pointOf(hole), i < screws, i === lockedHole));
  // The first entry of a solution has to be a move, not a wait. Its holes get one hand each, with
  // only the first showing at the start; the hands stand outside the level node, hence the added
  // wall.y.
  const hands = teaches ? readMove(board.solution[0] as string) : [];
  return node(teaches ? 'level1' : 'screwLevel', {}, [
    component(FunnyScrewGameLogic, { isStage, screwMoveTime: 0.12, winDeltaTime: 0.3 }),
    component(ScrewLevelTools, { fixScrew: true, fixHole: true, fixItem: true }),
    !isStage && [backdrop((width, height) => wallpaper(number, width, height)), sideboard(number, underWall)],
    peepingApprentice(number, { x: -250, y: wall.y + wall.height / 2 - 4 }),
    node('levelNode', { y: wall.y }, [
      pictureNode('wall', asBoard(wallPicture(wall.width, wall.height, 112))),
      node('holes', {}, holes),
      node('colliderNodeParent', {}, boardNodes(board, holes)),
      node(
        'screws',
        {},
        holes.slice(0, screws).map((hole, i) => screwNode(hole, i === lockedScrew, i === breakable)),
      ),
      key && [
        pictureNode('suo', badge(), pointOf(board.holes[lockedScrew!]), [
          component(Padlock),
          pictureNode('sign', emoji('locked', lockIcon, 58)),
        ]),
        pictureNode('key', badge(), { ...pointOf(key), group: 'key' }, [
          pictureNode('sign', emoji('key', keyIcon, 60)),
          component(BoxCollider, { size: { width: 60, height: 60 } }),
          component(KeyNode),
        ]),
      ],
      // A stage has no plaque that could say it; plates that come down here must not hide it.
      isStage && breakable !== undefined && node('note', { y: -408 }, [hint('有裂纹的螺丝，连点6下会碎')]),
    ]),
    // On short screens it lies on the wall's rim, just below the lowest keys.
    isStage &&
      key &&
      pictureNode('keyNote', toast(470, 44), {}, [
        atEdge('bottom', 170),
        node('text', {}, [label('掉下的板子碰到钥匙，锁就开', 32, { color: white })]),
      ]),
    node('clock', {}, [atEdge('top', isStage ? 206 : 214), countDown(board.seconds)]),
    hands.map((hole, i) =>
      node(`HandTip${i + 1}`, { x: holes[hole].x, y: holes[hole].y + wall.y, active: i === 0 }, [
        ring([0, 0], 50),
        node('hand', {}, [component(Figure, { data: pointer, auto: 'tap' })]),
      ]),
    ),
    clickInput(),
  ]);
}

/** The taps of a move, and the time until the input is open again. */
export function screwWords(word: string): Solution {
  // Holes are looked up in ScrewHistory, so the level must have been set up before this is called,
  // with the list in the order of the board. Their positions count from the wall's centre, and
  // wall.y makes them positions in the level.
  const taps = readMove(word).map((i) => {
    const { x, y } = ScrewHistory.holeList[i];
    return { tap: [x, y + wall.y] as const };
  });
  // A move such as "2>5" becomes two taps, on the screw and on its goal. A single number such as
  // "0!" means breaking, which takes six taps on one spot. The wait of 0.4 outlasts the screw's
  // move time of 0.12.
  return taps.length > 1 ? [...taps, { wait: 0.4 }] : [{ ...taps[0], times: 6 }, { wait: 0.4 }];
}
