/*
 * Builds the kitchen scene for one cutting level. The logic gets the allowed cuts and the wanted
 * pieces, the foods lie on the board as splitters, and a layer for the finger's line comes after
 * them. The components find their parts by name, so TipRoot, knives, count and remainder's
 * children must keep theirs.
 */
import { plaque } from '../../../art/panels/panels';
import { knife } from '../../../art/things/tools';
import { component, type Node, node, pictureNode } from '../../../engine';
import { cutParts } from '../../../kits/cutting/cutParts';
import { guideHand } from '../../../kits/screen/GuideHand';
import { rimOf } from '../common/kitchen/foodArt';
import type { Corner, Served } from '../common/kitchen/foods';
import { cuttable, guest, scissors, words } from '../common/kitchen/parts';
import { choppingBoard, cloth, wall } from '../common/kitchen/stall';
import { BIIncisionDrawLogic } from './BIIncisionDrawLogic';
import { BIRemainder } from './BIRemainder';
import { BIUISplitTexture } from './BIUISplitTexture';
import { BrainIncisionGameLogic } from './BrainIncisionGameLogic';

export interface IncisionLevel {
  foods: readonly Served[];
  /**
   * The last one loses if the pieces are still too few.
   */
  cuts: number;
  /**
   * Counted over all foods together; reaching it exactly is enough.
   */
  pieces: number;
  guide?: readonly Corner[];
}

/**
 * The height at which wall and cloth meet; the guests are placed by it as well.
 */
const table = 250;

export function incisionLevel({ foods, cuts, pieces, guide }: IncisionLevel, number: number): Node {
  // There is one knife for each cut, spread evenly about the middle: three stand at -38, 0 and 38.
  // The count begins with the number of foods, since an uncut food is one piece.
  return node('brainIncision', {}, [
    component(BrainIncisionGameLogic, { totalIncisionNum: cuts, needTextureNum: pieces, winDelay: 0.8, loseDelay: 1 }),
    wall(number, table),
    guest(number, { x: -282, y: table - 22, scale: 1.6 }),
    guest(number + 4, { x: 282, y: table - 22, scale: 1.6 }),
    cloth(number, table),
    pictureNode('board', choppingBoard(702, 700), { y: -148 }),
    pictureNode('TipRoot', plaque(384, 180), { y: 362 }, [words('text', '%1d 刀至少切 %2d 块', 43, { y: 44 })]),
    node('remainder', { y: 326 }, [
      component(BIRemainder),
      node(
        'knives',
        { x: -70 },
        Array.from({ length: cuts }, (_, i) =>
          pictureNode('knife', knife(), { x: 38 * (i - (cuts - 1) / 2), scale: 0.36, scaleX: 0.5, angle: 165 }),
        ),
      ),
      words('count', `${foods.length} 块`, 46, { x: 104 }),
    ]),
    foods.map((food) => cuttable(food, (basics) => component(BIUISplitTexture, { ...basics, rim: rimOf(food) }))),
    node('cut', {}, [component(BIIncisionDrawLogic), cutParts({ size: [1100, 1700] }, scissors())]),
    guide && guideHand(guide),
  ]);
}
