/*
 * Builds a page of labelled samples, one for each way of drawing: sprites, lines, masks, meshes, a
 * figure, particles, a camera, liquids and text. The pictures are made once as the module loads
 * and are shared, while each entry of `cells` holds a function that makes its nodes when `demo`
 * runs. Small components paint or move the samples that need code, once at load or on each frame.
 * `demo` reads the size of the stage when called and returns the tree without adding it to the
 * stage.
 */
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import apple from '~icons/fluent-emoji-flat/red-apple?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import { tone } from './art/palette';
import { emoji, faceGradient, picture } from './art/svg';
import { vesselBack } from './art/things/glass';
import {
  Camera,
  Component,
  CupLiquid,
  component,
  Figure,
  type FigureData,
  Graphics,
  Liquid,
  label,
  Mask,
  MeshSprite,
  type Motion,
  type Node,
  node,
  Particles,
  type Picture,
  type Pieces,
  PolygonSprite,
  pictureNode,
  RenderTexture,
  sprite,
  stage,
  tween,
} from './engine';

const pig = emoji('pig', pigFace, 120);
const fruit = emoji('apple', apple, 96);
const spark = emoji('star', star, 28);
/**
 * The first argument names the tone and both sizes, which is all that the drawing depends on. The
 * layers go from back to front: a shadow 8 lower, the lip at full height, and a face 10 shorter,
 * so that the lip shows along the bottom.
 */
const button = (name: keyof typeof tone, width: number, height: number): Picture =>
  picture(
    `key ${name} ${width} ${height}`,
    width,
    height,
    () =>
      `<defs>${faceGradient('f', tone[name])}</defs><rect y="8" width="${width}" height="${height}" rx="36" fill="#3B2B5C" opacity=".17"/><rect width="${width}" height="${height}" rx="36" fill="${tone[name].lip}"/><rect width="${width}" height="${height - 10}" rx="36" fill="url(#f)"/>`,
    12,
  );
/**
 * The two bands reach both side edges and the highlight stops short of them, so copies laid end to
 * end join without a break.
 */
const rope = picture(
  'rope',
  40,
  22,
  () =>
    '<path d="M0 0H40V22H0z" fill="#9A6334"/><path d="M0 3H40V19H0z" fill="#D9A05F"/><path d="M6 11h16" stroke="#F6CF94" stroke-width="9"/>',
);
const body = picture('body', 80, 60, () => '<path d="M10 60Q0 0 40 0T70 60z" fill="#F9A8C0"/>');

const breathe: Motion = {
  seconds: 1.6,
  // The sine is the same at `t` 0 and 1, so the motion repeats without a jump. At 0.25 the body is
  // 1.05 high and 0.97 wide with the head at 6; at 0.75 it is 0.95 and 1.03 with the head at -6.
  pose(t, part) {
    const swing = Math.sin(2 * Math.PI * t);
    Object.assign(part('body'), { scaleY: 1 + 0.05 * swing, scaleX: 1 - 0.03 * swing });
    part('head').angle = 6 * swing;
  },
};
const toy: FigureData = {
  name: 'toy',
  width: 100,
  height: 150,
  parts: [
    { name: 'body', picture: body, x: 0, y: 0, pivotX: 0.5, pivotY: 0 },
    { name: 'head', picture: pig, x: 0, y: 45, pivotX: 0.5, pivotY: 0.1, parent: 'body' },
  ],
  // `daiji` must match in `names` and in the `auto` of the figure's cell; another name gets no
  // motion.
  motion: (name) => (name === 'daiji' ? breathe : undefined),
  names: ['daiji'],
};

class Drawing extends Component {
  paint!: (graphics: Graphics) => void;
  onLoad(): void {
    // Needs a `Graphics` on the same node, which `drawing` puts there ahead of this component. It
    // paints once, at load.
    this.paint(this.node.get(Graphics)!);
  }
}
const drawing = (paint: (graphics: Graphics) => void) => [component(Graphics), component(Drawing, { paint })];

/** Turns for ever. */
class Turn extends Component {
  speed = 60;
  update(dt: number): void {
    // Scaled by `dt`, so the speed does not depend on the frame rate.
    this.node.angle += this.speed * dt;
  }
}

