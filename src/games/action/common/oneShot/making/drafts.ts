// Rooms drawn by lot: who stands where, how the target is sheltered, and what else is in the way.
import type { Dice } from '../../../../../kits/makers/Dice';
import type { Spot } from '../../../../../kits/replay/solution';
import { type Board, type Box, type Bumper, facing, JianCiMoveType, portalSize, room, thick } from '../board';
import type { Plan } from '../plan';
import type { Theme } from '../theme';
import { type Furniture, furniture, isRound, mirrored } from './furniture';

export type Draft = Omit<Board, 'theme' | 'idea'>;

const { side, floor, ceiling } = room;
/**
 * Left and right may come in either order, bottom and top may not, as the height is taken without
 * abs. For example, (-84, -104, 0, 196) gives a box at [-94, 98], 20 wide and 196 high.
 */
const between = (left: number, right: number, bottom: number, top: number): Box => [
  (left + right) / 2,
  (bottom + top) / 2,
  Math.abs(right - left),
  top - bottom,
];

/** Without a turn. */
export function boundsOf([x, y, width, height, angle = 0]: Box): Box {
  // The size of the upright box around a turned one. A 200 by 20 box at 45 degrees becomes about
  // 156 by 156; without an angle the size is unchanged.
  const [cos, sin] = [Math.abs(Math.cos((angle * Math.PI) / 180)), Math.abs(Math.sin((angle * Math.PI) / 180))];
  return [x, y, width * cos + height * sin, width * sin + height * cos];
}

/** Of boxes without a turn. */
export const areApart = ([x, y, width, height]: Box, [ox, oy, ow, oh]: Box, gap: number): boolean =>
  Math.abs(x - ox) >= (width + ow) / 2 + gap || Math.abs(y - oy) >= (height + oh) / 2 + gap;

/**
 * The square around the disc, so its corners count as filled too.
 */
export const discBox = ([x, y, radius]: Bumper): Box => [x, y, 2 * radius, 2 * radius];

/** A room while it is furnished. */
class Site {
  readonly walls: Box[] = [];
  readonly bumpers: Bumper[] = [];
  /**
   * Space that is spoken for, including empty room to stand in. Walls and bumpers are not looked
   * at when space is tested, so a piece pushed there without a claim does not keep others away.
   */
  private readonly taken: Box[] = [];

  /** Claims the space, if nothing else is within `gap` of it. */
  claim(box: Box, gap = 24): boolean {
    const isFree = this.isFree(box, gap);
    if (isFree) this.taken.push(boundsOf(box));
    return isFree;
  }

  isFree(box: Box, gap: number): boolean {
    const bounds = boundsOf(box);
    const [x, y, width, height] = bounds;
    // Boxes may reach 12 past the ceiling and the sides. The floor is not tested, because standing
    // on the ground claims a strip of `thick` below it.
    if (y + height / 2 > ceiling + 12 || Math.abs(x) + width / 2 > side + 12) return false;
    return this.taken.every((other) => areApart(bounds, other, gap));
  }

  /** Claims the space above a floor, and lays a ledge where that is not the ground. One near a wall is built into it. */
  stand(from: number, to: number, y: number, height: number): boolean {
    // An end closer than 60 to a side, or beyond it, is moved onto the side, which leaves no
    // narrow slit: side - 40 and side + 30 both become side.
    const [left, right] = [Math.min(from, to), Math.max(from, to)].map((x) =>
      Math.abs(x) > side - 60 ? Math.sign(x) * side : x,
    );
    // One claim covers the ledge and the headroom, and nothing is built if it fails.
    if (!this.claim(between(left, right, y - thick, y + height))) return false;
    if (y > floor) this.walls.push(between(left, right, y - thick, y));
    return true;
  }
}

