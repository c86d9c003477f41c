import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Label } from '../../../engine';
import { BlockInput } from '../../../flow/levels/BlockInput';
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

  override onLoad(): void {
    BBGameData2.inst = this;
    this.roundsLeft = this.totalRounds;
    const rule = this.node.child('tip2')!.get(Label)!;
    rule.text = rule.text.replace('cup', `${this.needSelectedCups}`).replace('round', `${this.totalRounds}`);
    this.setRoundTip();
  }

  get curSelectedCup(): number {
    return this.selected;
  }
  set curSelectedCup(count: number) {
    this.selected = count;
    if (count < this.needSelectedCups) return;
    BlockInput.show();
    this.scheduleOnce(() => BlockInput.hide(), this.rotateTime + this.downTime);
    PlaySoundMgr.playSound('翻牌');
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
