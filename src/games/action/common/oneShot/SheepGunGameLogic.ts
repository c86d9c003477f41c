/*
 * Runs a level from the drawn aim to the result. Loading switches physics and overlaps on, hides
 * the shot and fetches the figures; from then on events drive it. DrawComplete starts the
 * shooter's animation, and shortly after, the shot appears at the muzzle and RoleAnimComplete
 * sends it off. BulletGameOver brings the verdict back, which picks the closing scene and ends the
 * level.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { GameLogicState, GamingData } from '../../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Figure, type Node, overlaps, type Point } from '../../../../engine';
import { physics } from '../../../../engine/physics';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { playInTurn } from '../../../../kits/actors/playInTurn';
import { SheepGunEvent } from './SheepGunEvent';

/** One shot, which bounces until it meets the target or the shooter. */
export class SheepGunGameLogic extends GameLogicBase {
  /** Where the shot starts. */
  sheepMouseNode!: Node;
  sheepNode!: Node;
  roleNodeScaleX = 1;
  wolfNode!: Node;
  wolfNodeScaleX = 1;
  bulletNode!: Node;
  bulletScale = 1;
  /** A ball game: the target is a goal, not a figure. */
  isSJB = false;
  /** The shot is a kick, and a loss has a sound of its own. */
  isKaTaer = false;
  /** A glove that pops out with the shot. */
  quanjiNode?: Node;

  sheepSpine!: Figure;
  wolfSpine?: Figure;
  quanjiSpine?: Figure;
  private isDecided = false;

  override onLoad(): void {
    super.onLoad();
    physics.enabled = true;
    overlaps.enabled = true;
    this.bulletNode.active = false;
    this.sheepNode.scaleX = this.roleNodeScaleX;
    this.wolfNode.scaleX = this.wolfNodeScaleX;
    this.bulletNode.scale = this.bulletScale;
    // In a ball game the shooter's figure sits on the second child, otherwise on the first. The
    // target has no figure then: wolfSpine stays undefined, and whatever uses it must allow for
    // that.
    this.sheepSpine = this.sheepNode.children[this.isSJB ? 1 : 0].get(Figure)!;
    if (!this.isSJB) this.wolfSpine = this.wolfNode.children[0].get(Figure);
    if (this.quanjiNode) {
      this.quanjiSpine = this.quanjiNode.children[0].get(Figure);
      this.quanjiNode.active = false;
    }
    this.sheepSpine.play('daiji', true);
    this.wolfSpine?.play('daiji', true);
    this.listenTo(App.inst, SheepGunEvent.DrawComplete, this.startKnifeAnim);
    this.listenTo(App.inst, SheepGunEvent.BulletGameOver, this.onknifeGameOver);
    PlaySoundMgr.playMusic('bgm');
  }

  startKnifeAnim({ data: aim }: Event<Point>): void {
    playInTurn(this.sheepSpine, ['kaiqiang', 'daiji']);
    PlaySoundMgr.playSound(this.isKaTaer ? 'tiqiu' : 'tu');
    // The shot leaves 0.2 s after the animation has begun, without waiting for its end.
    this.scheduleOnce(() => this.launch(aim), 0.2);
  }

  private launch(aim: Point): void {
    const { bulletNode, quanjiNode } = this;
    // Muzzle and shot need not share a parent, so the place is taken in world coordinates and
    // brought into those of the shot's parent.
    const { x, y } = bulletNode.parent!.toLocal(this.sheepMouseNode.worldPlace);
    bulletNode.x = x;
    bulletNode.y = y;
    // First shown, then told: it only listens once it has loaded.
    bulletNode.active = true;
    if (quanjiNode) quanjiNode.active = true;
    this.quanjiSpine?.play('tanchu', false);
    App.inst.dispatchEventWith(SheepGunEvent.RoleAnimComplete, aim);
  }

  onknifeGameOver({ data: win }: Event<boolean>): void {
    // A verdict counts once, and just while the game is being played. The flag is set before a
    // scene is scheduled, so a second event can't start another.
    if (GamingData.gameState !== GameLogicState.Playing || this.isDecided) return;
    this.isDecided = true;
    if (win) this.showWin();
    else this.showLoss();
    this.gameOver(win, 2);
  }

  private showWin(): void {
    if (this.wolfSpine) playInTurn(this.wolfSpine, ['shibai', 'shibai2']);
    // The target reacts at once, the shooter 0.75 s later.
    this.scheduleOnce(() => {
      this.sheepSpine.play('shengli', true);
      PlaySoundMgr.playSound('shengli');
    }, 0.75);
  }

  private showLoss(): void {
    const { sheepSpine, wolfSpine } = this;
    if (this.isKaTaer) {
      sheepSpine.play('shibai', true);
      PlaySoundMgr.playSound('kataershibai');
      wolfSpine?.play('shengli', true);
    } else playInTurn(sheepSpine, ['shibai', 'shibai2']);
    // A goal can't cheer: in a ball game the loss ends with the shooter's part.
    if (!wolfSpine) return;
    this.scheduleOnce(() => {
      wolfSpine.play('shengli', true);
      PlaySoundMgr.playSound('shibai');
    }, 0.75);
  }
}
