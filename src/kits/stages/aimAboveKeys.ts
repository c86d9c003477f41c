import { white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { Component, component, label, type Node, node, pictureNode, textWidth } from '../../engine';
import { EventDef } from '../../flow/rules/EventDef';
import { GamePro, GamingData } from '../../flow/rules/GamingData';
import { atEdge } from '../screen/playArea';

/** Shown from the moment that a game's very first stage stands until it is won. */
class FirstStage extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.AddSubLevelPefab, () => {
      const { curGameLevel, curGamePro } = GamingData;
      this.node.opacity = curGameLevel === 1 && curGamePro === GamePro.level1 ? 255 : 0;
    });
    this.listenTo(App.inst, EventDef.LevelOutcome, ({ data }: Event<{ win: boolean }>) => {
      if (data.win) this.node.opacity = 0;
    });
  }
}

/**
 * Tells what a game in stages is played for, since its display has no room for that. It belongs to the root, so that the
 * tip's picture, a copy of the stage, leaves it out.
 */
export const aimAboveKeys = (text: string): Node =>
  pictureNode('aim', toast(textWidth(text, 32) + 70, 60), { zIndex: 50, opacity: 0 }, [
    component(FirstStage),
    atEdge('bottom', 182),
    node('text', {}, [label(text, 32, { color: white })]),
  ]);
