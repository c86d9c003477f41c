import { App } from '../../../core/app/App';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { BallEvent } from './BallEvent';
import { BallGameLogic } from './BallGameLogic';

/** Leads through the two containers and sells the hammer and the shake, each once a level. */
export class BallGameRootLogic extends ToolRoot<BallGameLogic> {
  protected readonly logicType = BallGameLogic;
  isUserHamer = false;
  isUseShake = false;
  btnHamer!: Node;
  btnShake!: Node;

  override onLoad(): void {
    super.onLoad();
    this.btnHamer = this.btnGroup.child('锤子')!;
    this.btnShake = this.btnGroup.child('抖一抖')!;
    this.listenTo(App.inst, BallEvent.CheckBtnHamer, this.onCheckBtnHamer);
  }

  override onUpdateFrameLoop(dt: number): void {
    this.levelLogic?.onUpdateFrameLoop(dt);
  }
  onCheckBtnHamer(): void {
    this.btnHamer.child('mark')!.active = !this.isUserHamer;
  }

  onCLickHamer(): void {
    this.useTool({
      reason: '装满球球消除',
      refuse: () =>
        this.isUserHamer ? '不能再使用锤子了' : !this.levelLogic?.dropRoot.children.length && '暂时不能再使用消除了',
      apply: () => {
        this.isUserHamer = true;
        this.btnHamer.child('mark')!.active = false;
        App.inst.dispatchEventWith(BallEvent.UseHamer);
      },
    });
  }
  onClickShake(): void {
    this.useTool({
      reason: '装满球球抖一抖',
      refuse: () => this.isUseShake && '不能再摇晃瓶子了',
      apply: () => {
        this.isUseShake = true;
        this.btnShake.child('mark')!.active = false;
        this.levelLogic?.container.playShakeAni();
      },
    });
  }
}
