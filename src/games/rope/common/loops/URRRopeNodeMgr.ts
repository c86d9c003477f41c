import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component } from '../../../../engine';
import { hear } from '../ropes/hear';
import { type Click, URREventDef } from './URREventDef';
import { URRRopeNode } from './URRRopeNode';

/** Its children are the ropes and nothing else. */
export class URRRopeNodeMgr extends Component {
  private ends: URRRopeNode[] = [];
  private stopHearing?: () => void;

  onLoad(): void {
    this.ends = this.node.all(URRRopeNode);
    this.stopHearing = hear(this, {
      [URREventDef.ClickRopeNode]: this.onClickRopeNode,
      [URREventDef.CheckGameOver]: this.onPlayPlayerAni,
    });
  }
  onDisable(): void {
    this.stopHearing?.();
  }

  onClickRopeNode({ data: { touchPos } }: Event<Click>): void {
    // The ends of a rope that is gone must not swallow the taps on others.
    const hit = this.ends.find((end) => end.node.activeInTree && end.pointInEdgePolygon(end.node.toLocal(touchPos)));
    if (!hit) return;
    const targetNode = hit.node;
    App.inst.dispatchEventWith(URREventDef.CheckRopeCanUnite, { targetNode, parent: targetNode.parent });
  }
  onPlayPlayerAni(): void {
    if (!this.node.children.length) App.inst.dispatchEventWith(URREventDef.PlayPlayerAni);
  }
}
