/*
 * Builds the node trees of the coin game: `coinRoot` makes the frame with its keys, `coinStage`
 * one stage. A `CoinLevel` gives colours and counts, and from these each container index gets its
 * colour, its place and, near the end of the row, its door. One `SCGameLogic` takes the coin
 * prefab and the settings for covers. It is made before the tree, because the guide of the first
 * stage reads the same object.
 */
import shuffle from '~icons/fluent-emoji-flat/shuffle-tracks-button?raw';
import { glyph, videoMark } from '../../../art/drawing/glyphs';
import { ink } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { stars } from '../../../art/figures/effects';
import { hasVideos } from '../../../art/ui/videos';
import { component, Figure, Mask, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { tapGuide } from '../../../kits/input/TapGuide';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { inRows, undoKey } from '../../../kits/timedStacks/stage';
import { badge, coin, doneBadge, groove, grooveOf, shops, shutter, till } from './art';
import { SCContainerNodeLogic } from './SCContainerNodeLogic';
import SCGameLogic from './SCGameLogic';
import SCGameRootLogic from './SCGameRootLogic';
import { SCItemNodeLogic } from './SCItemNodeLogic';

export interface CoinLevel {
  /** The colours that the first containers ask for. */
  targets: number[];
  /** Containers without a colour: open ones, then locked ones. */
  free: number;
  /**
   * These come last in the order of containers, and each gets a door in front of it.
   */
  locked: number;
  /** The fewest and the most stacks with covers. */
  marks?: [number, number];
  maxLayerNum?: number;
  /**
   * An index into `shops`, which gives the keeper, the wood, the treasure and the wall.
   */
  shop: number;
}

const pitch = { x: groove.width + 10, y: groove.height + 34 };

/**
 * Both faces lie on each coin from the start, and the grey one is switched off.
 */
const itemPrefab = prefab('coin', () =>
  node('coin', {}, [
    pictureNode('face', coin(1)),
    pictureNode('grey', coin(0), { active: false }),
    component(SCItemNodeLogic),
  ]),
);

/**
 * Points at the first move of the solution that was found for this deal. It asks the logic anew at
 * each call, so it follows what the player has picked up.
 */
function firstMoveGuide(logic: SCGameLogic): Node {
  return tapGuide(() => {
    const [from, to] = logic.dealtSolution[0].map((i) => logic.totalContainerLogicArr[i]);
    // With nothing picked it shows `from`, with `from` picked it shows `to`, and with another
    // container picked it shows that one. Once there is a move to take back, it shows nothing.
    const picked = logic.source?.container;
    return logic.getIsCanWithdraw() ? undefined : (picked === from ? to : (picked ?? from)).node;
  });
}

export function coinStage({ targets, free, locked, marks, maxLayerNum, shop }: CoinLevel, number: number): Node {
  const { keeper, wood, treasure, wall } = shops[shop];
  const count = targets.length + free + locked;
  // Up to six containers share the least width of 3.6 columns; seven or eight take four.
  const [width, height] = [Math.max(3.6, Math.ceil(count / 2)) * pitch.x + 44, 2 * pitch.y + 44];
  const container = (_: unknown, i: number) => {
    // Past the end of `targets` there is no colour, so 0 stands for a groove without a badge.
    const curColorType = targets[i] ?? 0;
    // With three targets, two free and one locked, `count` is 6 and only index 5 gets a door.
    const isNeedVideo = i >= count - locked;
    return node('container', { ...inRows(i, count, 2, pitch), size: [pitch.x, pitch.y] }, [
      pictureNode('groove', grooveOf(curColorType)),
      node('containerLayer', { y: 154 }),
      curColorType > 0 && pictureNode('badge', badge(curColorType), { y: 194 }),
      pictureNode('win', doneBadge(), { y: 194, active: false }),
      pictureNode('markNode', glyph('question', 56, ink), { y: 112, active: false }),
      isNeedVideo &&
        node('videoNode', { y: -25, size: [groove.width, 390] }, [
          new Mask(),
          pictureNode('door', shutter(), {}, [hasVideos && pictureNode('video', videoMark(44), { y: -64 })]),
        ]),
      node('effect', { y: 30, active: false }, [component(Figure, { data: stars })]),
      component(SCContainerNodeLogic, { curColorType, isNeedVideo }),
    ]);
  };
  const logic = component(SCGameLogic, {
    itemPrefab,
    maxLayerNum,
    isHasMark: !!marks,
    minNum: marks?.[0],
    maxNum: marks?.[1],
  });
  // The extra 220 is split by the anchor: 36 below the till and 184 above it, where the keeper
  // looks over.
  const tall = height + 220;
  return node('stage', {}, [
    backdrop(wall),
    node('board', { size: [width, tall], anchor: [0.5, (height / 2 + 36) / tall] }, [
      fitBoard({ above: 160, side: 16, spareAbove: 0.6 }),
      onlooker(keeper, { x: 110 - width / 2, y: height / 2 - 8, scale: 1.35 }),
      pictureNode('till', till(wood, treasure, Math.round(width), height)),
      Array.from({ length: count }, container),
      node('tempNode', { zIndex: 1 }),
    ]),
    number === 1 && firstMoveGuide(logic),
    logic,
  ]);
}

/**
 * The keys call their methods by name, so `onClickCheHui` and `onClickMix` have to keep these
 * names in `SCGameRootLogic`.
 */
export const coinRoot = (): Node =>
  node('separateChanllenge', {}, [
    component(SCGameRootLogic),
    backdrop(shops[0].wall),
    node('levelRoot'),
    toolKeys(
      { ...undoKey, method: 'onClickCheHui', marked: false },
      { name: '洗牌', icon: emoji('separateChanllenge shuffle', shuffle, 48), method: 'onClickMix' },
    ),
    aimAboveKeys('把硬币放进同色的槽里'),
    stageCurtain(),
  ]);
