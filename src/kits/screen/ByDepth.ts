import { Component } from '../../engine';

/** On boards seen from above: what stands lower covers what stands behind it. */
export class ByDepth extends Component {
  override lateUpdate(): void {
    for (const child of this.node.children) child.zIndex = -Math.round(child.y);
  }
}
