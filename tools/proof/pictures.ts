import { createHash } from 'node:crypto';
import { Figure, MeshSprite, type Node, type Picture, PolygonSprite, Sprite } from '../../src/engine';

/** All that a node and those below it can show, hidden ones too. */
export function picturesIn(top: Node): Picture[] {
  const found: Picture[] = [];
  for (const { components } of top.subtree())
    for (const one of components) {
      if (one instanceof Figure && one.data) {
        for (const { picture } of one.data.parts) found.push(picture);
        for (const skin of Object.values(one.data.skins ?? {})) found.push(...Object.values(skin));
      } else if ((one instanceof Sprite || one instanceof PolygonSprite || one instanceof MeshSprite) && one.picture)
        found.push(one.picture);
    }
  return found;
}

/** A picture's name, and a digest of what it shows. */
export type Print = readonly [name: string, digest: string];

/** The screen paints each name once, so of two different pictures with one name a player would only see the first. */
export class PictureBook {
  private readonly seen = new WeakSet<Picture>();
  private readonly digests = new Map<string, string>();
  private readonly clashes = new Set<string>();
  private readonly news: Print[] = [];

  add(picture: Picture): void {
    if (this.seen.has(picture)) return;
    this.seen.add(picture);
    this.addPrint([picture.name, createHash('sha1').update(picture.svg()).digest('base64')]);
  }

  addPrint([name, digest]: Print): void {
    const known = this.digests.get(name);
    if (known === undefined) {
      this.digests.set(name, digest);
      this.news.push([name, digest]);
    } else if (known !== digest) this.clashes.add(name);
  }

  /** Since the last call, for a book that gathers those of several threads. */
  takeNews(): Print[] {
    return this.news.splice(0);
  }

  takeClashes(): string[] {
    const names = [...this.clashes];
    this.clashes.clear();
    return names.length ? [`different pictures share the name ${names.map((name) => `"${name}"`).join(', ')}`] : [];
  }
}

export const pictureBook = new PictureBook();
