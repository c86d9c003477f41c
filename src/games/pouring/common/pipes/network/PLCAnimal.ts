/*
 * Plays the motions of one waiting animal and keeps its outcome. It idles in the look of its
 * original state until `playSuccessAni` or `playFailAni` moves `state` from None to Live or Die.
 * Both do nothing in any other state, so the first outcome stands.
 */
import { App } from '../../../../../core/app/App';
import { Component, Figure } from '../../../../../engine';
import { PLCUtil } from '../flow/PLCUtil';
import { AnimalState, LiquidType, PLCEventDef } from '../PLCDef';

/** Waits in a container for the one liquid that helps it. */
export class PLCAnimal extends Component {
  /** Thirsty (`shui`), burning (`huo`), frozen (`bin`) or out of energy (`neng`). */
  orignalState = LiquidType.shui;
  state = AnimalState.None;

  get isLive(): boolean {
    return this.state === AnimalState.Live;
  }
  private get figure(): Figure {
    return this.node.first(Figure)!;
  }

  override onLoad(): void {
    this.playIdleAni(this.orignalState);
  }

  setState(state: AnimalState): void {
    this.state = state;
  }

  /** The ending of a motion's name for that kind. */
  getAniName(kind?: LiquidType): string {
    // `shui` and `neng` share the motions without an ending; other kinds add an underscore and
    // their spine name.
    const isPlain = kind === undefined || kind === LiquidType.shui || kind === LiquidType.neng;
    return isPlain ? '' : `_${PLCUtil.convertLiquidTypeToSpineName(kind)}`;
  }

  playIdleAni(kind: LiquidType): void {
    this.figure.play(`daiji${this.getAniName(kind)}`, true);
  }

  playSuccessAni(): void {
    if (this.state !== AnimalState.None) return;
    this.figure.play('shengli', true);
    this.setState(AnimalState.Live);
    // Only `neng` figures go on: their first two children must be the empty and the charged look,
    // in that order.
    if (this.orignalState !== LiquidType.neng) return;
    const [empty, charged] = this.node.children;
    empty.active = false;
    charged.active = true;
  }

  playFailAni(look?: LiquidType): void {
    if (this.state !== AnimalState.None) return;
    const name = `shibai${this.getAniName(look)}`;
    // Not every figure needs a failure for each liquid; the plain `shibai` stands in.
    this.figure.play(this.figure.has(name) ? name : 'shibai');
    this.setState(AnimalState.Die);
    // The place is sent in world coordinates, since the listener sits under a parent of its own.
    if (this.orignalState === LiquidType.neng && look === LiquidType.neng)
      App.inst.dispatchEventWith(PLCEventDef.AttackAnimal, this.node.child('beAttackNode')!.worldPlace);
  }
}
