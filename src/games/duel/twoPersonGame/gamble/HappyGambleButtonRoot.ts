/*
 * Gives the player keys that announce how many units to take, and a row that governs them. The
 * row's start also hands the amounts of its keys to the pile, which opens the game.
 */
import { App } from '../../../../core/app/App';
import { Component } from '../../../../engine';
import { ascending, CountKey } from '../../common/counting/CountKey';
import { announce } from '../../common/turns/announce';
import { HappyGambleCoinRoot } from './HappyGambleCoinRoot';
import { HGEventDef } from './HGDef';

export class HappyGambleButton extends CountKey {
  count = 1;

  get units(): number {
    return this.count;
  }

  onClick(): void {
    announce(HGEventDef.HappyGambleTakeAwayCoin, this.count);
  }
}

/** The row of keys; they are off from any take until the computer has answered. */
export class HappyGambleButtonRoot extends Component {
  override start(): void {
    const keys = this.node.all(HappyGambleButton);
    const turn = (on: boolean) => () => {
      for (const key of keys) key.switch(on);
    };
    this.listenTo(App.inst, HGEventDef.HappyGamblePlayTakeAni, turn(false));
    this.listenTo(App.inst, HGEventDef.HappyGamblePlayTakeAniFinish, turn(true));
    // Needs the pile's onLoad to have set inst, and comes after the listeners so that they are
    // ready for the first take.
    HappyGambleCoinRoot.inst.init(ascending(keys));
  }
}
