import { FoodQueueGameLogic3New } from './FoodQueueGameLogic3New';

/** Skins by kind; kinds are counted from 1. */
const skins = (theme: string): readonly string[] => Array.from({ length: 13 }, (_, kind) => `${theme}${kind}`);

/** Finished stacks come to life in the skins of one of five themes. */
export class FoodQueueGameLogic3 extends FoodQueueGameLogic3New {
  /** Stockings, fruit, candied haws, gloves: the first that is set holds. */
  isSiWa = false;
  isShuiGuo = false;
  isTHL = false;
  isSt = false;

  readonly spineSkin = skins('chuan');
  readonly spineSkinSW = skins('siwa');
  readonly spineSkinSG = skins('shuiguo');
  readonly spineSkinTHL = skins('tanghulu');
  readonly spineSkinSt = skins('shoutao');

  override skinOf(kind: number): string {
    if (this.isSiWa) return this.spineSkinSW[kind];
    if (this.isShuiGuo) return this.spineSkinSG[kind];
    if (this.isTHL) return this.spineSkinTHL[kind];
    return (this.isSt ? this.spineSkinSt : this.spineSkin)[kind];
  }
}
