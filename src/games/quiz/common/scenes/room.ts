/*
 * Paints a plain room as one drawing that fills the backdrop: dotted wall, bunting, skirting,
 * wooden floor and an oval rug. Coordinates start at the middle of the screen and y grows
 * downwards, with the floor fixed at 220, so a taller screen gains wall above and boards below.
 */
import { material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { backdrop } from '../../../../kits/screen/Backdrop';

const flagTones = ['berry', 'sun', 'teal', 'sky', 'orange'] as const;

/** High up, where short screens have their plaque and tall ones a bare wall. */
function bunting(left: number): string {
  // Enough swags of 375 for each half: a width of 750 takes one a side, a width of 800 two, the
  // outer ones running off the edge.
  const swags = Math.ceil(-left / 375);
  return Array.from({ length: 2 * swags }, (_, n) => {
    const flags = flagTones.map((name, i) => {
      const t = (i + 0.5) / flagTones.length;
      // Follows the string drawn below, whose curve sags by 200t(1 - t). The first flag has t =
      // 0.1, so it hangs at 37.5 and 18, turned by 22.4.
      return at(375 * t, 200 * t * (1 - t), area('M-26 0H26L0 56z', tone[name].base, faded(0.8)), 1, 28 * (1 - 2 * t));
    });
    return at(375 * (n - swags), -640, flags.join('') + line('M0 0Q187 100 375 0', white, 6));
  }).join('');
}

/** A room with bare walls: in these scenes whatever hangs or stands there would be taken for a clue. */
export const room = (colour: ToneName) =>
  backdrop((width, height) => {
    const [left, top, floor] = [-width / 2, -height / 2, 220];
    const { hi, base } = tone[colour];
    const paint = () => {
      const parts = [rect(left, top, width, height, 0, white), rect(left, top, width, height, 0, hi, faded(0.5))];
      // Every other row is shifted by 50, half the distance between dots.
      for (let y = floor - 200, row = 0; y > top; y -= 90, row++)
        for (let x = left + 50 * (row % 2); x < -left + 10; x += 100) parts.push(disc(x, y, 9, white, faded(0.55)));
      // Later parts cover earlier ones, so the floor has to follow the wall and its dots, and the
      // grain and rug follow the floor.
      parts.push(
        bunting(left),
        rect(left, floor - 150, width, 150, 0, base, faded(0.25)),
        rect(left, floor - 156, width, 12, 0, white),
        rect(left, floor - 22, width, 22, 0, white),
        rect(left, floor, width, height, 0, material.wood),
        rect(left, floor, width, 10, 0, material.woodLip),
      );
      for (let y = floor + 86; y < -top; y += 86) parts.push(line(`M${left} ${y}H${-left}`, material.woodGrain, 5));
      return parts.join('') + oval(0, 410, 350, 130, tone.paper.base) + oval(0, 410, 326, 112, hi, faded(0.6));
    };
    return drawing(`quiz room ${colour} ${width}×${height}`, [left, top, width, height], paint, 0);
  });
