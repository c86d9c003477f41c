/*
 * Builds the node tree of a pouring level from a PourLevel. Each of the two exported builders
 * works out places, scenery, guests and cups, and both end in pourLevel, which joins them with the
 * game logic, the CupMgr, the input and, if wanted, the guide. Sources go in before targets,
 * because the moves of a solution count the cups in that order. Guests, wishes and targets are
 * matched by their index in `wants`.
 */
import { tone, white } from '../../../../art/drawing/palette';
import { mergeFlash } from '../../../../art/figures/effects';
import { bubble } from '../../../../art/panels/panels';
import { shelf } from '../../../../art/things/wood';
import { component, Figure, label, type Node, node, type Pieces, pictureNode } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { clickInput } from '../../../../kits/input/clickInput';
import { CupMgr } from '../../../../kits/pouring/CupMgr';
import { CupNodeLogic } from '../../../../kits/pouring/CupNodeLogic';
import { type CupPlace, coaster, cupBuild, cupNode, cupSize } from '../../../../kits/pouring/cupNode';
import { toSlots } from '../../../../kits/pouring/cups';
import { pourGuide } from '../../../../kits/pouring/PourGuide';
import { pourTaps } from '../../../../kits/pouring/pourTaps';
import type { Solution } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import type { Stack } from '../../../../kits/stackSort/model';
import { audienceOf, guestNode } from '../../common/scenery/Audience';
import { readStacks } from '../../common/stacks/board';
import type { Bar } from '../looks/bars';
import { yards } from '../looks/yards';
import { bucketIron, cross, garnish, troughFrame, wish } from './art';
import { liquids, type PourLevel } from './board';
import { PourWaterGameLogic } from './PourWaterGameLogic';
import { Sip } from './Sip';
import { WrongDrink } from './WrongDrink';

type Shape = NonNullable<CupPlace['shape']>;

/**
 * A place is given by the cup's centre, so half its height is added to `feet`, the line it stands
 * on. The coasters below subtract the same half again to find that line.
 */
const standing = (x: number, feet: number, shape: Shape, size: number, reach: number): CupPlace => ({
  x,
  y: feet + cupSize(shape, size).height / 2,
  shape,
  size,
  reach,
});

/**
 * Liquids count from 1, whereas the cup takes colour ids: liquid 1 becomes liquids[0], which is 9.
 */
const cup = (content: Stack, place: CupPlace, more: Partial<CupNodeLogic> & { over?: Pieces } = {}): Node =>
  cupNode('cup', toSlots(content.map((liquid) => liquids[liquid - 1])), place, CupNodeLogic, {
    qpSpineName: '',
    ...more,
  });

/** A cup that wants one liquid, and says so. */
function target(liquid: number, place: CupPlace, more: Parameters<typeof cup>[2]): Node {
  // Starts empty. The cross needs the cup's own logic to ask whether it went wrong, so it can be
  // added only after the cup is made.
  const made = cup([], place, { isOnlyGetWater: true, desColorId: liquids[liquid - 1], ...more });
  made.add(pictureNode('cross', cross, {}, [component(WrongDrink, { cup: made.get(CupNodeLogic)! })]));
  return made;
}

/**
 * The guide gets the very CupMgr that holds these cups, so that the solution's numbers refer to
 * them.
 */
function pourLevel({ solution }: PourLevel, behind: Pieces, cups: Node[], isGuided: boolean): Node {
  const cupMgr = component(CupMgr);
  return node('pouring', {}, [
    component(PourWaterGameLogic, { succDelta: 1.6 }),
    behind,
    node('cups', {}, [cupMgr, cups]),
    node('tipLabel', { y: 460, zIndex: 30, active: false }, [label('', 44, { color: white, cut: tone.berry.deep })]),
    clickInput(),
    isGuided && pourGuide(cupMgr, solution),
  ]);
}

/** The first half in the upper row. */
const inTwoRows = <T>(count: number, place: (row: number, column: number, inRow: number) => T): T[] => {
  // An odd one goes to the upper row: 5 gives 3 above and 2 below.
  const upper = Math.ceil(count / 2);
  return Array.from({ length: count }, (_, i) => (i < upper ? place(0, i, upper) : place(1, i - upper, count - upper)));
};

