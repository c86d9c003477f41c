import { stage } from '../../src/engine';
import { type Ending, playOut, type Run } from '../../src/kits/replay/playOut';

/** The smallest screen, and the same one without a browser's bars. */
const heights = [1334, 1434];
/** Steps without a touch, after which the bars come or go. */
const pause = 20;

/** Plays a level in a window that changes its height again and again, which no game may feel. */
export function playInChangingWindow(run: Run): Ending {
  let steps = 0;
  const rest = () => {
    if (steps++ % pause === 0) stage.resize(stage.width, heights[Math.ceil(steps / pause) % 2]);
  };
  try {
    return playOut({ ...run, rest });
  } finally {
    stage.resize(stage.width, heights[0]);
  }
}
