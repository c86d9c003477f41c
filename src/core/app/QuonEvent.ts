import { Event } from './Event';
import { EventDispatcher } from './EventDispatcher';

export class QuonEvent<D = unknown> extends Event<D> {}

/** The bus of coins, the record, play times and the screw games; it shares nothing with the application's own. */
export const QuonEventDispatcher = new EventDispatcher(QuonEvent);

/** Events of this bus that are not named elsewhere. */
export const QuonEventDef = {
  coinChange: 'coinChange',
  /** Another page of the game has changed the player's record. */
  recordChange: 'recordChange',
} as const;
