import { Component, Figure } from '../../../../engine';

/** Someone in a queue. */
export class RoleNodeLogic extends Component {
  /** Its horizontal scale while it looks to the right. */
  roleScale = 1;

  /** The phases are setting off, the corridor and the last stretch; one gait serves for all. */
  playMove(phase: 1 | 2 | 3, pace: number): void {
    const figure = this.node.first(Figure)!;
    figure.timeScale = (phase === 2 ? 2.4 : 2) * pace;
    figure.play('yidong', true);
  }
  playIdle(): void {
    const figure = this.node.first(Figure)!;
    figure.timeScale = 1;
    figure.play('daiji', true);
  }
}
