import { Figure, tween } from '../../../engine';
import type { Outcome } from '../../../flow/rules/LevelOutcome';
import { BBCup } from './BBCup';
import { BurnBrainGameLogicBase } from './BurnBrainGameLogicBase';

/** Judges a cup puzzle after its last round: all cups have to stand upside down. */
export class BBGameLogic2 extends BurnBrainGameLogicBase {
  override finish(): void {
    super.finish({ win: this.node.all(BBCup).every((cup) => cup.isTurn) });
  }

  protected override ended(outcome: Outcome): void {
    super.ended(outcome);
    this.node.first(Figure)?.play(outcome.win ? 'shengli' : 'shibai', true);
    // The cups that still stand upright shake once the others are down.
    for (const { node, isTurn } of this.node.all(BBCup))
      if (!isTurn) tween(node).delay(0.8).by(0.05, { x: -8 }).by(0.1, { x: 16 }).by(0.05, { x: -8 }).start();
  }
}
