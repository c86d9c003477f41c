/*
 * Plays the watcher's moods and keeps the chosen skin apart from the figure that wears it. A skin
 * may thus be chosen before there is a figure; it is put on when the level's resources have
 * loaded.
 */
import type { Event } from '../../../core/app/Event';
import type { Figure, Node } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';

/** Who watches the pouring. */
export class BPWRoleLogic extends Actor {
  private skin = '';

  get roleSpine(): Figure | undefined {
    return this.figure;
  }
  override onGameLevelAutoLoadResFinish(event: Event<Node>): void {
    super.onGameLevelAutoLoadResFinish(event);
    this.chnageSkin2(this.skin);
  }

  playManYi(): void {
    this.play('manyi');
  }
  playWin(): void {
    this.play('shengli');
  }
  playFail(): void {
    this.play('shibai');
  }
  chnageSkin(skin: string): void {
    this.chnageSkin2(skin);
    this.playManYi();
  }
  /** Only dresses. */
  chnageSkin2(skin: string): void {
    // Stored first, so that a call without a figure is not lost.
    this.skin = skin;
    if (this.figure) this.figure.skin = skin;
  }
}
