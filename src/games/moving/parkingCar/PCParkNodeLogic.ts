/*
 * Paints the road of a car as a coloured line with a white edge and rounded bends. The line
 * belongs to the parking place but follows points given in the coordinates of the place's parent.
 */
import { type Tones, tone, white } from '../../../art/drawing/palette';
import { assign, Component, Graphics, node } from '../../../engine';
import type { ParkRoadConfig } from './PCGameConfigCom';

/** How far before a bend the line begins to turn. */
const bend = 34;

/** A parking place; it paints the line that leads to it. */
export class PCParkNodeLogic extends Component {
  parkId = 0;
  colour: Tones = tone.berry;

  drawLine({ roadPos }: ParkRoadConfig): void {
    // The opposite offset cancels the position of the place, so the road points can be used
    // unchanged.
    const line = node('line', { x: -this.node.x, y: -this.node.y });
    this.node.add(line, 0);
    const pen = line.addComponent(Graphics);
    // From 200 toward 500 it gives 234; with equal values the sign is 0 and nothing moves.
    const toward = (from: number, to: number) => from + bend * Math.sign(to - from);
    for (const [lineWidth, strokeColor] of [
      [24, white],
      [16, this.colour.base],
    ] as const) {
      assign(pen, { lineWidth, strokeColor });
      pen.moveTo(roadPos[0].x, roadPos[0].y);
      for (let i = 1; i < roadPos.length; i++) {
        const [before, { x, y }, next] = [roadPos[i - 1], roadPos[i], roadPos[i + 1]];
        // The last point has no next one, so the line ends 34 short of it.
        pen.lineTo(toward(x, before.x), toward(y, before.y));
        if (next) pen.curveTo(x, y, toward(x, next.x), toward(y, next.y));
      }
      pen.stroke();
    }
  }
}
