// For tests: windows by name, and real touches on what is seen in them.
import { UIDef, type WindowName } from '../core/windows/UIDef';
import { UIWind } from '../core/windows/UIWind';
import { stage } from '../engine';
import type { Com, List, Text, UIObject } from '../gui';

type Shown = Exclude<WindowName, 'LoadingUI'>;

export const windowOf = (name: Shown) => UIWind.get(UIDef.Urls.UI[name])!;
export const isShowing = (...names: Shown[]) => names.map((name) => windowOf(name).isShowing);
export const part = (name: Shown, path: string) => windowOf(name).contentPane!.find(path)!;
export const row = (name: Shown, path: string, index: number) => (part(name, path) as List<Com>).rowAt(index)!;
export const textOf = (object: UIObject) => (object as Text).text;
export const pageOf = (name: Shown, controller: string) => windowOf(name).contentPane!.controller(controller)!.page;

/** Shows a window and lets it come in. */
export function open(name: Shown, data?: unknown): void {
  UIWind.show(UIDef.Urls.UI[name], data);
  stage.run(0.5);
}

/** Touches the middle of an object; whatever lies above it gets the touch. */
export function press(object: UIObject): void {
  const { x, y } = object.toRoot({ x: object.width / 2, y: object.height / 2 });
  const finger = stage.finger().down(stage.left + x, stage.top - y);
  stage.step();
  finger.up();
  stage.step();
}
/** Touches an object and lets follow what does. */
export function tap(object: UIObject): void {
  press(object);
  stage.run(0.5);
}
