import { App } from '../../../../core/app/App';
import { Component, type Node } from '../../../../engine';
import { RCEventDef, type RCSpace } from './RCDef';
import { type Boat, handleFunc } from './RCFunction';
import { RiverChallengeGameLogic } from './RiverChallengeGameLogic';

/** A place that is judged by the level's rule: a bank or the boat. */
export abstract class RCCheckGameLose extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, RCEventDef.CheckGameLose, this.onCheckGameLose);
  }

  protected abstract onCheckGameLose(): void;

  /** The boat's own place has no `space`. */
  protected judge(node: Node, boat: Boat, space?: RCSpace): void {
    handleFunc[RiverChallengeGameLogic.inst.gameType]({ node, boat, space });
  }
}
