import type { Point } from '../../../../engine';
import { pointInPolygon } from '../../../../engine/geometry';
import { strokeCuts } from '../../../../kits/shapes/outline';
import type { CutPaveRoadUISplitTxtureBase } from './CutPaveRoadUISplitTxtureBase';

/** The grounds of the running level. Its rules set them when it loads. */
export const grounds: { uiSplitTextures: readonly CutPaveRoadUISplitTxtureBase[] } = { uiSplitTextures: [] };

/** Whether a stroke between two points of the world goes right through some piece, fallen ones too. */
export const checkCanCut = ([a, b]: readonly Point[]): boolean =>
  grounds.uiSplitTextures.some((ground) => strokeCuts(a, b, ground.allWorldPolygon));

export const isInGround = (world: Point): boolean =>
  grounds.uiSplitTextures.some((ground) => ground.allWorldPolygon.some((piece) => pointInPolygon(world, piece)));
