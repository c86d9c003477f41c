import { App } from '../../../core/app/App';
import { Component, instantiate, Label, type Prefab, stand, tween } from '../../../engine';
import { CatchCowCowRoot } from './CatchCowCowRoot';
import { CatchCowEventDef } from './CatchCowEventDef';
import { CatchCowHand } from './CatchCowHand';

/** Lets a mark float off after every throw that missed; it tells how to do better. */
export class CatchCowMissRoot extends Component {
  missPrefab!: Prefab;
  upDis = 100;
  upTime = 0.5;
  horizonDis = 100;
  delayTime = 0.1;
  /** So long it stands where no other throw comes meanwhile. */
  readTime = 0;

  override onLoad(): void {
    this.listenTo(App.inst, CatchCowEventDef.CatchCowShowMiss, this.onCatchCowShowMiss);
  }

  onCatchCowShowMiss(): void {
    const field = this.node.parent!;
    const loop = field.first(CatchCowHand)!.polygons.node;
    const mark = instantiate(this.missPrefab);
    mark.first(Label)!.text = field.first(CatchCowCowRoot)!.lead(loop) > 0 ? '扔晚了' : '扔早了';
    this.node.add(mark);
    tween(mark)
      .then(stand(this.delayTime, this.readTime))
      .to(this.upTime, { x: this.horizonDis, y: this.upDis, opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }
}
