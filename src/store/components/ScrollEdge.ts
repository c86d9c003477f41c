import { Component, type ScrollView } from '../../engine';

/** Shows its node only while something of a list lies hidden behind the list's upper edge. */
export class ScrollEdge extends Component {
  /** None: nothing scrolls yet. */
  list?: ScrollView;

  override update(): void {
    this.node.opacity = 255 * Math.min(1, Math.max(0, (this.list?.offset ?? 0) / 30));
  }
}
