import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { ease, type TouchEvent, tween } from '../../../engine';
import { notYet } from '../../../kits/input/notYet';
import { PackingGameLogic } from '../../../kits/packingGrid/PackingGameLogic';
import type { PackingPiece } from '../../../kits/packingGrid/PackingPiece';

/** The packing grid with people, who walk every step: to their slot first, and to the car when the fill tool calls. */
export class GetIntoCarGameLogic extends PackingGameLogic {
  /** The fill tool holds off all touches until the car is full. */
  private isBlocking = false;
  /** Those whom the fill tool called stay in the count until the next car is there, or the last one leaves. */
  private uncounted = 0;

  protected override get remaining(): number {
    return super.remaining + this.uncounted;
  }

  override onDisable(): void {
    super.onDisable();
    this.unblock();
  }
  override touchMap(event: TouchEvent): void {
    if (!this.isBlocking) super.touchMap(event);
  }

  protected override mayBoard(role: PackingPiece): boolean {
    return !role.isMoving;
  }
  /** They jump out of the crowd and walk to the door. */
  protected override bringIn(roles: PackingPiece[], first: number): void {
    this.isBlocking = true;
    this.uncounted += roles.length;
    BlockTouchUI.showUI(notYet);
    for (const [i, role] of roles.entries())
      tween(role.node)
        .to(0.5 + 0.05 * i, { y: this.door.y - 50 }, ease.backOut)
        .call(() => this.moveToBox(role, first + i))
        .start();
  }
  protected override boxMoveOut(): void {
    if (this.isBlocking) this.field.updateMapRow();
    this.unblock();
    if (!this.grid.remaining) {
      this.uncounted = 0;
      this.showCurNum();
    }
    super.boxMoveOut();
  }
  protected override onBoxArrived(): void {
    this.uncounted = 0;
  }

  private unblock(): void {
    if (this.isBlocking) BlockTouchUI.hide();
    this.isBlocking = false;
  }
}
