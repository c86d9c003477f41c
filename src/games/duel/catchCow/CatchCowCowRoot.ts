import { DataUtil } from '../../../core/services/DataUtil';
import { assign, Component, instantiate, type Node, type Point, type Prefab } from '../../../engine';
import { CatchCowCow } from './CatchCowCow';

/** Sends the animals over the field, one in each wave. */
export class CatchCowCowRoot extends Component {
  cowPrefabs: readonly Prefab[] = [];
  cowStartPoint: Point = { x: 0, y: 0 };
  cowEndPoint: Point = { x: 0, y: 0 };
  /** Seconds from start to end. */
  moveBaseTime = 5;
  /** For each wave the seconds before it, and its factor on the running time. */
  timeCountArr: readonly number[] = [];
  moveTimeArr: readonly number[] = [];
  curCountIndex = 0;
  timeCount = 0;

  /** The oldest first. */
  get cows(): CatchCowCow[] {
    return this.node.all(CatchCowCow);
  }
  /** How far the animal nearest to a place has run past it; less than 0 while it is still to come. */
  lead({ worldPlace: place }: Node): number {
    const ahead = Math.sign(this.cowEndPoint.x - this.cowStartPoint.x);
    const leads = this.cows.map(({ node }) => ahead * (node.worldPlace.x - place.x));
    return leads.reduce((nearest, one) => (Math.abs(one) < Math.abs(nearest) ? one : nearest));
  }

  onUpdate(dt: number): void {
    if (this.curCountIndex >= this.timeCountArr.length) return;
    if (this.timeCount >= this.timeCountArr[this.curCountIndex]) {
      this.timeCount = 0;
      this.createCow();
      this.curCountIndex++;
    }
    this.timeCount += dt;
  }

  createCow(): void {
    const cow = instantiate(this.cowPrefabs[DataUtil.randomMinToMax(0, this.cowPrefabs.length - 1)]);
    this.node.add(assign(cow, this.cowStartPoint));
    cow.get(CatchCowCow)!.moveEndPos(this.cowEndPoint, this.moveBaseTime * this.moveTimeArr[this.curCountIndex]);
  }

  onPauseGame(): void {
    for (const cow of this.cows) cow.onPauseGame();
  }
  onResumeGame(): void {
    for (const cow of this.cows) cow.onResumeGame();
  }
}
