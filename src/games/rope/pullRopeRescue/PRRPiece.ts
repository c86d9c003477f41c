import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import type { Node, Point, TouchEvent } from '../../../engine';
import { assign } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { PieceFinger } from '../../../kits/input/PieceFinger';

/** A figure is carried so far above the finger, or it seems to stand in the cell below. */
const lifted = 30;

type DropHandler = (event: TouchEvent, node: Node, isWolf: boolean) => void;

/** What wolf and prey share: they may be carried to another cell, and they hear how it ends. */
export abstract class PRRPiece extends Actor {
  isCanDrag = false;
  protected abstract readonly isWolf: boolean;
  private touchStartPos?: Point;
  private touchEndCallback?: DropHandler;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, 'gameOver', this.onGameOver);
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
  }

  setTouchEndCallback(handler: DropHandler): void {
    this.touchEndCallback = handler;
  }
  resetPos(): void {
    assign(this.node, this.touchStartPos);
  }
  /** The search has begun: who is still in the air goes back to where he was. */
  settle(): void {
    this.resetPos();
    this.isCanDrag = false;
  }
  onGameOver({ data }: Event<{ result: boolean }>): void {
    if (data.result) this.onPlayerWon();
  }

  protected abstract onPlayerWon(): void;
  protected onTouchMove(event: TouchEvent): void {
    if (!this.isCanDrag) return;
    this.node.worldPlace = event.location;
    this.node.y += lifted;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.touchStartPos = { x: this.node.x, y: this.node.y };
    else if (event.type === 'move') this.onTouchMove(event);
    else if (!this.isCanDrag) return;
    else {
      if (event.type === 'end') this.touchEndCallback?.(event, this.node, this.isWolf);
      else if (event.interrupted) this.resetPos();
      this.touchStartPos = undefined;
    }
  }
}
