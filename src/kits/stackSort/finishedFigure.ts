/*
 * Builds the figure of a finished stack: a holder with its items, a tick and hidden stars, plus
 * two motions and one skin for each kind of item. The pieces, the motions and the skins share the
 * part names `item0`, `item1` and so on, so these must stay in step. The motion names are the ones
 * `FoodQueueGameLogic3New` plays, first the cheer and then the sway in a loop.
 */
import { assemble, type Piece } from '../../art/figures/build/parts';
import { star } from '../../art/figures/marks';
import { along, arc, wave } from '../../art/figures/moves';
import type { FigureData, Motion, Picture } from '../../engine';
import { type Filled, tick, tickHeight } from './finishedPicture';

const stars = 8;

/** A full stack that can cheer and sway. Each of its skins is one kind of item. */
export function finishedFigure(
  { picture: holder, foot, pitch, count }: Filled,
  items: Readonly<Record<string, Picture>>,
): FigureData {
  const places = Array.from({ length: count }, (_, i) => i);
  // Sizes and places come from the first picture alone, so `items` must not be empty, and other
  // skins are laid out by its measures.
  const [first] = Object.values(items);
  const height = pitch * count;
  const pieces: Piece[] = [
    { name: 'holder', picture: holder, left: -holder.width / 2, bottom: -foot, at: [0, -foot] },
    ...places.map((i): Piece => {
      // The middle of the item: at a pitch of 40 the lowest stands at 20, the next at 60.
      const y = pitch * (i + 0.5);
      return {
        name: `item${i}`,
        picture: first,
        left: -first.width / 2,
        bottom: y - first.height / 2,
        at: [0, y],
        parent: 'holder',
      };
    }),
    {
      name: 'tick',
      picture: tick,
      left: -tick.width / 2,
      bottom: tickHeight(foot) - tick.height / 2,
      at: [0, tickHeight(foot)],
      parent: 'holder',
    },
    ...Array.from(
      { length: stars },
      (_, i): Piece => ({
        name: `star${i}`,
        picture: star,
        left: -star.width / 2,
        bottom: height / 2 - star.height / 2,
        at: [0, height / 2],
        hidden: true,
      }),
    ),
  ];
  const cheer: Motion = {
    seconds: 0.8,
    pose(t, part) {
      part('holder').y += 26 * arc(t, 0, 0.55);
      part('tick').scaleX = part('tick').scaleY = along(t, 0.45, 0, 0.65, 1.3, 0.8, 1);
      for (const i of places) {
        // Higher items swell later. Of 9, the top one starts at about 0.36 and ends at about 0.71,
        // within the cheer.
        const late = (0.4 * i) / count;
        const grown = 1 + 0.22 * arc(t, late, late + 0.35);
        part(`item${i}`).scaleX = grown;
        part(`item${i}`).scaleY = grown;
      }
      for (let i = 0; i < stars; i++) {
        const pose = part(`star${i}`);
        const side = i % 2 ? 1 : -1;
        const out = 1 - (1 - t) ** 3;
        // Odd stars fly right and even ones left, ending 62 to 89 units out, so they don't form a
        // straight column.
        pose.x = side * (36 + (26 + 9 * ((i * 5) % 4)) * out);
        pose.y = height * ((i + 0.5) / stars - 0.5) + 50 * out - 40 * t * t;
        pose.scaleX = pose.scaleY = 1.7 * arc(t, -0.2, 1);
        // Full until t = 0.75, then down to 0 at the end.
        pose.opacity = Math.min(1, 4 - 4 * t);
        pose.angle = 160 * side * t;
      }
    },
  };
  const sway: Motion = {
    seconds: 2,
    pose(t, part) {
      part('holder').angle = 1.6 * wave(t);
      for (const i of places) {
        // The shift grows with height, so the lean runs through the stack instead of tilting all
        // items at once.
        part(`item${i}`).angle = 5 * wave(t, (0.5 * i) / count);
        part(`item${i}`).scaleY = 1 + 0.03 * wave(2 * t, i / count);
      }
    },
  };
  const motions: Record<string, Motion> = { shengli: cheer, shengli2: sway };
  return {
    name: `finished ${holder.name}`,
    width: first.width,
    height,
    parts: assemble(pieces),
    names: Object.keys(motions),
    motion: (motion) => motions[motion],
    skins: Object.fromEntries(
      Object.entries(items).map(([skin, picture]) => [
        skin,
        Object.fromEntries(places.map((i) => [`item${i}`, picture])),
      ]),
    ),
  };
}
