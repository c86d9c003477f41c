/*
 * Draws the pictures of a level, from the town behind it to the signs on the doors, as strings of
 * shapes, with emoji for furniture and props. Places come from plan.ts, where y grows upwards,
 * while y grows downwards in these drawings, so a y taken from the plan changes its sign here.
 * Shapes joined later lie over earlier ones, which makes the order within a picture its depth.
 * Garden, rooms, walls, green line and crater share the middle of the house as their origin, and
 * so level.ts can stack them without offsets.
 */
import bathtub from '~icons/fluent-emoji-flat/bathtub?raw';
import bed from '~icons/fluent-emoji-flat/bed?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import barrier from '~icons/fluent-emoji-flat/construction?raw';
import cooking from '~icons/fluent-emoji-flat/cooking?raw';
import couch from '~icons/fluent-emoji-flat/couch-and-lamp?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import policeCar from '~icons/fluent-emoji-flat/police-car?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import teddy from '~icons/fluent-emoji-flat/teddy-bear?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import { ink, type ToneName, tint, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { Rect } from '../../../engine';
import { clouds, floor, place, props, sky, skyline, specks } from '../../../kits/screen/layers';
import { cellHeight, cellWidth, doorWidth, house, middleOf, type Rooms, yard } from './plan';

/**
 * The layers go from back to front. Themes differ in the colours of sky and houses and in the air,
 * while the road, the police car and the barrier are common to them. A theme that gives no air
 * gets clouds.
 */
const town = (name: string, colours: string[], houses: string, air = clouds) =>
  place(
    `oneStrokePassDoor ${name}`,
    sky(...colours),
    air,
    skyline(houses, white, -130),
    floor(houses, houses, -130),
    floor('#7F86A8', '#DDE6F5', 540),
    props([policeCar, -70, 712, 150], [barrier, 100, 737, 96]),
  );

/** The town's hour, the lawn and the walls. */
export const themes = {
  morning: { place: town('morning', ['#5CC2F7', '#DDF5FF'], '#A5D3F2'), lawn: '#A5E488', walls: 'navy' },
  noon: { place: town('noon', ['#3FCFC4', '#F1FFE3'], '#9BDDC8'), lawn: '#FFE3A3', walls: 'cocoa' },
  evening: { place: town('evening', ['#FF9E7A', '#FFF0C2'], '#EFA48F'), lawn: '#C8E284', walls: 'grape' },
  winter: { place: town('winter', ['#8FB4F0', '#F3F7FF'], '#B4C2E8', specks(7, 0.8)), lawn: '#EAF6FF', walls: 'sky' },
  night: { place: town('night', ['#5546B0', '#C9A2F0'], '#7462C4', specks(3, 0.8)), lawn: '#8FD8B4', walls: 'navy' },
} as const;
/**
 * A new entry in themes becomes a valid theme for HouseLevel by itself, but it needs all three
 * parts: level.ts reads place and walls, and garden() reads lawn.
 */
export type Theme = keyof typeof themes;

/**
 * The box of the house, grown by the margin on each side, as left, top, width and height. The
 * house is 498 by 736, so around(100) gives -349, -468, 698, 936.
 */
const around = (margin: number) =>
  [-house.width / 2 - margin, -house.height / 2 - margin, house.width + 2 * margin, house.height + 2 * margin] as const;

export const garden = (theme: Theme) =>
  drawing(
    `oneStrokePassDoor garden ${theme}`,
    around(yard),
    () => {
      const flower = disc(0, 0, 11, white) + disc(0, 0, 5, tone.sun.base);
      const bed = at(-8, -12, flower) + at(14, 12, flower, 0.7);
      // 54 beyond the walls is about the middle of the strip of 100 round the house, so the four
      // flower beds, at 303 and 422 from the middle, lie in its corners.
      const [x, y] = [house.width / 2 + 54, house.height / 2 + 54];
      // The shadow and the lip are the garden's own shape moved down by 20 and 12. The lawn is 10
      // smaller on each side, which leaves the white beneath it as a border.
      return [
        at(0, 20, rect(...around(yard), 44, ink, faded(0.18))),
        at(0, 12, rect(...around(yard), 44, tone.paper.lip)),
        rect(...around(yard), 44, white),
        rect(...around(yard - 10), 36, themes[theme].lawn),
        [-x, x].flatMap((across) => [-y, y].map((down) => at(across, down, bed))).join(''),
      ].join('');
    },
    24,
  );

