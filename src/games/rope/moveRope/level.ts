import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { scuffle, stars } from '../../../art/figures/effects';
import type { Ground } from '../../../art/scenery/seasons';
import {
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
} from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { cellSpot, cornerSpot, type Ends, outlineOf, type Plan, stakesOf } from '../common/stakes/plan';
import { ropeNode } from '../common/stakes/StakeRope';
import { landscape, stakeHeads, stakeNode, yardNode } from '../common/stakes/yard';
import { armedFigure, badge, foes, friends, heroFigure, props } from './art';
import { MoveRopeGameLogic } from './MoveRopeGameLogic';
import { CalType, RoleType } from './MREvent';
import { MRRoleObjLogic } from './MRRoleObjLogic';
import { MRRopeLogic } from './MRRopeLogic';

export type Role = readonly [cell: number, kind: RoleType, operation: CalType, number: number];

export interface MoveRopeLevel extends Plan {
  ground: Ground;
  ropes: readonly Ends[];
  /** The hero comes last. */
  roles: readonly Role[];
  guide?: readonly Spot[];
}

/**
 * A finger may go this far past the farthest stake in a rope's line, so that it may lie anywhere on it. A rope over two
 * cells reaches the stakes beside that one as well.
 */
const slackOf = (cells: number) => (cells > 1 ? 105 : 55);
/** Ropes that meet at a stake must be told apart. */
const ropeColours: ToneName[] = ['orange', 'teal', 'grape', 'pink', 'cocoa', 'navy'];

function lookOf([cell, kind, operation, number]: Role, numbers: number[]): [FigureData, ToneName] {
  if (kind === RoleType.主角) return [heroFigure, 'sky'];
  if (kind === RoleType.同伴) return [friends[cell % friends.length], 'leaf'];
  if (kind === RoleType.道具) return operation === CalType.乘 ? [props.times, 'orange'] : [props.plus, 'leaf'];
  const weaker = numbers.filter((one) => one < number).length;
  return [foes[Math.floor(((weaker + 0.9) / numbers.length) * foes.length)], 'berry'];
}

function roleNode(role: Role, level: MoveRopeLevel): Node {
  const [cell, roleType, calType, _roleNum] = role;
  const [x, y] = cellSpot(level, cell);
  const [data, colour] = lookOf(
    role,
    level.roles.filter((one) => one[1] === RoleType.敌人).map((one) => one[3]),
  );
  const numLabel = label('', 40, { color: white, cut: tone[colour].deep });
  return node('role', { x, y, scale: level.pitch / 230 }, [
    component(MRRoleObjLogic, { roleType, calType, _roleNum, numLabel, armed: armedFigure }),
    node('figure', { y: -52 }, [component(Figure, { data })]),
    node('number', { y: -68 }, [
      pictureNode('badge', badge(colour, roleType === RoleType.敌人)),
      node('label', {}, [numLabel]),
    ]),
  ]);
}

export function moveRopeLevel(level: MoveRopeLevel, number: number): Node {
  const { ground, roles, guide } = level;
  const stakes = new Map(stakesOf(level).map((corner) => [corner, stakeNode(level, corner)]));
  const ropes = level.ropes.map(([a, b], i) => {
    const [[ax, ay], [bx, by]] = [cornerSpot(level, a), cornerSpot(level, b)];
    const length = Math.hypot(bx - ax, by - ay);
    const ropeLength = length + slackOf(Math.round(length / level.pitch));
    const rope = ropeNode(ropeColours[i % ropeColours.length], [
      component(MRRopeLogic, { ropeLength, startNode_0: stakes.get(a), startNode_1: stakes.get(b) }),
    ]);
    // The rope that a touch takes from a shared stake lies on top.
    rope.zIndex = -1 - i;
    return rope;
  });
  const rules = component(MoveRopeGameLogic);
  return node('moveRope', {}, [
    rules,
    landscape(ground, number),
    node('map', {}, [
      component(PolygonCollider, { points: outlineOf(level).map(([x, y]) => ({ x, y })) }),
      yardNode(level, ground),
    ]),
    node('gameRoot', { size: [3000, 3000] }, [
      [...stakes.values()],
      ropes,
      stakeHeads([...stakes.values()]),
      roles.map((role) => roleNode(role, level)),
      node('dajia', { active: false, scale: level.pitch / 160 }, [
        component(Figure, { data: scuffle, auto: 'animation' }),
      ]),
    ]),
    effectPool(stars),
    guide && guideHand(guide, () => !rules.isRopeMoved),
  ]);
}
