import type { Fixture } from 'planck';
import type { BodyShape } from './bodyShapes';
import type { RigidBody } from './rigidBody';

// What the library's objects were made for.
export const shapeOf = (fixture: Fixture): BodyShape => fixture.getUserData() as BodyShape;
export const bodyOf = (fixture: Fixture): RigidBody => fixture.getBody().getUserData() as RigidBody;
