import { frame } from '../../art/ui/pieces';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, screen, text } from '../../gui';

/** The height that the text may take. */
const room = 680;

export const content = com(
  { ...screen },
  {
    ...frame('公告', 'btnClose', { h: 900 }),
    content: text('', { w: 520, dy: 48, strong: false, rich: true, wraps: true, align: 'left' }),
  },
);

/** Shows a notice; whoever has one sets `gonggao` before. */
@UIClass()
export class NoticeUI extends BaseUI<typeof content> {
  /** May use the marks for colour and size. */
  static gonggao = '';

  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.NoticeUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnClose.onClick(() => this.hide());
  }
  override onShown(): void {
    const { content } = this.ui;
    content.text = NoticeUI.gonggao;
    // A long notice has smaller letters.
    content.size = 34;
    while (content.height > room && content.size > 20) content.size -= 2;
  }
}
