// Not part of the engine's main index: the library loads only with the games that need it.
export { BodyBox, BodyCircle, BodyPolygon, BodyShape } from './bodyShapes';
export type { Contact } from './contacts';
export { DistanceJoint, DragJoint, RevoluteJoint, RopeJoint, SlideJoint, WeldJoint } from './joints';
export type { Drops } from './liquid/drops';
export { physics } from './physics';
export { type BodyType, RigidBody } from './rigidBody';
