/*
 * Runs a round: it starts the clock, collects found clues as evidence and ends in a win or a loss.
 * Everything arrives as events on App: a move of the lens starts the time, a found clue fills the
 * next slot, and the end of the time loses the round. The flag isGameOver is set by whichever end
 * comes first and shuts out the other.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Label, type Node, tween } from '../../../engine';
import { CountDown } from '../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { Actor } from '../../../kits/actors/Actor';
import { BMDialog } from '../common/lens/BMDialog';
import { LensEvent } from '../common/lens/LensDef';
import type { FoundClue } from './MSFindNodeLogic';
import { MSMirroScannerLogic } from './MSMirroScannerLogic';

const totalNum = 8;

/** Eight clues against a clock that waits for the first move of the lens. */
export class MysterySolverGameLogic extends GameLogicBase {
  /** Holds the eight slots; the first child of each is for the clue's name. */
  endNode!: Node;

  currClickNum = 0;
  isStartCountDown = false;
  isGameOver = false;
  private dialog!: BMDialog;
  private countDown!: CountDown;
  private detective?: Actor;

  override onLoad(): void {
    super.onLoad();
    this.dialog = this.node.first(BMDialog)!;
    this.countDown = this.node.first(CountDown)!;
    const lens = this.node.first(MSMirroScannerLogic)!;
    // Clues already tapped but still being shown count as well: with six found and two opening, 6
    // + 2 reaches 8 and the round can still be won.
    this.countDown.mayStillWin = () => this.currClickNum + lens.opening.size >= totalNum;
    this.detective = this.node.child('detective')?.get(Actor);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.listenTo(App.inst, LensEvent.FindFlaw, this.onFindFlaw);
    this.listenTo(App.inst, LensEvent.scannerMove, this.onSannserMove);
  }

  /**
   * Repeated moves change nothing, and the clock does not stop again when the lens rests.
   */
  onSannserMove(): void {
    this.isStartCountDown = true;
  }
  override onUpdateFrameLoop(dt: number): void {
    if (this.isStartCountDown && !this.isGameOver) this.countDown.onUpdate(dt);
  }

  onFindFlaw({ data: { dialogIndex, moveNode, name } }: Event<FoundClue>): void {
    if (this.isGameOver) return;
    PlaySoundMgr.playSound('dui');
    this.dialog.showOnSaleDialog(dialogIndex);
    this.detective?.play('kaixin', 'sikao1');
    // Must come before the count goes up, as moveFun uses the count as the index of the free slot:
    // 0 for the first clue, 7 for the last.
    this.moveFun(moveNode, name);
    if (++this.currClickNum < totalNum) return;
    this.isGameOver = true;
    // With a winDelay of 2.1 the culprit appears after 0.7, when the last clue has finished its
    // flight of 0.3.
    this.scheduleOnce(() => this.unmask(), this.winDelay / 3);
    this.gameOver(true, this.winDelay);
  }
  moveFun(moveNode: Node, name: string): void {
    const slot = this.endNode.children[this.currClickNum];
    slot.children[0].get(Label)!.text = name;
    moveNode.moveTo(slot, 'place');
    moveNode.active = true;
    tween(moveNode).to(0.3, { x: 0, y: 0 }).start();
  }

  onCountDownTimeFinish(): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.detective?.play('shibai');
    this.dialog.showGameLoseDialog();
    this.gameOver(false, this.loseDelay);
  }

  private unmask(): void {
    this.detective?.play('shengli');
    this.dialog.showGameWinDialog();
    const culprit = this.node.child('culprit');
    // A scene without a culprit still gets its closing words.
    if (!culprit) return;
    culprit.active = true;
    tween(culprit).to(0.3, { scale: 1 }, ease.backOut).start();
  }
}
