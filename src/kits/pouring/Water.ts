import type { ToneName } from '../../art/drawing/palette';
import { type CupLayer, CupLiquid } from '../../engine';

/** One slot of liquid; `height` is a share of the renderer's height. */
export interface WaterLayer extends CupLayer {
  colorId: number;
  tone: ToneName;
}

/** How high a full slot stands: four of them leave a fifth of the cup free. */
export const slotHeight = 0.2;
/** A share of the cup's height that comes or goes in each step. */
const flow = 0.005;
/** So little runs out at any angle. */
const rest = 0.05;

const rounded = (height: number) => Math.round(height * 1000) / 1000;
const sum = (layers: readonly WaterLayer[]) => layers.reduce((all, { height }) => all + height, 0);

/** The liquid in a cup. It drains while the cup leans far enough, and grows while it is poured into. */
export class Water extends CupLiquid {
  /** From the bottom up. */
  infos: WaterLayer[] = [];
  /** The topmost complete layer; those above are still growing. */
  curIdx = 0;
  /** The layer that stays on top when a pour ends. */
  stopIdx = -1;
  /** Each is called once. */
  private onOutStart?: () => void;
  private onOutFinish?: () => void;
  private onInFInish?: () => void;
  private action: 'still' | 'in' | 'out' = 'still';
  /** Steps for which the surface goes on swaying. */
  private swaying = 0;

  get skewAngle(): number {
    return this.tilt;
  }
  set skewAngle(angle: number) {
    this.tilt = Math.round(angle * 100) / 100;
  }

  initInfos(layers: WaterLayer[]): void {
    this.infos = layers;
    this.curIdx = layers.length - 1;
    this.action = 'still';
    this.show();
  }
  /** These grow on top, one after the other. */
  addInfo(layers: readonly WaterLayer[]): void {
    this.action = 'in';
    this.infos.push(...layers.map((layer) => ({ ...layer, height: 0 })));
    this.show();
  }
  onStartPour(count: number): void {
    this.action = 'out';
    this.stopIdx = this.curIdx - count;
  }
  setPourOutCallback(onOutStart: () => void, onOutFinish: () => void): void {
    this.onOutStart = onOutStart;
    this.onOutFinish = onOutFinish;
  }
  setPourInCallback(onInFInish: () => void): void {
    this.onInFInish = onInFInish;
  }

  getPourStartAngle(): number {
    return this.getCriticalAngleWithHeight(this.filledTo(this.curIdx));
  }
  getPourEndAngle(): number {
    return this.getCriticalAngleWithHeight(this.filledTo(this.stopIdx));
  }
  /** The lean, in degrees, at which a level surface over this share of the cup reaches the rim. */
  getCriticalAngleWithHeight(height: number): number {
    return (Math.atan(this.criticalSlope(height)) * 180) / Math.PI;
  }

  /** Liquid comes in. */
  get isFilling(): boolean {
    return this.action === 'in';
  }
  /** How high the surface stands in an upright cup, counted from the cup's middle. */
  get surface(): number {
    return (sum(this.infos) - 0.5) * this.node.height;
  }

  /** Lets the surface sway for a moment. */
  sway(seconds = 0.25): void {
    this.swaying = Math.round(60 * seconds);
    this.show();
  }

  override update(): void {
    if (this.swaying > 0 && --this.swaying === 0) this.show();
    if (this.action === 'out') this.drain();
    else if (this.action === 'in') this.grow();
  }

  private drain(): void {
    if (this.curIdx < 0) {
      this.action = 'still';
      return;
    }
    const top = this.infos[this.curIdx];
    const slope = Math.abs(Math.tan(((this.skewAngle % 360) * Math.PI) / 180));
    if (slope <= this.criticalSlope(this.filledTo(this.curIdx)) && top.height >= rest) return;
    this.call('onOutStart');
    top.height = rounded(top.height - flow);
    if (top.height < 0.01) {
      this.infos.length = this.curIdx--;
      if (this.curIdx === this.stopIdx) {
        this.action = 'still';
        this.call('onOutFinish');
      }
    }
    this.show();
  }

  private grow(): void {
    const next = this.infos[this.curIdx + 1];
    if (next) {
      next.height = rounded(next.height + flow);
      if (next.height >= slotHeight) {
        next.height = slotHeight;
        this.curIdx++;
      }
    }
    if (this.curIdx === this.infos.length - 1) {
      this.action = 'still';
      this.call('onInFInish');
    }
    this.show();
  }

  private call(name: 'onOutStart' | 'onOutFinish' | 'onInFInish'): void {
    const callback = this[name];
    this[name] = undefined;
    callback?.();
  }

  private filledTo(index: number): number {
    return sum(this.infos.slice(0, index + 1));
  }
  private criticalSlope(height: number): number {
    const ratio = this.node.height / this.node.width;
    return height < 0.5 ? ratio / (2 * height) : 2 * ratio * (1 - height);
  }

  private show(): void {
    this.layers = this.infos.map(({ color, light, height }) => ({ color, light, height }));
    this.wave = this.action === 'still' && this.swaying ? 'in' : this.action;
  }
}
