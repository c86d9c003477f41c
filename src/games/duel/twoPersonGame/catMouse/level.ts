/*
 * Builds the node tree of one level from its data and gives the game logic the same piece and
 * marker nodes that stand in that tree. Places come as board coordinates and pass through
 * stretched before nodes are put on them. The markers are children of posNode in the order of the
 * places, so a child's index is its place number; catMouseWords and the tip look places up that
 * way.
 */
import { assign, component, type Node, node, pictureNode } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { linksOf } from '../../../../kits/graphs/links';
import type { Solution } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { lastStep } from '../../common/turns/lastStep';
import { figureNode, handNode, seats, touchInput } from '../../common/turns/look';
import { NjqAiHandLogic, NjqPlayerHandLogic } from '../hands';
import { TwoPersonGameEvent } from '../TwoPersonGameEvent';
import { type Cast, casts, chosenRing, marker, type Ways } from './art';
import { hunterLinks } from './chase';
import { CatNodeLogic, MouseNodeLogic, standsAbove } from './pieces';
import { RugLayout, stretched } from './RugLayout';
import { TwoPersonGameGameLogic } from './TwoPersonGameGameLogic';

export interface CatMouseLevel extends Ways {
  cast: Cast;
  /**
   * Starting places. Their order becomes that of catNodeArr, by which catMouseTip numbers the
   * pieces.
   */
  cats: readonly number[];
  mouse: number;
  /** For each place where the mouse may go, what it likes best first. */
  mouseWays: readonly (readonly number[])[];
  /** The place of the cat that a hand shows. */
  teach?: number;
}

/**
 * A walk divides its distance by this: 500 units give the tween a duration of 0.25.
 */
const speed = 2000;
/**
 * The pieces take their ways as text and parse them in onLoad: [[1,2],[0]] becomes "[1,2]" and
 * "[0]".
 */
const texts = (ways: readonly (readonly number[])[]) => ways.map((list) => JSON.stringify(list));

/**
 * The number picks floor and rug colour: 7 with the police cast gives seed 3, so snow, and cloth 2
 * % 2 = 0, orange.
 */
export function catMouseLevel(level: CatMouseLevel, number: number): Node {
  const { teach } = level;
  const places = level.places.map(stretched);
  const { hunter, runner, WName, DName, floor, cloths } = casts[level.cast];
  const standing = (place: number) => ({ x: places[place][0], y: places[place][1] + standsAbove });
  // The piece's node is 50 above its place, so an offset of -72 sets the figure's origin 22 below
  // the place.
  const body = { y: -standsAbove - 22, scale: 0.92 };
  // Hunters may use links and planks. Tunnels and exits are left out here; the mouse gets its own
  // lists from mouseWays.
  const map = texts(linksOf(places.length, hunterLinks(level)));
  // The touch area reaches 110 below the piece's middle, which is 60 below its place, and 75 above
  // the middle.
  const catNodeArr = level.cats.map((currPos) =>
    // Down to the lower rim of its place: a touch there means the piece. Wider, it would reach the places above.
    node('cat', { ...standing(currPos), size: [132, 185], anchor: [0.5, 110 / 185] }, [
      component(CatNodeLogic, { currPos, map, catMoveSpeed: speed }),
      figureNode('figure', hunter, body),
      pictureNode('ring', chosenRing(), { y: -standsAbove, active: false, zIndex: -1 }),
    ]),
  );
  const mouseNode = node('mouse', standing(level.mouse), [
    component(MouseNodeLogic, { currPos: level.mouse, map: texts(level.mouseWays), mouseMoveSpeed: speed }),
    figureNode('figure', runner, body),
  ]);
  const posNode = node(
    'posNode',
    {},
    places.map(([x, y], i) =>
      node(`${i}`, { x, y, size: [150, 120] }, [pictureNode('circle', marker(), { active: false })]),
    ),
  );
  const endInfo = level.exits.map(([lastPos, endPos]) => ({ lastPos, endPos }));
  // Compared with undefined because 0 is a place too. Without a place to teach, hint is false, and
  // so is isTeacher.
  const hint =
    teach !== undefined &&
    guideHand(() => {
      // Points 20 above the place, which is 30 below the middle of the piece.
      const [x, y] = stretched(level.places[teach]);
      return [[x, y + standsAbove - 30]];
    });
  return node('catMouse', {}, [
    component(TwoPersonGameGameLogic, {
      catNodeArr,
      mouseNode,
      posNode,
      endInfo,
      WName,
      DName,
      isTeacher: Boolean(hint),
    }),
    backdrop(floor(number % 4)),
    component(RugLayout, {
      board: level,
      boardName: `${number}`,
      colour: cloths[Math.floor(number / 3) % cloths.length],
    }),
    node('rug'),
    lastStep(),
    posNode,
    catNodeArr,
    mouseNode,
    seats([hunter, runner], { verdicts: { player: `${DName}无路可走了`, ai: `${DName}从出口跑了` } }),
    handNode('PlayerHand', 'player', [component(NjqPlayerHandLogic, { handMoveSpeed: speed })]),
    handNode('AiHand', 'ai', [component(NjqAiHandLogic, { handMoveSpeed: speed })]),
    // Over a piece that is being carried, too.
    assign(touchInput(), { zIndex: 21 }),
    hint && assign(hint, { name: 'HandTip', zIndex: 30 }),
  ]);
}

/** "3>5" takes the cat on one place to another and waits for the mouse. */
export function catMouseWords(move: string): Solution {
  // Needs the level to be loaded, as the nodes are read from it. For "3>5" the first tap lands 50
  // above place 3, on the cat's middle, and the second on place 5 itself.
  const { children } = LevelRoot.inst.levelNode!.get(TwoPersonGameGameLogic)!.posNode;
  const [from, to] = move.split('>').map((place) => children[Number(place)]);
  return [{ tap: [from.x, from.y + standsAbove] }, { tap: [to.x, to.y] }, { wait: TwoPersonGameEvent.MoveMouseOver }];
}
