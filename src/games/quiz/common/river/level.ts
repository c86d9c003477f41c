/*
 * Builds the whole node tree of a river level from its data: scenery, rule card, boat, banks and
 * passengers, under one node that carries the game logic. `riverLevel` makes the ship and the
 * banks first, because every passenger is given both as its surroundings. A side's number indexes
 * the docks, flags, lands and banks alike; 左 is the near bank at the bottom of the board. The
 * logic comes last, since it takes its weight label out of the finished card.
 */
import { glyph } from '../../../../art/drawing/glyphs';
import { tone, white } from '../../../../art/drawing/palette';
import { key } from '../../../../art/panels/keys';
import { house } from '../../../../art/things/houses';
import {
  Button,
  Component,
  component,
  Label,
  label,
  type Node,
  type NodeProps,
  node,
  type Point,
  PolygonCollider,
  pictureNode,
  tween,
} from '../../../../engine';
import { rectCorners } from '../../../../engine/geometry';
import type { Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { doubleTapHand, guideHand } from '../../../../kits/screen/GuideHand';
import { fitBoard } from '../../../../kits/screen/playArea';
import { Outline } from '../../../../kits/shapes/outline';
import { casts } from '../country/casts';
import { groundNames, landPicture, plantPicture } from '../country/land';
import {
  alarmPicture,
  flagPicture,
  hullPicture,
  lanePicture,
  ripplePeriod,
  ripplePicture,
  riverPicture,
  seatRing,
  shores,
} from './art';
import { figureOf, lookNode } from './looks';
import { otherSpace, RCSpace, type RiverLevel, type Traveller } from './RCDef';
import { RCGroundRoot } from './RCGroundRoot';
import { RCPlayer, type Surroundings } from './RCPlayer';
import { RCShip, seatWidth, seatX } from './RCShip';
import { RiverChallengeGameLogic } from './RiverChallengeGameLogic';
import { ruleCard } from './ruleCard';

/**
 * `banks` is mapped from this list and then indexed by side, so each side has to stand at its own
 * number.
 */
const spaces = [RCSpace.左, RCSpace.右];
const docks = [
  { x: -115, y: -188 },
  { x: -75, y: -18 },
];
/** Clear of the boat and of those who stand on that bank. */
const flags = [
  { x: 335, y: -305 },
  { x: -330, y: 130 },
];
/** Where feet may stand, by side. */
const lands = [
  { x: -350, y: -640, width: 700, height: 640 + shores[0] },
  { x: -350, y: shores[1], width: 700, height: 440 - shores[1] },
];

/** The landing stage before the village, which reaches into the water. */
const planks = { from: docks[1].x - 84, to: docks[1].x + 84, low: shores[1] - 40 };
/**
 * The outline in which feet count as ashore. Before the village it bulges into the water along the
 * planks: from (-159, 128) down to 88, across to x 9 and back up to 128.
 */
function landOf(space: RCSpace, hasVillage: boolean): Point[] {
  const [from, ...corners] = rectCorners(lands[space]);
  // The near bank has no planks, nor has the far one when the boat sets out from there.
  if (space === RCSpace.左 || !hasVillage) return [from, ...corners];
  const { y } = from;
  // The detour belongs between the first corner and the second, on the edge that faces the water.
  return [
    from,
    { x: planks.from, y },
    { x: planks.from, y: planks.low },
    { x: planks.to, y: planks.low },
    { x: planks.to, y },
    ...corners,
  ];
}

/** Up to five stand in one row; the fewer there are, the larger they are drawn. */
const sizeOf = (count: number) => (count <= 4 ? 1.36 : count <= 8 ? 1.25 : 1.14);
/**
 * Where a passenger stands on a bank, worked out from its id alone, so that it has one fixed place
 * on either side.
 */
function slotSpot(id: number, count: number, space: RCSpace): Spot {
  const isNear = space === RCSpace.左;
  // One centred row. Five stand 690 / 5 = 138 apart, from -276 to 276; up to four keep the full
  // 170.
  if (count <= 5) return [(id - (count - 1) / 2) * Math.min(170, 690 / count), isNear ? -500 : 200];
  // The upper row takes the odd one: seven split into four and three.
  const upper = Math.ceil(count / 2);
  const [i, inRow] = id < upper ? [id, upper] : [id - upper, count - upper];
  const y = id < upper ? (isNear ? -440 : 318) : isNear ? -606 : 156;
  // Both rows use the spacing of the upper one. Of seven, id 5 is the middle one of the lower row,
  // so its x is 0.
  return [(i - (inRow - 1) / 2) * Math.min(170, 690 / upper), y];
}

/** Lets the ripples drift downstream. */
class Current extends Component {
  /**
   * The jump from 150 back to -150 is one whole period, so the picture looks the same before and
   * after it. The ripples are 300 wider than the river and cover it at both ends of the drift.
   */
  override start(): void {
    tween(this.node)
      .to(9, { x: ripplePeriod / 2 })
      .set({ x: -ripplePeriod / 2 })
      .forever()
      .start();
  }
}

/**
 * Assembles one passenger. Its feet are at y 0 of the node, which places it on a slot or a seat by
 * its feet.
 */
function passenger(level: RiverLevel, one: Traveller, mId: number, around: Surroundings): Node {
  const { kind, group, weight, isSupervisor } = one;
  const look = lookNode(level, one, {}, true);
  // The figure for the opposite role, prepared for those who can change; the others get undefined.
  const changeSpine = one.changes ? figureOf(level, { isSupervisor: !isSupervisor }) : undefined;
  // `lookNode` makes these two pictures for food, which shows one on land and the other in its
  // basket.
  const [groundSprite, riverSprite] = [look.child('ground'), look.child('river')];
  // Further copies of the same traveller, standing still, for `RCPlayer` to place.
  const likeness = (place: NodeProps) => lookNode(level, one, place);
  return node('player', { size: [116, 146], anchor: [0.5, 0], scale: sizeOf(level.passengers.length) }, [
    component(PolygonCollider, { points: rectCorners({ x: -42, y: 6, width: 84, height: 120 }) }),
    component(RCPlayer, {
      mId,
      kind,
      group,
      weight,
      isSupervisor,
      changeSpine,
      groundSprite,
      riverSprite,
      around,
      likeness,
    }),
    look,
    pictureNode('alarm', alarmPicture, { x: 30, y: 140, active: false }),
  ]);
}

/**
 * Wraps the ship component made earlier, rather than a new one, because the passengers hold that
 * same instance.
 */
function boat(ship: RCShip): Node {
  const { maxPlayers: seats, orignalSpace: from } = ship;
  const width = seats * seatWidth + 70;
  // The order of the children puts the passengers between the two halves of the hull, so that the
  // front hides their feet. The button names `onClickBtn` as a string; renaming the method means
  // changing it here too.
  return node('ship', docks[from], [
    component(PolygonCollider, { points: rectCorners({ x: -width / 2, y: -55, width, height: 165 }) }),
    ship,
    pictureNode('back', hullPicture(width, 'back')),
    node('playerRoot', { y: 2 }),
    pictureNode('front', hullPicture(width, 'front')),
    Array.from({ length: seats }, (_, seat) => pictureNode('seat', seatRing, { x: seatX(seat, seats), y: -20 })),
    pictureNode('btnGo', key(176, 104, 'sun'), { x: width / 2 + 104, y: 24 }, [
      component(Button, { method: 'onClickBtn' }),
      node('text', { x: 24, y: 5 }, [label('开船', 42, { color: white, cut: tone.sun.deep })]),
      pictureNode('arrow', glyph('up', 44, tone.sun.deep), { x: -48, y: 5, angle: from === RCSpace.左 ? 0 : 180 }),
    ]),
  ]);
}

export function riverLevel(level: RiverLevel, prefabId: number): Node {
  const { mode, seats, passengers, drag, from = RCSpace.左 } = level;
  // The remainder keeps the index inside the list. With five names, prefab 1 and cast 0 give index
  // 4.
  const ground = groundNames[(prefabId + level.cast + 3) % groundNames.length];
  const spot = (id: number, space: RCSpace) => slotSpot(id, passengers.length, space);
  const ship = component(RCShip, {
    leftPos: docks[0],
    rightPos: docks[1],
    orignalSpace: from,
    maxPlayers: seats,
    moveTime: 0.8,
  });
  // Passengers receive this array while its banks are still being filled; the loop below adds the
  // slots to the same nodes.
  const banks = spaces.map((space) => {
    const bank = node('bank', { zIndex: 1 }, [component(RCGroundRoot, { space })]);
    return { node: bank, land: new Outline(bank, landOf(space, from === RCSpace.左)) };
  });
  // A passenger has a slot named after its id on both banks, and stands in one of them. The other
  // stays empty as its place after a crossing.
  for (const [id, one] of passengers.entries())
    for (const space of spaces) {
      const [x, y] = spot(id, space);
      // `across` is relative to the start: with the boat beginning at 右, such a passenger stands
      // at 左.
      const isHere = space === (one.across ? otherSpace(from) : from);
      // The negative y brings lower slots in front of higher ones, so the front row covers the
      // back row.
      banks[space].node.add(
        node(`${id}`, { x, y, zIndex: -y }, [isHere && passenger(level, one, id, { ship, banks })]),
      );
    }
  const card = ruleCard(level, 556);
  const tree = (x: number, y: number) => pictureNode('tree', plantPicture(ground, 'tree'), { x, y, anchor: [0.5, 0] });
  const { chased, face } = casts[level.cast];
  // The house is a goal on the far side. The lane's anchor of 110 / 300 puts its x 0 on the dock,
  // as its drawing begins at -110.
  const village = from === RCSpace.左 && [
    pictureNode('lane', lanePicture(ground), { x: docks[1].x, y: shores[1] - 52, anchor: [110 / 300, 0] }),
    pictureNode('home', house(chased.name, face, 'berry', false, 0.9), { x: 60, y: 345, anchor: [0.5, 0] }),
  ];
  const board = node('board', { size: [702, 1224] }, [
    fitBoard({ largest: 1 }),
    pictureNode('river', riverPicture(ground), { y: (shores[0] + shores[1]) / 2 }),
    pictureNode('ripples', ripplePicture(ground), { x: -ripplePeriod / 2, y: -68 }, [component(Current)]),
    [tree(-375, 330), tree(375, 350), tree(-385, -480), tree(-110, 350), tree(-235, 375), tree(225, 360), village],
    pictureNode('goal', flagPicture, { ...flags[otherSpace(from)], anchor: [0.5, 0] }),
    card,
    boat(ship),
    banks.map((bank) => bank.node),
  ]);
  // The hand shows the first move of the solution, a sign followed by an id. That passenger has to
  // stand on the starting bank, as its spot is looked up there.
  if (level.guide) {
    const [x, y] = spot(Number(level.solution[0].slice(1)), from);
    const isDrag = level.solution[0][0] === '+';
    // A `+` leads to the boat. Otherwise the hand goes straight over to the other bank, from 左 to
    // y 128 + 130 = 258; for `!` the end isn't used.
    const end: Spot = isDrag ? [docks[from].x, docks[from].y + 50] : [x, lands[otherSpace(from)].y + 130];
    board.add(level.solution[0][0] === '!' ? doubleTapHand(x, y + 70) : guideHand([[x, y + 70], end]));
  }
  // Either kind of `drag` allows free dragging, but only 'across' lets a passenger be carried over
  // the river. Outside the weighing rule the card has no such label, and the logic then ignores
  // weight updates.
  return node('river', {}, [
    component(RiverChallengeGameLogic, {
      gameType: mode,
      shipTotalWeight: level.limit,
      shipWeightLabel: card.child('总重量标识')?.get(Label),
      canRandomDrag: drag !== undefined,
      canDragCrossRiver: drag === 'across',
      winDelay: 0.8,
      loseDelay: 1.5,
      playerMoveTime: 1.4,
    }),
    backdrop(landPicture(ground, prefabId % 3)),
    board,
  ]);
}
