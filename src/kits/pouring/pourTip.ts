/*
 * Turns a level's solution into the pieces and steps of a moving tip. The pours are first worked
 * out on slot arrays, which gives the list of states that each cup passes through; then each state
 * gets a piece of its own, and each step hides the current piece of both cups and shows their next
 * one.
 */
import { component, type Node } from '../../engine';
import type { Solution } from '../replay/solution';
import { spotOf } from '../replay/spotOf';
import { readMove } from '../stackSort/model';
import { movingTip } from '../tips/movingTip';
import { contentNode } from './cupNode';
import { type CupSlots, checkPour, filled, poured, topOf } from './cups';
import { LayerSigns } from './LayerSigns';
import { PourCup } from './PourCup';
import { PourCupMgr } from './PourCupMgr';
import { Water } from './Water';

/** What would be seen in a cup that held this. */
function contentOf(cup: PourCup, slots: CupSlots): Node {
  const { node, outline } = cup.water;
  const made = component(Water, { outline });
  made.initInfos(cup.layersOf(slots));
  const content = contentNode(made, node.width, node.height);
  content.first(LayerSigns)!.update();
  return content;
}

/** The pours one after the other, each with the cups as those before have left them. */
export function pourTip(level: Node, solution: Solution): Node {
  const cups = level.first(PourCupMgr)!.node.children.flatMap((child) => child.get(PourCup) ?? []);
  /** What each cup holds in turn. */
  const contents = cups.map((cup): CupSlots[] => [JSON.parse(cup.cupInfo)]);
  const pours = solution.flatMap((move) => {
    if (typeof move !== 'string') return [];
    const pair = readMove(move);
    // Both states are read before either list grows, since amount and colour depend on the cups as
    // they were: [0, 5, 5, 1] into [0, 0, 5, 2] moves 2 and leaves [0, 0, 0, 1] and [5, 5, 5, 2].
    const [from, to] = pair.map((cup) => contents[cup].at(-1)!);
    const { pourNum } = checkPour(from, to);
    contents[pair[0]].push(poured(from, pourNum));
    contents[pair[1]].push(filled(to, topOf(from).topColorId, pourNum));
    return [pair];
  });
  const pieces: Node[] = [];
  /** The piece that shows each cup's content now. */
  const shown = cups.map((cup, i) => {
    // `push` returns the new length, so one less is the index of this cup's first piece. The later
    // states must follow directly behind it, since the steps find them by counting up.
    const first = pieces.push(cup.water.node.parent!) - 1;
    pieces.push(...contents[i].slice(1).map((slots) => contentOf(cup, slots)));
    return first;
  });
  // Building a step moves `shown` on, so the pours have to be mapped in their order: a cup whose
  // first piece is 4 goes from 4 to 5 in its first pour and from 5 to 6 in its next.
  const steps = pours.map((pair) => ({
    ways: [pair.map((cup) => spotOf(cups[cup].node))],
    taps: 2,
    isTapped: true,
    settles: pair.flatMap((cup) => [
      { piece: shown[cup], to: { opacity: 0 } },
      { piece: ++shown[cup], to: { opacity: 255 } },
    ]),
  }));
  return movingTip(level, pieces, steps);
}
