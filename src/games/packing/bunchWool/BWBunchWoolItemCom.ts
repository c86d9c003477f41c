/*
 * Holds one item's layers of wool and animates them being wound on or off. addWool and removeWool
 * work layer by layer: wind runs the motion and moves the thread's end, then colors changes,
 * showAtRest settles the layer, and finish reports once the run is through. colors lists the wool
 * from the bottom up and changes only when a layer's motion has ended, so during a move it still
 * shows the state before the current layer.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Color, Component, ease, Figure, type Node, type Picture, Sprite, tween } from '../../../engine';
import { SpineAnimName, threadEnd, windSeconds } from './woolLayer';

export enum BWBunchWoolSpineLocation {
  Bottom,
  SecondFloor,
  ThirdFloor,
  Top,
}

export interface BWBunchWoolSpineInfo {
  spine: Figure;
  /** Where the thread is attached while the layer winds or unwinds. */
  guadian: Node;
  /** Tells the colour to those who see colours poorly. */
  tag: Node;
}

/** Carries layers of wool. */
export class BWBunchWoolItemCom extends Component {
  static readonly MaxColorFloor = 4;

  /** From the bottom up, as many as it takes. */
  spineInfos: BWBunchWoolSpineInfo[] = [];
  colors: Color[] = [];
  tags: Readonly<Record<Color, Picture>> = {};
  shadow!: Node;
  isComplete = false;
  curGuadian?: Node;
  /** A run of several layers takes no longer than one. */
  pace = 1;

  override onLoad(): void {
    this.colors = [...this.colors];
    for (const floor of this.spineInfos.keys()) this.showAtRest(floor);
  }

  /**
   * Needs room for count layers. With one layer on and a count of 2 it fills floors 1 and 2,
   * calling itself again after the first push.
   */
  addWool(color: Color, count: number, done: () => void): void {
    const floor = this.colors.length;
    PlaySoundMgr.playSound('缠线');
    this.spineInfos[floor].spine.node.color = color;
    this.wind(floor, true, () => {
      this.colors.push(color);
      this.showAtRest(floor);
      if (count > 1) this.addWool(color, count - 1, done);
      else this.finish(done);
    });
  }
  removeWool(color: Color, count: number, done: () => void): void {
    const floor = this.colors.length - 1;
    this.wind(floor, false, () => {
      this.colors.pop();
      this.showAtRest(floor);
      if (count > 1) this.removeWool(color, count - 1, done);
      else this.finish(done);
    });
  }

  getTopColors(): Color[] {
    // For [red, blue, blue] the last differing index is 0, so slice(1) gives both blues. One
    // colour throughout, or no wool, gives -1 and thus the whole list.
    return this.colors.slice(this.colors.findLastIndex((color) => color !== this.colors.at(-1)) + 1);
  }
  getTopEmptyCount(): number {
    return this.spineInfos.length - this.colors.length;
  }
  getGuadian(): Node | undefined {
    return this.curGuadian;
  }
  checkComplete(): void {
    // Takes four equal layers, so an item with fewer floors never completes. After an undo this
    // turns the mark off again.
    this.setComplete(this.getTopColors().length >= BWBunchWoolItemCom.MaxColorFloor);
  }
  setComplete(complete: boolean): void {
    this.isComplete = complete;
    const [joy, lihua] = [this.node.child('joy')!, this.node.child('lihua')!];
    joy.active = complete;
    if (!complete) return;
    PlaySoundMgr.playSound('缠好');
    tween(joy).set({ scale: 0.6 }).to(0.3, { scale: 1 }, ease.backOut).start();
    lihua.active = true;
    lihua.get(Figure)!.play('animation').onComplete = () => {
      lihua.active = false;
    };
  }
  setActive(active: boolean): void {
    this.node.active = active;
    // The shadow is not a child of this node, so it has to be switched separately.
    this.shadow.active = active;
  }

  private wind(floor: number, isAdding: boolean, done: () => void): void {
    const { spine, guadian, tag } = this.spineInfos[floor];
    const layer = { wound: isAdding ? 0 : 1 };
    const follow = () => assign(guadian, threadEnd(layer.wound));
    tag.active = false;
    this.curGuadian = guadian;
    // Places the end before the tween's first update, or the thread would start from where this
    // layer last left it.
    follow();
    // Keeps the motion in step with the tween: at pace 3 each layer takes 0.1 seconds and the run
    // 0.3.
    spine.timeScale = this.pace;
    spine.play(SpineAnimName[isAdding ? 'add' : 'remove'][floor]);
    tween(layer, this)
      .to(windSeconds / this.pace, { wound: 1 - layer.wound })
      .call(done)
      .onUpdate(follow)
      .start();
  }
  private showAtRest(floor: number): void {
    const { spine, tag } = this.spineInfos[floor];
    const color = this.colors.at(floor);
    spine.play(color ? SpineAnimName.standby[floor] : SpineAnimName.none);
    tag.active = Boolean(color);
    if (!color) return;
    spine.node.color = color;
    tag.get(Sprite)!.picture = this.tags[color];
  }
  private finish(done: () => void): void {
    // Comes before done, as onAnimComplete reads isComplete.
    this.checkComplete();
    done();
  }
}
