import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  Component,
  component,
  Figure,
  type FigureData,
  Label,
  type Node,
  node,
  type TouchEvent,
  tween,
} from '../../../engine';
import { TapCounter } from '../../../kits/input/TapCounter';
import { sayWish } from '../../../kits/screen/nudge';

/** A cell of the grid: its number, its red marker, and what fingers do to it. */
export abstract class BHSCell extends Component {
  /** A double click turns this red cell into an ordinary one, once. */
  isCanCancelRed = false;
  /** Seen when it does. */
  crackEffect?: FigureData;

  private red = false;
  private num = -1;
  private first = false;
  private hidden = false;
  private isReady = false;
  private readonly clicks = new TapCounter();
  private isShaking = false;

  /** Only changes in play have side effects: a level names all values at once. */
  override build(): void {
    this.look('redNode').active = this.red;
    this.isReady = true;
    this.writeNumber();
    this.showAtStart();
    this.node.active = !this.hidden;
  }
  override onLoad(): void {
    if (this.isCanCancelRed) this.node.on('end', this.onTouchEnd, this);
  }

  get isShowRed(): boolean {
    return this.red;
  }
  set isShowRed(value: boolean) {
    this.red = value;
    if (!this.isReady) return;
    this.look('redNode').active = value;
    this.showGround(!value);
    this.gridNum = value ? 1 : -1;
  }
  /** The number on the cell, −1 for none; on a red one the step at which the path must enter it. */
  get gridNum(): number {
    return this.num;
  }
  set gridNum(value: number) {
    this.num = value;
    if (this.isReady) this.writeNumber();
  }
  get isStart(): boolean {
    return this.first;
  }
  set isStart(value: boolean) {
    this.first = value;
    if (!this.isReady) return;
    this.showStart(value);
    this.gridNum = value ? 1 : -1;
  }
  /** Out of the puzzle. */
  get isHide(): boolean {
    return this.hidden;
  }
  set isHide(value: boolean) {
    this.hidden = value;
    if (!this.isReady) return;
    this.node.active = !value;
    if (!value) return;
    this.isStart = false;
    this.isShowRed = false;
  }

  /** The cell joins the path as step `n`, or leaves it. */
  updateTouchShow(on: boolean, n = -1): void {
    this.showVisited(on);
    if (this.red) this.look('redNode').active = !on;
    else this.showGround(!on);
    if (on) this.gridNum = n;
    else if (!this.red) this.gridNum = -1;
  }

  /** Refuses to be entered now. */
  notCanShow(): void {
    if (this.isShaking) return;
    this.isShaking = true;
    const red = this.look('redNode');
    const { angle } = red;
    let shake = tween(red);
    for (let i = 0; i < 3; i++)
      shake = shake
        .to(0.05, { angle: angle + 10 })
        .to(0.1, { angle: angle - 10 })
        .to(0.05, { angle });
    shake
      .call(() => {
        this.isShaking = false;
      })
      .start();
  }

  onTouchEnd(event: TouchEvent): void {
    if (!this.isCanCancelRed || !this.red) return;
    if (!this.clicks.tap(event)) {
      // It is loose.
      this.notCanShow();
      sayWish(this.node, '双击');
      return;
    }
    const step = this.gridNum;
    const isEntered = !this.look('redNode').active;
    this.isShowRed = false;
    this.isCanCancelRed = false;
    // The path still lies on it.
    if (isEntered) this.updateTouchShow(true, step);
    this.burst();
  }

  private burst(): void {
    PlaySoundMgr.playSound('破裂');
    const { crackEffect } = this;
    if (!crackEffect) return;
    const bits = node('bits', {}, [component(Figure, { data: crackEffect, auto: 'animation' })]);
    this.node.add(bits);
    this.scheduleOnce(() => bits.destroy(), 0.6);
  }

  protected look(name: string): Node {
    return this.node.child(name)!;
  }
  /** What lies under an ordinary cell that is not on the path. */
  protected showGround(_on: boolean): void {}
  protected showVisited(_on: boolean): void {}
  protected showStart(_on: boolean): void {}
  protected showAtStart(): void {
    if (this.first) this.showStart(true);
  }

  private writeNumber(): void {
    this.look('numLabel').get(Label)!.text = this.num === -1 ? '' : String(this.num);
  }
}
