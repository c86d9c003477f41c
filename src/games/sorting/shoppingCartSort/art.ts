/*
 * Draws the pictures of the game: cups, the two layers of a cart, the alarm, the store wall, the
 * aisle and the counter, plus the backgrounds of the markets. Colour numbers go through
 * kindOfColor, so a cup and its cart share tones and sign. The aisle is computed from the same
 * path and shelf constants that the game's definitions export, so a change there moves the
 * painting too. Shapes are painted in list order, later ones on top.
 */
import { ink, material, night, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { kindSign, kindTones } from '../../../art/things/signs';
import { awning, bricks, place, sky } from '../../../kits/screen/layers';
import { cupPitch, cupStartPos, kindOfColor, maxRow, path } from './ShoppingCartSortDef';

const tonesOf = (color: number) => kindTones(kindOfColor[color]);

/** A drink to go. */
export function cup(color: number) {
  const t = tonesOf(color);
  // The box is left, top, width and height, so the cup reaches from -42 to 42 and from -52 to 52
  // around its middle. Lid and rim come after the body because they must cover its upper edge, and
  // the sign comes last.
  return drawing(`shoppingCartSort cup ${color}`, [-42, -52, 84, 104], () =>
    [
      line('M4-30L9-48L22-52', t.hi, 7),
      area('M-36-20H36L28 42Q27 50 19 50H-19Q-27 50-28 42z', t.lip),
      area('M-36-20H27L20 42Q19 50 12 50H-19Q-27 50-28 42z', t.base),
      line('M-26-6L-21 36', t.hi, 6),
      rect(-30, -37, 60, 14, 7, white),
      rect(-41, -28, 82, 14, 7, tone.grey.hi),
      rect(-41, -28, 82, 9, 5, white),
      at(1, 16, kindSign(kindOfColor[color], 36)),
    ].join(''),
  );
}

/**
 * With its middle at 62 and a radius of 12, a wheel ends at 74, just inside the shadow that
 * cartBack centres at 72.
 */
const wheel = (x: number) => disc(x, 62, 12, night) + disc(x, 62, 5, material.metal);

/** What lies behind the cups of a cart that rolls to the left, or that is seen from one end. */
export function cartBack(color: number, isSide: boolean) {
  const t = tonesOf(color);
  // Both arguments that change the picture are part of its name, so different pictures never share
  // one. The side view has its handle on the right and therefore rolls left; cartLook mirrors it
  // for the way to the right.
  return drawing(
    `shoppingCartSort back ${color} ${isSide}`,
    [-100, -80, 200, 160],
    () =>
      oval(0, 72, 72, 9, ink, faded(0.18)) +
      (isSide
        ? line('M92-50L78-44L58 48H-52', material.metalLip, 8) +
          line('M96-52L84-47', t.deep, 15) +
          wheel(-44) +
          wheel(44) +
          rect(-80, -30, 154, 30, 10, t.deep)
        : line('M-62-20V-62H62V-20M-42 30V58M42 30V58', material.metalLip, 8) +
          line('M-40-62H40', t.base, 15) +
          wheel(-42) +
          wheel(42) +
          rect(-72, -34, 144, 36, 10, t.deep)),
  );
}

export function cartFront(color: number, isSide: boolean) {
  const t = tonesOf(color);
  // The edges of the basket: 158 wide from the side and 148 from the end. The outline below is
  // built from these two numbers, so both views keep the same slanted shape.
  const [left, right] = isSide ? [-82, 76] : [-74, 74];
  // The slats lean inwards with the basket: the one for x = -52 runs from -50 at the top to -44.8
  // at the bottom, the one for 46 from 48 to 43.4.
  return drawing(`shoppingCartSort front ${color} ${isSide}`, [-100, -80, 200, 160], () =>
    [
      area(
        `M${left} -14H${right}L${right - 14} 36Q${right - 16} 44 ${right - 26} 44H${left + 30}Q${left + 20} 44 ${left + 18} 36z`,
        t.base,
      ),
      ...[-52, -36, 30, 46].map((x) => line(`M${x + 2} 6L${0.9 * x + 2} 32`, t.lip, 8)),
      rect(left - 4, -20, right - left + 8, 14, 7, t.hi),
      at(0, 19, kindSign(kindOfColor[color], 36)),
    ].join(''),
  );
}

/** Over a cart on the last leg. */
export const alarm = () =>
  drawing(
    'shoppingCartSort alarm',
    [-24, -24, 48, 48],
    () => disc(0, 0, 24, white) + disc(0, 0, 20, tone.berry.base) + line('M0-11V2M0 11v.1', white, 7),
  );

/** Every other tile of the aisle's floor. */
const tiles = [30 - path.LT.y, 30 - path.LB.y]
  .flatMap((y) =>
    Array.from({ length: 13 }, (_, i): [number, number] => [path.LT.x + 68 * i + 1, y - 67 + 68 * (i % 2)]),
  )
  .concat(
    Array.from({ length: 11 }, (_, i): [number, number] => [path.LT.x - 67 + 68 * (i % 2), 99 - path.LT.y + 68 * i]),
  );

/** Where the store begins. */
export const shelfEnd = 344;
/** Its wall hides the cups that wait. */
export const store = (name: ToneName) => {
  const t = tone[name];
  // The wall is 1120 wide in a box of 1100, so its rounded corners on the right fall outside and
  // only the left edge looks finished. The eleven planks start 64 apart; the last one spans 656 to
  // 706 and stays within the inner panel, which ends at 726.
  return drawing(
    `shoppingCartSort store ${name}`,
    [0, 0, 1100, 732],
    () =>
      [
        rect(0, 0, 1120, 732, 14, t.lip),
        rect(6, 6, 1120, 720, 10, t.base),
        ...Array.from({ length: 11 }, (_, i) => rect(14, 16 + 64 * i, 1100, 50, 8, t.hi, faded(0.35))),
      ].join(''),
    0,
  );
};

/** The aisle and the shelves, in the board's space with y down; they reach beyond the right edge of any screen. */
export function aisle(name: ToneName) {
  const t = tone[name];
  const { LT, LB, end } = path;
  // The path counts y upwards and the drawing downwards, so a height y is painted at 30 - y, which
  // puts the middle of the lane 30 below the path. Both ends lie at 640, beyond the box's edge at
  // 600, so no line cap shows. The stroke of 154 under the one of 136 leaves a border of 9 on each
  // side.
  const way = `M640 ${30 - LT.y}H${LT.x}V${30 - LB.y}H640`;
  // Drawn pointing right and then turned: 180 for the upper lane, 90 for the way down on the left,
  // 0 for the lower lane.
  const arrow = (x: number, y: number, angle: number) => at(x, y, line('M-10-20L10 0L-10 20', t.base, 13), 1, angle);
  const left = cupStartPos.x - 62;
  return drawing(
    `shoppingCartSort aisle ${name}`,
    [-600, -570, 1200, 1140],
    () =>
      [
        line(way, t.base, 154),
        line(way, mix(t.hi, white, 0.45), 136),
        ...tiles.map(([x, y]) => rect(x, y, 66, 66, 6, white, faded(0.55))),
        ...[-120, 40, 200].flatMap((x) => [arrow(x, 30 - LT.y, 180), arrow(x - 40, 30 - LB.y, 0)]),
        ...[-260, -60, 140, 340].map((y) => arrow(LT.x, y, 90)),
        rect(end.x, -38 - LT.y, 400, 136, 0, tone.leaf.hi, faded(0.55)),
        rect(end.x, -38 - LT.y, 12, 136, 0, tone.leaf.base),
        rect(end.x, -38 - LB.y, 400, 136, 0, tone.berry.hi, faded(0.55)),
        ...[0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
          rect(end.x, 17 * i - 38 - LB.y, 18, 17, 0, i % 2 ? white : tone.berry.base),
        ),
        at(
          end.x + 58,
          30 - LB.y,
          disc(0, 0, 32, white) + disc(0, 0, 28, tone.berry.base) + line('M-14 0H14', white, 10),
        ),
        rect(left + 4, -340, 900, 712, 24, ink, faded(0.15)),
        rect(left - 6, -362, 900, 724, 24, t.lip),
        rect(left + 8, -348, 900, 696, 14, tone.grey.deep),
        ...Array.from({ length: maxRow }, (_, row) => {
          // The top of the shelf board under a row of cups centred at cupStartPos.y + row *
          // cupPitch.y. A cup's body ends 50 below its middle, so a board at 49 lets it stand
          // without a gap. Row 0 is the lowest shelf, since a higher row gives a smaller y here.
          const y = 49 - cupStartPos.y - row * cupPitch.y;
          return rect(left + 8, y - 44, 900, 44, 0, white, faded(0.08)) + rect(left + 2, y, 900, 11, 4, t.hi);
        }),
      ].join(''),
    0,
  );
}

/**
 * The foot of the till spans -26 to -12 and so dips 2 into the counter top, which begins at -14;
 * no gap shows between them.
 */
export const counter = () =>
  drawing(
    'shoppingCartSort counter',
    [-110, -40, 220, 80],
    () =>
      rect(-100, -6, 200, 46, 8, material.woodGrain) +
      rect(-110, -14, 220, 16, 8, material.woodHi) +
      rect(48, -58, 52, 34, 7, night) +
      rect(54, -52, 40, 20, 4, tone.leaf.hi) +
      rect(68, -26, 12, 14, 0, material.metalLip),
    24,
  );

/**
 * The awning takes the shelf's tone unless another is given. The place is named after the shelf
 * tone alone, so each market needs a tone of its own.
 */
const market = (shelf: ToneName, top: string, low: string, roof = shelf) => ({
  shelf,
  floor: place(`market ${shelf}`, sky(top, low), bricks(0.35, 120, 120), awning(roof)),
});
/**
 * The first market also serves as the backdrop of the root, behind whichever stage is loaded.
 */
export const markets = [
  market('cocoa', '#FFE9B8', '#FFD9A0', 'berry'),
  market('teal', '#D3F5EC', '#B2E8DC'),
  market('grape', '#EBDFFF', '#D9C6FA'),
];
