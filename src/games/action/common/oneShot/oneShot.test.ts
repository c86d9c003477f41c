/*
 * Plays small boards with scripted touches and checks how they end, what is said, and how shots
 * behave under pauses and stray fingers. `play` builds a level, lets `tryLevel` run the solution
 * for some seconds and leaves the level in a shared variable. `bullet` and the later steps of a
 * test read that variable, so `play` has to come first. Several tests stop it early on purpose and
 * then drive the stage themselves from that moment.
 */
import { expect, test } from 'vitest';
import { tone } from '../../../../art/drawing/palette';
import { boy } from '../../../../art/figures/cast';
import { stars } from '../../../../art/figures/effects';
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { Label, type Node, stage } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../../kits/makers/trial';
import type { Move, Solution } from '../../../../kits/replay/solution';
import { glow, springLook } from './art';
import { type Board, JianCiMoveType, shot } from './board';
import { oneShotLevel } from './level';
import { SpentShot } from './SpentShot';
import { HeldShot } from './shows';
import type { Theme } from './theme';

const plain: Theme = {
  shooter: boy,
  target: boy,
  missile: glow(),
  colour: tone.sun,
  wall: springLook,
  hit: { effect: stars, sound: 'tan' },
  background: glow,
};

/**
 * The level built last. Each `play` replaces it, so nodes looked up before belong to the old one.
 */
let level: Node;
/**
 * Shooter and target stand 480 apart on the same height with nothing between them. `more` is
 * spread last, so a case names only what differs.
 */
function play(more: Partial<Board>, solution: Solution, seconds = 6, theme = plain) {
  const board: Board = { theme: '', idea: '', shooter: [-240, -430], target: [240, -430], walls: [], ...more };
  const build = () => {
    level = oneShotLevel(board, theme);
    return level;
  };
  return tryLevel({ kind: GameTypeDef.SheepGun, folder: 'sheepGun', level: build, solution, seconds });
}
const bullet = () => level.find('field/bullet')!;
const aim = (x: number, y: number): Move => ({ tap: [x, y] });
/** The shot starts at (−178, −368). */
const [across, up] = [aim(100, -368), aim(-178, 0)];
/**
 * Boxes are given by their centre, so this wall reaches from y = -430 to 450 and bars the level
 * shot.
 */
const pillar: Partial<Board> = { walls: [[100, 10, 30, 880]] };
const board: Partial<Board> = { cover: { how: 'rub', box: [100, -330, 30, 200] } };
/**
 * The stroke stays on the cover, which spans y = -430 to -230. `steps` are sixtieths of a second:
 * 40 of them rub it away, 30 don't.
 */
const rub = (steps: number): Move => ({
  drag: [
    [100, -380],
    [100, -280],
  ],
  for: steps / 60,
});
const strokeUp = (x: number): Move => ({
  drag: [
    [x, -350],
    [x, 200],
  ],
});

// The last column is the exact result: `undefined` stands for a game neither won nor lost, as when
// the tap is on the shot's own starting point and gives no direction. Aims are points on a line
// from (-178, -368), so (-338, -248) means 160 left and 120 up. After a lift of 226 the target's
// foot is at -204, and the line through (0, -262) crosses x = 240 at about -119, well above that
// foot.
test.each<[string, Partial<Board>, Solution, boolean | undefined]>([
  ['a hit', {}, [across], true],
  ['a hit while the shooter is still protected', { target: [-60, -430] }, [across], true],
  ['a shot that comes back', pillar, [across], false],
  ['a hit after three bounces, with the last strength', { target: [-100, 0] }, [aim(-338, -248)], true],
  ['a shot that runs out comes home', {}, [up], false],
  ['a second shot', {}, [up, across], false],
  ['no direction', {}, [aim(-178, -368)], undefined],
  ['a shot after a tap on it', {}, [aim(-160, -350), across], true],
  ['a hammer over the target', { movers: [[240, 0, JianCiMoveType.Down]] }, [aim(240, 0)], true],
  ['a hammer over the shooter', { movers: [[-240, 0, JianCiMoveType.Down]] }, [aim(-240, 0)], false],
  ['a bomb', { ...pillar, bomb: [-178, 100] }, [up], true],
  ['a portal', { ...pillar, portal: [-178, 0] }, [up], true],
  ['a board rubbed away', board, [rub(40), aim(-50, -368)], true],
  ['a board rubbed too little', board, [rub(30), aim(-50, -368)], false],
  ['one stroke too many on a board rubbed away', board, [rub(40), strokeUp(100), aim(-50, -368)], true],
  ['one stroke too many after lifting somebody', { lift: 226 }, [strokeUp(240), strokeUp(240), aim(0, -262)], true],
])('%s', (_, more, solution, win) => {
  expect(play(more, solution).win).toBe(win);
});

const thereAndBack: Move = {
  drag: [
    [-160, -350],
    [0, 0],
    [-160, -350],
  ],
};

