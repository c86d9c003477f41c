import type { Component, Node, Type } from '../../engine';
import { assign } from '../../engine';
import { registerClass, type UIObject } from '../../gui';
import { Scene, type SceneClassOf } from '../app/Scene';
import { UIClassFactory } from './UIClassFactory';
import { autoFind, type ElementKind, UIWind } from './UIWind';

type Hook = (...args: unknown[]) => void;
type Hooks = Record<string, Hook | undefined>;

/** Runs something before a hook of a class, whether the class has the hook or not. */
function before(target: object, hook: string, fn: (self: object) => void): void {
  const hooks = target as Hooks;
  const inner = hooks[hook];
  hooks[hook] = function (this: object, ...args) {
    fn(this);
    inner?.apply(this, args);
  };
}

/** Windows bind what they recorded once their content is there; components bind at their construction. */
const finder = (type: ElementKind) => (path: string) => (target: object, property: string) => {
  if (target instanceof UIWind)
    before(target, 'onInit', (window) => (window as UIWind).addNeedFindElement(property, path, type));
  else before(target, 'onConstruct', (object) => autoFind(path, object, property, type));
};

export const FindFguiElement = finder('element');
export const FindFguiController = finder('controller');
export const FindFguiTransition = finder('transition');

/** Registers a window. */
export const UIClass = () => (windowClass: new () => UIWind) => UIClassFactory.registerUIClass(windowClass);

/** From now on all instances of the component at this address are of the class. */
export const FGUIClass = (url: string) => (type: new () => UIObject) => registerClass(url, type);

export const SceneClass = () => (sceneClass: SceneClassOf) => Scene.addScene(sceneClass);

export const findCCNode = (node: Node, path: string): Node | undefined => node.find(path);

/** Binds a node below the component's own, or its component of a type, before `onLoad`. */
export const autoFindNode = (path: string, componentType?: Type<unknown>) => (target: object, property: string) =>
  before(target, 'onLoad', (component) => {
    const found = findCCNode((component as Component).node, path);
    if (found) assign(component, { [property]: componentType ? found.get(componentType) : found });
    else console.warn('找不到节点:', path);
  });
