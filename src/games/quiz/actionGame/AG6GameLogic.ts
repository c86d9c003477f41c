import { SoundMgr } from '../../../core/services/SoundMgr';
import type { Node } from '../../../engine';
import { report } from '../common/scenes/ReportedLogic';
import { ActionGameGameLogic } from './ActionGameGameLogic';

/** Hide and seek: one of those behind the furniture is wanted, another had better be left asleep. */
export class AG6GameLogic extends ActionGameGameLogic {
  wanted!: Node;
  sleeper!: Node;

  override onLoad(): void {
    super.onLoad();
    for (const one of [this.wanted, this.sleeper])
      one.on(
        'end',
        () => {
          SoundMgr.playSound('click');
          report(one === this.wanted);
        },
        this,
      );
  }
}
