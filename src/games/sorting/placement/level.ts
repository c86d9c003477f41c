/*
 * Builds the node trees of a stage, its answer and the root from the level data. holderNodes
 * serves both stage and answer, which keeps their layouts alike. The stage and holder logic find
 * their nodes by the names given here, such as gameRoot, tempNode, spriteCon_1 and gou, and moves
 * count the holders in the order of the data.
 */
import { glyph } from '../../../art/drawing/glyphs';
import { paintress } from '../../../art/figures/cast/paintress';
import { plaque } from '../../../art/panels/panels';
import { component, label, type Node, node, pictureNode, textWidth } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { tapGuide } from '../../../kits/input/TapGuide';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { readMove } from '../../../kits/stackSort/model';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { bed, crayonBody, crayonTip, easel, slant, sleeve, studios } from './art';
import type { ItemType, PlacementLevel } from './PlacementEvent';
import PlacementGameLoigc from './PlacementGameLoigc';
import PlacementGameRootLogic from './PlacementGameRootLogic';
import { inPose, PlacementItemLogic } from './PlacementItemLogic';

const pitch = { x: 168, y: 166 };
/**
 * Nodes count y upwards and drawings downwards, so the turn changes sign here. The corner (112,
 * 58) lands at about (122, -31).
 */
const [cos, sin] = [Math.cos, Math.sin].map((of) => of((-slant * Math.PI) / 180));
/** Sleeve and crayon, with a little to spare. */
const clickPolygon = [
  [-112, -58],
  [112, -58],
  [112, 58],
  [-112, 58],
].map(([u, v]) => ({ x: u * cos - v * sin, y: u * sin + v * cos }));

/**
 * A hidden crayon still gets a picture, and type 0 has no tones, so it borrows type 1; showItem
 * sets the right one before it is seen.
 */
const crayon = (type: ItemType): Node[] =>
  [crayonBody, crayonTip].map((part, i) =>
    pictureNode(`spriteCon_${i + 1}`, part(type || 1), { ...inPose[i], active: type > 0 }),
  );

const studioOf = (number: number) => studios[Math.floor((number - 1) / 2) % studios.length];

function sizeOf({ cols, holders }: PlacementLevel) {
  // The spare holder has a row to itself: 7 holders in 3 columns make 6 / 3 + 1 = 3 rows. The
  // others must fill their rows, or the result is a fraction.
  const rows = (holders.length - 1) / cols + 1;
  return { rows, width: cols * pitch.x + 64, height: rows * pitch.y + 70 };
}

function holderNodes(level: PlacementLevel): Node[] {
  const { cols, holders } = level;
  // With 7 holders in 3 columns, index 4 lands at (6, -4) and the spare, index 6, right under it
  // at (6, -170).
  const placeOf = (i: number) => ({
    x: i === holders.length - 1 ? 6 : ((i % cols) - (cols - 1) / 2) * pitch.x + 6,
    y: ((sizeOf(level).rows - 1) / 2 - Math.floor(i / cols)) * pitch.y - 4,
  });
  // Later children lie on top, so the sleeve covers the back of its crayon.
  return holders.map(({ type, item, clue }, i) =>
    node('holder', placeOf(i), [
      pictureNode('bed', bed()),
      crayon(item),
      pictureNode('sleeve', sleeve(type, clue)),
      pictureNode('gou', glyph('done', 84), { active: false }),
      component(PlacementItemLogic, { itemType: type, curItemType: item, clickPolygon }),
    ]),
  );
}

function firstMoveGuide(logic: PlacementGameLoigc, move: string): Node {
  return tapGuide(() => {
    const [from, to] = readMove(move).map((i) => logic.itemLogicArr[i]);
    const chosen = logic.lastClickItem;
    // Points at the crayon to choose, then at its target. If another one is out, it points at
    // that, since it has to go back in first.
    return logic.hasMoved ? undefined : (chosen === from ? to : (chosen ?? from)).node;
  });
}

export function placementStage(level: PlacementLevel, number: number): Node {
  const { board, wall } = studioOf(number);
  const { hint, solution } = level;
  const { width, height } = sizeOf(level);
  const logic = component(PlacementGameLoigc);
  // The easel's centre is the origin, with 100 kept below it for the hint and 150 above: a height
  // of 568 gives 818 and an anchor of 384 / 818 = 0.47.
  const tall = height + 250;
  return node('stage', {}, [
    backdrop(wall),
    node('board', { size: [width, tall], anchor: [0.5, (height / 2 + 100) / tall] }, [
      fitBoard({ above: 160, side: 24, largest: 1.35 }),
      onlooker(paintress, { x: 96 - width / 2, y: height / 2 - 8, scale: 1.25 }),
      pictureNode('easel', easel(board, width, height)),
      pictureNode('hint', plaque(Math.round(textWidth(hint, 38)) + 56, 70, 35, 6), { y: -height / 2 - 58 }, [
        node('text', {}, [label(hint, 38)]),
      ]),
      node('gameRoot', { size: [width, height] }, holderNodes(level)),
      node('tempNode', {}, [crayon(0)]),
    ]),
    number === 1 && firstMoveGuide(logic, solution[0]),
    logic,
  ]);
}

/** The easel with every crayon at home. It is made from the data, since a reset may have taken the stage away. */
export function placementTip(level: PlacementLevel, number: number): Node {
  const { width, height } = sizeOf(level);
  // The spare holder's type is None, so its item becomes None too and it stays empty. Working on
  // copies leaves the level data as it was.
  const holders = level.holders.map((holder) => ({ ...holder, item: holder.type }));
  return node('tip', {}, [
    node('board', { y: 380, scale: Math.min(520 / width, 736 / (height + 260)) }, [
      pictureNode('easel', easel(studioOf(number).board, width, height)),
      holderNodes({ ...level, holders }),
    ]),
  ]);
}

export const placementRoot = (): Node =>
  node('placement', {}, [
    component(PlacementGameRootLogic),
    backdrop(studios[0].wall),
    node('levelRoot'),
    toolKeys({ name: '重置', icon: 'restart', method: 'onClickReset' }, tipKey),
    stageCurtain(),
  ]);
