/*
 * Builds the node tree of one climb from its theme and floors. Floors run from the bottom up, and
 * a floor's index gives its block's height and number and the storey with its hatch. Whatever lies
 * under 'root' shares one space with x = 0 in the middle of the shaft, so that moving 'root' moves
 * the climb as a whole, while start tip and touch area stay outside it. The game's rules are left
 * to the components; only the scenery is kept moving from here, by endless tweens.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { stars } from '../../../art/figures/effects';
import { cloud } from '../../../art/things/nature';
import { arrow } from '../../../art/things/tools';
import {
  BoxCollider,
  component,
  ease,
  Figure,
  label,
  type Node,
  node,
  type Point,
  pictureNode,
  tween,
} from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import {
  airship,
  blockPicture,
  finishPicture,
  flagPicture,
  flierPicture,
  gaitLooks,
  heaven,
  landPicture,
  neighbourPicture,
  roofPicture,
  startPlate,
  storeyPicture,
  themes,
} from './art';
import { type Floor, speedInfosOf } from './gaits';
import { JumpHint } from './JumpHint';
import { ReachTheTopBlock } from './ReachTheTopBlock';
import { blockSize, jump, roleBox, towerWidth, waitingX, wingWidth } from './ReachTheTopDef';
import { ReachTheTopGameLogic } from './ReachTheTopGameLogic';
import { ReachTheTopRole } from './ReachTheTopRole';

export interface ReachTheTopLevel {
  /**
   * Index into themes, which gives the hero; sky, land, towers and things in the air take it too.
   */
  theme: number;
  floors: readonly Floor[];
}

/** Its number counts down to the top. */
function block(floor: Floor, i: number, { length }: readonly Floor[]): Node {
  // The wait is skipped here, because speedInfosOf turns it into a first phase of speed 0.
  const [gait, side, , targetX] = floor;
  const { colour } = gaitLooks[gait];
  const isTop = i === length - 1;
  // Of five floors the lowest has its middle half a block up and shows 5; the highest, at 4.5
  // heights, shows 1. A block from the left (side −1) carries its arrow at x = 178, unmirrored, so
  // that it runs ahead.
  return node('floor', { x: side * waitingX, y: (i + 0.5) * blockSize.height }, [
    component(ReachTheTopBlock, { speedInfos: speedInfosOf(floor), targetX }),
    isTop && pictureNode('flag', flagPicture(), { x: side < 0 ? 62 : 88, y: 76 }),
    pictureNode('block', blockPicture(gait)),
    node('number', { y: 2 }, [label(String(length - i), 36, { color: white, cut: tone[colour].deep })]),
    pictureNode('arrow', arrow(colour, 48), { x: -side * 178, scaleX: -side }),
  ]);
}

/** The towers between which the figure climbs. Each block has its hatch; at some windows somebody watches. */
function towers({ theme, floors }: ReachTheTopLevel): Node[] {
  const { height } = blockSize;
  // Half the width of the shaft: the inner edges of the storeys stand at x = −184 and 184.
  const inner = 184;
  const width = towerWidth + wingWidth;
  const storey = (side: number, i: number): Node => {
    // The two storeys above the last floor have no entry, so the optional access leaves them
    // without a hatch.
    const isHatch = floors[i]?.[1] === side;
    const watcher =
      !isHatch && i % 3 !== 1 && pictureNode('neighbour', neighbourPicture(i + side + 1), { x: 39 - width / 2, y: 2 });
    // The index staggers the delays, and the two moves cancel out, so that a watcher doesn't drift
    // however often they repeat.
    if (watcher)
      tween(watcher)
        .delay(1 + (i % 5))
        .by(0.16, { y: 5 }, ease.quadOut)
        .by(0.2, { y: -5 })
        .delay(3)
        .forever()
        .start();
    // The left storey is mirrored, so negative x inside a storey points to the shaft on both
    // sides. That puts the watcher, at 39 − width / 2, 39 from the inner edge.
    return pictureNode(
      'storey',
      storeyPicture(theme, isHatch),
      { x: side * (inner + width / 2), y: (i + 0.5) * height, scaleX: side },
      [watcher],
    );
  };
  // Five floors make seven storeys on either side. The roofs start at this height, centred on the
  // tower without its wing.
  const top = (floors.length + 2) * height;
  return [
    pictureNode('finish', finishPicture(), { y: top + 20, anchor: [0.5, 1] }),
    ...[-1, 1].flatMap((side) => [
      ...Array.from({ length: floors.length + 2 }, (_, i) => storey(side, i)),
      pictureNode('roof', roofPicture(theme), { x: side * (inner + towerWidth / 2), y: top, anchor: [0.5, 0] }),
    ]),
  ];
}

function afloat(theme: number, { x, y }: Point): Node {
  const made = pictureNode('airship', airship(theme), { x, y });
  tween(made).by(3, { y: 16 }, ease.sineOut).by(3, { y: -16 }, ease.sineOut).forever().start();
  return made;
}

/** Things in the air, by which the climb is felt. */
const air = ({ theme, floors }: ReachTheTopLevel): Node[] =>
  Array.from({ length: Math.ceil(floors.length / 3) + 4 }, (_, i) => {
    // Sides alternate while the distance from the middle goes 84, 124, 104 in turn: the first four
    // x are −84, 124, −104 and 84.
    const place = { x: (i % 2 ? 1 : -1) * (84 + 20 * ((i * 2) % 3)), y: 250 + 150 * i };
    // This has to come before the choice of a flier, since i = 1 fits both; it becomes an airship
    // at y = 400 − 100 = 300.
    if (i % 4 === 1) return afloat(theme, { x: 104, y: place.y - 100 });
    return i % 3 === 1
      ? pictureNode('flier', flierPicture(theme), place)
      : pictureNode('cloud', cloud(), { ...place, scale: 0.8, opacity: theme === 4 ? 50 : 200 });
  });

/**
 * The children of 'blockRoot' must stay in floor order, as a floor's index is used to find its
 * block there. Without a number, as when the maker tries a level, the hint is left out.
 */
export function reachTheTopLevel(level: ReachTheTopLevel, number?: number): Node {
  // The origin of the figure lies `below` above the bottom of its box, which thus reaches from
  // −below to height − below.
  const { width, height, below } = roleBox;
  return node('reachTheTop', {}, [
    component(ReachTheTopGameLogic, { winDelay: 0.8, loseDelay: 0.5, floorTargetY: -100 }),
    backdrop(heaven(level.theme)),
    node('mask', { y: -370, scale: 1.45 }, [
      node('root', {}, [
        air(level),
        pictureNode('land', landPicture(level.theme)),
        towers(level),
        node('ground', { y: -50, size: [840, 100] }),
        node('playTimes', { y: -104 }, [label('', 30, { color: tone.cocoa.deep })]),
        node('blockRoot', {}, [level.floors.map(block)]),
        effectPool(stars, 0.6),
        node('role', {}, [
          component(Figure, { data: themes[level.theme].hero, auto: 'daiji', mix: { 'tiao1>tiao3': 0.1 } }),
          component(BoxCollider, { size: { width, height }, offset: { x: 0, y: height / 2 - below } }),
          component(ReachTheTopRole, jump),
        ]),
      ]),
    ]),
    node('startTip', { y: 322 }, [
      pictureNode('plate', startPlate()),
      node('text', {}, [label('点击屏幕开始', 52, { color: ink })]),
    ]),
    node('touch', { size: [1100, 1800] }, [number === 103001 && component(JumpHint)]),
  ]);
}
