import type { Node, Point } from '../../src/engine';
import { distance } from '../../src/engine/geometry';
import type { Spot } from '../../src/kits/replay/solution';
import { StepsPlayer } from '../../src/kits/tips/StepsPlayer';
import type { Pose, TipSteps } from '../../src/kits/tips/TipSteps';

/** A piece, which a run finds in its own level, and how the tip shows it before one of its steps. */
interface ShownPiece {
  in: (level: Node) => Node;
  pose: Pose;
}
/** What a finger takes along, and the piece that it brings it to, if any. */
export interface Hold {
  held: ShownPiece;
  turns: boolean;
  aim?: ShownPiece;
}

/** How near to a piece a way has to end that leads there. */
const near = 30;

/** By its place in the tree, as long as nothing has been moved. */
function finderOf(level: Node, piece: Node): ShownPiece['in'] {
  const path: number[] = [];
  for (let node = piece; node !== level; node = node.parent!) path.unshift(node.parent!.children.indexOf(node));
  return (other) => path.reduce((node, index) => node.children[index], other);
}

/** Pieces of one name may lie in one another. */
const apart = (a: Node, b: Node) => distance(a, b) + Math.abs(a.angle - b.angle) + Math.abs(a.width - b.width);

/** For each step of a tip, what its finger holds; nothing where the picture has pieces of its own. */
export function holdsOf(level: Node, steps: TipSteps): (Hold | undefined)[] {
  // In the window they move already.
  const { pieces } = (steps instanceof StepsPlayer && steps.original) || steps;
  const all = pieces.length ? level.subtree() : [];
  const originals = pieces.map((copy) => {
    const alike = all.filter(({ name, parent }) => name === copy.name && parent?.name === copy.parent?.name);
    return alike.sort((a, b) => apart(a, copy) - apart(b, copy))[0] as Node | undefined;
  });
  const poses = pieces.map(({ x, y, angle, opacity }): Pose => ({ x, y, angle, opacity }));
  const shown = (piece: number): ShownPiece => ({
    in: finderOf(level, originals[piece]!),
    pose: { ...poses[piece] },
  });
  const isAt = (piece: number, [x, y]: Spot) =>
    poses[piece].opacity > 0 &&
    distance(level.toLocal(originals[piece]!.parent!.toWorld(poses[piece])), { x, y }) < near;
  return steps.gestures.map(({ ways: [way], moves = [], settles = [] }) => {
    const [first] = moves;
    let hold: Hold | undefined;
    if (first && originals[first.piece]) {
      const aim = poses.findIndex((_, one) => one !== first.piece && originals[one] && isAt(one, way.at(-1)!));
      hold = {
        held: shown(first.piece),
        turns: first.to.x === undefined && first.to.angle !== undefined,
        aim: aim < 0 ? undefined : shown(aim),
      };
    }
    for (const { piece, to } of [...moves, ...settles]) Object.assign(poses[piece], to);
    return hold;
  });
}

/**
 * People take a piece where it lies by now, and bring it where the picture shows it. Ask for this in a level that has just
 * begun; it answers the way that they go at the moment.
 */
export function wayWith(level: Node, way: readonly Spot[], { held, turns, aim }: Hold): () => Spot[] {
  const [piece, goal] = [held, aim].map((one) => one?.in(level));
  const share = (i: number) => 1 - i / (way.length - 1);
  const strayed = (node?: Node, shown?: ShownPiece): Point => {
    if (!node?.parent) return { x: 0, y: 0 };
    const [is, expected] = [node.worldPlace, node.parent.toWorld(shown!.pose)].map((place) => level.toLocal(place));
    return { x: is.x - expected.x, y: is.y - expected.y };
  };
  const turned = (): Spot[] => {
    const middle = level.toLocal(piece!.worldPlace);
    const beside = ((((piece!.angle - held.pose.angle + 180) % 360) + 360) % 360) - 180;
    return way.map(([x, y], i): Spot => {
      const turn = (share(i) * beside * Math.PI) / 180;
      const [dx, dy] = [x - middle.x, y - middle.y];
      return [
        middle.x + dx * Math.cos(turn) - dy * Math.sin(turn),
        middle.y + dx * Math.sin(turn) + dy * Math.cos(turn),
      ];
    });
  };
  const carried = (): Spot[] => {
    const [atStart, atEnd] = [strayed(piece, held), strayed(goal, aim)];
    return way.map(
      ([x, y], i): Spot => [
        x + share(i) * atStart.x + (1 - share(i)) * atEnd.x,
        y + share(i) * atStart.y + (1 - share(i)) * atEnd.y,
      ],
    );
  };
  return () => (turns && piece?.parent ? turned() : carried());
}
