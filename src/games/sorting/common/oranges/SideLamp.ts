import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, ease, type Picture, Sprite, stopTweens, tween } from '../../../../engine';
import { applaud } from '../scenery/Audience';
import { BHSOMgr } from './BHSOMgr';

/** The rail along one side: its colour tells whether that side has too few, enough or too many. */
export class SideLamp extends Component {
  side = 0;
  /** For too few, enough and too many. */
  looks: readonly Picture[] = [];
  private shown?: number;

  override lateUpdate(): void {
    const { totals, needCount, isStart } = BHSOMgr.inst;
    const total = totals[this.side];
    if (!isStart || total === this.shown) return;
    const isFirst = this.shown === undefined;
    this.shown = total;
    this.node.get(Sprite)!.picture = this.looks[1 + Math.sign(total - needCount)];
    if (isFirst) return;
    stopTweens(this.node);
    tween(this.node).to(0.08, { scale: 1.06 }).to(0.2, { scale: 1 }, ease.backOut).start();
    if (total !== needCount) return;
    PlaySoundMgr.playSound('xiaowan');
    applaud({ from: this.node.worldPlace });
  }
}
