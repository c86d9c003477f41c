import { ribbon } from '../../../art/ui/pieces';
import { BaseUI } from '../../../core/windows/BaseUI';
import { UIClass } from '../../../core/windows/DecorateFunction';
import { UIDef } from '../../../core/windows/UIDef';
import { com, type MoveStep, screen, text } from '../../../gui';

/** Both sides come in, the start is called, and all goes again. */
const t0: readonly MoveStep[] = [
  { of: 'enemy', for: 0.35, set: { dx: [-800, 0] }, ease: 'backOut' },
  { of: 'own', for: 0.35, set: { dx: [800, 0] }, ease: 'backOut' },
  { of: 'go', from: 0.45, for: 0.3, set: { scale: [2.4, 1], alpha: [0, 1] }, ease: 'backOut' },
  { of: 'enemy', from: 1.25, for: 0.25, set: { dx: [0, 800] }, ease: 'quadIn' },
  { of: 'own', from: 1.25, for: 0.25, set: { dx: [0, -800] }, ease: 'quadIn' },
  { of: 'go', from: 1.25, for: 0.2, set: { alpha: [1, 0] }, ease: 'quadIn' },
];

export const content = com(
  { ...screen, opaque: true, moves: { t0 } },
  {
    enemy: ribbon('红方', 'berry', { dy: -190 }),
    own: ribbon('蓝方', 'sky', { dy: 190 }),
    go: text('开战！', { w: 700, h: 170, size: 150, color: '#FFFFFF', cut: '#8A4300' }),
  },
);

/** Opens a fight. Its data is called once, when the opening has ended. */
@UIClass()
export class FireFightStartAniUI extends BaseUI<typeof content> {
  declare data: (() => void) | null;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.FireFightStartAniUI);
  }

  override onShown(): void {
    this.moves.t0.play(() => {
      const onFinished = this.data;
      this.data = null;
      this.hide();
      onFinished?.();
    });
  }
  /** A level that is left takes its opening with it. */
  override onHide(): void {
    this.moves.t0.stop();
  }
}
