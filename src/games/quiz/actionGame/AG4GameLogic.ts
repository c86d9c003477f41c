import { report } from '../common/scenes/ReportedLogic';
import { ActionGameGameLogic } from './ActionGameGameLogic';
import { AG4Sheep } from './AG4Sheep';

/** The fattest sheep is wanted; one that is still in its wool is a mere guess. */
export class AG4GameLogic extends ActionGameGameLogic {
  override onLoad(): void {
    super.onLoad();
    const flock = this.node.all(AG4Sheep);
    const most = Math.max(...flock.map(({ girth }) => girth));
    for (const sheep of flock) sheep.clickEvents = [() => report(!sheep.checkIsIntersect() && sheep.girth === most)];
  }
}
