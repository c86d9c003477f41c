import { mergeFlash } from '../../../../art/figures/effects';
import { Component, component, ease, Figure, node, type Picture, type Point, Sprite, tween } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';

export enum GridType {
  None = -1,
  Zero,
  One,
  Two,
  Three,
  Four,
  Five,
  Six,
}

/** A cell of a board; its first child shows its kind. */
export class ERGridNodeLogic extends Component {
  gridSpriteArr: Picture[] = [];
  currSpriteIndex = GridType.Zero;
  /** Its home in the parent's space. */
  gridNodePos?: Point;
  protected vanishScale = 0.8;

  get sprNode(): Sprite {
    return this.node.children[0].get(Sprite)!;
  }

  getGridSpriteIndex(): GridType {
    return this.currSpriteIndex;
  }
  setGridType(kind: GridType): void {
    this.currSpriteIndex = kind;
    this.sprNode.picture = this.gridSpriteArr[kind];
  }
  setGridNodePos({ x, y }: Point): void {
    this.gridNodePos = { x, y };
    this.node.x = x;
    this.node.y = y;
  }
  setBlockWidth(size: number): void {
    for (const part of [this.node, this.sprNode.node]) part.width = part.height = size;
  }

  /** Answers a finger that has come down on it. */
  nod(): void {
    tween(this.sprNode.node).to(0.06, { scale: 0.88 }).to(0.16, { scale: 1 }, ease.backOut).start();
  }

  disAppearNode(): void {
    const burst = node('burst', { scale: this.vanishScale }, [component(Figure, { data: mergeFlash })]);
    this.node.add(burst);
    this.node.zIndex = 999;
    burst.get(Figure)!.play('animation', true);
    tween(this.sprNode.node).to(0.08, { scale: 1.2 }).to(0.16, { scale: 0, angle: 40 }, ease.quadIn).start();
    this.scheduleOnce(() => this.node.destroy(), 0.3);
  }
}

export class ERGridNodeLogicNewGame1 extends ERGridNodeLogic {
  protected override vanishScale = 0.5;
}

/** Its body goes wherever the board or a tween takes the node. */
export class ERGridNodeLogicNewGame2 extends ERGridNodeLogicNewGame1 {
  override update(): void {
    this.node.get(RigidBody)?.sync();
  }
}
