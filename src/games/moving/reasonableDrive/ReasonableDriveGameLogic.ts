import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { RDCar } from './RDCar';
import { meeting } from './streets';

/**
 * A tapped car follows the arrow on its roof out of town. One that meets a standing car loses the level; cars that
 * drive give way to those that were tapped before them.
 */
export class ReasonableDriveGameLogic extends GameLogicBase {
  standing: RDCar[] = [];
  /** In the order of their taps. */
  private called: RDCar[] = [];
  /** No more taps are taken once a car has been sent into another. */
  private doomed?: { car: RDCar; victim: RDCar };

  override onLoad(): void {
    super.onLoad();
    this.standing = this.node.all(RDCar);
    for (const car of this.standing) car.node.on('start', () => this.call(car), this);
    this.showCount();
  }

  override onUpdateFrameLoop(): void {
    for (const [i, car] of this.called.entries()) {
      if (car.isDriving) continue;
      const taken = this.called.slice(0, i).flatMap(({ claimed }) => claimed.map(String));
      if (car.claimed.some((junction) => taken.includes(`${junction}`))) continue;
      PlaySoundMgr.playSound('卡车开走音效');
      const victim = this.doomed?.car === car && this.doomed.victim;
      if (victim) car.crash(victim.node, () => this.onCrash(car, victim));
      else car.leave(() => this.onLeft(car));
    }
  }

  private call(car: RDCar): void {
    if (this.doomed || !this.standing.includes(car)) return;
    this.standing = this.standing.filter((other) => other !== car);
    const after = (other: RDCar) => meeting(car.car, other.car);
    const [victim] = this.standing.filter((other) => after(other) >= 0).sort((a, b) => after(a) - after(b));
    if (victim) this.doomed = { car, victim };
    this.called.push(car);
    car.call();
    PlaySoundMgr.playSound('click');
  }

  private onLeft(car: RDCar): void {
    this.called = this.called.filter((other) => other !== car);
    car.node.destroy();
    this.showCount();
    if (!this.standing.length && !this.called.length) this.gameOver(true, 0.4);
  }

  private onCrash({ node: car }: RDCar, { node: victim }: RDCar): void {
    const [a, b] = [car.worldPlace, victim.worldPlace];
    this.node.first(EffectPool)!.play({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    tween(victim).by(0.15, { angle: 24 }).start();
    tween(car).by(0.15, { angle: -14 }).start();
    PlaySoundMgr.playSound('pengzhuang');
    this.gameOver(false, 0.9);
  }

  private showCount(): void {
    this.node.child('count')!.get(Label)!.text = String(this.standing.length + this.called.length);
  }
}
