import { ink } from '../../art/drawing/palette';
import { frame } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { Res } from '../../core/loading/ResMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { instantiate } from '../../engine';
import { com, loader, screen, text } from '../../gui';
import { GameTypeDef } from '../catalogue/GameTypeDef';
import { LevelRoot } from '../levels/LevelRoot';
import { EventDef } from '../rules/EventDef';
import { GamingData } from '../rules/GamingData';

export enum TipType {
  Text = 0,
  Image = 1,
}

/** The window's height with a sentence and with a picture. */
const heights = [470, 930] as const;
/** The place of a part whose upper edge lies so far below the window's. */
const from = (down: number, height: number) => ({
  h: height,
  when: { kind: Object.fromEntries(heights.map((h, i) => [i, { dy: down + (height - h) / 2 }])) },
});
const { veil, panel, heading, btnExit } = frame('提示', 'btnExit', { h: heights[1] });

export const content = com(
  { ...screen, pages: { kind: 2 } },
  {
    veil,
    panel: panel.at({ when: { kind: { 0: { h: heights[0] }, 1: { h: heights[1] } } } }),
    heading: heading.at(from(24, 80)),
    tip_text: text('', { ...from(146, 280), w: 500, size: 40, color: ink, strong: false, wraps: true, lineHeight: 60 }),
    tip_img: loader({ w: 560, ...from(146, 736) }),
    btnExit: btnExit.at(from(-24, 100)) as typeof btnExit,
  },
);

/** How the level can be won: a sentence or a picture. The level stands still behind it. */
@UIClass()
export class GameTipUI extends BaseUI<typeof content> {
  /** Games with a picture for each stage. */
  readonly tipGameTypes: readonly GameTypeDef[] = [
    GameTypeDef.MainScrew,
    GameTypeDef.MovePencil,
    GameTypeDef.PutOutNail,
    GameTypeDef.Placement,
  ];
  tipType = TipType.Text;
  private picture = '';

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameTipUI);
  }

  onInit(): void {
    super.onInit();
    this.ui.btnExit.onClick(() => this.hide());
  }

  onShown(): void {
    LevelRoot.still = true;
    const { gameTip = '', gameAnswer, gameTip2 = '', arrayParam, folder, prefabId } = GamingData.curGameLevelConfig;
    const { curGamePro, curGameType } = GamingData;
    if (arrayParam && this.tipGameTypes.includes(curGameType!))
      this.showPicture(`${folder}://tip/${arrayParam[curGamePro - 1] - 1}`);
    else if (arrayParam) this.showText(curGamePro === 1 ? gameTip : gameTip2);
    else if (gameTip) this.showText(gameAnswer ? `${gameTip}\n${gameAnswer}` : gameTip);
    else this.showPicture(`${folder}://${folder}/tips/${prefabId}`);
  }
  onHide(): void {
    LevelRoot.still = false;
    App.inst.dispatchEventWith(EventDef.ResumeGame);
    this.clear();
  }

  private showText(words: string): void {
    this.clear();
    this.turnTo(TipType.Text);
    this.ui.tip_text.text = words;
  }
  private showPicture(url: string): void {
    this.clear();
    this.turnTo(TipType.Image);
    this.picture = url;
    Res.loadRes(url, false, 'prefab', (picture) => {
      if (!this.isShowing || url !== this.picture) return;
      if (picture) {
        this.ui.tip_img.content = instantiate(picture);
        return;
      }
      this.pages.kind = TipType.Text;
      this.ui.tip_text.text = '这一关靠你自己啦，再试试看！';
    });
  }
  private turnTo(type: TipType): void {
    this.tipType = type;
    this.pages.kind = type;
  }
  private clear(): void {
    this.ui.tip_text.text = '';
    this.ui.tip_img.content = undefined;
    if (this.picture) Res.unLoadRes(this.picture);
    this.picture = '';
  }
}
