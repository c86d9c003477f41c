import { ink, type Tones, tone, white } from '../../../art/drawing/palette';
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
import { groundPicture } from '../../../art/scenery/seasons';
import { component, Figure, type FigureData, label, type Node, node, pictureNode, ref, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { clickInput } from '../../../kits/input/clickInput';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { signPlate } from '../common/oneShot/art';
import { badge, bars, camp, castle, homeCamp, road, trails } from './art';
import { FlagShow } from './FlagShow';
import { RescueShow } from './RescueShow';
import { SoldierWarGameLogic } from './SoldierWarGameLogic';
import { SWGroundLogic } from './SWGroundLogic';
import { SWSoldierItemLogic } from './SWSoldierItemLogic';
import { reach, type SoldierWarLevel } from './things';

const foeFigures = { goblin, skeleton, alien, devil, robot, ogre, dragon };
const recruit = boy.with({ colour: tone.sky, wears: [helmet, dagger] });

function soldier([x, y, strength]: SoldierWarLevel['hero'], data: FigureData, side: Tones, scale = 1): Node {
  const isRole = data === recruit;
  const number = label(String(strength), 44, { color: white, cut: side.deep });
  const effect = (name: string, figure: FigureData) =>
    node(name, { y: 20, scale: 1.2, active: false }, [component(Figure, { data: figure })]);
  return node(isRole ? 'role' : 'soldier', { x, y }, [
    component(SWSoldierItemLogic, {
      HPLabel: number,
      scaleNum: 0.004,
      isRole,
      upLevelSpine: isRole ? hero : undefined,
    }),
    node('strength', { y: -74, zIndex: 1 }, [pictureNode('badge', badge(side)), node('number', { y: 2 }, [number])]),
    node('body', { y: -46, scale }, [component(Figure, { data })]),
    effect('levelUp', stars),
    effect('hit', mergeFlash),
  ]);
}

/** The cells' middles lie this far above the ground on which the soldiers stand. */
const underfoot = -34;

const stuckSign = () =>
  node('stuck', { y: -530, active: false }, [
    pictureNode('plate', signPlate()),
    node('text', { y: 2 }, [label('前面没有路了，点右上角重来', 34, { color: ink })]),
  ]);

export function soldierWarLevel({ ground, hero: start, foes, roads, guide }: SoldierWarLevel, number: number): Node {
  const role = soldier(start, recruit, tone.sky, 1.05);
  const soldiers = foes.map(([x, y, strength, who]) =>
    soldier([x, y, strength], foeFigures[who], tone.berry, who === 'dragon' ? 1.25 : 1.05),
  );
  const cell = (on: Node) =>
    node('ground', { x: on.x, y: on.y }, [
      component(SWGroundLogic, { soldierLogic: on === role ? undefined : on.get(SWSoldierItemLogic) }),
      pictureNode('picture', camp(on === role ? tone.sky : tone.berry)),
      on !== role && [
        pictureNode('taken', camp(tone.sky), { active: false }),
        component(FlagShow, { foe: on, taken: ref('taken') }),
      ],
    ]);
  const cover = (x: number, y: number) =>
    [start, ...foes].some(([cx, cy]) => Math.hypot(cx + 375 - x, 667 - cy - y) < 150);
  const cells = [role, ...soldiers].map(cell);
  for (const [i, one] of cells.entries())
    if (roads)
      one.get(SWGroundLogic)!.roads = roads.flatMap(([a, b]) => (a === i ? cells[b] : b === i ? cells[a] : []));
  const places = [start, ...foes].map(([x, y]) => `${x} ${-y}`);
  const ways = roads?.map(([a, b]) => `M${places[a]}L${places[b]}`).join('');
  const stuck = stuckSign();
  const captive = onlooker(princess, { y: 448, scale: 0.92 });
  return node('soldierWar', {}, [
    component(SoldierWarGameLogic, {
      roleLogic: role.get(SWSoldierItemLogic),
      moveSpeed: 760,
      touchNum: reach,
      winDelay: 1.4,
      loseDelay: 0.6,
      stuckSign: stuck,
    }),
    backdrop(groundPicture(ground, number % 7, { name: `soldierWar ${number}`, cover })),
    pictureNode('castle', castle(), { y: 452, anchor: [0.5, 0] }),
    captive,
    pictureNode('bars', bars(), { y: 574, anchor: [0.5, 1] }, [component(RescueShow, { captive })]),
    pictureNode('home', homeCamp(ground), { y: -500, anchor: [0.5, 1] }),
    !!ways && pictureNode('trails', trails(ways, ground), { y: underfoot }),
    node('gameBg', { size: [1100, 2400] }),
    node('roadNode', { y: underfoot }, [
      foes.map(() => node('road', { size: [0, 52], anchor: [0, 0.5], active: false }, [sprite(road())])),
    ]),
    node('groundNode', {}, cells),
    node('soldiers', {}, [soldiers, role]),
    stuck,
    clickInput('inputNode'),
    guide && guideHand(guide),
  ]);
}
