// A quick model of the shot, for trying every direction. What it finds is played through the real rules afterwards.
import type { Spot } from '../../../../../kits/replay/solution';
import { type Box, type Bumper, frame, shot } from '../board';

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

function hitDisc([x, y]: Spot, [dx, dy]: Spot, cx: number, cy: number, radius: number): Hit | undefined {
  const along = (cx - x) * dx + (cy - y) * dy;
  const inside = radius ** 2 - ((cx - x) ** 2 + (cy - y) ** 2 - along ** 2);
  const far = along - Math.sqrt(inside);
  if (!(far > 0.01)) return undefined;
  return { far, normal: [(x + dx * far - cx) / radius, (y + dy * far - cy) / radius], isRound: true };
}

const turned = ([x, y]: Spot, radians: number): Spot =>
  radians ? [x * Math.cos(radians) - y * Math.sin(radians), x * Math.sin(radians) + y * Math.cos(radians)] : [x, y];

/** Where the shot's middle is when its rim meets the box. */
function hitBox(from: Spot, heading: Spot, [cx, cy, width, height, angle = 0]: Box): Hit | undefined {
  const radians = (angle * Math.PI) / 180;
  const start = turned([from[0] - cx, from[1] - cy], -radians);
  const way = turned(heading, -radians);
  const [[x, y], [dx, dy], w, h, r] = [start, way, width / 2, height / 2, shot.radius];
  const [sx, sy] = [dx < 0 ? -1 : 1, dy < 0 ? -1 : 1];
  const [inX, inY] = [(-sx * (w + r) - x) / dx, (-sy * (h + r) - y) / dy];
  const far = Math.max(inX, inY);
  const out = Math.min((sx * (w + r) - x) / dx, (sy * (h + r) - y) / dy);
  if (far > out || out < 0) return undefined;
  const [px, py] = [x + dx * Math.max(0, far), y + dy * Math.max(0, far)];
  const hit: Hit | undefined =
    Math.abs(px) > w && Math.abs(py) > h
      ? hitDisc(start, way, Math.sign(px) * w, Math.sign(py) * h, r)
      : far > 0.01
        ? { far, normal: inX > inY ? [-sx, 0] : [0, -sy], isRound: false }
        : undefined;
  return hit && { ...hit, normal: turned(hit.normal, radians) };
}

const range = (shot.speed - shot.tired) / shot.damping;
/** How far it gets while the shooter is protected. */
const protectedFor = 390;

export function fly(scene: Scene, degrees: number): Flight {
  let heading = turned([1, 0], (degrees * Math.PI) / 180);
  let from = scene.mouth;
  const flight: Flight = { win: false, route: '', way: [from], length: 0 };
  for (;;) {
    let next = { hit: { far: range - flight.length, normal: heading, isRound: false } as Hit, what: 'lose' };
    const meet = (hit: Hit | undefined, what: string) => {
      if (hit && hit.far < next.hit.far) next = { hit, what };
    };
    for (const [i, box] of frame.entries()) meet(hitBox(from, heading, box), 'LRTF'[i]);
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
    if (next.what === 'win' || next.what === 'lose' || flight.way.length > 14) return { ...flight, win: next.what === 'win' };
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

/** All openings, the widest first. */
export function sweep(scene: Scene, step: number): Opening[] {
  const openings: Opening[] = [];
  let open: Opening | undefined;
  for (let degrees = -90 + step / 2; degrees < 270; degrees += step) {
    const { win, route } = fly(scene, degrees);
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
