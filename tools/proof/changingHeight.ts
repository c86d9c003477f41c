import { stage } from '../../src/engine';
import { type Ending, playOut, type Run } from '../../src/kits/replay/playOut';

/** The smallest screen without a browser's bars, and with them. */
const heights = [1434, 1334];

/** Lets the bars go and come back after every `pause` steps. */
export function moveBars(steps: number, pause: number): void {
  if (steps % pause === 0) stage.resize(stage.width, heights[(steps / pause) % 2]);
}

/** Plays a level in a window that changes its height between the moves, which no game may feel. */
export function playInChangingWindow(run: Run): Ending {
  let steps = 0;
  try {
    return playOut({ ...run, rest: () => moveBars(steps++, 20) });
  } finally {
    stage.resize(stage.width, heights[1]);
  }
}
