import { mergeFlash } from '../../../../art/figures/effects';
import { plaque } from '../../../../art/panels/panels';
import { asBoard } from '../../../../art/scenery/behind';
import {
  assign,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Picture,
  pictureNode,
  Sprite,
  stage,
} from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import type { Place } from '../../../../kits/screen/layers';
import { ScreenLayout, TakesPlayArea } from '../../../../kits/screen/playArea';
import { FinishedStackLogic } from '../../../../kits/stackSort/FinishedStackLogic';
import { FoodQueueGameLogic } from '../../../../kits/stackSort/FoodQueueGameLogic';
import { FoodQueueGameLogic2 } from '../../../../kits/stackSort/FoodQueueGameLogic2';
import { FoodQueueGameLogic3 } from '../../../../kits/stackSort/FoodQueueGameLogic3';
import { FoodQueueGameLogic3New } from '../../../../kits/stackSort/FoodQueueGameLogic3New';
import { finishedFigure } from '../../../../kits/stackSort/finishedFigure';
import { finishedPicture } from '../../../../kits/stackSort/finishedPicture';
import {
  field,
  type StackLook,
  type StackPlaces,
  stackBoard,
  stackPlaces,
  stackTable,
} from '../../../../kits/stackSort/stackBoard';
import { stackGuide } from '../../../../kits/stackSort/stackGuide';
import { audience } from '../scenery/Audience';
import { readStacks, type StackLevel } from './board';
import { customers } from './customers';
import { FlyingOff } from './FlyingOff';
import { StackApplause } from './StackApplause';
import { StuckWords } from './StuckWords';

export interface StackTheme {
  /** By kind, from 1 on. */
  items: readonly Picture[];
  pitch: number;
  holder: StackLook['holder'];
  /** The holder of a finished stack, where that looks different. */
  finishedHolder?: StackLook['holder'];
  place: Place;
  /** What a row of stacks lies in or stands on. */
  bed: (width: number, height: number) => Picture;
  guests: readonly FigureData[];
  /** What a full stack of one kind becomes: nothing, a picture, or a figure in its own, the food's or the fruit's skins. */
  finish: 'plain' | 'picture' | 'figure' | 'food' | 'fruit';
  isShowNum?: boolean;
  /** Nobody gets a piece of what is alive. */
  isAlive?: boolean;
  /** They fly away once their stack is finished; with the finish 'picture'. */
  isFree?: boolean;
  /** Each guest waits for one kind: to eat it, or to keep it. Needs a `finish`. */
  served?: 'eaten' | 'kept';
}

/** So many moves of a solution teach the gesture. */
const shownMoves = 3;
/** Quick, but each item is seen to land. */
const pace = { moveSpeed: 4200, selectTime: 0.12, slowY: 26, slowTime: 0.16, succDelta: 1.2 };

/** The rules, and what they show in the place of each finished stack. */
function rulesOf(theme: StackTheme, capacity: number, { spots, size }: StackPlaces): [FoodQueueGameLogic, Node[]] {
  const { finish, items, pitch, isShowNum = false, holder, finishedHolder = holder } = theme;
  const plain = {
    ...pace,
    ...((theme.served || theme.isFree) && { succDelta: 2.1 }),
    maxFoodName: capacity,
    isShowNum,
  };
  if (finish === 'plain') return [component(FoodQueueGameLogic, plain), []];
  const props = { ...plain, isHide: true };
  const filled = (i: number) => ({ ...finishedHolder(capacity * pitch, i), pitch, count: capacity });
  const displays = (parts: (i: number) => Node[]) =>
    spots.map((spot, i) => node('display', { ...spot, scale: size }, parts(i)));
  if (finish === 'picture')
    return [
      component(FoodQueueGameLogic2, { ...props, showSf: items.map((item) => finishedPicture(filled(0), item)) }),
      displays(() => [
        node('picture', {}, [component(Sprite, { fit: true })]),
        node('burst', { y: (pitch * capacity) / 2, scale: 1.3 }, [component(Figure, { data: mergeFlash })]),
      ]),
    ];
  const logic =
    finish === 'figure'
      ? component(FoodQueueGameLogic3New, { ...props, skinNameArr: ['', ...items.map(({ name }) => name)] })
      : component(FoodQueueGameLogic3, { ...props, isShuiGuo: finish === 'fruit' });
  const skins = Object.fromEntries(items.map((item, i) => [logic.skinOf(i + 1), item]));
  return [
    logic,
    displays((i) => [node('figure', {}, [component(Figure, { data: finishedFigure(filled(i), skins) })])]),
  ];
}

