import type { Node } from '../../../engine';
import { tipPicture } from '../../../kits/tips/tipPicture';
import type { ReasonableDriveLevel } from './level';
import { standOf } from './streets';

/** Numbers on all cars would hide the arrows; after these the jam is loose. */
const carsShown = 8;

export const firstCarsTip = (level: Node, { cars }: ReasonableDriveLevel): Node =>
  tipPicture(
    level,
    cars
      .slice(0, carsShown)
      .map(standOf)
      .map(({ x, y }) => ({ tap: [x, y] })),
  );
