import type { Node, Point, TouchEvent } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { isTap } from '../../../kits/input/isTap';
import { TapCounter } from '../../../kits/input/TapCounter';
import { sayWish } from '../../../kits/screen/nudge';
import { keepInReach } from '../../../kits/screen/playArea';
import { refuseAt } from '../../../kits/screen/refusal';
import { PlugDrag } from '../common/plugs/PlugDrag';
import { tipLength } from './art';
import { TelephoneLogic } from './TelephoneLogic';

/** Milliseconds. */
const longestTap = 300;

/** Drags a phone's plug, or a loose piece: one that is in the way, has come off a plug, or is to be joined to one. */
export class LJMNodeMoveLogic extends PlugDrag {
  isOnlyMove = false;
  /** Comes off the plug at a double tap. */
  isCanCF = false;
  /** Must first be joined onto `HcNode`. */
  isCanHC = false;
  isUSB = false;
  HcNode?: Node;
  /** On a bare end: the head that is to be drawn onto it. */
  charger?: Node;
  telephoneNode?: Node;

  isHasCf = false;
  isHasHc = false;
  private readonly taps = new TapCounter('pairs', longestTap);

  private get phone(): TelephoneLogic {
    return this.telephoneNode!.get(TelephoneLogic)!;
  }
  protected override get drop(): number {
    return this.isUSB ? 46 : 0;
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    this.refuseCharger(event.location);
    if (!this.isCanCF) return;
    if (Math.round(event.press.until - event.press.from) > longestTap) this.taps.forget();
    else if (!this.taps.tap(event)) {
      if (isTap(event) && !this.isCaught) sayWish(this.node, '双击');
    } else if (this.isAdsorbed) refuseAt(LevelRoot.inst.levelNode!, this.node.worldPlace, '先拔下来，再双击');
    else {
      const [inner] = this.chatouNode.children;
      this.phone.changeChaTou();
      keepInReach(this.node);
      for (const head of [inner, this.node]) head.get(LJMNodeMoveLogic)!.showFit();
      this.isHasCf = true;
      this.isCanCF = false;
    }
  }

  protected override follow(finger: Point): void {
    if (this.isOnlyMove || this.isHasCf) this.moveCfChaTou(finger);
    else if (!this.isCanHC || this.isHasHc) super.follow(finger);
    else if (this.checkHc(finger)) {
      this.phone.HeChengChaTou(this.node, this.HcNode!);
      this.chatouNode = this.phone.chaTouNode!;
      this.carried = this.chatouNode;
      this.isHasHc = true;
    } else this.moveCfChaTou(finger);
  }
  /** Only the head joins the cable, never the cable the head: whoever tries it the other way is told. */
  private refuseCharger({ x, y }: Point): void {
    const { charger } = this;
    // The tip goes in first, above the finger.
    if (!charger || ![0, tipLength].some((tip) => this.blocks(charger, { x, y: y + tip }))) return;
    refuseAt(LevelRoot.inst.levelNode!, charger.worldPlace, '拖充电头来接线');
  }
  /** The merge point travels with a joined plug and must not stop it. */
  override findObstacleNode(finger: Point): Node | undefined {
    const found = super.findObstacleNode(finger);
    return this.isHasHc && found?.name === this.HcNode!.name ? undefined : found;
  }
  checkHc(finger: Point): boolean {
    return this.blocks(this.HcNode!, finger);
  }
  moveCfChaTou(finger: Point): void {
    if (!this.findObstacleNode(finger)) this.carry(this.node, finger);
  }

  protected tell(isPlugged: boolean, socket: Node): void {
    this.phone.showAdsorbState(isPlugged, this.node, socket);
  }
}
