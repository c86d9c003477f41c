import { App } from '../../../../core/app/App';
import { Actor } from '../../../../kits/actors/Actor';
import { URREventDef } from './URREventDef';

/** Stands by, and is glad or put out when the last rope is off. */
export class Bystander extends Actor {
  atEscape = 'shengli';

  onLoad(): void {
    super.onLoad();
    App.inst.on(URREventDef.PlayPlayerAni, this.react, this);
  }
  onDisable(): void {
    super.onDisable();
    App.inst.off(URREventDef.PlayPlayerAni, this.react, this);
  }

  private react(): void {
    this.play(this.atEscape);
  }
}
