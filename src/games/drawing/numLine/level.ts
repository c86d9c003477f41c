/*
 * Builds the node tree of a number level from its theme, points and optional picture. Each spot
 * becomes a point node whose Id is its place in the list plus one, so the order of the points is
 * the order in which they must be joined. The game logic finds PointRoot, touchNode and xingxing
 * by name, and LineNumObject likewise finds look, waiting and lit, so these names have to stay.
 */
import { white } from '../../../art/drawing/palette';
import { wayLook } from '../../../art/things/lines';
import { assign, Component, component, ease, label, type Node, node, pictureNode, tween } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { pointOf } from '../common/joining/lattice';
import { host, pen, winEffect } from '../common/joining/pieces';
import { passer, pointPicture, type Theme, themes } from './art';
import { LineNumGameLogic } from './LineNumGameLogic';
import { LineNumObject } from './LineNumObject';
import { joined, type PictureName, promised } from './pictures';

export interface NumLineLevel {
  theme: Theme;
  /** In their order. */
  points: readonly Spot[];
  guide?: readonly Spot[];
  /** What the numbers become. */
  picture?: PictureName;
}

/**
 * Sits under xingxing, which starts inactive, so the growth runs when the win switches that node
 * on.
 */
class Surprise extends Component {
  override onEnable(): void {
    this.node.scale = 0.7;
    tween(this.node).to(0.4, { scale: 1.06 }, ease.backOut).to(0.3, { scale: 1 }).start();
  }
}

/**
 * The maker plans strokes with these sizes too, so a change here alters which ways pass clear of
 * the numbers.
 */
export const pictureScale = 1.25;
/** Few points are drawn large. */
export const pointScale = (count: number) => (count < 6 ? 1.4 : count < 8 ? 1.2 : 1);

function numberedPoint(theme: Theme, spot: Spot, Id: number, scale: number): Node {
  const figure = (state: 'waiting' | 'reached') => [
    pictureNode('picture', pointPicture(theme, state)),
    node('number', { y: -2 }, [label(String(Id), Id > 9 ? 44 : 52, { color: white, cut: themes[theme][state].deep })]),
  ];
  const waiting = node('waiting', {}, figure('waiting'));
  // The first one beckons.
  if (Id === 1) tween(waiting).to(0.45, { scale: 1.18 }).to(0.45, { scale: 1 }).forever().start();
  // The scale is set on the point node, so its touch outline grows with it: a reach of 46 becomes
  // 64.4 at 1.4.
  return node('point', { ...pointOf(spot), scale }, [
    component(LineNumObject, { Id }),
    node('look', {}, [waiting, node('lit', { active: false }, figure('reached'))]),
  ]);
}

function passingBy(): Node {
  const made = pictureNode('passer', passer(), { x: 210, y: 30, opacity: 70 });
  tween(made).to(22, { x: -520, y: 150 }).set({ x: 520, y: -170 }).to(30, { x: 210, y: 30 }).forever().start();
  return made;
}

export function numLineLevel({ theme, points, guide, picture }: NumLineLevel): Node {
  const look = themes[theme];
  const scale = picture ? pictureScale : pointScale(points.length);
  // A picture holds the win for 1.5 seconds, which leaves room for the 0.7 seconds of Surprise.
  return node('numLine', {}, [
    component(LineNumGameLogic, { winDelay: picture ? 1.5 : 0.7, loseDelay: 0.7 }),
    backdrop(look.place),
    picture ? pictureNode('promised', promised(picture)) : (theme === 'pond' || theme === 'sea') && passingBy(),
    host(look.host),
    node('line', {}, [pen(wayLook(look.line))]),
    node('PointRoot', {}, [points.map((spot, i) => numberedPoint(theme, spot, i + 1, scale))]),
    node('touchNode', { size: [1100, 1800] }),
    node('xingxing', { active: false }, [
      assign(winEffect(), { active: true, zIndex: 0 }),
      picture && pictureNode('joined', joined(picture), {}, [component(Surprise)]),
    ]),
    guide && guideHand(guide),
  ]);
}
