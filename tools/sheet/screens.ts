// Runs in the browser: what a phone shows of a level.
import { WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { UIDef } from '../../src/core/UIDef';
import { UIWind } from '../../src/core/UIWind';
import { stage } from '../../src/engine';
import { solutionMarks } from '../../src/kits/tips/solutionMarks';
import { Display } from '../../src/view/display';
import { fitStage } from '../../src/view/screen';
import { type Board, enterStage } from '../proof/game';
import { stageNames } from '../proof/stages';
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

/** Where more moves lie over each other, none can be read. */
const mostMarks = 8;

/** Answers what takes the picture of a level's stage; the canvas is the same each time. */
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
  display.resize(stageHeight, unit * ratio);
  stage.resize(stageWidth, stageHeight);
  return async (board: Board, index: number): Promise<HTMLCanvasElement> => {
    const seconds = wait ?? secondsToRest((await enterStage(board, index)).played);
    const { played, proof } = await enterStage(board, index);
    stage.run(seconds);
    const solution = proof.solutions[stageNames(board)[index]] ?? [];
    if (marks && solution.length <= mostMarks)
      played.add(Object.assign(solutionMarks(solution, proof.words), { zIndex: 10000 }));
    if (tip) {
      UIWind.show(UIDef.Urls.UI.GameTipUI);
      stage.run(1);
    }
    display.draw(1 / 60);
    return renderer.canvas;
  };
}
