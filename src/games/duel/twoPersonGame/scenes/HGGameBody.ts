import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, Figure } from '../../../../engine';
import { HGEventDef1, HGPlayerType } from '../../common/counting/HGDef1';

/** The thing that a duel is about: it may answer each stroke, and has its great moment at the end. */
export class HGGameBody extends Component {
  onStroke?: () => void;
  onEnd?: () => void;
  endSound = '';

  override onLoad(): void {
    this.listenTo(App.inst, HGEventDef1.HandArriveTarget, () => this.onStroke?.());
    this.listenTo(App.inst, EventDef.GameOver, () => {
      if (this.endSound) PlaySoundMgr.playSound(this.endSound);
      this.onEnd?.();
    });
  }
}

/** The figure that is slapped. */
export class HGGameBodySpine extends Component {
  aiAnimName = '';
  myAnimName = '';
  resultAnimName = '';
  /** Seconds from the hand's arrival to its rest, and to its flinch. */
  delayDaiji = 0.5;
  delayHitted = 0.3;
  sound = '';

  override onLoad(): void {
    const skeleton = this.node.first(Figure)!;
    this.listenTo(
      App.inst,
      HGEventDef1.HandArriveTarget,
      ({ data: { playerType } }: Event<{ playerType: HGPlayerType }>) => {
        const flinch = () => {
          skeleton.play(playerType === HGPlayerType.AI ? this.aiAnimName : this.myAnimName);
          if (this.sound) PlaySoundMgr.playSound(this.sound);
        };
        if (this.delayHitted > 0) this.scheduleOnce(flinch, this.delayHitted);
        this.scheduleOnce(() => skeleton.play('daiji', true), this.delayDaiji);
      },
    );
    this.listenTo(App.inst, EventDef.GameOver, () => {
      this.unscheduleAll();
      if (this.resultAnimName) skeleton.play(this.resultAnimName, true);
    });
  }
}
