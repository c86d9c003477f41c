import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, instantiate, Label, type Prefab, tween } from '../../../engine';

import { CatchCowEventDef, type Miss } from './CatchCowEventDef';

/** Lets a mark float off after every throw that missed; it tells how to do better. */
export class CatchCowMissRoot extends Component {
  missPrefab!: Prefab;
  upDis = 100;
  upTime = 0.5;
  horizonDis = 100;
  delayTime = 0.1;

  onLoad(): void {
    this.listenTo(App.inst, CatchCowEventDef.CatchCowShowMiss, ({ data: miss }: Event<Miss>) =>
      this.onCatchCowShowMiss(miss),
    );
  }

  onCatchCowShowMiss({ isLate }: Miss): void {
    const mark = instantiate(this.missPrefab);
    mark.first(Label)!.text = isLate ? '扔晚了' : '扔早了';
    this.node.add(mark);
    tween(mark)
      .delay(this.delayTime)
      .to(this.upTime, { x: this.horizonDis, y: this.upDis, opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }
}
