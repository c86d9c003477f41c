import { type Node, node, type Picture, type Point, type Prefab, pictureNode } from '../../../../engine';
import { plate, prize } from './art';

/** What a counting duel is played on. */
export interface Scene {
  /** From the hindmost to the foremost. */
  nodes: readonly Node[];
  /** Where the units are marked, in the order of play. */
  places: readonly Node[];
  markSize: number;
  /** Its children are the units, the first to be played last; or it holds the picture that shows them. */
  pile?: Node;
  /** Where the hands reach. */
  reach: Point;
  /** What stays where a unit was torn out. */
  scar?: Prefab;
  onPlayed?: (played: number) => void;
}

const room = { width: 610, height: 540, y: -58 };

/** Rows of `across`; the short one is the first, so that the last unit lies in the lower right corner. */
function inRows(amount: number, across: number): { spots: Point[]; size: number } {
  const rows = Math.ceil(amount / across);
  const gap = rows * across - amount;
  const [wide, high] = [Math.min(190, room.width / across), Math.min(175, room.height / rows)];
  const spots = Array.from({ length: amount }, (_, i) => ({
    x: (((i + gap) % across) - (across - 1) / 2) * wide,
    y: ((rows - 1) / 2 - Math.floor((i + gap) / across)) * high,
  }));
  return { spots, size: Math.round(0.9 * Math.min(wide, high)) };
}

/** A coil that ends in the middle: no rows to count by. */
function inCoil(amount: number): { spots: Point[]; size: number } {
  const coil = [{ x: 0, y: 0 }];
  for (let angle = 0; coil.length < amount; ) {
    const radius = 1.04 + (1.1 * angle) / (2 * Math.PI);
    coil.unshift({ x: radius * Math.cos(angle), y: radius * Math.sin(angle) });
    angle += 1.02 / radius;
  }
  const span = (values: number[]) => [Math.min(...values), Math.max(...values)];
  const [[left, right], [low, high]] = [span(coil.map(({ x }) => x)), span(coil.map(({ y }) => y))];
  const step = Math.min(room.width / (right - left + 1), (room.height + 20) / (high - low + 1));
  const spots = coil.map(({ x, y }) => ({ x: (x - (left + right) / 2) * step, y: (y - (low + high) / 2) * step }));
  return { spots, size: Math.round(0.94 * step) };
}

/** Things on plates, of which the last is a crown. `across` 0 lays them in a coil. */
export function tableScene(amount: number, across: number, ground: Picture, thing: (size: number) => Picture): Scene {
  const { spots, size } = across ? inRows(amount, across) : inCoil(amount);
  const places = spots.map((spot) => pictureNode('plate', plate(size), spot));
  const units = spots.map((spot, i) =>
    pictureNode('unit', i === amount - 1 ? prize(Math.round(0.92 * size)) : thing(Math.round(0.8 * size)), spot),
  );
  const pile = node('pile', { y: room.y, zIndex: 19 }, units.reverse());
  return {
    nodes: [pictureNode('table', ground, { y: room.y }, places), pile],
    places,
    markSize: Math.round(0.36 * size),
    pile,
    reach: { x: 0, y: room.y + 60 },
  };
}
