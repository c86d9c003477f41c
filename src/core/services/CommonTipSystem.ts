import { tween, untilRead } from '../../engine';
import { type Com, createObject, root } from '../../gui';
import { UIDef } from '../windows/UIDef';

/** Where the newest message stands, from the top. */
const top = 108;
const gap = 8;

/** A message that would cover the title of the topmost window stands right below it. */
function belowHeading(y: number, height: number): number {
  const heading = root().topWindow?.contentPane?.getChild('heading');
  if (!heading?.visible) return y;
  const end = heading.y + heading.height;
  return y < end && y + height > heading.y ? end + 2 * gap : y;
}

/** Short messages near the top of the screen, in the order in which they were asked for. */
export class CommonTipSystem {
  private static _commonTipPools: (() => void)[] = [];
  private static shown: Com[] = [];

  static init(): void {
    CommonTipSystem._commonTipPools = [];
    CommonTipSystem.shown = [];
  }
  /** One a frame. */
  static update(_dt: number): void {
    CommonTipSystem._commonTipPools.shift()?.();
  }
  static showCommonTip(text: string, dx: number | null = null, dy: number | null = null): void {
    CommonTipSystem._commonTipPools.push(() => CommonTipSystem.release(text, dx ?? 0, dy ?? 0));
  }

  private static release(text: string, dx: number, dy: number): void {
    const tip = createObject(UIDef.Pack.Main, UIDef.Res.Com.CommonTip) as Com | undefined;
    if (!tip) return;
    tip.title = text;
    tip.touchable = false;
    tip.sortingOrder = UIDef.SortingOrder.CommonTip;
    root().addChild(tip);
    const y = belowHeading(top + dy, tip.height);
    tip.setXY((root().width - tip.width) / 2 + dx, y);
    const before = CommonTipSystem.shown.filter(({ parent }) => parent);
    // Said again, it takes the place of its twin.
    before.find(({ title }) => title === text)?.dispose();
    // The others make room, so that each can be read.
    const others = before.filter(({ parent }) => parent);
    for (const [i, other] of others.entries())
      tween(other)
        .to(0.15, { y: y + (i + 1) * (tip.height + gap) })
        .start();
    CommonTipSystem.shown = [tip, ...others];
    const gone = () => {
      CommonTipSystem.shown = CommonTipSystem.shown.filter((other) => other !== tip);
      tip.dispose();
    };
    const { t0, t1 } = tip.moves;
    t0.play();
    tween(tip)
      .delay(0.2)
      .then(untilRead(1.4, text))
      .call(() => t1.play(gone))
      .start();
  }
}
