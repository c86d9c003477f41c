/*
 * Runs a single candy: its colour, its dissolving and its answers to whatever it hits. Contacts
 * between bodies fill `touching` and `otherColliderNode`, and `update` reads them to spread colour
 * from ball to ball. Collisions with tagged things become CandyEvents on `App.inst`, which the
 * game logic counts and judges. Events come back the same way to push the candy about.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { CircleCollider, type Collider, Component, type Picture, Sprite, stage } from '../../../engine';
import { BodyCircle, type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { BallType, CandyEvent, Tag } from './CrocodileCandyDef';
import { ZhaDanLogic } from './ZhaDanLogic';

const dissolveSteps = 20;
/**
 * Takes undefined as not coloured, since a ball may have had no partner yet.
 */
const isColoured = (ball?: BallNodeLogic) => ball?.currBallType === BallType.color;

/** A candy. A white one takes colour from any coloured one that it touches. */
export class BallNodeLogic extends Component {
  ballSpeed = 1000;
  ballZhaSpeed = 400;
  /**
   * Has to be filled before the first `paint`, which `initBall` may already call.
   */
  imageArr: readonly Picture[] = [];
  currBallType = BallType.white;
  /** The white ball that it has touched last. */
  otherColliderNode?: BallNodeLogic;
  shagerProgress = 0;
  isDrop = false;
  isHit = false;
  /** Two white balls that are each other's last partner would else stay white in a coloured heap. */
  private readonly touching = new Set<BallNodeLogic>();

  override onLoad(): void {
    this.listenTo(App.inst, CandyEvent.zha, this.onZha);
    this.listenTo(App.inst, CandyEvent.zhaEYu, this.onZha);
    this.listenTo(App.inst, CandyEvent.zhaBall, this.onZhaBall);
  }

  /**
   * Colours without the sound that `updateCurrBallType` plays, as nothing has changed before the
   * player's eyes.
   */
  initBall(isWhite: boolean, scale: number): void {
    if (!isWhite) this.paint();
    this.node.scale = scale;
  }
  getCurrBallType(): BallType {
    return this.currBallType;
  }
  updateCurrBallType(): void {
    PlaySoundMgr.playSound('bianse');
    this.paint();
  }

  override update(): void {
    // Colour ends the work here for good. A white ball that takes colour while it dissolves
    // therefore stops dissolving and is not destroyed.
    if (this.currBallType !== BallType.white) return;
    // Asked in every update because a neighbour may turn coloured long after the contact began;
    // that is how colour passes down a chain of white balls.
    if (isColoured(this.otherColliderNode) || [...this.touching].some(isColoured)) this.updateCurrBallType();
    else if (this.isDrop) {
      // Rounding keeps the progress on exact twentieths, so it reaches 1 in the twentieth update.
      // Adding 0.05 each time would gather errors.
      this.shagerProgress = Math.round(this.shagerProgress * dissolveSteps + 1) / dissolveSteps;
      this.node.get(Sprite)!.dissolve = this.shagerProgress;
      if (this.shagerProgress >= 1) this.node.destroy();
    }
  }

  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (this.currBallType !== BallType.white || other.tag !== Tag.ball) return;
    const ball = other.node.get(BallNodeLogic)!;
    this.touching.add(ball);
    if (isColoured(ball)) this.updateCurrBallType();
    else this.otherColliderNode = ball;
  }
  onEndContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    // Not limited to white balls, so one that has since taken colour still clears its set. Other
    // shapes have no BallNodeLogic and are passed over.
    const ball = other.node.get(BallNodeLogic);
    if (ball) this.touching.delete(ball);
  }

  /**
   * A white ball at the crocodile and a coloured one at `noWhite` match no branch, so nothing
   * happens. The line reacts to both colours.
   */
  onCollisionEnter({ tag, node }: Collider): void {
    const isWhite = this.currBallType === BallType.white;
    if (tag === Tag.noWhite && isWhite) {
      this.isDrop = true;
      App.inst.dispatchEventWith(CandyEvent.whiteDrop, { keyNode: this.node });
    } else if (tag === Tag.crocodile && !isWhite)
      App.inst.dispatchEventWith(CandyEvent.collisionEnter, { collisionNode: this.node });
    else if (tag === Tag.line) App.inst.dispatchEventWith(CandyEvent.hitLine);
    else if (tag === Tag.bomb) {
      const bomb = node.get(ZhaDanLogic)!;
      // A bomb for which `getIsZha` is already true only marks the ball, and `onZhaBall` later
      // moves just the marked ones.
      if (bomb.getIsZha()) this.isHit = true;
      else bomb.explode(CandyEvent.zhaBall);
    }
  }

  onZha(): void {
    this.push(this.ballSpeed);
  }
  onZhaBall(): void {
    if (!this.isHit) return;
    this.push(this.ballZhaSpeed);
    // Without its shapes the ball flies on through everything. A second event finds them gone,
    // hence the test.
    for (const shape of [this.node.get(BodyCircle), this.node.get(CircleCollider)])
      if (shape) this.node.removeComponent(shape);
  }

  private paint(): void {
    this.currBallType = BallType.color;
    this.node.get(Sprite)!.picture = this.imageArr[Math.floor(stage.randomLook() * this.imageArr.length)];
  }
  /**
   * Each axis gets half the strength with a random sign, so 1000 gives 500 or -500 on both and the
   * push is always diagonal. A candy that was eaten has lost its RigidBody and is skipped.
   */
  private push(strength: number): void {
    const half = () => (stage.random() < 0.5 ? -0.5 : 0.5) * strength;
    this.node.get(RigidBody)?.impulse({ x: half(), y: half() }, { x: 0, y: 0 }, false);
  }
}
