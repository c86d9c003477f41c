/*
 * Builds the node tree that both dyeing games show. Stroke geometry arrives with y down, so points
 * are flipped here and angles change sign. Stroke i becomes painter i + 1 in two halves that share
 * this roleId: a figure waiting at the stroke's start, and a lane with band and roller under a
 * mask shaped like the thing. For replays, dyeWords turns a painter's number into a tap on that
 * painter and a wait for the colouring to finish.
 */
import type { CastFigure } from '../../../../art/figures/build/castFigure';
import { bear } from '../../../../art/figures/cast/bear';
import { cat } from '../../../../art/figures/cast/cat';
import { fox } from '../../../../art/figures/cast/fox';
import { panda } from '../../../../art/figures/cast/panda';
import { pig } from '../../../../art/figures/cast/pig';
import { rabbit } from '../../../../art/figures/cast/rabbit';
import { sheep } from '../../../../art/figures/cast/sheep';
import { confetti } from '../../../../art/figures/effects';
import { ownSound } from '../../../../art/sound/sounds';
import { kindTones } from '../../../../art/things/signs';
import {
  component,
  Figure,
  Graphics,
  Mask,
  type Node,
  node,
  type Point,
  pictureNode,
  sprite,
} from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { speechBubble } from '../../../../kits/actors/SpeechBubble';
import { clickInput } from '../../../../kits/input/clickInput';
import type { Solution } from '../../../../kits/replay/solution';
import { effectPool } from '../../../../kits/screen/EffectPool';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { fitBoard } from '../../../../kits/screen/playArea';
import { paints } from '../painting/paints';
import { dropCloth, type Place, studioBackdrop, studioFloor } from '../painting/studio';
import { outlineOf, type Ware } from '../painting/wares';
import * as art from './art';
import { DCRoleMoveLogic } from './DCRoleMoveLogic';
import { DCSpriteMoveLogic, rollerLag } from './DCSpriteMoveLogic';
import { DyeEvent } from './DyeEvent';
import { type DyeBoard, endsOf, type Hem, hidesOne, type Stroke, spanOf, wareScale } from './strokes';
import { Verdict } from './Verdict';

/**
 * The same for all, so that painters who walk together arrive in the order in which their paint lies. Nobody hears a tap
 * during a walk, so it takes a single step: a quick hand must not lose a colour in the middle of its order.
 */
const walkSeconds = 1 / 60;
const customers = [cat, pig, panda, rabbit, fox, sheep, bear];
/**
 * Middle of the work on the board. The cloth, 850 high, covers y -611 to 239 around it, and the
 * painters stay within 362 of it, y -548 to 176.
 */
const workY = -186;

export const dyeSounds = [ownSound('roll', '扔绳子', -5)];

const flipped = ({ x, y }: Point): Point => ({ x, y: -y });

/** As large as his neighbours let him be. */
function statureOf(stroke: Stroke, strokes: readonly Stroke[]): number {
  const [own] = endsOf(stroke);
  const others = strokes.filter((other) => other !== stroke).map((other) => endsOf(other)[0]);
  // Starts alone count, since painters wait there. A nearest start 130 away gives 130 / 118 =
  // 1.10, one closer than 118 still gives 1, and a lone painter gets the full 1.32.
  return Math.max(1, Math.min(1.32, ...others.map(({ x, y }) => Math.hypot(x - own.x, y - own.y) / 118)));
}

function painter(stroke: Stroke, roleId: number, crew: CastFigure, stature: number): Node {
  const [start, end] = endsOf(stroke).map(flipped);
  // Length over time makes long and short walks end together: a span of 600 gives a speed of
  // 36000.
  const [from, to] = spanOf(stroke);
  const data = crew.with({ colour: kindTones(paints[stroke.paint].kind) });
  // Keeps the figure within 118 high: a height of 200 gives 0.59, a height of 100 stays at 0.95.
  const scale = Math.min(118 / data.height, 0.95);
  // The slack of 1 keeps a vertical walk, whose ends differ in x by rounding alone, facing right.
  const facing = end.x < start.x - 1 ? -1 : 1;
  // A large one at the side must not touch the screen's edge.
  const x = Math.abs(start.x) > 270 ? -44 * Math.sign(start.x) * (stature - 1) : 0;
  // The anchor follows x, so the box stays around the shifted figure: a start at x 298 with
  // stature 1.32 gives x = -14.08 and anchor 0.63, a box from -68 to 40.
  const [width, height] = [108, 112];
  return node(`role${roleId}`, { ...start, size: [width, height], anchor: [0.5 - x / width, 0.5], scale: stature }, [
    component(DCRoleMoveLogic, {
      roleId,
      moveAniName: 'yidong',
      SQStartPos: start,
      endPos: end,
      moveSpeed: (to - from) / walkSeconds,
    }),
    node('figure', { x, y: (-scale * data.height) / 2 + 4, scaleX: facing * scale, scaleY: scale, zIndex: 1 }, [
      component(Figure, { data }),
    ]),
    pictureNode('drop', art.dropPicture(stroke.paint), { x, angle: -stroke.angle }),
    pictureNode('pot', art.potPicture(stroke.paint), { x: x + (start.x > 0 ? -36 : 36), y: -38, zIndex: 2 }),
  ]);
}

