import { Component } from '../../../../engine';
import { BHSOBoxRoot } from './BHSOBoxRoot';
import { BHSOGameObject } from './BHSOGameObject';

/** All oranges. It loads after the boxes, which tell it where each one lies. */
export class BHSOGameObjectMgr extends Component {
  static inst: BHSOGameObjectMgr;
  gameObjs: BHSOGameObject[] = [];

  override onLoad(): void {
    BHSOGameObjectMgr.inst = this;
    this.gameObjs = this.node.all(BHSOGameObject);
    for (const orange of this.gameObjs)
      Object.assign(orange, BHSOBoxRoot.inst.setGameObjectConfig(orange.node.worldPlace));
  }

  haveInOrignalRectObj(): boolean {
    return this.gameObjs.some(({ isInOrignalRect }) => isInOrignalRect);
  }
}
