import { ActionGameGameLogic } from './ActionGameGameLogic';
import { AG4Sheep } from './AG4Sheep';

/** The fattest sheep is wanted; one that is still in its wool is a mere guess. */
export class AG4GameLogic extends ActionGameGameLogic {
  say?: (line: string) => void;

  override onLoad(): void {
    super.onLoad();
    const flock = this.node.all(AG4Sheep);
    const most = Math.max(...flock.map(({ girth }) => girth));
    for (const sheep of flock) sheep.clickEvents = [() => this.choose(sheep, most)];
  }

  private choose(sheep: AG4Sheep, most: number): void {
    const isCovered = sheep.checkIsIntersect();
    // Who has pulled at the wool, only not far enough, doesn't guess.
    if (isCovered && sheep.sheepSkin.parent !== sheep.node) this.say?.('把羊毛再拖开点！');
    else sheep.judge(!isCovered && sheep.girth === most);
  }
}