const lane = (stroke: Stroke, roleId: number, hem: Hem): Node => {
  const band = art.bandPicture(stroke, hem);
  // The lane's origin is the stroke's start and its x axis runs along the stroke. The band's left
  // edge sits on that start, and with a fill range of 0 none of it shows at first.
  return node('lane', { ...flipped(endsOf(stroke)[0]), angle: -stroke.angle }, [
    node('band', { size: [band.width, band.height], anchor: [0, 0.5] }, [sprite(band, { kind: 'filled', range: 0 })]),
    node('roller', { x: -rollerLag }, [
      component(DCSpriteMoveLogic, { roleId }),
      pictureNode('look', art.rollerPicture(stroke)),
    ]),
  ]);
};

/** Keeps the paint on the thing. */
function paintLayer(ware: Ware, lanes: Node[]): Node {
  const layer = node('gameNode', {}, [component(Mask, { shape: 'graphics' }), lanes]);
  const pen = layer.addComponent(Graphics);
  // The same outline and scale as in pointsOf(), so the paint that stays visible matches the
  // points by which an order is judged.
  pen.polygon(outlineOf(ware, wareScale).map(flipped));
  pen.fill();
  return layer;
}

interface Setting {
  /** The level's place in its list. */
  number: number;
  /**
   * One figure for the whole crew; painter() gives it the tones of the stroke's paint.
   */
  crew: CastFigure;
  place: Place;
}

/**
 * The first fitting case wins: level 1 explains covering, then come spare painters, then a stroke
 * that ends unseen. The rest take turns by number: level 5 gets 5 % 3 = 2, the last line.
 */
function wishOf(board: DyeBoard, number: number): string {
  if (number === 1) return '后刷的颜色\n会盖在上面';
  const needed = board.orders[0].length;
  // Strokes that the first order leaves out. The wish has a character for one and for two, so a
  // board may hold at most two.
  const spare = board.strokes.length - needed;
  if (spare) return `只要刷${needed}笔，\n有${'一两'[spare - 1]}个不用！`;
  if (hidesOne(board)) return `${needed}笔都要刷，\n有一笔看不见！`;
  return ['我想要这样的！', '照着样子染哦！', '哪一笔在下面？'][number % 3];
}

/** All that a level of either dyeing game holds besides its logic. */
export function dyeScene(board: DyeBoard, { number, crew, place }: Setting): Node[] {
  const { ware, hem, strokes, orders } = board;
  // Orders count painters from 1, the array from 0. On level 1 the guide hand points at this
  // start.
  const first = flipped(endsOf(strokes[orders[0][0] - 1])[0]);
  return [
    studioBackdrop(place, number),
    node('board', { size: [712, 1230] }, [
      fitBoard({ side: 19 }),
      component(Verdict, { board }),
      studioFloor(place, 290),
      dropCloth(place, 712, 850, workY),
      pictureNode('easel', art.easelPicture(), { x: 160, y: 432 }),
      pictureNode('sample', art.samplePicture(board), { x: 160, y: 434, scale: 0.53 }),
      node('customer', { x: -200, y: 250, scale: 1.5 }, [
        component(Figure, { data: customers[number % customers.length], auto: 'daiji' }),
      ]),
      speechBubble({ x: -200, y: 466 }, { opening: wishOf(board, number), letters: 32, tail: 0.6 }),
      node('floorWork', { y: workY }, [
        node('work', {}, [
          pictureNode('blank', art.blankPicture(ware)),
          pictureNode('guides', art.guidesPicture(strokes)),
          paintLayer(
            ware,
            strokes.map((stroke, i) => lane(stroke, i + 1, hem)),
          ),
          pictureNode('finish', art.finishPicture(ware)),
        ]),
        strokes.map((stroke, i) => painter(stroke, i + 1, crew, statureOf(stroke, strokes))),
        number === 1 && guideHand([[first.x, first.y]]),
      ]),
      effectPool(confetti, 1.5),
    ]),
    clickInput('inputNode'),
  ];
}

/** A move is a painter's number. */
export function dyeWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  // Number('3') finds painter 3. The level must be built by now, and a number that no painter has
  // makes the next line throw.
  const role = level.all(DCRoleMoveLogic).find(({ roleId }) => roleId === Number(move))!;
  const { x, y } = level.toLocal(role.node.worldPlace);
  return [{ tap: [x, y] }, { wait: DyeEvent.ColorFinish }];
}
