import { ease, type Figure, type Picture, Sprite, stopTweens, tween } from '../../../engine';
import { BHSCell } from './BHSCell';

/** A cell that turns into a block when the path enters it. */
export class BHSGridNode extends BHSCell {
  /** Pictures for the visited look. */
  showSprFramArr: readonly Picture[] = [];
  /** What the cells show at the end. */
  winShowSprArr: readonly Picture[] = [];
  winShowSprIndex = 0;
  /** Replaces the visited picture. */
  showSpine?: Figure;
  private frame = 0;

  get showSprIndex(): number {
    return this.frame;
  }
  set showSprIndex(value: number) {
    this.frame = value;
    if (this.node) this.wear(this.showSprFramArr[value]);
  }

  override build(): void {
    this.wear(this.showSprFramArr[this.frame]);
    this.visited.active = false;
    super.build();
  }

  /** Its part of the picture that a finished board shows. */
  showWin(): void {
    this.look('numLabel').active = false;
    this.wear(this.winShowSprArr[this.winShowSprIndex]);
    this.pop(0.8, 1.12);
  }

  protected override showGround(on: boolean): void {
    this.look('gridBg').active = on;
  }
  protected override showStart(on: boolean): void {
    this.showVisited(on);
    this.showGround(!on);
  }
  protected override showAtStart(): void {
    this.showGround(!this.isShowRed);
    super.showAtStart();
  }
  protected override showVisited(on: boolean): void {
    this.visited.active = on;
    if (!on) return;
    this.showSpine?.play('animation', true);
    this.pop(0.7, 1.1);
  }

  private get visited() {
    return this.showSpine?.node ?? this.look('showNode');
  }
  private wear(picture: Picture | undefined): void {
    const sprite = this.look('showNode').get(Sprite);
    if (sprite && picture) sprite.picture = picture;
  }
  private pop(from: number, over: number): void {
    const { visited } = this;
    stopTweens(visited);
    visited.scale = from;
    tween(visited).to(0.08, { scale: over }, ease.quadOut).to(0.1, { scale: 1 }, ease.smooth).start();
  }
}
