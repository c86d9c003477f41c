import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Node, type Point, tween } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { sayAt } from '../../../../kits/screen/refusal';
import { HiddenTarget } from './HiddenTarget';
import { type Flaw, LensEvent } from './LensDef';

/** A flaw. It may take several scans, flee from the lens, or be no flaw at all. */
export class BMFindNodeLogic extends HiddenTarget {
  price = 50;
  /** −1: any line. */
  dialogIndex = -1;
  roleAnimName = 'jinzhang';
  /** Scans before it can be found; 1 means none. Its child "cover" loses a child with each. */
  scanerTime = 1;
  /** Where it flees, one place a pass. */
  movePosArr: readonly Point[] = [];
  isWrong = false;
  /** The lens has met it, and it doesn't count yet. */
  isUnderWay = false;

  currScannerTime = 0;
  currMovePosIndex = 0;
  /** A scan was counted, and the lens has not left since. */
  isLastInScanner = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, LensEvent.scannerMove, this.onScannerMove);
  }

  override get isLeft(): boolean {
    return !this.isWrong && super.isLeft;
  }
  getIsWrong(): boolean {
    return this.isWrong;
  }

  /** One pass of the lens. */
  setFind(): void {
    if (this.isFind) return;
    if (this.scanerTime > 1 && this.currScannerTime < this.scanerTime) this.scan();
    else if (this.currMovePosIndex < this.movePosArr.length) this.flee();
    else this.reveal();
  }
  setClick(): void {
    if (this.isWrong) App.inst.dispatchEventWith(LensEvent.FindFlawWrong);
    else if (!this.isFind) this.reveal();
  }

  onScannerMove({ data }: Event<{ maskNode: Node }>): void {
    if (this.isLastInScanner && !data.maskNode.holds(this.picture.worldPlace)) this.isLastInScanner = false;
  }

  private scan(): void {
    const cover = this.node.child('cover');
    if (this.isLastInScanner) {
      if (cover) tween(cover).to(0.06, { angle: 10 }).to(0.12, { angle: -10 }).to(0.06, { angle: 0 }).start();
      return;
    }
    const layer = cover?.children[this.scanerTime - 1 - this.currScannerTime];
    if (layer) tween(layer).to(0.35, { y: -70, opacity: 0 }).start();
    PlaySoundMgr.playSound('扫描商品');
    this.currScannerTime++;
    this.isLastInScanner = true;
  }
  private flee(): void {
    const { x, y } = this.movePosArr[this.currMovePosIndex++];
    PlaySoundMgr.playSound('fly');
    // Without a word it would look refused.
    sayAt(LevelRoot.inst.levelNode!, this.node.worldPlace, '跑啦，快追！');
    tween(this.node).to(0.1, { x, y }).start();
  }
  private reveal(): void {
    this.markFound();
    this.isUnderWay = false;
    const flaw: Flaw = { price: this.price, dialogIndex: this.dialogIndex, animName: this.roleAnimName };
    App.inst.dispatchEventWith(LensEvent.FindFlaw, flaw);
  }
}
