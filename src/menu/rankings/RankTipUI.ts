/*
 * Shows a fixed three-line note on how the provinces are ranked, with a back button as its one
 * control. `RankUI` opens it.
 */
import { frame, sentence, within } from '../../art/ui/pieces';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, screen } from '../../gui';

/**
 * Frame and text placement both take this height, so changing it here keeps them in step.
 */
const h = 440;
const words = ['每天零点重新开始统计，', '玩的人越多，地区排得越靠前。', '快叫上同乡一起来玩吧！'];

export const content = com(
  { ...screen },
  {
    ...frame('排行说明', 'btnBack', { h }),
    words: sentence(words.join('\n'), within(h)(160, 200)),
  },
);

/** Explains the ranking of the provinces. */
@UIClass()
export class RankTipUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.RankTipUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnBack.onClick(() => this.hide());
  }
}
