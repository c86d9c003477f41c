/*
 * Keeps one box of macarons as a stack: the items, the slots they stand in, and the motions that
 * lift, return and receive them. init has to come before the others that move macarons, because it
 * stores the slots and pictures and gathers the items from the node tree. Every addItem raises a
 * counter and every landing lowers it; the landing that reaches zero frees the box, checks whether
 * it is finished and only then calls onRest.
 */
import { App } from '../../../core/app/App';
import { assign, Component, type Node, type Picture, type Point, Sprite, stopTweens, tween } from '../../../engine';
import { isFinished, runLength } from '../../../kits/stackSort/model';

export const PackMacaronsEvent = { PackMacaronsSuc: 'PackMacaronsSuc' } as const;

export interface PackMacaronsInfo {
  type: number;
  macaronsSprite: Picture;
  boxSprite: Picture;
}

export class PackMacaronsMacarons extends Component {
  type = 0;

  get sprite(): Sprite {
    return this.node.get(Sprite)!;
  }
  /** Ends what it was doing, its entrance too, and begins a new motion. */
  go(seconds: number, { x, y }: Point) {
    // An entrance tween left running would pull the node back to its slot, and one cut short would
    // leave it half transparent.
    stopTweens(this.node);
    this.node.opacity = 255;
    return tween(this.node).to(seconds, { x, y });
  }
}

const shifted = (place: Point, by: Point): Point => ({ x: place.x + by.x, y: place.y + by.y });

export class PackMacaronsBox extends Component {
  /** The last one is the top. */
  items: PackMacaronsMacarons[] = [];
  /** Macarons still sliding into their slot. */
  moveNum = 0;
  /** It is the target of a move. */
  isMoving = false;
  isComplete = false;
  /** Hears when the last macaron of a move has landed. */
  onRest?: () => void;
  private infoMap!: ReadonlyMap<number, PackMacaronsInfo>;
  private poses: readonly Point[] = [];

  get itemRoot(): Node {
    return this.node.child('itemRoot')!;
  }
  get freeSlots(): number {
    return this.poses.length - this.items.length;
  }
  get types(): number[] {
    return this.items.map(({ type }) => type);
  }
  /**
   * For the types 1, 2, 2 the run is 2 long, so the slice starts at index 1.
   */
  get topRun(): PackMacaronsMacarons[] {
    return this.items.slice(this.items.length - runLength(this.types));
  }

  init(infoMap: ReadonlyMap<number, PackMacaronsInfo>, offset: Point, poses: readonly Point[]): void {
    this.infoMap = infoMap;
    this.poses = poses;
    this.items = this.itemRoot.all(PackMacaronsMacarons);
    this.items.forEach(({ node, sprite, type }, i) => {
      sprite.picture = infoMap.get(type)!.macaronsSprite;
      // Each starts 0.2 seconds after the one before: the third sets off at 0.4 and stands at 0.9.
      assign(node, shifted(poses[i], offset), { opacity: 0 });
      tween(node)
        .delay(0.2 * i)
        .to(0.5, { ...poses[i], opacity: 255 })
        .start();
    });
  }

  /** Lifts the top run, and answers its length. */
  selectTop(offset: Point): number {
    const run = this.topRun;
    for (const [i, item] of run.entries()) item.go(0.2, shifted(this.poses[i], offset)).start();
    return run.length;
  }
  getTopType(): number | undefined {
    return this.items.at(-1)?.type;
  }
  /**
   * Macarons that a move has popped are no longer in items, so only those left behind go back to
   * their slots.
   */
  back(): void {
    for (const item of this.topRun) item.go(0.2, this.poses[this.items.indexOf(item)]).start();
  }

  addItem(item: PackMacaronsMacarons): void {
    this.moveNum++;
    item.node.moveTo(this.itemRoot, 'place');
    item
      .go(0.2, this.poses[this.items.push(item) - 1])
      .call(() => {
        // Macarons of one move come in 0.1 seconds apart and slide for 0.2, so the counter can't
        // touch zero before the last one lands.
        if (--this.moveNum > 0) return;
        this.isMoving = false;
        this.checkItems();
        this.onRest?.();
      })
      .start();
  }
  checkItems(): void {
    if (!isFinished(this.types, this.poses.length)) return;
    // Set before showColor sends the event, so that whoever hears it already finds the box
    // complete.
    this.isComplete = true;
    this.showColor(this.items[0].type);
  }
  showColor(type: number): void {
    App.inst.dispatchEventWith(PackMacaronsEvent.PackMacaronsSuc, this);
    const color = this.node.child('color')!;
    color.get(Sprite)!.picture = this.infoMap.get(type)!.boxSprite;
    assign(color, { active: true, opacity: 0 });
    tween(color)
      .to(0.3, { opacity: 255 })
      .call(() => {
        this.node.child('colorLine')!.active = true;
        for (const name of ['white', 'whiteLine']) this.node.child(name)!.active = false;
      })
      .start();
  }
  hitTest(point: Point): boolean {
    return this.node.holds(point);
  }
}
