import { Rectangle, Texture, type TextureSource, type WebGLRenderer } from 'pixi.js';
import type { Picture } from '../engine/picture';
import { Atlas, type Page, type Painting } from './atlas';
import { newContext } from './canvas';
import { paintSvg } from './painter/paint';
import { sourceOf, upload } from './upload';

/** A painting on the graphics card. `texture.orig` is its size in pixels. */
export interface Painted {
  readonly texture: Texture;
  /** Pixels for each unit of its width. */
  readonly scale: number;
  /** The same for its height, where that may be another one. */
  readonly scaleY: number;
  readonly release: () => void;
}

type Paint = Parameters<Atlas['take']>[4];

const grays = new WeakMap<Picture, Picture>();

/** Textures of pictures and letters, painted when they are first shown. */
export class Paintings {
  private readonly sources = new Map<Page, TextureSource>();
  private readonly textures = new WeakMap<Painting, Texture>();
  private readonly repeating = new Map<string, { painted: Painted; uses: number }>();
  private readonly atlas = new Atlas((page) => {
    this.sources.get(page)?.destroy();
    this.sources.delete(page);
    this.onGone();
  });

  /** `onGone` hears whenever a texture has been destroyed. */
  constructor(private readonly onGone: () => void = () => {}) {}

  picture(picture: Picture, scale: number, scaleY = scale): Painted {
    const { width, height, margin } = picture;
    return this.painted(this.atlas.picture(picture, scale, scaleY), width + 2 * margin, height + 2 * margin);
  }

  /** Pixels that have been painted so far; only the difference between two moments means something. */
  get work(): number {
    return this.atlas.work;
  }

  take(name: string, width: number, height: number, scale: number, paint: Paint): Painted {
    return this.painted(this.atlas.take(name, width, height, scale, paint), width, height);
  }

  /** A picture without its margin that goes on beyond its edges; it needs a texture of its own. */
  repeated(picture: Picture, scale: number): Painted {
    const key = `${picture.name}|${scale}`;
    let entry = this.repeating.get(key);
    if (!entry) {
      const { width, height, margin } = picture;
      const pixels = (length: number) => Math.max(1, Math.min(2048, Math.round(length * scale)));
      const page = { context: newContext(pixels(width), pixels(height)), width: pixels(width), height: pixels(height) };
      const { context } = page;
      paintSvg(context, picture.svg(), -Math.round(margin * scale), -Math.round(margin * scale), scale);
      const source = sourceOf(page, true);
      this.sources.set(page, source);
      const texture = new Texture({ source });
      const release = () => {
        if (--entry!.uses) return;
        this.repeating.delete(key);
        this.sources.delete(page);
        texture.destroy(true);
        this.onGone();
      };
      entry = { painted: { texture, scale, scaleY: scale, release }, uses: 0 };
      this.repeating.set(key, entry);
    }
    entry.uses++;
    return entry.painted;
  }

  /** Once a frame, before it is drawn. */
  upload(renderer: WebGLRenderer): void {
    const changes = new Map(this.atlas.changes().map((change) => [change.page, change]));
    for (const [page, source] of this.sources) upload(renderer, page, source, changes.get(page));
  }

  private painted(painting: Painting, width: number, height: number): Painted {
    const { page, scale, scaleY, x, y } = painting;
    let texture = this.textures.get(painting);
    if (!texture) {
      let source = this.sources.get(page);
      if (!source) {
        source = sourceOf(page);
        this.sources.set(page, source);
      }
      // The last pixel may be covered in part only; the frame is exact, so that pixels meet pixels.
      texture = new Texture({ source, frame: new Rectangle(x, y, width * scale, height * scaleY) });
      // Pages keep their size; this listener would only keep the texture when its painting is long gone.
      source.off('resize', texture.update, texture);
      this.textures.set(painting, texture);
    }
    return { texture, scale, scaleY, release: () => this.atlas.release(painting) };
  }
}

/** The same picture without colours. */
export function grayOf(picture: Picture): Picture {
  let gray = grays.get(picture);
  if (!gray) {
    const { name, width, height, margin } = picture;
    gray = { name: `${name}|gray`, width, height, margin, svg: () => withoutColors(picture.svg()) };
    grays.set(picture, gray);
  }
  return gray;
}

const withoutColors = (svg: string) =>
  svg.replace(/"#([\da-f]{6}|[\da-f]{3})"/gi, (_, hex: string) => {
    const full = hex.length === 3 ? [...hex].map((digit) => digit + digit).join('') : hex;
    const [r, g, b] = [0, 2, 4].map((at) => Number.parseInt(full.slice(at, at + 2), 16));
    const light = Math.round(0.3 * r + 0.59 * g + 0.11 * b)
      .toString(16)
      .padStart(2, '0');
    return `"#${light}${light}${light}"`;
  });
