/*
 * Runs one timed stage in which a pile of bands has to be rolled up. onLoad fills quanRoot with
 * the laid bands of the config or with random ones, and the order of its children is the order of
 * the pile. After that each checkGameResult event brings a celebration, and the stage is won once
 * quanRoot has no children left. The tip and the advice both search that same list from its end.
 */
import { App } from '../../../core/app/App';
import { assign, type Node, type Point, stage } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { celebrate } from '../common/shop/parts';
import { PaPaQuanEvent, PPQItemLogic, quanPrefab } from './PPQItemLogic';
import { type Band, lookCount, type PaPaQuanConfigCom } from './things';

export class PaPaQuanGameLogic extends TimedStage {
  levelConfigCom!: PaPaQuanConfigCom;
  quanRoot!: Node;

  override onLoad(): void {
    super.onLoad();
    this.quanRoot = this.node.find('board/quanRoot')!;
    const { isRandomLevel, quanTotalNum, bands } = this.levelConfigCom;
    this.initQuanRoot(isRandomLevel ? Array.from({ length: quanTotalNum }, () => this.randomBand()) : bands);
    this.listenTo(App.inst, PaPaQuanEvent.checkGameResult, this.onCheckGameResult);
  }

  /** The highest resting band that nothing lies on, at the end from which it can roll. */
  get advice(): Point | undefined {
    const band = this.quanRoot
      .all(PPQItemLogic)
      .findLast(
        (one) => !one.isRolling && !one.isFlying && !one.bandsAbove.some(({ extent }) => rectsMeet(extent, one.extent)),
      );
    // In the band's own coordinates. One that has begun to roll is tapped 170 from its middle, 25
    // short of an end, as half its length is 195; isUpRolling picks the side.
    return band?.node.toWorld({ x: 0, y: band.isStartRoll ? (band.isUpRolling ? -170 : 170) : 40 });
  }

  showGameTip(): void {
    // Those that are leaving need none.
    const stays = (one: PPQItemLogic) => !one.isRolling && !one.isFlying;
    this.quanRoot.all(PPQItemLogic).findLast(stays)?.showItemTip();
  }
  mixGame(): void {
    // Only x and y change; the order of the pile and the way each band lies stay.
    for (const band of this.quanRoot.children) assign(band, this.getPos());
  }

  protected override mayStillWin(): boolean {
    // Also true when no band is left; a single band at rest makes it false.
    return this.quanRoot.all(PPQItemLogic).every((one) => one.isRolling || one.isFlying);
  }
  protected override onTimeUp(): void {
    MainUIUtils.showGameFail(1);
  }

  private initQuanRoot(pile: Band[]): void {
    for (const [i, band] of pile.entries()) this.quanRoot.add(quanPrefab(band, i));
  }
  private getPos(): Point {
    const { posXArr, posYArr } = this.levelConfigCom;
    return { x: UtilsSystem.getRandomFromArr(posXArr)!, y: UtilsSystem.getRandomFromArr(posYArr)! };
  }
  private randomBand(): Band {
    // Whole numbers from 0 to lookCount - 1: a draw of 0.37 gives look 3.
    const look = Math.floor(stage.random() * lookCount);
    const isTurned = stage.random() > 0.5;
    const { x, y } = this.getPos();
    return [x, y, isTurned, look];
  }
  private onCheckGameResult(): void {
    if (this.isGameOver) return;
    celebrate(this.quanRoot.parent!);
    if (!this.quanRoot.children.length) this.win();
  }
}
