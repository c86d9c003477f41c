import { white } from '../../../art/drawing/palette';
import { wayLook } from '../../../art/things/lines';
import { component, label, type Node, node, pictureNode, tween } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { pointOf } from '../common/joining/lattice';
import { host, pen, winEffect } from '../common/joining/pieces';
import { pointPicture, type Theme, themes } from './art';
import { LineNumGameLogic } from './LineNumGameLogic';
import { LineNumObject } from './LineNumObject';

export interface NumLineLevel {
  theme: Theme;
  /** In their order. */
  points: readonly Spot[];
  guide?: readonly Spot[];
}

/** Few points are drawn large. */
export const pointScale = (count: number) => (count < 8 ? 1.2 : 1);

function numberedPoint(theme: Theme, spot: Spot, Id: number, scale: number): Node {
  const figure = (state: 'waiting' | 'reached') => [
    pictureNode('picture', pointPicture(theme, state)),
    node('number', { y: -2 }, [label(String(Id), Id > 9 ? 44 : 52, { color: white, cut: themes[theme][state].deep })]),
  ];
  const waiting = node('waiting', {}, figure('waiting'));
  // The first one beckons.
  if (Id === 1) tween(waiting).to(0.45, { scale: 1.18 }).to(0.45, { scale: 1 }).forever().start();
  return node('point', { ...pointOf(spot), scale }, [
    component(LineNumObject, { Id }),
    node('look', {}, [waiting, node('lit', { active: false }, figure('reached'))]),
  ]);
}

export function numLineLevel({ theme, points, guide }: NumLineLevel): Node {
  const look = themes[theme];
  return node('numLine', {}, [
    component(LineNumGameLogic, { winDelay: 0.7, loseDelay: 0.7 }),
    backdrop(look.place),
    host(look.host),
    node('line', {}, [pen(wayLook(look.line))]),
    node('PointRoot', {}, [points.map((spot, i) => numberedPoint(theme, spot, i + 1, pointScale(points.length)))]),
    node('touchNode', { size: [1100, 1800] }),
    winEffect(),
    guide && guideHand(guide),
  ]);
}
