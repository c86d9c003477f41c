/*
 * Builds a glass tub that holds drops and shows how full it is. One outline, `wallOf`, shapes the
 * solid walls as well as the drawn back, water and front, so what is seen agrees with what stops
 * the drops. The caller's sensor is placed inside and given the water sprite as its gauge, which
 * it raises as drops arrive.
 */
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, drawing, faded, fall, line, oval, rect } from '../../../../art/drawing/shapes';
import { component, label, type Node, node, pictureNode, sprite } from '../../../../engine';
import { BodyBox, RigidBody } from '../../../../engine/physics';
import type { Spot } from '../../../../kits/replay/solution';
import { barsAlong, pathOf, solid } from './solid';
import { sensorName, type WaterSensor } from './WaterSensor';

/** The height of the ground on which tubs and their owners stand. */
export const groundY = -470;
/**
 * Rim height above the foot. The outline counts y upwards and `pathOf` flips it, which is why the
 * drawings below use `-height` for the rim.
 */
const height = 150;
// biome-ignore format: a row of points
const wallOf = (half: number): Spot[] => [[-half, height], [12 - half, 26], [30 - half, 8], [half - 30, 8], [half - 12, 26], [half, height]];

const back = (half: number) =>
  drawing(`rescue tub back ${half}`, [-half, -height, 2 * half, height], () =>
    [oval(0, 0, half + 4, 11, ink, faded(0.2)), area(pathOf(wallOf(half)), white, faded(0.6))].join(''),
  );

/**
 * Cut off 12 below the rim, so a full gauge shows 138 units of water, and a range of 0.5 shows 69.
 */
const content = (half: number) =>
  drawing(
    `rescue tub water ${half}`,
    [-half, 12 - height, 2 * half, height - 12],
    () => fall('deep', material.water, material.waterLow) + area(pathOf(wallOf(half)), 'url(#deep)'),
    0,
  );

/**
 * The same outline is stroked twice, 18 wide and then 9 wide in a lighter tone, which leaves a
 * darker border on both sides of the glass.
 */
const front = (half: number) =>
  drawing(
    `rescue tub front ${half}`,
    [-half, -height, 2 * half, height],
    () =>
      [
        line(`M${18 - half} ${16 - height}H${half - 18}`, tone.sky.base, 4, 'stroke-dasharray="10 12"'),
        line(pathOf(wallOf(half)), tone.sky.lip, 18),
        line(pathOf(wallOf(half)), tone.sky.hi, 9),
        line(`M${22 - half} -116l6 60`, white, 7, faded(0.8)),
        ...[-1, 1].map((side) => rect(side * half - 15, -height - 9, 30, 16, 8, tone.sky.lip)),
      ].join(''),
    20,
  );

/** A glass tub, `half` wide on either side of `x`, with the sensor that says how full it is. */
export function tub(x: number, half: number, sensor: WaterSensor): Node {
  // Anchors the pictures at the middle of their lower edge, so they all stand on the node's origin
  // at `groundY`.
  const foot = { anchor: [0.5, 0] } as const;
  const water = content(half);
  // The sensor must hold the very sprite that the water node shows below, since it fills the tub
  // by setting this sprite's `range`.
  sensor.gauge = sprite(water, { kind: 'filled', fill: 'y', range: 0 });
  // The water lies between back and front so that the glass covers it. The sensor's node has to be
  // called `sensorName`, or `WaterCtrl` passes over its contacts. `half` must be above 30, because
  // the sensor box is `2 * half - 60` wide: 120 for a half of 90.
  return node('tub', { x, y: groundY }, [
    solid(barsAlong(wallOf(half), 16)),
    pictureNode('back', back(half), foot),
    node('water', { ...foot, size: [water.width, water.height] }, [sensor.gauge]),
    pictureNode('front', front(half), foot),
    node(sensorName, { y: 70 }, [
      component(RigidBody, { type: 'static' }),
      component(BodyBox, { size: { width: 2 * half - 60, height: 110 }, sensor: true }),
      sensor,
      node('text', {}, [label('0%', 46, { color: white, cut: tone.sky.deep })]),
    ]),
  ]);
}
