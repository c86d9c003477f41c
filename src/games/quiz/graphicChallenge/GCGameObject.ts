/*
 * Gives a figure its side, its motions and its way of reporting a loss. A subclass moves it in
 * onUpdate and calls contactAfter when it strikes; that report comes back as the GameOver event,
 * on which each figure plays its winning or losing motion. From then on isOver keeps later results
 * out.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Figure, type Node, type Point } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { report } from '../common/scenes/ReportedLogic';
import { GCSide, GCSpineAni } from './GCDef';

/**
 * A child named targetPos marks the spot to aim at; without one it is the node's own place.
 */
export const targetPoint = (of: Node): Point => (of.child('targetPos') ?? of).worldPlace;

/** A figure of either side; it acts out the first result. */
export class GCGameObject extends Component {
  selfType = GCSide.攻击者;
  resultAniLoop = true;
  haveMoreWinAni = false;
  winAnis: readonly string[] = [];
  haveMoreLoseAni = false;
  loseAnis: readonly string[] = [];
  winHide = false;
  loseHide = false;
  isOver = false;
  curSpineName = '';
  rigidBody?: RigidBody;
  protected figure?: Figure;

  get worldPos(): Point {
    return targetPoint(this.node);
  }

  override onLoad(): void {
    this.figure = this.node.first(Figure);
    this.rigidBody = this.node.get(RigidBody);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onUpdate(_dt: number): void {}
  gameOver(): void {
    if (this.rigidBody) this.rigidBody.velocity = { x: 0, y: 0 };
    report(false);
  }
  contactAfter(): void {
    report(false);
  }

  /**
   * A loop that is already playing goes on undisturbed, so this can be called at each update.
   * Without a figure nothing plays and onDone isn't called.
   */
  playAnimation(name: string, loop: boolean, onDone?: () => void): void {
    if (!this.figure || (loop && name === this.curSpineName)) return;
    this.curSpineName = name;
    const play = this.figure.play(name, loop);
    if (!loop) play.onEnd = onDone;
  }
  /**
   * Each motion starts the next when it ends, and the last one loops: of two names the first plays
   * once, the second goes on.
   */
  playMoreAni([name, ...rest]: readonly string[]): void {
    if (name) this.playAnimation(name, !rest.length, () => this.playMoreAni(rest));
  }

  private onGameOver({ data }: Event<boolean>): void {
    if (this.isOver) return;
    this.isOver = true;
    // True lets 被攻击者 win and 攻击者 lose, false the reverse. A 0, which report also takes, equals
    // neither, so both sides lose.
    const wins = data === (this.selfType === GCSide.被攻击者);
    if (wins ? this.haveMoreWinAni : this.haveMoreLoseAni) this.playMoreAni(wins ? this.winAnis : this.loseAnis);
    else this.playAnimation(wins ? GCSpineAni.Win : GCSpineAni.Lose, this.resultAniLoop);
    if (wins ? this.winHide : this.loseHide) this.node.active = false;
  }
}
