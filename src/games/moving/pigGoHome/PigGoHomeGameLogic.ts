import type { Outcome } from '../../../flow/rules/LevelOutcome';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { PGHPig } from './PGHPig';

/** The level of the pigs and their pen. */
export class PigGoHomeGameLogic extends PlainGameLogic {
  protected override ended({ win }: Outcome): void {
    if (win) for (const pig of this.node.all(PGHPig)) pig.playAnimation('shengli', true);
  }
}
