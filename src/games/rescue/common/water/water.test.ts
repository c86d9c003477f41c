/*
 * Checks the water parts on a real stage: how a sensor counts, when the spout pours and drops
 * vanish, and how the strengths shape a spill. Each test resets the stage first, so that nothing
 * from the one before takes part.
 */
import { expect, test } from 'vitest';
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { GamingData } from '../../../../core/app/GamingData';
import { component, Label, label, node, stage } from '../../../../engine';
import { BodyBox, RigidBody } from '../../../../engine/physics';
import { WaterCtrl } from './WaterCtrl';
import { WaterSensor } from './WaterSensor';

class Sensor extends WaterSensor {
  protected readonly winData = true;
}

test('a sensor counts each drop once, stops at 100 and announces one win', () => {
  stage.reset();
  GamingData.curGameLevelConfig = { folder: 'digRescue', prefabId: 0, successTip: '' };
  const sensor = component(Sensor, { percent: 30 });
  // The label has to be below the sensor's node by the time it loads, because `onLoad` looks it up
  // just once.
  stage.root.add(node('sensor', {}, [sensor, node('text', {}, [label('', 40)])]));
  let wins = 0;
  const count = () => void wins++;
  App.inst.on(EventDef.GameOver, count, sensor);
  // The second 1 is a repeat and adds nothing. Drop 4 takes 90 to 120, which is capped at 100 and
  // announces the win; drop 5 meets a full sensor and is refused.
  const shown = [1, 1, 2, 3, 4, 5].map((id) => {
    sensor.updatePercent(id);
    return sensor.node.first(Label)!.text;
  });
  App.inst.off(EventDef.GameOver, count, sensor);
  expect(shown).toEqual(['30%', '30%', '60%', '90%', '100%', '100%']);
  expect(wins).toBe(1);
});

test('the spout keeps its interval, and drops below the world are removed', () => {
  stage.reset();
  const water = component(WaterCtrl);
  stage.root.add(node('water', {}, [water, node('particleBox', { y: 100 })]));
  // `onUpdate` is called by hand and the stage stands still, so no drop falls out of the world
  // while they are counted.
  const counts = Array.from({ length: 10 }, () => {
    water.onUpdate(0.1);
    return water._particles.count;
  });
  // The time is checked before the step is added. Three calls gather 0.3, the fourth pours and
  // starts again with its own 0.1, and so the seventh and tenth pour next.
  expect(counts).toEqual([0, 0, 0, 1, 1, 1, 2, 2, 2, 3]);
  // Nothing calls `onUpdate` now, so no drops are added while the three fall and `lateUpdate`
  // removes them at y 0.
  stage.run(3);
  expect(water._particles.count).toBe(0);
});

test('the strengths decide how far spilt water runs', () => {
  // Returns the distance between the outermost drops after the spill has run for a moment, with
  // the given strengths in place of the defaults.
  const spread = (strengths: Partial<WaterCtrl>) => {
    stage.reset();
    const floor = [component(RigidBody, { type: 'static' }), component(BodyBox, { size: { width: 2000, height: 20 } })];
    const water = component(WaterCtrl, { radius: 0.25, ...strengths });
    stage.root.add(node('floor', { x: 375, y: 90 }, floor));
    stage.root.add(node('water', {}, [water, node('particleBox')]));
    const drops = water._particles;
    // A block of six columns and ten rows, 0.3 apart, in metres: x from 11 to 12.5 and y from 4 to
    // 6.7.
    for (let i = 0; i < 60; i++) drops.add({ x: 11 + 0.3 * (i % 6), y: 4 + 0.3 * Math.floor(i / 6) });
    stage.run(0.5);
    // Entries past `count` belong to no live drop and would distort the width.
    const places = drops.x.subarray(0, drops.count);
    return Math.max(...places) - Math.min(...places);
  };
  // The yardstick with default strengths. The cases below change one strength at a time and must
  // stay under 85% of this width.
  const plain = spread({});
  for (const less of [
    { viscousStrength: 2 },
    { dampingStrength: 100 },
    { pressureStrength: 0.025 },
    { repulsiveStrength: 0 },
    { surfaceTensionPressureStrength: 0.8 },
    { ejectionStrength: 0.1 },
  ])
    expect(spread(less), JSON.stringify(less)).toBeLessThan(0.85 * plain);
});
