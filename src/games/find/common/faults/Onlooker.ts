/*
 * Lets a figure react to finds, misses, the clock and the end, and recolours the labels when
 * little is left. Short moods are played with `idle` handed along, and `idle` itself changes when
 * time runs short.
 */
import { tone } from '../../../../art/drawing/palette';
import { type Label, type Node, tween } from '../../../../engine';
import { Actor } from '../../../../kits/actors/Actor';
import { EffectPool } from '../../../../kits/screen/EffectPool';

const hurry = 10;

/** The figure beside the task, and the signs that go with its moods. It decides nothing. */
export class Onlooker extends Actor {
  seeFind(cell: Node): void {
    this.node.parent!.first(EffectPool)?.play(cell.worldPlace);
    this.play('kaixin', this.idle);
  }
  seeMiss(misses: Label, left: number): void {
    if (left <= 1) misses.color = tone.berry.lip;
    this.play('chijing', this.idle);
  }
  watchClock(clock: Label, left: number): void {
    if (left > hurry) return;
    clock.color = tone.berry.lip;
    tween(clock.node).to(0.1, { scale: 1.15 }).to(0.2, { scale: 1 }).start();
    // The mood changes once, at exactly 10; from 9 down the clock only pulses. This needs a clock
    // that falls in whole seconds.
    if (left < hurry) return;
    this.idle = 'jinzhang';
    this.play(this.idle);
  }
  seeEnd(win: boolean): void {
    this.play(win ? 'shengli' : 'shibai');
  }
}
