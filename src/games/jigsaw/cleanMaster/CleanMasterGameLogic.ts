/*
 * Passes a tap to the item whose outline holds it, then waits for items to report that they are
 * gone. A report wins the stage when no child of gameRoot is active any more, and otherwise brings
 * a cheer.
 */
import { App } from '../../../core/app/App';
import type { Node, TouchEvent } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { Outline } from '../../../kits/shapes/outline';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { checkWin } from './CleanMasterDef';
import { CMItemLogic } from './CMItemLogic';

/** One stage: all items have to be cleared away in time. */
export class CleanMasterGameLogic extends TimedStage {
  private gameRoot!: Node;
  private itemLogicArr: CMItemLogic[] = [];
  /**
   * In the order of itemLogicArr, so an index found here picks the item there.
   */
  private itemPointsArr: Outline[] = [];

  override onLoad(): void {
    super.onLoad();
    this.gameRoot = this.node.subtree().find(({ name }) => name === 'gameRoot')!;
    this.itemLogicArr = this.gameRoot.all(CMItemLogic);
    this.itemPointsArr = this.itemLogicArr.map(({ node }) => Outline.of(node));
    this.gameRoot.on('end', this.onTouchEnd, this);
    this.listenTo(App.inst, checkWin, this.onCheckWin);
  }

  private onTouchEnd({ location }: TouchEvent): void {
    // A tap outside all outlines gives index -1, hence no item and no effect.
    this.itemLogicArr[this.itemPointsArr.findIndex((outline) => outline.holds(location))]?.onClickItem();
  }
  private get isClean(): boolean {
    return !this.gameRoot.children.some(({ active }) => active);
  }
  private onCheckWin(): void {
    if (this.isClean) this.win();
    else Onlooker.cheer(this.node);
  }
  protected override mayStillWin(): boolean {
    // An item that slides or bounces back counts as under way; one active item waiting for a tap
    // makes this false.
    return this.itemLogicArr.every(({ node, isCanClick }) => !node.active || !isCanClick);
  }
}
