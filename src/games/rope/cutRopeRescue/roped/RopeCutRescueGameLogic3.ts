/*
 * Decides a rescue level from landings, fights, deaths and changes of shape. Landings come through
 * the base class to checkResult, which either wins or sends the landed attackers after a prey that
 * is not engaged yet; a fight or a dead prey loses at once. The win compares the number of landed
 * prey with the number listed, so deaths and changes of shape also edit the lists.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Node } from '../../../../engine';
import { assign } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { CommonSpineAni } from '../../../../kits/screen/CommonSpineAni';
import { EffectPool } from '../../../../kits/screen/EffectPool';
import { AnimalNodeLogic3 } from './AnimalNodeLogic3';
import type { Report } from './RescuePiece';
import { RopedGameLogic } from './RopedGameLogic';

const animalOf = (node: Node) => node.get(AnimalNodeLogic3)!;

/** Won when all prey is down while every attacker that lives still has a rope. */
export class RopeCutRescueGameLogic3 extends RopedGameLogic<AnimalNodeLogic3> {
  /** The size of the fight's smoke. */
  scaleNum = 1;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalBeAttack, this.onAnimalBeAttack);
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalDead, this.onAnimalDead);
    this.listenTo(App.inst, RopeCutRescueEvent.ChangeAnim, this.onChangeAnim);
    this.scheduleOnce(() => this.setBodies('dynamic'), 0.5);
  }

  override onGameOver(result: boolean): void {
    // The first result stands: a fight or a death reported after it changes nothing here.
    if (this.isGameOver) return;
    this.isGameOver = true;
    if (result) for (const prey of this.beAttackAni) this.scheduleOnce(() => prey.play('shengli'), 0.1);
    super.onGameOver(result);
  }

  /**
   * With two prey and one attacker, the first prey's landing makes 1 of 2, so an attacker already
   * on the ground runs at it. The second landing wins if the attacker still has a rope. An
   * attacker that is still falling blocks the win, and its own landing brings the check back here.
   */
  protected checkResult(): void {
    if (this.isPreyDown && !this.isAttackerLoose) {
      this.onGameOver(true);
      return;
    }
    const prey = [...this.hasDropBeAttackAnimal].find((node) => !animalOf(node).isAttack);
    if (prey) for (const attacker of this.hasDropAttackAnimal) animalOf(attacker).startRun(prey);
  }

  private onAnimalBeAttack({ data }: Event<{ animalNode: Node; beAttackAnimal: Node }>): void {
    const [attacker, prey] = [data.animalNode, data.beAttackAnimal].map(animalOf);
    this.scheduleOnce(() => prey.play('zhuangche'), 0.3);
    this.scheduleOnce(() => attacker.play('zhuangche'), 0.7);
    // Both stand on the ground, but a ghost's own place is its crown.
    CommonSpineAni.showAttackEffect(this.node, { x: attacker.node.x, y: prey.node.y }, 0.8, this);
    const smoke = this.node.child('AttackEffect');
    if (smoke) smoke.scale = this.scaleNum;
    PlaySoundMgr.playSound('战斗');
    // Its mark would stay where it was while the dazed one sways.
    attacker.node.children[0].active = false;
    attacker.node.active = false;
    prey.node.active = false;
    // Both poses were changed at 0.3 and 0.7 seconds, while the pieces were hidden, so they
    // reappear in them. A prey with isBeHide stays hidden.
    this.scheduleOnce(() => {
      attacker.node.active = true;
      prey.node.active = !prey.isBeHide;
    }, 0.8);
    this.onGameOver(false);
  }

  private onAnimalDead({ data: { animalNode, isBeAttack } }: Event<Report>): void {
    if (isBeAttack) {
      this.onGameOver(false);
      return;
    }
    // Taken out of the set and the list: in the set it would be sent running again, in the list
    // its broken ropes would block the win.
    this.hasDropAttackAnimal.delete(animalNode);
    this.attackAni = this.attackAni.filter(({ node }) => node !== animalNode);
    // It may have been the last one that stood in the way of the win.
    this.checkResult();
  }

  private onChangeAnim({ data: { from, target } }: Event<{ from: Node; target: Node }>): void {
    assign(target, { x: from.x, y: from.y, active: true });
    from.active = false;
    // The old shape leaves whichever list held it, and the new one joins by its own isBeAttack: an
    // attacker that becomes a prey beside one other prey raises the landings needed from 1 to 2.
    this.beAttackAni = this.beAttackAni.filter(({ node }) => node !== from);
    this.attackAni = this.attackAni.filter(({ node }) => node !== from);
    const animal = target.get(AnimalNodeLogic3);
    if (animal) (animal.isBeAttack ? this.beAttackAni : this.attackAni).push(animal);
    for (const rope of animalOf(from).getConnectRopeNode()) rope.retie(from, target);
    target.get(RigidBody)!.gravityScale = this.gravity;
    this.node.first(EffectPool)?.play(target.worldPlace);
    PlaySoundMgr.playSound('bianshen');
  }
}
