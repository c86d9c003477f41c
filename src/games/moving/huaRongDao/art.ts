/*
 * Sets the figures and surroundings of each look and draws the blocks and the exit. The pictures
 * are measured in cells, so they fit whatever cell size the caller passes. A block's size alone
 * decides its colour and the height of its roof; who stands in it comes from the look.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, drawing, faded, light, line, lit, rays, rect } from '../../../art/drawing/shapes';
import { crown } from '../../../art/figures/accessories/crown';
import { mix } from '../../../art/figures/build/colour';
import {
  bear,
  type CastFigure,
  cat,
  dog,
  elf,
  fox,
  frog,
  guard,
  hero,
  king,
  lion,
  monkey,
  mouse,
  ninja,
  panda,
  policeman,
  princess,
  rabbit,
  tiger,
  wizard,
} from '../../../art/figures/cast';
import type { WorldName } from '../../../art/scenery/worlds';
import type { BoardLook } from '../../../art/things/boards';
import type { Picture } from '../../../engine';
import type { Block } from './board';

interface Look {
  world: WorldName;
  board: BoardLook;
  large: CastFigure;
  wide: CastFigure;
  upright: readonly CastFigure[];
  small: readonly CastFigure[];
  /** Waits outside. */
  friend: CastFigure;
}

/**
 * The exact type is kept while each entry is checked against Look, so a new look added here joins
 * LookName by itself.
 */
export const looks = {
  animals: {
    world: 'park',
    board: 'wood',
    large: lion.with({ wears: [crown] }),
    wide: panda,
    upright: [tiger, bear],
    small: [rabbit, mouse, frog, cat, monkey, fox],
    friend: dog,
  },
  court: {
    world: 'canyon',
    board: 'table',
    large: king,
    wide: guard,
    upright: [hero, wizard, ninja, policeman],
    small: [elf],
    friend: princess,
  },
} as const satisfies Record<string, Look>;
export type LookName = keyof typeof looks;

/**
 * Lines come first, then columns: "12" is one line high and two columns wide. A block of another
 * size needs its own entry, and the compiler does not ask for it.
 */
const tones: Record<string, ToneName> = { '22': 'sun', '12': 'berry', '21': 'sky', '11': 'leaf' };

/** A little house with a tiled roof and an arched door, in which somebody stands. */
export function blockPicture({ size: { x: rows, y: columns } }: Block, cell: number): Picture {
  const name = tones[`${rows}${columns}`];
  const t = tone[name];
  // Four units stay free at each side: with cells of 100, a block of 1 by 2 is 192 wide and 92
  // high.
  const [w, h] = [columns * cell - 8, rows * cell - 8];
  const lip = 12;
  const eave = rows > 1 ? 56 : 20;
  // The name holds all that the drawing depends on, as each tone belongs to just one size.
  return drawing(`huaRongDao block ${name} ${cell}`, [0, 0, columns * cell, rows * cell], () => {
    const face = rect(4, 4, w, h - lip, 26, lit(t));
    // The arch runs on below the face, where clipping cuts off its lower round corners.
    const arch = rect(14, eave + 6, w - 20, h + 80, rows > 1 ? 70 : 40, mix(t.hi, white, 0.66));
    const shine = at(4 + w / 2, 4 + 0.55 * h, area(rays(10, w + h, 9), t.hi, faded(0.45)));
    // Four tiles to a column, each ending at y. The rows are laid from the lowest up, so only the
    // rounded ends of the lower ones show.
    const tiles = (y: number, colour: string) =>
      Array.from({ length: 4 * columns }, (_, i) =>
        rect(4 + (i * w) / (4 * columns), y - 60, w / (4 * columns), 60, 18, colour),
      ).join('');
    const floor = rect(4, h - lip - 14, w, 30, 0, t.base);
    // On a block one line high the last row ends at 0, above the face, and is clipped away.
    const roof = tiles(eave + 10, t.deep) + tiles(eave + 4, t.lip) + tiles(eave - 20, t.base);
    return [
      light(t),
      rect(4, 10, w, h, 26, ink, faded(0.22)),
      rect(4, 4, w, h, 26, t.lip),
      face,
      clipped('face', face, arch + clipped('arch', arch, shine) + floor + roof),
    ].join('');
  });
}

/** The opening in the frame, with arrows that point out. */
export function exitMat(cell: number, look: LookName): Picture {
  const [width, height] = [2 * cell, 62];
  const [floor, arrow] = look === 'court' ? ['#5B3FB0', tone.sun.base] : ['#E3B07C', white];
  return drawing(
    `exit ${look} ${cell}`,
    [0, 0, width, height],
    () => {
      // Each arrow is centred on its share of the width: with cells of 100 the first runs from 18
      // to 62, its tip at 40.
      const arrows = [0.2, 0.5, 0.8].map((share) => `M${share * width - 22} 22l22 18l22-18`).join('');
      return rect(0, 0, width, height, 10, floor) + line(arrows, arrow, 10);
    },
    0,
  );
}
