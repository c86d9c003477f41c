/*
 * Counts the picked cups and the remaining rounds. Cups change curSelectedCup; reaching
 * needSelectedCups closes the board, starts the turn and uses up a round, and the last round ends
 * the game. Taps on the board are remembered so that one caught by the blocker can be told apart
 * from the tail of a double tap.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Label, type TouchEvent } from '../../../engine';
import { BlockInput } from '../../../flow/levels/BlockInput';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { BBEventDef } from './BBDef';

/** The rounds of a cup puzzle. */
export class BBGameData2 extends Component {
  static inst: BBGameData2;
  totalRounds = 3;
  needSelectedCups = 3;
  rotateTime = 0.5;
  downTime = 0.5;
  selectedUp = 20;
  private roundsLeft = 0;
  private selected = 0;
  /** The second half of a double tap on the last cup is not told to wait. */
  private readonly taps = new OneTap();

  override onLoad(): void {
    BBGameData2.inst = this;
    this.node.on('start', (event) => this.taps.tap(event), this);
    this.listenTo(BlockInput.node, 'start', this.onEarlyTap);
    this.roundsLeft = this.totalRounds;
    const rule = this.node.child('tip2')!.get(Label)!;
    // Replaces the first "cup" and the first "round" in the label, so its text must hold these
    // words as placeholders.
    rule.text = rule.text.replace('cup', `${this.needSelectedCups}`).replace('round', `${this.totalRounds}`);
    this.setRoundTip();
  }

  private onEarlyTap(event: TouchEvent): void {
    if (this.taps.tap(event)) return;
    // Each try that follows is answered, too.
    this.taps.forget();
    notYet(event.location);
  }

  get curSelectedCup(): number {
    return this.selected;
  }
  set curSelectedCup(count: number) {
    this.selected = count;
    if (count < this.needSelectedCups) return;
    BlockInput.show();
    // Keeps the board closed while the cups turn and sink, 0.5 + 0.5 = 1 second by default.
    this.scheduleOnce(() => BlockInput.hide(), this.rotateTime + this.downTime);
    PlaySoundMgr.playSound('翻牌');
    // Goes out before the round is counted, so that the cups have flipped isTurn when GameOver
    // follows; BBGameLogic2 judges by that flag.
    App.inst.dispatchEventWith(BBEventDef.StartTurn);
    this.subSelectedRounds();
  }

  private subSelectedRounds(): void {
    // More picks before the banner must not count below nothing.
    if (!this.roundsLeft) return;
    this.roundsLeft--;
    this.setRoundTip();
    if (!this.roundsLeft) App.inst.dispatchEventWith(EventDef.GameOver);
  }
  private setRoundTip(): void {
    this.node.find('tip3/round')!.get(Label)!.text = `${this.roundsLeft}轮`;
  }
}
