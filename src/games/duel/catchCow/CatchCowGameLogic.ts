/*
 * Runs one round from the start key to the result. Once started, each frame drives the herd and
 * the clock, while every landed loop arrives as an app-wide event that carries its outline and two
 * callbacks. The outline is tested against the animals in the field; a hit raises the count and
 * hands the animal over to the pull, a miss answers the hand at once. The round ends when the
 * count is full or when the clock reports its end, whichever comes first.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure } from '../../../engine';
import { CountDown } from '../../../flow/rules/CountDown';
import { Gathering } from '../../../kits/actors/Gathering';
import { showCount } from '../common/counting/Tally';
import { announce } from '../common/turns/announce';
import { DuelLogic } from '../common/turns/DuelLogic';
import { CatchCowCowRoot } from './CatchCowCowRoot';
import { CatchCowEventDef, type Throw } from './CatchCowEventDef';
import { CatchCowHand } from './CatchCowHand';
import { CatchCowSoundMgr } from './CatchCowSoundMgr';
import { coveredShare, releasePoint } from './herd';

/** So many animals have to be caught before the time is up. */
export class CatchCowGameLogic extends DuelLogic {
  needCatchCowCount = 3;
  /** Stands before the count. */
  tipStr = '';
  /** The least share of an animal that the loop must cover. */
  difficult = 0.1;
  catchSound = '';
  catchCowCount = 0;
  isStart = false;
  private cowRoot!: CatchCowCowRoot;
  private hand!: CatchCowHand;
  private countDown!: CountDown;

  override onLoad(): void {
    super.onLoad();
    this.cowRoot = this.node.first(CatchCowCowRoot)!;
    this.hand = this.node.child('Hand')!.get(CatchCowHand)!;
    this.countDown = this.node.first(CountDown)!;
    // True only while the rope flies and a single catch is missing. With 3 wanted it holds at 2,
    // but not at 1, where even a hit would leave 2/3.
    this.countDown.mayStillWin = () => this.hand.isThrowing && this.catchCowCount === this.needCatchCowCount - 1;
    this.listenTo(App.inst, CatchCowEventDef.CatchCowCheckCatch, ({ data: loop }: Event<Throw>) =>
      this.onCatchCowCheckCatch(loop),
    );
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, () => this.onCountDownTimeFinish());
    this.updateTip();
  }

  onClickBtnStart(): void {
    PlaySoundMgr.playSound('click');
    this.isStart = true;
    this.node.child('btnStart')!.active = false;
    this.node.child('btnThrow')!.active = true;
    this.node.child('warmUp')!.active = false;
    this.hand.node.active = true;
  }

  override onUpdateFrameLoop(dt: number): void {
    // Neither waves nor clock advance before the start, so the first wait counts from the click.
    if (!this.isStart) return;
    this.cowRoot.onUpdate(dt);
    this.countDown.onUpdate(dt);
  }
  override onPauseGame(): void {
    super.onPauseGame();
    this.cowRoot.onPauseGame();
    this.hand.onPauseGame();
  }
  override onResumeGame(): void {
    super.onResumeGame();
    this.cowRoot.onResumeGame();
    this.hand.onResumeGame();
  }

  onCatchCowCheckCatch({ handPolygon, target, delayHide, suc, fail }: Throw): void {
    const { cows } = this.cowRoot;
    // `find` takes one animal at most, and the one that set off first if several are covered
    // enough. At 0.78 a share of 0.77 misses; at 0 even an untouched animal counts.
    const caught = cows.find(({ worldPolygon }) => coveredShare(handPolygon, worldPolygon) >= this.difficult);
    if (!caught) {
      fail(false);
      // The mark asks the herd for its lead, which cannot be worked out for an empty field.
      if (cows.length) announce(CatchCowEventDef.CatchCowShowMiss);
      return;
    }
    CatchCowSoundMgr.playCatchCowSound(this.catchSound);
    // Counted on landing, not after the pull, so a clock that runs out during the pull still finds
    // this catch.
    this.catchCowCount++;
    this.updateTip();
    const { look } = caught;
    caught.playBeCatch(target, delayHide, () => {
      suc(true);
      // `suc` starts a pull that lasts `delayHide` seconds, so the animal joins the pen as the
      // pull ends.
      this.scheduleOnce(() => this.node.first(Gathering)!.admit(look, this.node.toWorld(releasePoint)), delayHide);
    });
    this.checkGameSuc();
  }

  checkGameSuc(): void {
    if (this.catchCowCount >= this.needCatchCowCount) this.end(true, 2);
  }
  onCountDownTimeFinish(): void {
    this.end(this.catchCowCount >= this.needCatchCowCount, 1);
  }
  updateTip(): void {
    showCount(this.node.find('TipRoot/count')!, `${this.tipStr}${this.catchCowCount}/${this.needCatchCowCount}`);
  }

  private end(win: boolean, delay: number): void {
    // The last catch and the clock can both ask for the end; the first one decides.
    if (this.isGameOver) return;
    this.resultDelay = delay;
    this.onGameOver(win);
    this.node
      .child('rancher')!
      .get(Figure)!
      .play(win ? 'shengli' : 'shibai', true);
  }
}
