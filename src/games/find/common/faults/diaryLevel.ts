/*
 * Builds the scene of one diary level. `pageOf` lays the text out in squares, and each square
 * becomes a cell of `gridNode`, which the rules look up by name. Only faults get children, and by
 * this the rules tell them from right characters; what is written rightly goes into a node of its
 * own. Number of faults, page and guiding hand all come from the same squares, so they fit each
 * other.
 */
import { inkSoft, tone } from '../../../../art/drawing/palette';
import { mortarboard } from '../../../../art/figures/accessories/mortarboard';
import { girl } from '../../../../art/figures/cast/girl';
import { panda } from '../../../../art/figures/cast/panda';
import { component, label, type Node, node, pictureNode } from '../../../../engine';
import { Onlooker } from '../../../../kits/actors/Onlooker';
import { peeking } from '../../../../kits/actors/peeking';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { thingNode } from '../scenes/pictures';
import { correctionMark, desk, diaryPage } from './art';
import { type DiaryLevel, pageOf, type Square } from './diary';
import { FindFaultGameLogic } from './FindFaultGameLogic';
import { taskBar } from './taskBar';

const teacher = panda.with({ wears: [mortarboard] });

/** How far a fault reaches over its neighbours: a finger just over the line has meant it. */
const reach = 12;

export function diaryLevel({ date, text, paper, sketch, cover, time, guide }: DiaryLevel): Node {
  const { columns, rows, cell, left, top, squares } = pageOf(text);
  // A character takes about three quarters of its square: 62 for a cell of 82, 55 for one of 73.
  const written = (sign: string, color?: string) => label(sign, Math.round(0.76 * cell), { strong: false, color });
  // A character moves aside for the sign that shares its square.
  const aside = (squeezed?: string) => (squeezed ? -0.1 * cell : 0);
  const cellOf = ({ shown, right, squeezed, at: [x, y] }: Square) => {
    const made = node(shown, { x, y, size: [cell, cell] });
    // The bare cell still belongs to the grid, so that a tap on a right character is felt and
    // counts as a miss.
    if (!right) return made;
    // `clickGrid` takes these three by position, so their order may not change. The right
    // character and the mark wait at scale 0 until the fault is found.
    made.add(node('right', { x: aside(squeezed), scale: 0 }, [written(right, tone.berry.lip)]));
    made.add(node('wrong', { x: aside(squeezed) }, [written(shown)]));
    made.add(pictureNode('mark', correctionMark(cell), { scale: 0 }));
    // Lifted above the plain cells, since its touch area reaches into theirs.
    made.zIndex = 1;
    // With a cell of 82 it takes points up to 53 from its middle, 41 and the reach of 12, both
    // across and up. It gives way where another fault holds the point, so of two faults side by
    // side neither takes the other's taps.
    made.hitTest = (world) => {
      const place = made.toLocal(world);
      const isNear = Math.max(Math.abs(place.x), Math.abs(place.y)) <= cell / 2 + reach;
      const others = made.parent!.children.filter((other) => other !== made && other.children.length);
      return isNear && !others.some((other) => other.holds(world));
    };
    // Found, it still takes the second half of a double tap.
    made.on('start', () => {}, made);
    return made;
  };
  // Right characters lie below the grid: a cell with children is a fault, and a label would give it its own size.
  const writing = squares.map(({ shown, right, squeezed, at: [x, y] }) => [
    !right && node('sign', { x: x + aside(squeezed), y }, [written(shown)]),
    squeezed !== undefined && node('sign', { x: x + 0.5 * cell, y: y - 0.1 * cell, scale: 0.7 }, [written(squeezed)]),
  ]);
  // A level with `guide` needs at least one fault, as the hand points at the first.
  const faults = squares.filter(({ right }) => right);
  return node('diary', {}, [
    component(FindFaultGameLogic, { wrongNum: faults.length, totalTime: time, ...(paper && { paper }) }),
    backdrop(desk),
    peeking('pupil', girl, component(Onlooker)),
    pictureNode('page', diaryPage(columns, rows, cell, cover), { x: left - 34, y: top + 104, anchor: [0, 1] }),
    sketch && thingNode(sketch),
    node('date', { y: top + 30 }, [label(date, 34, { color: inkSoft, strong: false })]),
    node('writing', {}, writing),
    node('gridNode', {}, squares.map(cellOf)),
    taskBar(teacher, 35),
    guide && guideHand([[faults[0].at[0] + 14, faults[0].at[1] - 24]]),
  ]);
}
