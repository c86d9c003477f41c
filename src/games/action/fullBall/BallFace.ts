import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, stage, stopTweens, tween } from '../../../engine';
import { BallEvent } from './BallEvent';

/** A vessel's looks: its eyes follow what falls, its belly feels it, and both show how the stage ended. */
export class BallFace extends Component {
  private eyes: readonly Node[] = [];
  private watched?: Node;
  private isDecided = false;

  override onLoad(): void {
    this.eyes = this.node.children.filter(({ name }) => name === 'eye');
    this.listenTo(App.inst, EventDef.BallCreateDrop, this.onDrop);
    this.listenTo(App.inst, BallEvent.Landed, this.onLanded);
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  override update(): void {
    const drop = this.watched?.valid ? this.watched.worldPlace : undefined;
    const isBlinking = stage.now % 3400 < 130;
    for (const eye of this.eyes) {
      if (!this.isDecided) eye.child('glad')!.active = isBlinking;
      const pupil = eye.child('pupil')!;
      const from = eye.worldPlace;
      const [dx, dy] = drop ? [drop.x - from.x, drop.y - from.y] : [-eye.x, 60];
      const far = Math.hypot(dx, dy) || 1;
      pupil.x = (11 * dx) / far;
      pupil.y = (11 * dy) / far;
    }
  }

  private onDrop({ data }: Event<Node>): void {
    this.watched = data;
  }
  private onLanded({ data: weight }: Event<number>): void {
    this.bob(0.012 * (weight + 1), 1);
  }
  private onOutcome({ data }: Event<{ win: boolean }>): void {
    this.isDecided = true;
    for (const eye of this.eyes) {
      eye.child('glad')!.active = data.win;
      eye.child('sad')!.active = !data.win;
    }
    if (!data.win) return;
    this.bob(0.05, 3);
    PlaySoundMgr.playSound('chi');
    this.node.child('party')!.active = true;
  }

  /** Squats and stretches, from its feet. */
  private bob(give: number, times: number): void {
    for (const part of [this.node, this.node.parent!.child('look')!]) {
      stopTweens(part);
      const chain = tween(part).set({ scale: 1 });
      for (let i = 0; i < times; i++)
        chain.to(0.07, { scaleX: 1 + give, scaleY: 1 - give }).to(0.12, { scaleX: 1 - give / 2, scaleY: 1 + give / 2 });
      chain.to(0.08, { scaleX: 1, scaleY: 1 }).start();
    }
  }
}
