/*
 * Decides whether a tapped loop may come off, lets the loop play the outcome, and ends the game
 * when GameOver arrives. For a tap it gathers the points where strands of other loops pass through
 * this one: with none the loop goes, otherwise it slides only to the point nearest the tapped
 * node. The answer rests on the strands' order among their siblings, so they must all share one
 * parent.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import type { Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { PolygonUtil } from '../../../../kits/shapes/PolygonUtil';
import { type Check, URREventDef } from './URREventDef';
import { URRRope } from './URRRope';

/** A loop comes off unless another one passes through it: over one of its halves and under the other. */
export class UntieRopeRescueGameLogic extends GameLogicBase {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, URREventDef.CheckRopeCanUnite, this.onCheckRopeCanUnite);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onGameOver({ data: win }: Event<boolean>): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }

  onCheckRopeCanUnite({ data: { targetNode, parent, callback } }: Event<Check>): void {
    const ropes = this.node.all(URRRope);
    const rope = ropes.find(({ node }) => node === parent);
    // The tap lock waits for this callback, so it has to run even when no rope matches.
    if (!rope) {
      callback?.();
      return;
    }
    const from = targetNode.worldPlace;
    const [nearest] = ropes
      .filter((other) => other !== rope)
      .flatMap((other) => crossings(rope, other).map((point) => ({ other, point })))
      .sort((a, b) => distance(a.point, from) - distance(b.point, from));
    // The point is in world space, but rope nodes move in the space of their parent.
    if (nearest) rope.playFailAni(targetNode, parent.toLocal(nearest.point), nearest.other, callback);
    else rope.playSucAni(targetNode, callback);
  }
}

/** Where the halves of `other` that lie between those of `rope` cross its span. */
function crossings(rope: URRRope, other: URRRope): Point[] {
  const [low, high] = [0, 1].map((half) => rope.getRopeSiblingIndex(half)).sort((a, b) => a - b);
  const [[a, b], [c, d]] = [rope.ropeWorldLine, other.ropeWorldLine];
  if (!PolygonUtil.isLineSegmentCross(a, b, c, d)) return [];
  return other.ropeWorldLines.flatMap((line, half) => {
    const index = other.getRopeSiblingIndex(half);
    // With the strands "baab", loop b holds places 0 and 3, so the halves of a at 1 and 2 block
    // it; loop a has nothing between its own and is free.
    if (index <= low || index >= high) return [];
    for (let i = 1; i < line.length; i++) {
      const [, point] = PolygonUtil.lineCrossPoint(a, b, line[i - 1], line[i]);
      if (point) return [point];
    }
    return [];
  });
}
