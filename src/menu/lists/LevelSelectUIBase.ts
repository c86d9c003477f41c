import { inkSoft } from '../../art/drawing/palette';
import { plaque, windowFrame } from '../../art/panels/panels';
import { park } from '../../art/ui/park';
import { lettering, round } from '../../art/ui/pieces';
import { QuonEventDef, QuonEventDispatcher } from '../../core/app/QuonEvent';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIDef, type WindowName } from '../../core/windows/UIDef';
import { type Button, type Definition, type MoveStep, object, type Text, text } from '../../gui';

/** The park with a title, how far the player has come, and the way back: what both selections stand on. */
export const levelScreen = {
  ground: park,
  heading: text('', { ...lettering('sky'), w: 480, top: 26, h: 84, size: 62 }),
  progress: text('', {
    top: 122,
    h: 52,
    size: 28,
    color: inkSoft,
    pad: [30, 0],
    skin: (w, h) => plaque(Math.round(w), h, h / 2, 5),
  }),
  btnExit: round('paper', 'back', { left: 24, top: 24 }),
};

/** The sheet that the levels of a game lie on. */
export const levelSheet = object({
  w: 702,
  top: 204,
  bottom: 40,
  skin: (w, h) => windowFrame(w, h, { paperTop: 14 }),
});

/** The head comes from above, what can be chosen from below. */
export const levelArrival = (...choices: string[]): readonly MoveStep[] => [
  { of: ['heading', 'progress', 'btnExit'], for: 0.28, set: { dy: [-190, 0] }, ease: 'backOut' },
  { of: choices, for: 0.3, set: { dy: [120, 0], alpha: [0, 1] } },
];

interface LevelScreen {
  heading: Text;
  progress: Text;
  btnExit: Button;
}

/** A full-screen choice of levels with its way back. */
export abstract class LevelSelectUIBase<D = Definition> extends BaseUI<D> {
  constructor(name: WindowName) {
    super(UIDef.Pack.Second, name);
  }

  override onInit(): void {
    super.onInit();
    this.head.btnExit.onClick(() => this.onClickBtnExit());
    // The player may have won levels in another page.
    QuonEventDispatcher.on(QuonEventDef.recordChange, () => this.isShowing && this.showProgress(), this);
  }

  /** Shows how far the player has come, in as many rows as before unless told otherwise. */
  protected abstract showProgress(rows?: number): void;
  /** Back to where the player came from. */
  abstract onClickBtnExit(): void;

  protected get head(): LevelScreen {
    return this.ui as unknown as LevelScreen;
  }
}
