/*
 * Matches the start of a swipe to a block, asks by an App event whether it may go, and acts on the
 * answer. The request carries two callbacks: `suc` sends the block off, `fail` makes the blocks in
 * its way blink. MBCheckLogic answers it and reads the same `blocks` list.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { sayWish } from '../../../kits/screen/nudge';
import { MBBlock } from './MBBlock';
import { MBEventDef, type MoveRequest, type Swipe } from './MBEventDef';

/** Finds the block that was swiped, and sends it off if it may go. */
export class MBBlockMgr extends Component {
  blockMoveSpeed = 500;
  /** Those still on the board. */
  blocks: MBBlock[] = [];

  override onLoad(): void {
    this.blocks = this.node.all(MBBlock);
    this.listenTo(App.inst, MBEventDef.TouchEnd, this.onTouchEnd);
  }

  private onTouchEnd({ data: { startPos, dir, isTap } }: Event<Swipe>): void {
    const block = this.blocks.find(({ node }) => rectHolds(node.worldBoxOfAll(), startPos));
    if (!block) return;
    if (!dir.x && !dir.y) {
      if (isTap) sayWish(block.node, '滑一滑');
      return;
    }
    const request: MoveRequest = {
      block,
      dir,
      suc: () => {
        // Taken off the list before it glides away, so a block in flight can neither be swiped
        // again nor stand in another's way. The game therefore ends when the last one departs, not
        // when it has faded.
        this.blocks = this.blocks.filter((other) => other !== block);
        block.leave(dir, this.blockMoveSpeed);
        PlaySoundMgr.playSound('chou');
        if (!this.blocks.length) App.inst.dispatchEventWith(EventDef.GameOver, true);
      },
      fail: (blocking) => this.playNoMoveAnimation(blocking),
    };
    App.inst.dispatchEventWith(MBEventDef.CheckBlockCanMove, request);
  }

  private playNoMoveAnimation(blocks: readonly MBBlock[]): void {
    for (const block of blocks) block.playObstacleAnimation();
  }
}
