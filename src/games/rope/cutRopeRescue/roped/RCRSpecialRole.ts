/*
 * Walks a helper along the ground towards the latest attacker to land, and hides him while a fight
 * effect plays. Landing events set his direction, update moves him, and contact with an attacker
 * or news of an attack halts him.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Collider, Component, Figure, stopTweens } from '../../../../engine';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { CommonSpineAni } from '../../../../kits/screen/CommonSpineAni';
import { Tag } from '../../common/ropes/RopeDef';
import type { Report } from './RescuePiece';

/** A helper who goes for every attacker that reaches the ground. He is a child of the level's root. */
export class RCRSpecialRole extends Component {
  speed = 200;
  /** Above 0 his picture looks right. */
  positiveX = 1;
  isMove = false;
  dir = 1;
  /** The smoke hides him, but he hears who lands meanwhile. */
  private isFighting = false;

  override onEnable(): void {
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalDropGround, this.onAnimalDropGround);
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalBeAttack, this.halt);
  }
  override update(dt: number): void {
    // Movement is held back during a fight but isMove may be set meanwhile, so he sets off once
    // the smoke is gone.
    if (this.isMove && !this.isFighting) this.node.x += dt * this.speed * this.dir;
  }

  onCollisionEnter({ tag, node: attacker }: Collider, self: Collider): void {
    if (tag !== Tag.attacker) return;
    const { node } = this;
    stopTweens(node);
    this.halt();
    const fight = (isOn: boolean) => {
      this.isFighting = isOn;
      // With his collider off, a fight can't be started again by another contact before it ends.
      self.enabled = !isOn;
      node.opacity = isOn ? 0 : 255;
    };
    fight(true);
    PlaySoundMgr.playSound('战斗');
    CommonSpineAni.showAttackEffect(attacker.parent!, attacker, 0.8, this, undefined, () => fight(false));
  }

  private onAnimalDropGround({ data }: Event<Report>): void {
    // Prey that lands is none of his concern.
    if (data.isBeAttack) return;
    this.isMove = true;
    this.node.get(Figure)!.play('yidong', true);
    // The animal may have another parent, so its place is brought into his parent's space before
    // the two x values are compared.
    this.dir = this.node.parent!.toLocal(data.animalNode.worldPlace).x > this.node.x ? 1 : -1;
    // Walking right with a picture that looks left gives a scale of -1.
    this.node.scaleX = this.positiveX > 0 ? this.dir : -this.dir;
  }
  private halt(): void {
    this.isMove = false;
    this.node.get(Figure)!.play('daiji', true);
  }
}
