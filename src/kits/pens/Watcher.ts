/*
 * Lets a figure at the edge react to what the pens announce. Stops and freed clips are marked at
 * their place by two effect pools, while the figure plays a matching animation. The level's
 * outcome sets a flag that silences later cheers.
 */
import { glyph } from '../../art/drawing/glyphs';
import { stars } from '../../art/figures/effects';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { component, type FigureData, type Pieces, type Point, pictureNode } from '../../engine';
import { Actor } from '../actors/Actor';
import { peeking } from '../actors/peeking';
import { EffectPool, effectPool } from '../screen/EffectPool';
import { PenEventDef } from './PenEventDef';

/** Stands at the table's edge, feels with the player and marks where things happen. It decides nothing. */
class Watcher extends Actor {
  bumps!: EffectPool;
  sparks!: EffectPool;
  private isOver = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PenEventDef.Stopped, this.onStopped);
    this.listenTo(App.inst, PenEventDef.Freed, this.onFreed);
    this.listenTo(App.inst, PenEventDef.CheckGameOver, this.onGone);
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onWon);
  }

  private onStopped({ data }: Event<Point | undefined>): void {
    // The figure is startled even if no place was sent; only the mark needs one.
    if (data) this.bumps.play(data);
    this.play('chijing', this.idle);
  }
  private onFreed({ data }: Event<Point>): void {
    this.sparks.play(data);
    // A freed clip is cheered like a departed pen.
    this.onGone();
  }
  private onGone(): void {
    // The last pen's CheckGameOver may reach this after the outcome it has brought about; without
    // the flag the cheer would replace the victory animation.
    if (!this.isOver) this.play('kaixin', this.idle);
  }
  private onWon(): void {
    this.isOver = true;
    this.play('shengli');
  }
}

/**
 * The pools are handed to the Watcher as fields and also returned beside it, since they have to be
 * in the scene themselves.
 */
export function watcher(data: FigureData, place?: { x: number; height: number }): Pieces {
  const bumps = effectPool(() => pictureNode('bump', glyph('wrong', 52)), 0.5);
  bumps.zIndex = 5;
  const sparks = effectPool(stars);
  sparks.zIndex = 5;
  const role = component(Watcher, { bumps: bumps.get(EffectPool), sparks: sparks.get(EffectPool) });
  return [peeking('watcher', data, role, place), bumps, sparks];
}
