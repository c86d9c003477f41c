/*
 * Moves one piece on the screen and keeps the cell on which it stands. The game logic decides who
 * may step and calls moveFun or bump; this component changes the cell at once and lets the node
 * follow in a tween. In a cell x is the line and y the column, so a step's y moves the node
 * sideways and its x moves it down.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, ease, Figure, tween } from '../../../engine';
import { type Cell, type Direction, isSameCell, steps } from '../../../kits/grids/cells';
import { cellSize } from './board';

export enum MoveNodeType {
  None,
  EndPos,
  Role,
  Obstacle,
}

/** An animal, a crate or an end point. */
export class FMMoveNodeLogic extends Component {
  currNodeType = MoveNodeType.None;
  startPos: Cell = { x: 0, y: 0 };
  /** Where a role belongs. */
  Endpos: Cell = { x: 0, y: 0 };
  /** Its first child is a figure. */
  isHasSpine = false;
  /** One motion that is repeated, or one that is played once and one that follows it. */
  winAnim = ['shengli'];
  nodeScale = 0.8;
  currPos: Cell = { x: 0, y: 0 };
  nodeSpine?: Figure;

  get isHome(): boolean {
    return isSameCell(this.currPos, this.Endpos);
  }
  private get isMovable(): boolean {
    return this.currNodeType === MoveNodeType.Role || this.currNodeType === MoveNodeType.Obstacle;
  }

  override onLoad(): void {
    if (this.isHasSpine) this.nodeSpine = this.node.children[0].get(Figure);
    this.nodeSpine?.play('daiji', true);
    this.currPos = this.startPos;
    this.node.scale = this.nodeScale;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  moveFun(direction: Direction, time: number): void {
    if (!this.isMovable) return;
    const step = steps[direction];
    // A new object is put in place instead of changing the old one. The game logic finds stuck
    // pieces by comparing references, and startPos is the same object until the first step.
    this.currPos = { x: this.currPos.x + step.x, y: this.currPos.y + step.y };
    // Steps along a line turn the figure, so a step left gives a scaleX of -0.8. Steps up or down
    // keep the way it faced.
    if (step.y) this.node.scaleX = step.y * this.nodeScale;
    this.nodeSpine?.play('yidong', true);
    this.showHeart(false);
    tween(this.node)
      .by(time, { x: step.y * cellSize, y: -step.x * cellSize }, ease.sineOut)
      .call(() => {
        this.nodeSpine?.play('daiji', true);
        this.showHeart(this.isHome);
      })
      .start();
  }

  /** Who can't follow a swipe leans that way for a moment. */
  bump(direction: Direction, time: number): void {
    if (!this.isMovable) return;
    const step = steps[direction];
    // The child leans, not the node, so the node stays on its cell. A mirrored node would mirror
    // the lean too, which the sign undoes: facing left, a swipe to the right gives x = -9, seen as
    // a lean to the right.
    const [x, y] = [9 * step.y * Math.sign(this.node.scaleX), -9 * step.x];
    tween(this.node.children[0])
      .by(time / 2, { x, y })
      .by(time / 2, { x: -x, y: -y })
      .start();
  }

  onGameOver({ data }: Event<{ result: boolean }>): void {
    const { nodeSpine, winAnim } = this;
    if (!nodeSpine || !data.result) return;
    if (winAnim.length === 1) nodeSpine.play(winAnim[0], true);
    else if (winAnim.length === 2) nodeSpine.play(winAnim[0]).onComplete = () => nodeSpine.play(winAnim[1], true);
  }

  private showHeart(shown: boolean): void {
    const heart = this.node.child('heart');
    if (heart)
      tween(heart)
        .to(0.1, { scale: Number(shown) })
        .start();
  }
}
