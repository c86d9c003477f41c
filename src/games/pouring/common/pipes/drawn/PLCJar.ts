import { App } from '../../../../../core/app/App';
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import { Component, Figure, type Point, stopTweens, tween } from '../../../../../engine';
import { PLCEventDef2 } from './PLCDef2';

/** One step of a figure's result. */
export interface AniList {
  aniName: string;
  delayTime?: number;
  loop?: boolean;
  /** Whether the next step waits for this motion; it does unless this says no. */
  useSpineComplete?: boolean;
  /** The step also moves the jar, to the place `moveDir`. */
  resultAniMove?: boolean;
  moveDir?: Point;
  moveTime?: number;
}

export interface TerminalSpine {
  figure: Figure;
  anis: readonly AniList[];
}

/** What waits at an end port: a tub that fills round its animal or, without one, figures that play their lists. */
export class PLCJar extends Component {
  animalSpine?: Figure;
  winAnims: readonly TerminalSpine[] = [];
  loseAnims: readonly TerminalSpine[] = [];
  /** Its result is settled; with lists, also a lost one. */
  isWin = false;
  playedAniCount = 0;

  playWaterAni(): void {
    if (!this.animalSpine) {
      this.playResultAni(true);
      return;
    }
    const tub = this.node.get(Figure)!;
    PlaySoundMgr.playSound('shui_1');
    tub.play('zhushui').onEnd = () => {
      tub.play('zhushui_daiji', true);
      this.playResultAni(true);
      this.isWin = true;
      App.inst.dispatchEventWith(PLCEventDef2.EndWaterFinish);
    };
  }

  playResultAni(win: boolean): void {
    if (this.isWin) return;
    if (this.animalSpine) {
      this.animalSpine.play(win ? 'shengli' : 'shibai', true);
      return;
    }
    this.isWin = true;
    const lists = win ? this.winAnims : this.loseAnims;
    const done = () => {
      if (++this.playedAniCount === lists.length && win) App.inst.dispatchEventWith(PLCEventDef2.EndWaterFinish);
    };
    for (const { figure, anis } of lists) {
      figure.node.active = true;
      this.playSteps(figure, anis, done);
    }
  }

  private playSteps(figure: Figure, [step, ...rest]: readonly AniList[], done: () => void): void {
    if (!step) {
      done();
      return;
    }
    const { aniName, delayTime, loop, useSpineComplete = true, moveDir = { x: 0, y: 0 }, moveTime = 1 } = step;
    this.scheduleOnce(() => {
      if (step.resultAniMove) {
        stopTweens(this.node);
        tween(this.node).to(moveTime, moveDir).start();
      }
      const play = figure.play(aniName, loop);
      const next = () => {
        play.onComplete = undefined;
        this.playSteps(figure, rest, done);
      };
      if (useSpineComplete) play.onComplete = next;
      else next();
    }, delayTime);
  }
}
