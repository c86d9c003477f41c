/*
 * Plays small pipe boards through the running game and checks how they end. A test opens a board
 * as a level of its own, drags a finger over spots of that board, and lets the game play out to a
 * win, a loss or no decision. The first group covers hoses that are plugged into mouths, the
 * second covers lines that are drawn from taps to jars. The helpers look up the level in the stage
 * at each call, so a board has to be open before they are used.
 */
import { describe, expect, test, vi } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { component, Figure, Label, node, PolygonCollider, stage } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { CountDown } from '../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { playOut } from '../../../kits/replay/playOut';
import type { Spot } from '../../../kits/replay/solution';
import { FitBoard } from '../../../kits/screen/playArea';
import { TipOfStart } from '../../../kits/tips/TipOfStart';
import { switchGame } from '../../../menu/lists/listedGames';
import type { DrawnLevel, GroupData, PipeLevel, PortData } from '../common/pipes/boards';
import { PipelineConnectGameLogic2 } from '../common/pipes/drawn/PipelineConnectGameLogic2';
import { PLCDrawLogic } from '../common/pipes/drawn/PLCDrawLogic';
import { PLCPort2 } from '../common/pipes/drawn/PLCPort2';
import { PLCAnimal } from '../common/pipes/network/PLCAnimal';
import { PLCAttackAnimal } from '../common/pipes/network/PLCAttackAnimal';
import { PLCEditorDraw } from '../common/pipes/network/PLCEditorDraw';
import { PLCEditorLine } from '../common/pipes/network/PLCEditorLine';
import { PLCMachine } from '../common/pipes/network/PLCMachine';
import { PLCPipeHead } from '../common/pipes/network/PLCPipeHead';
import { LiquidType } from '../common/pipes/PLCDef';
import { pipeBundle } from '../common/pipes/pipeBundle';

const { shui, bin, du, huo, neng } = LiquidType;

/**
 * The board becomes the one level of a fresh bundle, under the id 17001 and with no words of its
 * own.
 */
function open(level: PipeLevel): void {
  startedWith(
    pipeBundle('pipelineConnect', { 17001: level }, () => ({})),
    'pipelineConnect',
  );
  enter(GameTypeDef.PipelineConnect);
}
const level = () => stage.root.first(GameLogicBase)!.node;
const drag = (...way: Spot[]) => touch(level().first(FitBoard)!.node, ...way.map(([x, y]) => ({ x, y })));
/**
 * The result is undefined while the level is still undecided after the given time, which some
 * tests expect.
 */
const outcome = (seconds = 5) => playOut({ root: level(), seconds }).win;

