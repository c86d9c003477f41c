import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Figure, Label } from '../../../engine';
import type { Shot } from './film';

/** Tells what the shot that is playing shows, and makes its sound. */
export class BBPCaption extends Component {
  film!: Figure;
  shots: ReadonlyMap<string, Shot> = new Map();
  private shown?: Shot;

  override update(): void {
    const shot = this.shots.get(this.film.playing() ?? '');
    if (!shot || shot === this.shown) return;
    this.shown = shot;
    this.node.first(Label)!.text = shot.line;
    if (shot.sound) PlaySoundMgr.playSound(shot.sound);
  }
}
