import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Figure, type Node, type TouchEvent, tween } from '../../../engine';
import { CountDown } from '../../../flow/rules/CountDown';
import type { Outcome } from '../../../flow/rules/LevelOutcome';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { ResponseCCarMgr } from './ResponseCCarMgr';
import { ResponseCEventDef } from './ResponseCEventDef';
import { ResponseCPipeGroup } from './ResponseCPipeGroup';
import { ResponseCTip } from './ResponseCTip';

/** Cars are sent between moving pipes, against the clock. */
export class ResponseChallengeGameLogic extends PlainGameLogic {
  static inst: ResponseChallengeGameLogic;
  /** Covers the level until the start key is pressed. */
  blocker!: Node;
  /** Waits at the finish line. */
  marshal?: Figure;
  /** Shown once the pipes move. */
  guide?: Node;
  canCountDown = false;
  private countDown!: CountDown;

  override onLoad(): void {
    super.onLoad();
    ResponseChallengeGameLogic.inst = this;
    this.countDown = this.node.first(CountDown)!;
    const [cars, tip] = [this.node.first(ResponseCCarMgr)!, this.node.first(ResponseCTip)!];
    cars.isEnough = () => cars.underWay >= tip.remaining;
    this.countDown.mayStillWin = cars.isEnough;
    this.blocker.on('start', () => {}, this);
    this.listenTo(App.inst, ResponseCEventDef.CarCrossTerminal, this.onCarCrossTerminal);
  }

  /** The second that the clock shows. */
  get curTime(): number {
    return Math.ceil(this.countDown.timeCount);
  }

  onClickBtnStart({ currentTarget }: TouchEvent): void {
    if (this.canCountDown) return;
    PlaySoundMgr.playSound('喇叭');
    this.canCountDown = true;
    for (const group of this.node.all(ResponseCPipeGroup)) group.startPipes();
    this.blocker.active = false;
    // It keeps the touches on its place while it fades: a quick second tap would send the waiting car into the pipes.
    tween(currentTarget)
      .to(0.35, { opacity: 0 })
      .call(() => {
        currentTarget.active = false;
      })
      .start();
    if (this.guide) this.guide.active = true;
  }

  override onUpdateFrameLoop(dt: number): void {
    if (this.canCountDown) this.countDown.onUpdate(dt);
  }

  protected override ended({ win }: Outcome): void {
    this.marshal?.play(win ? 'shengli' : 'shibai', true);
  }

  private onCarCrossTerminal(): void {
    const { marshal } = this;
    PlaySoundMgr.playSound('dui');
    if (marshal?.playing() === 'daiji') marshal.play('wancheng').onEnd = () => marshal.play('daiji', true);
  }
}
