// Runs in the browser: what a phone shows of a level.
import { WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { stage } from '../../src/engine';
import { playOut } from '../../src/kits/replay/playOut';
import type { Solution } from '../../src/kits/replay/solution';
import { Display } from '../../src/view/display';
import { fitStage } from '../../src/view/screen';
import { type Board, enterStage } from '../proof/game';
import { stageNames } from '../proof/stages';
import { markedSteps } from './markedSteps';
import { numberedMarks } from './numberedMarks';
import { secondsToRest } from './rest';

export interface Wishes {
  width: number;
  height: number;
  /** Pixels for each pixel of the phone. */
  ratio: number;
  /** Whether short solutions are drawn over the board. */
  marks: boolean;
  /** Whether the tip window is open. */
  tip: boolean;
  /** Seconds after the start, in place of the moment of rest. */
  wait?: number;
}

/** When a played level is seen: at these shares of the way to its outcome, and so many seconds after it. */
const [shares, afterwards] = [
  [0.2, 0.45, 0.7, 1],
  [0.8, 4],
];
export const picturesOfPlay = shares.length + afterwards.length;

/** Takes a picture off the canvas, which is the same each time; the words stand in place of the level's idea. */
type Keep = (canvas: HTMLCanvasElement, words?: string) => void;

/** Answers what takes the pictures of a level's stage: one at rest, or several while it is played. */
export async function openScreen({ width, height, ratio, marks, tip, wait }: Wishes) {
  const { unit, stageWidth, stageHeight } = fitStage(width, height, 1);
  const renderer = new WebGLRenderer();
  await renderer.init({
    width: width * ratio,
    height: height * ratio,
    antialias: true,
    gcActive: false,
    skipExtensionImports: true,
  });
  const display = new Display(renderer);
  // Only some moments are drawn, so a level must not wait until it is seen.
  stage.bring = (_node, _how, seen) => seen?.();
  stage.resize(stageWidth, stageHeight);
  display.resize(unit * ratio);
  const picture = () => {
    display.draw(1 / 60);
    return renderer.canvas;
  };

  const atRest = async (board: Board, index: number, keep: Keep) => {
    const seconds = wait ?? secondsToRest((await enterStage(board, index)).played);
    const steps = marks ? await markedSteps(board, index) : [];
    const { played } = await enterStage(board, index);
    stage.run(seconds);
    if (steps.length) played.add(numberedMarks(steps));
    if (tip) {
      UIWind.show(UIDef.Urls.UI.GameTipUI);
      stage.run(1);
    }
    keep(picture());
  };

  const inPlay = async (board: Board, index: number, keep: Keep, moves?: Solution) => {
    const run = async (watch?: (steps: number) => void) => {
      const { played, proof } = await enterStage(board, index);
      const { words, bot, goal, solutions } = proof;
      const solution = moves ?? solutions[stageNames(board)[index]];
      return playOut({ root: played, solution, words, bot, goal, seconds: wait, watch });
    };
    // Only a first run tells how long it takes.
    const { win, seconds, fault } = await run();
    const moments = shares.map((share) => Math.max(1, Math.round(share * seconds * 60)));
    await run((steps) => {
      for (const moment of moments) if (moment === steps) keep(picture(), `${(steps / 60).toFixed(1)} s`);
    });
    const outcome = fault ?? (win === undefined ? 'undecided' : win ? 'won' : 'lost');
    for (const [i, later] of afterwards.entries()) {
      stage.run(later - (afterwards[i - 1] ?? 0));
      keep(picture(), `${outcome}, ${later} s on`);
    }
  };
  return { atRest, inPlay };
}
