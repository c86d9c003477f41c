/*
 * Runs one item from the tap until it is gone. A tap slides the masked part to its end position
 * while the base and its outline grow, and the end of the outline's growth starts the shrinking
 * and the win check. A contact with a listed item on the way stops all three tweens, makes both
 * touching parts blink and brings everything back to rest.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, stopTweens, tween } from '../../../engine';
import { checkWin, type ItemContact, itemCollier } from './CleanMasterDef';

const backTime = 0.2;
const sacleTime = 0.1;

/** At a tap its sliding part vanishes into its base, unless it runs into another item on the way. */
export class CMItemLogic extends Component {
  /** The part moves along x and the base grows in height; otherwise along y, and in width. */
  isWidthMove = true;
  moveEndPos = -105;
  maxlength = 262;
  lengthenNode!: Node;
  /** The outline of the base. */
  lengthenNode2!: Node;
  moveTime = 0.3;
  blinkNum = 3;
  blinkTime = 1;
  /** It passes through all others. */
  checkItemLogicArr: readonly CMItemLogic[] = [];
  private maskNode!: Node;
  private moveNode!: Node;
  private startPos = 0;
  /**
   * The base comes first and the outline second; whoever takes the result of stretch apart relies
   * on that order.
   */
  private bases: { node: Node; length: number }[] = [];
  /**
   * False from a tap until the item is back at rest, and for good once it is swallowed.
   */
  isCanClick = true;
  private isBacking = false;

  override onLoad(): void {
    this.maskNode = this.node.child('mask')!;
    this.moveNode = this.maskNode.children[0];
    this.startPos = this.isWidthMove ? this.moveNode.x : this.moveNode.y;
    this.bases = [this.lengthenNode, this.lengthenNode2].map((node) => ({
      node,
      length: this.isWidthMove ? node.height : node.width,
    }));
    this.listenTo(App.inst, itemCollier, this.onCollision);
  }

  onClickItem(): void {
    if (!this.isCanClick) return;
    this.isCanClick = false;
    PlaySoundMgr.playSound('xuanzhong');
    this.slide(0, this.moveTime, this.moveEndPos).start();
    // Both grow by the same amount, so the outline keeps its margin: with 72 and 84 at rest and a
    // maxlength of 248, each gains 176 and they end at 248 and 260.
    const [base, outline] = this.stretch(0, this.moveTime, this.maxlength - this.bases[0].length);
    base.start();
    outline.call(() => this.endTween()).start();
  }
  showRedByTag(tag: number): void {
    const red = this.moveNode.child(`${tag}`)?.children[0];
    if (!red) return;
    const half = this.blinkTime / this.blinkNum / 2;
    stopTweens(red);
    tween(red).set({ opacity: 255 }).delay(half).set({ opacity: 0 }).delay(half).repeat(this.blinkNum).start();
  }

  private onCollision({ data: { selfNode, otherNode, selfTag, otherTag } }: Event<ItemContact>): void {
    // The event reaches other items too, so only the owner of the touching part goes on, and only
    // while it is on its way in. An item at rest that gets hit does not bounce.
    if (selfNode.parent?.parent !== this.node || this.isCanClick || this.isBacking || !selfTag || !otherTag) return;
    const other = this.findOtherNode(otherNode.parent?.parent);
    if (!other) return;
    this.isBacking = true;
    this.showRedByTag(selfTag);
    other.showRedByTag(otherTag);
    PlaySoundMgr.playSound('撞');
    this.backTween();
  }
  private findOtherNode(node?: Node): CMItemLogic | undefined {
    return this.checkItemLogicArr.find((item) => item.node === node);
  }

  private endTween(): void {
    this.maskNode.active = false;
    App.inst.off(itemCollier, this.onCollision, this);
    PlaySoundMgr.playSound('吞');
    const [base, outline] = this.stretch(0, backTime, 0).map((chain) =>
      chain.to(sacleTime, { scale: 1.2 }).to(sacleTime, { scale: 0, opacity: 0 }),
    );
    base.start();
    outline
      .call(() => {
        // The stage looks for active nodes when it hears the event, so this has to come first.
        this.node.active = false;
        App.inst.dispatchEventWith(checkWin);
      })
      .start();
  }
  private backTween(): void {
    // Stopping the outline also drops its call to endTween, so an item that bounces is not
    // swallowed.
    for (const node of [this.moveNode, this.lengthenNode, this.lengthenNode2]) stopTweens(node);
    for (const chain of this.stretch(this.blinkTime / 2, backTime, 0)) chain.start();
    // The item can be tapped again 0.5 + 0.2 = 0.7 seconds after the contact.
    this.slide(this.blinkTime / 2, backTime, this.startPos)
      .call(() => {
        this.isCanClick = true;
        this.isBacking = false;
      })
      .start();
  }

  private slide(delay: number, seconds: number, to: number) {
    return tween(this.moveNode)
      .delay(delay)
      .to(seconds, this.isWidthMove ? { x: to } : { y: to }, ease.quadInOut);
  }
  /** The base and its outline, each to so much more than its length at rest. */
  private stretch(delay: number, seconds: number, more: number) {
    // Counts from the length at rest, so 0 leads back to it from wherever a tween was stopped.
    return this.bases.map(({ node, length }) =>
      tween(node)
        .delay(delay)
        .to(seconds, this.isWidthMove ? { height: length + more } : { width: length + more }, ease.quadInOut),
    );
  }
}
