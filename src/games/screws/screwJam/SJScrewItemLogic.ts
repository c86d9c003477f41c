import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, Figure, type Point, tween } from '../../../engine';
import { RevoluteJoint } from '../../../engine/physics';
import { SCScrewColorType } from './ScrewJamEvent';
import type { ScrewJamLogic } from './ScrewJamLogic';

/** A coloured screw that holds one plate until it is tapped. */
export class SJScrewItemLogic extends Component {
  curScrewColorType = SCScrewColorType.None;
  moveSpeed = 400;
  screwSpine!: Figure;
  /** It has left the field. */
  isMoved = false;

  override onLoad(): void {
    this.screwSpine = this.node.children[0].get(Figure)!;
  }

  getCurScrewColorType(): SCScrewColorType {
    return this.curScrewColorType;
  }
  getIsMoved(): boolean {
    return this.isMoved;
  }

  letGo(): void {
    for (const joint of this.node.getAll(RevoluteJoint)) this.node.removeComponent(joint);
  }

  scrweMoveToJam(point: Point, box: ScrewJamLogic, n: number, done: () => void): void {
    this.fly(point, () => this.screwIntoJam(box, n, done));
  }

  scrweMoveToEndPos(point: Point, done: () => void): void {
    this.fly(point, () =>
      this.turnIn(() => {
        this.screwSpine.play('step_2');
        done();
      }),
    );
  }

  /** For a screw that stands on its place in the box. */
  screwIntoJam(box: ScrewJamLogic, n: number, done: () => void): void {
    this.leave();
    this.turnIn(() => {
      this.screwSpine.node.active = false;
      box.showScrew(n, done);
    });
  }

  /** A screw may be called to a box while it still flies to its slot: it finishes that way first. */
  private readonly ways: (() => void)[] = [];

  private fly(point: Point, arrive: () => void): void {
    this.leave();
    const start = () => {
      this.screwSpine.play('step_3', true);
      this.scheduleOnce(() => {
        this.screwSpine.play('step_0');
        const seconds = Math.hypot(point.x - this.node.x, point.y - this.node.y) / this.moveSpeed;
        tween(this.node).to(seconds, { x: point.x, y: point.y }).call(arrive).start();
      }, 0.2);
    };
    if (this.ways.push(start) === 1) start();
  }

  private turnIn(done: () => void): void {
    this.screwSpine.play('step_1', true);
    SoundMgr.playSound('fangxia');
    this.scheduleOnce(() => {
      done();
      this.ways.shift();
      this.ways[0]?.();
    }, 0.2);
  }

  private leave(): void {
    this.isMoved = true;
    this.node.zIndex = 1;
  }
}
