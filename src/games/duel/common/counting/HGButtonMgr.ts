/*
 * Turns a press on a key into a StartOption event that carries the key's count. The key hands the
 * press to the manager on its parent node, which locks the whole row before it announces. The row
 * stays locked until someone calls setBtnsEnable again, so one turn can't start two options.
 */
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component } from '../../../../engine';
import { announce } from '../turns/announce';
import { ascending, CountKey } from './CountKey';
import { HGEventDef1 } from './HGDef1';
import { HGGameData } from './HGGameData';

export class HGButton extends CountKey {
  optionCount = 1;

  get units(): number {
    return this.optionCount;
  }

  onClick(): void {
    this.node.parent!.get(HGButtonMgr)!.onClick(this);
  }
}

/** The row of keys, one for each allowed count. */
export class HGButtonMgr extends Component {
  btns: HGButton[] = [];
  mOptionValues: number[] = [];

  get optionValues(): readonly number[] {
    return this.mOptionValues;
  }

  override onLoad(): void {
    this.btns = this.node.all(HGButton);
    this.mOptionValues = ascending(this.btns);
  }

  setBtnsEnable(on: boolean): void {
    for (const button of this.btns) button.switch(on);
  }
  onClick({ optionCount }: HGButton): void {
    // With nothing left to play, a press is dropped without a sound or an event.
    if (HGGameData.inst.left <= 0) return;
    PlaySoundMgr.playSound('click');
    this.setBtnsEnable(false);
    announce(HGEventDef1.StartOption, { count: optionCount });
  }
}
