/*
 * Fills a case with batteries, judges whether it is finished and works its door and glow. The
 * children of itemRoot are the contents, in order from the closed end, and each is named after its
 * type, which the stage compares when a run is moved.
 */
import { Component, ease, Figure, instantiate, type Node, type Prefab, stopTweens, tween } from '../../../engine';
import { isFinished } from '../../../kits/stackSort/model';
import { joinColumn, kindsIn } from '../common/runs/runs';
import { BatteryItemLogic } from './BatteryItemLogic';
import { MaxBatteryNum, slotY } from './LightBulbUtil';

/** A case of batteries. With a bulb, four of one type close its door and light it. */
export class BatteryContainerLogic extends Component {
  itemPrefab!: Prefab;
  /** The types that it starts with, from the closed end on. */
  config: readonly number[] = [];
  isShowBulb = false;
  isFinish = false;

  get itemRoot(): Node {
    return this.node.child('itemRoot')!;
  }

  /**
   * Reads config and isShowBulb, so both must be set before the component loads.
   */
  override onLoad(): void {
    this.initBatteryCon(this.config);
    this.showBulb(this.isShowBulb);
  }

  initBatteryCon(kinds: readonly number[]): void {
    this.itemRoot.destroyChildren();
    for (const kind of kinds) {
      const battery = instantiate(this.itemPrefab);
      battery.get(BatteryItemLogic)!.initBatteryNode(kind);
      battery.name = String(kind);
      joinColumn(this.itemRoot, [battery], slotY);
    }
  }
  showBulb(on: boolean): void {
    for (const name of ['spine', 'deng']) this.node.child(name)!.active = on;
  }
  getIsFinish(): boolean {
    return this.isFinish;
  }
  getIsEmpty(): boolean {
    return !this.itemRoot.children.length;
  }

  checkFinish(): boolean {
    const isFinish = this.isShowBulb && isFinished(kindsIn(this.itemRoot), MaxBatteryNum);
    // Acts on a change alone, so asking again about a lit case does not restart its glow. Undo can
    // turn the result back to false.
    if (isFinish !== this.isFinish) this.showDoor(isFinish);
    this.isFinish = isFinish;
    return isFinish;
  }

  private showDoor(isShut: boolean): void {
    const { node } = this;
    const [glow, animation] = [node.find('spine/lit')!, node.child('animation')!];
    node.child('menKai')!.active = !isShut;
    node.child('menGuan')!.active = isShut;
    // Without this, a glow still waiting in its delays could light a case that undo has just
    // opened again.
    stopTweens(glow);
    glow.opacity = 0;
    animation.active = false;
    if (!isShut) return;
    tween(glow)
      .delay(0.1)
      .call(() => {
        animation.active = true;
        animation.get(Figure)!.play('animation', false);
      })
      .delay(0.4)
      .call(() => (animation.active = false))
      .set({ opacity: 255, scale: 0.8 })
      .to(0.25, { scale: 1 }, ease.backOut)
      .start();
  }
}
