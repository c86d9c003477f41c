import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, instantiate } from '../../../../engine';
import { HexCell } from '../../common/circleCat/HexCell';
import { announce } from '../../common/turns/announce';
import { type HandRequest, TwoPersonGameEvent } from '../TwoPersonGameEvent';

const { FillBoxCatMove, FillBoxCatMoveFinish, FillBoxClickCatBox, PlayerHandMove, TouchInput, UpdateAiBox } =
  TwoPersonGameEvent;

/** A cell on which the player's hand sets an obstacle. */
export class CatchSDBoxItem extends HexCell {
  /** The runner's cell. */
  AiBox?: number;

  override onLoad(): void {
    this.hearTaps(this.onTouchEnd);
    this.restBetween(FillBoxCatMove, FillBoxCatMoveFinish);
    this.listenTo(App.inst, UpdateAiBox, ({ data: cell }: Event<number>) => {
      this.AiBox = cell;
    });
  }

  onTouchEnd(): void {
    // A second finger may have come down before the first one's tap closed the board.
    const isClosed = this.node.parent!.parent!.child('touchInput')!.active;
    if (isClosed || !this.takesTap || this.index === this.AiBox) return;
    PlaySoundMgr.playSound('fangqizi');
    this.isSelected = true;
    // The hand needs a moment; the finger shall see at once that it was understood.
    this.node.add(assign(instantiate(this.obscalePreafb), { opacity: 90 }));
    announce(TouchInput);
    announce(PlayerHandMove, {
      pos: this.node.worldPlace,
      callback: () => {
        this.node.destroyChildren();
        this.addObscale();
        announce(FillBoxClickCatBox, this.index);
      },
    } satisfies HandRequest);
  }
}
