/*
 * Drives the drawing logic with a simulated finger and checks which strokes divide the ground and
 * what becomes of the pieces. Each test builds a board, swipes across it, lets the stage run where
 * pieces have to fall, and then reads the ground's textures. The stage and the grounds registry
 * are shared between tests, so the first is reset before each one and board overwrites the second.
 */
import { beforeEach, expect, test } from 'vitest';
import { App } from '../../../../core/app/App';
import { GamingData } from '../../../../core/app/GamingData';
import { component, Label, node, type Picture, type Pieces, PolygonCollider, ref, stage } from '../../../../engine';
import { BodyBox, BodyPolygon, RigidBody } from '../../../../engine/physics';
import { cutParts } from '../../../../kits/cutting/cutParts';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { CutPaveRoadDrawLogicBase } from './CutPaveRoadDrawLogicBase';
import { CutPaveRoadUISplitTxtureBase } from './CutPaveRoadUISplitTxtureBase';
import { grounds } from './grounds';

const pic: Picture = { name: 'ground', width: 200, height: 100, margin: 0, svg: () => '' };
const points = [
  { x: -100, y: -50 },
  { x: 100, y: -50 },
  { x: 100, y: 50 },
  { x: -100, y: 50 },
];

/** Ground of 200 × 100 in the middle, a floor 300 below it. */
function board(more: Pieces = []): CutPaveRoadUISplitTxtureBase {
  const ground = component(CutPaveRoadUISplitTxtureBase, { textureRoot: ref('root'), pic, isAddRigBody: true });
  const level = node('level', { x: 375, y: 667 }, [
    node('ground', {}, [ground, node('root', {}, [component(PolygonCollider, { points })]), more]),
    node('floor', { y: -300 }, [
      component(RigidBody, { type: 'static' }),
      component(BodyBox, { size: { width: 700, height: 20 } }),
    ]),
    node('cut', {}, [component(CutPaveRoadDrawLogicBase), cutParts({ size: [750, 1334] })]),
  ]);
  level.prepare();
  ground.init();
  grounds.uiSplitTextures = [ground];
  stage.root.add(level);
  return ground;
}
/**
 * Coordinates count from the middle of the ground, which sits at 375, 667 on the stage.
 */
const cut = (x1: number, y1: number, x2: number, y2: number) => {
  stage
    .finger(1)
    .down(375 + x1, 667 + y1)
    .move(375 + x2, 667 + y2)
    .up();
  stage.step();
};
const heights = ({ textures }: CutPaveRoadUISplitTxtureBase) => textures.map(({ node: { y } }) => Math.round(y / 10));

beforeEach(() => {
  stage.reset();
  GamingData.curGameLevelConfig = { folder: 'cut', prefabId: 1, successTip: '' };
});

test('the highest piece stands and keeps its solid outline, the others fall and are not cut again', () => {
  const ground = board();
  // This stroke starts inside the ground, so it cuts nothing although it leaves on the right.
  cut(-50, 0, 150, 0);
  // A tap that rolls over a corner.
  cut(95, 52, 102, 45);
  expect(ground.textures).toHaveLength(1);
  cut(-150, -10, 150, -10);
  stage.run(4);
  // The floor's top is at -290 and the lower piece reaches down to -50, so it drops 240, which
  // heights gives as -24.
  expect(heights(ground).sort((a, b) => b - a)).toEqual([0, -24]);
  const solid = ground.textureRoot.get(BodyPolygon)!.points.map(({ y }) => Math.round(y));
  expect(solid.sort((a, b) => a - b)).toEqual([-10, -10, 50, 50]);
  // The fallen piece now lies between -290 and -250, so this stroke crosses it completely, yet the
  // count must stay at 2.
  cut(0, -200, 0, -299);
  expect(ground.textures).toHaveLength(2);
});

test('a tap that slides over a corner cuts nothing off, and is told why', () => {
  const ground = board();
  cut(84, 57, 107, 35);
  const said = stage.root.find('level/cut')!.child('remark')?.first(Label)?.text;
  expect([ground.textures.length, said]).toEqual([1, '从外面下刀，切穿才算']);
});

test('where a mark stands, the ground below it stays', () => {
  const ground = board([node('point', { x: 0, y: -40 })]);
  cut(-150, -10, 150, -10);
  stage.run(0.5);
  // Sorting compares the pairs as text, so the piece that cannot be split comes first, whatever
  // the order of the textures. Here that is the upper one.
  const [low, high] = ground.textures.map(({ isCanSplit, centerPos }) => [isCanSplit, centerPos.y > 0]).sort();
  expect([low, high]).toEqual([
    [false, true],
    [true, false],
  ]);
});

test('when the time for drawing is over, a stroke under way cuts nothing', () => {
  const ground = board();
  const finger = stage.finger(1).down(225, 667).move(525, 667);
  stage.step();
  App.inst.dispatchEventWith(RopeCutRescueEvent.DrawLineEnd);
  finger.up();
  stage.step();
  cut(-150, 0, 150, 0);
  expect(ground.textures).toHaveLength(1);
});
