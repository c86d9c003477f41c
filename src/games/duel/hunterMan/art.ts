/*
 * Draws the island of a chase and the rings on its places, and says which figures play each role.
 * landPicture takes places and links in level coordinates, turns them into drawing coordinates and
 * stacks shore, plants, ways, pools, pads and arrows. Arrows and plants are not given but searched
 * for: each candidate spot is measured against places, ways and what has already been put down, so
 * the order of that work shapes the result.
 */
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, line, oval } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import {
  alien,
  astronaut,
  type CastFigure,
  canoe,
  cat,
  cook,
  detective,
  devil,
  dog,
  dolphin,
  dragon,
  duck,
  farmer,
  fireman,
  fox,
  goblin,
  guard,
  monkey,
  mouse,
  ninja,
  pig,
  policeman,
  prince,
  raccoon,
  sailboat,
  saucer,
  sheep,
  speedboat,
  swan,
  tiger,
  turtle,
  villain,
  whale,
  wizard,
  wolf,
} from '../../../art/figures/cast';
import { type SeaName, seas } from '../../../art/scenery/seascape';
import { flowerMarkup } from '../../../art/things/nature';
import type { Picture, Point } from '../../../engine';
import { distanceToSegment, pointInPolygon, type Spot } from '../../../engine/geometry';
import type { Roles } from './roles';
import { type Island, shoreOf } from './shore';

/** Who plays, and what takes the runner away. */
export const players: Readonly<Record<Roles, readonly [hunter: CastFigure, runner: CastFigure, carrier: CastFigure]>> =
  {
    dogs: [dog, cat, canoe],
    farmers: [farmer, fox, duck],
    guards: [guard, ninja, sailboat],
    tigers: [tiger, monkey, turtle],
    astronauts: [astronaut, alien, saucer],
    sheep: [sheep, wolf, sailboat],
    detectives: [detective, raccoon, speedboat],
    cooks: [cook, pig, whale],
    princes: [prince, dragon, swan],
    police: [policeman, villain, speedboat],
    cats: [cat, mouse, duck],
    firemen: [fireman, devil, canoe],
    wizards: [wizard, goblin, dolphin],
  };

// ── Islands ──

interface Season {
  /**
   * The cliff is the shore's shape moved 18 down beneath the sand, and edge stays visible as a
   * light border because the land lies 8 lower. The colour patch is for tufts among the plants.
   */
  sand: string;
  cliff: string;
  land: string;
  edge: string;
  patch: string;
  way: string;
  wayEdge: string;
  tree: string;
  petals: string;
}

const leavesOf = '#44911b';
/**
 * Recolours the leaves by replacing their colour in the SVG text; were that colour not found
 * there, the tree would stay as it is.
 */
const autumnTree = deciduousTree.replaceAll(leavesOf, '#EE7B2D');

const seasons = {
  meadow: {
    sand: '#FFE7AE',
    cliff: '#D9A863',
    land: '#A4E07F',
    edge: '#C6F0A0',
    patch: '#B9EC94',
    way: '#FFF1CC',
    wayEdge: '#7FC765',
    tree: deciduousTree,
    petals: white,
  },
  beach: {
    sand: '#FFF3D2',
    cliff: '#E0B876',
    land: '#FFDF97',
    edge: '#FFEBB8',
    patch: '#FFE9B5',
    way: '#FFFAEA',
    wayEdge: '#E8B964',
    tree: palmTree,
    petals: '#FF97A8',
  },
  autumn: {
    sand: '#FFE2B0',
    cliff: '#C98552',
    land: '#FBC274',
    edge: '#FFDDA0',
    patch: '#FFD38C',
    way: '#FFF3D6',
    wayEdge: '#DE9442',
    tree: autumnTree,
    petals: '#FFF3D2',
  },
  snow: {
    sand: '#D3EAF8',
    cliff: '#8EBEDF',
    land: '#F1FAFF',
    edge: '#FFFFFF',
    patch: '#DFF1FB',
    way: '#C4E2F5',
    wayEdge: '#98C6E4',
    tree: evergreenTree.replaceAll(leavesOf, '#3FA08E'),
    petals: '#B7E0FA',
  },
  dusk: {
    sand: '#E3C7F5',
    cliff: '#8B68C4',
    land: '#B39CEB',
    edge: '#CDBBF8',
    patch: '#C0ACF2',
    way: '#F6EBFF',
    wayEdge: '#8C74D2',
    tree: evergreenTree.replaceAll(leavesOf, '#5B49B8'),
    petals: '#FFE16B',
  },
} as const satisfies Partial<Record<SeaName, Season>>;
export type Ground = keyof typeof seasons;

/** How far the grass ends before the water. */
const beach = 20;
/** The land's box lies round the middle of the level. */
const landSize = [760, 1000] as const;

