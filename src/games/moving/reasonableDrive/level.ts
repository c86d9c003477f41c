/*
 * Sets up the jam: cars on their places in the town, the warden, the count and a hand that shows
 * the first tap. The logic finds the cars by their RDCar component and takes taps on their nodes.
 */
import { ink } from '../../../art/drawing/palette';
import { policeman } from '../../../art/figures/cast/policeman';
import { explosion } from '../../../art/figures/effects';
import { component, label, type Node, node, pictureNode } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { countBlock, town, vanPicture, wardenBlock } from './art';
import { RDCar } from './RDCar';
import { ReasonableDriveGameLogic } from './ReasonableDriveGameLogic';
import { type Car, pointOf, standOf } from './streets';

export interface ReasonableDriveLevel {
  /** In an order in which they can leave. */
  cars: readonly Car[];
}

/**
 * The pictures must stay a car's first children, in this order: after the bend RDCar hides the
 * first and shows the second. A car that goes straight has just one.
 */
export function reasonableDriveLevel({ cars }: ReasonableDriveLevel): Node {
  const warden = pointOf(wardenBlock);
  // The first car has a free way from the start, so the hand may point at it.
  const first = standOf(cars[0]);
  return node('reasonableDrive', {}, [
    component(ReasonableDriveGameLogic),
    backdrop(town),
    node('count', pointOf(countBlock), [label('', 42, { color: ink })]),
    onlooker(policeman, { x: warden.x, y: warden.y - 50, scale: 0.85 }),
    cars.map((car) =>
      node('car', { ...standOf(car), size: [124, 92], angle: 90 * car.heading }, [
        component(RDCar, { car }),
        pictureNode('picture', vanPicture(car.turn)),
        car.turn !== 0 && pictureNode('turned', vanPicture(car.turn, true), { active: false }),
      ]),
    ),
    effectPool(explosion),
    guideHand([
      [first.x + 24, first.y - 30],
      [first.x, first.y],
    ]),
  ]);
}
