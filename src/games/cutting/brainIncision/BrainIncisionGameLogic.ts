/*
 * Holds the goal of the level and the list of its foods, and ends the game when told to. The
 * drawing part asks it whether a line counts, and the counter reads its numbers; both reach it
 * through the static `inst`. The verdict comes back as a GameOver event.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, type Point } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { strokeCuts } from '../../../kits/shapes/outline';
import { BIUISplitTexture } from './BIUISplitTexture';

/** So many pieces with so many straight cuts. The counter decides. */
export class BrainIncisionGameLogic extends GameLogicBase {
  static inst: BrainIncisionGameLogic;

  totalIncisionNum = 3;
  needTextureNum = 7;
  uiSplitTextures: BIUISplitTexture[] = [];

  /** Whether a line between two points of the world runs across some piece, from outside to outside. */
  static checkCanCut([start, end]: readonly Point[]): boolean {
    return BrainIncisionGameLogic.inst.uiSplitTextures.some((food) => strokeCuts(start, end, food.allWorldPolygon));
  }

  override onLoad(): void {
    // Whichever level was loaded last is the one that checkCanCut and the counter see.
    BrainIncisionGameLogic.inst = this;
    super.onLoad();
    this.uiSplitTextures = this.node.all(BIUISplitTexture);
    this.initTip();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    // The foods are collected in onLoad, so the list is filled by now.
    for (const food of this.uiSplitTextures) food.init();
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }
  onGameOver({ data: win }: Event<boolean>): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }

  /**
   * The text must hold both marks: with 3 cuts and 7 pieces, %1d becomes 3 and %2d becomes 7.
   */
  initTip(): void {
    const tip = this.node.child('TipRoot')!.first(Label)!;
    tip.text = tip.text.replace('%1d', String(this.totalIncisionNum)).replace('%2d', String(this.needTextureNum));
  }
}