/** Some drops that fall and stop. */
class Drops extends Component {
  /**
   * One slot in each array for each drop, so `count` and the lengths of the arrays must change
   * together. Lengths are in units of 32 pixels, which is why `update` divides by 32.
   */
  private readonly drops = {
    radius: 8 / 32,
    count: 40,
    version: 1,
    x: new Float32Array(40),
    y: new Float32Array(40),
    vx: new Float32Array(40),
    vy: new Float32Array(40),
    kind: new Uint8Array(40),
  };
  private time = 0;
  start(): void {
    // Handed over once and then changed in place; `version` goes up with each change.
    this.node.get(Liquid)!.source = this.drops;
  }
  update(dt: number): void {
    // Starts again every 4 seconds. The last drop, number 39, lands after (200 + 39 * 6) / 200 =
    // 2.17 seconds, so the whole pile rests for a while before that.
    this.time = (this.time + dt) % 4;
    const { x, y } = this.node.worldPlace;
    const { drops } = this;
    drops.version++;
    for (let i = 0; i < drops.count; i++) {
      // Ten drops to a row and rows 13 apart: drop 25 lies in row 2, at -50 + 26 = -24.
      const low = -50 + Math.floor(i / 10) * 13;
      // Falls 200 a second from 200 above its place, and each drop starts 6 higher than the one
      // before. Drop 0 lands after 1 second, drop 25 after 1.75.
      const high = low + 200 - this.time * 200 + i * 6;
      drops.x[i] = (x - 60 + (i % 10) * 13) / 32;
      // The larger of the two stops the drop at its resting place, however far `high` has sunk.
      drops.y[i] = (y + Math.max(low, high)) / 32;
      drops.vy[i] = high > low ? -10 : 0;
      // The five left columns are of kind 1 and the right ones of kind 2; the cell that uses this
      // component must give colours under both keys.
      drops.kind[i] = i % 10 < 5 ? 1 : 2;
    }
  }
}

const cells: [string, () => Pieces][] = [
  ['图片', () => [pictureNode('pig', pig, {}, [component(Turn)])]],
  ['灰色', () => [node('', { size: [120, 120] }, [sprite(pig, { gray: true })])]],
  [
    '九宫',
    () => [
      node('', { size: [150, 110] }, [sprite(button('sun', 110, 90), { kind: 'sliced', slice: [40, 40, 40, 40] })]),
    ],
  ],
  ['平铺', () => [node('', { size: [150, 22], angle: 20 }, [sprite(rope, { kind: 'tiled' })])]],
  ['横向', () => [node('', { size: [120, 120] }, [sprite(pig, { kind: 'filled', from: 0.4, range: 1 })])]],
  [
    '扇形',
    () => [node('', { size: [120, 120] }, [sprite(pig, { kind: 'filled', fill: 'radial', from: 0.25, range: -0.7 })])],
  ],
  ['溶解', () => [node('', { size: [120, 120] }, [sprite(pig, { dissolve: 0.45 })])]],
  ['染色', () => [node('', { size: [120, 120], color: '#8FD0FF', opacity: 160 }, [sprite(pig)])]],
  [
    '画线',
    () => [
      node('', {}, [
        drawing((g) => {
          g.lineWidth = 12;
          g.strokeColor = '#F94C6E';
          g.moveTo(-60, -30);
          // Steps of 1.2 lead from x -60 to 60, and the sine goes through 10 radians, about 1.6
          // waves. The first point lies straight above the start, so the line opens with a short
          // upright piece.
          for (let i = 0; i <= 100; i++) {
            g.lineTo(-60 + i * 1.2, 30 * Math.sin(i / 10));
            g.stroke();
          }
          g.fillColor = '#2CC05B';
          g.rect(-60, 35, 50, 30, 10);
          g.fill();
          // Uses the stroke colour and width still set from the curve.
          g.stroke();
          g.fillColor = '#229FEA';
          g.circle(35, -50, 18);
          g.fill();
        }),
      ]),
    ],
  ],
  ['方遮罩', () => [node('', { size: [90, 70], angle: 15 }, [component(Mask), pictureNode('', pig)])]],
  ['圆遮罩', () => [node('', { size: [100, 100] }, [component(Mask, { shape: 'ellipse' }), pictureNode('', pig)])]],
  [
    '反遮罩',
    () => [node('', { size: [70, 50] }, [component(Mask, { shape: 'ellipse', inverted: true }), pictureNode('', pig)])],
  ],
  [
    '画遮罩',
    () => [
      node('', { size: [70, 50] }, [
        component(Mask, { shape: 'graphics' }),
        drawing((g) => {
          // 2.513 is two fifths of a full turn in radians, so each line skips a corner and the
          // five points make a star.
          g.polygon([0, 1, 2, 3, 4].map((i) => ({ x: 60 * Math.sin(i * 2.513), y: 60 * Math.cos(i * 2.513) })));
          g.fill();
        }),
        pictureNode('', pig),
      ]),
    ],
  ],
  [
    '图遮罩',
    () => [
      node('', { size: [120, 120] }, [
        component(Mask, { shape: 'sprite' }),
        sprite(fruit),
        node('', { size: [150, 60] }, [sprite(button('sky', 150, 60))]),
      ]),
    ],
  ],
  [
    '多边形',
    () => [
      node('', { size: [120, 120] }, [
        component(PolygonSprite, {
          picture: pig,
          polygon: [
            { x: -60, y: -60 },
            { x: 60, y: -30 },
            { x: 10, y: 0 },
            { x: 30, y: 60 },
            { x: -50, y: 40 },
          ],
        }),
      ]),
    ],
  ],
  [
    '网格',
    () => {
      const mesh = {
        picture: rope,
        x: [] as number[],
        y: [] as number[],
        nu: [] as number[],
        nv: [] as number[],
        triangles: [] as number[],
      };
      // Each step adds an upper and a lower point 22 apart, the height of the rope picture. Step
      // `i` owns the indices `2 * i` and `2 * i + 1`.
      for (let i = 0; i <= 30; i++) {
        const x = -70 + i * 4.6;
        const y = 30 * Math.sin(i / 4);
        mesh.x.push(x, x);
        mesh.y.push(y + 11, y - 11);
        // Runs up to 30 / 8 = 3.75, well beyond one length of the picture.
        mesh.nu.push(i / 8, i / 8);
        mesh.nv.push(0, 1);
        // Joins this pair to the one before, so step 0 has nothing to add. Step 1 gives the
        // triangles 0, 1, 2 and 1, 2, 3.
        if (i) mesh.triangles.push(2 * i - 2, 2 * i - 1, 2 * i, 2 * i - 1, 2 * i, 2 * i + 1);
      }
      return [node('', {}, [component(MeshSprite, mesh)])];
    },
  ],
  ['人物', () => [node('', { y: -60 }, [component(Figure, { data: toy, auto: 'daiji' })])]],
  [
    '粒子',
    () => [
      node('', {}, [
        component(Particles, {
          auto: true,
          recipe: {
            pictures: [spark],
            count: 14,
            stream: true,
            life: [0.5, 0.9],
            speed: [60, 120],
            gravity: 100,
            scale: [1, 0.4],
            turn: 180,
          },
        }),
      ]),
    ],
  ],
  [
    '镜头',
    () => {
      // One target joins two nodes: the camera draws the group `inside` into it, and the sprite of
      // `lens` shows it, turned upside down by its `scaleY` of -1. The group name must be the same
      // on the hidden node and on the camera.
      const target = new RenderTexture('lens', 120, 120);
      return [
        node('hidden', { group: 'inside' }, [
          pictureNode('', fruit, { x: 20 }),
          pictureNode('', spark, { x: -30, y: 30 }),
        ]),
        node('lens', { size: [120, 120], scaleY: -1 }, [sprite(target)]),
        node('camera', {}, [component(Camera, { groups: ['inside'], target })]),
      ];
    },
  ],
  [
    '水杯',
    () => [
      node('', { size: [80, 140], angle: 30 }, [
        sprite(vesselBack('tube'), {}),
        component(CupLiquid, {
          tilt: 30,
          wave: 'in',
          layers: [
            { color: tone.sky.base, light: tone.sky.hi, height: 0.3 },
            { color: tone.leaf.base, light: tone.leaf.hi, height: 0.2 },
            { color: tone.berry.base, light: tone.berry.hi, height: 0.2 },
          ],
        }),
      ]),
    ],
  ],
  [
    '水滴',
    () => [
      node('', {}, [
        component(Liquid, { colors: { 1: [tone.sky.base, tone.sky.hi], 2: [tone.berry.base, tone.berry.hi] } }),
        component(Drops),
      ]),
    ],
  ],
  ['文字', () => [node('', {}, [label('第 12 关\n好！', 40, { cut: tone.sun.deep, color: '#FFFFFF' })])]],
];

