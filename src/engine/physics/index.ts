// Not part of the engine's main index: the library loads only with the games that need it.
export { BodyBox, BodyCircle, BodyPolygon, BodyShape } from './bodyShapes';
export type { Contact, ContactListener } from './contacts';
export { BodyJoint, DistanceJoint, DragJoint, RevoluteJoint, RopeJoint, SlideJoint, WeldJoint } from './joints';
export type { BodyContact, Drops, LiquidOptions, ParticleContact } from './liquid/drops';
export { physics, type RayHit, resetPhysics } from './physics';
export { type BodyType, RigidBody } from './rigidBody';
