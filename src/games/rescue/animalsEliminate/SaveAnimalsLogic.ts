import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { Label, type Node } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { SAAnimal } from './SAAnimal';
import { TrackBoard } from './TrackBoard';

const slowSeconds = 30;

/** Drives the animals of a level's two stages, and sells its three tools. */
export class SaveAnimalsLogic extends ToolRoot<TrackBoard> {
  protected readonly logicType = TrackBoard;
  /** Animals move and taps count. */
  isRun = false;
  /** The next tap turns an animal round. */
  invertFlag = false;
  /** Seconds of the slow that are left. */
  slowTime = 0;
  dieEffect!: EffectPool;

  override onLoad(): void {
    super.onLoad();
    this.dieEffect = this.node.child('xiaoshi')!.get(EffectPool)!;
    this.listenTo(App.inst, EventDef.GameRevive, this.revive);
  }
  override onDestroy(): void {
    SoundMgr.playMusic('bgm');
  }
  override onGameLevelDepResLoadFinish(): void {
    SoundMgr.playMusic('saveAnimals/主音乐');
  }

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    const board = this.levelLogic!;
    for (const animal of board.animals.children) SAAnimal.create(animal, this, board);
    this.isRun = true;
  }

  /** Its own update: the event `PauseGame` does not stop the animals. */
  override update(dt: number): void {
    if (this.isRun) for (const animal of this.levelLogic?.animalList ?? []) animal.move(dt);
  }

  /** Who is on his way gets to the track first: he might run into those who are slowed, and an undo is meant for him. */
  private readonly isReady = () =>
    !this.levelLogic?.animalList.some((one) => one.isHitting || (one.isMoving && !one.isTrack));

  undoBtn(): void {
    const apply = () => {
      const { trackList } = this.levelLogic!;
      // A revive puts animals back and leaves them on the list.
      let last: SAAnimal | undefined;
      do last = trackList.pop();
      while (last && (!last.isTrack || last.isDie));
      if (last) last.reSet();
      else CommonTipSystem.showCommonTip('没有可撤回的动物');
    };
    this.useTool({ reason: '动物三消撤回', isReady: this.isReady, apply });
  }
  slowBtn(): void {
    if (this.slowTime <= 0)
      this.useTool({ reason: '动物三消慢速', isReady: this.isReady, apply: () => this.startSlow() });
  }
  invertBtn(): void {
    if (!this.invertFlag) this.useTool({ reason: '动物三消翻转', apply: () => this.setInvertFlag(true) });
  }

  setInvertFlag(flag: boolean): void {
    this.invertFlag = flag;
    if (this.levelLogic) this.levelLogic.black.active = flag;
    this.node.child('翻转提示')!.active = flag;
    this.btnGroup.find('翻转/mark')!.active = !flag;
  }

  private startSlow(): void {
    this.setSpeedRate(0.5);
    this.showSlow(slowSeconds);
    this.unschedule(this.slowTimeUpdate);
    this.schedule(this.slowTimeUpdate, 1);
  }
  private readonly slowTimeUpdate = () => {
    if (this.slowTime > 1) this.showSlow(this.slowTime - 1);
    else this.slowFinish();
  };
  slowFinish(): void {
    this.unschedule(this.slowTimeUpdate);
    this.setSpeedRate(1);
    this.showSlow(0);
  }
  setSpeedRate(rate: number): void {
    for (const animal of this.levelLogic?.animalList ?? []) animal.setSpeedRate(rate);
  }
  private showSlow(seconds: number): void {
    this.slowTime = seconds;
    this.btnGroup.find('减速/mark')!.active = !seconds;
    this.btnGroup.find('减速/time')!.get(Label)!.text = seconds ? String(seconds) : '';
  }

  success(): void {
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
  override onGameEnd(): void {
    // A lost stage may be skipped before its revive is offered.
    this.unschedule(this.offerRevive);
    SoundMgr.playSound('saveAnimals/胜利');
    super.onGameEnd();
  }

  /** Two have collided, and one of them was on the track. */
  fail(moving: SAAnimal, other: SAAnimal): void {
    // Those of a second collision in the same step have been stopped too, and the revive must see to them.
    this.levelLogic?.reviveAnimals.push(moving, other);
    if (!this.isRun) return;
    SoundMgr.playSound('saveAnimals/失败');
    this.isRun = false;
    this.setInvertFlag(false);
    this.slowFinish();
    MainUIUtils.showGameFailRevive(1, () => this.scheduleOnce(this.offerRevive, 0.5));
  }
  private readonly offerRevive = () => UIWind.show(UIDef.Urls.UI.GameReviveUI, { hideTitle: true });

  revive(): void {
    if (!this.levelLogic) return;
    const { reviveAnimals: collided, fault } = this.levelLogic;
    fault.active = false;
    while (collided.length) {
      const [moving, other] = collided.splice(0, 2);
      if (moving.isTrack && other.isTrack) moving.reSet();
      for (const animal of [moving, other])
        if (animal.isTrack) animal.setMove();
        else animal.reSet();
    }
    this.isRun = true;
  }
}