/** One of everything that can be drawn. */
export function demo(): Node {
  // The origin is the middle of the stage. Four columns stand at x -276, -92, 92 and 276, and rows
  // go down by 222 from y 540, so sample 5 is at -92, 318.
  const root = node('demo', { x: stage.width / 2, y: stage.height / 2 }, [
    node('floor', { size: [1000, 1800] }, [
      sprite(picture('floor', 100, 180, () => '<path d="M0 0H100V180H0z" fill="#FFF2D6"/>')),
    ]),
    cells.map(([name, pieces], i) =>
      node(name, { x: -276 + (i % 4) * 184, y: 540 - Math.floor(i / 4) * 222 }, [
        node('', { size: [172, 216] }, [sprite(button('paper', 172, 216))]),
        node('', { y: 14 }, pieces()),
        node('', { y: -82 }, [label(name, 26)]),
      ]),
    ),
  ]);
  // Fills the gap in the last row, where the 22 samples leave the two right places free; x 184 is
  // midway between them. A further sample would lie beneath it.
  const key = pictureNode('key', button('sun', 300, 110), { x: 184, y: -590, scale: 0.8 }, [
    node('', { y: 5 }, [label('开始游戏', 56, { color: '#FFFFFF', cut: tone.sun.deep })]),
  ]);
  key.on('start', () => void tween(key).to(0.06, { scale: 0.75 }).start(), key);
  key.on('end', () => void tween(key).to(0.16, { scale: 0.8 }).start(), key);
  // A touch can end in `cancel` instead of `end`; without this the key would stay pressed in. Both
  // return to 0.8, the scale that it was made with.
  key.on('cancel', () => void tween(key).to(0.16, { scale: 0.8 }).start(), key);
  root.add(key);
  return root;
}