/** Builds the target's shelter, and the trick that belongs to it. */
function shelter(
  dice: Dice,
  site: Site,
  { trick }: Plan,
  { goal: isGoal, isKicked }: Theme,
): Omit<Draft, 'shooter' | 'walls'> | undefined {
  // Half the inner width of the shelter.
  const half = trick === 'stretch' ? 58 : isGoal ? 104 : 84;
  // Repeated entries weigh the draw: six of nine put the target right at a side wall.
  const x =
    trick === 'stretch' ? dice.pick([-170, 0, 170]) : dice.pick([-1, -1, -1, 1, 1, 1, 0, 0.3, -0.3]) * (side - half);
  const y = dice.pick([floor, floor, -250, -160, -70, 20, 110, 190]);
  const target: Spot = [Math.round(x), y];
  const door = x ? facing(target) : dice.pick([-1, 1]);
  // The inner height. Tricks missing from the table give undefined and fall back to 180 for a goal
  // or 196 for a figure.
  const tall =
    { bomb: 330, portal: 312, stretch: 92, hammer: 290, decoy: 290 }[trick as string] ?? (isGoal ? 180 : 196);
  const [cx] = target;
  // Compares x before rounding, since the rounded cx could miss the exact value.
  const isAtWall = Math.abs(x) === side - half;
  // The outer edge of the shelter. At a wall the back has no post, so the edge there is the room's
  // side itself.
  const outer = (way: number) => cx + way * (half + (way === door || !isAtWall ? thick : 0));
  const post = (way: number, height = tall) => between(cx + way * half, cx + way * (half + thick), y, y + height);
  const roof = between(outer(-1), outer(1), y + tall, y + tall + thick);
  const back = isAtWall ? [] : [post(-door)];
  const closed = [...back, post(door), roof];
  // Claims the ground first and adds the walls only if that worked. The porch lengthens ledge and
  // claim on the door's side, and the headroom keeps space free above the roof.
  const settle = (walls: Box[], more: Partial<Draft> = {}, porch = 0, headroom = 0) => {
    if (!site.stand(outer(-door), outer(door) + door * porch, y, tall + thick + headroom)) return undefined;
    site.walls.push(...walls);
    return { target, ...more };
  };
  const defender = between(cx + door * half, cx + door * (half + 80), y, y + tall);
  const fromAbove = dice.chance(0.5);
  // Either the roof or the door post becomes the cover, and the other one stays as a wall.
  const lid = fromAbove ? { walls: [...back, post(door)], box: roof } : { walls: [...back, roof], box: post(door) };
  switch (trick) {
    case 'rub':
      if (isKicked) return settle([...back, roof], { cover: { how: 'rub', box: defender } }, 60);
      return settle(lid.walls, { cover: { how: 'rub', box: lid.box } });
    case 'drag':
      return settle([...back, roof], { cover: { how: 'drag', box: defender, by: [door * 290, 0] } }, 340);
    case 'gate': {
      if (isKicked) return settle([...back, roof], { cover: { how: 'gate', box: defender, by: [0, 230] } }, 60, 200);
      const by: Spot = fromAbove ? [door * 200, 0] : [0, tall + 10];
      // A roof that slides 200 needs free space beside it. The claim runs from 55 to 205 beyond
      // the roof's edge, and those 55 leave room for the gap of 24 that settle asks for next.
      if (fromAbove && !site.claim([roof[0] + door * (roof[2] / 2 + 130), roof[1], 150, thick], 0)) return undefined;
      return settle(lid.walls, { cover: { how: 'gate', box: lid.box, by } }, 0, fromAbove ? 70 : tall - 20);
    }
    case 'lift':
      // The lift is exactly the height of the roof's top above the target's feet, so a lifted
      // target can stand on it.
      return settle(closed, { lift: tall + thick }, 0, 190);
    case 'stretch':
      return site.claim([cx, y + 190, 290, 20], 0) ? settle(closed, { stretch: true }) : undefined;
    case 'hammer':
    case 'decoy':
      return settle([...back, post(door)], { movers: [[cx, y + tall + 10, JianCiMoveType.Down]] }, 0, 70);
    case 'ram': {
      // The ram waits 66 outside the doorway and moves back towards the target.
      const way = door > 0 ? JianCiMoveType.Left : JianCiMoveType.Right;
      return settle([...back, roof], { movers: [[cx + door * (half + 66), y + 86, way]] }, 100);
    }
    case 'bomb':
    case 'portal':
      return settle(closed);
    default:
      return settle(
        dice.pick([[], [], [roof], [post(door)], [post(door, 130)], [...back, roof], [post(door), ...back]]),
      );
  }
}

/** The arrangement on either side, if nobody stands in its place. */
function furnish(dice: Dice, site: Site, name: Furniture): boolean {
  const way = dice.pick([-1, 1]);
  const pieces = furniture[name](dice).map((piece) => (way > 0 ? piece : mirrored(piece)));
  const boxes = pieces.map((piece): Box => (isRound(piece) ? discBox(piece) : piece));
  // Tests every piece before adding one, so a failure leaves nothing behind. The pieces are not
  // tested against each other and claim nothing, which is why draft furnishes last.
  if (!boxes.every((box) => site.isFree(box, 60))) return false;
  for (const piece of pieces) {
    if (isRound(piece)) site.bumpers.push(piece);
    else site.walls.push(piece);
  }
  return true;
}

/** A room for the plan, or nothing where its furniture did not fit. */
export function draft(dice: Dice, plan: Plan, theme: Theme, name: Furniture): Draft | undefined {
  // Each try has its own site. Any failed claim ends it with undefined, and the caller has to draw
  // again.
  const site = new Site();
  const made = shelter(dice, site, plan, theme);
  if (!made) return undefined;
  const { trick } = plan;
  const shooter: Spot = [
    dice.pick(trick === 'walk' ? [-240, 240] : [-240, -240, 240, 240, -120, 120, 0]),
    dice.pick([floor, floor, floor, -220, -130, -40, 140]),
  ];
  const [x, y] = shooter;
  const ahead = facing(shooter);
  if (trick === 'walk') made.walk = ahead * 260;
  // The shelter for this trick has already set movers, so the second hammer, 300 above the
  // shooter, joins the first.
  if (trick === 'decoy') made.movers = [...made.movers!, [x, y + 300, JianCiMoveType.Down]];
  // The ledge ends under the shot, so that it can be aimed downwards too.
  const reach = x + ahead * (theme.isKicked ? 56 : 46) + (made.walk ?? 0);
  if (!site.stand(x - ahead * 70, reach, y, trick === 'decoy' ? 380 : trick === 'walk' ? 230 : 190)) return undefined;
  // Roofs the start of the walk. With x -240 and ahead 1 it spans -side to -50, while the walk
  // ends at 20, in the open.
  if (trick === 'walk') site.walls.push(between(-ahead * side, x + ahead * 190, y + 200, y + 200 + thick));
  if (trick === 'bomb') {
    made.bomb = [dice.pick([-265, 265, -100, 100, 0]), dice.pick([floor, -200, -40, 120, 280])];
    if (!site.stand(made.bomb[0] - 60, made.bomb[0] + 60, made.bomb[1], 120)) return undefined;
  }
  if (trick === 'portal') {
    // Half a portal's size in from the side, so its edge touches the wall.
    made.portal = [dice.pick([-1, 1]) * (side - portalSize / 2), dice.between(-200, 360, 40)];
    if (!site.claim([...made.portal, portalSize, portalSize], 50)) return undefined;
  }
  if (!furnish(dice, site, name)) return undefined;
  // The bumpers key is left out when there are none.
  return { ...made, shooter, walls: site.walls, ...(site.bumpers.length > 0 && { bumpers: site.bumpers }) };
}