// A case without a fourth entry expects no remark at all, since the optional chain then yields
// `undefined` too.
test.each<[string, Partial<Board>, Solution, string?]>([
  ['a tap', {}, [aim(-160, -350)], '拖动瞄准'],
  ['an aim taken back', {}, [thereAndBack]],
  ['a tap before a shot', {}, [aim(-160, -350), up]],
  ['where the shooter has to be moved first', { walk: 100 }, [aim(-160, -350)]],
])('only a mere tap on the shot is told to drag: %s', (_, more, solution, word) => {
  play(more, solution, 0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a pause holds a shot on its way home, too', () => {
  // After 2.9 seconds the shot straight up is spent and on its way back, which the next line makes
  // sure of before the pause is tried.
  play({}, [up], 2.9);
  expect(bullet().get(SpentShot)!.isGoingHome).toBe(true);
  App.inst.dispatchEventWith(EventDef.PauseGame);
  const { y } = bullet();
  stage.run(1);
  expect(bullet().y).toBe(y);
  App.inst.dispatchEventWith(EventDef.ResumeGame);
  stage.run(1);
  expect(bullet().active).toBe(false);
});

test('a second finger neither aims nor fires', () => {
  play({}, [], 0.1);
  // Fingers work in world coordinates. The spread relies on the point listing x before y.
  const at = (x: number, y: number) => Object.values(level.toWorld({ x, y })) as [number, number];
  const first = stage.finger(0).down(...at(100, -368));
  stage.step();
  stage
    .finger(1)
    .down(...at(-178, 0))
    .up();
  stage.run(0.4);
  expect(bullet().active).toBe(false);
  // Only now may a shot leave. The first finger aims level and the second one aimed straight up,
  // so a vertical speed near zero proves whose aim counted.
  first.up();
  stage.run(0.3);
  expect(bullet().get(RigidBody)!.velocity.y).toBeCloseTo(0);
});

test('an aim that something has come over fires nothing, and the ball goes back to the hands', () => {
  play({}, [], 0.1);
  const { x, y } = level.toWorld({ x: 100, y: 0 });
  stage.finger().down(x, y);
  stage.run(0.1);
  const held = level.first(HeldShot)!.node;
  // `AimShow` pulls the ball back by a twelfth of the distance, at most 30. This aim is about 461
  // from the shot's start, so the pull is well above 20.
  expect(Math.hypot(held.x, held.y)).toBeGreaterThan(20);
  stage.touches.interrupt();
  // The ball needs 0.2 seconds to return, a delay of 0.13 and a move of 0.07.
  stage.run(0.5);
  expect([held.x, held.y, bullet().active]).toEqual([expect.closeTo(0), expect.closeTo(0), false]);
});

test('a pause holds the shot, and it flies on with its first strength', () => {
  play({}, [up], 0.5);
  App.inst.dispatchEventWith(EventDef.PauseGame);
  const { y } = bullet();
  stage.run(3);
  expect(bullet().y).toBe(y);
  App.inst.dispatchEventWith(EventDef.ResumeGame);
  stage.step();
  // Measured one step after the pause: speed lost to damping during the three held seconds would
  // show here.
  expect(bullet().get(RigidBody)!.velocity.y).toBeGreaterThan(0.98 * shot.speed);
});

/**
 * `target` has to be cleared explicitly, or the spread would bring the figure back beside the
 * goal.
 */
const ballGame: Theme = { ...plain, target: undefined, goal: glow() };

test('a ball settles on the floor of its goal', () => {
  expect(play({ target: [200, 100] }, [aim(200, 164)], 6, ballGame).win).toBe(true);
  // The win is already decided; the extra time lets the ball come to rest.
  stage.run(1.5);
  const { x, y } = level.toLocal(bullet().worldPlace);
  expect(Math.abs(x - 200)).toBeLessThan(90);
  // The goal's foot is at 100, and the ball's centre rests its radius and 3 above it, to within
  // half a unit.
  expect(y).toBeCloseTo(100 + shot.radius + 3, 0);
});

test('a finger that joins the one on a small goal, but misses it, shoots nothing', () => {
  play({ stretch: true }, [], 0.2, ballGame);
  const { x } = bullet();
  const goal = level.toWorld({ x: 240, y: -380 });
  const one = stage.finger(0).down(goal.x, goal.y);
  stage.run(0.1);
  // The first finger is on the goal, 50 above its foot; this one lands 260 to the side and 200
  // higher, beyond the small goal. Its later move must count neither as stretching nor as aiming.
  const other = stage.finger(1).down(goal.x - 260, goal.y + 200);
  stage.run(0.1);
  other.move(goal.x - 360, goal.y + 300);
  stage.run(0.1);
  one.up();
  stage.run(0.1);
  other.up();
  stage.run(0.5);
  expect(bullet().x).toBe(x);
});
