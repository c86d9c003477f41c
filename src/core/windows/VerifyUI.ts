/*
 * Registers a window class with empty content for the Verify package as soon as the module loads.
 */
import { com, screen } from '../../gui';
import { BaseUI } from './BaseUI';
import { UIClass } from './DecorateFunction';
import { UIDef } from './UIDef';

export const content = com({ ...screen }, {});

/** Nothing opens it. */
@UIClass()
export class VerifyUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Verify, UIDef.Res.UI.VerifyUI);
  }
}