/**
 * Furniture and floors are both picked by a room's number in order of first appearance, so the two
 * lists belong together, and their nine entries are the limit for the rooms of a house. The
 * maker's plan with the letters a to i uses them up.
 */
const furniture = [couch, bed, bathtub, cooking, books, teddy, plant, television, guitar];
const floors = [tint.sun, tint.berry, tint.sky, tint.peach, tint.grape, tint.mint, '#FFF7E6', '#FFE0F2', '#E3E8F0'];

export const roomsPicture = (rooms: Rooms) =>
  drawing(`oneStrokePassDoor rooms ${rooms}`, around(0), () => {
    const cells = rooms.flatMap((row, r) => [...row].map((room, c) => ({ room, at: middleOf(r, c) })));
    const roomPicture = (name: string, i: number) => {
      const own = cells.filter(({ room }) => room === name).map((cell) => cell.at);
      // The cells were gathered line by line, so the first is the upper left one and the last the
      // lower right one. That holds because a room is a rectangle. In "aab", "aab" room a runs
      // from -166, 276 to 0, 92, and its furniture stands halfway, at -83, -184 in the drawing.
      const [[left, top], [right, bottom]] = [own[0], own.at(-1)!];
      const tiles = own.map(([x, y]) => {
        const [w, h] = [cellWidth / 2, cellHeight / 2];
        // Two opposite quarters of the cell are lightened, and neighbouring cells continue the
        // pattern as a chequered floor.
        const check = rect(-w, -h, w, h, 0, white, faded(0.3)) + rect(0, 0, w, h, 0, white, faded(0.3));
        // The tile is one unit larger than its cell, so that it overlaps the next one and no seam
        // shows between them.
        return at(x, -y, rect(-w, -h, 2 * w + 1, 2 * h + 1, 0, floors[i]) + check);
      });
      // Furniture grows with the room: 130 from four cells up, 84 for two or three, 62 for a
      // single cell.
      const size = own.length > 3 ? 130 : own.length > 1 ? 84 : 62;
      return tiles.join('') + placed(furniture[i], (left + right) / 2, -(top + bottom) / 2, size);
    };
    return [...new Set(rooms.join(''))].map(roomPicture).join('');
  });

/**
 * Outer walls are centred on the edge of the house, so half of their 22 units stands outside it,
 * and the margin of 12 takes in those 11.
 */
export const wallsPicture = (name: string, walls: readonly Rect[], colour: ToneName) =>
  drawing(`oneStrokePassDoor walls ${name}`, around(12), () => {
    // A layer draws all walls before the next layer begins, so where walls meet, the rim of one
    // doesn't cut across the face of another. A Rect has its y at the lower edge, hence the upper
    // edge in the drawing is -y - height.
    const layer = (drop: number, inset: number, fill: string) =>
      walls
        .map(({ x, y, width, height }) =>
          rect(x + inset, drop + inset - y - height, width - 2 * inset, height - 2 * inset, 8, fill),
        )
        .join('');
    return layer(7, 0, tone[colour].deep) + layer(0, 0, tone[colour].lip) + layer(0, 7, tone[colour].base);
  });

/**
 * A tone and a sign for each state. The arch has the same size in all of them, so a later state
 * covers the shut door when it is laid over it.
 */
