import { Container, Matrix as PixiMatrix, RenderTexture as PixiTexture, type WebGLRenderer } from 'pixi.js';
import { Camera, type RenderTexture } from '../engine/look/camera';
import { invert, type Matrix, multiply } from '../engine/matrix';
import type { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { putInOrder } from './objects';
import type { Painted } from './paintings';
import type { Shown } from './shown';

interface Taken {
  readonly texture: PixiTexture;
  users: number;
}

/** Nodes that a camera shows, and what it looks at. */
interface Scope {
  readonly camera: Camera;
  readonly seen: Shown[];
  /** For a camera with a picture of its own: everything that it sees. */
  readonly holder?: Container;
}

/**
 * Cameras without a target move what belongs to their groups, in its place among everything else. Cameras with one
 * take their groups out of the stage and paint them into a texture.
 */
export class Cameras {
  private readonly cameras = new Set<Camera>();
  private scopes: Scope[] = [];
  private active = '';
  private readonly taken = new Map<RenderTexture, Taken>();
  /** Weak: a camera holds its whole level. */
  private readonly ids = new WeakMap<Camera, number>();
  private lastId = 0;

  /** `onGone` hears whenever a texture has been destroyed. */
  constructor(private readonly onGone: () => void) {}

  /** Takes note of the cameras on a node. */
  follow(node: Node): void {
    for (const component of node.components)
      if (component instanceof Camera && !this.cameras.has(component)) {
        this.cameras.add(component);
        this.ids.set(component, ++this.lastId);
      }
  }

  /** The texture that a camera paints. */
  texture(target: RenderTexture, pixels: number): Painted {
    let entry = this.taken.get(target);
    if (!entry) {
      const { width, height } = target;
      const texture = PixiTexture.create({ width, height, resolution: pixels, antialias: true });
      entry = { texture, users: 0 };
      this.taken.set(target, entry);
    }
    entry.users++;
    const release = () => {
      if (--entry.users) return;
      this.taken.delete(target);
      entry.texture.destroy(true);
      this.onGone();
    };
    return { texture: entry.texture, scale: 1, scaleY: 1, release };
  }

  /** Before drawing; `changed`: nodes have come, gone or changed their group. */
  update(changed: boolean): void {
    if (!this.cameras.size) return;
    const active = [...this.cameras].filter((camera) => camera.on);
    for (const camera of this.cameras) if (!camera.node.shown) this.cameras.delete(camera);
    const key = active.map((camera) => `${this.ids.get(camera)}:${camera.version}`).join();
    if (changed || key !== this.active) {
      this.active = key;
      this.scope(active);
    }
    for (const { camera, seen, holder } of this.scopes)
      for (const shown of seen) {
        const outer = shown.node.parent?.worldMatrix();
        if (outer) look(shown, holder ? outer : multiply(invert(outer), multiply(through(camera), outer)));
      }
  }

  /** What is painted into textures of its own. */
  get holders(): Container[] {
    return this.scopes.flatMap(({ holder }) => holder ?? []);
  }

  /** Paints the textures of all cameras that have one. */
  paint(renderer: WebGLRenderer): void {
    for (const { camera, holder } of this.scopes) {
      const entry = camera.target && this.taken.get(camera.target);
      if (!holder || !entry || !camera.target) continue;
      const { zoom, target, node } = camera;
      const { x, y } = node.worldPlace;
      // Upside down, as sprites that show it expect.
      const transform = new PixiMatrix(zoom, 0, 0, -zoom, target.width / 2 - x * zoom, target.height / 2 - y * zoom);
      renderer.render({ container: holder, target: entry.texture, transform, clear: true, clearColor: [0, 0, 0, 0] });
    }
  }

  private scope(active: readonly Camera[]): void {
    const before = new Set(this.scopes.flatMap(({ seen }) => seen));
    for (const { holder } of this.scopes) holder?.destroy();
    const scopes: Scope[] = active.map((camera) => ({
      camera,
      seen: [],
      holder: camera.target ? new Container() : undefined,
    }));
    const visit = (node: Node, outer: string | undefined): void => {
      const { group } = node;
      const scope = group !== outer && group ? this.find(scopes, group) : undefined;
      const shown = node.shown as Shown | undefined;
      if (scope && shown) {
        scope.seen.push(shown);
        before.delete(shown);
        const away = Boolean(scope.holder);
        if (shown.away !== away) {
          shown.away = away;
          (node.parent?.shown as Shown | undefined)?.arrange();
        }
        return;
      }
      for (const child of node.children) visit(child, group);
    };
    visit(stage.root, undefined);
    for (const shown of before) {
      if (shown.object.destroyed) continue;
      shown.lens = undefined;
      if (shown.away) {
        shown.away = false;
        (shown.node.parent?.shown as Shown | undefined)?.arrange();
      }
      shown.place();
    }
    for (const { holder, seen } of scopes)
      if (holder)
        putInOrder(
          holder,
          seen.map(({ object }) => object),
        );
    this.scopes = scopes;
  }

  /** A camera of the stage comes before one that paints a texture. */
  private find(scopes: readonly Scope[], group: string): Scope | undefined {
    const fitting = scopes.filter(({ camera }) => camera.groups.includes(group));
    return fitting.find(({ holder }) => !holder) ?? fitting[0];
  }
}

/** From the world to the screen. */
function through({ node, zoom }: Camera): Matrix {
  const { x, y } = node.worldPlace;
  return { a: zoom, b: 0, c: 0, d: zoom, tx: stage.middle.x - x * zoom, ty: stage.middle.y - y * zoom };
}

function look(shown: Shown, lens: Matrix): void {
  const old = shown.lens;
  if (
    old &&
    old.a === lens.a &&
    old.b === lens.b &&
    old.c === lens.c &&
    old.d === lens.d &&
    old.tx === lens.tx &&
    old.ty === lens.ty
  )
    return;
  shown.lens = lens;
  shown.place();
}
