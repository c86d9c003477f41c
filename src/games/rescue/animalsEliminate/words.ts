import type { Point } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { TrackBoard } from './TrackBoard';
import { entryOf, lapSpeed } from './track';

/** What a careful player leaves between the middles of two animals on the track. */
const room = 290;
/** From the finger's coming down to the animal's start. */
const tapSeconds = 0.16;

/** "7" waits for a gap on the track, sends the eighth animal into it and sees it arrive. */
export function trackWords(move: string): Solution {
  const { path, animalList } = LevelRoot.inst.levelNode!.first(TrackBoard)!;
  const track = path.children;
  const lengthTo = (corner: number) =>
    track.slice(0, corner).reduce((sum, from, i) => sum + distance(from, track[(i + 1) % track.length]), 0);
  const lap = lengthTo(track.length);
  const along = (point: Point, nextCorner: number) =>
    lengthTo(nextCorner) - distance(point, track[nextCorner % track.length]);
  const animal = animalList[Number(move)];
  const entry = entryOf(track, animal.place, animal.node.angle)!;
  const run = distance(animal.place, entry.point) / (2 * lapSpeed);
  const leads = animalList
    .filter((other) => other.isTrack && !other.isDie)
    .map((other) => along(other.place, other.pathIndex) - along(entry.point, entry.index + 1));
  const isClear = (wait: number) =>
    leads.every((lead) => {
      const ahead = (lead + lapSpeed * (wait + tapSeconds + run) + 2 * lap) % lap;
      return ahead > room && ahead < lap - room;
    });
  let at = 0;
  while (!isClear(at) && at < lap / lapSpeed) at += 0.05;
  return [{ tap: spotOf(animal.node), at }, { wait: run }];
}
