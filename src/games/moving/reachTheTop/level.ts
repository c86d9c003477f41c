import { ink, tone, white } from '../../../art/drawing/palette';
import { stars } from '../../../art/figures/effects';
import { cloud } from '../../../art/things/nature';
import { arrow } from '../../../art/things/tools';
import { BoxCollider, component, Figure, label, type Node, node, pictureNode } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { blockPicture, flagPicture, flierPicture, gaitLooks, heaven, landPicture, startPlate, themes } from './art';
import { type Floor, speedInfosOf } from './gaits';
import { ReachTheTopBlock } from './ReachTheTopBlock';
import { blockSize, jump, roleBox, waitingX } from './ReachTheTopDef';
import { ReachTheTopGameLogic } from './ReachTheTopGameLogic';
import { ReachTheTopRole } from './ReachTheTopRole';

export interface ReachTheTopLevel {
  theme: number;
  floors: readonly Floor[];
}

/** Its number counts down to the top. */
function block(floor: Floor, i: number, { length }: readonly Floor[]): Node {
  const [gait, side, , targetX] = floor;
  const { colour } = gaitLooks[gait];
  const isTop = i === length - 1;
  return node('floor', { x: side * waitingX, y: (i + 0.5) * blockSize.height }, [
    component(ReachTheTopBlock, { speedInfos: speedInfosOf(floor), targetX }),
    isTop && pictureNode('flag', flagPicture(), { x: side < 0 ? 62 : 88, y: 76 }),
    pictureNode('block', blockPicture(gait)),
    node('number', { y: 2 }, [label(String(length - i), 36, { color: white, cut: tone[colour].deep })]),
    pictureNode('arrow', arrow(colour, 48), { x: -side * 138, scaleX: -side }),
  ]);
}

/** Things in the air, by which the climb is felt. */
const air = ({ theme, floors }: ReachTheTopLevel): Node[] =>
  Array.from({ length: Math.ceil(floors.length / 3) + 4 }, (_, i) => {
    const place = { x: (i % 2 ? 1 : -1) * (110 + 35 * ((i * 2) % 3)), y: 380 + 170 * i };
    return i % 3 === 1
      ? pictureNode('flier', flierPicture(theme), place)
      : pictureNode('cloud', cloud(), { ...place, scale: 0.8, opacity: theme === 4 ? 50 : 200 });
  });

export function reachTheTopLevel(level: ReachTheTopLevel): Node {
  const { width, height, below } = roleBox;
  return node('reachTheTop', {}, [
    component(ReachTheTopGameLogic, { winDelay: 1, loseDelay: 0.8, floorTargetY: -100 }),
    backdrop(heaven(level.theme)),
    node('mask', { y: -370, scale: 1.3 }, [
      node('root', {}, [
        air(level),
        pictureNode('land', landPicture(level.theme)),
        node('ground', { y: -50, size: [840, 100] }),
        node('playTimes', { y: -104 }, [label('', 30, { color: tone.cocoa.deep })]),
        node('blockRoot', {}, [level.floors.map(block)]),
        effectPool(stars, 0.6),
        node('role', {}, [
          component(Figure, { data: themes[level.theme].hero, auto: 'daiji', mix: { 'tiao1>tiao3': 0.1 } }),
          component(BoxCollider, { size: { width, height }, offset: { x: 0, y: height / 2 - below } }),
          component(ReachTheTopRole, jump),
        ]),
      ]),
    ]),
    node('startTip', { y: 120 }, [
      pictureNode('plate', startPlate()),
      node('text', {}, [label('点击屏幕开始', 52, { color: ink })]),
    ]),
    node('touch', { size: [1100, 1800] }),
  ]);
}
