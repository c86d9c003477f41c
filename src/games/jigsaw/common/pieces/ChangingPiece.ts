import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, ease, type Node, type Point, type TouchEvent, type Tween, tween } from '../../../../engine';
import { DragToPlace } from '../../../../kits/input/DragToPlace';
import { TapCounter } from '../../../../kits/input/TapCounter';
import { nudge } from '../../../../kits/screen/nudge';
import { minus } from '../table/layout';
import { ChangeType, JigsawPuzzleGameEvent, type Pose } from './JigsawPuzzleDef';

/** Seconds in which a piece that fits nowhere glides home. */
const homeward = 0.2;

type PieceCallback = (piece: Node) => void;

/** A loose piece: it is dragged, and a double tap mirrors, turns or splits it. Where it lands is the level's matter. */
export abstract class ChangingPiece extends DragToPlace {
  override follows = 'grip' as const;
  currChangeType = ChangeType.None;
  rotationNum = 90;
  /** It lies smaller in the tray, which leaves the room to the picture. */
  trayScale = 1;
  /** It may have been laid as it does not belong, and changes only once it is taken off again. */
  protected liesAnyhow = false;
  private moveCallback?: PieceCallback;
  private moveEndCallback?: PieceCallback;
  private readonly taps = new TapCounter();
  /** The node follows it in a short motion, and has it exactly from the start of a drag. */
  private pose!: Pose;
  private turning?: Tween;
  private sliding?: Tween;

  override onLoad(): void {
    super.onLoad();
    const { angle, scaleX, scaleY } = this.node;
    this.pose = { angle, scaleX: Math.sign(scaleX), scaleY: Math.sign(scaleY) };
    this.show(this.trayScale);
  }

  /** Let go where it fits, it has not arrived yet. */
  get isSliding(): boolean {
    return this.sliding?.done === false;
  }

  setCallBack(moveCallback: PieceCallback, moveEndCallback: PieceCallback): void {
    this.moveCallback = moveCallback;
    this.moveEndCallback = moveEndCallback;
  }
  resetPos(): void {
    PlaySoundMgr.playSound('fangxia');
    this.goHome(homeward);
    this.show(this.trayScale, homeward);
    this.showBadge(true);
  }
  /** The snap; a new drag of this piece calls it off. */
  slideTo({ x, y }: Point, done: () => void): void {
    this.showBadge(false);
    this.sliding = tween(this.node).to(0.1, { x, y }).call(done).start();
  }

  divisonNode(): void {
    const { node, trayScale } = this;
    this.canDrag = false;
    // It may still be on its way there.
    this.goHome();
    for (const badge of this.badges()) badge.destroy();
    this.show(trayScale);
    for (const child of this.subPieces()) {
      child.moveTo(node.parent!, 'place');
      child.scale = trayScale;
      const { x, y } = minus(child, node);
      const push = 20 / (Math.hypot(x, y) || 1);
      this.tweenMove(child, child, { x: x * push, y: y * push });
    }
  }
  tweenMove(child: Node, from: Point, offset: Point): void {
    const { finger, trayScale } = this;
    const kind = this.constructor as new () => ChangingPiece;
    tween(child)
      .to(0.1, { x: from.x + offset.x, y: from.y + offset.y })
      .call(() => {
        child.addComponent(kind, { finger, trayScale });
        App.inst.dispatchEventWith(JigsawPuzzleGameEvent.NewNodeResitCallback, { newNode: child });
        this.node.destroy();
      })
      .start();
  }

  protected abstract subPieces(): readonly Node[];

  protected override onGrab(): void {
    PlaySoundMgr.playSound('xuanzhong');
  }
  protected override onDragStart(): void {
    this.sliding?.stop();
    this.show(1);
  }
  protected override onDrag(): void {
    this.moveCallback?.(this.node);
  }
  protected onDrop(): void {
    this.taps.forget();
    this.moveEndCallback?.(this.node);
  }
  protected override onTap(event: TouchEvent): void {
    if (event.interrupted) return;
    const isDouble = this.taps.tap(event);
    const { node, pose, currChangeType } = this;
    if (node.parent?.name === 'putNode') {
      if (isDouble && this.liesAnyhow && currChangeType !== ChangeType.None) nudge(node, { y: 14 }, '拖一拖');
      return;
    }
    if (currChangeType === ChangeType.None) {
      nudge(node, { y: 14 }, '拖一拖');
      return;
    }
    if (!isDouble) {
      nudge(node, { angle: 10 }, '双击');
      return;
    }
    PlaySoundMgr.playSound('change');
    if (currChangeType === ChangeType.Division) {
      this.divisonNode();
      return;
    }
    if (currChangeType === ChangeType.FlipX) pose.scaleX *= -1;
    else if (currChangeType === ChangeType.FlipY) pose.scaleY *= -1;
    else pose.angle += this.rotationNum;
    this.show(this.trayScale, 0.14);
  }

  private show(size: number, seconds = 0): void {
    const { angle, scaleX, scaleY } = this.pose;
    const goal = { angle, scaleX: scaleX * size, scaleY: scaleY * size };
    this.turning?.stop();
    if (seconds) this.turning = tween(this.node).to(seconds, goal, ease.quadOut).start();
    else assign(this.node, goal);
  }
  private showBadge(shown: boolean): void {
    for (const badge of this.badges()) badge.active = shown;
  }
  private badges(): Node[] {
    return this.node.subtree().filter(({ name }) => name === 'badge');
  }
}
