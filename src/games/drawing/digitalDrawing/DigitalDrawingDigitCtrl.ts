import { tone } from '../../../art/drawing/palette';
import { gate } from '../../../art/things/tools';
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, Sprite, type TouchEvent } from '../../../engine';
import { DigitalDrawingDigitType, DigitalDrawingEventDef } from './DigitalDrawingDef';
import { DigitalDrawingTargetBase } from './DigitalDrawingTargetBase';

const { 加, 减, 乘, 除 } = DigitalDrawingDigitType;
const operators: Partial<Record<string, DigitalDrawingDigitType>> = { '+': 加, '-': 减, '*': 乘, '/': 除 };
const locks = [DigitalDrawingEventDef.SetTouchWayPoint, DigitalDrawingEventDef.DigitalStartAttack];

/** A gate that gives the crowd a new number. Its buttons retune it until the crowd sets out. */
export class DigitalDrawingDigitCtrl extends DigitalDrawingTargetBase {
  /** Each gate of a level needs its own. */
  mId = 0;
  digitType = 加;
  /** A divisor must not be 0. */
  digitValue = 0;
  private canClick = true;

  override onLoad(): void {
    this.setLabel();
    for (const event of locks) this.listenTo(App.inst, event, this.lock);
  }

  /** `data` is "<operator>,<value>": the value is added where the gate has that operator already. */
  onClickBtn(_event: TouchEvent | undefined, data: string): void {
    if (!this.canClick) return;
    const [operator, value] = data.split(',');
    const type = operators[operator] ?? this.digitType;
    this.digitValue = Number(value) + (type === this.digitType ? this.digitValue : 0);
    this.digitType = type;
    this.setLabel();
    PlaySoundMgr.playSound('click');
  }

  getCalculateValue(n: number): number {
    const { digitType, digitValue: value } = this;
    if (digitType === 加) return n + value;
    if (digitType === 减) return n > value ? n - value : 1;
    return Math.max(1, digitType === 乘 ? n * value : Math.round(n / value));
  }
  getDigitTypeString(): string {
    return '+-x÷'[this.digitType];
  }
  setLabel(): void {
    const isGood = this.digitType === 加 || this.digitType === 乘;
    const label = this.node.first(Label)!;
    label.text = `${this.getDigitTypeString()}${this.digitValue}`;
    label.cut = tone[isGood ? 'sky' : 'berry'].deep;
    this.node.get(Sprite)!.picture = gate(isGood, this.node.width, this.node.height);
  }

  private lock(): void {
    this.canClick = false;
    const keys = this.node.child('keys');
    if (keys) keys.opacity = 110;
  }
}
