/*
 * Runs a round in which a rope has to keep attackers away from their prey until the countdown
 * ends. The rope is updated in every call of update, but countdown, pullers, players and attacks
 * wait in onUpdateFrameLoop until the rope is drawn. Attackers are sent to the nearest prey that
 * the line between the posts leaves open. A loss arrives as a GameOver event, a win from the
 * countdown, and isGameOver lets the first of them count.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point } from '../../../engine';
import { distance, pointInPolygon, segmentMeetsPolygon, segmentsMeet } from '../../../engine/geometry';
import { CommonSpineAni } from '../../../kits/screen/CommonSpineAni';
import { DLPConstant, DLPEventDef, type DrawRequest } from '../common/rope/DLPDef';
import { DrawlinePuzzleGameLogic } from '../common/rope/DrawlinePuzzleGameLogic';
import { DLPMovePlayerBase } from './DLPMovePlayerBase';
import { DLPAttacker, DLPBeAttacker, DLPPullRopePlayer, type Verdict } from './roles';

const { Idle, Win, Lose } = DLPConstant.SpineAni;
const fightTime = 0.8;

/** The defence: the tightened rope has to part all attackers from their prey until the time is over. */
export class DLPGameLogic1 extends DrawlinePuzzleGameLogic {
  /**
   * Seconds of grace, counted from the finished rope and not from the start of the level.
   */
  delayAttackTime = 3;
  isNeedAttack = true;
  /**
   * Off by default; a loss then ends without the fight scene.
   */
  needPlayAttackEffect = false;
  isGameOver = false;
  private delayAttackTimeCount = 0;
  private _pullPlayers: DLPPullRopePlayer[] = [];
  private _players: DLPMovePlayerBase[] = [];
  private _attacks: DLPAttacker[] = [];
  private _beAttacks: DLPBeAttacker[] = [];

  override onLoad(): void {
    super.onLoad();
    this._pullPlayers = this.node.all(DLPPullRopePlayer);
    this._players = this.node.all(DLPMovePlayerBase);
    this._attacks = this.node.all(DLPAttacker);
    this._beAttacks = this.node.all(DLPBeAttacker);
    this.listenTo(App.inst, DLPEventDef.DrawTalentCheckCanDraw, this.onDrawTalentCheckCanDraw);
    this.listenTo(App.inst, DLPEventDef.RopeDeleteFinish, this.onRopeDeleteFinish);
  }

  override update(dt: number): void {
    this.rope.onUpdate(dt);
  }
  override onUpdateFrameLoop(dt: number): void {
    // The rope itself goes on moving through update, even when the round has been decided.
    if (!this.rope.drawFinish || this.isGameOver) return;
    this.countDown.onUpdate(dt);
    this.farmersPullRope();
    for (const player of this._players) player.onUpdate();
    if (this.isNeedAttack) this.checkAttack(dt);
  }

  /**
   * Allows a piece of rope by calling suc, and refuses it by staying silent. The end point is
   * tested as well because a piece wholly inside a body crosses none of its edges.
   */
  onDrawTalentCheckCanDraw({ data: { line, suc } }: Event<DrawRequest>): void {
    const isInTheWay = ({ node, polygonPoints }: DLPMovePlayerBase) => {
      // The polygon is in the player's own coordinates, so the line is brought there instead of
      // the polygon into the world.
      const [from, to] = line.map((end) => node.toLocal(end));
      return pointInPolygon(to, polygonPoints) || segmentMeetsPolygon(from, to, polygonPoints);
    };
    if (!this._players.some(isInTheWay)) suc();
  }

  /**
   * Without a rope the round is lost if at least one attacker has open prey. The verdict has no
   * second target, so no fight is shown for it.
   */
  onRopeDeleteFinish(): void {
    if (this.isGameOver || !this._attacks.some(({ node }) => this.preyOf(node).length)) return;
    const verdict: Verdict = { targets: [this, undefined], result: false };
    App.inst.dispatchEventWith(EventDef.GameOver, verdict);
  }

  onCountDownTimeFinish(): void {
    // Set first, so that a verdict which comes in during the delay before the end is dropped by
    // onGameOver.
    this.isGameOver = true;
    this.gameOver(true, this.successDelayTime);
    this.playPlayerResultAni(true);
    PlaySoundMgr.playSound(DLPConstant.Sound.shengli);
  }

  onGameOver({ data: { targets, result } }: Event<Verdict>): void {
    // The first verdict counts; later attackers change nothing.
    if (this.isGameOver) return;
    this.isGameOver = true;
    if (result) return;
    const [first, second] = targets;
    if (this.needPlayAttackEffect && second) this.showFight(first.node, second.node);
    this.gameOver(false, this.failDelayTime);
  }

  /**
   * The frame that fills the delay still returns, so the first attack comes one frame later. An
   * attacker whose prey is all shielded gets no order in that frame.
   */
  private checkAttack(dt: number): void {
    if (this.delayAttackTimeCount < this.delayAttackTime) {
      this.delayAttackTimeCount += dt;
      return;
    }
    for (const attacker of this._attacks) {
      const nearest = getToTargetPointMinDistance(this.preyOf(attacker.node), attacker.node);
      // Passes a fresh point, so the attacker gets the place of this moment and not the node
      // itself.
      if (nearest) attacker.attack({ x: nearest.x, y: nearest.y });
    }
  }

  /** Those whom the line between the posts does not shield. */
  private preyOf(attacker: Node): Node[] {
    const { ropeStartPos, ropeEndPos } = this.rope;
    return this._beAttacks
      .map(({ node }) => node)
      .filter((prey) => !segmentsMeet(attacker, prey, ropeStartPos, ropeEndPos));
  }

  /**
   * Both fighters are hidden by one callback, but the other brings back the prey alone, standing
   * still, before all players get their result.
   */
  private showFight(attacker: Node, prey: Node): void {
    const hide = () => {
      attacker.active = false;
      prey.active = false;
    };
    const end = () => {
      const player = prey.get(DLPMovePlayerBase)!;
      prey.active = true;
      player.playAnimation(Idle, true);
      player.rigidBody.velocity = { x: 0, y: 0 };
      this.playPlayerResultAni(false);
    };
    const middle = { x: (attacker.x + prey.x) / 2, y: (attacker.y + prey.y) / 2 };
    CommonSpineAni.showAttackEffect(this.node, middle, fightTime, this, hide, end);
  }

  private farmersPullRope(): void {
    for (const farmer of this._pullPlayers) farmer.playPullRopeAni();
  }
  private playPlayerResultAni(win: boolean): void {
    // Attackers win when the player loses: for a loss, false === false gives an attacker Win,
    // while false === true gives the prey Lose.
    for (const player of this._players) player.playAnimation(win === !player.node.get(DLPAttacker) ? Win : Lose, true);
  }
}

/**
 * An empty list yields undefined through list[0], which the caller takes as no prey. At equal
 * distance the earlier one stays.
 */
const getToTargetPointMinDistance = (list: readonly Point[], point: Point): Point | undefined =>
  list.reduce((best, one) => (distance(one, point) < distance(best, point) ? one : best), list[0]);
