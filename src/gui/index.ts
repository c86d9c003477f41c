export { Button } from './button';
export { type AnyShape, Com, type Shape, type ShapeOf } from './com';
export type { Controller } from './controller';
export { type Children, Definition, type Made, type PageCounts, type Props } from './definition';
export { Input, type Typing, typing } from './input';
export { List } from './list';
export { Loader } from './loader';
export { button, com, image, input, list, loader, type Nothing, object, type ShapeFrom, screen, text } from './make';
export type { MoveStep, PlayOptions, Transition } from './moves';
export { type Icon, type Looks, type Skin, type State, UIObject } from './object';
export {
  addPackage,
  clickSound,
  create,
  createObject,
  itemOf,
  type Package,
  packageOf,
  playClick,
  registerClass,
} from './packages';
export type { Place } from './place';
export { modalLook, type Root, root } from './root';
export { Text } from './text';
export { type Source, Window } from './window';
