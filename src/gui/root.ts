import { stage, stopTweens, tween } from '../engine';
import { Com } from './com';
import { UIObject } from './object';
import type { Window } from './window';

/** The layer under modal windows. */
export const modalLook = { color: '#000000', alpha: 204 / 255 };

/** Holds all windows, over the level. */
export class Root extends Com {
  private readonly layer = new UIObject();

  constructor() {
    super();
    this.node.name = 'ui';
    this.node.zIndex = 1000;
    this.layer.name = 'modal';
    this.layer.opaque = true;
    this.fit();
    stage.root.add(this.node);
  }

  /** Follows the visible area. */
  fit(): void {
    this.setXY(stage.left, -stage.top);
    this.setSize(stage.width, stage.height);
    for (const window of this.windows) window.fit();
    this.layer.setSize(stage.width, stage.height);
  }

  get windows(): Window[] {
    return this.children.filter((child): child is Window => 'isShowing' in child);
  }
  /** The one that lies on top of the others. */
  get topWindow(): Window | undefined {
    return topmost(this.windows);
  }

  open(window: Window): void {
    this.addChild(window);
    this.sortModal();
  }

  /** With `fades`, its node stays for the last motion. */
  close(window: Window, fades: boolean): void {
    if (fades) this.forget(window);
    else this.removeChild(window);
    this.sortModal();
  }

  /** Puts the one black layer right under the topmost modal window. */
  sortModal(): void {
    const { layer } = this;
    const window = topmost(this.windows.filter((other) => other.modal && other.isReady));
    if (!window) {
      if (!layer.parent) return;
      this.forget(layer);
      layer.touchable = false;
      tween(layer)
        .to(0.16, { alpha: 0 })
        .call(() => layer.node.remove())
        .start();
      return;
    }
    const fresh = !layer.parent;
    if (fresh) {
      stopTweens(layer);
      layer.touchable = true;
      layer.fill = modalLook.color;
    }
    layer.sortingOrder = window.sortingOrder;
    const others = this.children.filter((child) => child !== layer);
    this.addChild(layer, others.indexOf(window));
    if (!fresh) return;
    layer.alpha = 0;
    tween(layer).to(0.16, { alpha: modalLook.alpha }).start();
  }
}

/** By sorting order, equal ones by the last shown. */
function topmost(windows: readonly Window[]): Window | undefined {
  return windows.reduce<Window | undefined>(
    (top, window) => (top && top.sortingOrder > window.sortingOrder ? top : window),
    undefined,
  );
}

let current: Root | undefined;
const follow = () => current?.fit();

/** The one root; made when it is first needed, and anew after the stage was reset. */
export function root(): Root {
  if (!current?.node.valid) {
    current = new Root();
    stage.on('resize', follow, root);
  }
  return current;
}
