/*
 * Moves a gate about its field and works out how many balls come out of it for those that went in.
 * Sign and value go onto the label at load, so both must be set before that. Each frame goes first
 * to the component that changes the gate's place, and the drift rests while that one fades. The
 * manager at the end finds the gates below its node and hands them the frame time.
 */
import { Component, ease, Label, type Point, stopTweens, tween } from '../../../engine';
import { FFConstant, FFOperationSign } from './FFDef';
import { FFMgrBase } from './FFMgrBase';
import { FFTweenChangePos } from './FFTweenChangePos';
import { FFUtils } from './FFUtils';

/** A gate that turns one ball into several, or into none. */
export class FFOperation extends Component {
  operationSign = FFOperationSign['+'];
  operationValue = 1;
  ballOffset = 10;
  velocity: Point = { x: 0, y: 0 };

  get worldPolygon(): Point[] {
    return FFUtils.worldOutline(this.node);
  }

  override onLoad(): void {
    this.node.first(Label)!.text = FFOperationSign[this.operationSign] + this.operationValue;
  }

  onUpdate(dt: number): void {
    const { node, velocity } = this;
    const jump = node.get(FFTweenChangePos)!;
    jump.onUpdate(dt);
    if (jump.isTweening) return;
    node.x += velocity.x * dt * FFConstant.VelocityMul;
    node.y += velocity.y * dt * FFConstant.VelocityMul;
    const most = { x: (node.parent!.width - node.width) / 2, y: (node.parent!.height - node.height) / 2 };
    const axis = (['x', 'y'] as const).find((one) => Math.abs(node[one]) >= most[one]);
    if (!axis) return;
    // Put back on the edge before the speed is reversed, so that the next frame leads inwards.
    node[axis] = Math.sign(node[axis]) * most[axis];
    this.velocity = { ...velocity, [axis]: -velocity[axis] };
  }

  /** The sum jumps as a ball goes in. */
  showPass(): void {
    const sum = this.node.child('sum')!;
    stopTweens(sum);
    tween(sum).set({ scale: 1.45 }).to(0.18, { scale: 1 }, ease.backOut).start();
  }

  getOperateOut(n: number): number {
    const value = this.operationValue;
    switch (this.operationSign) {
      case FFOperationSign['+']:
        return n + value;
      case FFOperationSign['-']:
        return Math.max(0, n - value);
      case FFOperationSign['×']:
        return Math.floor(n * value);
      default:
        // At least one ball comes out: 1 ÷ 2 is raised from 0.5 to 1, while 1 ÷ 0.25 gives 4.
        if (value) return Math.max(1, n / value);
        console.error('除数不能为0');
        return 1;
    }
  }
}

export class FFOperationMgr extends FFMgrBase<FFOperation> {
  protected readonly pieceType = FFOperation;
}
