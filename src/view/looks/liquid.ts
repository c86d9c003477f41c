/*
 * Draws a liquid in two steps: soft discs are added up, one colour channel for each kind, and a
 * filter then turns the sums into a surface with a light upper edge. `update` fetches new colours
 * into the filter's uniforms, brings the number of quads up to the number of drops, and places
 * each disc by its drop's position and speed. The shader program and the disc's texture are made
 * once and shared by all instances, so `destroy` leaves them alone.
 */
import { CanvasSource, Color, defaultFilterVert, Filter, GlProgram, Texture } from 'pixi.js';
import type { Liquid } from '../../engine/look/liquid';
import { invert } from '../../engine/matrix';
import { newContext } from '../canvas';
import { Holder, Quad } from '../objects';
import type { Look, Scene } from './look';

const unitsPerMetre = 32;
/** A disc's radius, as a share of its drop's. */
const reach = 2.8;
/**
 * The middle of a lone disc adds 0.3, twice the shader's threshold of about 0.15. Alone it
 * therefore shows out to where the disc has fallen to half, about 0.54 of its radius; where discs
 * overlap the surface reaches further and joins them.
 */
const strength = 0.3;
/** Speed in units a second at which a disc is stretched most. */
const fast = 560;
/** One colour channel for each kind. */
const channels = [0xff0000, 0x00ff00, 0x0000ff];

/**
 * The strongest channel decides the kind, with ties going to red, then green. A second sample is
 * taken `uEdge` higher: where that one is below the threshold the light colour shows, otherwise
 * the base colour. The clamp keeps this sample inside the filter's input. The narrow `smoothstep`
 * from 0.14 to 0.16 softens the outline.
 */
const fragment = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec4 uInputClamp;
uniform float uEdge;
uniform vec3 uBase[3];
uniform vec3 uLight[3];
vec3 of(vec3 colors[3], vec3 kind) {
  return colors[0] * kind.r + colors[1] * kind.g + colors[2] * kind.b;
}
void main() {
  vec3 sum = texture(uTexture, vTextureCoord).rgb;
  vec3 above = texture(uTexture, max(vTextureCoord - vec2(0.0, uEdge * uInputSize.w), uInputClamp.xy)).rgb;
  float most = max(sum.r, max(sum.g, sum.b));
  vec3 kind = sum.r == most ? vec3(1, 0, 0) : sum.g == most ? vec3(0, 1, 0) : vec3(0, 0, 1);
  float higher = max(above.r, max(above.g, above.b));
  vec3 color = mix(of(uLight, kind), of(uBase, kind), smoothstep(0.14, 0.16, higher));
  finalColor = vec4(color, 1.0) * smoothstep(0.14, 0.16, most);
}`;

let program: GlProgram | undefined;
let disc: Texture | undefined;

/** All drops as one surface: soft discs are added up, and what is dense enough shows. */
export class LiquidLook implements Look {
  readonly object = new Holder();
  private readonly discs: Quad[] = [];
  private readonly filter: Filter;
  private colors?: Liquid['colors'];
  private kinds: number[] = [];

  constructor(
    private readonly liquid: Liquid,
    private readonly scene: Scene,
  ) {
    program ??= GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'liquid' });
    const color = () => ({ value: new Float32Array(9), type: 'vec3<f32>' as const, size: 3 });
    this.filter = new Filter({
      glProgram: program,
      resolution: 0.5,
      resources: { liquid: { uEdge: { value: 0, type: 'f32' }, uBase: color(), uLight: color() } },
    });
    this.object.filters = [this.filter];
    this.object.blendMode = 'add';
  }

  update(): void {
    const { source, colors, node } = this.liquid;
    if (colors !== this.colors) this.takeColors(colors);
    const count = source?.count ?? 0;
    // Quads are only ever added. When drops vanish, the surplus ones are hidden below and used
    // again later.
    while (this.discs.length < count) {
      const quad = new Quad(discTexture());
      quad.anchor.set(0.5);
      quad.alpha = strength;
      this.discs.push(quad);
      this.object.addChild(quad);
    }
    this.discs.forEach((quad, i) => {
      quad.visible = i < count;
    });
    this.object.visible = count > 0;
    if (!source || !count) return;
    // The light edge is 9 units high.
    this.filter.resources.liquid.uniforms.uEdge = 9 * this.scene.scale;
    // Drops have their places in the world, wherever this node stands.
    const m = invert(node.worldMatrix());
    // The inverse cancels the node's own transform. The changed signs of b, c and ty turn a matrix
    // with y up into one with y down.
    this.object.place(m.a, -m.b, -m.c, m.d, m.tx, -m.ty);
    const size = (2 * reach * source.radius * unitsPerMetre) / discSize;
    for (let i = 0; i < count; i++) {
      const vx = source.vx[i] * unitsPerMetre;
      const vy = source.vy[i] * unitsPerMetre;
      const speed = Math.sqrt(vx * vx + vy * vy);
      // Stretched along the way it moves: at 280 units a second by 1 + 0.8 * 0.5 = 1.4, from 560
      // on by 1.8 at most.
      const long = size * (1 + 0.8 * Math.min(1, speed / fast));
      // A drop almost at rest has no useful direction, and at speed 0 the division would give NaN.
      const [cos, sin] = speed > 1 ? [vx / speed, vy / speed] : [1, 0];
      const quad = this.discs[i];
      quad.place(
        cos * long,
        -sin * long,
        sin * size,
        cos * size,
        source.x[i] * unitsPerMetre,
        -source.y[i] * unitsPerMetre,
      );
      // A kind without colours gives -1, which `Math.max` turns into the first channel.
      quad.tint = channels[Math.max(0, this.kinds.indexOf(source.kind[i]))];
    }
  }

  destroy(): void {
    this.object.destroy({ children: true });
    this.filter.destroy();
  }

  private takeColors(colors: Liquid['colors']): void {
    this.colors = colors;
    // Whole-number keys come in ascending order, so the lowest kind gets the red channel. The
    // uniforms below use the same order and must keep to it.
    this.kinds = Object.keys(colors).map(Number);
    const { uBase, uLight } = this.filter.resources.liquid.uniforms;
    this.kinds.slice(0, 3).forEach((kind, i) => {
      uBase.set(Color.shared.setValue(colors[kind][0]).toRgbArray(), 3 * i);
      uLight.set(Color.shared.setValue(colors[kind][1]).toRgbArray(), 3 * i);
    });
  }
}

const discSize = 64;

/** White in the middle, nothing at the rim. */
function discTexture(): Texture {
  if (disc) return disc;
  const context = newContext(discSize, discSize);
  const image = context.createImageData(discSize, discSize);
  for (let i = 0; i < discSize * discSize; i++) {
    const x = ((i % discSize) + 0.5) / (discSize / 2) - 1;
    const y = (Math.floor(i / discSize) + 0.5) / (discSize / 2) - 1;
    // Falls off smoothly: 1 in the middle, 0.75 * 0.75 = 0.56 at half the radius, 0 from the rim
    // on into the corners.
    const share = Math.max(0, 1 - x * x - y * y);
    image.data.set([255, 255, 255, Math.round(255 * share * share)], 4 * i);
  }
  context.putImageData(image, 0, 0);
  disc = new Texture({ source: new CanvasSource({ resource: context.canvas }) });
  return disc;
}
