import { createHash } from 'node:crypto';
import {
  Figure,
  MeshSprite,
  type Node,
  Particles,
  type Picture,
  PolygonSprite,
  RenderTexture,
  Sprite,
} from '../../src/engine';
import { unreadable } from './unreadable';

/** All that a node and those below it can show, hidden ones too. */
export function picturesIn(top: Node): Picture[] {
  const found: Picture[] = [];
  for (const { components } of top.subtree())
    for (const one of components) {
      if (one instanceof Figure && one.data) {
        for (const { picture } of one.data.parts) found.push(picture);
        for (const skin of Object.values(one.data.skins ?? {})) found.push(...Object.values(skin));
      } else if (one instanceof Particles) found.push(...(one.recipe?.pictures ?? []));
      else if ((one instanceof Sprite || one instanceof PolygonSprite || one instanceof MeshSprite) && one.picture)
        found.push(one.picture);
    }
  return found;
}

/** A picture's name, and a digest of what it shows. */
export type Print = readonly [name: string, digest: string];

/**
 * Knows every picture that was seen. The screen paints each name once, so of two different pictures with one name a
 * player would only see the first; and what the painter can't read it passes over in silence.
 */
export class PictureBook {
  private readonly seen = new WeakSet<Picture>();
  private readonly digests = new Map<string, string>();
  private readonly clashes = new Set<string>();
  private readonly unread: string[] = [];
  private readonly news: Print[] = [];

  add(picture: Picture): void {
    if (this.seen.has(picture) || picture instanceof RenderTexture) return;
    this.seen.add(picture);
    const svg = picture.svg();
    if (!this.addPrint([picture.name, createHash('sha1').update(svg).digest('base64')])) return;
    const fault = unreadable(svg);
    if (fault) this.unread.push(`the painter can't read the picture "${picture.name}": ${fault}`);
  }

  /** Answers whether the picture is new. */
  addPrint([name, digest]: Print): boolean {
    const known = this.digests.get(name);
    if (known === undefined) {
      this.digests.set(name, digest);
      this.news.push([name, digest]);
      return true;
    }
    if (known !== digest) this.clashes.add(name);
    return false;
  }

  /** Since the last call, for a book that gathers those of several threads. */
  takeNews(): Print[] {
    return this.news.splice(0);
  }

  takeFaults(): string[] {
    const names = [...this.clashes].map((name) => `"${name}"`);
    this.clashes.clear();
    const clash = names.length ? [`different pictures share the name ${names.join(', ')}`] : [];
    return [...this.unread.splice(0), ...clash];
  }
}

export const pictureBook = new PictureBook();
