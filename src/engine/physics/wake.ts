import type { Body, Fixture } from 'planck';

/** Wakes a body and all that touches it or hangs on it; the library wakes nobody when something changes from outside. */
export function wake(body: Body): void {
  body.setAwake(true);
  for (let edge = body.getContactList(); edge; edge = edge.next) edge.other?.setAwake(true);
  for (let edge = body.getJointList(); edge; edge = edge.next) edge.other?.setAwake(true);
}

/** Wakes what lies under a resting sensor: the library looks for no contact between the two while the other sleeps. */
export function wakeUnder(sensor: Fixture): void {
  const world = sensor.getBody().getWorld();
  if (!sensor.getBody().isActive()) return;
  world.queryAABB(sensor.getAABB(0), (fixture) => {
    fixture.getBody().setAwake(true);
    return true;
  });
}
