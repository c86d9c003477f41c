/*
 * Builds the scene of one level from plain data: the room, the board, the chips, a join point at
 * both ends of each pair, and the touch area. The game logic finds its parts by the names of the
 * child nodes, so those names are a contract between the two. A pair's place in the list is its
 * wire number and sets its colour, its sign and its id.
 */
import { tone } from '../../../art/drawing/palette';
import { clickRing, explosion } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import { component, Figure, type Node, node, pictureNode, prefab } from '../../../engine';
import { BodyBox, BodyCircle, RigidBody } from '../../../engine/physics';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { middleY, pointOf } from '../common/joining/lattice';
import { host, winEffect } from '../common/joining/pieces';
import { boardPicture, boardSize, chip, chipSize, electron, type Theme, terminal, themes, wireTones } from './art';
import { LineCircuitElectric } from './LineCircuitElectric';
import { LineCircuitGameLogic } from './LineCircuitGameLogic';
import { LineCircuitJoinPoint } from './LineCircuitJoinPoint';

export interface LineCircuitLevel {
  theme: Theme;
  /**
   * The order of the two ends matters: the first becomes a battery under startRoot, the second a
   * bulb under endRoot.
   */
  pairs: readonly (readonly [battery: Spot, bulb: Spot])[];
  chips?: readonly Spot[];
  guide?: readonly Spot[];
}

/** Electrons follow each other so closely that no other one slips through between them. */
const stream = { moveSpeed: 880, createDT: 0.06 };
const flash = prefab('flash', () =>
  node('flash', { scale: 2.2, opacity: 90 }, [component(Figure, { data: clickRing })]),
);

/**
 * On a straight wire the electrons are 880 * 0.06 = 52.8 apart. With bodies of radius 16 that
 * leaves a gap of 20.8, too narrow for another electron 32 wide.
 */
function joinPoint(spot: Spot, wire: number, look: Node[]): Node {
  const data = electron(wire);
  // The picture is a child of the body's node, so it can be flipped without touching the body.
  const electric = prefab('electric', () =>
    node('electric', {}, [
      component(LineCircuitElectric),
      component(RigidBody, { gravityScale: 0, fixedRotation: true, maySleep: false, reportsContacts: true }),
      component(BodyCircle, { radius: 16 }),
      node('look', {}, [component(Figure, { data })]),
    ]),
  );
  // Must be the base colour, because the game logic looks up the cable's look under it.
  const color = tone[wireTones[wire]].base;
  // The point has no polygon, so this size is the box in which a finger hits it. Both ends of a
  // wire get the same id.
  return node('point', { ...pointOf(spot), size: [96, 100] }, [
    component(LineCircuitJoinPoint, { id: wire + 1, color, electric, displayAnimPrefab: flash, ...stream }),
    node('look', {}, look),
  ]);
}

/**
 * Chips never move; an electron that touches one ends the game.
 */
const chipNode = (spot: Spot) =>
  pictureNode('chip', chip(), pointOf(spot), [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width: chipSize - 14, height: chipSize - 14 } }),
  ]);

export function lineCircuitLevel({ theme, pairs, chips = [], guide }: LineCircuitLevel): Node {
  const boomPrefab = prefab('boom', () => node('boom', { zIndex: 10 }, [component(Figure, { data: explosion })]));
  const battery = (wire: number) => [pictureNode('battery', terminal(wire, 'battery'))];
  // The lit picture waits, hidden, on top of the dark one until the first electron has arrived.
  const bulb = (wire: number) => [
    pictureNode('dark', terminal(wire, 'dark')),
    pictureNode('lit', terminal(wire, 'lit'), { active: false }),
  ];
  // Later children lie over earlier ones: wires over chips, electrons over wires, and the
  // terminals over both.
  return node('lineCircuit', {}, [
    component(LineCircuitGameLogic, { winDelay: 0.8, loseDelay: 0.9, lineWidth: 16, boomPrefab }),
    backdrop(themes[theme].place),
    pictureNode('board', asBoard(boardPicture(theme)), { y: middleY }),
    host(themes[theme].host),
    chips.map(chipNode),
    node('graphicsRoot'),
    node('electricRoot'),
    node('startRoot', {}, [pairs.map(([spot], wire) => joinPoint(spot, wire, battery(wire)))]),
    node('endRoot', {}, [pairs.map(([, spot], wire) => joinPoint(spot, wire, bulb(wire)))]),
    node('touch', { y: middleY, size: [boardSize[0], boardSize[1]] }),
    winEffect(),
    guide && guideHand(guide),
  ]);
}
