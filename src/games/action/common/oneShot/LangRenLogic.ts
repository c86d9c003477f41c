import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component, type Figure } from '../../../../engine';
import { SheepGunEvent } from './SheepGunEvent';

/** Somebody of the other side, who only watches how it ends. */
export class LangRenLogic extends Component {
  spine!: Figure;

  override onLoad(): void {
    this.spine.play('daiji', true);
    this.listenTo(App.inst, SheepGunEvent.BulletGameOver, this.react);
  }

  private react({ data: win }: Event<boolean>): void {
    this.spine.play(win ? 'shibai' : 'shengli', true);
  }
}
