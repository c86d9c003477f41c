import { DLPColliderBase } from './DLPColliderBase';
import { EnclosureLogic } from './EnclosureLogic';

/** Judges the children of "gameObjectRoot", which do each other no harm. */
export class DLPGameLogic2 extends EnclosureLogic {
  get gameObjects(): DLPColliderBase[] {
    return this.node.child('gameObjectRoot')!.children.flatMap((child) => child.get(DLPColliderBase) ?? []);
  }
}