function flyingOff(logic: FinishedStackLogic, theme: StackTheme, capacity: number) {
  const { items, pitch, holder, finishedHolder = holder } = theme;
  const left = finishedPicture({ ...finishedHolder(capacity * pitch, 0), pitch, count: 0 }, items[0]);
  return { logic, items, left, pitch };
}

/** A small plate for each stack's count. */
export const countPlates = (spots: readonly { x: number; y: number }[]): Node =>
  node('numNode', {}, [
    spots.map((spot) => pictureNode('num', plaque(92, 42, 21, 4), spot, [node('text', {}, [label('', 30)])])),
  ]);

/** How much higher the rows may reach than on the shortest screen. */
const headroom = () => Math.min(110, (stage.height - 1334) / 2);

/** On a screen that has become shorter the rows shrink, or the upper one would slide under the plaque. */
class BelowPlaque extends ScreenLayout {
  private readonly taken = headroom();

  fit(): void {
    const room = field.top - field.bottom;
    const scale = Math.min(1, (room + headroom()) / (room + this.taken));
    assign(this.node, { scale, y: (1 - scale) * field.bottom });
  }
}

/** Two rows fill the screen better, and take what a tall one has to spare; one row where they would be much smaller. */
function placesOf(count: number, capacity: number, look: StackLook): StackPlaces {
  const largest = stackPlaces(count, capacity, look);
  if (count < 6) return largest;
  const inTwo = stackPlaces(count, capacity, look, count, headroom());
  return largest.size > 1.15 * inTwo.size ? largest : inTwo;
}

export function stackLevel(level: StackLevel, theme: StackTheme, turn: number, isGuided = false): Node {
  const stacks = readStacks(level.stacks);
  const look: StackLook = { ...theme, item: (kind) => theme.items[kind - 1] };
  const places = placesOf(stacks.length, level.capacity, look);
  const [logic, displays] = rulesOf(theme, level.capacity, places);
  const { served, guests } = theme;
  const kinds = [...new Set(stacks.flat())].sort();
  const crowd = () =>
    served && logic instanceof FinishedStackLogic
      ? customers(
          logic,
          kinds,
          guests,
          { ...theme.holder(level.capacity * theme.pitch, 0), pitch: theme.pitch, count: level.capacity },
          look.item,
          served === 'eaten',
        )
      : [
          audience(guests, turn),
          component(StackApplause, { logic, isShared: !theme.isAlive }),
          theme.isFree &&
            logic instanceof FinishedStackLogic &&
            component(FlyingOff, flyingOff(logic, theme, level.capacity)),
        ];
  const parts = [...stackBoard(stacks, look, places), node('showNode', {}, displays)];
  if (theme.isShowNum) parts.push(countPlates(places.spots.map(({ x, y }) => ({ x, y: y - places.foot - 16 }))));
  return node('stacks', {}, [
    places.rows.length > 1 && new TakesPlayArea(),
    // Four guests or more stand before what the floor's corners hold.
    backdrop((width, height) => theme.place(width, height, served && kinds.length > 3 ? 300 : 0)),
    node('rows', {}, [
      places.rows.length > 1 && new BelowPlaque(),
      places.rows.map(({ y }) => pictureNode('bed', asBoard(theme.bed(700, Math.round(places.height) + 40)), { y })),
      stackTable(logic, places, parts),
    ]),
    crowd(),
    component(StuckWords, { logic }),
    isGuided && stackGuide(logic, level.solution.slice(0, shownMoves)),
  ]);
}
