/*
 * Plays the striker's animations and reports when a blow begins and stops counting. playGongji
 * starts the blow, and the first figure's own event "2" ends it; isPlayGj turns away further calls
 * in between.
 */
import { App } from '../../../core/app/App';
import { Component, Figure } from '../../../engine';
import { ResponseCEventDef2 } from './ResponseCEventDef';

/** The striker: its first figure is the hammer, whose blow counts between its events "1" and "2". */
export class ResponseCHitSpine extends Component {
  isPlayGj = false;
  private hitSpine!: Figure;

  override onLoad(): void {
    this.hitSpine = this.node.first(Figure)!;
    this.hitSpine.mix = { 'daiji>gongji': 0.01 };
    this.hitSpine.onEvent = (event) => {
      // The flag falls before HitEnd goes out, so by then a new blow can start.
      if (event === '2') {
        this.isPlayGj = false;
        this.playIdle();
      }
      App.inst.dispatchEventWith(event === '1' ? ResponseCEventDef2.HitStart : ResponseCEventDef2.HitEnd);
    };
  }

  playGongji(): void {
    if (this.isPlayGj) return;
    this.isPlayGj = true;
    this.play('gongji', false);
  }
  playIdle(): void {
    this.play('daiji');
  }
  playWinAnim(): void {
    this.play('shengli');
  }
  playFailAnim(): void {
    this.play('shibai');
  }

  /**
   * The figures move together, but onLoad hears the events of the first one only.
   */
  private play(name: string, loop = true): void {
    for (const figure of this.node.all(Figure)) figure.play(name, loop);
  }
}
