/*
 * Lists the recommended games, each with its icon, its name and a start key. Showing the window
 * copies the table and sets the list's length; each row is then filled from the copy, and its key
 * hands the game over to startListedGame.
 */
import { frame, gameRow, paperCorners } from '../../art/ui/pieces';
import { GamePro, GamingData } from '../../core/app/GamingData';
import { ResSystem } from '../../core/loading/ResMgr';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, list, type Made, screen } from '../../gui';
import { AnchorRecommendateConfig, type RecommendedGame } from './AnchorRecommendateConfig';
import { StartKey, showStartKey, startListedGame } from './listedGames';

export const content = com(
  { ...screen },
  {
    ...frame('推荐玩法', 'btnClose'),
    list1: list(gameRow, { w: 626, top: 184, bottom: 92, gap: 14, pad: 22, corners: paperCorners.untilEdge }),
  },
);

/** Games worth a try. */
@UIClass()
export class AnchorRecommendateUI extends BaseUI<typeof content> {
  anchorRecommendateConfig!: readonly RecommendedGame[];

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.AnchorRecommendateUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnClose, list1 } = this.ui;
    btnClose.onClick(() => this.hide());
    list1.renderItem = (i, row) => this.fillRow(row, this.anchorRecommendateConfig[i]);
  }
  override onShown(): void {
    // Set before the count, because the rows read their game from this field when they are filled.
    this.anchorRecommendateConfig = [...AnchorRecommendateConfig];
    this.ui.list1.count = this.anchorRecommendateConfig.length;
  }

  private fillRow({ ui }: Made<typeof gameRow>, { GameName, GameIcon, GameType }: RecommendedGame): void {
    const level = StorageData.getGameTypeCurLevel(GameType);
    // Shared state: filling a row also puts the current curGamePro back to level1, whichever game
    // the row shows.
    GamingData.curGamePro = GamePro.level1;
    ui.gameName.text = GameName;
    ResSystem.loadBundleFguiImg(ui.gameIcon, GameIcon, GameName);
    showStartKey(ui, GameType, StorageData.getGameTypeUnlock(GameType));
    // The level is the one read when the row was filled, while the key's page is read at the
    // click.
    ui.btnStart.onClick(() => startListedGame(GameType, level, ui.btnStart.page === StartKey.Locked, this));
  }
}