interface LandLook extends Island {
  /** Ways that hunters go in one direction only; `links` holds all. */
  arrows: readonly (readonly [from: number, to: number])[];
}

/** An island with its ways and places. Its box covers the middle of the level. */
export function landPicture(island: LandLook, ground: Ground, name: string): Picture {
  const look: Season = seasons[ground];
  const { gleam, water } = seas[ground];
  const [width, height] = landSize;
  return drawing(`land ${name}`, [-width / 2, -height / 2, width, height], () => {
    const { places, outs, links, arrows } = island;
    // In the level y points up, in the drawing down, so points are mirrored here and in at2.
    const down = ({ x, y }: Point) => [x, -y] as const;
    const rim = curve(shoreOf(island, room).map(down), true);
    const grass = curve(shoreOf(island, room - beach).map(down), true);
    // Places are numbered from 1 but the array from 0: place 3 is places[2].
    const at2 = (p: number) => [places[p - 1][0], -places[p - 1][1]] as const;
    const ways = links.map(([a, b]) => `M${at2(a).join(' ')}L${at2(b).join(' ')}`).join('');
    const planks = links
      .filter((link) => link.some((place) => outs.includes(place)))
      .map(([a, b]) => {
        const [from, to] = [at2(a), at2(b)];
        // At an exit the plank begins at the pool's edge instead of its middle, so that it doesn't
        // cover the water.
        const ends = [outs.includes(a) ? poolEdge(from, to) : from, outs.includes(b) ? poolEdge(to, from) : to];
        return `M${ends[0].join(' ')}L${ends[1].join(' ')}`;
      })
      .join('');
    // The order is the stacking, later parts over earlier ones. Plants lie below the ways, and
    // arrows come last so that no pad or pool hides them.
    return [
      line(rim, gleam, 62, faded(0.28)),
      line(rim, gleam, 30, faded(0.45)),
      at(0, 18, area(rim, look.cliff)),
      area(rim, look.sand),
      area(grass, look.edge),
      at(0, 8, area(grass, look.land)),
      plants(island, look, name),
      line(ways, look.wayEdge, 38),
      line(ways, look.way, 28),
      ...outs.map((out) => jetty(at2(out), water[1])),
      // Ways to the water lead over its belt, or two exits side by side would seem to have none.
      line(planks, look.wayEdge, 38),
      line(planks, look.way, 28),
      ...places.map((_, i) => (outs.includes(i + 1) ? '' : pad(at2(i + 1), look))),
      ...arrowsOf(arrows, at2, places.length, outs),
    ].join('');
  });
}
/** From a place to the water. */
export const room = 98;

const pad = ([x, y]: Spot, { wayEdge, way }: Season) =>
  [oval(x, y + 5, 56, 42, wayEdge), oval(x, y, 56, 42, way), oval(x, y, 42, 30, wayEdge, faded(0.28))].join('');

/** A pool of water at the shore, in a life belt that is seen from afar: something waits on it. */
const jetty = ([x, y]: Spot, water: string) =>
  [
    oval(x, y + 7, 88, 66, ink, faded(0.2)),
    oval(x, y, 88, 66, white),
    oval(x, y, 80, 58, 'none', `stroke="${tone.berry.base}" stroke-width="16" stroke-dasharray="36.3"`),
    oval(x, y, 72, 50, water),
    oval(x, y, 72, 50, ink, faded(0.22)),
    oval(x, y + 5, 69, 44, water),
  ].join('');

/** Where a way from the pool's middle leaves the water. */
function poolEdge([x, y]: Spot, [toX, toY]: Spot): Spot {
  const [dx, dy] = [toX - x, toY - y];
  // Shortens the way so that it ends on the oval with radii 72 and 50. From (0, 0) to (144, 0),
  // hypot(2, 0) gives a share of 0.5 and the edge (72, 0). The two spots must differ, or the share
  // is infinite.
  const share = 1 / Math.hypot(dx / 72, dy / 50);
  return [x + share * dx, y + share * dy];
}

/** What whoever stands on a place covers, round the place. */
const covered = { x: 44, above: 100, below: 20 };
const coveredByCarrier = { x: 80, above: 86, below: 56 };

