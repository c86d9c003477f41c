/*
 * Turns the data of one level into its scene. The position of a clue in the list ties everything
 * together: its target, marker, slot and spoken line are all made in that order. The room and its
 * things are drawn twice, once plainly and once in the colours of the light for the lens. When a
 * clue is found, its small copy leaves the target for the evidence, where the game logic moves it.
 */
import { lens } from '../../../art/figures/accessories/lens';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { fox } from '../../../art/figures/cast/fox';
import { mouse } from '../../../art/figures/cast/mouse';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { raccoon } from '../../../art/figures/cast/raccoon';
import { plaque } from '../../../art/panels/panels';
import { component, label, type Node, node, type Point, pictureNode } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { Actor } from '../../../kits/actors/Actor';
import { atEdge } from '../../../kits/screen/playArea';
import type { Light } from '../common/lens/art';
import { roomInLight, stillThings } from '../common/lens/inRooms';
import { dialogNode, glowing, lensGuide, lensParts, roleNode, targetNode, wantLens } from '../common/lens/nodes';
import { roomStart } from '../common/lens/roomPlaces';
import { roomNode } from '../common/scenes/pictures';
import type { Setting } from '../common/scenes/rooms';
import type { Placed } from '../common/scenes/things';
import { cluePicture, dust, marker, slotGround, spotlight, tape } from './art';
import { MSFindNodeLogic } from './MSFindNodeLogic';
import { MSMirroScannerLogic } from './MSMirroScannerLogic';
import { MysterySolverGameLogic } from './MysterySolverGameLogic';

/**
 * The keys are also the type Culprit, so an animal added here can be used in a level at once.
 */
const culprits = { mouse, rabbit, cat, bear, raccoon };
export type Culprit = keyof typeof culprits;

/**
 * The id chooses the picture, the name is written at the evidence slot, and the line is spoken
 * when the clue is found.
 */
export interface Clue extends Point {
  id: string;
  name: string;
  line: string;
  /** Both need a double tap. */
  how?: 'tiny' | 'dusty';
}

/**
 * There have to be eight clues: MysterySolverGameLogic wins at eight, and the row of slots is
 * centred for that number.
 */
export interface MysteryLevel extends Setting {
  title: string;
  opening: string;
  verdict: string;
  culprit: Culprit;
  time: number;
  things: readonly Placed[];
  clues: readonly Clue[];
  guide?: boolean;
}

const roomLight: Light = ['#B58CFF', '#2A1466'];
const thingLight: Light = ['#4A2A9C', '#9573E8'];
const detective = fox.with({ wears: [lens] });

/**
 * A plain clue needs no double tap. A tiny one sets isNeedClick only, and a dusty one sets
 * isClickToShow too, which hides its picture until the dust is gone.
 */
function clueNode(clue: Clue, index: number, sticker: Node): Node {
  const { id, name, how } = clue;
  const isClickToShow = how === 'dusty';
  const logic = component(MSFindNodeLogic, {
    dialogIndex: index,
    nameStr: name,
    isNeedClick: !!how,
    isClickToShow,
    sticker,
  });
  // The copy in moveNode waits unseen. Its picture is scaled by 0.41 and the node grows to 2 when
  // found, so it ends at 0.82 of 78, about 64, and fits into the slot.
  return targetNode(index, clue, logic, glowing(cluePicture(id)), [
    isClickToShow && pictureNode('dust', dust),
    node('moveNode', { active: false }, [pictureNode('clue', cluePicture(id), { scale: 0.41 })]),
  ]);
}

export function mysteryLevel(level: MysteryLevel): Node {
  const { opening, verdict, culprit, time, things, clues, guide } = level;
  const markers = clues.map(() => pictureNode('marker', marker, { active: false }));
  const { props, pieces } = lensParts(
    { start: roomStart, rim: 'grape', handle: 'cocoa' },
    [roomInLight(level, roomLight), stillThings(things, thingLight)],
    clues.map((clue, i) => clueNode(clue, i, markers[i])),
  );
  // Slots are 84 apart with 3.5 as the middle index, so eight of them run from -294 to 294 with
  // gaps of 6. The name node must stay the first child, because moveFun writes to the label of
  // children[0].
  const slots = clues.map((_, i) =>
    pictureNode('slot', slotGround, { x: (i - 3.5) * 84, y: 14 }, [node('name', { y: -55 }, [label('', 26)])]),
  );
  // The game logic picks slots by their index among the children, so another child node put before
  // them would shift all the evidence.
  const endNode = pictureNode('evidence', plaque(702, 128, 28), {}, [atEdge('top', 232), slots]);
  const clock = countDown(time);
  // The clue lines keep the order of the clues, since each clue asks for its line by dialogIndex.
  const lines = {
    beforeSaleContent: opening,
    onSaleContent: clues.map(({ line }) => line),
    gameWinContent: verdict,
    gameLoseContent: '时间到了，让它给溜了……',
  };
  const shown = stillThings(things);
  // Two things go by endNode here: the node inside MirroScanner holds the markers, while the
  // constant is the evidence plaque. The culprit starts inactive at scale 0, and unmask lets it
  // grow to 1.
  const made = node('mystery', {}, [
    component(MysterySolverGameLogic, { endNode, winDelay: 2.1, loseDelay: 1 }),
    roomNode(level),
    shown,
    pictureNode('tape', tape, { y: -560, angle: 2 }),
    node('MirroScanner', {}, [component(MSMirroScannerLogic, props), node('endNode', {}, markers), pieces]),
    endNode,
    node('clock', {}, [atEdge('top', 330), clock]),
    roleNode('detective', detective, { x: -178, y: -660, scale: 1.05 }),
    dialogNode({ x: -92, y: -662 }, lines, 262, 26),
    pictureNode('culprit', spotlight, { active: false, scale: 0 }, [
      roleNode('role', culprits[culprit], { y: -140, scale: 2 }, component(Actor, { idle: 'jinzhang' })),
    ]),
    guide && lensGuide(roomStart, clues[0]),
  ]);
  wantLens(made, shown.children);
  return made;
}
