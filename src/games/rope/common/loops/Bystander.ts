import { App } from '../../../../core/app/App';
import { Actor } from '../../../../kits/actors/Actor';
import { URREventDef } from './URREventDef';

/** Stands by, and is glad or put out when the last rope is off. */
export class Bystander extends Actor {
  atEscape = 'shengli';

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, URREventDef.PlayPlayerAni, this.react);
  }

  private react(): void {
    this.play(this.atEscape);
  }
}
