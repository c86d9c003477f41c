import { App } from '../../../../core/app/App';
import { Component, ease, instantiate, type Node, type Prefab, tween } from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { isTap } from '../../../../kits/input/isTap';

/** A cell of the runner's board: plain, an obstacle, or hidden, which is a hole. */
export abstract class HexCell extends Component {
  isObscale = false;
  isLucency = true;
  /** It takes no tap. */
  isSelected = false;
  canClick = true;
  /** Row by row. */
  index = 0;
  obscalePreafb!: Prefab;

  get isHidden(): boolean {
    return this.isObscale && this.isLucency;
  }
  get isFree(): boolean {
    return !this.isObscale && !this.isSelected;
  }
  get takesTap(): boolean {
    return this.canClick && this.isFree;
  }

  makeObstacle(isLucency: boolean): void {
    this.isObscale = true;
    this.isLucency = isLucency;
    this.node.destroyChildren();
    this.node.active = !isLucency;
    if (!isLucency) this.node.add(instantiate(this.obscalePreafb));
  }

  /** Drops a piece on the cell, unless one is there. */
  addObscale(): void {
    if (this.node.children.length) return;
    const piece: Node = instantiate(this.obscalePreafb);
    this.node.add(piece);
    piece.scale = 0.4;
    tween(piece).to(0.2, { scale: 1 }, ease.backOut).start();
  }

  /** Shows that the obstacle holds. */
  swell(): void {
    for (const piece of this.node.children)
      tween(piece).delay(0.2).to(0.1, { scale: 1.2 }, ease.quadOut).to(0.25, { scale: 1 }, ease.backOut).start();
  }

  protected hearTaps(onTap: () => void): void {
    this.node.on('end', onTap, this);
    // A fingertip may roll off the cell. The end of the level cancels the touch of one that still rests here.
    this.node.on('cancel', (event) => isTap(event) && !LevelOutcome.isDecided && onTap.call(this), this);
  }
  /** Taps are refused between these two events. */
  protected restBetween(begins: string, ends: string): void {
    this.listenTo(App.inst, begins, () => {
      this.canClick = false;
    });
    this.listenTo(App.inst, ends, () => {
      this.canClick = true;
    });
  }
}
