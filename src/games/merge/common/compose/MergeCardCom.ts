/*
 * Turns a card's value and hidden state into the picture that the level's twin supplies. Boards
 * call init when they lay a card, showHidePoker when the rules turn it, and addQuestionMark when
 * it lies hidden right under an open one.
 */
import { assign, Component, type Node, Sprite } from '../../../../engine';
import type { MergeLevelCom } from './MergeLevelCom';

/** Shows one card or tile. Its node is used again and again, so every use sets it anew. */
export class MergeCardCom extends Component {
  pokerId = 1;
  dishLevelCom!: MergeLevelCom;
  /** Lies face down. */
  isHidePoker = false;
  questionMark?: Node;

  init(level: MergeLevelCom, id: number, isHidden = false): void {
    // A mark left from the last use would also keep addQuestionMark from adding a new one.
    this.dropQuestionMark();
    this.dishLevelCom = level;
    this.pokerId = id;
    this.isHidePoker = isHidden;
    this.refresh();
  }

  refresh(): void {
    this.node.get(Sprite)!.picture = this.dishLevelCom.twin.face(this.pokerId, this.isHidePoker);
  }

  showHidePoker(): void {
    this.dropQuestionMark();
    this.isHidePoker = false;
    this.refresh();
  }

  addQuestionMark(): void {
    // Boards ask again at every reordering, so a second call must change nothing.
    if (this.questionMark || !this.dishLevelCom.twin.marksHidden) return;
    const mark = this.dishLevelCom.node.child('问号')!.clone();
    assign(mark, { active: true, x: 0, y: 50, scale: 0.6 });
    this.node.add(mark);
    this.questionMark = mark;
  }

  private dropQuestionMark(): void {
    this.questionMark?.destroy();
    this.questionMark = undefined;
  }
}
