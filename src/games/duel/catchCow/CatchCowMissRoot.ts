import { instantiate, type Prefab, tween } from '../../../engine';
import { DuelPiece } from '../common/turns/Ears';
import { CatchCowEventDef } from './CatchCowEventDef';

/** Lets a mark float off after every throw that missed. */
export class CatchCowMissRoot extends DuelPiece {
  missPrefab!: Prefab;
  upDis = 100;
  upTime = 0.5;
  horizonDis = 100;
  delayTime = 0.1;

  onLoad(): void {
    this.ears.on(CatchCowEventDef.CatchCowShowMiss, () => this.onCatchCowShowMiss());
  }

  onCatchCowShowMiss(): void {
    const mark = instantiate(this.missPrefab);
    this.node.add(mark);
    tween(mark)
      .delay(this.delayTime)
      .to(this.upTime, { x: this.horizonDis, y: this.upDis, opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }
}
