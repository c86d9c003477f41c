/*
 * Builds a playable level as one tree of nodes: the country behind, the drill ground, the foe on
 * the road, and the king and soldiers on the touch node. The field's rows give the places and the
 * drawing scale, while the level number picks the country and the foe. The rules component gets
 * the unit prefabs and hangs in the same tree as the nodes. The tip at the end draws a solution's
 * strokes or its tap over such a level.
 */
import { type Tones, tone, white } from '../../../art/drawing/palette';
import type { CastFigure } from '../../../art/figures/build/castFigure';
import { mergeFlash } from '../../../art/figures/effects';
import { topple } from '../../../art/figures/motions';
import { asBoard } from '../../../art/scenery/behind';
import {
  assign,
  Camera,
  component,
  Figure,
  Graphics,
  Label,
  label,
  type Node,
  type NodeProps,
  node,
  pictureNode,
  prefab,
  type Rect,
} from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fillScreen, placeOnScreen, steady, upright } from '../../../kits/screen/fillScreen';
import { guideHand } from '../../../kits/screen/GuideHand';
import { stepsOf, strokeSteps } from '../../../kits/tips/solutionMarks';
import { stepsPicture } from '../../../kits/tips/tipPicture';
import { countries, crest, drillGround, halo, king, soldier, units } from './art';
import { type Field, pitchOf, spotsOf, yard } from './field';
import { MBRankItemLogic } from './MBRankItemLogic';
import MergeBattleGameLogic from './MergeBattleGameLogic';

/**
 * The solution is a tuple of exactly one move, either a drag through several spots or a tap on
 * one, so solution[0] can be read without a check.
 */
type SolvedField = Field & { solution: [{ drag: Spot[] } | { tap: Spot }] };

/** The camera pans this far, and the country is painted wide enough for it. */
const pan = 90;
const roadY = 385;
/** The drill ground and the road above it. */
const board: Rect = { x: -351, y: -513, width: 702, height: 1004 };
/**
 * Shared by rise and fillScreen: both must place the board alike, or the painted road would leave
 * the fighters' feet.
 */
const room = { stretch: 1.28 };
/** How much higher than in the level's own space the road is seen. */
function rise(): number {
  // With y 20 and scaleY 1.1 the road is seen at 20 + 1.1 * 385 = 443.5, which is a rise of 58.5.
  const { y, scaleY } = placeOnScreen(board, room);
  return y + scaleY * roadY - roadY;
}
/**
 * Keeps one variant with the fall added per cast figure, so that a yard full of soldiers shares a
 * single one and the cast's own figure is not replaced.
 */
const figures = new Map<CastFigure, CastFigure>();

function falling(figure: CastFigure): CastFigure {
  if (!figures.has(figure)) figures.set(figure, figure.with({ motions: { shibai: topple } }));
  return figures.get(figure)!;
}

const badge = (name: string, colour: Tones, count: number, place: NodeProps): Node =>
  pictureNode(name, crest(colour), place, [
    node('num', { y: 2 }, [label(String(count), 60, { color: white, cut: colour.deep })]),
  ]);

/**
 * Scale is narrowed to a plain number and taken out of the node's props, since it goes to upright
 * and not to the fighter node itself.
 */
type Fighter = Omit<NodeProps, 'scale'> & { scale?: number };

/** Somebody with a number, about 110 tall at scale 1; the node is the middle. */
function fighter(data: CastFigure, { scale = 1, ...place }: Fighter, hpNum = 1, isEnemy = false): Node {
  const number = badge('crest', isEnemy ? tone.berry : tone.sky, hpNum, {
    x: isEnemy ? -26 : -40,
    y: -30,
    scale: data === soldier ? 0.36 : 0.5,
  });
  // Dividing 104 by the figure's own height brings small and tall figures to one size before the
  // fighter's scale applies.
  return node('fighter', { size: [92, 96], ...place }, [
    node('figure', { y: -56, scale: 104 / data.height }, [component(Figure, { data: falling(data) })]),
    upright(scale),
    pictureNode('liang', halo, { active: false, zIndex: -1 }),
    number,
    component(MBRankItemLogic, { hpNum, isEnemy, moveSpeed: 900, numLabel: number.first(Label) }),
  ]);
}

export function mergeBattleLevel({ rows, enemy, king: own, solution }: SolvedField, number: number): Node {
  // Made before the tree, because the guide hand's condition reads the rules' current chain, and
  // hung in it as the last child.
  const rules = component(MergeBattleGameLogic, {
    upPrefab: prefab('up', () =>
      node('up', { scale: 1.5 }, [component(Figure, { data: mergeFlash, auto: 'animation' })]),
    ),
    mergeConfig: units.map(([mergeNeedNum, data]) => ({
      mergeNeedNum,
      mergePrefab: prefab('unit', () => fighter(data, { scale: 1.65 })),
    })),
  });
  // Two levels in a row share a visit: 212501 and 212502 give 0, 212503 gives 1. It starts again
  // after a hundred levels.
  const visit = Math.floor(((number - 1) % 100) / 2);
  const { foes, paint, floor } = countries[visit % countries.length];
  // The foe changes only when all countries have been seen once, so a country that comes round
  // again shows its next foe.
  const foe = foes[Math.floor(visit / countries.length) % foes.length];
  // A pitch of 130 means scale 1. Five columns and five rows give a pitch of 138 and thus about
  // 1.06.
  const scale = pitchOf(rows) / 130;
  // On the touch node the king comes before the soldiers whatever his cell, and the soldiers
  // follow row by row. Without a king in the rows his list is empty; a king without a number of
  // his own would get the default of 1.
  return node('mergeBattle', { group: 'field' }, [
    fillScreen(board, room),
    node('country', {}, [
      steady(),
      assign(
        backdrop((width, height) => paint(rise())(width + 2 * pan, height)),
        { x: pan / 2 },
      ),
    ]),
    pictureNode('ground', asBoard(drillGround(rows, floor)), { y: yard.y }),
    node('line', {}, [component(Graphics, { lineWidth: 26 * scale, strokeColor: tone.orange.base })]),
    node('banner', { x: -130, y: 350 }, [node('upright', {}, [upright(), badge('crest', tone.sky, 0, {})])]),
    fighter(foe, { x: 250, y: roadY + 14, scale: 1.9, zIndex: 2 }, enemy, true),
    node('touchNode', { size: [2400, 3600] }, [
      spotsOf(rows, 'K').map(([x, y]) => fighter(king, { x, y, scale: 1.1 * scale, zIndex: 1 }, own)),
      spotsOf(rows, 'o').map(([x, y]) => fighter(soldier, { x, y, scale: 1.1 * scale })),
    ]),
    node('leftPos', { x: -150, y: roadY - 30 }),
    node('rightPos', { x: -50, y: roadY - 10 }),
    node('endPos', { x: pan, y: roadY - 30 }),
    node('Camera', {}, [steady(), component(Camera, { groups: ['field'] })]),
    number === 212501 &&
      'drag' in solution[0] &&
      // A tap sends a soldier, too.
      guideHand(solution[0].drag, false, () => rules.curMergeNodeArr.length > 0),
    rules,
  ]);
}

/** Leg by leg: one line would hide where the finger begins and where it turns back. */
export const chainTip = (level: Node, { solution }: SolvedField): Node =>
  stepsPicture(level, 'drag' in solution[0] ? strokeSteps(solution[0].drag) : stepsOf(solution));
