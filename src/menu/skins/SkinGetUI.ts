/*
 * Presents one skin with its name and an entrance move, and closes from either button.
 * `SkinSystem.showGetUI` opens it and passes the skin's record as `data`; the window changes
 * nothing about ownership.
 */
import { goldStand } from '../../art/panels/panels';
import { frame, key, within } from '../../art/ui/pieces';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, loader, type MoveStep, object, screen, text } from '../../gui';
import type { Skin } from './SkinCfg';
import { showSkin } from './showSkin';

const h = 780;
const from = within(h);

/**
 * Moves the picture alone: it grows from 0.6 to full size while fading in, and the stand stays
 * still.
 */
const arrive: readonly MoveStep[] = [
  { of: 'loader', from: 0.12, for: 0.34, set: { scale: [0.6, 1], alpha: [0, 1] }, ease: 'backOut' },
];

export const content = com(
  { ...screen, moves: { arrive } },
  {
    ...frame('获得新皮肤', 'corner', { h, tone: 'berry' }),
    stand: object({ w: 340, skin: () => goldStand(340), ...from(444, 74) }),
    loader: loader({ w: 340, ...from(150, 326) }),
    name: text('', { w: 460, size: 52, ...from(526, 70) }),
    btnOk: key('sun', '太棒了', { w: 400, ...from(614, 116) }),
  },
);

/** Shows a skin that has just been gained. */
@UIClass()
export class SkinGetUI extends BaseUI<typeof content> {
  declare data: { skinCfg: Skin };

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.SkinGetUI);
  }

  override onInit(): void {
    super.onInit();
    for (const way of [this.ui.btnOk, this.ui.corner]) way.onClick(() => this.hide());
  }
  override onShown(): void {
    // Needs a real record: `getSkinCfg` returns undefined for an id that is not in `SkinCfg`, and
    // this line would then throw.
    const { id, name } = this.data.skinCfg;
    this.ui.name.text = name;
    showSkin(this.ui.loader, id, 1.85);
    this.moves.arrive.play();
  }
}
