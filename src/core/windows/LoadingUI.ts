import { com, screen } from '../../gui';
import { BaseUI } from './BaseUI';
import { UIClass } from './DecorateFunction';
import { UIDef } from './UIDef';

export const content = com({ ...screen }, {});

/** Never on a screen: the start has a loading screen of its own, and showing this one only calls back. */
@UIClass()
export class LoadingUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Loading, UIDef.Res.UI.LoadingUI);
  }
}
