import { inkSoft } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { key } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import { ResDef } from '../../core/loading/ResDef';
import { StorageData } from '../../core/save/StorageData';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { hearLater, stage } from '../../engine';
import { com, object, screen, text } from '../../gui';
import { ReportSystem } from '../../platform/ReportSystem';
import { LevelSystem } from '../levels/LevelSystem';
import { Tries } from '../rules/Tries';
import { arrival, from, hurry, nameWayOn, placeOfWayOn, resultPage, showWinners } from './resultPage';

const { veil, rays, celebration, ribbon, stand, loader } = resultPage('过关啦', 'btnHome');

export const content = com(
  { ...screen, moves: { arrive: arrival } },
  {
    veil,
    rays,
    celebration,
    ribbon,
    stand,
    loader,
    board: object({ w: 560, ...from(828, 132), skin: (w, h) => plaque(w, h, 44, 10) }),
    levelTitle: text('', { w: 500, ...from(838, 62), size: 48 }),
    tip_text: text('', { w: 500, ...from(896, 46), size: 32, color: inkSoft, strong: false }),
    btnNext: key('sun', '下一关', { w: 540, ...placeOfWayOn, icon: 'forward' }),
    btnReplay: key('paper', '再玩一次', { w: 300, ...from(1180, 96), icon: 'restart' }),
    btnShare: key('leaf', '分享', { w: 220, ...from(1180, 96), visible: false }),
  },
);

/** For levels that have none of their own. */
const praises = ['太棒了！', '真聪明！', '这都难不倒你！'];
const firstTryPraises = [...praises, '漂亮，一下就过！'];

function praise(): string {
  const fitting = Tries.isFirst ? firstTryPraises : praises;
  return fitting[Math.floor(fitting.length * stage.randomLook())];
}

/** After a won level of the games that are played one by one. */
@UIClass()
export class GameWinUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameWinUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnNext, btnReplay, btnShare } = this.ui;
    btnNext.onClick(() => this.onNext());
    btnReplay.onClick(() => {
      this.hide();
      LevelSystem.gotoSameLevel();
    });
    btnShare.onClick(() => console.log('点击分享'));
  }

  override onShown(): void {
    const { ribbon, levelTitle, tip_text, btnNext, btnReplay, btnShare, loader } = this.ui;
    SoundMgr.playSound(ResDef.soundRes.effect.victory);
    ribbon.title = nameWayOn(btnNext, '下一关') ? '过关啦' : '全部通关';
    levelTitle.text = `第 ${GamingData.curGameLevel} 关`;
    tip_text.text = GamingData.curGameLevelConfig.successTip || praise();
    btnShare.visible = false;
    hearLater(btnReplay.node, undefined, hurry);
    showWinners(loader);
    this.moves.arrive.play();
    ReportSystem.reportGameEnd();
  }

  /** Before the way on, the level may recommend a game that is still locked, unless the player knows it from its list. */
  private onNext(): void {
    const goOn = () => {
      if (LevelSystem.haveNextLevel()) {
        LevelSystem.gotoNextLevel(() => this.hide());
        return;
      }
      this.hide();
      LevelSystem.gotoMainScene(UIType.MainUI);
    };
    const { push } = GamingData.curGameLevelConfig;
    if (push === undefined || StorageData.getGameTypeUnlock(push) || StorageData.getWonLevelCount(push)) goOn();
    else UIWind.show(UIDef.Urls.UI.GamePushTipUI, { gameType: push, callback: goOn }, () => this.hide());
  }
}