/** Each arrow where it is seen best, whoever stands on the places, and clear of the others. */
function arrowsOf(
  arrows: LandLook['arrows'],
  at2: (place: number) => Spot,
  places: number,
  outs: readonly number[],
): string[] {
  const drawn: Spot[] = [];
  // The room round a spot, negative inside a covered box. A spot 60 to the right of a plain place
  // has 60 - 44 = 16. Room beyond 30 counts for nothing, so among roomy spots the one nearest the
  // middle wins.
  const room = ([x, y]: Spot) =>
    Math.min(
      30,
      ...Array.from({ length: places }, (_, i) => {
        const [px, py] = at2(i + 1);
        const body = outs.includes(i + 1) ? coveredByCarrier : covered;
        return Math.max(Math.abs(x - px) - body.x, py - body.above - y, y - py - body.below);
      }),
      ...drawn.map(([ox, oy]) => Math.hypot(x - ox, y - oy) - 44),
    );
  return arrows.map(([from, to]) => {
    const [[ax, ay], [bx, by]] = [at2(from), at2(to)];
    // Tries 25 spots from 0.2 to 0.8 of the way. The penalty grows to 24 * 0.3 = 7.2 at either
    // end, so an arrow leaves the middle only where that gains more room.
    const spots = Array.from({ length: 25 }, (_, i): [Spot, number] => {
      const share = 0.2 + i / 40;
      const spot: Spot = [ax + share * (bx - ax), ay + share * (by - ay)];
      return [spot, room(spot) - 24 * Math.abs(share - 0.5)];
    });
    const [best] = spots.reduce((one, other) => (other[1] > one[1] ? other : one));
    // Later arrows keep clear of this one, so the order of the list influences where they land.
    drawn.push(best);
    return arrow(best, (Math.atan2(by - ay, bx - ax) * 180) / Math.PI);
  });
}

/** Wider than its way, so that the direction is read at a glance. */
function arrow([x, y]: Spot, angle: number): string {
  const d = 'M-26-9H-2V-24L28 0L-2 24V9H-26z';
  const { base, lip } = tone.navy;
  return at(x, y, line(d, white, 14) + line(d, lip, 5) + area(d, base), 1, angle);
}

/** Trees, rocks and flowers where nobody walks. */
function plants(island: Island, look: Season, name: string): string {
  // The seed depends on the name alone, so drawing an island again starts from the same number.
  // For the name 'a' it is 31 * 7 + 97 = 314.
  const draw = chance([...name].reduce((sum, letter) => 31 * sum + letter.charCodeAt(0), 7) % 100_000);
  const shore = shoreOf(island, room - beach);
  const spots = island.places.map(([x, y]) => ({ x, y }));
  // Distance to the nearest way or, less 34 for its pad, to the nearest place.
  const toWays = (point: Point) =>
    Math.min(
      ...island.links.map(([a, b]) => distanceToSegment(point, spots[a - 1], spots[b - 1])),
      ...spots.map(({ x, y }) => Math.hypot(point.x - x, point.y - y) - 34),
    );
  const grown: Point[] = [];
  const parts: { y: number; svg: string }[] = [];
  for (let i = 0; i < 420; i++) {
    // Position and kind are drawn before any check, so each of the 420 tries uses up three numbers
    // whether it is kept or not.
    const point = { x: Math.round(640 * draw() - 320), y: Math.round(900 * draw() - 450) };
    const kind = draw();
    // Room to ways, places and the points of the shore; apart is the room to what has grown, and
    // 200 while nothing has.
    const free = Math.min(toWays(point), ...shore.map(({ x, y }) => Math.hypot(point.x - x, point.y - y)));
    const apart = Math.min(200, ...grown.map(({ x, y }) => Math.hypot(point.x - x, point.y - y)));
    const [x, y] = [point.x, -point.y];
    if (!pointInPolygon(point, shore)) continue;
    if (free > 42 && apart > 84) {
      // Keeps trees and rocks off the ways: with 50 free the size is 1.6 * 50 = 80, and from 60 on
      // it stays at 96.
      const size = Math.min(96, 1.6 * free);
      const what = kind < 0.72 ? look.tree : rock;
      const svg = oval(x, y + 0.42 * size, 0.36 * size, 0.08 * size, ink, faded(0.16)) + placed(what, x, y, size);
      parts.push({ y, svg });
    } else if (free > 26 && apart > 62)
      parts.push({
        y: y - 500,
        svg:
          kind < 0.5
            ? at(x, y, flowerMarkup(look.petals), 0.9)
            : at(x, y, disc(0, 0, 13, look.patch) + disc(18, 5, 8, look.patch)),
      });
    else continue;
    grown.push(point);
  }
  // What stands lower is drawn later and covers what is behind it. Flowers and tufts carry y -
  // 500, so one at 100 sorts as -400, before a tree at 0.
  return parts
    .sort((a, b) => a.y - b.y)
    .map(({ svg }) => svg)
    .join('');
}

// ── Signs ──

const ringLook = (name: string, colour: string) =>
  drawing(`ring ${name}`, [-66, -50, 132, 100], () =>
    oval(0, 0, 58, 44, 'none', `stroke="${colour}" stroke-width="8"`),
  );
/** Round a hunter who can move, and round the places where the one in hand can go. */
export const readyRing = ringLook('ready', white);
/**
 * With its stroke of 8 the ring reaches 58 + 4 = 62 from the middle, inside the 66 of its box.
 */
export const targetRing = ringLook('target', tone.sun.base);
