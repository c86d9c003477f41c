import { Component, Graphics, type Node, type Point, type TouchEvent } from '../../engine';
import { FirstFinger } from '../input/FirstFinger';

/** The base of drawing with a finger: a line grows under it. */
export abstract class DrawLogicBase extends Component {
  /** The child that catches the touches. */
  touchNode!: Node;
  lineGraphicsCom!: Graphics;
  /** The last touch point in the drawing node's space. */
  tempPos: Point = { x: 0, y: 0 };
  _canTouch = false;
  protected readonly touchName: string = 'touchNode';
  private readonly finger = new FirstFinger();

  get canTouch(): boolean {
    return this._canTouch;
  }

  openTouch(): void {
    for (const type of ['start', 'end', 'cancel'] as const) this.touchNode.on(type, this.hear, this);
    this._canTouch = true;
  }
  closeTouch(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.touchNode.off(type, undefined, this);
    this._canTouch = false;
  }

  override onLoad(): void {
    this.lineGraphicsCom = this.node.first(Graphics)!;
    this.touchNode = this.node.child(this.touchName)!;
    this.openTouch();
  }
  override onDisable(): void {
    this.closeTouch();
  }

  onTouchStart({ location }: TouchEvent): void {
    this.follow();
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

  /** Something has come over the finger. Where a line decides something, it is taken back here and can be drawn again. */
  onInterrupt(event: TouchEvent): void {
    this.onTouchEnd(event);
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
    this.touchNode.off('move', this.hear, this);
  }
  /** Hears moves from now on. */
  protected follow(): void {
    this.touchNode.on('move', this.hear, this);
  }

  /** One finger draws; another that joins in spoils nothing. */
  private hear(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.onTouchStart(event);
    else if (event.type === 'move') this.onTouchMove(event);
    else if (event.interrupted) this.onInterrupt(event);
    else this.onTouchEnd(event);
  }
}
