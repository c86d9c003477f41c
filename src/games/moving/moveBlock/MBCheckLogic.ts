/*
 * Answers the requests that MBBlockMgr sends. It looks for blocks ahead and for tapes that hold,
 * then either calls `suc` and takes the block's tapes away, or shows what is in the way. Tapes and
 * blocks are matched by their boxes in the world, not by any stored link.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { rectsMeet, segmentMeetsRect } from '../../../engine/geometry';
import type { MBBlock } from './MBBlock';
import { MBBlockMgr } from './MBBlockMgr';
import { MBEventDef, type MoveRequest } from './MBEventDef';
import { MBObstacle } from './MBObstacle';

const sight = 1000;

/** Decides whether a block may leave: nothing straight ahead of its middle, and no obstacle across its way. */
export class MBCheckLogic extends Component {
  private blockMgr!: MBBlockMgr;
  private obstacles: MBObstacle[] = [];

  override onLoad(): void {
    this.blockMgr = this.node.first(MBBlockMgr)!;
    this.obstacles = this.node.all(MBObstacle);
    this.listenTo(App.inst, MBEventDef.CheckBlockCanMove, this.onCheckBlockCanMove);
  }

  private onCheckBlockCanMove({ data: { block, dir, suc, fail } }: Event<MoveRequest>): void {
    const from = block.node.worldPlace;
    const to = { x: from.x + dir.x * sight, y: from.y + dir.y * sight };
    const blocking = this.blockMgr.blocks.filter(
      (other) => other !== block && segmentMeetsRect(from, to, other.node.worldBoxOfAll()),
    );
    // The product is 0 when swipe and tape stand at right angles. A tape of {1, 0} holds against
    // {0, 1}, while {-1, 0} gives -1 and passes.
    const holding = this.obstacles.filter(
      (one) => this.blockIntersectObstacle(one, block) && one.dir.x * dir.x + one.dir.y * dir.y === 0,
    );
    if (!blocking.length && !holding.length) {
      suc();
      // `suc` only schedules the glide, so the block's box still touches its tapes here. Once it
      // had moved off, they would be missed.
      this.clearObstacle(block);
      return;
    }
    PlaySoundMgr.playSound('cuowu');
    // Both kinds of hindrance may be shown at once. With tapes alone, `fail` is not called and no
    // block blinks.
    if (holding.length)
      App.inst.dispatchEventWith(
        MBEventDef.CreateObstacleEffect,
        holding.map(({ node }) => node.worldPlace),
      );
    if (blocking.length) fail(blocking);
  }

  private clearObstacle(block: MBBlock): void {
    const gone = this.obstacles.filter((one) => this.blockIntersectObstacle(one, block));
    this.obstacles = this.obstacles.filter((one) => !gone.includes(one));
    for (const one of gone) one.remove();
  }
  private blockIntersectObstacle(obstacle: MBObstacle, block: MBBlock): boolean {
    return rectsMeet(obstacle.node.worldBoxOfAll(), block.node.worldBoxOfAll());
  }
}
