/*
 * Runs the physics side of a rope level and keeps count of who has landed. The end of a line
 * rebuilds the set of what hangs; a piece's ground report goes to that set while it is tied, or
 * into the landed sets once it is down, and then the subclass judges in checkResult. The physics
 * settings are shared, so the step is changed on load and put back on disable.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Label, type Node } from '../../../../engine';
import { type BodyType, physics, RigidBody } from '../../../../engine/physics';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { RopeCutRescueGameLogic } from '../../../../kits/rescue/RopeCutRescueGameLogic';
import { HangingSet } from '../../common/ropes/HangingSet';
import { ropeStep, usualStep } from '../../common/ropes/RopeDef';
import type { Report, RescuePiece } from './RescuePiece';
import { RopeCutRescueDrawLogic3 } from './RopeCutRescueDrawLogic3';

/** What levels with physics ropes share: who still hangs from the wall, and who has landed. */
export abstract class RopedGameLogic<Piece extends RescuePiece> extends RopeCutRescueGameLogic {
  /** Those that must land, and those that must keep a rope. */
  beAttackAni: Piece[] = [];
  attackAni: Piece[] = [];
  /** The ropes on the wall. */
  ropeNodeArr: Node[] = [];
  /** Of all bodies; a negative one pulls upwards. */
  gravity = 1;
  drawLogic!: RopeCutRescueDrawLogic3;
  isGameOver = false;
  protected readonly hasDropBeAttackAnimal = new Set<Node>();
  protected readonly hasDropAttackAnimal = new Set<Node>();
  private readonly hanging = new HangingSet(RopeCutRescueEvent.BrokenAllRope);

  override onLoad(): void {
    super.onLoad();
    physics.enabled = true;
    physics.step = ropeStep;
    this.drawLogic = this.node.first(RopeCutRescueDrawLogic3)!;
    this.listenTo(App.inst, RopeCutRescueEvent.KnifeMoveEnd, this.onKnifeMoveEnd);
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalDropGround, this.onAnimalDropGround);
    PlaySoundMgr.playMusic('bgm');
    // Read once, so gravity has to be set before loading; a later change of the field does not
    // reach these bodies.
    for (const body of this.node.all(RigidBody)) body.gravityScale = this.gravity;
  }
  override onDisable(): void {
    super.onDisable();
    physics.step = usualStep;
  }

  /** For tuning: takes the world's settings from four fields among the level's children. */
  applyPhy(): void {
    // The fields are 1EditBox to 4EditBox; a rate of 60 gives a step of 1/60 second. A missing
    // field becomes NaN, which in the first one switches physics off.
    const [on, rate, velocity, position] = [1, 2, 3, 4].map((n) =>
      Number(this.node.child(`${n}EditBox`)?.first(Label)?.text),
    );
    physics.enabled = on === 1;
    physics.step = { every: 1 / rate, velocity, position };
    console.log(on, rate, velocity, position);
  }

  /** After every landing. */
  protected abstract checkResult(): void;

  /**
   * Compares counts: 2 landed of 3 listed is false. With no prey listed, 0 equals 0 and the answer
   * is true.
   */
  protected get isPreyDown(): boolean {
    return this.hasDropBeAttackAnimal.size === this.beAttackAni.length;
  }
  /**
   * Goes by the ropes, not by the landing, so an attacker that is still falling counts.
   */
  protected get isAttackerLoose(): boolean {
    return this.attackAni.some((piece) => piece.getIsAllRopeBroken());
  }
  protected setBodies(type: BodyType): void {
    for (const { node } of [...this.beAttackAni, ...this.attackAni]) {
      const body = node.get(RigidBody);
      if (body) body.type = type;
    }
  }

  private onKnifeMoveEnd(): void {
    // A false answer from rebuild ends the drawing of lines.
    if (!this.hanging.rebuild(this.ropeNodeArr)) this.drawLogic.setIsCanDraw(false);
  }
  private onAnimalDropGround({ data: { animalNode, isBeAttack, isDrop } }: Event<Report>): void {
    if (!isDrop) {
      this.hanging.onTiedTouch(animalNode);
      return;
    }
    // These are sets, so a repeated report of one piece is not counted twice.
    (isBeAttack ? this.hasDropBeAttackAnimal : this.hasDropAttackAnimal).add(animalNode);
    this.checkResult();
  }
}
