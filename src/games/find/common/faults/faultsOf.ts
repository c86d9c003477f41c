/*
 * Checks a scene level and returns a line for each thing that is unfairly placed, or an empty
 * list. Place comes first: overlaps, then the board's edges. After that the topic with the same
 * title judges targets and others; a title that no topic has skips this step.
 */
import { overlap, type Placed, thingOf, touchBoxOf } from '../scenes/things';
import type { SceneLevel } from './sceneLevel';
import { topics } from './topics';

/** What is unfair in a scene: things in each other's way or under the keys, a title with a second reading. */
export function faultsOf({ room, targets, others, title }: SceneLevel & { title?: string }): string[] {
  const all = [...targets, ...others];
  const topic = Object.values(topics)
    .flat()
    .find((one) => one.title === title);
  // Tells whether a thing is a right answer. The first kind that applies decides alone: a flaw,
  // being the only one with its id, or fitting the topic, for turned topics with a negative scale.
  const answers = ([id, , , scale, , flaw]: Placed) => {
    if (topic?.flaws) return flaw !== undefined;
    if (topic?.single) return all.filter(([other]) => other === id).length === 1;
    return topic?.fits(thingOf(id)) && (!topic.turned || scale < 0);
  };
  const faultOf = (thing: Placed) => {
    const box = touchBoxOf(thing);
    if (all.some((other) => other !== thing && overlap(box, touchBoxOf(other)))) return 'is covered';
    if (box.y < -545 || box.y + box.height > 380) return 'is off the board';
    if (!topic) return undefined;
    if (targets.includes(thing)) return answers(thing) ? undefined : 'is no target';
    return answers(thing) || !topic.clear(thingOf(thing[0])) ? 'would be tapped' : undefined;
  };
  return all.filter(faultOf).map((thing) => `${title} in ${room}: ${thing[0]} ${faultOf(thing)}`);
}
