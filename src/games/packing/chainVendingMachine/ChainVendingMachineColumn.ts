/*
 * Keeps one column of goods: their order, their places, the lamp that shows how full it is, and
 * the shutter while it is locked. The stage logic adds goods through addItem but takes them
 * straight out of items, after which it has to call sortItems and checkItems itself. Resting and
 * lifted places both come from arrange. A finished column reports back through LevelLogic with its
 * ownIndex, so both must be set before start.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, Component, type Node, stopTweens, tween } from '../../../engine';
import { isFinished, runLength } from '../../../kits/stackSort/model';
import { bounce, shakeHead } from '../../../kits/stackSort/motions';

/**
 * The values double as positions in lightString, so the two must keep the same order.
 */
export enum ChainVendingMachineLight {
  Red,
  Yellow,
  Green,
}

export const maxColumnNum = 4;

export class ChainVendingMachineItem extends Component {
  id = 0;
}

export class ChainVendingMachineColumn extends Component {
  static readonly lightString = ['红', '黄', '绿'];
  static readonly itemDeltaY = 30;
  static readonly upMoveY = 10;
  static readonly upScaleY = 1.2;

  isLock = false;
  /** From the back to the front. */
  items: ChainVendingMachineItem[] = [];
  lightState = ChainVendingMachineLight.Yellow;
  LevelLogic?: { setColumnComplete(index: number): void };
  /** Among the open columns. */
  ownIndex = -1;

  get itemRoot(): Node {
    return this.node.child('items')!;
  }
  get video(): Node {
    return this.node.child('video')!;
  }
  get frontId(): number | undefined {
    return this.items.at(-1)?.id;
  }
  get ids(): number[] {
    return this.items.map(({ id }) => id);
  }

  override onLoad(): void {
    // The order in which all() answers becomes the stacking order: the last one is the front.
    this.items = this.itemRoot.all(ChainVendingMachineItem);
    // Applies the lock given when the column was built, as the field alone switches no node.
    this.setLock(this.isLock);
  }
  override start(): void {
    this.sortItems();
    this.checkItems();
  }

  setLock(lock: boolean): void {
    this.isLock = lock;
    for (const name of ['iron1', 'iron2', 'lights']) this.node.child(name)!.active = !lock;
    this.video.active = lock;
  }
  showLight(state: ChainVendingMachineLight): void {
    for (const [i, name] of ChainVendingMachineColumn.lightString.entries())
      this.node.child('lights')!.child(name)!.active = i === state;
  }

  sortItems(): void {
    this.arrange(0);
  }
  /** Lifts the front run, and answers its length. */
  select(): number {
    SoundMgr.playSound('xuanzhong');
    const run = runLength(this.ids);
    this.arrange(run);
    return run;
  }
  selectedBack(): void {
    this.arrange(0);
  }
  addItem(item: ChainVendingMachineItem): void {
    item.node.moveTo(this.itemRoot, 'local');
    assign(item.node, { x: 0, y: 0 });
    this.items.push(item);
    this.sortItems();
    this.checkItems();
  }
  /** Nothing goes from or to here: its front item shakes its head, an empty column gives way. */
  refuse(): void {
    PlaySoundMgr.playSound('cuowu');
    const front = this.items.at(-1)?.node;
    if (front) shakeHead(front, 14);
    else bounce(this.node);
  }
  /**
   * Unless isFinished says Green, three items give Yellow and four give Red. Each call that finds
   * the column finished reports it again, so call this once per change.
   */
  checkItems(): void {
    const { Red, Yellow, Green } = ChainVendingMachineLight;
    const isComplete = isFinished(this.ids, maxColumnNum);
    this.lightState = isComplete ? Green : this.items.length < maxColumnNum ? Yellow : Red;
    this.showLight(this.lightState);
    if (isComplete) this.LevelLogic?.setColumnComplete(this.ownIndex);
  }

  /** Places are counted from the front, never from where an item is: hasty taps would add up. */
  private arrange(lifted: number): void {
    // With two lifted out of four, the places from the front are y 10, 40, 60 and 90, the first
    // two at scale 1.2.
    const { itemDeltaY, upMoveY, upScaleY } = ChainVendingMachineColumn;
    this.items.toReversed().forEach(({ node }, depth) => {
      const isUp = depth < lifted;
      // It may be shaking its head.
      stopTweens(node);
      // Leads back to angle 0 as well, since a stopped shake would leave the item tilted.
      tween(node)
        .to(0.2, { y: depth * itemDeltaY + (isUp ? upMoveY : 0), scale: isUp ? upScaleY : 1, angle: 0 })
        .start();
    });
  }
}
