/*
 * Keeps the state of one groove: the colour it asks for, its lock, its mark and whether it is
 * finished. The coins themselves are the children of the layer node, bottom first, and items and
 * stack are read from them anew at each call, so moving a node is enough to change the groove. The
 * flag isFinish is different: it holds the result of the last checkWin, which has to run after the
 * coins have changed.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure, type Node, tween } from '../../../engine';
import { isFinished, runLength } from '../../../kits/stackSort/model';
import { cover } from './model';
import { coveredNum, SCColorType, SCContainerMaxNum } from './SCGameUtil';
import { SCItemNodeLogic } from './SCItemNodeLogic';

/** A groove of the till, with the colour that it asks for. */
export class SCContainerNodeLogic extends Component {
  curColorType = SCColorType.None;
  /** Locked. */
  isNeedVideo = false;
  isFinish = false;
  isShowMark = false;
  isOpening = false;

  get layerNode(): Node {
    return this.node.child('containerLayer')!;
  }
  get items(): SCItemNodeLogic[] {
    return this.layerNode.children.map((item) => item.get(SCItemNodeLogic)!);
  }
  /** As the model sees it. */
  get stack(): number[] {
    // A covered coin counts as its colour plus cover, so to the model it differs from an open coin
    // of the same colour.
    return this.items.map((item) => item.curColorType + (item.getIsShowGrey() ? cover : 0));
  }

  getIsSingleType(): boolean {
    return !this.isShowMark && runLength(this.stack) === this.stack.length;
  }
  getIsFinish(): boolean {
    return this.isFinish;
  }

  setMark(): void {
    this.showMark(true);
    if (this.items.length > coveredNum) for (const item of this.items.slice(0, coveredNum)) item.showGrey();
  }
  hideMark(): void {
    // With exactly this many coins left, those on top of the covered ones have gone. An unmarked
    // groove of three passes through here unharmed, as uncover returns at once.
    if (this.items.length === coveredNum) this.uncover();
  }
  uncover(): void {
    if (!this.isShowMark) return;
    this.showMark(false);
    for (const item of this.items) item.hideGrey();
  }

  checkWin(): void {
    if (!this.curColorType) return;
    const { stack, node } = this;
    // Ten coins of another colour don't finish the groove, nor does a stack whose bottom coin is
    // still covered. The flag can also fall back to false, which an undo needs.
    this.isFinish = isFinished(stack, SCContainerMaxNum) && stack[0] === this.curColorType;
    node.child('badge')!.active = !this.isFinish;
    node.child('win')!.active = this.isFinish;
    const effect = node.child('effect')!;
    effect.active = this.isFinish;
    if (!this.isFinish) return;
    PlaySoundMgr.playSound('槽位中所有牌与目标颜色相同');
    effect.get(Figure)!.play('animation', false);
  }

  openContainer(): void {
    const videoNode = this.node.child('videoNode')!;
    const [door] = videoNode.children;
    // Set before the door moves, while isNeedVideo falls only after the half second, so a groove
    // on its way open can be told from a locked one.
    this.isOpening = true;
    tween(door)
      .by(0.5, { y: door.height })
      .call(() => {
        this.isNeedVideo = false;
        videoNode.active = false;
      })
      .start();
  }

  private showMark(isShown: boolean): void {
    this.isShowMark = isShown;
    this.node.child('markNode')!.active = isShown;
  }
}
