import { Component } from '../../../engine';
import { Outline } from '../../../kits/shapes/outline';

/** A silhouette. Its outline stays in its own space, since the whole level moves when the screen changes. */
export class PkbEdge extends Component {
  outline!: Outline;

  override onLoad(): void {
    this.outline = Outline.of(this.node);
  }
}
