import { beforeEach } from 'vitest';
import { levelSeed } from '../src/flow/levels/levelSeed';

// Every test meets the same deals in each run, so that one which fails fails again. `fumble` tries other luck.
let count = 0;
levelSeed.next = () => Math.imul(++count, 0x9e3779b1) >>> 0;
beforeEach(() => {
  count = 0;
});
