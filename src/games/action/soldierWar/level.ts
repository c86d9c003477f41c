/*
 * Builds the node tree of a soldier war level from its plain data. The hero and the foes are made
 * first, because the grounds, the camps and the game logic are handed these nodes or the
 * SWSoldierItemLogic on them. All sizes follow from the reach of a camp, and a crowd of nine foes
 * or more gets smaller bodies and a faster hero. The camps' pictures for a beaten foe and the
 * roads are built along with the rest but start inactive, so play only has to switch them on.
 */
import { type Tones, tone, white } from '../../../art/drawing/palette';
import {
  alien,
  boy,
  dagger,
  devil,
  dragon,
  goblin,
  helmet,
  hero,
  ogre,
  princess,
  robot,
  skeleton,
} from '../../../art/figures/cast';
import { mergeFlash, stars } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import { groundPicture } from '../../../art/scenery/beyond';
import { component, Figure, type FigureData, label, type Node, node, pictureNode, ref, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { clickInput } from '../../../kits/input/clickInput';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { badge, bars, castle, fence, homeCamp, pennant, road, taken } from './art';
import { FlagShow } from './FlagShow';
import { RescueShow } from './RescueShow';
import { SoldierWarGameLogic } from './SoldierWarGameLogic';
import { SWGroundLogic } from './SWGroundLogic';
import { SWSoldierItemLogic } from './SWSoldierItemLogic';
import type { SoldierWarLevel } from './things';

/**
 * Looked up by the `who` of each foe, so a name added to foeNames in things.ts needs a figure here
 * too.
 */
const foeFigures = { goblin, skeleton, alien, devil, robot, ogre, dragon };
/**
 * soldier() knows the hero by this very object, so a second figure made the same way would be
 * built as a foe.
 */
const recruit = boy.with({ colour: tone.sky, wears: [helmet, dagger] });

/**
 * In a crowd the figures are smaller than their camps, so that no head lies on a neighbour's number, and the hero hurries:
 * all have waited long enough for the end of his way.
 */
const crowd = { from: 9, scale: 0.85 };
/**
 * Values for moveSpeed: the first for up to eight foes, the second from nine on.
 */
const [pace, hurry] = [900, 1800];

/**
 * `scale` moves and sizes the whole soldier, badge offset included, while `size` shrinks only the
 * body. So the numbers stay as large in a crowd as elsewhere.
 */
function soldier(
  [x, y, strength]: SoldierWarLevel['hero'],
  data: FigureData,
  side: Tones,
  scale: number,
  size = 1,
): Node {
  const isRole = data === recruit;
  const number = label(String(strength), 44, { color: white, cut: side.deep });
  // Both effects wait inactive on the soldier.
  const effect = (name: string, figure: FigureData) =>
    node(name, { y: 20, scale: 1.2, active: false }, [component(Figure, { data: figure })]);
  // The hero's box reaches up to the top of his hat.
  return node(isRole ? 'role' : 'soldier', { x, y, size: isRole ? [100 * scale, 260 * scale] : undefined }, [
    component(SWSoldierItemLogic, {
      HPLabel: number,
      scaleNum: 0.004,
      isRole,
      upLevelSpine: isRole ? hero : undefined,
    }),
    node('strength', { y: -56 * scale, zIndex: 1 }, [
      pictureNode('badge', badge(side)),
      node('number', { y: 2 }, [number]),
    ]),
    node('body', { y: -38 * scale, scale: size * scale }, [component(Figure, { data })]),
    effect('levelUp', stars),
    effect('hit', mergeFlash),
  ]);
}

export function soldierWarLevel({ ground, reach, hero: start, foes, guide }: SoldierWarLevel, number: number): Node {
  // The art is drawn for a reach of 86: with a reach of 78 everything shrinks to about 0.91, and
  // the hero's box becomes 91 by 236.
  const scale = reach / 86;
  const isCrowd = foes.length >= crowd.from;
  const size = isCrowd ? crowd.scale : 1;
  const role = soldier(start, recruit, tone.sky, scale, size);
  const soldiers = foes.map(([x, y, strength, who]) =>
    soldier([x, y, strength], foeFigures[who], tone.berry, who === 'dragon' ? 1.1 * scale : scale, size),
  );
  // The names given to ref() must match the picture nodes beside the component, and FlagShow gets
  // the foe whose camp it is.
  const camp = (foe: Node) => [
    pictureNode('fence', fence(reach)),
    pictureNode('taken', taken(reach), { active: false }),
    pictureNode('flag', pennant(), { x: 0.3 * reach, y: 0.1 * reach, anchor: [0.1, 0.04], active: false }),
    component(FlagShow, { foe, fence: ref('fence'), taken: ref('taken'), flag: ref('flag') }),
  ];
  // The hero's ground comes first and has no soldierLogic; the others follow in the order of the
  // foes, each tied to its own soldier.
  const cells = [
    node('ground', { x: role.x, y: role.y }, [component(SWGroundLogic), pictureNode('home', taken(reach))]),
    soldiers.map((foe) =>
      node('ground', { x: foe.x, y: foe.y }, [
        component(SWGroundLogic, { soldierLogic: foe.get(SWSoldierItemLogic) }),
        camp(foe),
      ]),
    ),
  ];
  // Nodes count from the middle with y upwards, the ground picture from its top left corner with y
  // downwards. A hero at [0, -300] thus lies at (375, 967) in the picture, and everything nearer
  // to him than two reaches is covered.
  const cover = (x: number, y: number) =>
    [start, ...foes].some(([cx, cy]) => Math.hypot(cx + 375 - x, 667 - cy - y) < 2 * reach);
  const captive = onlooker(princess, { y: 448, scale: 0.92 });
  return node('soldierWar', {}, [
    component(SoldierWarGameLogic, {
      roleLogic: role.get(SWSoldierItemLogic),
      moveSpeed: isCrowd ? hurry : pace,
      // Neighbours overlap by a hair, so that no finger slips between them.
      touchNum: reach + 1,
      winDelay: 1.4,
      loseDelay: 0.6,
    }),
    backdrop(groundPicture(ground, number % 7, { name: `soldierWar ${number}`, cover })),
    pictureNode('castle', asBoard(castle()), { y: 452, anchor: [0.5, 0] }),
    captive,
    pictureNode('bars', bars(), { y: 574, anchor: [0.5, 1] }, [component(RescueShow, { captive })]),
    pictureNode('home', asBoard(homeCamp(ground)), { y: -500, anchor: [0.5, 1] }),
    node('gameBg', { size: [1100, 2400] }),
    node('roadNode', {}, [
      foes.map(() => node('road', { size: [0, 32], anchor: [0, 0.5], active: false }, [sprite(road())])),
    ]),
    node('groundNode', {}, cells),
    node('soldiers', {}, [soldiers, role]),
    clickInput('inputNode'),
    guide && guideHand(guide),
  ]);
}
