/*
 * Listens for drawn ways and for the outcome of the level, and takes walkers, goals and things to
 * fetch from `RiverGameLogic.inst`. A new way is judged at once by where it ends: a hop of the
 * goal, or a question mark that is kept in `doubts` under the walker's id. After a loss a
 * collision is shown first and alone; otherwise the kept marks are raised and things left behind
 * get marks of their own.
 */
import { tone } from '../../../art/drawing/palette';
import { mergeFlash } from '../../../art/figures/effects';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  Component,
  component,
  ease,
  Figure,
  label,
  type Node,
  node,
  type Point,
  pictureNode,
  tween,
} from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { bubble } from './art';
import { hop } from './hop';
import { type DrawnWay, RiverEventDef } from './RiverDef';
import { RiverGameLogic } from './RiverGameLogic';

/** Between two who have run into each other. */
const elbowRoom = 92;

/** The one in front would hide the other. */
function bounce(a: Node, b: Node): void {
  // Each gives way by half of what is lacking: at x 100 and 140 they are 40 apart, so both move
  // 26, to 74 and 166. From 92 apart on, nobody moves.
  const step = (elbowRoom - Math.abs(a.x - b.x)) / 2;
  if (step <= 0) return;
  const [left, right] = a.x < b.x ? [a, b] : [b, a];
  tween(left)
    .to(0.16, { x: left.x - step }, ease.quadOut)
    .start();
  tween(right)
    .to(0.16, { x: right.x + step }, ease.quadOut)
    .start();
}

/** Tells at once whether a way leads home, and what went wrong when the level is lost. */
export class RiverSigns extends Component {
  /** Over the ends of ways that lead elsewhere. */
  private readonly doubts = new Map<number, Node>();

  override onEnable(): void {
    this.listenTo(App.inst, RiverEventDef.SetTouchWayPoint, this.onDrawn);
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  private onDrawn({ data: { id, ways } }: Event<DrawnWay>): void {
    const { startTarget, endTarget } = RiverGameLogic.inst;
    const walker = startTarget.find(({ mId }) => mId === id);
    const goal = endTarget.find(({ mId }) => mId === id);
    if (!walker || !goal) return;
    // A way without points ends where the walker stands.
    const end = ways.at(-1)?.point ?? walker.node;
    const { x, y, ...size } = walker.worldRect;
    // The walker's box, shifted to the end of the way: with the walker at x 100, its box from 80
    // and the end at 400, it begins at 380. `isHome` makes the same overlap test on arrival.
    const there = { ...size, x: x + end.x - walker.node.x, y: y + end.y - walker.node.y };
    if (rectsMeet(goal.worldRect, there)) {
      PlaySoundMgr.playSound('fangxia');
      hop(goal.node);
    } else {
      PlaySoundMgr.playSound('cuowu');
      this.doubts.set(id, this.ask({ x: end.x, y: end.y + 24 }));
    }
  }

  private onOutcome({ data: { win } }: Event<{ win: boolean }>): void {
    if (win) return;
    const { startTarget: walkers, specialTarget: forgotten } = RiverGameLogic.inst;
    for (const [i, a] of walkers.entries()) {
      // The pair is looked up anew by its boxes, since only `win` is read from the event.
      const b = walkers.slice(i + 1).find((other) => rectsMeet(a.worldRect, other.worldRect));
      if (b) {
        this.flash({ x: (a.node.x + b.node.x) / 2, y: (a.node.y + b.node.y) / 2 + 50 });
        bounce(a.node, b.node);
        return;
      }
    }
    // Who has come there stands below it.
    for (const { mId, isMoveAllWay, node: walker } of walkers) {
      // The mark was set 24 above the end of the way, where the walker now stands, so it rises
      // above him. Marks of those still walking stay put.
      const doubt = this.doubts.get(mId);
      if (doubt && isMoveAllWay)
        tween(doubt)
          .to(0.2, { y: walker.y + 138 }, ease.backOut)
          .start();
    }
    // With everybody home, `findEnd` loses the level only for what is left in `specialTarget`.
    if (walkers.every(({ isToEndPos }) => isToEndPos))
      for (const { node: star } of forgotten) this.ask({ x: star.x, y: star.y + 30 });
  }

  /** A question mark over a place. */
  private ask({ x, y }: Point): Node {
    // Starts at scale 0 and grows out of the given point, as the bubble is anchored at its bottom
    // centre.
    const sign = node('sign', { x, y, scale: 0 }, [
      pictureNode('bubble', bubble, { anchor: [0.5, 0] }),
      node('mark', { y: 52 }, [label('?', 50, { color: tone.berry.base })]),
    ]);
    this.node.add(sign);
    tween(sign).to(0.26, { scale: 1 }, ease.backOut).start();
    return sign;
  }
  private flash(at: Point): void {
    PlaySoundMgr.playSound('pengzhuang');
    const flash = node('flash', at, [component(Figure, { data: mergeFlash })]);
    this.node.add(flash);
    flash.get(Figure)!.play('animation').onEnd = () => flash.destroy();
  }
}
