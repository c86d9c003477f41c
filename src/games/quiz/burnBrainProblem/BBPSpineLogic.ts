/*
 * Turns a chapter number, counted from one, and an answer into motions on a figure. The motions of
 * an answer run one after another; then playAnimCom goes out on the app with the same answer, and
 * the game logic moves on from there.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { AutoListener } from '../../../core/loading/AutoListener';
import { Figure, type Node } from '../../../engine';
import { BBPEvents } from './BBPEvents';

export interface BBPChapterAnim {
  chapterIdle: string;
  animNameArrRight: readonly string[];
  animNameArrFail: readonly string[];
}

/** Plays the chapters on the figure of its first child, which may arrive late. */
export class BBPSpineLogic extends AutoListener {
  chapterAnimArr: readonly BBPChapterAnim[] = [];
  /**
   * Idle still owed to a figure that had not arrived; empty if the figure was there to play it.
   */
  currIdle = '';

  private get figure(): Figure | undefined {
    return this.node.children[0]?.get(Figure);
  }

  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    if (data === this.node && this.currIdle) this.figure?.play(this.currIdle, true);
  }

  playChapterIdle(chapter: number): void {
    const { chapterIdle } = this.chapterAnimArr[chapter - 1];
    this.currIdle = this.figure ? '' : chapterIdle;
    this.figure?.play(chapterIdle, true);
  }
  playChooseAnim(chapter: number, isRight: boolean): void {
    const { animNameArrRight, animNameArrFail } = this.chapterAnimArr[chapter - 1];
    // Each motion's end starts the rest of the list. An empty list or a missing figure reports
    // completion at once, so the game cannot wait for ever.
    const playOn = ([name, ...rest]: readonly string[]) => {
      if (name && this.figure) this.figure.play(name).onEnd = () => playOn(rest);
      else App.inst.dispatchEventWith(BBPEvents.playAnimCom, { isRight });
    };
    playOn(isRight ? animNameArrRight : animNameArrFail);
  }
}
