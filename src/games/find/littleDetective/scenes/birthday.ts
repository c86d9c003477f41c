/*
 * Builds the birthday scene, with two characters, a calendar and a phone that can be clicked, and
 * gives LDLevel2GameLogic its date. The heart and the phone are made ahead of the scene list
 * because they are changed after creation. The first card is left empty here, while the second
 * carries its text. The speech bubbles get names of their own, as says would otherwise call both
 * qipao.
 */
import heart from '~icons/fluent-emoji-flat/red-heart?raw';
import { material, tone, white } from '../../../../art/drawing/palette';
import { area, disc, line, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { boy } from '../../../../art/figures/cast/boy';
import { girl } from '../../../../art/figures/cast/girl';
import { component, type Node, pictureNode } from '../../../../engine';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { ceiling } from '../../common/scenes/ceiling';
import { boardFloor, casement, rug, shelf, sofa, table, times, wall } from '../../common/scenes/furniture';
import { person, pictureOf, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel2GameLogic } from '../rules/LDLevel2GameLogic';
import { button, drawn, handle, says, scene, writing } from './parts';

/**
 * Twenty dots in rows of five: index 17 falls in column 2 of row 3, at 25 + 60 = 85 and 90 + 84 =
 * 174, which is where the ring is drawn.
 */
const calendar = drawn('calendar', 170, 200, () => [
  line('M45 14L85-16l40 30', material.metalLip, 4),
  rect(0, 18, 170, 186, 16, tone.paper.lip),
  rect(0, 10, 170, 186, 16, white),
  area('M0 66V26q0-16 16-16h138q16 0 16 16v40z', tone.berry.base),
  times(20, (i) => disc(25 + (i % 5) * 30, 90 + Math.floor(i / 5) * 28, 7, tone.grey.base)),
  disc(85, 174, 16, 'none', `stroke="${tone.berry.base}" stroke-width="5"`),
]);
const love = drawn('heart', 240, 240, () => placed(heart, 120, 120, 240));
const unread = drawn('unread', 40, 40, () => disc(20, 20, 20, white) + disc(20, 20, 17, tone.berry.base));

export function birthdayScene(): Node {
  const xin = standing('xin', love, 375, 640);
  // Scale 0 makes the heart invisible while its node stays active, unlike hidden, which switches
  // the node off.
  xin.scale = 0;
  // The wrapper takes the position and a 120 by 120 area, and the button is later put on that, not
  // on the picture inside.
  const phone = handle('phone', prop('mobile-phone', 420, 802, 1.3), 120);
  // Added after the phone's picture, so the badge lies on top of it.
  phone.add(pictureNode('unread', pictureOf(unread), { x: 32, y: 46 }, [writing('1', 26, 0, white)]));
  return scene(
    {
      name: 'birthday',
      logic: component(LDLevel2GameLogic, { date: '10月28日' }),
      room: () => [
        wall(tone.pink, 760, 'stripes'),
        ceiling(tone.pink),
        boardFloor(760),
        rug(375, 880, 340, 66, tone.pink),
        casement(50, 270, 180, 170, tone.sky),
        shelf(510, 400, 216),
        sofa(190, 790, 370, tone.sky),
        table(260, 800, 230, 90),
      ],
      cards: [[110], [46, '闺蜜：下周的今天\n就是你的生日啦！']],
    },
    [
      prop('potted-plant', 565, 402),
      prop('teddy-bear', 670, 402, 0.9),
      prop('hot-beverage', 315, 802, 0.7),
      button(standing('rili', calendar, 375, 460, [writing('10月', 38, 62, white)]), 'clickRl'),
      button(phone, 'clicksj'),
      person('ren', boy, 125, 900, 'jinzhang'),
      person('girl', girl, 625, 900),
      says('糟了，\n快找线索！', 90, 600, 0.1, 'zuoqipao'),
      says('我的生日是\n几月几日？', 600, 600, 0.7, 'youqipao'),
      xin,
      guideHand([[0, 290]]),
    ],
  );
}
