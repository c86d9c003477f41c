/*
 * Lays out a bead level from its storeys: a floor for each, piles of beads along it, and a gate in
 * front of each pile of two or more beads. One running position, `along`, places gates and beads
 * together, and `way` mirrors the result on every second storey. The beads are gathered in one
 * list on the side, because they hang under their own node and not under the floors. The finished
 * tree also holds the sinking top, the side walls, the exit and the role.
 */
import { stars } from '../../../../art/figures/effects';
import { ball } from '../../../../art/things/signs';
import { plank } from '../../../../art/things/wood';
import { component, Figure, type Node, type NodeProps, node, type Pieces, pictureNode, ref } from '../../../../engine';
import { BodyBox, BodyCircle, RigidBody } from '../../../../engine/physics';
import { effectPool } from '../../../../kits/screen/EffectPool';
import { beadMark, gateBar, storm } from '../art';
import { BeadTag } from '../beads/BeadTag';
import { EliminateBeadBead } from '../beads/EliminateBeadBead';
import { EliminateBeadGameLogic } from '../beads/EliminateBeadGameLogic';
import { EliminateBeadRole } from '../beads/EliminateBeadRole';
import { EliminateTrigger } from '../beads/EliminateTrigger';
import type { BeadLevel } from '../things';
import { box, land, standing, type Theme } from './parts';

const radius = 39;
/**
 * Turns a bead's digit into the kind its ball is drawn with: digit 1 gives kind 2. Only digits 0
 * to 5 have an entry.
 */
const kinds = [0, 2, 5, 3, 6, 1];
const fixed = () => component(RigidBody, { type: 'static' });
const sensor = (tag: BeadTag, ...size: Parameters<typeof box>) =>
  component(BodyBox, { tag, sensor: true, ...box(...size) });
/**
 * Zones are sensors, so they notice bodies but do not hold them up. The side walls are built this
 * way too.
 */
const zone = (name: string, props: NodeProps, tag: BeadTag, width: number, height: number) =>
  node(name, props, [fixed(), sensor(tag, width, height)]);

const bead = (id: number, x: number, y: number) =>
  node('bead', { x, y }, [
    component(EliminateBeadBead, { id }),
    component(RigidBody, { gravityScale: 4, fixedRotation: true }),
    component(BodyCircle, { tag: BeadTag.Bead, radius, friction: 2 }),
    pictureNode('mark', beadMark(), { active: false }),
    pictureNode('look', ball(kinds[id], 2 * radius)),
  ]);

/** Three walks that lead down in a zigzag, under a sinking storm. */
export function beadScene({ storeys, speed }: BeadLevel, theme: Theme): Pieces {
  // Filled as a side effect of the `map` below, so the walks must be built before this list goes
  // into the tree.
  const beads: Node[] = [];
  const walks = storeys.map((piles, storey) => {
    // Three storeys have their floor tops at 190, -125 and -440.
    const y = 190 - 315 * storey;
    const way = storey % 2 ? -1 : 1;
    const isLast = storey === storeys.length - 1;
    // Only a slope leads to the left.
    const angle = way < 0 ? 0.5 : 0;
    let along = -215;
    const gates = piles.map((columns) => {
      const hasGate = columns.join('').length > 1;
      const start = along;
      along += hasGate ? 14 : 0;
      for (const column of columns) {
        // Each column's string is read from the bottom up. Balls are 78 wide, so steps of 80
        // across and 79 up leave a small gap between them.
        for (const [i, id] of [...column].entries()) beads.push(bead(Number(id), way * (along + 40), y + 42 + 79 * i));
        along += 80;
      }
      // For a first pile of two columns, `start` is -215, the beads stand at -161 and -81, and
      // `width` is 174. The next pile then starts at -15.
      const width = along - start;
      along += 26;
      return (
        hasGate &&
        node('gate', { x: way * start, y }, [
          component(EliminateTrigger),
          component(RigidBody, { type: 'static', reportsContacts: true }),
          sensor(BeadTag.Gate, 20, 200, 0, 100),
          sensor(BeadTag.GateCounter, width - 20, 260, (way * width) / 2, 130),
          standing('bar', gateBar(), {}),
        ])
      );
    });
    // An upper floor covers -520 to 230, or the mirror image of that, and so leaves a gap at the
    // end where the walk leads down. The last one spans the full width.
    const length = isLast ? 1040 : 750;
    return [
      node('floor', { x: isLast ? 0 : -145 * way, y: y - 18, angle }, [
        fixed(),
        component(BodyBox, { tag: BeadTag.Floor, ...box(length, 36), friction: 2 }),
        !isLast && pictureNode('look', plank(length, 30), { y: 3 }),
      ]),
      isLast && land(theme.soil, y),
      gates,
    ];
  });
  return [
    component(EliminateBeadGameLogic, { top: ref('top', RigidBody), downSpeed: speed, loseDelay: 1 }),
    theme.sky(),
    node('top', { y: 520 }, [
      component(RigidBody, { type: 'kinematic' }),
      sensor(BeadTag.Deadly, 1000, 100, 0, 60),
      [1000, 500, 0].map((y) => standing('storm', storm(), { y })),
    ]),
    walks,
    [-1, 1].map((side) => zone('wall', { x: side * 365 }, BeadTag.Wall, 40, 800)),
    standing('home', theme.home, { x: 280, y: -440, scale: 0.92 }),
    zone('exit', { x: 290, y: -380 }, BeadTag.Exit, 40, 100),
    node('beadRoot', {}, beads),
    node('role', { x: -305, y: 215 }, [
      component(Figure, { data: theme.friend }),
      component(RigidBody, { gravityScale: 0, fixedRotation: true, maySleep: false, reportsContacts: true }),
      sensor(BeadTag.Body, 64, 110, 0, 75),
      sensor(BeadTag.Feet, 20, 20, 0, 4),
      component(EliminateBeadRole, {
        speed: 190,
        dropAcc: 1300,
        delayMove: 0.3,
        idleAnim: 'daiji',
        moveAnim: 'yidong',
      }),
    ]),
    effectPool(stars),
    node('touch', { size: [1000, 1334] }),
  ];
}
