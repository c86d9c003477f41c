/*
 * Describes the opening animation of the card game, in which a chest rises, the wells fly out of
 * it to their places on the board, and the chest sinks again. The list of places drives both
 * halves: it makes one hidden part per well, and the motion finds these by the same names and
 * index. All movement is an offset from a part's own place, so zero means that it has arrived.
 */
import { material, tone } from '../../../art/drawing/palette';
import { disc, drawing, line, rect } from '../../../art/drawing/shapes';
import { along } from '../../../art/figures/moves';
import { tray } from '../../../art/panels/cards';
import type { FigureData, Motion } from '../../../engine';
import { PokerComposeBoardType } from '../common/compose/boards';
import { places } from './places';

const chest = drawing('card chest', [0, 0, 420, 190], () =>
  [
    rect(0, 14, 420, 176, 34, material.woodLip),
    rect(0, 0, 420, 176, 34, material.wood),
    rect(16, 7, 388, 8, 4, material.woodHi),
    line('M46 60h120M250 120h110M300 60h60M60 120h70', material.woodGrain, 6),
    rect(150, 66, 120, 44, 22, tone.sun.lip),
    rect(150, 60, 120, 42, 21, tone.sun.base),
    disc(210, 81, 9, tone.sun.deep),
  ].join(''),
);

/** Where the chest stands open, under the middle of the boards. */
const mouth = { x: 0, y: -250 };
/**
 * Chooses the tray's look by board type; a type used in places needs an entry here.
 */
const looks = {
  [PokerComposeBoardType.默认开启]: 'open',
  [PokerComposeBoardType.临时槽位]: 'video',
  [PokerComposeBoardType.等级解锁]: 'shut',
} as const;

/** The chest comes up, the wells spring out of it to their places, and it goes again. */
const setOut: Motion = {
  seconds: 2,
  pose(t, part) {
    const box = part('chest');
    // The arguments after t are pairs of time and value: up from -620, a little too far to 30, at
    // rest from 0.18 to 0.78, and down again by 0.9.
    box.y = along(t, 0, -620, 0.14, 30, 0.18, 0, 0.78, 0, 0.9, -620);
    box.angle = along(t, 0.18, 0, 0.2, -3, 0.23, 3, 0.26, 0);
    for (const [i, { x, y }] of places.entries()) {
      // Wells start one after another, 0.028 apart. Well 0 sets off at 0.24, overshoots to 1.06 at
      // 0.34 and settles at 0.38.
      const start = 0.24 + 0.028 * i;
      const way = along(t, start, 0, start + 0.1, 1.06, start + 0.14, 1);
      const well = part(`well${i}`);
      // At way 0 the offset puts the well exactly on the chest's mouth, and at 1 nothing is left
      // of it. The overshoot carries it 6 percent past its place.
      well.x = (1 - way) * (mouth.x - x);
      well.y = (1 - way) * (mouth.y - y);
      well.scaleX = well.scaleY = 0.3 + 0.7 * way;
      well.angle = (1 - way) * (i % 2 ? 40 : -40);
      // Wells stay unseen until their start, or they would show at the mouth before the chest has
      // come up.
      well.opacity = t < start ? 0 : 1;
    }
  },
};

export const entry: FigureData = {
  name: 'card-entry',
  width: 750,
  height: 900,
  parts: [
    ...places.map(({ x, y, boardType }, i) => ({
      name: `well${i}`,
      picture: tray(looks[boardType]),
      x,
      y,
      pivotX: 0.5,
      pivotY: 0.5,
      hidden: true,
    })),
    { name: 'chest', picture: chest, x: mouth.x, y: mouth.y - 60, pivotX: 0.5, pivotY: 0.5 },
  ],
  names: ['animation'],
  // There is one motion, whatever name is asked for.
  motion: () => setOut,
};
