import { heldToPlay, isOnKey } from './keys';
import type { Node } from './node';
import { runtime } from './runtime';
import { roll } from './units';

/** How far a point is from the screen's nearer side and from its bottom. */
export interface Edges {
  side: number;
  bottom: number;
}
/** Where and when a finger came down. */
export interface Landing extends Edges {
  step: number;
  /** A piece may be as large as the screen if it plays on while a finger lies still. */
  on: 'key' | 'piece' | 'ground';
}

/** So near to a side lies the thumb of the hand that holds the phone. In the wider strip lie things of the game, too. */
const [strip, widerStrip] = [40, 100];
/** What is wider is no piece or key, but ground. */
export const groundWidth = 400;
/** The ball of a thumb that reaches far comes down so near to a lower corner. */
const corner = 150;
const halfSecond = 30;

export function landingOn(node: Node | undefined, edges: Edges): Landing {
  const isPiece = node && (heldToPlay.has(node) || node.worldBox().width < groundWidth);
  return { ...edges, step: runtime.step, on: isOnKey(node) ? 'key' : isPiece ? 'piece' : 'ground' };
}

/** Whether a finger has been down for half a second. */
export const hasLain = ({ step }: Landing): boolean => runtime.step - step >= halfSecond;

/** Whether all that a finger does is to hold the phone. */
export function holdsPhone({ landing, strayed }: { landing: Landing; strayed: number }): boolean {
  if (strayed > roll || landing.on === 'key') return false;
  return landing.side < strip || (landing.side < widerStrip && landing.on === 'ground' && hasLain(landing));
}

export const isInCorner = ({ side, bottom }: Edges): boolean => Math.max(side, bottom) < corner;
