import { ink, inkSoft, tone } from '../../art/drawing/palette';
import { pictureTile } from '../../art/panels/panels';
import { frame, key, sentence, within } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { Res } from '../../core/loading/ResMgr';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { com, type Loader, loader, object, screen, text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportData } from '../../platform/SDKDef';
import { LevelSystem } from '../levels/LevelSystem';
import { nameWayOn, placeOfWayOn } from './resultPage';

interface GamePushTipData {
  /** The game that is recommended. */
  gameType: GameTypeDef;
  /** The way on for who declines. */
  callback?: () => void;
}

const h = 1110;
const from = within(h);

export const content = com(
  { ...screen },
  {
    ...frame('解锁游戏', 'btnExit', { h }),
    tile: object({ w: 370, ...from(164, 384), skin: (w, height) => pictureTile(w, height, tone.paper.base, 0) }),
    mContent: loader({ w: 330, ...from(180, 344) }),
    ui_title: com(
      { w: 520, ...from(578, 70) },
      { name: text('', { ...screen, size: 54, color: ink }), icon: loader({ ...screen }) },
    ),
    words: sentence('喜欢的话，可以单独玩它', { ...from(650, 50), color: inkSoft }),
    btnSure: key('grape', '解锁', { w: 340, ...from(732, 100), video: true }),
    btnExit: key('sun', '继续闯关', { w: 500, ...placeOfWayOn, icon: 'forward' }),
  },
);

/** Recommends a game that is still locked, between a won level and the next. */
@UIClass()
export class GamePushTipUI extends BaseUI<typeof content> {
  declare data: GamePushTipData;
  private urls: string[] = [];

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamePushTipUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnExit, btnSure } = this.ui;
    btnExit.onClick(() => {
      const { callback } = this.data;
      this.hide();
      callback?.();
    });
    btnSure.onClick(() => {
      const { gameType } = this.data;
      const reward = () => {
        StorageData.setGameTypeUnlock(gameType);
        // Who went on while the video was loading stays where he is.
        if (!this.isShowing) return;
        this.hide();
        GamingData.curGameType = gameType;
        LevelSystem.gotoMainScene(UIType.LevelSelectUI);
      };
      QuonSDKMgr.showVideo(reward, undefined, ReportData.VideoEvent.提前解锁模式ID);
    });
  }

  override onShown(): void {
    const { gameType } = this.data;
    const name = LevelSystem.titleOf(gameType);
    const { ui_title, mContent, btnExit } = this.ui;
    nameWayOn(btnExit, '继续闯关');
    ui_title.ui.name.text = name;
    this.fetch(`pushTipUI/${name}_title`, ui_title.ui.icon, () => {
      // A drawn title takes the place of the plain one.
      ui_title.ui.name.text = '';
    });
    this.fetch(`kind/${gameType}`, mContent);
  }
  override onHide(): void {
    this.ui.ui_title.ui.icon.icon = undefined;
    this.ui.mContent.icon = undefined;
    for (const url of this.urls.splice(0)) Res.unLoadRes(url);
  }

  private fetch(name: string, target: Loader, onFound?: () => void): void {
    const url = `resources://sprite/${name}`;
    this.urls.push(url);
    Res.loadRes(url, false, 'picture', (picture) => {
      if (!picture || !this.isShowing) return;
      target.icon = picture;
      onFound?.();
    });
  }
}
