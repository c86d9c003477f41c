// What is only seen and heard of a shot. Nothing here decides anything.

import { white } from '../../../../art/drawing/palette';
import { explosion, mergeFlash, smoke, stars } from '../../../../art/figures/effects';
import { ownSound } from '../../../../art/sound/sounds';
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  assign,
  type Collider,
  type Color,
  Component,
  ease,
  Figure,
  type FigureData,
  type Graphics,
  type Node,
  type Point,
  stage,
  stopTweens,
  tween,
} from '../../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../../engine/physics';
import { EffectPool } from '../../../../kits/screen/EffectPool';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';
import { SheepGunEvent } from './SheepGunEvent';
import { SpentShot } from './SpentShot';
import { fuseSeconds } from './ZhaYaoLogic';

/** Plays an effect once at a place of the world. */
function burst(layer: Node, data: FigureData, world: Point, scale = 1): void {
  const shown = layer.get(EffectPool)!.play(world);
  shown.scale = scale;
  shown.get(Figure)!.data = data;
}

function bump(piece: Node, scale: number): void {
  stopTweens(piece);
  tween(piece).set({ scale }).to(0.26, { scale: 1 }, ease.backOut).start();
}

abstract class Show extends Component {
  /** Where effects appear. */
  layer!: Node;
}

/** The shot in the shooter's hands: it draws back at the release, and goes when the real one flies. */
export class HeldShot extends Show {
  override onLoad(): void {
    this.listenTo(App.inst, SheepGunEvent.DrawComplete, this.windUp);
    this.listenTo(App.inst, SheepGunEvent.RoleAnimComplete, this.leave);
  }
  private windUp(): void {
    tween(this.node).to(0.13, { scale: 1.35 }, ease.quadOut).to(0.07, { scale: 0.85 }).start();
  }
  private leave(): void {
    burst(this.layer, smoke, this.node.worldPlace, 0.6);
    // Not hidden: a listener that leaves in the middle of the event would make the real shot miss it.
    this.node.opacity = 0;
  }
}

/** While the finger aims, the shot is drawn back like a sling, the shooter leans after it, and the target trembles. */
export class AimShow extends Component {
  crosshair!: Node;
  held!: Node;
  body!: Node;
  prey?: Node;
  private isAiming = false;

  override lateUpdate(): void {
    const { crosshair, held, body, prey } = this;
    if (!crosshair.active && !this.isAiming) return;
    this.isAiming = crosshair.active;
    const { x, y } = held.parent!.toLocal(crosshair.worldPlace);
    const far = Math.hypot(x, y);
    const pull = this.isAiming ? Math.min(30, far / 12) : 0;
    if (this.isAiming) assign(held, { x: (-x / (far || 1)) * pull, y: (-y / (far || 1)) * pull });
    // As the wind-up ends, or after an aim that was broken off.
    else tween(held).delay(0.13).to(0.07, { x: 0, y: 0 }).start();
    body.angle = 0.28 * pull;
    if (prey) prey.x = this.isAiming ? 2.5 * Math.sin(0.06 * stage.now) : 0;
  }
}

const tailLength = 9;
/** Each bounce sounds higher than the last. */
export const bounceSounds = [0, 2, 4, 7, 9, 12, 14].map((halfTones, i) =>
  ownSound(`反弹${i}`, 'xiaowan', halfTones - 5, -5),
);

/** The shot spins, draws a tail, leaves its way behind in dots, and makes what it strikes give a little. */
export class FlightShow extends Show {
  tail!: Graphics;
  dots!: Graphics;
  colour: Color = white;
  private way: Point[] = [];
  private steps = 0;
  private bounces = 0;

  override lateUpdate(): void {
    const { node: bullet, tail, dots } = this;
    const here = tail.node.toLocal(bullet.worldPlace);
    const last = this.way.at(-1) ?? here;
    const gone = Math.hypot(here.x - last.x, here.y - last.y);
    // A portal leaves no line across the room.
    this.way = gone > 70 ? [here] : [...this.way, here].slice(-tailLength);
    bullet.children[0].children[0].angle -= 0.8 * Math.min(gone, 24);
    tail.clear();
    tail.strokeColor = this.colour;
    for (let i = 1; i < this.way.length; i++) {
      tail.lineWidth = (40 * i) / this.way.length;
      tail.moveTo(this.way[i - 1].x, this.way[i - 1].y);
      tail.lineTo(this.way[i].x, this.way[i].y);
      tail.stroke();
    }
    if (gone < 6 || this.steps++ % 2 || bullet.get(SpentShot)?.isGoingHome) return;
    dots.circle(here.x, here.y, 5);
    dots.fill();
  }
  override onDisable(): void {
    this.tail.clear();
  }

