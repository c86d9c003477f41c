import { white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GamePro, GamingData } from '../../core/app/GamingData';
import { Component, component, label, type Node, node, pictureNode, textWidth } from '../../engine';
import { atEdge, FitBoard } from '../screen/playArea';

const [middle, height] = [180, 56];
/** From the screen's lower edge. */
const room = middle + height / 2 + 8;

/** Shown from the moment that a game's very first stage stands until it is won. */
class FirstStage extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.AddSubLevelPefab, ({ data }: Event<{ levelNode: Node }>) => {
      const isFirst = GamingData.curGameLevel === 1 && GamingData.curGamePro === GamePro.level1;
      this.node.opacity = isFirst ? 255 : 0;
      // The board leaves it room, on short screens too.
      for (const board of isFirst ? data.levelNode.all(FitBoard) : []) {
        board.taken = { ...board.taken, below: Math.max(room, board.taken.below ?? 0) };
        board.fit();
      }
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
  pictureNode('aim', toast(textWidth(text, 32) + 70, height), { zIndex: 50, opacity: 0 }, [
    component(FirstStage),
    atEdge('bottom', middle),
    node('text', {}, [label(text, 32, { color: white })]),
  ]);
