/*
 * Answers a block's question whether its way is free. It calls back if no other block's box meets
 * the asked one, and otherwise stays silent, which the asker takes as a refusal.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { type IntersectRequest, SREventDef } from './SREventDef';
import { SRMoveBlock } from './SRMoveBlock';

/** Keeps the blocks below it apart. */
export class SRMoveBlockMgr extends Component {
  blocks: SRMoveBlock[] = [];

  override onLoad(): void {
    // Gathered once, so blocks added later would not be seen; their boxes are read afresh at every
    // question.
    this.blocks = this.node.all(SRMoveBlock);
    this.listenTo(App.inst, SREventDef.CheckBlockIntersect, this.onCheckBlockIntersect);
  }

  onCheckBlockIntersect({ data: { gid, worldRect, callback } }: Event<IntersectRequest>): void {
    if (!this.blocks.some((block) => block.gid !== gid && rectsMeet(worldRect, block.getBoundingBoxToWorld())))
      callback();
  }
}
