/*
 * Turns a level's solution into a moving tip in which plugs travel to mouths and hoses change with
 * them. `plugTip` follows the moves in order and keeps for each plug its present place and the
 * hose it shows, so a later move starts from where an earlier one ended. Heads, their hoses and
 * the new hoses share one list of pieces, and steps name a piece by its index there.
 */
import { type Node, node, type Point } from '../../../../../engine';
import { distance } from '../../../../../engine/geometry';
import type { Solution } from '../../../../../kits/replay/solution';
import { movingTip } from '../../../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../../../kits/tips/solutionMarks';
import type { PieceMove } from '../../../../../kits/tips/TipSteps';
import { hoseRibbon } from '../art';
import { type NetworkLevel, wayOf } from '../boards';
import { hoseHandle } from '../flow/FlowPort';
import { PLCLinePoint } from '../flow/PLCLinePoint';
import { PLCUtil, sampleStep } from '../flow/PLCUtil';
import { fixedPipe } from '../scenery';
import { PLCPipelinePort } from './PLCPipelinePort';

const towards = (from: Point, to: Point, far: number): Point => {
  // The points have to differ, or the share is infinite. From (0, 0) towards (0, 100), a distance
  // of 30 gives (0, 30).
  const share = far / distance(from, to);
  return { x: from.x + share * (to.x - from.x), y: from.y + share * (to.y - from.y) };
};

/** A hose from its collar to a mouth that opens up or down. */
function hose(collar: Point, mouth: Point, facing: number): Node {
  const points: Point[] = [];
  const end = { x: mouth.x, y: mouth.y + Math.sign(facing) * hoseHandle };
  const ends = [new PLCLinePoint(collar, towards(collar, mouth, hoseHandle)), new PLCLinePoint(mouth, end)];
  const length = PLCUtil.getLinePoints(sampleStep, ends, points);
  // The picture repeats by length, so it is not stretched: a hose of 300 with a picture 60 wide
  // shows it five times.
  return fixedPipe(points, hoseRibbon, length / hoseRibbon.width);
}

/** The plugs go along with the finger, and draw their hoses after them. */
export function plugTip(level: Node, { groups }: NetworkLevel, solution: Solution, words: (move: string) => Solution) {
  const mouths = groups.flatMap(({ ports }) => ports.filter((port) => port.is === 'mouth'));
  const ports = level.all(PLCPipelinePort).filter(({ headNode }) => headNode);
  const heads = ports.map(({ headNode }) => headNode!);
  // The short hoses come last, since new ones lie where they do.
  // Who asks as the level opens does so before they are drawn.
  const pieces = [...heads, ...ports.map(({ lineMesh }) => lineMesh?.node ?? node('hose'))];
  const rests = heads.map(({ x, y, angle }) => ({ x, y, angle }));
  // Entries are replaced and not changed, so `rests` keeps the home poses.
  const places: Point[] = [...rests];
  /** The hose that each plug shows now. */
  const shown = heads.map((_, plug) => heads.length + plug);
  const steps = solution.flatMap((move): Step[] => {
    if (typeof move !== 'string') return [];
    const [[fromX, fromY], to] = wayOf(move);
    const held = { x: fromX, y: fromY };
    const near = places.map((place) => distance(place, held));
    // A move belongs to the plug nearest to its start; at equal distances the first one has it.
    const plug = near.indexOf(Math.min(...near));
    // A way with no second point, or one that ends a unit or more from a mouth, finds none, and
    // the plug goes home.
    const mouth = to && mouths.find(({ at: [x, y] }) => distance({ x, y }, { x: to[0], y: to[1] }) < 1);
    const old = shown[plug];
    // The plug faces against the mouth: one that opens upwards at 90 takes a plug at -90.
    const pose = mouth ? { x: mouth.at[0], y: mouth.at[1], angle: -mouth.facing } : rests[plug];
    places[plug] = pose;
    // `push` answers the new length, so the new hose is one less: with four pieces before, it
    // answers 5 and the index is 4. Going home brings back the plug's first hose.
    shown[plug] = mouth ? pieces.push(hose(ports[plug].node, pose, mouth.facing)) - 1 : heads.length + plug;
    const changes: PieceMove[] = [
      { piece: plug, to: pose },
      { piece: old, to: { opacity: 0 } },
      { piece: shown[plug], to: { opacity: 255 } },
    ];
    return stepsOf(words(move)).map((step) => ({ ...step, moves: changes }));
  });
  return movingTip(level, pieces, steps);
}
