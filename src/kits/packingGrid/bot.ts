import { Component, type Node, type Point, stage } from '../../engine';
import { guideHand } from '../GuideHand';
import type { Bot } from '../replay/solution';
import { PackingGameLogic } from './PackingGameLogic';
import { quickChoice } from './quickPlayer';

/** Where the quick player taps now, in the world; nowhere while it waits. */
function nextTap(logic?: PackingGameLogic) {
  const piece = logic?.isReady && quickChoice(logic.grid);
  if (!piece || logic.field.viewOf(piece).upTag) return undefined;
  return logic.field.getWorldPos(logic.grid.cellOf(piece)!);
}

export const packingBot: Bot = () => {
  const point = nextTap(PackingGameLogic.inst);
  if (point) return [{ tap: [point.x - stage.width / 2, point.y - stage.height / 2] }];
};

/** Points at each piece for the first box. */
export class PackingGuide extends Component {
  private hand?: Node;
  private shownAt?: Point;

  update(): void {
    const logic = this.node.get(PackingGameLogic)!;
    this.enabled = !logic.grid.isBoxFull;
    const point = logic.isChangePos ? undefined : nextTap(logic);
    if (this.hand?.valid && point?.x === this.shownAt?.x && point?.y === this.shownAt?.y) return;
    if (this.hand?.valid) this.hand.destroy();
    this.shownAt = point;
    if (!point) return;
    const { x, y } = this.node.toLocal(point);
    this.hand = guideHand([[x, y]]);
    this.node.add(this.hand);
  }
}
