/*
 * Holds one piece's kind, strength and name and shows the last two in its labels. Values set
 * before loading are only stored, and onLoad then writes both.
 */
import { Component, Label } from '../../../engine';
import { DMBlockType, type Fighter } from './DMDef';

export class DMBlock extends Component {
  selfType = DMBlockType.食草;
  /** Seconds of one slide. */
  moveTime = 0.2;
  private _hp = 10;
  private _selfName = '';

  get hp(): number {
    return this._hp;
  }
  set hp(hp: number) {
    this._hp = hp;
    if (this.loaded) this.write();
  }
  get selfName(): string {
    return this._selfName;
  }
  set selfName(name: string) {
    this._selfName = name;
    if (this.loaded) this.write();
  }
  get fighter(): Fighter {
    return { type: this.selfType, hp: this.hp };
  }

  override onLoad(): void {
    // Cows are 食草 like the sheep, so they are raised too.
    if (this.selfType === DMBlockType.食草) this.node.zIndex = 1;
    this.write();
  }

  private write(): void {
    this.node.child('hp')!.get(Label)!.text = String(this.hp);
    this.node.child('name')!.get(Label)!.text = this.selfName;
  }
}
