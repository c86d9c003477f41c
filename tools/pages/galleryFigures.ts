/*
 * Puts moving figures on the stage in rows of seven, with a title below each. Both kinds of page
 * build their nodes with `stand` and hand them to `show`, which attaches the view, lays out the
 * wall and lets the wheel scroll it. One page has the whole cast, a single motion for each; the
 * others have one figure in each of the listed motions.
 */
import * as cast from '../../src/art/figures/cast';
import { everyone } from '../../src/art/figures/everyone';
import { motionNames } from '../../src/art/figures/motions';
import { component, Figure, type FigureData, label, Mask, type Node, node, type Pieces, stage } from '../../src/engine';
import { attachView } from '../../src/view/view';

const columns = 7;
const cell = 190;

/**
 * Shrinks a figure to 62% of the cell's height and 90% of its width, but never enlarges it: one
 * 380 high and 171 wide gets min(1, 0.31, 1) = 0.31.
 */
function stand(data: FigureData, title: string, play: string): Node {
  const scale = Math.min(1, (0.62 * cell) / data.height, (0.9 * cell) / data.width);
  const figure = node('figure', { scale }, [component(Figure, { data, auto: play })]);
  // What hangs on a long rope would reach over the others.
  const isLong = data.parts.some(({ picture }) => picture.height > 2 * data.height);
  const frame: Pieces = isLong ? [component(Mask), figure] : [figure];
  return node(title, {}, [
    node('frame', { size: [cell, 0.75 * cell], anchor: [0.5, 0] }, frame),
    node('title', { y: -24 }, [label(title, 20, { color: '#33265E' })]),
  ]);
}

/** A wall of figures; the wheel moves it. */
async function show(main: HTMLElement, figures: readonly Node[]): Promise<void> {
  main.className = 'stage';
  await attachView(main);
  const wall = node('wall', { x: stage.left });
  const size = stage.width / columns / cell;
  wall.scaleX = wall.scaleY = size;
  for (const [i, figure] of figures.entries()) {
    figure.x = cell * ((i % columns) + 0.5);
    // In the first row the origin is at -152 and the frame reaches up to -9.5, which leaves the
    // title at -176 inside the cell of 190.
    figure.y = -cell * (Math.floor(i / columns) + 0.8);
    wall.add(figure);
  }
  stage.root.add(wall);
  const room = Math.max(0, cell * size * Math.ceil(figures.length / columns) - stage.height);
  const move = (by: number) => {
    wall.y = stage.top + Math.min(room, Math.max(0, wall.y - stage.top + by));
  };
  move(stage.top);
  // Whatever offset is left lies between 0 and `room`; less `room` it is clamped to 0, so the page
  // opens at its first row.
  move(-room);
  addEventListener('wheel', ({ deltaY }) => move(deltaY));
}

export const figuresPage = (main: HTMLElement): Promise<void> =>
  show(
    main,
    Object.entries(everyone).map(([name, data]) => stand(data, name, data.names[0] ?? 'daiji')),
  );

const players = { toy: cast.cat, half: cast.doctor, 'whole animal': cast.elephant } as const;

/** Every motion on one figure of each build. */
export const motionPages = Object.fromEntries(
  Object.entries(players).map(([name, data]) => [
    name,
    (main: HTMLElement) =>
      show(
        main,
        motionNames.map((motion) => stand(data, motion, motion)),
      ),
  ]),
);
