import { ink, white } from '../../../art/drawing/palette';
import { Graphics, mixColors } from '../../../engine';

/** A pen whose line has a dark rim and a light middle, so that the arm stands out on any floor. */
export class Sleeve extends Graphics {
  override stroke(): void {
    const { lineWidth, strokeColor } = this;
    for (const [width, colour] of [
      [lineWidth + 6, mixColors(strokeColor, ink, 0.5)],
      [lineWidth, strokeColor],
      [lineWidth / 4, mixColors(strokeColor, white, 0.5)],
    ] as const) {
      this.lineWidth = width;
      this.strokeColor = colour;
      super.stroke();
    }
    this.lineWidth = lineWidth;
    this.strokeColor = strokeColor;
  }
}
