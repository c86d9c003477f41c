import type { Node } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { GearRescueGameLogic } from './GearRescueGameLogic';
import { GRGearNode } from './GRGearNode';
import { stone, waitingPlace } from './things';

const spotOf = ({ x, y }: Node): Spot => [x, y];

/** The finger rests at the end, since a connector lags behind it. */
const carry = (piece: Node, to: Spot): Solution => [{ drag: [spotOf(piece), to, to], for: 1.6 }];

/**
 * "hook 0 1": the hook of rope 0 to stone 1. "join 0 1": into the ring of rope 1. "wait 0 1": until the magnet of gear 0
 * has passed the side of stone 1. "nut 2 0 1": the nut of rope 2 to that side of that gear.
 */
export function gearWords(move: string): Solution {
  const [verb, ...rest] = move.split(' ');
  const [a, b, c] = rest.map(Number);
  const nth = (name: string, i: number) =>
    GearRescueGameLogic.inst.node.children.filter((child) => child.name === name)[i];
  const end = (rope: number, name: string) => nth('rope', rope).child(name)!;
  if (verb === 'hook') return carry(end(a, 'hook'), [nth('stone', b).x, stone.y + 32]);
  if (verb === 'join') return carry(end(a, 'hook'), spotOf(end(b, 'ring')));
  if (verb === 'nut') return carry(end(a, 'nut'), waitingPlace(spotOf(nth('gear', b)), nth('stone', c).x));
  const gear = nth('gear', a);
  const beyond = angleOf({ x: nth('stone', b).x - gear.x, y: stone.y - gear.y }) + 90 - 30;
  return [{ wait: ((((gear.angle - beyond) % 360) + 360) % 360) / gear.get(GRGearNode)!.angleNum }];
}
