import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, type FigureData, type Node } from '../../../engine';
import { Gathering } from '../../../kits/actors/Gathering';

/** Those who got away hop back into view once all are out; the empty field alone would tell of no rescue. */
export class SavedAnimals extends Component {
  animals: readonly FigureData[] = [];
  /** Of the bomb, which is no danger any more. */
  fuse!: Node;

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  private onOutcome({ data }: Event<{ win: boolean }>): void {
    if (!data.win) return;
    this.fuse.active = false;
    const gathering = this.node.get(Gathering)!;
    const { x, y } = this.node.worldPlace;
    for (const [i, animal] of this.animals.entries())
      gathering.admit(animal, { x: x + gathering.spots[i].x, y: y - 300 });
  }
}
