import { fire } from '../../../../art/figures/effects';
import { freeze, scorch, sicken } from '../../../../art/figures/motions';
import { asBoard } from '../../../../art/scenery/behind';
import { world } from '../../../../art/scenery/worlds';
import {
  component,
  Figure,
  MeshSprite,
  type Node,
  node,
  type Picture,
  type Pieces,
  type Point,
  pictureNode,
} from '../../../../engine';
import { PLCMeshTool } from '../../../../kits/ribbon/PLCMeshTool';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { fitBoard } from '../../../../kits/screen/playArea';
import { floorPicture, housePicture, iceCoat, pipeRibbon, wishPicture } from './art';
import { board, type PipeLevel } from './boards';
import { needs, type ThemeName } from './needs';
import { condition, LiquidType } from './PLCDef';
import { Relief } from './Relief';
import { themes } from './themes';

/** The world, and in it the pump house with the level's pieces. Its wall ends `open` above the floor. */
export function pumpHouse({ theme, guide }: PipeLevel, number: number, open: number, pieces: Pieces): Node[] {
  const { place } = themes[theme];
  return [
    backdrop((width, height) => world(place.world, width, height, number % 3)),
    node('board', { size: [board.width + 16, board.height] }, [
      fitBoard({ side: 16, spareAbove: 0.6 }),
      pictureNode('floor', floorPicture(place), { y: board.floor + 8, anchor: [0.5, 1], scaleX: 9 }),
      pictureNode('house', asBoard(housePicture(place, board.roof - board.floor, open)), {
        y: board.roof,
        anchor: [0.5, 1],
      }),
      pieces,
      guide && guideHand(guide),
    ]),
  ];
}

/** A pipe that never moves. The picture runs so many times along it. */
export function fixedPipe(points: readonly Point[], picture: Picture = pipeRibbon, times = 1): Node {
  const mesh = component(MeshSprite, { picture });
  PLCMeshTool.setVertexData(mesh, points, 1, picture.height, times);
  return node('pipe', {}, [mesh]);
}

const failures = { shibai_bin: freeze, shibai_du: sicken, shibai_huo: scorch };

/** The n-th of a theme's figures, as large as a tub takes it, and the signs of its state to stand over it. */
export function waiting(theme: ThemeName, n: number, state: LiquidType, pieces: Pieces = []): [Node, Node] {
  const isMachine = needs[theme][0] === LiquidType.neng;
  // No machine is thirsty and no animal is charged: a helper stands in.
  const helper = isMachine ? state === LiquidType.shui && 'firemen' : state === LiquidType.neng && 'robots';
  const { figures } = themes[helper || theme];
  const who = figures[n % figures.length];
  const data = who.names.length ? who : who.with({ motions: failures });
  const figure = component(Figure, { data, auto: 'daiji' });
  const scale = Math.min(1.32, 136 / data.height);
  const flame = (x: number) =>
    node('flame', { x, y: 52, scale: 0.7 }, [component(Figure, { data: fire, auto: 'huo' })]);
  return [
    node('animal', { y: 14, scale }, [figure, pieces]),
    node('trouble', { zIndex: 3 }, [
      component(Relief, { figure }),
      state === LiquidType.bin && pictureNode('ice', iceCoat, { y: 14, anchor: [0.5, 0] }),
      state === LiquidType.huo && [flame(-54), flame(54)],
      pictureNode('wish', wishPicture(condition[state]!), { x: 64, y: 156, scale: 0.92 }),
    ]),
  ];
}
