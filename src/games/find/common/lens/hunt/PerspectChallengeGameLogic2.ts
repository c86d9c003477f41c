import type { Keep } from '../../../../../engine';
import { PerspectChallengeGameLogic } from './PerspectChallengeGameLogic';

/** The hidden layer also holds things that nobody looks for. */
export class PerspectChallengeGameLogic2 extends PerspectChallengeGameLogic {
  /** Targets to find. */
  tNum = 3;
  protected override readonly keep: Keep = 'place';

  protected override countTargets(): number {
    return this.tNum;
  }
}
