/*
 * Decides how a parking level ends. On load it gives places and cars their roads, looked up in one
 * shared array by parkId and carId, and then listens for two events. A finished drive wins once no
 * car is left unparked; a hit loses after the crash effect has run.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { CommonSpineAni } from '../../../kits/screen/CommonSpineAni';
import { PCCarNodeLogic } from './PCCarNodeLogic';
import { type CarHit, PCEvent, PCGameConfigCom } from './PCGameConfigCom';
import { PCParkNodeLogic } from './PCParkNodeLogic';

const crashSeconds = 0.6;

/** All cars have to park, and no two may touch. */
export class ParkingCarGameLogic extends GameLogicBase {
  private cars: PCCarNodeLogic[] = [];

  override onLoad(): void {
    super.onLoad();
    this.initGame();
    this.listenTo(App.inst, PCEvent.CarMoveEnd, this.onCarMoveEnd);
    this.listenTo(App.inst, PCEvent.CarHit, this.onCarHit);
  }

  initGame(): void {
    const roads = this.node.get(PCGameConfigCom)!.ParkRoadConfigArr;
    for (const place of this.node.child('parkRoot')!.all(PCParkNodeLogic)) place.drawLine(roads[place.parkId]);
    this.cars = this.node.child('carRoot')!.all(PCCarNodeLogic);
    for (const car of this.cars) car.initCarRoad(roads[car.carId]);
  }

  onCarMoveEnd(): void {
    if (this.cars.every((car) => car.getIsParked())) this.gameOver(true, this.winDelay);
  }

  onCarHit({ data: { carNode, hitNode } }: Event<CarHit>): void {
    // The first hit decides: with the listener gone, a further hit starts no second effect and no
    // second loss.
    App.inst.off(PCEvent.CarHit, this.onCarHit, this);
    PlaySoundMgr.playSound('战斗');
    const between = { x: (carNode.x + hitNode.x) / 2, y: (carNode.y + hitNode.y) / 2 };
    // Both cars stay in view during the effect. Its callback hides them and only then reports the
    // loss.
    CommonSpineAni.showAttackEffect(this.node, between, crashSeconds, this, undefined, () => {
      carNode.active = false;
      hitNode.active = false;
      this.gameOver(false, this.loseDelay);
    });
  }
}
