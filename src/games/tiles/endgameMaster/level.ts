/*
 * Builds the node tree of one level from the two hands and the level number: the parlour, both
 * figures, both hands, the table and the option buttons. Some components hold references to
 * others, so whatever another one needs is made first and placed in the tree afterwards. The
 * heights come from one table of shares, which InRow turns into positions, so the rows keep their
 * order whatever the height of the play area.
 */
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { boy } from '../../../art/figures/cast/boy';
import { fox } from '../../../art/figures/cast/fox';
import { gentleman } from '../../../art/figures/cast/gentleman';
import { king } from '../../../art/figures/cast/king';
import { oldMan } from '../../../art/figures/cast/oldMan';
import { pig } from '../../../art/figures/cast/pig';
import { explosion } from '../../../art/figures/effects';
import { key } from '../../../art/panels/keys';
import { plaque, toast } from '../../../art/panels/panels';
import {
  Button,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  type NodeProps,
  node,
  pictureNode,
} from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { playArea, ScreenLayout } from '../../../kits/screen/playArea';
import { type ParlourLook, parlour } from '../common/parlour/parlour';
import { cutWords } from '../common/parlour/parts';
import { EMOptionBtns } from './EMOptionBtns';
import { EMPokerLogic } from './EMPokerLogic';
import { EMPokerMgr } from './EMPokerMgr';
import { EndgameMasterGameLogic } from './EndgameMasterGameLogic';

/** Both hands, as card codes with blanks between. */
interface Endgame {
  player: string;
  computer: string;
}

/**
 * The level whose number starts the cycle of rivals, and the one that gets the guiding hand.
 */
const firstPrefab = 54016;
const rivals = [pig, fox, oldMan, gentleman, king];
/**
 * Read with the same index as the rivals, so both lists need the same length.
 */
const looks: ParlourLook[] = ['jade', 'lake', 'plum', 'jade', 'wine'];
/** Heights, as shares of the play area. */
const rows = { edge: 0.8, rival: 0.685, refusal: 0.635, rivalPlay: 0.51, play: 0.425, keys: 0.295, hand: 0.11 };

function heightAt(share: number): number {
  // With y at -600 and a height of 1200, a share of 0.11 gives -468.
  const { y, height } = playArea();
  return y + share * height;
}

/** The rows move apart on a taller screen. */
class InRow extends ScreenLayout {
  share = 0;
  fit(): void {
    this.node.y = heightAt(this.share);
  }
}
const inRow = (share: number) => component(InRow, { share });

/**
 * Starts inactive; the title also serves as the node's name.
 */
const option = (title: string, colour: ToneName, method: string) =>
  pictureNode(title, key(260, 96, colour), { active: false }, [
    component(Button, { method }),
    cutWords('title', title, 48, tone[colour].deep, { y: 5 }),
  ]);

const notice = (words: string) =>
  pictureNode(words, plaque(200, 84, 42), { active: false, zIndex: 2 }, [node('words', {}, [label(words, 48)])]);

/**
 * Its zIndex puts it above the notices and below the refusal.
 */
const blast = (words: string, scale: number) =>
  node(words, { active: false, zIndex: 3 }, [
    node('blast', { scale }, [component(Figure, { data: explosion })]),
    cutWords('words', words, 120, tone.berry.deep),
  ]);

function table(): Node {
  const parts = {
    putPokerParents: [
      node('rivalPlay', { x: 150 }, [inRow(rows.rivalPlay)]),
      node('play', { x: -50 }, [inRow(rows.play)]),
    ],
    putTips: [notice('不出'), notice('要不起')],
    kingbombAni: blast('王炸', 3),
    bombAni: blast('炸弹', 2.2),
    // Above the cards that have to be beaten.
    noRuleTip: pictureNode('noRuleTip', toast(520, 88), { active: false, zIndex: 4 }, [
      inRow(rows.refusal),
      node('words', {}, [label('', 44, { color: white })]),
    ]),
  };
  // Each part goes in twice: by name to EMPokerLogic, which can then reach it, and as a child of
  // the table.
  return node('table', {}, [
    component(EMPokerLogic, { ...parts, putTimeDelay: 0.25, noRuleTipHideTime: 3.3 }),
    Object.values(parts),
  ]);
}

const seated = (data: FigureData, place: NodeProps): Node =>
  node('seated', place, [component(Figure, { data, auto: 'daiji' })]);

export function endgameLevel({ player, computer }: Endgame, number: number): Node {
  // 54018 gives 2, the old man in the plum parlour, and 54021 starts over at 0. Numbers below the
  // first are raised to 0, as a negative remainder would find no rival.
  const index = Math.max(0, number - firstPrefab) % rivals.length;
  const [rival, self] = [seated(rivals[index], { scale: 1.45 }), seated(boy, { y: -66, scale: 1.15 })];
  const handCards = player.split(' ');
  // From the first centre to the last the fan is never wider than 524: 7 cards lie about 87 apart,
  // 8 about 75. A single card divides by zero, and Math.min then gives 88.
  const pitch = Math.min(88, 524 / (handCards.length - 1));
  // Made ahead of the tree, because the option buttons need the same instance as the hand.
  const selfMgr = component(EMPokerMgr, { handCards, pitch, pokerScale: 1.45, character: self.get(Figure) });
  // Where the hand's lateUpdate puts the last card; the guiding hand points there.
  const lastCard = ((handCards.length - 1) / 2) * pitch;
  return node('endgameMaster', {}, [
    component(EndgameMasterGameLogic, { clickPokerUpDis: 28 }),
    backdrop((width, height) => parlour(looks[index], width, height, height / 2 - heightAt(rows.edge) - 14)),
    node('rival', {}, [inRow(rows.edge - 0.004), rival]),
    node('self', { x: -268 }, [
      inRow(rows.keys + 0.045),
      pictureNode('frame', plaque(176, 176, 88)),
      self,
      pictureNode('name', key(120, 54, 'sun'), { y: -76 }, [cutWords('words', '我', 34, tone.sun.deep, { y: 4 })]),
    ]),
    node('rivalHand', {}, [
      inRow(rows.rival),
      component(EMPokerMgr, {
        isAI: true,
        handCards: computer.split(' '),
        pokerScale: 1.1,
        pitch: 76,
        aiDelayPutTime: 0.7,
        character: rival.get(Figure),
      }),
    ]),
    node('seat', {}, [
      inRow(rows.hand),
      node('hand', { size: [750, 290] }, [selfMgr]),
      number === firstPrefab &&
        guideHand([
          [lastCard, -10],
          [lastCard, 20],
        ]),
    ]),
    table(),
    node('options', {}, [
      inRow(rows.keys),
      component(EMOptionBtns, { selfMgr }),
      option('出牌', 'sun', 'onClickPut'),
      option('不出', 'sky', 'onClickCancel'),
      option('要不起', 'berry', 'onClickNoEnough'),
    ]),
  ]);
}
