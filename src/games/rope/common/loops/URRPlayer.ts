/*
 * Answers PlayPlayerAni with a chain of a fall, a sideways run and the GameOver event, so the win
 * is reported after the last movement.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { tween } from '../../../../engine';
import { Actor } from '../../../../kits/actors/Actor';
import { URREventDef } from './URREventDef';

/** Who is tied up: once free, it drops and runs off. */
export class URRPlayer extends Actor {
  fallTime = 1;
  fallDis = 100;
  moveX = 200;
  moveTime = 1;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, URREventDef.PlayPlayerAni, this.onPlayPlayerAni);
  }

  playSpineAni(name: string, loop: boolean): void {
    this.figure?.play(name, loop);
  }

  onPlayPlayerAni(): void {
    this.playSpineAni('xialuo', true);
    // Both moves are relative, so `fallDis` must be the height above the floor: from 160 with 460
    // it lands at -300.
    tween(this.node)
      .by(this.fallTime, { y: -this.fallDis })
      .call(() => {
        this.playSpineAni('shengli', true);
        this.face(this.moveX);
      })
      .by(this.moveTime, { x: this.moveX })
      .call(() => App.inst.dispatchEventWith(EventDef.GameOver, true))
      .start();
  }
}
