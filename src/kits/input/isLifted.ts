import type { TouchEvent } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';

/**
 * For pieces that go off when the finger is lifted, be it beside them: many swipe a piece the way it points. Nobody has
 * lifted a finger that a window, a call or the level's end has sent away.
 */
export const isLifted = ({ type, interrupted }: TouchEvent): boolean =>
  type === 'end' || (type === 'cancel' && !interrupted && !LevelOutcome.isDecided);