describe('hoses', () => {
  // Each end is followed by a point 60 units off, below the first and above the second. A tank
  // thus has the heights 478, 418, 400 and 460.
  const pipe = (from: PortData, to: PortData): GroupData => {
    const [[ax, ay], [bx, by]] = [from.at, to.at];
    return { ports: [from, to], lines: [{ ends: [0, 1], vertices: [from.at, [ax, ay - 60], to.at, [bx, by + 60]] }] };
  };
  const hose = (x: number, y: number): PortData => ({ is: 'head', at: [x, y], facing: -90, reach: 300 });
  const mouth = (x: number, y: number): PortData => ({ is: 'mouth', at: [x, y], facing: 90 });
  const tank = (x: number, liquid: LiquidType) => pipe({ is: 'source', at: [x, 478], liquid }, hose(x, 400));
  const tub = (x: number, state: LiquidType, y = 200) => pipe(mouth(x, y), { is: 'end', at: [x, -380], state });
  // A free head hangs 86 below its port: 400 - 86 = 314. For the same reason the hose with its
  // port at -50 is taken at -136 further down.
  const rest: Spot = [0, 314];
  const heads = () => level().all(PLCPipeHead);

  // A win is not plain equality: huo and bin win with one another, while bin given bin loses. The
  // last column is the motion the figure has to show afterwards.
  test.each([
    [shui, shui, true, 'shengli'],
    [huo, bin, true, 'shengli'],
    [bin, huo, true, 'shengli'],
    [neng, neng, true, 'shengli'],
    [shui, du, false, 'shibai_du'],
    [shui, neng, false, 'shibai'],
    [huo, shui, false, 'shibai_huo'],
    [bin, bin, false, 'shibai_bin'],
  ])('state %i given liquid %i: won %s', (state, liquid, win, motion) => {
    open({ theme: 'frogs', groups: [tank(0, liquid), tub(0, state)] });
    drag(rest, [0, 200]);
    expect(outcome()).toBe(win);
    expect(level().first(PLCAnimal)!.node.get(Figure)!.playing()).toBe(motion);
  });

  test.each([true, false])('a container judges at once unless it has to fill first: fills %s', (fills) => {
    open({ theme: 'frogs', groups: [tank(0, shui), tub(0, shui)] });
    const animal = level().first(PLCAnimal)!;
    const container = animal.node.parent!;
    // Without its 'bing' child the container has nothing to fill, so the figure gets its verdict
    // in the same call as the liquid.
    if (!fills) container.child('bing')!.destroy();
    stage.step();
    container.get(PLCMachine)!.createLiquid(shui);
    expect(animal.isLive).toBe(!fills);
    // By now the filling container has passed its liquid on as well, so both cases end alike.
    stage.run(2);
    expect(animal.isLive).toBe(true);
  });

  // Here the level is entered by hand and stopped early, because the state under test lasts only
  // until the heads have their ports.
  test('a tip can be had before the hoses are drawn', () => {
    const data = { theme: 'frogs', groups: [tank(0, shui), tub(0, shui)], solution: ['0,314 0,200'] } as const;
    startedWith(
      pipeBundle('pipelineConnect', { 17001: data }, () => ({})),
      'pipelineConnect',
    );
    switchGame(GameTypeDef.PipelineConnect, 1, () => {});
    // Stops at the first frame that has a head. Stepping on could set its port, and the check
    // below would no longer cover the early moment.
    while (!stage.root.first(PLCPipeHead)) stage.step();
    expect(stage.root.first(PLCPipeHead)!.port).toBeUndefined();
    expect(() => TipOfStart.copy()).not.toThrow();
  });

  test('water puts a machine out, and the attacker runs at it', () => {
    // The machine stands at 100 and not in the middle, so the attacker's place at the end shows
    // whom it ran at.
    open({ theme: 'robots', groups: [tank(0, shui), tub(100, neng)] });
    drag(rest, [100, 200]);
    expect(outcome()).toBe(false);
    stage.run(0.6);
    expect(level().first(PLCAttackAnimal)!.node.x).toBeCloseTo(100);
  });

  test('a hose ends at its length, stays on its side, and goes home when let go', () => {
    // The mouth at -100 is 500 below the port at 400, out of reach for a hose of 300.
    open({ theme: 'frogs', groups: [tank(0, shui), tub(0, shui, -100)] });
    // Parts that belong to the editor must not be left in a running level.
    expect([level().first(PLCEditorDraw), level().first(PLCEditorLine)]).toEqual([undefined, undefined]);
    const [{ node }] = heads();
    const at = (y: number) => node.parent!.toWorld({ x: 0, y });
    const finger = stage.finger().down(at(314).x, at(314).y);
    // The first target lies too far down, the second lies above the port. Both times the head has
    // to stay at 400 - 300 = 100.
    for (const y of [-100, 450]) {
      stage.step();
      finger.move(at(y).x, at(y).y);
      stage.step();
      expect(node.y).toBeCloseTo(100);
    }
    finger.up();
    // Nothing was plugged in, so there is no verdict; the time played here also lets the head
    // travel home before its height is checked.
    expect(outcome(3)).toBeUndefined();
    expect(node.y).toBe(314);
  });

  test('a plugged hose is taken by its handle, and of two heads the nearer one', () => {
    open({ theme: 'frogs', groups: [tank(0, shui), tank(80, du), tub(0, shui)] });
    // The finger lands 36 from the first head and 44 from the second, so the first one is taken.
    drag([36, 314], [0, 200]);
    expect(heads().map(({ isConnect }) => isConnect)).toEqual([true, false]);
    // The plugged head is at 200 and is gripped 60 above it, then pulled up and out of the mouth.
    drag([0, 260], [0, 300]);
    expect(heads().map(({ isConnect }) => isConnect)).toEqual([false, false]);
  });

  test('a taken mouth refuses a hose, and so does a hose whose liquid is still on its way', () => {
    open({
      theme: 'frogs',
      groups: [tank(0, shui), tank(200, du), pipe(mouth(0, 200), hose(0, -50)), tub(0, shui, -230)],
    });
    drag(rest, [0, 200]);
    // The second tank aims at the mouth that the first hose has just taken, and stays unplugged.
    drag([200, 314], [0, 200]);
    // This is the hose in the middle, tried before the liquid has come through to it. The same
    // drag works after the wait below.
    drag([0, -136], [0, -230]);
    expect(heads().map(({ isConnect }) => isConnect)).toEqual([true, false, false]);
    stage.run(2);
    drag([0, -136], [0, -230]);
    expect(outcome()).toBe(true);
  });

  test('the hourglass hangs over the hose that has to wait', () => {
    open({ theme: 'frogs', groups: [tank(0, shui), pipe(mouth(0, 200), hose(0, -50)), tub(100, shui, -230)] });
    drag(rest, [0, 200]);
    drag([0, -136], [100, -230]);
    // The second head is the one that was refused. Its place is read in the world, since the sign
    // hangs under another root.
    const waiting = heads()[1].node.worldPlace;
    expect(LevelRoot.inst.root.child('notYet')!.worldPlace.x).toBeCloseTo(waiting.x);
  });

  test('a hose asks to be dragged when it is tapped, but not when the tap has pulled it out', () => {
    open({ theme: 'frogs', groups: [tank(0, shui), tub(0, huo)] });
    // A way of one spot is a tap. The wait gives the remark time to appear, or an earlier one time
    // to go.
    const wordAfterTap = (...at: Spot) => {
      drag(at);
      stage.run(0.6);
      return LevelRoot.inst.root.child('remark')?.first(Label)?.text;
    };
    expect(wordAfterTap(...rest)).toBe('拖一拖');
    drag(rest, [0, 200]);
    // The spot is 30 above the mouth, on the plugged hose: the tap pulls it out and therefore
    // needs no advice.
    expect(wordAfterTap(0, 230)).toBeUndefined();
    expect(heads()[0].isConnect).toBe(false);
  });
});

