/*
 * Builds the node tree of one crowd level from its board: a camp to draw from, gates that change
 * the crowd, and the enemies at the far end. The small factories above the level function each
 * make one kind of piece, and the level function puts them in place and hands the components their
 * settings. Running the game is left to those components, which find their parts partly by
 * reference, as with the enemies' count label, and partly in the named nodes laid out here.
 */
import { tone, white } from '../../../art/drawing/palette';
import { drawing, faded, oval } from '../../../art/drawing/shapes';
import { dagger } from '../../../art/figures/accessories/dagger';
import { helmet } from '../../../art/figures/accessories/helmet';
import { boy } from '../../../art/figures/cast/boy';
import { goblin } from '../../../art/figures/cast/goblin';
import { smoke } from '../../../art/figures/effects';
import { topple } from '../../../art/figures/motions';
import { key } from '../../../art/panels/keys';
import { groundPicture } from '../../../art/scenery/beyond';
import { wayLook } from '../../../art/things/lines';
import { gate } from '../../../art/things/tools';
import {
  Button,
  component,
  Figure,
  type FigureData,
  Label,
  label,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
  prefab,
} from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { backdrop } from '../../../kits/screen/Backdrop';
import { pointOf } from '../common/joining/lattice';
import { pen } from '../common/joining/pieces';
import { type CrowdBoard, camp, type Gate, keyPlace } from './boards';
import { DigitalDrawingAttackType, DigitalDrawingDigitType } from './DigitalDrawingDef';
import { DigitalDrawingDigitCtrl } from './DigitalDrawingDigitCtrl';
import { DigitalDrawingDrawLogic } from './DigitalDrawingDrawLogic';
import { DigitalDrawingEffectRoot } from './DigitalDrawingEffectRoot';
import { DigitalDrawingGameLogic } from './DigitalDrawingGameLogic';
import { DigitalDrawingMoveRoot } from './DigitalDrawingMoveRoot';
import { DigitalDrawingMoveTarget } from './DigitalDrawingMoveTarget';
import { DigitalDrawingStaticRoot } from './DigitalDrawingStaticRoot';
import { DigitalDrawingStaticTarget } from './DigitalDrawingStaticTarget';

/**
 * Soldier and foe both get topple under the name 'shibai', so either can be told to fall by the
 * same word.
 */
const motions = { shibai: topple };
const soldier = boy.with({ wears: [helmet, dagger], motions });
const foe = goblin.with({ motions });
/**
 * The box reaches 4 beyond the outer oval on every side, so its edge is not cut off; the inner
 * oval is 10 smaller each way and leaves a white rim.
 */
const campPicture = () =>
  drawing(
    'digitalDrawing camp',
    [-130, -80, 260, 160],
    () => oval(0, 0, 126, 76, white) + oval(0, 0, 116, 66, tone.sky.hi, faded(0.7)),
  );

const outline = (x: number, y: number, width: number, height: number) =>
  component(PolygonCollider, { points: rectCorners({ x, y, width, height }) });
/**
 * The scale sits on the inner figure, which leaves the outer node at its natural scale: mirroring
 * that one does not disturb the size.
 */
const body = (data: FigureData, scale: number) =>
  node('flip', {}, [node('figure', { scale }, [component(Figure, { data, auto: 'daiji' })])]);
const counter = (colour: string, x: number, y: number) =>
  node('count', { x, y, zIndex: 1 }, [label('0', 64, { color: white, cut: colour })]);

/**
 * Serves twice: once for the member that stands in the crowd from the start, and as the prefab for
 * its clones, so that first one and later ones are built alike.
 */
const member = () =>
  node('member', {}, [
    component(DigitalDrawingMoveTarget),
    outline(-20, -10, 40, 30),
    body(soldier, 0.7),
    node('AttackNode', { y: 60 }),
    node('shadow'),
  ]);

/**
 * Enemies stand in rows of up to five, centred on x 0, and each further row is 70 higher and
 * shifted 60 to the right. Of seven, the one with sortIndex 6 is in column 1 of row 1: x = 120 *
 * (1 - 2) + 60 = -60, y = 290 + 70 = 360.
 */
