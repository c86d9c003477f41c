import { heldToPlay, isOnKey, isPressedInTurn } from './keys';
import type { Node } from './node';
import { runtime } from './runtime';
import { roll } from './units';

/** How far a point is from the screen's nearer side and from its bottom. */
export interface Edges {
  side: number;
  bottom: number;
}
/** Where and when a finger came down. */
export interface Landing {
  step: number;
  side: number;
  /** A piece may be as large as the screen if it plays on while a finger lies still. */
  on: 'key' | 'piece' | 'ground';
  /** In a lower corner. */
  isLow: boolean;
  /** On a key that two thumbs press in turn. */
  isPressedInTurn: boolean;
  /** It came down in a lower corner while another finger was at work: the ball of a thumb that reaches far. */
  isBall: boolean;
}

/** So near to a side lies the thumb of the hand that holds the phone. In the wider strip lie things of the game, too. */
const [strip, widerStrip] = [40, 100];
/** What is wider is no piece or key, but ground. */
export const groundWidth = 400;
/** So near to a lower corner comes the ball of a thumb. */
const corner = 150;
const halfSecond = 30;
/** Milliseconds: two thumbs that take turns come down farther apart. */
const atOnce = 40;

export function landingOn(node: Node | undefined, { side, bottom }: Edges): Landing {
  const isPiece = node && (heldToPlay.has(node) || node.worldBox().width < groundWidth);
  const on = isOnKey(node) ? 'key' : isPiece ? 'piece' : 'ground';
  const isLow = Math.max(side, bottom) < corner;
  return { step: runtime.step, side, on, isLow, isPressedInTurn: isPressedInTurn(node), isBall: false };
}

/** Whether a finger has been down for half a second. */
export const hasLain = ({ step }: Landing): boolean => runtime.step - step >= halfSecond;

interface Lying {
  landing: Landing;
  strayed: number;
}
interface Press {
  from: number;
}

/** Whether a finger has come down at the same time, as the tip and the ball of one thumb do. */
export const isAtOnce = ({ from }: Press, time: number): boolean => time - from < atOnce;

/**
 * Whether a finger lies still on a key in a lower corner, while another one comes down elsewhere: the ball of a thumb that
 * has come before its tip, or a hand that rests.
 */
export const liesOnLowKey = ({ landing, strayed, press }: Lying & { press: Press }, time: number): boolean =>
  landing.on === 'key' && landing.isLow && strayed <= roll && (!landing.isPressedInTurn || isAtOnce(press, time));

/** Whether all that a finger does is to hold the phone. */
export function holdsPhone({ landing, strayed }: Lying): boolean {
  if (strayed > roll) return false;
  if (landing.isBall) return true;
  if (landing.on === 'key') return false;
  return landing.side < strip || (landing.side < widerStrip && landing.on === 'ground' && hasLain(landing));
}
