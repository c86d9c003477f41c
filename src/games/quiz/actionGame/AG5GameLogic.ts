import { SoundMgr } from '../../../core/services/SoundMgr';
import { Button, type Label, type Node } from '../../../engine';
import { ActionGameGameLogic } from './ActionGameGameLogic';

const answer = 10;

/** A number is entered and confirmed. */
export class AG5GameLogic extends ActionGameGameLogic {
  numLabel!: Label;
  /** The first child of either key is the mark of its limit; a marked key is shut. */
  btnSub!: Node;
  btnAdd!: Node;
  num = 0;

  override onLoad(): void {
    super.onLoad();
    this.updateShowNum();
  }

  clickSub(): void {
    this.enter(this.num - 1);
  }
  clickAdd(): void {
    this.enter(this.num + 1);
  }
  clickClear(): void {
    this.enter(0);
  }
  clickSure(): void {
    SoundMgr.playSound('click');
    this.finish(this.num === answer);
  }

  updateShowNum(): void {
    SoundMgr.playSound('click');
    this.numLabel.text = String(this.num);
    mark(this.btnSub, this.num === 0);
    mark(this.btnAdd, this.num === 99);
  }

  private enter(num: number): void {
    this.num = num;
    this.updateShowNum();
  }
}

function mark(key: Node, isAtLimit: boolean): void {
  key.children[0].active = isAtLimit;
  key.get(Button)!.enabled = !isAtLimit;
}
