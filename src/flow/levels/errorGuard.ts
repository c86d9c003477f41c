import { runtime } from '../../engine';
import { LevelRoot } from './LevelRoot';
import { leaveBrokenLevel } from './leaveBrokenLevel';

const mostInRow = 10;

/** In play an error is told once for each place and the game goes on; a level that fails in every step is left. */
export function guardErrors(tell: (error: unknown) => void): void {
  const told = new Set<string>();
  let last = 0;
  let inRow = 0;
  runtime.onError = (error) => {
    // Messages may name numbers that differ every time.
    const place = error instanceof Error ? error.stack?.replace(error.message, '') || error.message : String(error);
    if (!told.has(place)) tell(error);
    told.add(place);
    if (runtime.step === last) return;
    inRow = runtime.step === last + 1 ? inRow + 1 : 1;
    last = runtime.step;
    if (inRow < mostInRow || !LevelRoot.inst?.levelNode) return;
    inRow = 0;
    leaveBrokenLevel();
  };
}
