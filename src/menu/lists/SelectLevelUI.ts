/*
 * Asks for a level number and starts that level of the game in GamingData.curGameType, which has
 * to be set before the window shows. After checking the number, start goes one of two ways:
 * enterGame when no level is running, or LevelSystem.gotoLevel and the running scene when one is.
 * On both ways the menu windows are closed from a callback.
 */
import { inkSoft, tone } from '../../art/drawing/palette';
import { inputField } from '../../art/panels/panels';
import { frame, key } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import { Scene } from '../../core/app/Scene';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { enterGame } from '../../flow/levels/enterGame';
import { GameScene } from '../../flow/levels/GameScene';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { com, input, screen, text } from '../../gui';

const { UI } = UIDef.Urls;

export const content = com(
  { ...screen },
  {
    ...frame('选择关卡', 'btnBack', { h: 660 }),
    gameName: text('', { w: 500, h: 70, dy: -140, size: 52 }),
    levelNum: text('', { w: 500, h: 44, dy: -82, size: 32, color: inkSoft, strong: false }),
    textInput: input({ w: 400, h: 96, dy: 6, skin: (w, h) => inputField(w, h), digits: true, prompt: '第几关？' }),
    tip: text('没有这一关，换个数字试试', { w: 500, h: 44, dy: 86, size: 30, color: tone.berry.lip }),
    startGame: key('sun', '开始', { w: 400, h: 124, dy: 196 }),
  },
);

/** Starts any level of the chosen game by its number. */
@UIClass()
export class SelectLevelUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.SelectLevelUI);
  }

  override onInit(): void {
    super.onInit();
    const { tip, startGame, btnBack } = this.ui;
    tip.visible = false;
    startGame.onClick(() => this.start());
    btnBack.onClick(() => {
      this.hide();
      UIWind.show(UI.SelectGameUI);
    });
  }
  /**
   * The window serves whichever game is current, so name and range are read anew on each showing.
   */
  override onShown(): void {
    const { gameName, levelNum } = this.ui;
    gameName.text = LevelSystem.titleOf(GamingData.curGameType);
    levelNum.text = `1~${this.levels}`;
  }

  private get levels(): number {
    return LevelSystem.getLevelTotalCount(GamingData.curGameType!);
  }

  private start(): void {
    // Empty text turns into 0 and is refused by the lower bound. In a game of 50 levels, 1 and 50
    // pass while 0 and 51 bring up the tip.
    const level = Number(this.ui.textInput.text);
    if (!Number.isInteger(level) || level < 1 || level > this.levels) {
      this.ui.tip.visible = true;
      return;
    }
    // Shared by both ways into a level, so that they close the same windows.
    const leaveMenu = () => {
      this.hide();
      UIWind.hide(UI.GamingUINew);
      UIWind.hide(UI.MainUI);
    };
    // Kept in a constant so that the callback below speaks to the very scene that was tested, even
    // if Scene.curScene has changed by then.
    const running = Scene.curScene;
    if (!(running instanceof GameScene)) {
      enterGame(GamingData.curGameType!, level, leaveMenu);
      return;
    }
    const { folder, prefabId } = GamingData.curGameLevelConfig;
    LevelSystem.gotoLevel(true, GamingData.curGameType, level, () => {
      leaveMenu();
      running.gotoLevel(folder, prefabId);
    });
  }
}
