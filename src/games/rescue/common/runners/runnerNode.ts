import { ink, type Tones, tone, white } from '../../../../art/drawing/palette';
import { drawing, faded, line } from '../../../../art/drawing/shapes';
import { longCat } from '../../../../art/figures/long/longCat';
import { longDog } from '../../../../art/figures/long/longDog';
import { longFrog } from '../../../../art/figures/long/longFrog';
import { longMouse } from '../../../../art/figures/long/longMouse';
import { longPanda } from '../../../../art/figures/long/longPanda';
import { longPig } from '../../../../art/figures/long/longPig';
import { longRabbit } from '../../../../art/figures/long/longRabbit';
import { longWolf } from '../../../../art/figures/long/longWolf';
import {
  component,
  Figure,
  type FigureData,
  type Node,
  node,
  type Pieces,
  PolygonCollider,
  pictureNode,
} from '../../../../engine';
import { rectCorners } from '../../../../engine/geometry';
import type { CellLayout } from '../../../../kits/grids/underFinger';
import { cellSize, cellsOf, type Runner } from './herd';

const inColour = (animal: typeof longPig, colour: Tones) => (cells: number, cell: number) =>
  animal(cells, cell).with({ colour });

/** Those that are easiest to tell apart come first. */
const kinds = [
  longPig,
  longFrog,
  longCat,
  longPanda,
  inColour(longMouse, tone.sky),
  longDog,
  inColour(longRabbit, tone.grape),
  longWolf,
];
export const kindCount = kinds.length;

/** Drawn for larger cells than they have, they come out plump. */
const plump = 116;
/** From the neck, round which a head turns, to its middle. */
const neck = 0.3 * 0.84 * plump;

const arrow = drawing('runner arrow', [-22, -16, 44, 32], () => {
  const d = 'M-14 8L0-7L14 8';
  return line(d, ink, 15, faded(0.45)) + line(d, white, 8);
});

/** Keeps a face upright, whichever way its animal goes. */
function withUprightHead(figure: FigureData, angleNow: () => number): FigureData {
  return {
    ...figure,
    motion(name) {
      const motion = figure.motion(name);
      return (
        motion && {
          ...motion,
          pose(t, part) {
            motion.pose(t, part);
            const head = part('head');
            const radians = (angleNow() * Math.PI) / 180;
            head.angle -= angleNow();
            head.x += neck * (1 - Math.cos(radians));
            head.y += neck * Math.sin(radians);
          },
        }
      );
    },
  };
}

/** A box that turns and scales with its node. It serves point tests only, so it stays out of the overlap checks. */
export function boxCollider(width: number, height: number): PolygonCollider {
  const collider = component(PolygonCollider, {
    points: rectCorners({ x: -width / 2, y: -height / 2, width, height }),
  });
  collider.enabled = false;
  return collider;
}

/** An animal on its two cells, named after its kind. It faces along its own y. */
export function runnerNode(runner: Runner, layout: CellLayout, pieces: Pieces = []): Node {
  const [a, b] = cellsOf(runner).map((cell) => layout.middleOf(cell));
  const [, , heading, kind] = runner;
  const data = withUprightHead(kinds[kind]((2.02 * cellSize) / plump, plump), () => made.angle + 90);
  const place = { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, angle: 90 * heading };
  const made: Node = node(`kind${kind}`, { ...place, size: [cellSize, 190] }, [
    boxCollider(88, 190),
    node('figure', { angle: 90 }, [component(Figure, { data })]),
    pictureNode('arrow', arrow, { y: -36 }),
    pieces,
  ]);
  return made;
}
