/*
 * Shows a picture on a mesh whose triangles depend on the kind of drawable. `update` compares a
 * key of version, sizes and anchors, and on a change takes a painting if the picture or its way of
 * repeating is new, then writes fresh triangles into the same geometry. Texture and triangles are
 * independent, since places in the texture are shares from 0 to 1: `sharpen` swaps the painting
 * without touching the triangles. The painting held is released when replaced and in `destroy`.
 */
import earcut from 'earcut';
import { Mesh, MeshGeometry, Texture } from 'pixi.js';
import { RenderTexture } from '../../engine/look/camera';
import { MeshSprite, PolygonSprite } from '../../engine/look/polygonSprite';
import type { Sprite } from '../../engine/look/sprite';
import type { Picture } from '../../engine/picture';
import { grayOf, type Painted } from '../paintings';
import { betterScales, firstScales, larger } from '../sharpness';
import type { Look, Scene } from './look';
import { nothing, type Place, sector, sliced, strip, type Triangles, tiled } from './shapes';

/** Every picture that is more than one quad: sliced, tiled and filled sprites, polygons and meshes. */
export class MeshLook implements Look {
  readonly object: Mesh<MeshGeometry>;
  private painted?: Painted;
  private picture?: Picture;
  private repeats = false;
  /**
   * The scale last asked for, which `sharpen` compares with what the screen needs now.
   */
  private asked = 0;
  private seen = '';
  private tint = '#FFFFFF';

  constructor(
    private readonly drawable: Sprite | PolygonSprite | MeshSprite,
    private readonly scene: Scene,
  ) {
    // Starts with a triangle of no area, so there are valid buffers before the first `update`.
    this.object = new Mesh({ geometry: geometryOf(nothing), texture: Texture.EMPTY });
  }

  update(): void {
    const { drawable, object } = this;
    const { node } = drawable;
    if (node.color !== this.tint) object.tint = this.tint = node.color;
    const root = drawable instanceof PolygonSprite ? (drawable.rootNode ?? node) : node;
    // Whatever `triangles` reads must show in this key, or a change of it goes unnoticed. The
    // node's place is left out, as moving needs no new triangles.
    const seen = `${drawable.version} ${root.width} ${root.height} ${node.anchorX} ${node.anchorY}`;
    if (seen === this.seen) return;
    this.seen = seen;
    const plain = drawable.picture;
    const picture = plain && 'gray' in drawable && drawable.gray ? grayOf(plain) : plain;
    if (!picture) {
      // The old triangles stay, with an empty texture. `picture` is cleared too, so the same
      // picture is painted again when it comes back.
      this.show(undefined, undefined);
      return;
    }
    const repeats = drawable instanceof MeshSprite || ('kind' in drawable && drawable.kind === 'tiled');
    // The same picture needs another painting when `repeats` changes, because `paint` takes
    // repeating ones from a different method.
    if (picture !== this.picture || repeats !== this.repeats) {
      this.repeats = repeats;
      this.paint(picture, larger(firstScales(node, this.scene.scale)));
    }
    const { positions, uvs, indices } = this.triangles(picture);
    const { geometry } = object;
    // A new geometry would keep the old one's places in the picture: only buffers that count on tell of a change.
    geometry.positions = positions;
    geometry.uvs = uvs;
    geometry.indices = indices;
  }

  sharpen(anew: boolean): void {
    const { picture, object, scene, asked } = this;
    // What a camera paints has no scale to choose here.
    if (!picture || picture instanceof RenderTexture) return;
    const better = betterScales(object, [asked, asked], scene.scale, anew);
    if (better) this.paint(picture, larger(better));
  }

  destroy(): void {
    // Fetched first, because a destroyed mesh no longer holds its geometry. `true` destroys the
    // buffers as well.
    const { geometry } = this.object;
    this.object.destroy();
    geometry.destroy(true);
    this.painted?.release();
  }

  private paint(picture: Picture, scale: number): void {
    const { paintings } = this.scene;
    this.asked = scale;
    if (picture instanceof RenderTexture) this.show(picture, this.scene.taken(picture));
    else this.show(picture, this.repeats ? paintings.repeated(picture, scale) : paintings.picture(picture, scale));
  }

  private show(picture: Picture | undefined, painted: Painted | undefined): void {
    const old = this.painted;
    this.picture = picture;
    this.painted = painted;
    this.object.texture = painted?.texture ?? Texture.EMPTY;
    old?.release();
  }

  private triangles({ width: pictureWidth, height: pictureHeight, margin }: Picture): Triangles {
    const { drawable } = this;
    if (drawable instanceof MeshSprite) return ownTriangles(drawable);
    const { width, height, anchorX, anchorY } = drawable.node;
    // The box around the node's origin, y down. With height 100 and `anchorY` 0.25 the top is at
    // -75 and the bottom at 25.
    const own: Place = {
      left: -anchorX * width,
      top: -(1 - anchorY) * height,
      width,
      height,
      pictureWidth,
      pictureHeight,
      margin,
    };
    if (drawable instanceof PolygonSprite) return polygon(drawable, own);
    const { kind, slice, fill, from, range, fillCentre, offsetX } = drawable;
    if (kind === 'sliced') return sliced(own, slice);
    if (kind === 'tiled') return tiled(own, offsetX);
    // A fill that is not radial is itself the axis, 'x' or 'y', that `strip` runs along.
    return fill === 'radial' ? sector(own, from, range, fillCentre) : strip(own, fill, from, range);
  }
}

/** The renderer loses a mesh that changes between being drawn by itself and with others as its corners come and go. */
function geometryOf(triangles: Triangles): MeshGeometry {
  const geometry = new MeshGeometry({ ...triangles });
  geometry.batchMode = 'batch';
  return geometry;
}

function ownTriangles({ x, y, nu, nv, triangles }: MeshSprite): Triangles {
  // Empty buffers are avoided: `nothing` stands in with one triangle that covers no area.
  if (!triangles.length) return nothing;
  const positions = new Float32Array(x.length * 2);
  const uvs = new Float32Array(x.length * 2);
  for (let i = 0; i < x.length; i++) {
    positions[2 * i] = x[i];
    // Corners have y up, the mesh y down. The places in the texture are passed on as they are,
    // without a margin.
    positions[2 * i + 1] = -y[i];
    uvs[2 * i] = nu[i];
    uvs[2 * i + 1] = nv[i];
  }
  return { positions, uvs, indices: new Uint32Array(triangles) };
}

function polygon(drawable: PolygonSprite, { margin, pictureWidth, pictureHeight }: Place): Triangles {
  const points = drawable.polygon.flatMap(({ x, y }) => [x, -y]);
  // Earcut takes the flat list x, y, x, y and returns three corner numbers for each triangle;
  // fewer than three corners give none.
  const indices = earcut(points);
  if (!indices.length) return nothing;
  const uvs = drawable.polygon.flatMap((point) => {
    const { x, y } = drawable.textureAt(point);
    // `textureAt` answers in shares of the picture, while the texture has a margin around it. With
    // width 200 and margin 20, share 0 becomes 20 / 240 and share 1 becomes 220 / 240.
    return [
      (x * pictureWidth + margin) / (pictureWidth + 2 * margin),
      (y * pictureHeight + margin) / (pictureHeight + 2 * margin),
    ];
  });
  return { positions: new Float32Array(points), uvs: new Float32Array(uvs), indices: new Uint32Array(indices) };
}
