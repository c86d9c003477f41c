/*
 * Draws the scenery as vector markup: five fitting rooms, the stand for the wishes and the two
 * verdict marks. `railY` and `floorY` count upwards, as node positions do, while the drawings
 * count downwards, so a height changes its sign when it enters a picture. A picture is a string of
 * joined shapes, in which later ones cover earlier ones.
 */
import { ink, material, type ToneName, tint, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';

export const railY = 395;
export const floorY = -490;

/** Wall and curtain of each fitting room. */
export const rooms: readonly (readonly [wall: string, curtain: ToneName])[] = [
  [tint.berry, 'berry'],
  [tint.sky, 'sky'],
  [tint.sun, 'orange'],
  [tint.mint, 'teal'],
  [tint.grape, 'grape'],
];

/**
 * Takes the room first and the size later, so that a backdrop can ask for its own size. The name
 * holds all three values, which keeps different pictures from sharing one. `room` must be an index
 * of `rooms`.
 */
export const roomPicture = (room: number) => (width: number, height: number) =>
  drawing(
    `cutRopeWearMatch room ${room} ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const [wall, name] = rooms[room];
      const cloth = tone[name];
      // The wood starts at 490 - 50 = 440, which is 50 above the line where she stands, so her
      // feet are on the boards and not at their edge.
      const [left, top, floor] = [-width / 2, -height / 2, -floorY - 50];
      const across = (step: number, one: (x: number, i: number) => string) => {
        // Rounding up covers both edges, and the strips keep one in the middle: at width 720 and
        // step 110, `count` is 4 and nine strips sit from -440 to 440.
        const count = Math.ceil(width / step / 2);
        return Array.from({ length: 2 * count + 1 }, (_, i) => one((i - count) * step, i - count)).join('');
      };
      const curtain =
        area(`M${left}-500H-312Q-300-160-352 60Q-326 240-334 ${floor + 20}H${left}z`, cloth.base) +
        line('M-338-470Q-330-180-366 40M-362 110Q-350 260-356 420', cloth.lip, 6) +
        rect(left, 48, -342 - left, 22, 10, tone.sun.base);
      // The order is the depth. The scallops end at -500 whatever the height, just where the
      // curtains begin. The rail is last, so it lies over the curtains.
      return [
        rect(left, top, width, height, 0, wall),
        across(110, (x) => rect(x - 22, top, 44, height, 0, white, faded(0.28))),
        rect(left, floor - 150, width, 150, 0, white, faded(0.55)),
        rect(left, floor - 158, width, 14, 0, white),
        rect(left, floor, width, height, 0, material.wood),
        rect(left, floor, width, 12, 0, material.woodLip),
        across(150, (x) => line(`M${x} ${floor + 14}L${1.5 * x} ${floor + 500}`, material.woodGrain, 5)),
        oval(-170, floor + 58, 150, 38, cloth.lip) + oval(-170, floor + 53, 150, 36, cloth.hi),
        `${curtain}<g transform="scale(-1 1)">${curtain}</g>`,
        across(94, (x, i) => rect(x - 47, top - 50, 94, -top - 450, 46, i % 2 ? white : cloth.base)),
        rect(left, -railY - 14, width, 32, 0, material.woodLip),
        rect(left, -railY - 14, width, 23, 0, material.wood),
        rect(left, -railY - 9, width, 5, 0, material.woodHi),
      ].join('');
    },
    0,
  );

/** The stand that shows what she wishes to wear. */
export const boardPicture = drawing('cutRopeWearMatch board', [-160, -160, 320, 350], () =>
  [
    line('M-90 140L-108 184M90 140L108 184', material.woodLip, 16),
    rect(-160, -146, 320, 306, 34, material.woodLip),
    rect(-160, -152, 320, 302, 34, material.wood),
    rect(-146, -138, 292, 274, 24, tone.teal.lip),
    disc(0, -150, 24, ink, faded(0.15)),
    area('M0-128C-46-156-20-184 0-164C20-184 46-156 0-128z', tone.berry.base, `stroke="${white}" stroke-width="5"`),
  ].join(''),
);

const mark = (name: string, colour: string, d: string) =>
  drawing(
    `cutRopeWearMatch ${name}`,
    [-32, -32, 64, 64],
    () => disc(0, 0, 32, white) + disc(0, 0, 27, colour) + line(d, white, 9),
  );
export const rightPicture = mark('right', tone.leaf.base, 'M-13 1L-4 11L13-10');
export const wrongPicture = mark('wrong', tone.berry.base, 'M-10-10L10 10M10-10L-10 10');
