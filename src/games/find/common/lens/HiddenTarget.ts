import { Component, Label, type Node, type Point, type TouchEvent, tween } from '../../../../engine';
import { TapCounter } from '../../../../kits/input/TapCounter';

/** Something that only the lens shows. Its first child is its picture, its second the area of a double tap. */
export abstract class HiddenTarget extends Component {
  /** Found by a double tap on the lens, not by a drag. */
  isNeedClick = false;
  /** How small the picture of such a target begins. */
  scaleNum = 0.5;
  /** The word on its tag. */
  hintText = '双击';
  /** Outside the hidden layer: shows without the lens where it was found. */
  sticker?: Node;
  /** What points to it in the tip, until it is found. */
  tipRing?: Node;
  private isFound = false;
  private readonly taps = new TapCounter('fromFirst');

  get isFind(): boolean {
    return this.isFound;
  }
  set isFind(isFound: boolean) {
    this.isFound = isFound;
    if (this.tipRing) this.tipRing.active = !isFound;
  }

  /** Still to be found: a tiny one has its tag until its double tap. */
  get isLeft(): boolean {
    return this.isNeedClick ? !!this.node.child('hint') : !this.isFind;
  }

  get picture(): Node {
    return this.node.children[0];
  }
  get touchNode(): Node {
    return this.node.child('touchNode')!;
  }

  override onLoad(): void {
    if (this.isNeedClick) this.picture.scale = this.scaleNum;
  }

  abstract setFind(): void;

  getIsNeedClick(): boolean {
    return this.isNeedClick;
  }
  isHitAt(world: Point): boolean {
    return this.node.children[1].holds(world);
  }
  /** Only the middle of the glass takes double taps, so farther out its tag asks to drag the lens on. */
  tellWish(isInMiddle: boolean): void {
    const tag = this.node.child('hint')?.first(Label);
    if (tag && this.hintText === '双击') tag.text = isInMiddle ? '双击' : '拖一拖';
  }
  /** Takes away the sign that asks for a double tap. */
  dropHint(): void {
    this.node.child('hint')?.destroy();
  }

  /** For levels in which a target takes double taps without the lens. */
  startTouchEvent(): void {
    this.touchNode.on('start', this.onOwnTouch, this);
  }
  endTouchEvent(): void {
    this.touchNode.off('start', this.onOwnTouch, this);
  }

  protected markFound(): void {
    this.isFind = true;
    this.node.child('circle')!.active = true;
    if (!this.sticker) return;
    this.sticker.worldPlace = this.node.worldPlace;
    this.sticker.active = true;
  }

  private onOwnTouch(event: TouchEvent): void {
    if (!this.taps.tap(event)) return;
    tween(this.node)
      .to(0.3, { scale: 1 })
      .call(() => this.setFind())
      .start();
  }
}
