/*
 * Connects the touch area, the tip and the tool buttons with the logic of the stage in play. A
 * press of the leading finger goes to beginCut and its release to stopCut; the first press makes
 * the logic send BeginScene, on which the tip fades and the tools appear. A new stage brings the
 * tip back and hides the tools.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Label, type Node, stopTweens, tween } from '../../../engine';
import { heldToPlay } from '../../../engine/keys';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { CrazyCutEvent } from './CrazyCutEvent';
import { CrazyCutGameLogic } from './CrazyCutGameLogic';

/** Hands the finger to the running stage; shows the tip until the belt starts, and the tools from then on. */
export class CrazyCutAlice extends ToolRoot<CrazyCutGameLogic> {
  protected readonly logicType = CrazyCutGameLogic;
  tipNode!: Node;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, CrazyCutEvent.BeginScene, this.beginNode);
    this.tipNode = this.node.child('TipRoot')!;
    const touch = this.node.child('Touch')!;
    heldToPlay.add(touch);
    touch.on('start', (event) => this.finger.leads(event) && this.levelLogic?.beginCut(), this);
    // A cancelled touch counts as a release; otherwise the knife would go on chopping without a
    // finger.
    for (const type of ['end', 'cancel'] as const)
      touch.on(type, (event) => this.finger.leads(event) && this.levelLogic?.stopCut(), this);
  }

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.tipNode.child('rhythm')!.get(Label)!.text = this.levelLogic!.rhythm;
    // A fade still running from the last stage would make the tip vanish again.
    stopTweens(this.tipNode);
    this.tipNode.opacity = 255;
    this.btnGroup.active = false;
  }
  beginNode(): void {
    tween(this.tipNode).to(0.3, { opacity: 0 }).start();
    this.btnGroup.active = true;
  }

  onClickAddTime(): void {
    this.sell('疯狂切切加时', (logic) => logic.addTime());
  }
  onClickSlow(): void {
    this.sell('疯狂切切减速', (logic) => logic.slowDown());
  }
  onClickGoldKnife(): void {
    this.sell('疯狂切切黄金刀', (logic) => logic.becomeGold());
  }
  private sell(reason: string, apply: (logic: CrazyCutGameLogic) => void): void {
    // Taken once, so that the tool acts on the stage for which it was asked.
    const logic = this.levelLogic;
    if (logic) this.useTool({ reason, apply: () => apply(logic) });
  }
}