function enemy(sortIndex: number, count: number): Node {
  const across = Math.min(count, 5);
  const [x, y] = [
    120 * ((sortIndex % across) - (across - 1) / 2) + 60 * Math.floor(sortIndex / across),
    290 + 70 * Math.floor(sortIndex / across),
  ];
  // Six places on an ellipse round the enemy, all on its lower half, the side from which the crowd
  // comes. They alternate between left and right: 200 degrees gives (-71, -21), 340 degrees gives
  // (71, -21).
  const around = [200, 340, 250, 290, 225, 315].map((angle) => ({
    x: Math.round(76 * Math.cos((angle * Math.PI) / 180)),
    y: Math.round(60 * Math.sin((angle * Math.PI) / 180)),
  }));
  // The negated y draws the lower, nearer enemies over those behind them.
  return node('enemy', { x, y, zIndex: -y }, [
    component(DigitalDrawingStaticTarget, { sortIndex }),
    body(foe, 0.8),
    node('AttackNode', { x: -30, y: -50 }),
    node('ArroundPoint', {}, [component(PolygonCollider, { points: around })]),
  ]);
}

/**
 * The mId is the gate's index in the board's list, since map passes it as the second argument. A
 * gate without keys gets an empty row of buttons.
 */
function gateNode({ at, type, value, keys = [] }: Gate, mId: number): Node {
  // The button keeps its text as the board gives it, while the label drops the first comma: '+,2'
  // would read '+2'.
  const button = (text: string, i: number) =>
    pictureNode('key', key(100, 88, 'sun'), pointOf(keyPlace(i, keys.length)), [
      component(Button, { method: 'onClickBtn', text }),
      node('text', { y: 5 }, [label(text.replace(',', ''), 44, { color: white, cut: tone.sun.deep })]),
    ]);
  return pictureNode('gate', gate(true, 270, 170), pointOf(at), [
    component(DigitalDrawingDigitCtrl, { mId, digitType: DigitalDrawingDigitType[type], digitValue: value }),
    outline(-125, -70, 250, 100),
    node('text', { y: 46 }, [label('', 72, { color: white })]),
    node('keys', {}, [keys.map(button)]),
  ]);
}

export function digitalDrawingLevel({ attack, enemies, gates }: CrowdBoard): Node {
  // Made ahead of the tree because the enemies' root needs its Label, although the node itself is
  // placed after the enemies and so beside them, not inside.
  const enemyCount = counter(tone.berry.deep, 310, 450);
  const dust = () => node('yanwu', { scale: 0.6 }, [component(Figure, { data: smoke })]);
  // The crowd node stands at the camp's own point, so the places of its children count from there.
  // The backdrop's cover test holds for x strictly between 45 and 705, which is 330 to either side
  // of 375.
  return node('digitalDrawing', {}, [
    component(DigitalDrawingGameLogic, { attackType: DigitalDrawingAttackType[attack] }),
    backdrop(groundPicture('meadow', enemies, { name: 'digitalDrawing', cover: (x) => Math.abs(x - 375) < 330 })),
    node('draw', {}, [
      component(DigitalDrawingDrawLogic),
      pictureNode('StartTouchNode', campPicture(), pointOf(camp)),
      node('line', {}, [pen(wayLook('sky'))]),
      node('touchNode', { y: -30, size: [750, 1040] }),
    ]),
    gates.map(gateNode),
    node('enemies', {}, [
      component(DigitalDrawingStaticRoot, { countLabel: enemyCount.get(Label) }),
      Array.from({ length: enemies }, (_, i) => enemy(i, enemies)),
    ]),
    enemyCount,
    node('crowd', pointOf(camp), [
      component(DigitalDrawingMoveRoot, {
        cloneNode: prefab('member', member),
        touchTime: 330,
        attackMoveSpeed: 300,
        attackCountLabelPos: { x: 44, y: 450 },
        cloneMinVec2: { x: -90, y: -60 },
        cloneMaxVec2: { x: 90, y: 30 },
      }),
      node('ShadowRoot'),
      node('TargetRoot', {}, [member()]),
      counter(tone.sky.deep, 0, 160),
    ]),
    node('effects', {}, [component(DigitalDrawingEffectRoot, { source: { make: dust }, seconds: 0.6 })]),
  ]);
}