/** Bottles on the right of two shelves; on the left the guests with their glasses. */
export function juiceLevel(level: PourLevel, { place, guests: cast, vessel, marks }: Bar, isGuided: boolean): Node {
  const shelves = [20, -440];
  const bottles = inTwoRows(level.cups.length, (row, column, inRow) => {
    // Three or more in a row stand closer and are smaller. Three are centred at 32, 160 and 288,
    // two at 75 and 245.
    const reach = inRow > 2 ? 128 : 170;
    return standing(160 + (column - (inRow - 1) / 2) * reach, shelves[row], 'bottle', inRow > 2 ? 1.08 : 1.2, reach);
  });
  // A lone guest is drawn larger on the upper shelf, with the glass on the lower one. Otherwise
  // each guest shares a shelf with their glass, so there is room for two wants at most.
  const isAlone = level.wants.length === 1;
  const targets = level.wants.map((_, i) =>
    standing(isAlone ? -200 : -128, shelves[isAlone ? 1 : i], vessel, isAlone ? 1.55 : 1.15, 150),
  );
  const [guestX, scale] = isAlone ? [-210, 1.9] : [-276, 1.45];
  const guests = level.wants.map((_, i) => guestNode(cast[i], guestX, shelves[i], scale));
  const wishes = level.wants.map((liquid, i) =>
    pictureNode('bubble', bubble(140, 124, 62), { x: guestX + 8, y: shelves[i] + 140 * scale + 84 }, [
      pictureNode('wish', wish(liquid, marks), { y: 14, scale: 0.95 }),
    ]),
  );
  // The garnish starts inactive and carries the Sip, which is given the guest and the bubble of
  // the same index, so that the right one drinks and stops wishing.
  const glass = (liquid: number, i: number) => {
    const made = target(liquid, targets[i], {
      over: [pictureNode('wish', wish(liquid, marks), { scale: 0.95 })],
    });
    // Half the height above the cup's centre is its rim, which is where the garnish has its
    // origin.
    const mouth = { y: cupSize(targets[i].shape, cupBuild).height / 2, scale: cupBuild };
    made.add(
      pictureNode('change', garnish(liquid, marks), { ...mouth, active: false }, [
        component(Sip, { guest: guests[i].get(Figure)!, wish: wishes[i] }),
      ]),
    );
    made.add(node('spine', mouth, [component(Figure, { data: mergeFlash })]));
    return made;
  };
  const behind = [
    backdrop(place),
    shelves.map((y) => pictureNode('shelf', shelf(1100), { y: y - 21 })),
    [...bottles, ...targets].map(({ x, y, shape, size }) =>
      pictureNode('coaster', coaster(112), { x, y: y - cupSize(shape, size).height / 2 - 5, scale: size }),
    ),
    wishes,
    audienceOf(guests),
  ];
  const sources = readStacks(level.cups).map((content, i) => cup(content, bottles[i]));
  return pourLevel(level, behind, [...sources, ...level.wants.map(glass)], isGuided);
}

/** Animals behind their troughs above, buckets below. On its next turn each yard sends others. */
export function troughLevel(level: PourLevel, turn: number, isGuided: boolean): Node {
  // A full round of the yards shifts the animals by two. With three yards, say, turn 4 shows the
  // second yard again and begins with its third animal; the index wraps when the animals run out.
  const { place, animals } = yards[turn % yards.length]();
  const first = 2 * Math.floor(turn / yards.length);
  const { wants, cups } = level;
  // Troughs share a width of 700 and shrink when they get crowded. Two stand 330 apart at size
  // 1.05, three about 233 apart at size 0.87.
  const pitch = Math.min(330, 700 / wants.length);
  const size = Math.min(1.05, pitch / 268);
  const feet = 40;
  const troughs = wants.map((_, i) => standing((i - (wants.length - 1) / 2) * pitch, feet, 'tank', size, pitch));
  const guests = troughs.map(({ x }, i) =>
    guestNode(animals[(first + i) % animals.length], x, feet + 150 * size, 2 * size),
  );
  // `y` is where the bucket stands, and `most` caps its size. Three in a row get a reach of 220
  // and size 1.4; five get 140 and about 0.9.
  const bucket = (column: number, inRow: number, y: number, most: number) => {
    const reach = Math.min(220, 700 / inRow);
    return standing((column - (inRow - 1) / 2) * reach, y, 'cup', Math.min(most, reach / 156), reach);
  };
  // Up to three buckets fit in one row. From four on there are two rows, the upper one at -236.
  const buckets =
    cups.length < 4
      ? cups.map((_, i) => bucket(i, cups.length, -380, 1.4))
      : inTwoRows(cups.length, (row, column, inRow) => bucket(column, inRow, row ? -490 : -236, 1.12));
  const behind = [
    backdrop(place),
    buckets.map(({ x, y, size: own }) =>
      pictureNode('coaster', coaster(120), { x, y: y - cupSize('cup', own).height / 2 - 5, scale: own }),
    ),
    audienceOf(guests),
  ];
  const sources = readStacks(cups).map((content, i) =>
    cup(content, buckets[i], { over: [pictureNode('iron', bucketIron, { scale: cupBuild })] }),
  );
  // The trough's logic gets the figure of the animal behind it; guests were made from the troughs,
  // so the indexes agree.
  const targets = wants.map((liquid, i) =>
    target(liquid, troughs[i], {
      isAnimalDrink: true,
      animalSpine: guests[i].get(Figure),
      over: [pictureNode('frame', troughFrame, { scale: cupBuild }), pictureNode('wish', wish(liquid), { scale: 1.5 })],
    }),
  );
  return pourLevel(level, behind, [...sources, ...targets], isGuided);
}

/**
 * Looks the cups up when it is called, so a level with a CupMgr must be loaded by then.
 */
export const pourWords = (move: string): Solution => pourTaps(move, LevelRoot.inst.levelNode!.first(CupMgr)!.node);
