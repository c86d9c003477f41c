import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, tween } from '../../../../engine';
import { GameLogicState, GamingData } from '../../../../flow/rules/GamingData';
import { shot } from './board';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';

const brake = 9;
const restSteps = 30;

/** A shot that has run out comes to rest. That loses nothing, so a sign tells the player how to go on. */
export class SpentShot extends Component {
  sign!: Node;
  private hasFlown = false;
  private tiredFor = 0;

  update(): void {
    const { knifeRigid: body, isGameOver } = this.node.get(SheepGunBulletLogic)!;
    if (isGameOver || GamingData.gameState !== GameLogicState.Playing) return;
    const { x, y } = body.velocity;
    const isFast = Math.hypot(x, y) > shot.tired;
    this.hasFlown ||= isFast;
    this.tiredFor = isFast ? 0 : this.tiredFor + 1;
    // At the launch and after a pause it stands for one step, until the push has acted.
    body.damping = this.hasFlown && this.tiredFor > 1 ? brake : shot.damping;
    if (this.tiredFor !== restSteps) return;
    // Or the push that ends a pause would send it off again.
    body.velocity = { x: 0, y: 0 };
    this.sign.active = true;
    tween(this.sign).set({ scale: 0 }).to(0.3, { scale: 1 }, ease.backOut).start();
    PlaySoundMgr.playSound('changeScene');
  }
  onDisable(): void {
    this.sign.active = false;
  }
}
