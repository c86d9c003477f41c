/*
 * Checks after each move whether the board has come to a dead end, and if so asks the player to
 * restart. It rebuilds the number stacks from the node names, since the solver works on plain
 * numbers.
 */
import { App } from '../../../../core/app/App';
import { Component } from '../../../../engine';
import { askForRestart } from '../../../../kits/screen/refusal';
import { type FoodQueueGameLogic, StackMoveEnd } from '../../../../kits/stackSort/FoodQueueGameLogic';
import { isSorted } from '../../../../kits/stackSort/model';
import { isStuck } from '../../../../kits/stackSort/solve';
import { rulesFor } from './board';

/** Says so once nothing can be put anywhere: the rules go on waiting. */
export class StuckWords extends Component {
  logic!: FoodQueueGameLogic;
  words = '哪儿都放不下了';

  override onLoad(): void {
    this.listenTo(App.inst, StackMoveEnd, this.look);
  }

  private look(): void {
    const { foodLayout, maxFoodName } = this.logic;
    const stacks = foodLayout.children.map(({ children }) => children.map(({ name }) => Number(name)));
    // Being sorted is ruled out first, so that a won board does not ask for a restart. maxFoodName
    // serves as the capacity here.
    if (!isSorted(stacks) && isStuck(rulesFor(maxFoodName), stacks)) askForRestart(this.node, this.words);
  }
}
