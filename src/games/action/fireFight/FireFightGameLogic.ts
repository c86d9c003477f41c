/*
 * Runs a fight from its opening to the explosion at its end. Until the opening calls back, the
 * frame loop returns early, so neither balls nor cannons are driven. After that, each frame goes
 * to the collision manager first and then to the cannons. A GameOver event carries whether the
 * player won, and from it the losing cannon is picked and blown up.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GamingData } from '../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure, stage } from '../../../engine';
import { physics } from '../../../engine/physics';
import { GameLogicBase, GameLogicState } from '../../../flow/rules/GameLogicBase';
import { FFCannonBase } from './FFCannonBase';
import { FFCollisionMgr } from './FFCollisionMgr';
import { FFBallType, FFCannonState } from './FFDef';
import { FFTouchCtrl } from './FFTouchCtrl';
import { FireFightStartAniUI } from './FireFightStartAniUI';

/** Two cannons push a plank with their balls; the one that it reaches blows up. */
export class FireFightGameLogic extends GameLogicBase {
  /** Shows the opening, and calls back at its end. */
  opening = { show: (done: () => void) => FireFightStartAniUI.showUI(done) };
  collisionMgr!: FFCollisionMgr;
  cannons: FFCannonBase[] = [];
  startAniFinish = false;

  override onLoad(): void {
    super.onLoad();
    this.collisionMgr = this.node.first(FFCollisionMgr)!;
    this.cannons = this.node.all(FFCannonBase);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override onDisable(): void {
    super.onDisable();
    // The end of a fight switches physics off for the whole engine, so leaving the level has to
    // switch it on again.
    physics.enabled = true;
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playSound('kaichang');
    this.opening.show(() => {
      // The level can be gone before its opening calls back; the music must not start then.
      if (!this.on) return;
      this.startAniFinish = true;
      PlaySoundMgr.playMusic('bgm');
      stage.touches.takeUp(this.node.first(FFTouchCtrl)!.node);
    });
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!this.startAniFinish) return;
    this.collisionMgr.onUpdate(dt);
    for (const cannon of this.cannons) cannon.onUpdate(dt);
  }

  onGameOver({ data: win }: Event<boolean>): void {
    // Only the first GameOver event counts: a second one would replace the result and set off
    // another explosion.
    if (GamingData.gameState === GameLogicState.GameOver) return;
    GamingData.gameState = GameLogicState.GameOver;
    for (const cannon of this.cannons) cannon.state = FFCannonState.Idle;
    const loser = this.cannons.find(({ cannonType }) => cannonType === (win ? FFBallType.AI : FFBallType.Self))!;
    const boom = this.node.child('Boom')!;
    boom.worldPlace = loser.worldPos;
    boom.active = true;
    boom.get(Figure)!.play('baozha');
    PlaySoundMgr.playSound('baozha');
    loser.blowUp();
    this.gameOver(win, 1.5);
    physics.enabled = false;
  }
}
