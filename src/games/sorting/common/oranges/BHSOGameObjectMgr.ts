import { assign, Component, type Point } from '../../../../engine';
import { nearestNode } from '../../../../kits/grids/underFinger';
import { BHSOBoxRoot } from './BHSOBoxRoot';
import { BHSOGameObject } from './BHSOGameObject';

/** All oranges. It loads after the boxes, which tell it where each one lies. */
export class BHSOGameObjectMgr extends Component {
  static inst: BHSOGameObjectMgr;
  gameObjs: BHSOGameObject[] = [];

  override onLoad(): void {
    BHSOGameObjectMgr.inst = this;
    this.gameObjs = this.node.all(BHSOGameObject);
    for (const orange of this.gameObjs) {
      assign(orange, BHSOBoxRoot.inst.setGameObjectConfig(orange.node.worldPlace));
      orange.node.hitTest = (world) => this.isUnder(orange, world);
    }
  }

  /** In a box, as in the starting area, a finger takes the nearest orange, also where another has left a gap. */
  private isUnder({ node }: BHSOGameObject, world: Point): boolean {
    const { boxes } = BHSOBoxRoot.inst;
    const index = BHSOBoxRoot.inst.getPointInBoxIndex(world);
    if (!boxes[index]) return node.holds(world);
    const inBox = this.gameObjs.flatMap((orange) => (orange.lastIndex === index ? orange.node : []));
    return node === nearestNode(inBox, world);
  }

  haveInOrignalRectObj(): boolean {
    return this.gameObjs.some(({ isInOrignalRect }) => isInOrignalRect);
  }
}
