import canoe from '~icons/fluent-emoji-flat/canoe?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import duck from '~icons/fluent-emoji-flat/duck?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import seal from '~icons/fluent-emoji-flat/seal?raw';
import ship from '~icons/fluent-emoji-flat/ship?raw';
import whale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import swan from '~icons/fluent-emoji-flat/swan?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { ink, white } from '../../art/drawing/palette';
import { drawing, faded, line, oval } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { horizonOn, type SeaName, seas, seascape } from '../../art/scenery/seascape';
import {
  Component,
  component,
  ease,
  type Node,
  node,
  type Point,
  pictureNode,
  seedOf,
  stage,
  tween,
} from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { backdrop } from './Backdrop';
import { steady } from './fillScreen';
import { ScreenLayout } from './playArea';

/** Who rests in a sheltered corner of the bay. They look to the left. */
const passers = [whale, sailboat, dolphin, duck, turtle, canoe, swan];
/** On a rock of their own, for boards whose pieces are boats and swimmers themselves. */
export const dwellers = [seal, crab, penguin, octopus];
const size = 92;

/** Half under water, with a ring of foam round it. */
const resting = (guest: string, sea: SeaName) =>
  drawing(`bay guest ${seedOf(guest)} ${sea}`, [-66, -70, 132, 130], () => {
    const { water, gleam } = seas[sea];
    const figure = dwellers.includes(guest)
      ? placed(rock, 0, 12, 96) + placed(guest, -2, -32, 64)
      : placed(guest, 0, 0, size);
    return [
      oval(0, 36, 60, 17, gleam, faded(0.6)),
      figure,
      oval(0, 45, 46, 11, water[1], faded(0.75)),
      line('M-40 38q10-8 20 0t20 0t20 0t20 0', white, 4, faded(0.8)),
    ].join('');
  });

const gulls = drawing(
  'bay gulls',
  [-40, -22, 80, 40],
  () =>
    line('M-30 4q8-12 15 0q8-12 15 0M8-8q6-9 12 0q6-9 12 0', white, 4) + line('M-15 4v1M20-8v1', ink, 4, faded(0.4)),
);

const farShip = (isSail: boolean) =>
  drawing(`bay far ship ${isSail}`, [-24, -40, 48, 44], () => placed(isSail ? sailboat : ship, 0, -18, 44));

/** Stays where the board leaves room, and away where it leaves none. */
class Mooring extends ScreenLayout {
  /** The islands, in the space of the level's root. */
  grounds: readonly (readonly Point[])[] = [];
  /** Which corner it likes best. */
  turn = 0;

  override start(): void {
    this.fit();
  }
  fit(): void {
    const { node: berth, grounds } = this;
    const root = berth.parent?.parent;
    if (!root) return;
    const [high, low] = [stage.height / 2 - horizonOn(stage.height) - 76, 300 - stage.height / 2];
    const corners = [
      [-296, low],
      [296, high],
      [296, low],
      [-296, high],
    ];
    const isFree = ([x, y]: readonly number[]) =>
      [-74, 0, 74].every((dx) =>
        [-76, 0, 84].every((dy) => {
          const spot = root.toLocal(berth.parent!.toWorld({ x: x + dx, y: y + dy }));
          return !grounds.some((ground) => pointInPolygon(spot, ground));
        }),
      );
    const free = corners.filter(isFree);
    // An inactive node would not hear of the next resize.
    berth.opacity = free.length ? 255 : 0;
    if (free.length) [berth.x, berth.y] = free[this.turn % free.length];
    berth.scaleX = berth.x < 0 ? -1 : 1;
  }
}

/** Keeps to the horizon, or above it. */
class AtHorizon extends ScreenLayout {
  above = 0;

  fit(): void {
    this.node.y = stage.height / 2 - horizonOn(stage.height) + this.above;
  }
}

/** Slowly to and fro. */
class Drift extends Component {
  way: Point = { x: 0, y: 0 };
  angle = 0;
  seconds = 2;

  override start(): void {
    const { node: drifter, way, angle, seconds } = this;
    const { x, y } = drifter;
    tween(drifter)
      .to(seconds, { x: x + way.x, y: y + way.y, angle }, ease.smooth)
      .to(seconds, { x, y, angle: -angle }, ease.smooth)
      .forever()
      .start();
  }
}

/** A calm bay round a board that lies on the water, as a child of the level's root; its seed makes it another one. */
export function bay(
  sea: SeaName,
  seed: number,
  grounds: readonly (readonly Point[])[],
  guests: readonly string[] = passers,
): Node {
  const guest = guests[seed % guests.length];
  const far = { x: (seed % 2 ? 1 : -1) * (110 + 12 * (seed % 5)) };
  return node('bay', {}, [
    steady(),
    backdrop(seascape(sea, seed)),
    node('far', {}, [
      component(AtHorizon, { above: 2 }),
      pictureNode('ship', farShip(seed % 3 > 0), far, [
        component(Drift, { way: { x: -0.9 * far.x, y: 0 }, seconds: 24 }),
      ]),
      pictureNode('gulls', gulls, { x: -0.6 * far.x, y: 78 }, [
        component(Drift, { way: { x: far.x, y: 16 }, angle: 4, seconds: 11 }),
      ]),
    ]),
    node('berth', {}, [
      component(Mooring, { grounds, turn: seed }),
      pictureNode('guest', resting(guest, sea), {}, [
        component(Drift, { way: { x: 0, y: 6 }, angle: guests === passers ? 3 : 0, seconds: 1.9 }),
      ]),
    ]),
  ]);
}
