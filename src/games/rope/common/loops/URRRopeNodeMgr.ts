import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component, type Point } from '../../../../engine';
import { distanceToSegment } from '../../../../engine/geometry';
import { beckon } from '../../../../kits/screen/refusal';
import { type Click, URREventDef } from './URREventDef';
import { URRRopeNode } from './URRRopeNode';

/** Its children are the ropes and nothing else. */
export class URRRopeNodeMgr extends Component {
  private ends: URRRopeNode[] = [];

  override onLoad(): void {
    this.ends = this.node.all(URRRopeNode);
    this.listenTo(App.inst, URREventDef.ClickRopeNode, this.onClickRopeNode);
    this.listenTo(App.inst, URREventDef.CheckGameOver, this.onPlayPlayerAni);
  }

  onClickRopeNode({ data: { touchPos, callback } }: Event<Click>): void {
    // The ends of a rope that is gone must not swallow the taps on others.
    const hit = this.ends.find((end) => end.node.activeInTree && end.pointInEdgePolygon(end.node.toLocal(touchPos)));
    if (!hit) {
      this.showEnds(touchPos);
      callback?.();
      return;
    }
    const targetNode = hit.node;
    App.inst.dispatchEventWith(URREventDef.CheckRopeCanUnite, { targetNode, parent: targetNode.parent, callback });
  }
  /** Whoever taps a strand sees which ends the loop is taken off by. */
  private showEnds(touched: Point): void {
    for (const rope of this.node.children) {
      const ends = rope.all(URRRopeNode).map(({ node }) => node);
      const [a, b] = ends.map(({ worldPlace }) => worldPlace);
      if (distanceToSegment(touched, a, b) <= ends[0].width) for (const end of ends) beckon(end.child('knob')!);
    }
  }
  onPlayPlayerAni(): void {
    if (!this.node.children.length) App.inst.dispatchEventWith(URREventDef.PlayPlayerAni);
  }
}
