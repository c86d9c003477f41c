/*
 * Keeps a figure's number and label in step and plays its motions. `start` sends `_roleNum`, which
 * is filled in directly, through the setter so that the label shows it.
 */
import { Component, Figure, type FigureData, type Label } from '../../../engine';
import { CalType, RoleAnim, RoleType } from './MREvent';

/** A figure with a number. Its first child is what moves. */
export class MRRoleObjLogic extends Component {
  roleType = RoleType.主角;
  calType = CalType.加;
  numLabel!: Label;
  _roleNum = 1;
  /** How the hero looks with his second set of motions. */
  armed?: FigureData;
  subAnim = '1';

  get roleNum(): number {
    return this._roleNum;
  }
  set roleNum(value: number) {
    this._roleNum = value;
    this.numLabel.text = `${this.calType === CalType.乘 ? 'x' : ''}${value}`;
  }
  private get figure(): Figure {
    return this.node.children[0].get(Figure)!;
  }

  override start(): void {
    this.roleNum = this._roleNum;
    this.playAnim(RoleAnim.daiji, true);
  }

  getRoleType(): RoleType {
    return this.roleType;
  }
  getCalType(): CalType {
    return this.calType;
  }
  /**
   * The hero's motion names carry his set, so idling is `daiji_1` before `updateSubAnim` and
   * `daiji_2` after it; other roles play the bare name.
   */
  playAnim(name: RoleAnim, loop: boolean, withSet = true): void {
    this.figure.play(withSet && this.roleType === RoleType.主角 ? `${name}_${this.subAnim}` : name, loop);
  }
  updateSubAnim(): void {
    this.subAnim = '2';
    if (this.armed) this.figure.data = this.armed;
  }
}
