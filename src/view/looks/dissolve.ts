/*
 * Draws a sprite's picture on a four-cornered mesh whose shader eats it away in cloudy patches. On
 * update the picture is painted anew only if it changed, while the amount gone and the corners are
 * set every time there is a picture. The vertex shader passes on two positions, one for the clouds
 * and one for the texture, and the fragment shader compares cloud noise with the amount.
 */
import { GlProgram, Mesh, MeshGeometry, Shader, Texture } from 'pixi.js';
import type { Sprite } from '../../engine/look/sprite';
import type { Painted } from '../paintings';
import { firstScales, larger } from '../sharpness';
import type { Look, Scene } from './look';

/**
 * aUV runs from 0 to 1 over the mesh. The clouds use it as it is, so their pattern doesn't depend
 * on where the picture lies in its texture; uFrame maps it to that place.
 */
const vertex = `
in vec2 aPosition;
in vec2 aUV;
out vec2 vAt;
out vec2 vUV;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uFrame;
void main() {
  vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
  gl_Position = vec4(place.xy, 0.0, 1.0);
  vAt = aUV;
  vUV = uFrame.xy + aUV * uFrame.zw;
}`;

/** Clouds of two sizes; what lies below the amount is gone, and its rim glows. */
const fragment = `
in vec2 vAt;
in vec2 vUV;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uColor;
uniform float uGone;
float dot1(vec2 p) { return fract(sin(dot(p, vec2(12.9898, 78.233))) * 43758.5453); }
float cloud(vec2 p) {
  vec2 cell = floor(p);
  vec2 f = fract(p);
  f = f * f * (3.0 - 2.0 * f);
  return mix(mix(dot1(cell), dot1(cell + vec2(1, 0)), f.x), mix(dot1(cell + vec2(0, 1)), dot1(cell + vec2(1, 1)), f.x), f.y);
}
void main() {
  float left = 0.65 * cloud(vAt * 7.0) + 0.35 * cloud(vAt * 17.0) - uGone * 1.1 + 0.05;
  vec4 color = texture(uTexture, vUV) * uColor;
  float rim = 1.0 - smoothstep(0.02, 0.1, left);
  color.rgb = mix(color.rgb, vec3(1.0, 0.9, 0.6) * color.a, rim * step(0.001, uGone));
  finalColor = color * smoothstep(0.0, 0.02, left);
}`;

/**
 * Made with the first look and shared by later ones; destroying a shader without an argument
 * leaves it alone.
 */
let program: GlProgram | undefined;

/** A sprite that falls to dust. */
export class DissolveLook implements Look {
  readonly object: Mesh<MeshGeometry, Shader>;
  private painted?: Painted;
  private shown?: Sprite['picture'];

  constructor(
    private readonly sprite: Sprite,
    private readonly scene: Scene,
  ) {
    program ??= new GlProgram({ vertex, fragment, name: 'dissolve' });
    const shader = new Shader({
      glProgram: program,
      resources: {
        uTexture: Texture.EMPTY.source,
        dust: { uGone: { value: 0, type: 'f32' }, uFrame: { value: new Float32Array(4), type: 'vec4<f32>' } },
      },
    });
    this.object = new Mesh({ geometry: new MeshGeometry({}), shader });
  }

  update(): void {
    const { object, scene } = this;
    const { picture, dissolve, node } = this.sprite;
    object.tint = node.color;
    object.visible = Boolean(picture);
    if (!picture) return;
    const { width, height, margin } = picture;
    const { resources } = object.shader!;
    if (picture !== this.shown) {
      this.shown = picture;
      const old = this.painted;
      this.painted = scene.paintings.picture(picture, larger(firstScales(node, scene.scale)));
      // Each painting taken is released once: here when another replaces it, the last one in
      // destroy.
      old?.release();
      const { source, uvs } = this.painted.texture;
      resources.uTexture = source;
      resources.dust.uniforms.uFrame = new Float32Array([uvs.x0, uvs.y0, uvs.x2 - uvs.x0, uvs.y2 - uvs.y0]);
    }
    // At 0 the noise leaves at least 0.05, so everything shows; at 1 it leaves at most -0.05, so
    // nothing does.
    resources.dust.uniforms.uGone = Math.min(1, dissolve);
    // The node's size covers the picture without its margin, so the margin is stretched alike:
    // width 100, margin 10, node width 200 and anchor 0.5 give -120 to 120.
    const left = -node.anchorX * node.width - (margin * node.width) / width;
    const top = -(1 - node.anchorY) * node.height - (margin * node.height) / height;
    const right = left + node.width * (1 + (2 * margin) / width);
    const bottom = top + node.height * (1 + (2 * margin) / height);
    // Clockwise from the upper left, the order of the geometry's default UVs.
    object.geometry.positions = new Float32Array([left, top, right, top, right, bottom, left, bottom]);
  }

  destroy(): void {
    // Fetched first, because the destroyed mesh lets go of both without destroying them.
    const { geometry, shader } = this.object;
    this.object.destroy();
    geometry.destroy(true);
    shader?.destroy();
    this.painted?.release();
  }
}
