/*
 * Builds car nodes, both parked ones and ones that drive. `createTrain` makes the node by its name
 * and lets `init` set it on its way.
 */
import { component, type Node, node, type Point, PolygonCollider, sprite } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { carPicture, carSize } from './art';
import { TGTrain } from './TGTrain';

/**
 * Centred on the node: a car's 76 by 46 reaches from −38, −23 to 38, 23.
 */
export const boxOutline = (width: number, height: number) =>
  component(PolygonCollider, { points: rectCorners({ x: -width / 2, y: -height / 2, width, height }) });

/** A car by its name: "engine 0", "wagon 0", "lorry 2", "logs 0". It feels a little less than it shows. */
export const trainNode = (name: string): Node =>
  node(name, { size: carSize }, [
    sprite(carPicture(name)),
    boxOutline(carSize[0] - 12, carSize[1] - 12),
    component(TGTrain, { exhaustPos: { x: 18, y: 0 } }),
  ]);

export const TGUtils = {
  createTrain(
    name: string,
    parent: Node,
    points: readonly Point[],
    speed: number,
    exhaust: boolean,
    convert = true,
    moveEndHide = false,
  ): TGTrain {
    const train = trainNode(name).get(TGTrain)!;
    // `init` takes `moveEndHide` before `convert`, the reverse of the order here; both are
    // booleans, so a swap would compile.
    train.init(parent, points, speed, exhaust, moveEndHide, convert);
    return train;
  },
};
