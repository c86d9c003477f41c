/*
 * Holds what the scenes have in common: the look of a level, ground, cells, the clock, the touch
 * layer and the dangers. `themeOf` turns a level's number into colours and figures, and its
 * `kinds` go on to `cells`, which makes the sprites and the prefab that a board component takes as
 * properties. The small builders return plain nodes or components for a scene to place. Figures
 * made by `actor` start their motion through `Idle`, unless the motion is an empty string.
 */
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import dogFace from '~icons/fluent-emoji-flat/dog-face?raw';
import foxFace from '~icons/fluent-emoji-flat/fox?raw';
import koalaFace from '~icons/fluent-emoji-flat/koala?raw';
import pandaFace from '~icons/fluent-emoji-flat/panda?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import { cat } from '../../../../art/figures/cast/cat';
import { dog } from '../../../../art/figures/cast/dog';
import { fox } from '../../../../art/figures/cast/fox';
import { koala } from '../../../../art/figures/cast/koala';
import { panda } from '../../../../art/figures/cast/panda';
import { pig } from '../../../../art/figures/cast/pig';
import { rabbit } from '../../../../art/figures/cast/rabbit';
import { spider } from '../../../../art/figures/cast/spider';
import { asBoard } from '../../../../art/scenery/behind';
import { type WorldName, world } from '../../../../art/scenery/worlds';
import { type GroundKind, grassTop, ground } from '../../../../art/things/ground';
import { house } from '../../../../art/things/houses';
import { kindBlock } from '../../../../art/things/signs';
import {
  assign,
  BoxCollider,
  component,
  Figure,
  type FigureData,
  type Node,
  type NodeProps,
  node,
  type Picture,
  type Pieces,
  pictureNode,
  prefab,
  sprite,
} from '../../../../engine';
import { countDown } from '../../../../flow/rules/CountDown';
import { clickInput } from '../../../../kits/input/clickInput';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { AtEdge } from '../../../../kits/screen/playArea';
import { spikes, thread } from '../art';
import { ERGridNodeLogic } from '../boards/ERGridNodeLogic';
import { ERMoveNodeLogic } from '../logics/ERMoveNodeLogic';
import { floorY } from '../things';
import { Idle } from './pieces';

/**
 * Each row ties a figure to the face and roof of its house, so the three must be changed together.
 */
const friends = [
  [cat, catFace, 'orange'],
  [pig, pigFace, 'berry'],
  [rabbit, rabbitFace, 'pink'],
  [panda, pandaFace, 'leaf'],
  [dog, dogFace, 'sky'],
  [koala, koalaFace, 'grape'],
  [fox, foxFace, 'teal'],
] as const;

/**
 * The order matters: levels in daylight choose from the first two places only, so open country has
 * to stay at the front.
 */
const places: readonly [WorldName, GroundKind, kinds: number[]][] = [
  ['park', 'soil', [0, 2, 5, 6, 1]],
  ['canyon', 'sand', [5, 3, 6, 0, 2]],
  ['sea', 'sand', [0, 2, 3, 6, 1]],
  ['night', 'snow', [7, 2, 4, 1, 5]],
];

/** Place, colours and friend of a level. Spiders, storms and buses need the open country, `inDaylight`. */
export function themeOf(number: number, inDaylight: boolean) {
  // Level 40003 gets 40002 % 4 = 2, the sea, but in daylight 40002 % 2 = 0, the park.
  const [place, soil, kinds] = places[(number - 1) % (inDaylight ? 2 : 4)];
  // Numbers are expected from 40001 on. Below that the remainder can be negative, which finds no
  // friend and makes the destructuring throw. Level 40003 gets index 2, the rabbit.
  const [friend, face, roof] = friends[(number - 40001) % friends.length];
  // The companion is three places further on in the list of seven, so it never equals the friend:
  // level 40003 gets index 5, the koala. The sky's last argument repeats every five levels.
  return {
    soil,
    kinds,
    friend,
    other: friends[(number - 39998) % friends.length][0],
    home: house(friend.name, face, roof, true),
    sky: () => backdrop((width, height) => world(place, width, height, number % 5)),
  };
}
export type Theme = ReturnType<typeof themeOf>;

/**
 * The shape that both `BoxCollider` and `BodyBox` are given here, so one call can describe a touch
 * area or a solid body.
 */
export const box = (width: number, height: number, x = 0, y = 0) => ({ size: { width, height }, offset: { x, y } });

