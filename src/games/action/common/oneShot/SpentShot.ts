import { PlaySoundMgr } from '../../../../core/PlaySoundMgr';
import { CircleCollider, Component, type Node, type Point } from '../../../../engine';
import { GameLogicState, GamingData } from '../../../../flow/GamingData';
import { shot } from './board';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';

const brake = 9;
const restSteps = 22;
const lobSteps = 36;

/**
 * A shot that has run out can decide nothing, and the level would wait for ever. So it is lobbed back, over everything,
 * onto the shooter's head.
 */
export class SpentShot extends Component {
  shooter!: Node;
  private hasFlown = false;
  private tiredFor = 0;
  private from?: Point;

  update(): void {
    const { knifeRigid: body, isGameOver } = this.node.get(SheepGunBulletLogic)!;
    if (isGameOver || GamingData.gameState !== GameLogicState.Playing) return;
    const { x, y } = body.velocity;
    const isFast = !this.from && Math.hypot(x, y) > shot.tired;
    this.hasFlown ||= isFast;
    if (!this.hasFlown) return;
    this.tiredFor = isFast ? 0 : this.tiredFor + 1;
    // After a pause it stands for one step, until the new push has acted.
    body.damping = this.tiredFor > 1 ? brake : shot.damping;
    if (this.tiredFor < restSteps) return;
    body.simulated = false;
    this.lob(Math.min(1, (this.tiredFor - restSteps) / lobSteps));
  }

  private lob(share: number): void {
    const { node } = this;
    if (!this.from) PlaySoundMgr.playSound('changeScene');
    this.from ??= { x: node.x, y: node.y };
    const head = node.parent!.toLocal(this.shooter.toWorld({ x: 0, y: 160 }));
    const height = 4 * share * (1 - share);
    node.x = this.from.x + (head.x - this.from.x) * share;
    node.y = this.from.y + (head.y - this.from.y) * share + 190 * height;
    node.children[0].scale = 1 + 0.9 * height;
    node.get(CircleCollider)!.enabled = share === 1;
  }
}
