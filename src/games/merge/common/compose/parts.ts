import { videoMark } from '../../../../art/drawing/glyphs';
import { cutLetter } from '../../../../art/drawing/letters';
import { world as colours, ink, kinds, night, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { at, drawing, light, lit, rect } from '../../../../art/drawing/shapes';
import { firework, mergeFlash, rays } from '../../../../art/figures/effects';
import { keyBuild, key as keyPicture } from '../../../../art/panels/keys';
import { plaque, ribbon } from '../../../../art/panels/panels';
import { hasVideos } from '../../../../art/ui/videos';
import {
  Button,
  type Color,
  Component,
  component,
  ease,
  Figure,
  Graphics,
  label,
  Mask,
  type Node,
  type NodeProps,
  node,
  Particles,
  type Picture,
  type Pieces,
  pictureNode,
  sprite,
  stopTweens,
  tween,
} from '../../../../engine';
import { Apart } from './Apart';
import type { PokerComposeBoardType } from './boards';
import { HeldRim } from './HeldRim';
import { LevelKey } from './LevelKey';
import type { MergeBoardCom } from './MergeBoardCom';

/** Grows a little and shrinks again, for as long as it is seen. */
class Breathe extends Component {
  override onEnable(): void {
    this.node.scale = 1;
    tween(this.node).to(0.5, { scale: 1.08 }, ease.smooth).to(0.5, { scale: 1 }, ease.smooth).forever().start();
  }
  override onDisable(): void {
    stopTweens(this.node);
  }
}

/** White letters with a dark lower layer. */
export const cutText = (text: string, size: number, cut: Color, place: NodeProps = {}) =>
  node('text', place, [label(text, size, { color: white, cut })]);

/** Quiet letters on closed boards. */
export const quietText = (text: string, size: number, place: NodeProps = {}) =>
  node('text', place, [label(text, size, { color: colours.tableText })]);

interface KeyLook {
  tone: ToneName;
  method: string;
  x: number;
  y: number;
  size: readonly [number, number];
  narrow?: number;
  /** What it takes of the room on a high screen. */
  apart?: number;
  video?: boolean;
  active?: boolean;
}

/** A thick key of the level with whatever lies on its face. */
export function greatKey(name: string, look: KeyLook, face: Pieces): Node {
  const { tone: colour, method, size, narrow, apart, video, ...place } = look;
  const { lip, radius } = keyBuild(size[1]);
  const side = radius + 4;
  return node(name, { ...place, size }, [
    sprite(keyPicture(size[0], size[1], colour), narrow ? { kind: 'sliced', slice: [side, side, side, side] } : {}),
    component(LevelKey, { tone: colour, narrow }),
    apart !== undefined && component(Apart, { share: apart }),
    component(Button, { method, presses: false }),
    node('face', { y: lip / 2 }, face),
    video && hasVideos && pictureNode('video', videoMark(44), { x: size[0] / 2 - 12, y: size[1] / 2 - 10 }),
  ]);
}

/** Two cards on a key: the hind one leans out. */
export const cardFan = (front: ToneName, digit = '') =>
  drawing(`card fan ${front} ${digit}`, [-46, -46, 92, 92], () => {
    const one = (name: ToneName) =>
      light(tone[name]) + rect(-40, -46, 80, 100, 16, tone[name].lip) + rect(-40, -50, 80, 98, 16, lit(tone[name]));
    const sign = digit && cutLetter(digit, 0, 0, 58, tone[front].deep);
    return at(-15, 3, one('grape'), 0.72, -16) + at(15, -3, one(front) + sign, 0.76, 4);
  });

/** A frame round whatever has this size, outside its edge. */
export const goldFrame = (width: number, height: number, radius: number): Picture =>
  drawing(`gold frame ${width}×${height}`, [0, 0, width, height], () =>
    rect(-3.5, -3.5, width + 7, height + 7, radius + 3.5, 'none', `stroke="${tone.sun.base}" stroke-width="7"`),
  );

interface BoardLook {
  type: new () => MergeBoardCom;
  size: readonly [number, number];
  /** The open place. */
  ground: Picture;
  frame: Picture;
  /** What hides a place that is locked, that costs a video, and that waits to be opened. */
  locked: Pieces;
  bought: Pieces;
  ready: Pieces;
}

/** A place for a pile, with all that may hide it. */
export function boardNode(
  name: string,
  { boardId, boardType, ...place }: { boardId: number; boardType: PokerComposeBoardType; x: number; y: number },
  { type, size, ground, frame, locked, bought, ready }: BoardLook,
): Node {
  // A place may reach a little beyond its box.
  const window: NodeProps = { size: [size[0] + 8, size[1]] };
  const curtain = (name: string, pieces: Pieces) => node(name, { size, active: false }, pieces);
  return node(name, { ...place, size }, [
    sprite(ground),
    component(type, { boardId, boardType }),
    node('kuang', { size, active: false }, [sprite(frame)]),
    curtain('锁', locked),
    node('Mask', window, [
      component(Mask),
      curtain('btnUnlock', [component(Button, { method: 'onClickUnlock', presses: false }), bought]),
    ]),
    node('Maskanim', window, [component(Mask), curtain('anim', ready)]),
  ]);
}

const openFace = drawing('open key', [0, 0, 106, 58], () =>
  [
    rect(0, 0, 106, 58, 24, tone.leaf.lip),
    rect(0, 0, 106, 50, 24, tone.leaf.base),
    rect(10, 4, 86, 6, 3, tone.leaf.hi),
  ].join(''),
);
/** Calls for a tap on a place that can be opened. */
export const openKey = (place: NodeProps) =>
  pictureNode('open', openFace, place, [component(Breathe), cutText('打开', 30, tone.leaf.deep, { y: 3 })]);

export const videoSign = (place: NodeProps) => hasVideos && pictureNode('video', videoMark(46), place);

const slots = [1, 2, 3, 4, 5];

interface StripLook {
  /** The size of a goal's picture, and from one goal to the next. */
  goal: readonly [number, number];
  pitch: number;
  /** What lies under the goals. */
  line: Pieces;
}

/** One row of five goals, each with its marks. */
export const goalRow = (name: string, { goal, pitch, line }: StripLook, active = true) =>
  node(name, { active }, [
    line,
    slots.map((n) =>
      node(`p${n}`, { x: (n - 3) * pitch, size: goal }, [
        node('select', { size: goal, active: false }, [sprite(goldFrame(goal[0], goal[1], 20))]),
        node('poker', { size: goal }, [sprite(undefined)]),
        node('gray', { size: goal, active: false }, [sprite(undefined)]),
        pictureNode('finish', tick, { x: goal[0] / 2 - 12, y: 14 - goal[1] / 2, active: false }),
      ]),
    ),
  ]);

const tick = drawing('goal tick', [0, 0, 42, 42], () =>
  [
    `<circle cx="21" cy="21" r="21" fill="${white}"/><circle cx="21" cy="21" r="17" fill="${tone.leaf.base}"/>`,
    `<path d="M13 22l6 6l11-13" fill="none" stroke="${white}" stroke-width="5.4" stroke-linecap="round" stroke-linejoin="round"/>`,
  ].join(''),
);

/** The paper that the goals lie on. */
const paper = [702, 124] as const;
export const stripPaper = () => pictureNode('paper', plaque(...paper, 36, 10));

/** The room through which the goals slide. */
export const stripWindow = (width: number, x: number, rows: Pieces) =>
  node('mask', { x, size: [width, 190] }, [component(Mask), rows]);

/** Darkness over the whole level. */
function shade(alpha: number): Node {
  const made = node('shade');
  const pen = made.addComponent(Graphics, { fillColor: night, fillAlpha: alpha });
  pen.rect(-1000, -1500, 2000, 3000);
  pen.fill();
  return made;
}

/** Lies over all but the cards while the player picks a board. */
export const clearMask = (holder: Component = component(Apart, { share: 0.125 })) =>
  node('clearMask', { size: [2000, 3000], active: false }, [
    shade(0.72),
    // In the place of the goals.
    pictureNode('advice', plaque(...paper, 36, 10), { y: 477 }, [
      node('text', {}, [label('选一格，把它清空', 40, { color: ink })]),
      holder,
    ]),
  ]);

const rim = drawing('held rim', [0, 0, 60, 60], () => rect(0, 0, 60, 60, 21, white), 0);
export const heldRim = () =>
  node('rim', { size: [60, 60] }, [sprite(rim, { kind: 'sliced', slice: [24, 24, 24, 24] }), component(HeldRim)]);

const slips = kinds
  .slice(0, 8)
  .map(({ tone: name }) => drawing(`slip ${name}`, [0, 0, 20, 12], () => rect(0, 0, 20, 12, 3, tone[name].hi), 0));

/** Four bursts over the boards. */
const burst = (name: string, x: number, y: number, colour: ToneName) =>
  node(name, { x, y, scale: 1.5, active: false }, [
    component(Figure, { data: firework(tone[colour]) }),
    node('slips', {}, [
      component(Particles, {
        auto: true,
        recipe: {
          pictures: slips,
          count: 16,
          life: [0.6, 0.9],
          speed: [160, 420],
          angle: 90,
          spread: 80,
          gravity: 620,
          turn: 400,
          opacity: [1, 0],
        },
      }),
    ]),
  ]);

/** What is shown now and then: the light of a new card, the rays and fireworks at the end of a round. */
export const effects = (): Pieces => [
  node('rays', { zIndex: 90, active: false }, [
    shade(0.6),
    node('sheaf', { size: [1100, 1100] }, [component(Figure, { data: rays(tone.grape.hi, 1100), auto: 'animation' })]),
    pictureNode('ribbon', ribbon(430), { y: 270 }, [cutText('', 60, tone.berry.deep, { y: 12 })]),
  ]),
  node('guang', { active: false }, [component(Figure, { data: mergeFlash })]),
  node('caidai', { zIndex: 200, active: false }, [
    burst('1', -190, 120, 'sun'),
    burst('2', 200, 40, 'sky'),
    burst('3', -120, -160, 'pink'),
    burst('4', 150, 230, 'leaf'),
  ]),
];

/** Feels every touch on the level and lets it through. */
export const touchGround = () => node('touchBg', { size: [2000, 3000] });
