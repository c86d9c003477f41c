/*
 * Drives cutting from simulated fingers through to the resulting pieces. `board` puts a splitter
 * and a cut area that fills the screen on the stage, and `cut` draws one stroke across them. A
 * stroke that counts goes out as `StartIncision`, which the splitter hears on `App.inst`; the
 * tests then read its `textures`. The last test leaves the splitter out and listens for that event
 * itself.
 */
import { beforeEach, expect, test } from 'vitest';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { component, node, type Picture, type Point, PolygonCollider, ref, stage } from '../../engine';
import { area } from '../../engine/geometry';
import { cutParts } from './cutParts';
import { IncisionDrawLogicBase } from './IncisionDrawLogicBase';
import { IncisionLine } from './IncisionLine';
import { type DropQuery, IWEventDef } from './IWEventDef';
import { UISplitTextureBase } from './UISplitTextureBase';
import { UISplitTextureOld } from './UISplitTextureOld';

const pic: Picture = { name: 'ground', width: 200, height: 100, margin: 0, svg: () => '' };
/**
 * Shared by the boards of all tests; `init` copies the points, so cutting a piece leaves these as
 * they are.
 */
const points = [
  { x: -100, y: -50 },
  { x: 100, y: -50 },
  { x: 100, y: 50 },
  { x: -100, y: 50 },
];

/** A picture of 200 × 100 in the middle of the screen, and a finger that cuts anywhere. */
function board<S extends UISplitTextureBase>(type: new () => S, props: Partial<UISplitTextureBase> = {}): S {
  const splitter = component(type, { textureRoot: ref('root'), pic, ...props } as never);
  const level = node('level', { x: 375, y: 667 }, [
    node('ground', {}, [splitter, component(PolygonCollider, { points }), node('root')]),
    node('cut', {}, [component(IncisionDrawLogicBase), cutParts({ size: [750, 1334] })]),
  ]);
  // `init` needs `textureRoot`, given here as a reference by name, so the tree is prepared before
  // that call.
  level.prepare();
  // Games do so in their own load hook, before the splitter has loaded.
  splitter.init();
  stage.root.add(level);
  return splitter;
}

/** From the middle of the picture. */
function cut(...ends: [number, number, number, number]): void {
  const [x1, y1, x2, y2] = ends;
  stage
    .finger(1)
    .down(375 + x1, 667 + y1)
    .move(375 + x2, 667 + y2)
    .up();
  stage.step();
}

beforeEach(() => {
  stage.reset();
  GamingData.curGameLevelConfig = { folder: 'cut', prefabId: 1, successTip: '' };
});

test('strokes cut every piece they cross, and the parts spring apart', () => {
  const ground = board(UISplitTextureBase);
  // The first stroke halves the picture and the second crosses both halves. The third runs through
  // three of the four parts, missing the upper right one, so 4 + 3 = 7. The last passes above the
  // picture.
  const counts = [
    [0, 100, 10, -100],
    [-150, 0, 150, 5],
    [-150, 70, 150, -100],
    [-150, 200, 150, 200],
  ].map((ends) => {
    cut(...(ends as [number, number, number, number]));
    // A push takes 0.1 seconds, so the parts are at rest before the next stroke.
    stage.run(0.2);
    return ground.textures.length;
  });
  expect(counts).toEqual([2, 4, 7, 7]);
  // Areas are measured in the pieces' own space, where pushes don't count: together they must
  // still make 200 × 100.
  const whole = ground.textures.reduce((sum, { polygon }) => sum + area(polygon), 0);
  expect(whole).toBeCloseTo(20000);
  expect(new Set(ground.textures.map(({ gid }) => gid)).size).toBe(7);
  // Each part shows what it covered before: its place has changed, not its outline.
  for (const piece of ground.textures) {
    expect(piece.polgonSprite!.polygon).toBe(piece.polygon);
    expect(Math.hypot(piece.node.x, piece.node.y)).toBeGreaterThan(5);
  }
});

test('a tap that rolls over a corner cuts nothing off', () => {
  const ground = board(UISplitTextureBase);
  // Both strokes lie on the line x + y = 147 and would take the same triangle, with legs of 3, off
  // the corner at (100, 50). They differ in length, about 9.9 against 25.5, so it is the stroke
  // that is too short here, not the part that is too small.
  cut(95, 52, 102, 45);
  expect(ground.textures).toHaveLength(1);
  cut(90, 57, 108, 39);
  expect(ground.textures).toHaveLength(2);
});

