/*
 * Joins two buttons to their effects: one hides the window, the other starts a video that ends in
 * the grant, which hides the window and runs the callback in `data`, if there is one.
 */
import { BaseUI } from '../../core/windows/BaseUI';
import { UIDef, type WindowName } from '../../core/windows/UIDef';
import type { Button, Definition } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';

interface OfferContent {
  btnExit: Button;
  btnSure: Button;
}

/** A small window that grants one help for a video. */
export class VideoOffer extends BaseUI<Definition> {
  declare data: { callBack?: () => void } | null;

  constructor(
    name: WindowName,
    private readonly reason?: string,
  ) {
    super(UIDef.Pack.Game, name);
  }

  override onInit(): void {
    super.onInit();
    const { btnExit, btnSure } = this.ui as unknown as OfferContent;
    btnExit.onClick(() => this.hide());
    // The check runs when the video reports back, so a window closed meanwhile grants nothing.
    btnSure.onClick(() => QuonSDKMgr.showVideo(() => this.isShowing && this.grant(), undefined, this.reason));
  }

  protected grant(): void {
    // Taken out before hiding, so the call below does not depend on what `hide` does to `data`.
    const { callBack } = this.data ?? {};
    this.hide();
    callBack?.();
  }
}