  onBeginContact(contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (other.sensor) return;
    const { layer, node: bullet } = this;
    const force = Math.min(this.bounces, bounceSounds.length - 1);
    PlaySoundMgr.playSound(bounceSounds[force].name);
    this.bounces++;
    burst(layer, mergeFlash, contact.points[0] ?? bullet.worldPlace, 0.55 + 0.08 * force);
    // Flat against what it struck, long as it leaves.
    const ball = bullet.children[0];
    stopTweens(ball);
    tween(ball).set({ scaleX: 0.6, scaleY: 1.35 }).to(0.3, { scaleX: 1, scaleY: 1 }, ease.backOut).start();
    const look = other.node.child('look');
    if (!look) return;
    if (other.node.name === 'bumper') {
      bump(look, 1.3);
      return;
    }
    const away = other.node.toLocal(bullet.worldPlace);
    const isFlat = look.width > look.height;
    const depth = other.node.angle ? 20 : 10;
    const give = { x: isFlat ? 0 : -depth * Math.sign(away.x), y: isFlat ? -depth * Math.sign(away.y) : 0 };
    tween(look).by(0.04, give).by(0.36, { x: -give.x, y: -give.y }, ease.backOut).start();
  }
}

/** Jumps when a shot whistles past. */
export class DodgeShow extends Component {
  bullet!: Node;
  figure!: Node;
  private last = Number.POSITIVE_INFINITY;
  private restsUntil = 0;

  override lateUpdate(): void {
    const { bullet, figure } = this;
    if (!bullet.active) return;
    const { x, y } = this.node.toLocal(bullet.worldPlace);
    const far = Math.hypot(x, y - 90);
    const isPast = far > this.last && this.last < 210;
    this.last = far;
    if (!isPast || stage.now < this.restsUntil) return;
    this.restsUntil = stage.now + 600;
    PlaySoundMgr.playSound('xuanzhong');
    hop(figure, 30);
  }
}

function hop(figure: Node, height: number): void {
  tween(figure).by(0.13, { y: height }, ease.quadOut).by(0.17, { y: -height }, ease.quadIn).start();
}

/** Answers the first thing that reaches this piece with a flash and a sound. */
export class HitShow extends Show {
  effect: FigureData = stars;
  sound = '';
  /** Swells with the blow. */
  look?: Node;
  /** Is thrown up by it. */
  figure?: Node;
  /** How it looks from then on. */
  changed?: FigureData;
  private isShown = false;

  onCollisionEnter({ node: other }: Collider): void {
    if (this.isShown || (other.name !== 'bullet' && other.name !== 'mover')) return;
    const isProtected = this.node.name === 'sheep' && other.get(SheepGunBulletLogic)?.isCanKnifeRole === false;
    if (isProtected) return;
    this.isShown = true;
    burst(this.layer, mergeFlash, this.node.worldPlace, 1.3);
    burst(this.layer, this.effect, this.node.worldPlace, 1.5);
    if (this.sound) PlaySoundMgr.playSound(this.sound);
    if (this.look) bump(this.look, 1.18);
    if (this.figure) hop(this.figure, 64);
    if (this.figure && this.changed) this.figure.get(Figure)!.data = this.changed;
  }
}

/** A net takes the ball's speed, so that it stays inside. */
export class Net extends Component {
  onCollisionEnter({ node: other }: Collider): void {
    const body = other.get(RigidBody);
    if (body) body.damping = 10;
  }
}

/** Wherever the ball touches the basket, it is seen to fall through the ring. */
export class BasketShow extends Component {
  ball!: Node;

  onCollisionEnter({ node: bullet }: Collider): void {
    const { ball } = this;
    if (bullet.name !== 'bullet' || ball.active) return;
    bullet.opacity = 0;
    bullet.get(FlightShow)!.enabled = false;
    ball.active = true;
    ball.worldPlace = bullet.worldPlace;
    tween(ball)
      .to(0.2, { x: 0, y: 150 }, ease.quadOut)
      .to(0.25, { y: 36 }, ease.quadIn)
      .by(0.1, { y: 10 }, ease.quadOut)
      .by(0.1, { y: -10 }, ease.quadIn)
      .start();
  }
}

/** After the blast a spark runs along the fuse to the support, which bursts as it arrives. */
export class FuseShow extends Show {
  spark!: Node;
  fuse!: Node;
  support!: Node;

  onCollisionEnter({ node: other }: Collider): void {
    if (other.name !== 'bullet') return;
    const { spark, support, layer } = this;
    burst(layer, explosion, spark.worldPlace, 1.6);
    spark.active = true;
    tween(this.fuse).to(fuseSeconds, { scaleX: 0 }).start();
    tween(spark)
      .to(fuseSeconds, { x: this.fuse.x, y: this.fuse.y })
      .call(() => {
        spark.active = false;
        burst(layer, explosion, support.worldPlace, 1.1);
        PlaySoundMgr.playSound('break');
      })
      .start();
  }
}

/** Rubbing rasps, and what is rubbed away goes in a puff. */
export class RubShow extends Show {
  private isRubbed = false;

  override onLoad(): void {
    this.node.on('start', this.touch, this);
  }
  override onDisable(): void {
    if (!this.isRubbed || this.node.opacity > 50) return;
    burst(this.layer, smoke, this.node.worldPlace, 1.4);
    PlaySoundMgr.playSound('xiaoshi');
  }
  private touch(): void {
    this.isRubbed = true;
    PlaySoundMgr.playSound('砂纸');
  }
}

/** Beckons: breathes or turns on and on. */
export class Beckon extends Component {
  turns = false;

  override start(): void {
    const motion = tween(this.node);
    if (this.turns) motion.by(2.4, { angle: -360 });
    else motion.to(0.6, { scale: 1.12 }, ease.quadInOut).to(0.6, { scale: 1 }, ease.quadInOut);
    motion.forever().start();
  }
}