test('the first part keeps its place where the game wants it, and a closed picture stays whole', () => {
  const still = board(UISplitTextureBase);
  still.isMove0 = false;
  cut(0, 100, 0, -100);
  stage.run(0.2);
  const ways = still.textures.map(({ node }) => Math.round(Math.hypot(node.x, node.y)));
  // The piece that keeps its node comes first in `textures`; the new part is pushed by
  // `splieOffset`, which is 10.
  expect(ways).toEqual([0, 10]);
  // `canIncision` is read in `onLoad`, so it has to be passed in as a prop; setting it afterwards,
  // as with `isMove0`, would come too late.
  const closed = board(UISplitTextureBase, { canIncision: false });
  cut(0, 100, 0, -100);
  expect(closed.textures).toHaveLength(1);
});

test('the outline reaches a little beyond the piece', () => {
  const { textures } = board(UISplitTextureBase);
  const [piece] = textures;
  piece.setOutlineCfg(true, 2);
  const triangle = [0, 3, 0].map((x, i) => ({ x, y: i === 2 ? 3 : 0 }));
  piece.setInfo(pic, piece.rootNode!, triangle);
  expect(piece.centerPos).toEqual({ x: 1, y: 1 });
  const corner = piece.polgonShadowSprite!.polygon[1];
  // The corner (3, 0) lies (2, -1) from the centre. Two units further that way adds (1.79, -0.89),
  // which gives (4.79, -0.89).
  expect([corner.x, corner.y].map((value) => value.toFixed(2))).toEqual(['4.79', '-0.89']);
  // This was the second `setInfo` for the piece, and the sprites have not piled up.
  expect(piece.node.children).toHaveLength(2);
});

test('prices follow the areas, and a piece let go is put where the game says', () => {
  const ground = board(UISplitTextureOld);
  cut(0, 100, 0, -100);
  // The halves already stand 10 to either side, the right one beginning at x 10. A stroke that
  // ends at 0 stops in the gap and cuts just the left half, into 2.50 and 2.50.
  cut(-150, 0, 0, 0.001);
  const prices = () => ground.textures.map(({ curPrice }) => curPrice.toFixed(2)).sort();
  expect(prices()).toEqual(['2.50', '2.50', '5.00']);

  const asked: DropQuery[] = [];
  const answer = ({ data }: Event<DropQuery>) => {
    asked.push(data);
    data.callback({ x: 100, y: 900 });
  };
  App.inst.on(IWEventDef.CheckAdsorb, answer, asked);
  // The cut area spans the whole screen and would otherwise be in the way of the finger that is to
  // take a piece.
  ground.node.parent!.child('cut')!.destroy();
  const right = ground.textures.find(({ curPrice }) => Math.round(curPrice) === 5)!;
  const { x, y } = right.node.toWorld(right.centerPos);
  stage
    .finger(1)
    .down(x, y)
    .move(x + 30, y)
    .up();
  stage.step();
  App.inst.off(IWEventDef.CheckAdsorb, answer, asked);
  expect(asked.map(({ id }) => id)).toEqual([right._onlyId]);
  const centre = right.node.toWorld(right.centerPos);
  expect([centre.x, centre.y].map(Math.round)).toEqual([100, 900]);

  ground.onReset();
  expect(prices()).toEqual(['10.00']);
});

test('the dashed line follows one finger and shows whether a cut would count', () => {
  // `canCut` decides both the colour of the dashes and whether letting go sends a cut.
  class OnlyRight extends IncisionDrawLogicBase {
    override canCut(): boolean {
      return this.tempPos.x > this._startPoint.x;
    }
  }
  stage.root.add(node('cut', { x: 100, y: 100 }, [component(OnlyRight), cutParts({ size: [750, 1334] })]));
  const line = stage.root.first(IncisionLine)!;
  const cuts: Point[] = [];
  const hear = ({ data }: Event<{ startPoint: Point; endPoint: Point }>) => cuts.push(data.startPoint, data.endPoint);
  App.inst.on(EventDef.StartIncision, hear, cuts);
  const finger = stage.finger(1).down(100, 100).move(161, 100);
  stage.finger(2).down(300, 300).move(310, 300);
  stage.step();
  const dashes = () => line.list.children.map(({ color }) => color);
  // Dashes are 20 wide with gaps of 10. A line of 61 shows three and one of 30 shows one, which
  // agrees with the length over 30, rounded up. The second finger changes nothing.
  expect(dashes()).toEqual(['#00FF18', '#00FF18', '#00FF18']);
  finger.move(70, 100);
  stage.step();
  expect(dashes()).toEqual(['#FF0000']);
  finger.up();
  stage.finger(2).up();
  stage.step();
  // The stroke ended to the left of its start, so neither finger has sent a cut.
  expect([line.node.active, cuts.length]).toEqual([false, 0]);
  stage.finger(1).down(100, 100).move(200, 150).up();
  stage.step();
  App.inst.off(EventDef.StartIncision, hear, cuts);
  expect(cuts).toEqual([
    { x: 100, y: 100 },
    { x: 200, y: 150 },
  ]);
});
