// A quick model of the shot, for trying every direction. What it finds is played through the real rules afterwards.
import type { Spot } from '../../../../../kits/replay/solution';
import { type Box, type Bumper, frame, room, shot } from '../board';

/** What the shot may meet. */
export interface Scene {
  mouth: Spot;
  walls: readonly Box[];
  bumpers: readonly Bumper[];
  shooter: Box;
  wins: readonly Box[];
  loses: readonly Box[];
}

export interface Flight {
  win: boolean;
  /** A letter for each bounce; "x" is a corner or a bumper, from which nobody can tell the way. */
  route: string;
  way: Spot[];
  length: number;
}

interface Hit {
  far: number;
  normal: Spot;
  isRound: boolean;
}

function hitDisc(from: Spot, heading: Spot, cx: number, cy: number, radius: number): Hit | undefined {
  const [x, y, dx, dy] = [from[0], from[1], heading[0], heading[1]];
  const along = (cx - x) * dx + (cy - y) * dy;
  const inside = radius ** 2 - ((cx - x) ** 2 + (cy - y) ** 2 - along ** 2);
  const far = along - Math.sqrt(inside);
  if (!(far > 0.01)) return undefined;
  return { far, normal: [(x + dx * far - cx) / radius, (y + dy * far - cy) / radius], isRound: true };
}

/** Where the shot's middle is when its rim meets the box. Called millions of times, so it makes nothing before a hit. */
function hitBox(from: Spot, heading: Spot, box: Box): Hit | undefined {
  const radians = ((box[4] ?? 0) * Math.PI) / 180;
  const cos = radians ? Math.cos(radians) : 1;
  const sin = radians ? Math.sin(radians) : 0;
  const x = (from[0] - box[0]) * cos + (from[1] - box[1]) * sin;
  const y = (from[1] - box[1]) * cos - (from[0] - box[0]) * sin;
  const dx = heading[0] * cos + heading[1] * sin;
  const dy = heading[1] * cos - heading[0] * sin;
  const w = box[2] / 2;
  const h = box[3] / 2;
  const sideX = (dx < 0 ? -1 : 1) * (w + shot.radius);
  const sideY = (dy < 0 ? -1 : 1) * (h + shot.radius);
  const inX = (-sideX - x) / dx;
  const far = Math.max(inX, (-sideY - y) / dy);
  const out = Math.min((sideX - x) / dx, (sideY - y) / dy);
  if (far > out || out < 0) return undefined;
  const px = x + dx * Math.max(0, far);
  const py = y + dy * Math.max(0, far);
  if (Math.abs(px) > w && Math.abs(py) > h) {
    const [cornerX, cornerY] = [Math.sign(px) * w, Math.sign(py) * h];
    return hitDisc(
      from,
      heading,
      box[0] + cornerX * cos - cornerY * sin,
      box[1] + cornerX * sin + cornerY * cos,
      shot.radius,
    );
  }
  return far > 0.01 ? { far, normal: far === inX ? [cos, sin] : [-sin, cos], isRound: false } : undefined;
}

const range = (shot.speed - shot.tired) / shot.damping;
/** How far it gets while the shooter is protected. */
const protectedFor = 390;

export function fly(scene: Scene, degrees: number, bounces = 12): Flight {
  let heading: Spot = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  let from = scene.mouth;
  const flight: Flight = { win: false, route: '', way: [from], length: 0 };
  for (;;) {
    let next = {
      hit: { far: range - flight.length, normal: heading, isRound: false } as Hit,
      what: 'lose',
    };
    const meet = (hit: Hit | undefined, what: string) => {
      if (hit && hit.far < next.hit.far) next = { hit, what };
    };
    for (let i = 0; i < 4; i++) meet(hitBox(from, heading, frame[i]), 'LRTF'[i]);
    for (const box of scene.walls) meet(hitBox(from, heading, box), box[4] ? 'S' : 'B');
    for (const [x, y, radius] of scene.bumpers) meet(hitDisc(from, heading, x, y, radius + shot.radius), 'x');
    for (const box of scene.wins) meet(hitBox(from, heading, box), 'win');
    for (const box of scene.loses) meet(hitBox(from, heading, box), 'lose');
    const own = hitBox(from, heading, scene.shooter);
    if (own && flight.length + own.far > protectedFor - 40) meet(own, 'lose');
    const { far, normal, isRound } = next.hit;
    from = [from[0] + heading[0] * far, from[1] + heading[1] * far];
    flight.way.push(from);
    flight.length += far;
    if (next.what === 'win' || next.what === 'lose' || flight.route.length === bounces) {
      flight.win = next.what === 'win';
      return flight;
    }
    flight.route += isRound ? 'x' : next.what;
    const into = 2 * (heading[0] * normal[0] + heading[1] * normal[1]);
    heading = [heading[0] - into * normal[0], heading[1] - into * normal[1]];
  }
}

/** Neighbouring directions that win by the same route. */
export interface Opening {
  route: string;
  middle: number;
  width: number;
}

/** All openings with at most so many bounces, the widest first. */
export function sweep(scene: Scene, step: number, bounces?: number): Opening[] {
  const openings: Opening[] = [];
  let open: Opening | undefined;
  for (let degrees = -90 + step / 2; degrees < 270; degrees += step) {
    const { win, route } = fly(scene, degrees, bounces);
    if (!win) open = undefined;
    else if (open?.route === route) {
      open.width += step;
      open.middle += step / 2;
    } else {
      open = { route, middle: degrees, width: step };
      openings.push(open);
    }
  }
  return openings.sort((a, b) => b.width - a.width);
}

/** How far a finger that aims gets before the board ends. */
export function aimLength([x, y]: Spot, degrees: number): number {
  const [dx, dy] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return Math.min((Math.sign(dx) * 345 - x) / dx, ((dy > 0 ? 470 : -490) - y) / dy);
}

/** Whether the opening is as wide as a thumb where the thumb can get. */
export const isHandy = ({ mouth }: Scene, { middle, width }: Opening): boolean =>
  (aimLength(mouth, middle) * width * Math.PI) / 180 >= 30;

/** The share of all directions that win. */
export function luckOf(scene: Scene): number {
  let wins = 0;
  for (let degrees = 0; degrees < 360; degrees++) if (fly(scene, degrees).win) wins++;
  return wins / 360;
}

const directionTo = ([x, y]: Spot, [toX, toY]: Spot): number => (Math.atan2(toY - y, toX - x) * 180) / Math.PI;

/** How many of the shots that everybody tries first win: straight, and off one side of the frame as off a mirror. */
export function hastyWins(scene: Scene, mirrors: boolean): number {
  const [right, top, bottom] = [room.side - shot.radius, room.ceiling - shot.radius, room.floor + shot.radius];
  const aims = scene.wins.flatMap(([x, y, , height]): Spot[] => {
    const straight: Spot[] = [0, 0.3, -0.3].map((up) => [x, y + up * height]);
    if (!mirrors) return straight;
    return [...straight, [2 * right - x, y], [-2 * right - x, y], [x, 2 * top - y], [x, 2 * bottom - y]];
  });
  return aims.filter((aim) => fly(scene, directionTo(scene.mouth, aim)).win).length;
}
