/*
 * Assembles the node tree of a counting duel from a level, its staging and the manner of play. The
 * level's fields become the settings in HGGameConfig, and the units of the scene's pile become
 * objects that a hand can carry. The parts work together through tree lookups and announced
 * events, so names and nesting matter as much as the components themselves.
 */
import { type Component, component, type Node, node } from '../../../../engine';
import { handNode, seats } from '../turns/look';
import type { Side } from '../turns/TurnSeats';
import { HGButton, HGButtonMgr } from './HGButtonMgr';
import { HGGameResultType1, HGGameType1, HGOptionType, HGPlayerType } from './HGDef1';
import { HGGameConfig } from './HGGameConfig';
import { HGGameObject, HGGameObjectRoot } from './HGGameObjectRoot';
import { HGGameAmountTip, HGGameOptionTip, HGGameTipMgr, HGProgressTip } from './HGGameTipMgr';
import { HGHand, HGShanHand } from './HGHand';
import { HGHandMgr } from './HGHandMgr';
import { HGHandMoveTargetShakeThingAction } from './HGHandMoveTargetAction';
import { HGOptionLogic } from './HGOptionLogic';
import { type Cast, type CountingLevel, countPlaque, endsOf, keyGuide, keyRow, tallyOf } from './parts';
import type { Wording } from './Tally';
import type { Scene } from './table';

export interface Staging {
  scene: Scene;
  wording: Wording;
  cast: Cast;
  backdrop?: Node;
}

interface Manner {
  gameType: HGGameType1;
  /** One trip of the hand plays all units of a turn. */
  atOnce?: boolean;
  /** Hears who has won. */
  logic: Component;
}

function handOf(side: Side, { reach, scar }: Scene, gameType: HGGameType1): Node {
  const isPlayer = side === 'player';
  const props = { playerType: isPlayer ? HGPlayerType.自己 : HGPlayerType.AI, moveTime1: 0.22, moveTime2: 0.24 };
  // Each side slaps its own cheek of the figure.
  const cheek = { x: isPlayer ? -reach.x : reach.x, y: reach.y };
  // A slapping hand stays 0.3 seconds at its cheek. The others aim at reach, which a taking or
  // putting hand swaps for the unit's own place when it goes once for each. The node must be
  // called objectRoot, because the action looks it up by that name and throws without it.
  const made = handNode(`${side}Hand`, side, [
    gameType === HGGameType1.扇
      ? component(HGShanHand, { ...props, targetPos: cheek, delay: 0.3 })
      : component(HGHand, { ...props, targetPos: reach }),
    scar && component(HGHandMoveTargetShakeThingAction, { prefab: scar }),
    node('objectRoot', { zIndex: -1 }),
  ]);
  // Places the hand above the count plaque at 17 but below the keys at 25, which are its siblings.
  made.zIndex = 20;
  return made;
}

/** A counting duel on its scene. */
export function countingDuel(level: CountingLevel, staging: Staging, { gameType, atOnce, logic }: Manner): Node {
  const { scene, wording, cast, backdrop } = staging;
  // The units get their component while the tree is being built, because HGGameObjectRoot collects
  // them in its onLoad. A scene without a pile gets neither, which suits only the kinds of duel
  // that don't draw units from it.
  for (const unit of scene.pile?.children ?? []) unit.addComponent(HGGameObject);
  scene.pile?.addComponent(HGGameObjectRoot);
  // The progress tip shares this node with the tally, since it gets the tally from its own node.
  // The turn logic, hand manager and tip manager sit here too because they search from this node
  // for the keys, hands and readouts.
  return node('countingDuel', {}, [
    logic,
    component(HGGameConfig, {
      gameType,
      resultType: level.lastWins ? HGGameResultType1.操作完嬴 : HGGameResultType1.操作完输,
      optionType: atOnce ? HGOptionType.一次操作 : HGOptionType.分多次操作,
      firstOptionPlayer: level.aiFirst ? HGPlayerType.AI : HGPlayerType.自己,
      totalNum: level.amount,
      noSelfFirstOptionDelay: 0.9,
      optionTimeInterval: atOnce ? 0.5 : 0.18,
    }),
    component(HGOptionLogic),
    component(HGHandMgr),
    component(HGGameTipMgr),
    component(HGProgressTip),
    tallyOf(level, wording, scene),
    backdrop,
    scene.nodes,
    seats(cast, { foe: '对方', ...endsOf(level, wording, cast) }, undefined, component(HGGameOptionTip)),
    countPlaque(component(HGGameAmountTip)),
    handOf('player', scene, gameType),
    handOf('ai', scene, gameType),
    keyRow(level, wording, component(HGButtonMgr), (optionCount) => component(HGButton, { optionCount })),
    keyGuide(level),
  ]);
}
