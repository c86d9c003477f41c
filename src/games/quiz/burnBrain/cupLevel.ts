/*
 * Lays out the screen of a cup level as a tree of nodes: backdrop, rule bubble, rounds plaque, two
 * shelves and the cups on them. The components ride on that tree: the logic sits on the root, the
 * rounds, picks and timings go to the data component on the board, and each cup node carries its
 * own component with both of its pictures.
 */
import { tone } from '../../../art/drawing/palette';
import { cook } from '../../../art/figures/cast';
import { bubble, plaque } from '../../../art/panels/panels';
import { shelf } from '../../../art/things/wood';
import { component, label, type Node, node, pictureNode } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { figureNode } from '../common/country/figure';
import { cupPicture, teaHouse } from './art';
import { BBCup } from './BBCup';
import type { CupLevel } from './BBDef';
import { BBGameData2 } from './BBGameData2';
import { BBGameLogic2 } from './BBGameLogic2';

const colours = [tone.berry, tone.teal, tone.grape, tone.sky, tone.orange];
const shelves = [-110, -420];
const red = (words: string) => `[color=${tone.berry.lip}]${words}[/color]`;

export function cupLevel({ cups, picks, rounds }: CupLevel, prefabId: number): Node {
  // Neighbouring ids differ in colour: 56011 gives 56010 % 5 = 0, berry, and 56012 gives teal.
  const colour = colours[(prefabId - 1) % colours.length];
  const rows = [Math.floor(cups / 2), Math.ceil(cups / 2)];
  // Seven cups put four in a row, which at step 220 would span 660 between the outer centres of a
  // 702 wide shelf; at 168 it is 504.
  const [scale, step] = cups > 6 ? [1, 168] : [1.2, 220];
  // Rows are centred on x 0, so three cups at step 220 stand at -220, 0 and 220. The upper row
  // comes first, with the smaller half of an odd number.
  const spots = rows.flatMap((count, row) =>
    Array.from({ length: count }, (_, i): Spot => [(i - (count - 1) / 2) * step, shelves[row] + 87 * scale]),
  );
  const initSpriteFrame = cupPicture(colour, false);
  const selectedSpriteFrame = cupPicture(colour, true);
  const rule = `每轮选${red('cup')}个杯子翻转\n${red('round')}轮之后\n杯口要全部${red('朝下')}`;
  return node('burnBrain', {}, [
    component(BBGameLogic2, { winDelay: 1.1, loseDelay: 1.4 }),
    backdrop(teaHouse(colour)),
    node('board', { size: [702, 1080] }, [
      fitBoard({ above: 200, below: 190 }),
      component(BBGameData2, {
        totalRounds: rounds,
        needSelectedCups: picks,
        rotateTime: 0.45,
        downTime: 0.2,
        selectedUp: 30,
      }),
      pictureNode('stool', shelf(220), { x: -240, y: 228, anchor: [0.5, 1] }),
      figureNode(cook, { x: -240, y: 222, scale: 1.9 }),
      pictureNode('bubble', bubble(460, 220, 60), { x: 116, y: 400 }),
      node('tip2', { x: 116, y: 404 }, [label(rule, 38, { rich: true, lineHeight: 56 })]),
      pictureNode('tip3', plaque(250, 84), { x: 200, y: 210 }, [
        node('left', { x: -54 }, [label('还剩', 38)]),
        node('round', { x: 50 }, [label('', 50, { color: tone.berry.base })]),
      ]),
      shelves.map((y) => pictureNode('shelf', shelf(702), { y, anchor: [0.5, 1] })),
      spots.map(([x, y]) =>
        pictureNode('cup', initSpriteFrame, { x, y, scale }, [
          component(BBCup, { initSpriteFrame, selectedSpriteFrame }),
        ]),
      ),
      prefabId === 56011 && guideHand([spots[0]]),
    ]),
  ]);
}
