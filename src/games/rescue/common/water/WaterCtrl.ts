import { Component, type Node, type Point } from '../../../../engine';
import { type Drops, physics } from '../../../../engine/physics';
import { unitsPerMetre } from '../../../../engine/units';
import type { MetaBallsRenderer } from '../../../../kits/water/MetaBallsRenderer';
import { sensorName, WaterSensor } from './WaterSensor';

/** The settings for an unbroken stream of thirty drops a second. */
export const stream = { waterInterval: 1 / 30, radius: 0.28, pourSpeed: 300 };

/** Pours drops from a spout, and tells the sensors which of them have arrived. The level's logic drives it. */
export class WaterCtrl extends Component {
  waterInterval = 0.3;
  density = 3;
  /** In metres. */
  radius = 0.35;
  dampingStrength = 1;
  viscousStrength = 0.25;
  pressureStrength = 0.005;
  repulsiveStrength = 1;
  surfaceTensionPressureStrength = 0.2;
  ejectionStrength = 0.5;
  /** Units a second. Drops that come in quick succession must get out of each other's way, or the stream lumps. */
  pourSpeed = 0;
  metaBallsRenderer?: MetaBallsRenderer;

  particleBox!: Node;
  _particles!: Drops;
  timeDelta = 0;
  boxPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.particleBox = this.node.child('particleBox')!;
    this.resetBoxPos();
    this._particles = physics.liquid({
      owner: this,
      radius: this.radius,
      density: this.density,
      // The liquid's own measures; the strengths above as they stand give plain water.
      damping: 0.2 * this.dampingStrength,
      viscosity: 0.4 * this.viscousStrength,
      pressure: 4 * this.pressureStrength,
      repulsion: 0.05 * this.repulsiveStrength,
      cohesion: 2.5 * this.surfaceTensionPressureStrength,
      ejection: 0.2 * this.ejectionStrength,
    });
  }
  override onDisable(): void {
    this._particles.destroy();
  }

  resetBoxPos(): void {
    this.boxPos = { x: this.particleBox.x, y: this.particleBox.y };
  }

  onUpdate(dt: number): void {
    // Sums of frame times are a hair off.
    if (this.timeDelta >= this.waterInterval - 1e-9) {
      this.spawn();
      this.timeDelta = 0;
    }
    this.timeDelta += dt;
    for (const { id, shape } of this._particles.bodyContacts) {
      const sensor = shape.node.name === sensorName && shape.node.get(WaterSensor);
      if (sensor) this.feed(sensor, id);
    }
  }

  override lateUpdate(): void {
    const drops = this._particles;
    for (let i = drops.count - 1; i >= 0; i--) if (drops.y[i] <= 0) drops.remove(drops.id[i]);
  }

  protected feed(sensor: WaterSensor, id: number): void {
    sensor.updatePercent(id);
  }

  private spawn(): void {
    const { x, y } = this.node.toWorld(this.boxPos);
    const drops = this._particles;
    drops.add({ x: x / unitsPerMetre, y: y / unitsPerMetre });
    drops.vy[drops.count - 1] = -this.pourSpeed / unitsPerMetre;
    this.metaBallsRenderer?.SetParticles(drops);
  }
}
