import type { Event } from '../../core/app/Event';
import { AutoListener } from '../../core/loading/AutoListener';
import { Figure, type Node } from '../../engine';
import { playInTurn } from './playInTurn';

/** A character whose figure may arrive after the level: it then does what it was told last. */
export class Actor extends AutoListener {
  idle = 'daiji';
  figure?: Figure;
  private wish?: readonly string[];

  override onLoad(): void {
    super.onLoad();
    this.meet();
  }
  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    if (data === this.node) this.meet();
  }

  /** Each motion once, the last one on and on. */
  play(...names: string[]): void {
    this.wish = names;
    if (this.figure) playInTurn(this.figure, names);
  }
  /** Looks to the right for a positive number, to the left for a negative one. */
  face(x: number): void {
    if (x) this.node.scaleX = Math.sign(x) * Math.abs(this.node.scaleX);
  }

  private meet(): void {
    this.figure = this.node.first(Figure);
    if (this.figure) playInTurn(this.figure, this.wish ?? [this.idle]);
  }
}
