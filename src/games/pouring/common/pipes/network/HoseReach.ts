/*
 * Redraws the hint only when the held head or its target changes, not on every frame. `lateUpdate`
 * looks for the touched head among those gathered on load, clears the drawing and lets `draw` fill
 * it again. With `mouths` left empty only the dots appear.
 */
import { tone, white } from '../../../../../art/drawing/palette';
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import { assign, Component, Graphics } from '../../../../../engine';
import { distance } from '../../../../../engine/geometry';
import { board, headRadius, mouthRadius } from '../boards';
import { PLCPipeHead } from './PLCPipeHead';
import type { PLCPipelinePort } from './PLCPipelinePort';

/** While a head is held: dots where its hose ends, and a ring round each free mouth within that. */
export class HoseReach extends Component {
  mouths: readonly PLCPipelinePort[] = [];
  private heads: PLCPipeHead[] = [];
  private held?: PLCPipeHead;
  private target?: PLCPipelinePort;

  override onLoad(): void {
    this.heads = this.node.parent!.all(PLCPipeHead);
  }

  override lateUpdate(): void {
    const held = this.heads.find(({ isTouch }) => isTouch);
    // While nothing is held all four values are undefined, so idle frames end here; the frame
    // after a release still passes once and wipes the drawing.
    if (held === this.held && held?.target === this.target) return;
    if (held && held !== this.held) PlaySoundMgr.playSound('xuanzhong');
    this.held = held;
    this.target = held?.target;
    const pen = this.node.get(Graphics)!;
    pen.clear();
    if (held) this.draw(pen, held);
  }

  private draw(pen: Graphics, { port, lineLength, target }: PLCPipeHead): void {
    const flow = port!.flow!;
    const { pos, posCtrl } = flow;
    // 1 if the handle lies above the hose's fixed end, -1 if below. It turns the half circle, and
    // the choice of mouths, to that side.
    const side = Math.sign(posCtrl.y - pos.y);
    assign(pen, { fillColor: white, fillAlpha: 0.9 });
    // The step is an angle that keeps the dots 30 apart on any circle: a length of 300 gives steps
    // of 0.1 and 32 dots.
    for (let turn = 0; turn < Math.PI; turn += 30 / lineLength) {
      const [x, y] = [pos.x + lineLength * Math.cos(turn), pos.y + side * lineLength * Math.sin(turn)];
      if (Math.abs(x) > board.width / 2 || y > board.roof) continue;
      pen.circle(x, y, 6);
      pen.fill();
    }
    for (const mouth of this.mouths) {
      const there = mouth.flow!;
      // Distances run between centres, so both radii are added: a mouth a little beyond the dots
      // still counts.
      const isNear = distance(pos, there.pos) < lineLength + headRadius + mouthRadius;
      if (!isNear || side * (there.pos.y - pos.y) < 0 || !flow.canConnection(there)) continue;
      assign(pen, { fillColor: mouth === target ? tone.leaf.hi : white, fillAlpha: 0.75 });
      pen.circle(there.pos.x, there.pos.y, mouth === target ? 74 : 62);
      pen.fill();
    }
  }
}