const doorLooks = {
  shut: ['orange', rect(-15, -19, 30, 22, 8, tone.orange.hi) + disc(13, 13, 5, tone.sun.hi)],
  passed: ['leaf', line('M-13 3L-3 14L14-12', white, 8)],
  again: ['berry', line('M-12-11L12 15M12-11L-12 15', white, 8)],
} as const;

/** A small door on its threshold, which fills the gap in the wall. */
export const doorPicture = (state: keyof typeof doorLooks, upright: boolean) =>
  drawing(`oneStrokePassDoor door ${state} ${upright}`, [-50, -50, 100, 100], () => {
    const [colour, sign] = doorLooks[state];
    const { hi, base, lip } = tone[colour];
    // Starts at the lower left, goes up to where the curve begins and comes down on the right. For
    // 29 and 36 the sides end at -7 and the half circle of radius 29 tops out at -36, so the arch
    // is centred on the origin.
    const arch = (w: number, h: number) => `M${-w} ${h}V${w - h}a${w} ${w} 0 0 1 ${2 * w} 0V${h}z`;
    // The threshold alone turns with an upright wall; arch and sign stay upright to be readable.
    return [
      at(0, 0, rect(-doorWidth / 2, -14, doorWidth, 28, 6, hi), 1, upright ? 90 : 0),
      line(arch(29, 36), white, 9),
      area(arch(29, 36), lip),
      area(arch(24, 31), base),
      sign,
    ].join('');
  });

export const bombPicture = () =>
  drawing('oneStrokePassDoor bomb', [-170, -110, 340, 220], () => {
    // Sticks are 54 high but 52 apart, so each lower one covers the last 2 units of the one above.
    const stick = (y: number) =>
      rect(-160, y, 320, 54, 22, tone.berry.lip) +
      rect(-160, y, 320, 45, 22, tone.berry.base) +
      rect(-142, y + 9, 284, 8, 4, tone.berry.hi);
    // The wires come first because their lower ends at -40 must vanish behind the top stick, which
    // begins at -54. The plate comes last; its middle lies 26 below the origin, where level.ts
    // puts the countdown.
    return [
      line('M-50-40C-70-110 20-110 10-40', tone.sky.lip, 9),
      line('M60-40C60-90 110-60 130-95', tone.cocoa.lip, 9),
      [-54, -2, 50].map(stick).join(''),
      [-128, 102].map((x) => rect(x, -58, 26, 166, 8, ink)).join(''),
      rect(-108, -24, 216, 100, 24, ink),
      rect(-98, -14, 196, 80, 16, tone.paper.base),
    ].join('');
  });

export const sparkPicture = () =>
  drawing(
    'oneStrokePassDoor spark',
    [-30, -30, 60, 60],
    () => area(star(8, 30, 14), tone.orange.base) + area(star(8, 19, 9), tone.sun.hi),
  );

/**
 * The line's middle runs 5 inside the garden's edge and it is 16 wide, so it covers the white
 * border of 10 completely.
 */
export const greenLinePicture = () =>
  drawing('oneStrokePassDoor green line', around(yard), () =>
    rect(...around(yard - 5), 40, 'none', `stroke="${tone.leaf.base}" stroke-width="16"`),
  );

export const craterPicture = () =>
  drawing('oneStrokePassDoor crater', around(yard), () => {
    const random = chance(3);
    const brick = rect(-26, -13, 52, 26, 6, tone.orange.lip) + rect(-26, -13, 52, 18, 6, tone.orange.hi);
    // The brick's number serves as an angle in radians, so 18 bricks go round the crater about 2.7
    // times without meeting the same angle twice. Distance across, distance down and turn take a
    // random number each, in that order; another call in between would scatter the bricks
    // differently.
    const bricks = Array.from({ length: 18 }, (_, i) =>
      at((190 + 110 * random()) * Math.cos(i), (170 + 150 * random()) * Math.sin(i), brick, 1, 180 * random()),
    );
    return area(star(11, 330, 220), ink, faded(0.45)) + oval(0, 0, 170, 150, ink, faded(0.7)) + bricks.join('');
  });
