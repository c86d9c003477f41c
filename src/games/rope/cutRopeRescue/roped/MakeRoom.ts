import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component, ease, tween } from '../../../../engine';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import type { Stretch } from '../things';
import type { Report } from './RescuePiece';

/** Half the width of a figure, and how far from the middle it is still seen whole. */
const [half, edge] = [42, 300];
const sidesteps = [0, 1, 2, 3, 4, 5, 6].flatMap((n) => [n * 21, n * -21]);

/**
 * Prey that lands where another stands, or half off the screen, is shown beside that place. Only its picture moves: its
 * collider stays.
 */
export class MakeRoom extends Component {
  spikes: readonly Stretch[] = [];
  private readonly taken: number[] = [];

  override onEnable(): void {
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalDropGround, this.onLanding);
  }

  private onLanding({ data: { animalNode, isBeAttack, isDrop } }: Event<Report>): void {
    if (!isDrop || !isBeAttack) return;
    const roomAt = (step: number) => Math.min(2 * half, ...this.taken.map((x) => Math.abs(x - animalNode.x - step)));
    const isSafe = (x: number) => Math.abs(x) < edge && this.spikes.every(([from, to]) => x < from - 25 || x > to + 25);
    const steps = sidesteps.filter((one) => isSafe(animalNode.x + one));
    const step = steps.reduce((best, one) => (roomAt(one) > roomAt(best) ? one : best), steps[0] ?? 0);
    this.taken.push(animalNode.x + step);
    if (step) tween(animalNode.child('spineNode')!).to(0.25, { x: step }, ease.backOut).start();
  }
}
