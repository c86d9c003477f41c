/*
 * Runs the haggling: it keeps the price, answers each find and gives the verdict. Finds and
 * mistakes arrive as lens events on App.inst. A find lowers the price and then asks deal whether a
 * pressed key was waiting for it; a mistake loses at once. Once LevelOutcome is decided, later
 * finds, mistakes and presses no longer change the result.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { GamingData } from '../../../core/app/GamingData';
import { Res } from '../../../core/loading/ResMgr';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Figure, instantiate, Label } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { Actor } from '../../../kits/actors/Actor';
import { BMDialog } from '../common/lens/BMDialog';
import { BMFindNodeLogic } from '../common/lens/BMFindNodeLogic';
import { type Flaw, LensEvent } from '../common/lens/LensDef';
import { BMBridNodeLogic } from './BMBridNodeLogic';
import { BMSubNum } from './BMSubNum';

/** Each flaw knocks something off the price; the deal succeeds at the seller's secret floor, or below it. */
export class BargainMasterGameLogic extends GameLogicBase {
  unit = '元';
  /** The quoted price, and then the current one. */
  initPrice = 500;
  /**
   * Shown as "???" until the verdict, which writes the real figure.
   */
  minPrice = 300;
  /** Seconds in which a reduction fades. */
  barginTime = 0.3;
  /** What the seller does when the ware is ruined. */
  wrongAni = '';

  private dialog!: BMDialog;
  private lastAnimName = 'daiji';
  /**
   * Makes playJinZhang work once in a stage.
   */
  private wasNervous = false;
  /** The flaws that were still being shown as the key was pressed. */
  awaited?: BMFindNodeLogic[];

  override onLoad(): void {
    super.onLoad();
    this.dialog = this.node.first(BMDialog)!;
    this.write('initPriceNode', this.initPrice + this.unit);
    this.write('minPriceNode', '???');
    this.listenTo(App.inst, LensEvent.FindFlaw, this.onFindFlaw);
    this.listenTo(App.inst, LensEvent.FindFlawWrong, this.onFindFlawWrong);
  }

  /**
   * The price must fall before deal is called, or the find that completes a pressed bargain would
   * not count. Nothing stops the price at zero: 500 less 600 shows as -100.
   */
  onFindFlaw({ data: { price, dialogIndex, animName } }: Event<Flaw>): void {
    if (LevelOutcome.isDecided) return;
    this.showReduction(price);
    this.initPrice -= price;
    this.write('initPriceNode', this.initPrice + this.unit);
    PlaySoundMgr.playSound('硬币');
    this.dialog.showOnSaleDialog(dialogIndex);
    this.playRoleSpine(animName);
    this.deal();
  }

  onFindFlawWrong(): void {
    if (LevelOutcome.isDecided) return;
    const scanner = this.node.child('MirroScanner')!;
    // Only direct children of the scanner are looked at, so these names must stay in step with the
    // tree built in level.ts.
    for (const part of scanner.children)
      if (['内部图', '外部图', 'New Node', 'endNode'].includes(part.name)) part.active = false;
    const blast = scanner.child('baozha')!.children[0];
    blast.active = true;
    blast.get(Figure)!.play('animation');
    PlaySoundMgr.playSound('baozha');
    if (this.wrongAni) this.playRoleSpine(this.wrongAni);
    this.node.first(BMBridNodeLogic)?.playbridAnim('jinzhang');
    this.dialog.showFindWrongDialog();
    this.gameOver(false, this.loseDelay);
  }

  strikeBargain(): void {
    // The first press fixes the list, and a second one cannot add flaws to it. With nothing under
    // way the list is empty, and the verdict falls at once.
    this.awaited ??= this.node.all(BMFindNodeLogic).filter(({ isUnderWay }) => isUnderWay);
    this.deal();
  }
  /** The press is judged as soon as all that it counts on has been found. */
  private deal(): void {
    if (LevelOutcome.isDecided || !this.awaited || this.awaited.some(({ isUnderWay }) => isUnderWay)) return;
    // Reaching the floor exactly is a win.
    const win = this.initPrice <= this.minPrice;
    this.write('minPriceNode', this.minPrice + this.unit);
    // The clips take the seller's side: the player's win is his defeat.
    this.playRoleSpine(win ? 'shibai' : 'shengli');
    if (win) this.dialog.showGameWinDialog();
    else this.dialog.showGameLoseDialog();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }

  playRoleSpine(name: string): void {
    // A clip asked for twice in a row is left running rather than started again.
    if (name === this.lastAnimName) return;
    this.lastAnimName = name;
    this.node.child('sales')!.get(Actor)!.play(name);
  }
  playJinZhang(): void {
    if (!this.wasNervous) this.playRoleSpine('jinzhang');
    this.wasNervous = true;
  }

  private write(tag: string, text: string): void {
    // The tag must have a child named "price" that carries a label.
    this.node.find(`${tag}/price`)!.get(Label)!.text = text;
  }
  private showReduction(price: number): void {
    const { folder } = GamingData.curGameLevelConfig;
    Res.loadRes(`${folder}://${folder}/res/prefab/addNumNode`, false, 'prefab', (subNumPrefab) => {
      // The prefab may arrive after the stage has been torn down, and then there is nothing left
      // to add it to.
      if (!subNumPrefab || !this.node.valid) return;
      const tag = this.node.child('initPriceNode')!;
      const made = assign(instantiate(subNumPrefab), { x: tag.x + 100, y: tag.y + tag.height });
      this.node.add(made);
      made.get(BMSubNum)!.setLabelNode(`-${price}${this.unit}`, this.barginTime);
    });
  }
}
