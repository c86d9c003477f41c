import {
  bear,
  type CastFigure,
  cat,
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
  rabbit,
  tiger,
  wizard,
} from '../../../art/cast';
import { crown } from '../../../art/figures/accessories/crown';
import { ink, type ToneName, tone, white } from '../../../art/palette';
import { drawing, faded, light, line, lit, rect } from '../../../art/shapes';
import type { BoardLook } from '../../../art/things/boards';
import type { WorldName } from '../../../art/worlds';
import type { Picture } from '../../../engine';
import type { Block } from './board';

interface Look {
  world: WorldName;
  board: BoardLook;
  large: CastFigure;
  wide: CastFigure;
  upright: readonly CastFigure[];
  small: readonly CastFigure[];
}

export const looks = {
  animals: {
    world: 'park',
    board: 'wood',
    large: lion.with({ wears: [crown] }),
    wide: panda,
    upright: [tiger, bear],
    small: [rabbit, mouse, frog, cat, monkey, fox],
  },
  court: {
    world: 'table',
    board: 'table',
    large: king,
    wide: guard,
    upright: [hero, wizard, ninja, policeman],
    small: [elf],
  },
} as const satisfies Record<string, Look>;
export type LookName = keyof typeof looks;

const tones: Record<string, ToneName> = { '22': 'sun', '12': 'berry', '21': 'sky', '11': 'leaf' };

/** A thick toy block with a window for whoever sits in it. */
export function blockPicture({ size: { x: rows, y: columns } }: Block, cell: number): Picture {
  const name = tones[`${rows}${columns}`];
  const t = tone[name];
  const [w, h] = [columns * cell - 8, rows * cell - 8];
  const lip = 12;
  return drawing(`passage block ${name} ${cell}`, [0, 0, columns * cell, rows * cell], () =>
    [
      light(t),
      rect(4, 10, w, h, 26, ink, faded(0.22)),
      rect(4, 4, w, h, 26, t.lip),
      rect(4, 4, w, h - lip, 26, lit(t)),
      rect(14, 14, w - 20, h - lip - 20, 18, white, faded(0.42)),
      line(`M${22} ${26}q2-9 12-11`, white, 6, faded(0.9)),
    ].join(''),
  );
}

/** The opening in the frame, with arrows that point out. */
export function exitMat(cell: number, look: LookName): Picture {
  const [width, height] = [2 * cell, 62];
  const [floor, arrow] = look === 'court' ? ['#5B3FB0', tone.sun.base] : ['#E3B07C', white];
  return drawing(
    `exit ${look} ${cell}`,
    [0, 0, width, height],
    () => {
      const arrows = [0.2, 0.5, 0.8].map((at) => `M${at * width - 22} 22l22 18l22-18`).join('');
      return rect(0, 0, width, height, 10, floor) + line(arrows, arrow, 10);
    },
    0,
  );
}
