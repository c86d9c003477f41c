export { Button } from './button';
export { type AnyShape, Com, type Shape, type ShapeOf } from './com';
export type { Controller } from './controller';
export { type Children, Definition, type Made, type PageCounts, type Props } from './definition';
export { typing } from './input';
export { List } from './list';
export { Loader } from './loader';
export { button, com, input, list, loader, type Nothing, object, screen, text } from './make';
export type { MoveStep } from './moves';
export { type Icon, type Looks, type Skin, UIObject } from './object';
export {
  addPackage,
  clickSound,
  create,
  createObject,
  type Package,
  packageOf,
  playClick,
  registerClass,
} from './packages';
export { modalLook, root } from './root';
export { Text } from './text';
export { type Source, Window } from './window';
