/*
 * Keeps a fighter's strength together with the label that shows it, and plays his body's motions
 * and the two effects laid over him. `onLoad` reads the strength from the label and finds the
 * three figures, so it has to run before anything is played. Later gains go through `addHp`, which
 * may also change the hero's look.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, Figure, type FigureData, type Label, tween } from '../../../engine';

/** A soldier, or the hero. His second child is his body, the third and fourth are effects. */
export class SWSoldierItemLogic extends Component {
  HPLabel!: Label;
  /** How much the number grows with every ten points. */
  scaleNum = 0.1;
  isRole = false;
  /** The hero's look from the strength `upLevelNum` on. */
  upLevelSpine?: FigureData;
  upLevelNum = 100;

  isUpLevel = false;
  roleSpine!: Figure;
  uplevelSpine!: Figure;
  sjSpine!: Figure;
  private _hpNum = 10;

  get hpNum(): number {
    return this._hpNum;
  }
  set hpNum(strength: number) {
    this._hpNum = strength;
    this.HPLabel.text = String(strength);
    this.HPLabel.node.scale = this.labelScale;
  }
  private get labelScale(): number {
    // Strength 10 gives scale 1 and 35 gives 1 + 2 * 0.1 = 1.2; below 10 the number shrinks to
    // 0.9.
    return 1 + (Math.floor(this._hpNum / 10) - 1) * this.scaleNum;
  }

  override onLoad(): void {
    this.hpNum = Number(this.HPLabel.text);
    [this.roleSpine, this.uplevelSpine, this.sjSpine] = this.node.children.slice(1, 4).map((one) => one.get(Figure)!);
    this.playRoleAnim('daiji', true);
  }

  addHp(amount: number): void {
    // Goes past the setter, which would set the label's scale at once and leave the tween below
    // nothing to grow.
    this._hpNum += amount;
    if (!this.isUpLevel && this._hpNum >= this.upLevelNum) {
      this.isUpLevel = true;
      if (this.upLevelSpine) this.roleSpine.data = this.upLevelSpine;
      PlaySoundMgr.playSound('bianshen');
    }
    this.playUpLevelAnim();
    this.HPLabel.text = String(this._hpNum);
    tween(this.HPLabel.node).to(0.05, { scale: this.labelScale }).start();
  }

  playRoleAnim(name: string, loop: boolean): void {
    this.roleSpine.play(name, loop);
  }
  playSjAnim(): void {
    playOnce(this.sjSpine);
    PlaySoundMgr.playSound('diaoxue');
  }
  playUpLevelAnim(): void {
    playOnce(this.uplevelSpine);
  }
  /** Over whoever stands on his way. */
  leap(seconds: number): void {
    const height = 110;
    // Only the body moves, so the leap doesn't disturb a tween that carries the whole soldier
    // along.
    tween(this.roleSpine.node)
      .by(seconds / 2, { y: height }, ease.quadOut)
      .by(seconds / 2, { y: -height }, ease.quadIn)
      .start();
  }
  faceLeft(isLeft: boolean): void {
    const body = this.roleSpine.node;
    // The absolute value keeps the body's size and makes repeated calls harmless: facing left
    // twice is still left.
    body.scaleX = (isLeft ? -1 : 1) * Math.abs(body.scaleX);
  }
}

function playOnce(effect: Figure): void {
  effect.node.active = true;
  effect.play('animation', false).onEnd = () => {
    effect.node.active = false;
  };
}
