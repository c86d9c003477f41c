/*
 * Connects the tool keys of the dyeing game to the stage being played. IsCanBack events show or
 * hide the badge on the undo key, and that badge is also the flag that decides whether an undo is
 * refused. Undo goes to the stage's `startBack`; reset enters the current stage again.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { TipRoot } from '../../../kits/stages/TipRoot';
import { DyeingGameLogic } from './DyeingGameLogic';

/** Leads through the two stages and sells tips, undo and reset. */
export class DyeingRootLogic extends TipRoot<DyeingGameLogic> {
  protected readonly logicType = DyeingGameLogic;
  protected readonly tipReason = '脑洞染色提示';

  get btnBack(): Node {
    return this.btnGroup.child('撤回')!;
  }
  private get backBadge(): Node {
    return this.btnBack.children[0];
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.IsCanBack, this.updateBtnBack);
    PlaySoundMgr.playMusic('bgm');
  }

  override enterLevel(stageNumber: number): void {
    super.enterLevel(stageNumber);
    // The badge belongs to the root, not to the stage, so what the last stage left showing is
    // cleared here.
    this.backBadge.active = false;
  }
  updateBtnBack({ data }: Event<{ isCanBack: boolean }>): void {
    this.backBadge.active = data.isCanBack;
  }

  onClickBack(): void {
    this.useTool({
      reason: '脑洞染色撤回',
      // Yields the refusal text while the badge is hidden, and false while it shows.
      refuse: () => !this.backBadge.active && '无法再撤回了',
      apply: () => this.levelLogic?.startBack(),
    });
  }
  onClickReset(): void {
    this.useTool({
      reason: '脑洞染色重置',
      apply: () => {
        // The last painter may have arrived during the video.
        if (!this.levelLogic?.isJudged) this.enterLevel(this.curSubLevel);
      },
    });
  }
}
