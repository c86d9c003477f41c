/*
 * Draws darts, booth and hint glow as vector pictures from path strings and palette tones. The
 * darts point left and are turned by their node, while the booth is measured from the wall's lines
 * and columns. The level code uses the awning and counter heights again to size the node round the
 * booth, so drawing and layout have to change together.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../art/things/signs';
import { cellSize } from './wall';

/** The kinds that the ids stand for: red, yellow, blue, green, purple, orange. */
export const kindOfId = [0, 2, 5, 3, 6, 1];

/** A dart that fills one cell and points left; its flight bears the sign of its balloons. */
export const dartPicture = (kind: number, angle: number) =>
  drawing(`dartBalloon dart ${kind} ${angle}`, [-50, -36, 100, 72], () => {
    // The angle turns only the sign within the picture, as the node turns the dart itself; that is
    // why each angle needs a drawing of its own.
    const { hi, base, lip } = kindTones(kind);
    const flight = 'M-2 0L20-29H45L39 0L45 29H20z';
    return [
      area('M-52 0L-26-7V7z', material.metalHi) + line('M-50 0L-26-5V5z', material.metalHi, 3),
      line(flight, white, 9) + line('M-22 0H4', white, 25),
      line('M-22 0H4', lip, 18) + line('M-22-2H2', hi, 8),
      area(flight, base) + line(flight, base, 2),
      at(23, 0, kindSign(kind, 26), 1, angle),
    ].join('');
  });

/** Above the wall hangs the awning, below it stands the counter. */
export const [awningHeight, counterHeight] = [130, 96];

/** A fairground booth round a wall of so many cells. */
export function booth(lines: number, columns: number, colour: ToneName) {
  // A margin of 12 goes round the cells: four columns of 100 give a width of 424.
  const [width, height] = [columns * cellSize + 24, lines * cellSize + 24];
  const box = [-30, -awningHeight, width + 60, height + 2 * awningHeight] as const;
  return drawing(`dartBalloon booth ${lines}×${columns} ${colour}`, box, () => {
    const { hi, base, lip } = tone[colour];
    // The count is odd, so both outer stripes get the same colour. A width of 424 gives 2 * 3 + 1
    // = 7 stripes, each 480 / 7 wide, with 28 units of overhang on either side.
    const stripes = 2 * Math.round(width / 160) + 1;
    const stripe = (width + 56) / stripes;
    const each = (draw: (x: number, isWhite: boolean) => string) =>
      Array.from({ length: stripes }, (_, i) => draw(i * stripe - 28, i % 2 === 1)).join('');
    // Narrows the awning's upper edge to 88 percent about the middle: at width 424 the corner at
    // -28 moves in to 0.8.
    const inwards = (x: number) => width / 2 + 0.88 * (x - width / 2);
    const parts = [
      rect(-18, -40, width + 36, height + 60, 12, material.woodLip),
      rect(-18, -40, width + 30, height + 60, 12, material.wood),
      rect(0, -30, width, height + 30, 14, '#332B63'),
    ];
    // Tints every other cell like a chessboard; odd lines start one column later.
    for (let x = 0; x < lines; x++)
      for (let y = x % 2; y < columns; y += 2)
        parts.push(rect(14 + y * cellSize, 14 + x * cellSize, cellSize - 4, cellSize - 4, 18, '#3F3678'));
    // Later shapes cover earlier ones: the ledge hides the upper edge of the counter, and the
    // awning hangs over the back wall.
    return [
      ...parts,
      each((x, isWhite) => rect(x + 0.2, height + 20, stripe, counterHeight - 20, 0, isWhite ? tone.paper.base : base)),
      rect(-28, height + 24, width + 56, 14, 0, ink, faded(0.15)),
      rect(-36, height + 2, width + 72, 28, 12, material.woodLip) +
        rect(-36, height, width + 72, 20, 10, material.woodHi),
      each((x, isWhite) =>
        [
          area(`M${inwards(x)}-126H${inwards(x + stripe)}L${x + stripe}-50H${x}z`, isWhite ? white : base),
          area(`M${x}-51h${stripe}v14a${stripe / 2} 32 0 0 1 ${-stripe} 0z`, isWhite ? tone.paper.lip : lip),
          disc(x + stripe / 2, -30, 8, isWhite ? hi : tone.sun.hi),
        ].join(''),
      ),
    ].join('');
  });
}

/** Lies behind the hinted dart. */
export const glow = drawing('dartBalloon glow', [-70, -70, 140, 140], () =>
  [disc(0, 0, 68, white, faded(0.35)), disc(0, 0, 56, white, faded(0.85))].join(''),
);
