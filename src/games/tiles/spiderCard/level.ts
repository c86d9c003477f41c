/*
 * Builds the node trees of a stage and of the game around it, and fits them to the screen. A
 * level's columns become nodes that share one web as the goal of their runs, while layout
 * components set heights and card spacing from the table's edge. The order of children matters:
 * the mask comes before the columns and the touch area after them, and the game logic finds
 * several of them by name.
 */
import { videoMark } from '../../../art/drawing/glyphs';
import { inkSoft, night } from '../../../art/drawing/palette';
import { plaque } from '../../../art/panels/panels';
import { hasVideos } from '../../../art/ui/videos';
import { Component, component, label, type Node, node, pictureNode, sprite, stage } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { party } from '../../../kits/screen/party';
import { playArea, ScreenLayout } from '../../../kits/screen/playArea';
import { readMove } from '../../../kits/stackSort/model';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { parlour } from '../common/parlour/parlour';
import { cutWords, host } from '../common/parlour/parts';
import { dimmer, emptyPlace, icons, lane, webPrint, webSpider } from './art';
import { SpiderCardColumn } from './SpiderCardColumn';
import { fullRun, readCards, type SpiderLevel } from './SpiderCardDef';
import { SpiderCardGameLogic } from './SpiderCardGameLogic';
import { SpiderCardRootLogic } from './SpiderCardRootLogic';

/** The table's far edge, from the top of the screen. */
const tableEdge = () => 250 + Math.min(120, Math.max(0, stage.height - 1334) * 0.4);
/**
 * Shared out evenly among all columns, locked ones included.
 */
const tableWidth = 716;

/** Keeps its node just above the table. */
class OnWall extends ScreenLayout {
  fit(): void {
    // Measured upwards from the middle of the screen. At a height of 1334 the edge is 250 down and
    // y is 479.
    this.node.y = stage.height / 2 - tableEdge() + 62;
  }
}

/** Fans a column as wide as the screen allows for the longest that it can get: a run that begins on its last card. */
class Fanned extends ScreenLayout {
  fit(): void {
    const { node } = this;
    const column = node.get(SpiderCardColumn)!;
    const { y, height } = playArea({ above: tableEdge() + 46, below: 160 });
    // A run of 13 flies off, so the most that can rest is 12, one of them the column's own last
    // card. Six dealt cards can thus grow to 17, which makes 16 steps.
    const steps = Math.max(...node.parent!.all(SpiderCardColumn).map(({ cards }) => cards.length)) + fullRun - 3;
    // The upper edge of the play area, because a column hangs down from its origin.
    node.y = y + height;
    node.height = node.child('lane')!.height = height;
    // One full card height is set aside for the last card. With cards 60 wide, a height of 600 and
    // 16 steps this gives 32.5, below the cap of 38.4.
    column.spacingY = Math.min(0.64 * column.cardWidth, (height - (column.cardWidth * 4) / 3) / steps);
    // Cards already dealt keep their old places until they are laid out with the new spacing.
    column.placeCards();
  }
}

/** Shows the first move, once the cards lie where this screen has them. */
class FirstMove extends Component {
  move = '';
  override start(): void {
    const { cols } = this.node.get(SpiderCardGameLogic)!;
    // The move names its columns by index, in the same order as cols.
    const tops = readMove(this.move).map((i) => cols[i]);
    this.node.add(
      guideHand(() => tops.map((col) => [col.node.x, col.node.y + col.getCardPosY(Math.max(0, col.cards.length - 1))])),
    );
  }
}

export function spiderStage({ columns, locked, solution }: SpiderLevel, number: number): Node {
  // Locked columns are added as empty strings, which readCards turns into empty piles. Eight
  // columns and two locked ones give a pitch of 71.6 and cards 64 wide.
  const all = [...columns, ...Array<string>(locked).fill('')];
  const pitch = tableWidth / all.length;
  const cardWidth = Math.floor(pitch) - 7;
  // The same centre that getCardPosY gives for place 0, so the empty place and the lock lie
  // exactly where the first card goes.
  const first = { y: (-cardWidth * 2) / 3 };
  const web = node('web', { x: -240 }, [
    component(OnWall),
    pictureNode('threads', icons.web, { y: 30, opacity: 130 }),
    host(webSpider, { y: -66, scale: 1.35 }),
  ]);
  // Centred about 0: of ten columns the first lies 4.5 pitches to the left. Only the added columns
  // get a lock picture, and its presence is what makes them locked.
  const column = (cards: string, i: number) =>
    node('column', { x: (i - (all.length - 1) / 2) * pitch, width: pitch, anchor: [0.5, 1] }, [
      component(SpiderCardColumn, { cards: readCards(cards), cardWidth, web }),
      component(Fanned),
      node('lane', { width: cardWidth, anchor: [0.5, 1] }, [sprite(lane, { kind: 'sliced', slice: [16, 16, 16, 16] })]),
      pictureNode('bg', emptyPlace(cardWidth), first),
      i >= columns.length &&
        pictureNode('lock', icons.lock, first, [hasVideos && pictureNode('mark', videoMark(36), { x: 20, y: -28 })]),
    ]);
  // The first stage alone gets the guiding hand, which takes the first entry of the solution that
  // is a string.
  return node('stage', {}, [
    component(SpiderCardGameLogic),
    // Columns can be sent to the first place, and must still lie on the table.
    node('room', { zIndex: -1 }, [
      backdrop((width, height) => parlour(number > 2 ? 'wine' : 'jade', width, height, tableEdge(), webPrint)),
    ]),
    web,
    pictureNode('aim', plaque(420, 76, 38), { x: 100 }, [
      component(OnWall),
      node('words', {}, [label('同花色从 K 排到 A 就收走', 32, { color: inkSoft })]),
    ]),
    node('mask', { size: [3000, 3000] }, [
      sprite(dimmer),
      cutWords('words', '点一列牌，把它全部翻开', 44, night, { y: -380 }),
    ]),
    all.map(column),
    node('touch', { size: [3000, 3000] }),
    party(),
    number === 1 && component(FirstMove, { move: solution.find((move) => typeof move === 'string') }),
  ]);
}

/**
 * The tool keys name their handlers as strings, so renaming a method of SpiderCardRootLogic means
 * changing it here too.
 */
export const spiderRoot = (): Node =>
  node('spiderCard', {}, [
    component(SpiderCardRootLogic),
    node('levelRoot'),
    toolKeys(
      { name: '明牌', icon: icons.open, method: 'onClickOpenCol' },
      { name: '撤回', icon: 'undo', method: 'onClickRevoke' },
      { name: '解锁', icon: icons.unlock, method: 'onClickUnlock' },
      { name: '提示', icon: icons.tip, method: 'onClickTip' },
    ),
    stageCurtain(),
  ]);
