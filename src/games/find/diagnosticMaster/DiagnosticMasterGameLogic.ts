import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Node, stopTweens, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { Actor } from '../../../kits/actors/Actor';
import { BMDialog } from '../common/lens/BMDialog';
import { type Flaw, LensEvent } from '../common/lens/LensDef';
import { DMFindNodeLogic } from './DMFindNodeLogic';

const totalNum = 4;

/** Four findings make the diagnosis; who gives it earlier loses the patient's hearts. */
export class DiagnosticMasterGameLogic extends GameLogicBase {
  /** Five hearts; the second child of each is its fill, and the first one is full from the start. */
  heartNode!: Node;
  /** The ill patient, and the cured one. */
  oriNode!: Node;
  showNode!: Node;
  onCured?: () => void;

  clickNum = 0;
  private dialog!: BMDialog;
  private role!: Actor;
  /** What was still on its way as the key was pressed. */
  awaited?: DMFindNodeLogic[];
  private isDiagnosed = false;
  private isHopeful = false;

  override onLoad(): void {
    super.onLoad();
    this.dialog = this.node.first(BMDialog)!;
    this.role = this.node.child('sales')!.get(Actor)!;
    this.listenTo(App.inst, LensEvent.FindFlaw, this.onFindFlaw);
  }

  onFindFlaw({ data }: Event<Flaw>): void {
    if (this.isDiagnosed) return;
    this.clickNum++;
    this.fillHeart(this.clickNum, 1, 0.3);
    PlaySoundMgr.playSound('dui');
    this.dialog.showOnSaleDialog(data.dialogIndex);
    this.playJinZhang();
    this.diagnose();
  }
  playJinZhang(): void {
    if (!this.isHopeful) this.role.play('qidai');
    this.isHopeful = true;
  }

  strikeBargain(): void {
    this.awaited ??= this.node.all(DMFindNodeLogic).filter(({ isUnderWay }) => isUnderWay);
    this.diagnose();
  }
  /** The press is judged as soon as all that it counts on has arrived. */
  private diagnose(): void {
    if (this.isDiagnosed || !this.awaited || this.awaited.some(({ isUnderWay }) => isUnderWay)) return;
    this.isDiagnosed = true;
    if (this.clickNum < totalNum) {
      this.hideHeart();
      return;
    }
    this.role.play('shengli');
    this.oriNode.active = false;
    this.showNode.active = true;
    this.onCured?.();
    this.dialog.showGameWinDialog();
    this.gameOver(true, this.winDelay);
  }

  hideHeart(heart = this.clickNum): void {
    this.fillHeart(heart, 0, 0.2);
    if (heart > 0) this.scheduleOnce(() => this.hideHeart(heart - 1), 0.1);
    else this.scheduleOnce(() => this.lose(), 0.4);
  }

  private lose(): void {
    this.role.play('shibai');
    this.dialog.showGameLoseDialog();
    this.gameOver(false, this.loseDelay);
  }
  private fillHeart(heart: number, scale: number, seconds: number): void {
    const fill = this.heartNode.children[heart]?.children[1];
    if (!fill) return;
    stopTweens(fill);
    tween(fill).to(seconds, { scale }).start();
  }
}
