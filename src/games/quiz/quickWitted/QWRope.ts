/*
 * Hangs a ladder on a swinging rope, drops it on ReleaseLadder and hangs the next when the climber
 * has arrived. curLadder is the ladder still hanging; between a release and the end of the next
 * climb it is undefined, which turns a further release away.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, instantiate, type Node, type Prefab, tween } from '../../../engine';
import { QWEventDef } from './QWEventDef';
import { QWLadder } from './QWLadder';

enum QWDirection {
  左 = 0,
  右 = 1,
}

/** Swings, and hands out one ladder after the other. */
export class QWRope extends Component {
  /** The left and the right end of the swing. */
  angleRange: readonly number[] = [];
  orignalRotateDir = QWDirection.左;
  /** Degrees a second. */
  rotateSpeed = 1;
  ladder!: Prefab;
  ladderGravity = 1;
  ladderRoot!: Node;
  curLadder?: Node;
  private _orignalAngle = 0;

  get orignalAngle(): number {
    return this._orignalAngle;
  }
  set orignalAngle(angle: number) {
    this._orignalAngle = angle;
    if (this.node) this.node.angle = angle;
  }

  override onEnable(): void {
    this.node.angle = this.orignalAngle;
    this.listenTo(App.inst, QWEventDef.ReleaseLadder, () => this.release());
    this.listenTo(App.inst, QWEventDef.PlayerClimbFinish, () => this.addLadder());
  }

  activate(): void {
    this.node.active = true;
    this.addLadder();
    this.swing(this.orignalRotateDir);
  }
  addLadder(): void {
    const ladder = instantiate(this.ladder);
    // Half its height down from ladderPos, whose own turn of 90 degrees the -90 takes back.
    ladder.x = -ladder.height / 2;
    ladder.angle = -90;
    ladder.opacity = 0;
    this.node.child('ladderPos')!.add(ladder);
    tween(ladder).to(0.3, { opacity: 255 }).start();
    this.curLadder = ladder;
  }

  private swing(direction: QWDirection): void {
    const angle = this.angleRange[direction];
    // Time is distance by speed: at 19 degrees a second, the full way from -19 to 19 takes 2
    // seconds. Taking the direction from 1 swaps the ends.
    tween(this.node)
      .to(Math.abs(this.node.angle - angle) / this.rotateSpeed, { angle })
      .call(() => this.swing(1 - direction))
      .start();
  }
  private release(): void {
    const ladder = this.curLadder;
    if (!ladder) return;
    this.curLadder = undefined;
    ladder.moveTo(this.ladderRoot, 'place');
    ladder.angle = 0;
    // Only now, under its new parent and upright, does the ladder get a body.
    ladder.get(QWLadder)!.addPhysicsCom(this.ladderGravity);
    PlaySoundMgr.playSound('fangxia');
  }
}
