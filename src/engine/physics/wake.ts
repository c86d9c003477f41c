import type { Body } from 'planck';

/** Wakes a body and all that touches it or hangs on it; the library wakes nobody when something changes from outside. */
export function wake(body: Body): void {
  body.setAwake(true);
  for (let edge = body.getContactList(); edge; edge = edge.next) edge.other?.setAwake(true);
  for (let edge = body.getJointList(); edge; edge = edge.next) edge.other?.setAwake(true);
}
