import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Figure } from '../../../../engine';
import { EventDef } from '../../../../flow/rules/EventDef';
import { HGEventDef1, HGPlayerType } from '../../common/counting/HGDef1';
import { DuelPiece } from '../../common/turns/Ears';

/** The thing that a duel is about: it may answer each stroke, and has its great moment at the end. */
export class HGGameBody extends DuelPiece {
  onStroke?: () => void;
  onEnd?: () => void;
  endSound = '';

  onLoad(): void {
    this.ears.on(HGEventDef1.HandArriveTarget, () => this.onStroke?.());
    this.ears.on(EventDef.GameOver, () => {
      if (this.endSound) PlaySoundMgr.playSound(this.endSound);
      this.onEnd?.();
    });
  }
}

/** The figure that is slapped. */
export class HGGameBodySpine extends DuelPiece {
  aiAnimName = '';
  myAnimName = '';
  resultAnimName = '';
  /** Seconds from the hand's arrival to its rest, and to its flinch. */
  delayDaiji = 0.5;
  delayHitted = 0.3;
  sound = '';

  onLoad(): void {
    const skeleton = this.node.first(Figure)!;
    this.ears.on<{ playerType: HGPlayerType }>(HGEventDef1.HandArriveTarget, ({ playerType }) => {
      const flinch = () => {
        skeleton.play(playerType === HGPlayerType.AI ? this.aiAnimName : this.myAnimName);
        if (this.sound) PlaySoundMgr.playSound(this.sound);
      };
      if (this.delayHitted > 0) this.scheduleOnce(flinch, this.delayHitted);
      this.scheduleOnce(() => skeleton.play('daiji', true), this.delayDaiji);
    });
    this.ears.on(EventDef.GameOver, () => {
      this.unscheduleAll();
      if (this.resultAnimName) skeleton.play(this.resultAnimName, true);
    });
  }
}
