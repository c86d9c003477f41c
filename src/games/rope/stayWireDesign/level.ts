/*
 * Builds the nodes of one wire level from its record, with scenery chosen by the level's number.
 * Slots, pins and answers share one numbering: slot i is named i, and since the sign's corners
 * come first, the answer is simply 0 to n-1. The pins, slots and wire are handed to the game
 * logic, which redraws the wire as pins move and shows the lit sign at the end. The tip uses the
 * same numbering to put each pin on its solved slot.
 */
import { tone, white } from '../../../art/drawing/palette';
import { artist, bear, cat, cook, fox, girl, panda } from '../../../art/figures/cast';
import { asBoard } from '../../../art/scenery/behind';
import { landscape } from '../../../art/scenery/beyond';
import { ball } from '../../../art/things/signs';
import { assign, component, Figure, Graphics, type Node, node, pictureNode } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { clickInput } from '../../../kits/input/clickInput';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { solvedTip } from '../../../kits/tips/tipPicture';
import { boardPicture, chalkPicture, garlandPicture, litPicture, slotPicture, wishPicture } from './art';
import { LightUp } from './LightUp';
import { drawWire, StayWireDesignGameLogic } from './StayWireDesignGameLogic';
import { SWDMoveNode } from './SWDMoveNode';
import { boardY, placeOf, type SignName, signs } from './signs';

export interface WireLevel {
  sign: SignName;
  /** On the lattice: the sign's corners in their order, then the spare ones. */
  slots: readonly Spot[];
  /** The slot of each pin at the start, and at the end of the shortest way. */
  pins: readonly number[];
  solved: readonly number[];
  /** The figure is also chalked on the board. */
  chalk?: boolean;
  /**
   * Places in the level's space, not on the lattice; the maker gives them to level 88001 only.
   */
  guide?: readonly Spot[];
}

const stalls = [
  ['street', 'berry'],
  ['park', 'orange'],
  ['night', 'teal'],
  ['shop', 'sky'],
  ['canyon', 'grape'],
] as const;
const customers = [panda, girl, fox, cook, cat, artist, bear];

function pointOf(spot: Spot) {
  const [x, y] = placeOf(spot);
  return { x, y };
}

export function wireLevel({ sign, slots, pins, chalk, guide }: WireLevel, number: number): Node {
  // 88001 takes the street with a berry frame, and 88006 starts over. Customers go round by seven,
  // so the same pair of stall and customer returns after 35 levels.
  const [place, frame] = stalls[(number - 88001) % stalls.length];
  const colour = tone[signs[sign][1]];
  const finger = new FirstFinger();
  const size = [108, 108] as const;
  // The logic reads a slot's number back from its name, so the names must be these indices.
  const RootNode = node(
    'RootNode',
    {},
    slots.map((spot, i) => node(`${i}`, { ...pointOf(spot), size }, [pictureNode('slot', slotPicture)])),
  );
  // The order of the children is the order of the wire. Each posIndex must match the slot under
  // the pin, because the logic works out from it which slots are taken.
  const moveNodes = node(
    'moveNodes',
    {},
    pins.map((posIndex, i) =>
      node('pin', { ...pointOf(slots[posIndex]), size }, [
        component(SWDMoveNode, { posIndex, finger }),
        pictureNode('head', ball(i, 78)),
      ]),
    ),
  );
  // The coloured outer layer; the thinner white core hangs below the same node, so drawWire finds
  // and draws both.
  const graphics = component(Graphics, { lineWidth: 19, strokeColor: colour.hi });
  // One Actor serves the customer's node and LightUp, which plays the cheer on it.
  const customer = component(Actor, { idle: 'qidai' });
  // Four pins give [0,1,2,3] and, reversed, [3,2,1,0]. The logic tries each starting place itself,
  // so two lists cover all rounds. Spare slots have numbers from n on and are in neither.
  const answer = pins.map((_, i) => i);
  const answerConfig = [answer, answer.toReversed()].map((round) => JSON.stringify(round));
  // Later children lie over earlier ones, so the wire crosses the lit sign and the pins stay on
  // top.
  return node('stayWireDesign', {}, [
    component(StayWireDesignGameLogic, { graphics, moveNodes, RootNode, answerConfig, winDelay: 1.2 }),
    backdrop(landscape(place, number % 3)),
    pictureNode('garland', garlandPicture, { y: 590 }),
    node('customer', { x: -190, y: boardY + 345, scale: 1.9 }, [
      component(Figure, { data: customers[number % customers.length] }),
      customer,
    ]),
    pictureNode('board', asBoard(boardPicture(frame)), { y: boardY }),
    pictureNode('wish', wishPicture(sign, slots), { x: 135, y: 346 }),
    chalk && pictureNode('chalk', chalkPicture(sign), { y: boardY }),
    RootNode,
    // Over the slots: a spare one would be a hole in the sign.
    pictureNode('lit', litPicture(sign), { y: boardY, opacity: 0 }, [component(LightUp, { customer })]),
    node('wire', {}, [graphics, node('core', {}, [component(Graphics, { lineWidth: 7, strokeColor: white })])]),
    moveNodes,
    clickInput('inputNode'),
    guide && guideHand(guide),
  ]);
}

/** Shows which pin goes where. */
export const wireTip = (level: Node, { slots, solved }: WireLevel) =>
  solvedTip(level, (copyOf) => {
    const pins = level.child('moveNodes')!.children.map((pin, i) => assign(copyOf(pin), pointOf(slots[solved[i]])));
    drawWire(copyOf(level.child('wire')!), pins);
  });
