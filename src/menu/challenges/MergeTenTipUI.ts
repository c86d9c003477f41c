/*
 * Explains the rules of the make-ten game with a picture above four lines of text. The window
 * holds no state: its back key hides it and then dispatches ViewMtTip on the App, which tells
 * listeners that the reader is done.
 */
import { inkSoft } from '../../art/drawing/palette';
import { frame, sentence, within } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, loader, screen } from '../../gui';
import { makeTenPicture } from './makeTenPicture';

const h = 900;
const from = within(h);
const rules = ['按住麻将拖出一个方框，', '数字相加等于10就能消除。', '消得越多，分数越高，', '时间一到，比赛结束！'];

export const content = com(
  { ...screen },
  {
    ...frame('玩法介绍', 'btnBack', { h }),
    picture: loader({ ...from(164, 400), w: 430, icon: makeTenPicture }),
    rules: sentence(rules.join('\n'), { ...from(596, 210), color: inkSoft }),
  },
);

/** The rules of the make-ten game. A game that waits for its reader begins when it closes. */
@UIClass()
export class MergeTenTipUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.MergeTenTipUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnBack.onClick(() => this.onClickBack());
  }

  /**
   * This class dispatches ViewMtTip nowhere else, so code that hides the window without coming
   * through here must dispatch the event itself if a listener waits for it.
   */
  onClickBack(): void {
    this.hide();
    App.inst.dispatchEventWith(EventDef.ViewMtTip);
  }
}
