import { CircleCollider, Component, type Node, type Point, stopTweens, tween } from '../../../engine';
import type { Hex } from '../../../kits/grids/HexagonalLib';
import type { DogHeadDog } from './DogHeadDog';

/** A cell of the yard; an inactive one is a hole. */
export class DogHeadCell extends Component {
  dog?: DogHeadDog;
  hex!: Hex;
  /** Column and row. */
  posIndex: Point = { x: 0, y: 0 };

  get collider(): CircleCollider {
    return this.node.get(CircleCollider)!;
  }
  /** Marks it as taken. */
  get ocuppyPic(): Node {
    return this.node.child('ocuppyPic')!;
  }
  /** Marks it as the cell on which a turned dog's head would land. */
  get holdPic(): Node {
    return this.node.child('holdPic')!;
  }

  showCollideAnim(): void {
    const flash = this.node.child('flash')!;
    stopTweens(flash);
    tween(flash).set({ opacity: 255 }).to(0.4, { opacity: 0 }).start();
  }
}
