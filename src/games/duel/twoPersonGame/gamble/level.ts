/*
 * Builds the node tree of a duel at one pile. The scene's pile gets the coin root, the top node
 * gets the rules and the tip, and tally, seats, plaque, both hands and the keys hang beside the
 * scene. One isHold flag sets both the game type and the logic's own flag, so the two agree.
 */
import { component, type Node, node, pictureNode } from '../../../../engine';
import type { Staging } from '../../common/counting/level';
import { type CountingLevel, countPlaque, endsOf, keyGuide, keyRow, tallyOf } from '../../common/counting/parts';
import type { Scene } from '../../common/counting/table';
import { handNode, seats } from '../../common/turns/look';
import { rubberBand } from '../scenes/melon';
import { HappyGambleButton, HappyGambleButtonRoot } from './HappyGambleButtonRoot';
import { HappyGambleCoinRoot } from './HappyGambleCoinRoot';
import { HappyGambleGameLogic } from './HappyGambleGameLogic';
import { HappyGambleHand, HappyGambleHandTiger } from './HappyGambleHand';
import { HappyGambleTip } from './HappyGambleTip';
import { HappyGambleHandType, HGGameResultType, HGGameType, sideOf } from './HGDef';

function handOf(handType: HappyGambleHandType, { reach, scar, nodes }: Scene): Node {
  const props = { handType, movePos: reach, moveTime: 0.32 };
  // Just the top level of the scene's nodes is searched. A tiger nested deeper would get plain
  // hands, with no scars and no waking.
  const tigerNode = nodes.find(({ name }) => name === 'tiger');
  // The rope starts hidden; the hand finds it by the name shengzi and shows it on the way out when
  // units are put.
  return handNode(`${sideOf(handType)}Hand`, sideOf(handType), [
    tigerNode
      ? component(HappyGambleHandTiger, { ...props, tigerNode, scarPrefab: scar })
      : component(HappyGambleHand, props),
    pictureNode('shengzi', rubberBand(), { y: -30, active: false, zIndex: -1 }),
  ]);
}

/** A duel at one pile: of things that are taken, or of one picture that changes with every unit that is put. */
export function gambleDuel(level: CountingLevel, { scene, wording, cast, backdrop }: Staging, isHold: boolean): Node {
  // The scene must bring a pile, or this throws.
  scene.pile!.addComponent(HappyGambleCoinRoot, {
    isPlayerTakeFirst: !level.aiFirst,
    aiDelayTime: 0.9,
    initCount: level.amount,
  });
  return node('happyGamble', {}, [
    component(HappyGambleGameLogic, {
      gameType: isHold ? HGGameType.拿 : HGGameType.放,
      resultType: HGGameResultType[level.lastWins ? '拿/放完嬴' : '拿/放完输'],
      isHold,
      resultDelay: 1.3,
    }),
    component(HappyGambleTip),
    tallyOf(level, wording, scene),
    backdrop,
    scene.nodes,
    seats(cast, { foe: '对方', actingColor: '#0d0dff', ...endsOf(level, wording, cast) }, ['playerTip', 'aiTip']),
    countPlaque(),
    handOf(HappyGambleHandType.自己, scene),
    handOf(HappyGambleHandType.AI, scene),
    keyRow(level, wording, component(HappyGambleButtonRoot), (count) => component(HappyGambleButton, { count })),
    keyGuide(level),
  ]);
}
