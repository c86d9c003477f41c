import { tone } from '../../../../art/drawing/palette';
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Figure, type Label } from '../../../../engine';
import type { Outcome } from '../../../../flow/rules/LevelOutcome';
import { PlainGameLogic } from '../../../../kits/stages/PlainGameLogic';
import { RCEventDef, RCGameType, RCKindPlayerType } from './RCDef';

/** The settings of a river crossing. Its banks and its boat say when it ends. */
export class RiverChallengeGameLogic extends PlainGameLogic {
  static inst: RiverChallengeGameLogic;
  canRandomDrag = false;
  canDragCrossRiver = false;
  gameType = RCGameType.配对;
  /** The kind that may not be with the other kind without its partner. */
  targetKind = RCKindPlayerType.类2;
  shipTotalWeight = 0;
  /** Seconds of an escape. */
  playerMoveTime = 1;
  /** Of attackers. */
  balanceSpeed = 500;
  shipWeightLabel?: Label;

  override onLoad(): void {
    super.onLoad();
    RiverChallengeGameLogic.inst = this;
    this.listenTo(App.inst, RCEventDef.UpdateWeight, this.onUpdateWeight);
  }

  protected override ended({ win }: Outcome): void {
    PlaySoundMgr.playSound(win ? 'dui' : 'cuowu');
    if (win) for (const figure of this.node.all(Figure)) if (figure.playing()) figure.play('shengli', true);
  }

  private onUpdateWeight({ data }: Event<number>): void {
    if (!this.shipWeightLabel) return;
    this.shipWeightLabel.text = `${data}/${this.shipTotalWeight}`;
    this.shipWeightLabel.color = data > this.shipTotalWeight ? tone.berry.base : tone.leaf.lip;
  }
}
