/*
 * Builds a figure that listens to the app for the level's outcome and plays one animation for a
 * win and another for anything else.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { component, Figure, type FigureData, type NodeProps, node } from '../../../../engine';
import { EventDef } from '../../../../flow/rules/EventDef';
import { Actor } from '../../../../kits/actors/Actor';

/** Stands by while the player puzzles, and cheers or grieves at the end. */
class Onlooker extends Actor {
  onLoad(): void {
    super.onLoad();
    App.inst.on(EventDef.LevelOutcome, this.feel, this);
  }
  /**
   * Matches the on() in onLoad(); otherwise the app would still call feel() after the node is
   * gone.
   */
  onDestroy(): void {
    App.inst.off(EventDef.LevelOutcome, this.feel, this);
  }

  private feel({ data }: Event<{ win: boolean }>): void {
    this.play(data.win ? 'shengli' : 'shibai');
  }
}

/**
 * The anchor puts the origin at the middle of the lower edge.
 */
export const figureNode = (data: FigureData) =>
  node('figure', { size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data })]);

export const onlooker = (data: FigureData, place: NodeProps) =>
  node('onlooker', place, [figureNode(data), component(Onlooker)]);
