import { levelTip } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import { findLevel } from '../../core/catalogue/levelLookup';
import { FGUIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { ease, stopTweens, tween } from '../../engine';
import { Com, Definition, type Props, type ShapeOf, screen, text } from '../../gui';
import { LevelSystem } from '../levels/LevelSystem';

/** Which level this is, and what there is to do: the level's own task, or the game's name. */
@FGUIClass(UIDef.Urls.Com.LevelTip)
export class LevelTip extends Com<ShapeOf<typeof levelTip>> {
  private level = '';

  /** Given the stage, a level of several says in which of them it is. */
  init(stage?: number): void {
    const { curGameLevel, curGameLevelConfig, curGameType } = GamingData;
    const { title, task } = this.ui;
    // The levels of the main line come from many games.
    const found = curGameType === undefined ? undefined : findLevel(curGameLevel, curGameType);
    const kind = curGameLevelConfig?.gameType ?? found?.realGameType ?? curGameType;
    const name = LevelSystem.titleOf(kind);
    const game = kind === undefined ? undefined : LevelSystem.getGameLevelConfigJson(kind);
    // Games without levels of their own have nothing to count.
    const counts = !game?.oneGame;
    const stages = curGameLevelConfig?.arrayParam?.length ?? 1;
    const progress = stage && stages > 1 ? ` · ${stage}/${stages}` : '';
    title.text = counts ? `第 ${curGameLevel} 关${progress}` : name;
    task.text = curGameLevelConfig?.task || game?.task || name;
    const level = `${curGameType} ${curGameLevel}`;
    if (level !== this.level) this.bump();
    this.level = level;
  }
  reset(): void {
    this.level = '';
  }

  /** A new level says so. */
  private bump(): void {
    stopTweens(this);
    this.scale = 1;
    tween<LevelTip>(this)
      .delay(0.5)
      .to(0.12, { scale: 1.08 }, ease.quadOut)
      .to(0.2, { scale: 1 }, ease.backOut)
      .start();
  }
}

/** The plaque over the board. */
export const levelPlaque = levelTip as unknown as Definition<LevelTip>;

/** The number alone, for displays that show more beside it. */
export const levelNumber = (place: Props) =>
  new Definition(LevelTip, place, { title: text('', { ...screen, size: 34 }), task: text('', { visible: false }) });
