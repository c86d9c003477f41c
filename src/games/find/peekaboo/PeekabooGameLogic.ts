import { App } from '../../../core/app/App';
import { CountDown } from '../../../flow/rules/CountDown';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { PkbEventDef } from './PkbEventDef';

/** Runs the clock from the player's first move on; the seeker says how it ends. */
export class PeekabooGameLogic extends PlainGameLogic {
  canCountDown = false;
  private countDown!: CountDown;

  override onLoad(): void {
    super.onLoad();
    this.countDown = this.node.first(CountDown)!;
    this.listenTo(App.inst, PkbEventDef.StartCountDown, this.onStartCountDown);
  }

  onStartCountDown(): void {
    this.canCountDown = true;
  }
  override onUpdateFrameLoop(dt: number): void {
    if (this.canCountDown) this.countDown.onUpdate(dt);
  }
}
