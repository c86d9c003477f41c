import { expect, test } from 'vitest';
import { topics } from '../common/faults/topics';
import { placeOf } from '../common/lens/roomPlaces';
import { areApart } from '../common/lens/spread';
import { thingOf } from '../common/scenes/things';
import type { SearchLevel } from './level';
import levels from './levels.json';

test('targets lie apart, and nothing else answers to the title', () => {
  for (const { title, targets, others } of Object.values(levels as Record<string, SearchLevel>)) {
    const topic = Object.values(topics)
      .flat()
      .find((one) => one.title === title)!;
    expect(areApart(targets.map(placeOf)), title).toBe(true);
    expect(others.filter(([id, , , , , flaw]) => flaw || !topic.clear(thingOf(id)))).toEqual([]);
  }
});
