import { Component, Graphics, type Node, type Point, type TouchEvent } from '../../engine';

/** The base of drawing with a finger: a line grows under it. */
export abstract class DrawLogicBase extends Component {
  /** The child that catches the touches. */
  touchNode!: Node;
  lineGraphicsCom!: Graphics;
  /** The last touch point in the drawing node's space. */
  tempPos: Point = { x: 0, y: 0 };
  _canTouch = false;

  get canTouch(): boolean {
    return this._canTouch;
  }

  openTouch(): void {
    this.touchNode.on('start', this.onTouchStart, this);
    this.touchNode.on('end', this.onTouchEnd, this);
    this.touchNode.on('cancel', this.onTouchEnd, this);
    this._canTouch = true;
  }
  closeTouch(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.touchNode.off(type, undefined, this);
    this._canTouch = false;
  }

  onLoad(): void {
    this.lineGraphicsCom = this.node.first(Graphics)!;
    this.touchNode = this.node.child('touchNode')!;
    this.openTouch();
  }
  onDisable(): void {
    this.closeTouch();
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

  /** Nothing is cleared: the line grows with every move. */
  draw(): void {
    const { x, y } = this.tempPos;
    this.lineGraphicsCom.lineTo(x, y);
    this.lineGraphicsCom.stroke();
    this.lineGraphicsCom.moveTo(x, y);
  }
  /** The callback lets a caller add a last point before a subclass hands over what was drawn. */
  stopDraw(callback?: () => void): void {
    callback?.();
    this.touchNode.off('move', this.onTouchMove, this);
  }
}
