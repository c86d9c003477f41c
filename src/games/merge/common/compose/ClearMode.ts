import { ease, type Node, type Point, tween } from '../../../../engine';
import type { MergeBoardCom } from './MergeBoardCom';
import type { MergeLevelCom } from './MergeLevelCom';

/** The player picks the board to empty. Until then only the cards are clear to see, and nothing else can be done. */
export class ClearMode {
  isOn = false;
  private readonly mask: Node;
  private readonly holder: Node;
  private readonly cards: Node;

  constructor(private readonly level: MergeLevelCom) {
    this.mask = level.node.child('clearMask')!;
    this.holder = level.node.child('容器')!;
    this.cards = this.holder.child(`${level.twin.key}Root`)!;
    this.mask.on('start', ({ location }) => !level.isPlayAnim && this.tryClearBroad(location), this);
  }

  start(): void {
    this.isOn = true;
    this.mask.active = true;
    const shade = this.mask.child('shade')!;
    shade.opacity = 0;
    tween(shade).to(0.16, { opacity: 255 }).start();
    this.cards.moveTo(this.mask, 'pose');
    this.level.system.showKeys(false);
  }

  tryClearBroad(point: Point): void {
    const chosen = this.level.broadList.find((board) => board.curPokerList.length && board.isTouchNode(point));
    if (chosen) this.clear(chosen);
  }

  private clear(board: MergeBoardCom): void {
    const { level } = this;
    const { system } = level;
    system.model.clear(board.pile);
    system.recordHistory();
    level.isPlayAnim = true;
    const cards = board.curPokerList;
    this.cards.moveTo(this.holder, 'pose');
    for (const card of cards) card.moveTo(this.mask, 'pose');
    // Each by the side on which it lies.
    const way = ({ x }: Node) => ({ x: x < 0 ? -1000 : 1000 });
    // The deepest leaves last and ends the mode.
    for (const card of cards.slice(1)) tween(card).by(0.1, way(card), ease.quadIn).start();
    tween(cards[0])
      .by(0.3, way(cards[0]), ease.quadIn)
      .call(() => {
        for (const card of cards) card.moveTo(this.cards, 'pose');
        board.clearAll();
        board.refreshProgress();
        this.end();
        level.refreshClear();
        system.refreshWash();
        level.free();
      })
      .start();
  }

  /** Also when a new round begins meanwhile. */
  end(): void {
    if (!this.isOn) return;
    this.isOn = false;
    if (this.cards.parent === this.mask) this.cards.moveTo(this.holder, 'pose');
    this.mask.active = false;
    this.level.system.showKeys(true);
  }
}
