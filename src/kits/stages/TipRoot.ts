import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import { emoji } from '../../art/drawing/svg';
import { SoundMgr } from '../../core/services/SoundMgr';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import type { Component, Node } from '../../engine';
import { ToolRoot } from './ToolRoot';

/** For `toolKeys()`. */
export const tipKey = {
  name: '答案',
  icon: /*#__PURE__*/ emoji('light-bulb', lightBulb, 52),
  method: 'onClickTip',
};

/** A root that also sells the tips of its two stages. Its keys include `tipKey`. */
export abstract class TipRoot<L extends Component> extends ToolRoot<L> {
  /** What the report of the video says; the stage's number is added. */
  protected abstract readonly tipReason: string;
  /** What follows that number. */
  protected readonly tipReasonEnd: string = '';
  /** The tip of the first stage, and that of the second, is paid for. */
  isShowTip_1 = false;
  isShowTip_2 = false;

  get btnTip(): Node {
    return this.btnGroup.child(tipKey.name)!;
  }

  /** Who has paid for the first tip sees the second once for nothing. */
  onClickTip(): void {
    // Between a restart and the new stage there is nothing to tell.
    if (!this.levelNode) return;
    const badge = this.btnTip.children[0];
    const isFirst = this.curSubLevel === 1;
    const isFree = !isFirst && !this.isShowTip_2 && !badge.active;
    if (isFree || (isFirst ? this.isShowTip_1 : this.isShowTip_2)) {
      SoundMgr.playSound('click');
      if (isFree) badge.active = true;
      this.showTip();
      return;
    }
    this.useTool({
      reason: `${this.tipReason}${isFirst ? 1 : 2}${this.tipReasonEnd}`,
      apply: () => {
        if (isFirst) this.isShowTip_1 = true;
        else this.isShowTip_2 = true;
        badge.active = false;
        this.showTip();
      },
    });
  }

  protected showTip(): void {
    UIWind.show(UIDef.Urls.UI.GameTipUI);
  }
}
