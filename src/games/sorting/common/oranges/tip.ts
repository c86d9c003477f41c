import { type Node, Sprite } from '../../../../engine';
import { readMove } from '../../../../kits/stackSort/model';
import { countedLabel } from '../../../../kits/tips/countedLabel';
import { slidesTip } from '../../../../kits/tips/slidesTip';
import type { PieceMove } from '../../../../kits/tips/TipSteps';
import { BHSOBox } from './BHSOBox';
import { BHSOGameObject } from './BHSOGameObject';
import { BHSOMgr, sideNames } from './BHSOMgr';
import { type OrangeLevel, sideTotals } from './model';
import { SideLamp } from './SideLamp';

/** The oranges one after the other, each on its way to the first free place of its box. */
export function orangeTip(level: Node, { solution }: OrangeLevel): Node {
  const oranges = level.all(BHSOGameObject);
  const pieces = oranges.map(({ node }) => node);
  const ground = pieces[0].parent!;
  /** The orange in each place of each box; those in the basket lie as they like. */
  const boxes = level.all(BHSOBox).map(({ node, canPut, points }, index) => {
    const own = [...oranges.keys()].filter((orange) => oranges[orange].lastIndex === index);
    const places = points.map(({ point }) => ground.toLocal(node.toWorld(point)));
    const lying: (number | undefined)[] = points.map(({ haveObj }) => (haveObj ? own.shift() : undefined));
    return { places, lying: canPut ? lying : own };
  });
  const counters = level.first(BHSOMgr)!.node.child('CountRoot')!;
  const totals = sideNames.map((name) => countedLabel(pieces, counters.child(name)!));
  const count = () => sideTotals(boxes.map(({ lying }) => lying.filter((one) => one !== undefined).length));
  const slides = solution.map((move): PieceMove[] => {
    const [from, to] = readMove(move).map((index) => boxes[index]);
    const last = from.lying.findLastIndex((one) => one !== undefined);
    const piece = from.lying[last]!;
    from.lying[last] = undefined;
    const free = to.lying.indexOf(undefined);
    to.lying[free] = piece;
    return [{ piece, to: to.places[free] }, ...count().flatMap((total, side) => totals[side](String(total)))];
  });
  return slidesTip(level, pieces, slides, (copyOf) => {
    // The totals change, but no lamp does.
    for (const { node, looks } of level.all(SideLamp)) copyOf(node).get(Sprite)!.picture = looks[0];
  });
}