describe('drawn lines', () => {
  // The wall runs from -100 to 100 at height 100, right across the straight way from the tap to
  // the jar.
  const board: DrawnLevel = {
    theme: 'frogs',
    taps: [[0, 350]],
    jars: [[0, -200]],
    devices: [],
    walls: [[-100, 100, 100, 100]],
    seconds: 4,
  };
  // Passes the height of the wall at 160, clear of its end at 100.
  const round: Spot[] = [
    [0, 350],
    [160, 100],
    [0, -200],
  ];
  // Adds a second jar and a device with three openings: the one at 350 is fed by the inlet, those
  // at 200 and 50 start the outlets.
  const splitter = {
    jars: [
      [0, -200],
      [220, -200],
    ],
    devices: [
      [
        [250, 350],
        [250, 200],
        [250, 50],
      ],
    ],
  } as const;
  const inlet: Spot[] = [
    [0, 350],
    [250, 350],
  ];
  const outlets: Spot[][] = [
    [
      [250, 200],
      [150, 100],
      [0, -200],
    ],
    [
      [250, 50],
      [220, -200],
    ],
  ];

  // Each row changes the board, draws its lines in turn and names the result. The way just short
  // of the jar stops about 65 units from its centre and still counts. The one that is too long
  // measures about 2500 units against some 640 for the plain way round, too much for the 4
  // seconds.
  test.each<[string, Partial<DrawnLevel>, Spot[][], boolean]>([
    ['round the wall', {}, [round], true],
    [
      'on from the last clear point',
      {},
      [
        [
          [0, 350],
          [0, 0],
          [160, 100],
          [0, -200],
        ],
      ],
      true,
    ],
    [
      'through the wall',
      {},
      [
        [
          [0, 350],
          [0, -200],
        ],
      ],
      false,
    ],
    ['to just short of the jar', {}, [[...round.slice(0, 2), [60, -100], [30, -142]]], true],
    ['from the jar', {}, [[...round].reverse()], true],
    ['again after letting go', {}, [round.slice(0, 2), round], true],
    ['too long a way', {}, [[[0, 350], [-330, 350], [330, 300], [-330, 250], ...round.slice(1)]], false],
    ['to a rocket, which has no tub', { theme: 'rockets', seconds: 3 }, [round], true],
    ['through a splitter', splitter, [...outlets, inlet], true],
    ['from a splitter that nothing feeds', splitter, outlets, false],
    ['to one of two jars', splitter, [inlet, outlets[1]], false],
  ])('%s', (_, changes, lines, win) => {
    // The spread replaces whole fields, so the splitter's two jars take the place of the single
    // one.
    open({ ...board, ...changes });
    for (const line of lines) drag(...line);
    // The key comes after the lines, because it ends the drawing.
    level().get(PipelineConnectGameLogic2)!.onClickStart();
    expect(outcome()).toBe(win);
  });

  test('a jar that starts no lines still ends one', () => {
    open(board);
    // The flag is cleared on the tap's port too, yet a line from the tap still works: it stops
    // lines that begin at a jar. Untouched, a jar can begin one, as a row above shows.
    for (const port of level().all(PLCPort2)) port.terminalPortLine = false;
    drag(...[...round].reverse());
    expect(level().first(PLCDrawLogic)!.paths).toEqual([]);
    drag(...round);
    expect(level().first(PLCDrawLogic)!.paths).toHaveLength(1);
  });

  test('a port without a circle is touched in its shifted polygon', () => {
    open(board);
    // Set up before the next step, in which the port looks for its circle and complains. The mock
    // also keeps the expected message out of the test output.
    const complaint = vi.spyOn(console, 'error').mockImplementation(() => {});
    const port = component(PLCPort2);
    const points = rectCorners({ x: -20, y: -20, width: 40, height: 40 });
    level().add(node('port', { x: 100 }, [component(PolygonCollider, { points, offset: { x: 50, y: 0 } }), port]));
    stage.step();
    expect(complaint).toHaveBeenCalledWith('没有圆形碰撞区域');
    complaint.mockRestore();
    // The corners reach from -20 to 20; with the node at 100 and the offset of 50 the polygon
    // covers 130 to 170. The node's own place at 100 is therefore outside.
    expect([100, 135, 165, 175].map((x) => port.canLine({ x, y: 0 }))).toEqual([false, true, true, false]);
  });

  test('the clock waits for the key, which ends the drawing', () => {
    open(board);
    expect(level().first(CountDown)!.timeCount).toBe(4);
    level().get(PipelineConnectGameLogic2)!.onClickStart();
    drag(...round);
    expect(level().first(PLCDrawLogic)!.paths).toEqual([]);
  });

  // The columns are the changes, the lines, the spot that is tapped afterwards, and the remark,
  // with none expected where it is left out. The tap at 250, 350 hits the splitter's inlet: it
  // stays silent while lines are still to be drawn from there and speaks once the outlets are
  // joined.
  test.each<[string, Partial<DrawnLevel>, Spot[][], Spot, string?]>([
    ['until the water runs', {}, [round], [160, 100], '想改就点重来'],
    ['but not then', { byItself: true }, [round], [160, 100]],
    ['nor where it leads on into a splitter', splitter, [inlet], [250, 350]],
    ['until all of that is joined', splitter, [inlet, ...outlets], [250, 350], '想改就点重来'],
  ])('a drawn pipe says that it stays, %s', (_, changes, lines, place, word) => {
    open({ ...board, ...changes });
    for (const line of lines) drag(...line);
    drag(place);
    expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
  });

  test('without a key the water runs when the lines stand', () => {
    open({ ...board, byItself: true });
    // With no line drawn even the full wait decides nothing, so the water does not start by time
    // alone.
    expect(outcome()).toBeUndefined();
    drag(...round);
    expect(outcome()).toBe(true);
  });
});