/** A picture that stands on its point. */
export const standing = (name: string, picture: Picture, props: NodeProps) =>
  pictureNode(name, picture, { anchor: [0.5, 0], ...props });

/** A node whose first child is a figure. */
export const actor = (
  name: string,
  data: FigureData,
  props: NodeProps,
  pieces: Pieces = [],
  motion = 'daiji',
  scale = 1,
) =>
  node(name, props, [
    node('figure', { scale }, [component(Figure, { data }), motion !== '' && component(Idle, { motion })]),
    pieces,
  ]);

/** What dangers look for. */
export const hurtBox = () => [component(BoxCollider, { tag: 1, ...box(80, 130, 0, 65) })];

/**
 * The great height covers heaps far taller than the screen, and the `zIndex` lies above the
 * clock's 30.
 */
export const inputNode = () => assign(clickInput('inputNode'), { height: 6000, zIndex: 40 });

/**
 * `y` is the surface, and the earth hangs `depth` below it. Edges of 250 and 520 give a piece 270
 * wide, centred at 385. Only soil and snow get a top layer; sand and stone stay bare. No physics
 * body is made, so a scene in which something must land adds its own floor.
 */
export function land(soil: GroundKind, y: number, left = -520, right = 520, depth = 520): Node {
  const width = right - left;
  const earth = ground(
    [
      [0, 0],
      [width, 0],
      [width, depth],
      [0, depth],
    ],
    soil,
  );
  return node('land', { x: (left + right) / 2, y }, [
    pictureNode('earth', earth, { anchor: [0.5, 1] }),
    (soil === 'soil' || soil === 'snow') && pictureNode('top', grassTop(width, soil), { y: -10 }),
  ]);
}
/** Ground in front of a board that comes out of it. It keeps touches from what lies below. */
export function coveringLand(soil: GroundKind): Node {
  const cover = node('cover', { y: floorY, size: [1040, 900], anchor: [0.5, 1] }, [land(soil, 0)]);
  // The listener does nothing, but it is the only thing here that concerns touches, so it must
  // stay.
  cover.on('start', () => {}, cover);
  return cover;
}

export function clock(seconds: number): Node {
  const time = countDown(seconds, { x: -250, zIndex: 30 });
  time.addComponent(AtEdge, { distance: 206 });
  return time;
}

/**
 * All optional: without them a cell is a plain `ERGridNodeLogic` with a block picture and no extra
 * pieces.
 */
interface CellLook {
  type?: typeof ERGridNodeLogic;
  picture?: (kind: number, size: number) => Picture;
  more?: () => Pieces;
}

/** The properties of a board that say what its cells are. */
export function cells(kinds: number[], blockWidth: number, { type = ERGridNodeLogic, picture, more }: CellLook = {}) {
  // Sprites keep the order of `kinds`, so a place in this array stands for the kind at the same
  // place there. With kinds [5, 3, 6], index 1 shows kind 3. The array is made once and shared by
  // all cells of the board.
  const gridSpriteArr = kinds.map(
    (kind) => picture?.(kind, blockWidth) ?? asBoard({ ...kindBlock(kind, blockWidth, blockWidth) }),
  );
  // Each cell is built with the first sprite as its look and gets the whole array, from which its
  // logic can take another. `more` is called inside the builder, so its components are made along
  // with the cell.
  const gridPrefab = prefab('cell', () =>
    node('cell', {}, [node('look', {}, [sprite(gridSpriteArr[0])]), component(type, { gridSpriteArr }), more?.()]),
  );
  // The names match the board's properties, because callers spread this result straight into them.
  return { gridPrefab, blockWidth };
}

/** Comes down its thread, `speed` units a second. */
export const sinkingSpider = (x: number, y: number, speed: number) =>
  actor(
    'spider',
    spider,
    { x, y },
    [
      pictureNode('thread', thread(), { y: 60, anchor: [0.5, 0], scaleY: 14, zIndex: -1 }),
      component(BoxCollider, box(70, 70, 0, 45)),
      component(ERMoveNodeLogic, { movePos: { x: 0, y: -speed / 60 } }),
    ],
    'yidong',
  );

/** Spikes that lose the level when they touch the role. */
export const deadlySpikes = (length: number, props: NodeProps) =>
  pictureNode('spikes', spikes(length), props, [
    component(BoxCollider, box(length, 50)),
    component(ERMoveNodeLogic, { isPlaySpine: false }),
  ]);
