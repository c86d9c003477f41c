import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Figure, type Node, type Picture, type Sprite } from '../../../../engine';
import type { BarbecueNodeLogic3 } from './BarbecueNodeLogic3';
import { RopedGameLogic } from './RopedGameLogic';

const charred = '#4A3A4E';

/** Judged when the last food lies on the grill: won if nothing else has lost its last rope by then. */
export class RopeCutRescueGameLogic3BabeCue extends RopedGameLogic<BarbecueNodeLogic3> {
  /** Seconds for which the pieces stand still at the start. */
  staticTime = 0.6;
  /** Which of the dishes is served, as a number in a text. */
  currShowIndex = '';
  showSprite!: Sprite;
  showSpriteArr: Picture[] = [];
  private guest?: Figure;
  private explosion?: Figure;

  override onLoad(): void {
    super.onLoad();
    this.setBodies('static');
    this.scheduleOnce(() => this.setBodies('dynamic'), this.staticTime);
    for (const part of this.node.children) this.takePart(part);
  }
  override onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    this.takePart(data);
  }

  override onGameOver(result: boolean): void {
    this.scheduleOnce(() => {
      for (const piece of [...this.hasDropBeAttackAnimal, ...this.hasDropAttackAnimal]) piece.active = false;
      if (this.isGameOver) return;
      this.isGameOver = true;
      if (this.explosion) this.explosion.node.active = true;
      this.explosion?.play('baozha');
      PlaySoundMgr.playSound(result ? 'huo' : 'baozha');
      this.scheduleOnce(() => this.serve(result), 0.3);
    }, 0.1);
  }

  protected checkResult(): void {
    if (this.isPreyDown) this.onGameOver(!this.isAttackerLoose);
    // Nothing is judged before the last food, but the guest shows that a bomb has spoilt the meal.
    else if (this.hasDropAttackAnimal.size) this.guest?.play('shibai', true);
  }

  private serve(result: boolean): void {
    this.showSprite.picture = this.showSpriteArr[Number(this.currShowIndex)];
    if (!result) this.showSprite.node.color = charred;
    if (this.guest) this.guest.node.active = true;
    this.guest?.play(result ? 'shengli' : 'shibai', true);
    super.onGameOver(result);
  }
  private takePart(part: Node): void {
    if (part.name === 'qigai') this.guest = part.children[0]?.get(Figure);
    if (part.name === 'baozha') this.explosion = part.children[0]?.get(Figure);
  }
}
