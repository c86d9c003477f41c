import { App } from '../../core/app/App';
import { Component, ease, type Point, stage, stopTweens, type TouchEvent, type Type, tween } from '../../engine';
import { OneTap } from '../input/OneTap';
import { sayTapSends } from '../screen/nudge';
import { checkPour, type Pour } from './cups';
import type { PourCup } from './PourCup';
import { PourWaterEvent } from './PourWaterEvent';

/** Where a cup feels fingers: more than its glass. */
const touchOf = ({ node }: PourCup) => node.child('touch')!;

/** The cups below its node: which one is chosen, what may be poured where, and the course of a pour. */
export abstract class PourCupMgr<C extends PourCup> extends Component {
  _cupNodeArr: C[] = [];
  selected?: C;
  protected abstract readonly cupType: Type<C>;
  private readonly taps = new OneTap();

  override onLoad(): void {
    this.scheduleOnce(() => this.initCupsInfo(), 0.05);
  }

  initCupsInfo(): void {
    this._cupNodeArr = this.node.children.flatMap((child) => child.get(this.cupType) ?? []);
    for (const cup of this._cupNodeArr) this.takeCup(cup);
  }
  protected takeCup(cup: C): void {
    cup.setCupInfo((event) => {
      if (!this.taps.repeatsChoice(event, cup === this.selected)) this.onClickCup(cup);
    });
    touchOf(cup).on('cancel', this.onDragOff, this);
    cup.orignPt = { x: cup.node.x, y: cup.node.y };
  }

  private onDragOff(event: TouchEvent): void {
    const { selected } = this;
    if (!selected) return;
    // A tap on the others would be refused.
    const takers = this._cupNodeArr.filter((cup) => cup === selected || this.checkPour(selected, cup).isCanPour);
    sayTapSends(event, takers.map(touchOf), touchOf(selected));
  }

  onClickCup(cup: C): void {
    const { selected } = this;
    if (!selected) {
      this.selected = cup;
      this.doSelect(cup, true);
      return;
    }
    const pour = selected === cup ? undefined : this.checkPour(selected, cup);
    if (pour?.isCanPour) {
      this.beforePour();
      this.startPour(selected, cup, pour.pourNum);
      App.inst.dispatchEventWith(PourWaterEvent.StartPourWater);
      return;
    }
    const isRefused = pour !== undefined && (pour.isDiffColor || !pour.emptyNum);
    if (isRefused) this.refuse(pour);
    this.doSelect(selected, false, isRefused);
    this.selected = undefined;
  }
  protected beforePour(): void {}
  protected refuse(_pour: Pour): void {}

  checkPour(from: C, to: C): Pour {
    return checkPour(from.info.colorIds, to.info.colorIds);
  }

  /** Lifts or lowers a cup; a refused one shakes its head first. */
  doSelect({ node, orignPt, water }: C, lift: boolean, shake = false): void {
    const y = orignPt.y + (lift ? 0.2 * node.height * node.scale : 0);
    // A shaking cup that is tapped while it passes upright is chosen again, and must not be lowered after that.
    stopTweens(node);
    node.angle = 0;
    const moving = tween(node);
    if (shake)
      moving.then(tween(node).to(0.05, { angle: 30 }).to(0.1, { angle: -30 }).to(0.05, { angle: 0 }).repeat(2));
    moving.to(0.2, { y }, lift ? ease.backOut : ease.quadOut).start();
    water.sway();
  }

  /** Moves `count` slots: the one cup leans over the other, a stream falls, the cup returns. */
  startPour(from: C, to: C, count: number): void {
    const { topColorId } = from.getTop();
    to.node.zIndex = 0;
    from.node.zIndex = 10;
    const toRight = !from.isOnlyLeft && this.isToRight(from, to);
    from.setPourAnchor(toRight);
    const { node } = to;
    const above = node.parent!.toWorld({ x: node.x, y: node.y + 60 + (node.height / 2) * node.scaleY });
    const { flow } = to;
    if (flow.node.parent !== node) flow.node.moveTo(node, 'local');
    flow.setLineScale(2 * from.node.scale);
    flow.strokeColor = from.lookOf(topColorId).base;
    this.selected = undefined;
    from.moveToPour(
      from.node.parent!.toLocal(above),
      toRight,
      count,
      () => {
        const [lip, surface] = this.streamBetween(from, to);
        flow.playFlowAni(lip, surface, 0.2, false, () => this.receive(to, topColorId, count));
      },
      () => {
        const [lip, surface] = this.streamBetween(from, to, true);
        flow.playFlowAni(lip, surface, 0.2, true, () => flow.clear());
        this.comeBack(from, to);
      },
    );
  }

  /** The stream has reached the other cup. */
  protected receive(to: C, colorId: number, count: number): void {
    to.startAddWater(colorId, count, () => {});
  }
  /** The pour is over: the cup stands in its place again. */
  protected endPour(_from: C, _to: C): void {
    App.inst.dispatchEventWith(PourWaterEvent.EndPourWater);
  }

  private comeBack(from: C, to: C): void {
    const { node, orignPt } = from;
    from.setNormalAnchor();
    tween(node)
      .to(0.3, { x: orignPt.x, y: orignPt.y, angle: 0 }, ease.sineOut)
      .call(() => {
        node.zIndex = 0;
        node.parent!.zIndex = 0;
        from.water.sway();
        this.endPour(from, to);
      })
      .start();
  }

  /** Away from the middle of the screen, so that the leaning cup stays in view. */
  private isToRight(from: C, to: C): boolean {
    const middle = stage.middle.x;
    const xOf = ({ node }: C) => node.toWorld({ x: 0, y: 0 }).x;
    const x = xOf(to);
    return Math.abs(x - middle) <= 2 ? xOf(from) < middle : x > middle;
  }

  /** The lip of the leaning cup and the surface below it, in the receiving cup's space. */
  private streamBetween(from: C, to: C, atEnd = false): [Point, Point] {
    const lip = from.node.toWorld({ x: 0, y: 0 });
    return [to.node.toLocal(lip), to.node.toLocal({ x: lip.x, y: to.getWaterSurfacePosY(atEnd) })];
  }
}
