// What is only seen and heard of a shot. Nothing here decides anything.

import { white } from '../../../../art/drawing/palette';
import { explosion, mergeFlash, smoke, stars } from '../../../../art/figures/effects';
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  type Collider,
  type Color,
  Component,
  ease,
  Figure,
  type FigureData,
  type Graphics,
  type Node,
  type Point,
  stopTweens,
  tween,
} from '../../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../../engine/physics';
import { EffectPool } from '../../../../kits/screen/EffectPool';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';
import { SheepGunEvent } from './SheepGunEvent';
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
  onLoad(): void {
    App.inst.on(SheepGunEvent.DrawComplete, this.windUp, this);
    App.inst.on(SheepGunEvent.RoleAnimComplete, this.leave, this);
  }
  onDisable(): void {
    App.inst.off(SheepGunEvent.DrawComplete, this.windUp, this);
    App.inst.off(SheepGunEvent.RoleAnimComplete, this.leave, this);
  }
  private windUp(): void {
    tween(this.node).to(0.13, { scale: 1.4 }, ease.quadOut).to(0.07, { scale: 0.85 }).start();
  }
  private leave(): void {
    burst(this.layer, smoke, this.node.worldPlace, 0.6);
    // Not hidden: a listener that leaves in the middle of the event would make the real shot miss it.
    this.node.opacity = 0;
  }
}

const tailLength = 9;

/** The shot spins, draws a tail, leaves its way behind in dots, and makes what it strikes give a little. */
export class FlightShow extends Show {
  tail!: Graphics;
  dots!: Graphics;
  colour: Color = white;
  private way: Point[] = [];
  private steps = 0;

  lateUpdate(): void {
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
    if (gone < 6 || this.steps++ % 2) return;
    dots.circle(here.x, here.y, 5);
    dots.fill();
  }
  onDisable(): void {
    this.tail.clear();
  }

  onBeginContact(contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (other.sensor) return;
    burst(this.layer, mergeFlash, contact.points[0] ?? this.node.worldPlace, 0.55);
    bump(this.node.children[0], 0.7);
    const look = other.node.child('look');
    if (!look) return;
    const away = other.node.toLocal(this.node.worldPlace);
    const isFlat = look.width > look.height;
    const give = { x: isFlat ? 0 : -8 * Math.sign(away.x), y: isFlat ? -8 * Math.sign(away.y) : 0 };
    tween(look).by(0.04, give).by(0.3, { x: -give.x, y: -give.y }, ease.backOut).start();
  }
}

/** Answers the first thing that reaches this piece with a flash and a sound. */
export class HitShow extends Show {
  effect: FigureData = stars;
  sound = '';
  /** Swells with the blow. */
  look?: Node;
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
  }
}

/** A net takes the ball's speed, so that it stays inside. */
export class Net extends Component {
  onCollisionEnter({ node: other }: Collider): void {
    const body = other.get(RigidBody);
    if (body) body.damping = 10;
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

  onLoad(): void {
    this.node.on('start', this.touch, this);
  }
  onDisable(): void {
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

  start(): void {
    const motion = tween(this.node);
    if (this.turns) motion.by(2.4, { angle: -360 });
    else motion.to(0.6, { scale: 1.12 }, ease.quadInOut).to(0.6, { scale: 1 }, ease.quadInOut);
    motion.forever().start();
  }
}
