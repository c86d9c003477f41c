import { Component, type Picture } from '../../../engine';
import { BBLine } from './BBLine';

/** The lines of a chase board, and where its pieces begin. */
export class BBConfig extends Component {
  static inst: BBConfig;
  /** "0,3": a piece type and a point, one digit each. */
  originalPoints: readonly string[] = [];
  /** The marker of a taken point, by the type of the piece on it. */
  pointSpriteFrame: readonly Picture[] = [];
  lines: BBLine[] = [];

  override onLoad(): void {
    BBConfig.inst = this;
    this.lines = this.node.all(BBLine);
  }
}
