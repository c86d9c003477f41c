import { Component, type Node, stage } from '../../engine';
import { guideHand } from '../GuideHand';
import type { Bot } from '../replay/solution';
import { PackingGameLogic } from './PackingGameLogic';
import { quickChoice } from './quickPlayer';

/** Where the quick player taps now, in the world; nowhere while it waits. */
function nextTap(logic?: PackingGameLogic) {
  const piece = logic?.isReady && quickChoice(logic.grid);
  if (!piece || logic.field.viewOf(piece).upTag) return undefined;
  return logic.field.worldPlaceOf(logic.grid.cellOf(piece)!);
}

export const packingBot: Bot = () => {
  const point = nextTap(PackingGameLogic.inst);
  if (point) return [{ tap: [point.x - stage.width / 2, point.y - stage.height / 2] }];
};

/** Points at each piece for the first box. */
export class PackingGuide extends Component {
  private hand?: Node;

  update(): void {
    const logic = this.node.get(PackingGameLogic)!;
    if (logic.grid.isBoxFull) {
      this.hand?.destroy();
      this.enabled = false;
    }
    const point = !this.hand?.valid && nextTap(logic);
    if (!point) return;
    const { x, y } = this.node.toLocal(point);
    this.hand = guideHand([[x, y]]);
    this.node.add(this.hand);
  }
}
