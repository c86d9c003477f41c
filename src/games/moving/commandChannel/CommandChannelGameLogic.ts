/*
 * Runs one stage of ships: a touch goes to the ship under it, and each update moves the ships,
 * retires those outside and then looks for a win or a jam. The order of siblings around the mask
 * decides which ships can be flipped, so stopping, undoing and the flip tool all reorder them.
 * Moves are stacked here by ship, while each ship keeps its own earlier poses.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, overlaps, type Rect, type TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { CommandChannelMoveState } from './CommandChannelDef';
import { CommandChannelShip } from './CommandChannelShip';

/** One stage: it is won when every ship has left; it can't be lost. */
export class CommandChannelGameLogic extends Component {
  ships: CommandChannelShip[] = [];
  touch!: Node;
  /** Dims all but the ships that can be flipped, which are those after it among its siblings. */
  mask!: Node;
  /** The ships in the order of their moves. */
  readonly stepStack: CommandChannelShip[] = [];
  isSelectToFlip = false;
  /**
   * Updates after the last ship has left find the stage won again; this lets the event go out
   * once.
   */
  private isWon = false;
  private wereOverlapsOn = true;

  /** Who is outside has left. It follows the screen, which may change in play. */
  get outRect(): Rect {
    return this.node.child('outRect')!.worldBox();
  }

  override onLoad(): void {
    this.ships = this.node.all(CommandChannelShip);
    for (const ship of this.ships) ship.levelLogic = this;
    this.touch = this.node.find('harbour/touch')!;
    this.mask = this.node.find('harbour/fleet/mask')!;
    this.mask.active = false;
    this.touch.on('start', this.onTouchStart, this);
  }
  /**
   * The switch is shared, so its former value is kept for onDisable to put back.
   */
  override onEnable(): void {
    this.wereOverlapsOn = overlaps.enabled;
    overlaps.enabled = true;
  }
  override onDisable(): void {
    overlaps.enabled = this.wereOverlapsOn;
  }

  /**
   * While a flip is awaited, a tap on a ship below the mask still counts as a tap to move, and the
   * choice stays open.
   */
  onTouchStart({ location }: TouchEvent): void {
    const ship = this.ships.find(({ node }) => node.active && rectHolds(node.worldBox(), location));
    if (!ship) return;
    if (!this.isSelectToFlip || ship.node.siblingIndex < this.mask.siblingIndex) {
      ship.onClickToMove();
      return;
    }
    PlaySoundMgr.playSound('sink');
    ship.flip();
    this.mask.active = false;
    this.isSelectToFlip = false;
  }

  onUpdate(dt: number): void {
    const { outRect } = this;
    // Taken before the ships move, so a ship that stops in this very update still counts. In the
    // next one it no longer does, which keeps a tip from being repeated.
    const busy = this.ships.filter(({ node, moveState }) => node.active && moveState !== CommandChannelMoveState.Stop);
    for (const ship of this.ships) {
      if (ship.node.active && rectHolds(outRect, ship.node.worldPlace)) ship.onUpdate(dt);
      else ship.node.active = false;
    }
    if (this.isAllShipMoveOut()) this.win();
    // Nothing loses here, so a player could go on tapping for ever.
    else if (busy.length && this.ships.every((ship) => !ship.node.active || ship.isHeld()))
      CommonTipSystem.showCommonTip('船都堵住了，撤回或翻转一艘吧');
    else if (busy.some((ship) => ship.isNoseToNose())) CommonTipSystem.showCommonTip('两船顶住了，撤回或翻转一艘吧');
  }

  /**
   * Lifts the ship to just above the mask. With the mask at 3, a ship from below leaves a gap that
   * drops the mask to 2, so index 3 is right; one from above needs 4.
   */
  onShipStop({ node }: CommandChannelShip): void {
    const at = this.mask.siblingIndex;
    node.siblingIndex = node.siblingIndex < at ? at : at + 1;
  }
  /**
   * A ship calls this as it notes its own pose, so both stacks stay in step.
   */
  pushStep(ship: CommandChannelShip): void {
    this.stepStack.push(ship);
  }
  revoke(): void {
    this.stepStack.pop()?.revoke();
  }
  flip(): void {
    // Ships under way go below the mask, so they can't be chosen until they stop.
    for (const { node, moveState } of this.ships) {
      if (moveState === CommandChannelMoveState.Stop) continue;
      const at = this.mask.siblingIndex;
      node.siblingIndex = node.siblingIndex < at ? at - 1 : at;
    }
    this.mask.active = true;
    this.isSelectToFlip = true;
  }

  isAllShipMoveOut(): boolean {
    return this.ships.every(({ node }) => !node.active);
  }
  win(): void {
    if (this.isWon) return;
    this.isWon = true;
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
