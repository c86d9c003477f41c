/*
 * Answers the seeker's question by matching hiders to silhouettes. A hider counts when its whole
 * outline lies within a silhouette that holds a point with its `playerId`; the pose itself is not
 * compared.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, type Node } from '../../../engine';
import { PkbEdge } from './PkbEdge';
import { type HidingQuestion, PkbEventDef } from './PkbEventDef';
import { PkbPlayer } from './PkbPlayer';
import { PkbPoint } from './PkbPoint';

/** Holds the silhouettes, and tells the seeker whether everybody lies wholly inside their own. */
export class PkbEdgeMgr extends Component {
  playerRoot!: Node;

  override onLoad(): void {
    this.listenTo(App.inst, PkbEventDef.CheckGameOver, this.onCheckGameOver);
  }

  onCheckGameOver({ data }: Event<HidingQuestion>): void {
    const players = this.playerRoot.all(PkbPlayer);
    const hidden = this.node
      .all(PkbEdge)
      .flatMap(({ node, outline }) =>
        node
          .all(PkbPoint)
          .flatMap(({ playerId }) =>
            players.filter((one) => one.playerId === playerId && outline.contains(one.worldPolygon)),
          ),
      );
    // Comparing lengths relies on one point per hider, since a second matching point would count
    // the same hider twice. With no hiders at all, 0 equals 0 and wins.
    if (hidden.length === players.length) {
      data.win();
      return;
    }
    for (const player of players) if (!hidden.includes(player)) player.showCaught();
    data.lose();
  }
}
