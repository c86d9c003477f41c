import { GameLogicState, GamingData } from '../../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { CircleCollider, Component, type Node } from '../../../../engine';
import { BodyCircle } from '../../../../engine/physics';
import { shot } from './board';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';

const brake = 9;
const restSteps = 12;
const homeSpeed = 1300;

/**
 * A shot that has run out hangs in the air for a moment, then comes back to the shooter through all walls: that ends the
 * level.
 */
export class SpentShot extends Component {
  shooter!: Node;
  isGoingHome = false;
  private tiredFor = 0;

  override update(): void {
    const { knifeRigid: body, isGameOver } = this.node.get(SheepGunBulletLogic)!;
    if (isGameOver || GamingData.gameState !== GameLogicState.Playing) return;
    if (this.isGoingHome) {
      const { x, y } = this.node.parent!.toLocal(this.shooter.worldPlace);
      const [dx, dy] = [x - this.node.x, y + 90 - this.node.y];
      const far = Math.hypot(dx, dy) || 1;
      // Only there it can be felt again: on its way it passes through everybody.
      if (far < 60 && !this.node.get(CircleCollider)) this.node.addComponent(CircleCollider, { radius: shot.radius });
      body.velocity = { x: (homeSpeed * dx) / far, y: (homeSpeed * dy) / far };
      return;
    }
    const { x, y } = body.velocity;
    const isFast = Math.hypot(x, y) > shot.tired;
    this.tiredFor = isFast ? 0 : this.tiredFor + 1;
    // At the launch and after a pause it stands for one step, until the push has acted.
    body.damping = this.tiredFor > 1 ? brake : shot.damping;
    if (this.tiredFor !== restSteps) return;
    PlaySoundMgr.playSound('changeScene');
    this.isGoingHome = true;
    body.reportsContacts = false;
    body.damping = 0;
    this.node.get(BodyCircle)!.sensor = true;
    this.node.removeComponent(this.node.get(CircleCollider)!);
  }
}
