/*
 * Lists the levels by number, each with the function that builds its scene and a solution that
 * wins it. The small makers of moves serve the solutions here and the tests alike, in scene
 * coordinates with the middle at (0, 0).
 */
import type { Node } from '../../../engine';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { birthday, daydream, fridge, hideAndSeek, noise } from './scenes/indoors';
import { appleTree, carPark, flock, seesaw, sleepingOwl } from './scenes/outdoors';

export interface ActionLevel {
  scene: () => Node;
  idea: string;
  solution: Solution;
}

export const tap = (x: number, y: number): Move => ({ tap: [x, y] });
/**
 * Pairs up a flat list: drag(1, 2, 3, 4) gives the spots [1, 2] and [3, 4]. The return type is
 * left to inference so that callers can read .drag for a second finger.
 */
export const drag = (...xy: number[]) => ({ drag: xy.flatMap((x, i): Spot[] => (i % 2 ? [] : [[x, xy[i + 1]]])) });
/**
 * Taps plus num times, then confirms. The spots follow the keypad: its y of -320 and the word
 * keys' -128 make -448.
 */
export const enter = (num: number): Move[] => [...Array.from({ length: num }, () => tap(186, -320)), tap(126, -448)];

export const levels: Record<number, ActionLevel> = {
  44001: { scene: seesaw, idea: 'change the other side', solution: [drag(200, 380, 240, -20)] },
  44002: { scene: sleepingOwl, idea: 'throw the sun away', solution: [drag(210, 390, 355, 400)] },
  44003: { scene: appleTree, idea: 'shake it', solution: [drag(80, -50, 0, -50, 160, -50, 0, -50, 160, -50)] },
  44004: { scene: flock, idea: 'look under the wool', solution: [drag(-60, -370, 230, -400), tap(-60, -370)] },
  44005: { scene: birthday, idea: 'read the question', solution: enter(10) },
  44006: { scene: hideAndSeek, idea: 'a false trail', solution: [drag(170, 286, -150, 300), tap(170, 286)] },
  44007: {
    scene: fridge,
    idea: 'pinch',
    solution: [{ ...drag(-300, -200, -180, -200), with: drag(20, -200, -100, -200).drag }, drag(-140, -200, 180, -150)],
  },
  44008: { scene: carPark, idea: 'look, do not reckon', solution: [drag(240, 180, 240, -80), ...enter(5)] },
  44009: { scene: noise, idea: 'none of the suspects', solution: [drag(-160, 280, 170, 280), tap(-160, 260)] },
  44010: { scene: daydream, idea: 'take it from the thought', solution: [drag(120, 300, 110, -260)] },
};
