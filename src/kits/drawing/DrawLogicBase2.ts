import { Component, Graphics, type Node, type Point, type TouchEvent } from '../../engine';

/** Drawing with a finger on the child "TouchNode", from load until it is disabled. */
export abstract class DrawLogicBase2 extends Component {
  touchNode!: Node;
  lineGraphicsCom!: Graphics;
  tempPos: Point = { x: 0, y: 0 };

  onLoad(): void {
    this.lineGraphicsCom = this.node.first(Graphics)!;
    this.touchNode = this.node.child('TouchNode')!;
    this.touchNode.on('start', this.onTouchStart, this);
    this.touchNode.on('end', this.onTouchEnd, this);
    this.touchNode.on('cancel', this.onTouchEnd, this);
  }
  onDisable(): void {
    for (const type of ['start', 'end', 'cancel'] as const) this.touchNode.off(type, undefined, this);
  }
  onReset(): void {
    this.lineGraphicsCom.clear();
  }

  onTouchStart({ location }: TouchEvent): void {
    this.touchNode.on('move', this.onTouchMove, this);
    this.tempPos = this.node.toLocal(location);
    this.lineGraphicsCom.moveTo(this.tempPos.x, this.tempPos.y);
  }
  onTouchMove({ location }: TouchEvent): void {
    this.tempPos = this.node.toLocal(location);
    this.draw();
  }
  onTouchEnd(_event: TouchEvent): void {
    this.stopDraw();
  }

  draw(): void {
    const { x, y } = this.tempPos;
    this.lineGraphicsCom.lineTo(x, y);
    this.lineGraphicsCom.stroke();
    this.lineGraphicsCom.moveTo(x, y);
  }
  stopDraw(callback?: () => void): void {
    callback?.();
    this.touchNode.off('move', this.onTouchMove, this);
  }
}
