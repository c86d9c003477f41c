// Runs in the browser: scenes whose pixels the test asks for by name.

import { picture } from '../../src/art/drawing/svg';
import { music } from '../../src/art/music/music';
import { renderAside } from '../../src/art/sound/aside';
import { effect, ownSound } from '../../src/art/sound/sounds';
import {
  audio,
  Camera,
  type Clip,
  CupLiquid,
  component,
  Figure,
  type FigureData,
  Graphics,
  Liquid,
  label,
  Mask,
  type Node,
  node,
  Particles,
  type Pieces,
  PolygonSprite,
  RenderTexture,
  Sprite,
  sprite,
  stage,
} from '../../src/engine';
import { WebSpeaker } from '../../src/view/speaker';
import { attachView } from '../../src/view/view';

const plain = (name: string, color: string) =>
  picture(name, 100, 100, () => `<path d="M0 0H100V100H0z" fill="${color}"/>`);
const red = plain('red', '#FF0000');
const green = plain('green', '#00FF00');
const blue = plain('blue', '#0000FF');
/** Too high for a page with others. */
const tall = picture('tall', 100, 1500, () => '<path d="M0 0H100V1500H0z" fill="#00FF00"/>');
/** Red on the left, blue on the right. */
const halves = picture(
  'halves',
  100,
  100,
  () => '<path d="M0 0H50V100H0z" fill="#FF0000"/><path d="M50 0H100V100H50z" fill="#0000FF"/>',
);

const square = (name: string, pieces: Pieces, props: Parameters<typeof node>[1] = {}): Node =>
  node(name, { size: [100, 100], ...props }, pieces);
/** How often the page should have been loaded anew. */
let restarts = 0;
const view = await attachView(document.body, { restart: () => restarts++ });
const canvas = document.querySelector('canvas')!;
const frames = async (count: number) => {
  for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
};
const reader = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
const names: Record<string, string> = {
  '255,0,0': 'red',
  '0,255,0': 'green',
  '0,0,255': 'blue',
  '255,255,255': 'white',
  '0,0,0': 'nothing',
};

/** The colours at places around the middle of the stage, after the next frame. */
function colors(...places: [x: number, y: number][]): Promise<string[]> {
  const scale = canvas.height / stage.height;
  return new Promise((resolve) =>
    // The picture can only be read in the frame in which it was drawn, so this comes after the view's own call.
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        reader.canvas.width = canvas.width;
        reader.canvas.height = canvas.height;
        reader.drawImage(canvas, 0, 0);
        resolve(
          places.map(([x, y]) => {
            const at = [(stage.width / 2 + x) * scale, (stage.height / 2 - y) * scale].map(Math.round);
            const [r, g, b] = reader.getImageData(at[0], at[1], 1, 1).data;
            return names[`${r},${g},${b}`] ?? `${r},${g},${b}`;
          }),
        );
      }),
    ),
  );
}

/** Takes the graphics card away from the page, and gives it back. */
function card() {
  const context = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  const told = (type: string) => new Promise((resolve) => canvas.addEventListener(type, resolve, { once: true }));
  return {
    lose() {
      context.loseContext();
      return told('webglcontextlost');
    },
    restore() {
      context.restoreContext();
      return told('webglcontextrestored');
    },
  };
}

/** A screen with a beat of its own, however busy the machine is, that counts the pictures which are drawn. */
function steadyScreen() {
  const { clear } = WebGL2RenderingContext.prototype;
  let cleared = 0;
  WebGL2RenderingContext.prototype.clear = function (mask) {
    cleared++;
    clear.call(this, mask);
  };
  const request = window.requestAnimationFrame;
  let now = performance.now();
  window.requestAnimationFrame = (fn) =>
    request(() => {
      fn(now);
    });
  return {
    beat: 1000 / 60,
    async isDrawn(): Promise<boolean> {
      const before = cleared;
      now += this.beat;
      await new Promise(request);
      return cleared > before;
    },
    async drawn(frames: number): Promise<number> {
      let count = 0;
      for (let i = 0; i < frames; i++) count += Number(await this.isDrawn());
      return count;
    },
    stop() {
      WebGL2RenderingContext.prototype.clear = clear;
      window.requestAnimationFrame = request;
    },
  };
}

/** An empty stage whose middle is (0, 0). */
function fresh(...pieces: Pieces): Node {
  stage.root.destroyChildren();
  const top = node('top', stage.middle, pieces);
  stage.root.add(top);
  return top;
}

const cases = {
  async order() {
    const [a, b] = [square('a', [sprite(red)]), square('b', [sprite(green)])];
    fresh(a, b);
    const seen = await colors([0, 0]);
    a.zIndex = 1;
    seen.push(...(await colors([0, 0])));
    a.zIndex = 0;
    seen.push(...(await colors([0, 0])));
    a.siblingIndex = 1;
    return [...seen, ...(await colors([0, 0]))];
  },
  async tree() {
    const leaf = square('leaf', [sprite(red)], { x: 30 });
    const parent = square('parent', [sprite(green)], { angle: 90, color: '#FFFFFF' });
    const top = fresh(parent);
    parent.add(leaf);
    // Turned by 90°, the child's x points up, and the parent's own picture lies below.
    const seen = await colors([0, 70], [0, -40]);
    leaf.remove();
    seen.push(...(await colors([0, 70])));
    top.add(leaf);
    seen.push(...(await colors([70, 0])));
    top.active = false;
    seen.push(...(await colors([70, 0])));
    return seen;
  },
  /** A sky with a veil over it, and water with a few white fish. */
  ends() {
    const size = [1600, 1000] as const;
    const water = square('water', [sprite(blue)], { size, y: -500 });
    const fish = [-220, 0, 220].map((x) => square('fish', [sprite(plain('white', '#FFFFFF'))], { x, y: -650 }));
    const sky = square('sky', [sprite(red)], { size, y: 500 });
    fresh(sky, water, fish, square('veil', [sprite(plain('black', '#000000'))], { size, y: 500, opacity: 128 }));
  },
  async hidden() {
    const late = node('late', { active: false, opacity: 0 }, [square('a', [sprite(red)])]);
    fresh(late, square('other', [sprite(green)], { x: -100 }));
    const seen = await colors([100, 0]);
    late.x = 100;
    late.active = true;
    seen.push(...(await colors([100, 0])));
    late.opacity = 255;
    seen.push(...(await colors([100, 0], [0, 0])));
    // Into a parent that is hidden, and out again.
    const box = node('box', { active: false });
    late.parent!.add(box);
    late.moveTo(box, 'local');
    seen.push(...(await colors([100, 0])));
    box.active = true;
    return [...seen, ...(await colors([100, 0]))];
  },
  /** What is painted later lands on its own page, though other pages were drawn meanwhile. */
  async painted() {
    const top = fresh(square('a', [sprite(red)]), square('own page', [sprite(tall)], { x: 200 }));
    await colors([0, 0]);
    top.add(square('late', [sprite(blue)], { x: -200 }));
    return colors([0, 0], [200, 0], [-200, 0]);
  },
  async filled() {
    const props = { kind: 'filled', from: 1, range: -0.5 } as const;
    fresh(
      square('bar', [sprite(halves, props)]),
      square('part', [sprite(halves, { ...props, fill: 'y' })], { y: 200 }),
    );
    return colors([-25, 0], [25, 0], [-25, 225], [25, 225], [25, 175]);
  },
  async sector() {
    const props = { kind: 'filled', fill: 'radial' } as const;
    fresh(
      square('left', [sprite(green, { ...props, from: 0.25, range: 0.25 })]),
      square('right', [sprite(green, { ...props, from: 0.25, range: -0.25 })], { y: 200 }),
    );
    return colors([-25, 25], [25, 25], [-25, 225], [25, 225], [25, 175]);
  },
  /** A polygon that gets other corners shows another part of the same picture. */
  async cut() {
    const corners = (...list: [x: number, y: number][]) => list.map(([x, y]) => ({ x, y }));
    const piece = square('piece', [
      component(PolygonSprite, { picture: halves, polygon: corners([-50, -50], [0, -50], [0, 50], [-50, 50]) }),
    ]);
    fresh(piece);
    const seen = await colors([-25, 0], [25, 0]);
    piece.get(PolygonSprite)!.polygon = corners([5, -50], [50, -50], [50, 50], [25, 50], [5, 50]);
    return [...seen, ...(await colors([-25, 0], [15, 0], [40, 0]))];
  },
  /** One that loses most of its corners, while the tree changes too, goes on being drawn. */
  async fewer() {
    const ring = Array.from({ length: 160 }, (_, i) => ({ x: 50 * Math.cos(i / 25.5), y: 50 * Math.sin(i / 25.5) }));
    const piece = square('piece', [component(PolygonSprite, { picture: halves, polygon: ring })]);
    fresh(piece);
    const seen = await colors([-25, 0]);
    piece.get(PolygonSprite)!.polygon = ring.filter((_, i) => i % 20 === 0);
    piece.parent!.add(square('other', [sprite(green)], { y: 250 }));
    seen.push(...(await colors([-25, 0], [0, 250])));
    piece.y = 100;
    piece.opacity = 254;
    return [...seen, ...(await colors([-25, 0], [-25, 100]))];
  },
  /** A texture goes while those that were drawn with it stay: one that repeats at once, a page after a second. */
  async gone() {
    const rope = sprite(green, { kind: 'tiled' });
    const wall = sprite(tall);
    const moving = square('moving', [sprite(red)], { y: -200 });
    const other = square('other', [sprite(green, { kind: 'tiled' })], { y: 200 });
    const net = sprite(red, { kind: 'tiled' });
    const target = new RenderTexture('seen', 100, 100);
    const far = [square('spare', [sprite(blue, { kind: 'tiled' })]), square('net', [net])];
    fresh(
      [square('rope', [rope]), other, moving, square('wall', [wall], { x: 200 })],
      node('far', { x: 900, group: 'far' }, far),
      node('eye', { x: 900 }, [component(Camera, { groups: ['far'], target })]),
      square('seen', [sprite(target)], { x: -200 }),
    );
    const seen = await colors([0, 0], [-200, 0]);
    rope.picture = net.picture = blue;
    seen.push(...(await colors([0, 0], [-200, 0])));
    rope.picture = green;
    wall.picture = red;
    seen.push(...(await colors([0, 0], [200, 0])));
    for (let i = 0; i < 40; i++) {
      moving.x = i % 2;
      await colors();
    }
    moving.x = 100;
    return [...seen, ...(await colors([100, -200], [0, 0], [200, 0]))];
  },
  async masks() {
    const inside = () => square('inside', [sprite(green)], { scale: 2 });
    const ring = square('ring', [component(Mask, { inverted: true }), inside()], { y: 250 });
    fresh(square('window', [component(Mask), inside()]), ring);
    const seen = await colors([0, 0], [70, 0], [0, 250], [70, 250]);
    ring.get(Mask)!.enabled = false;
    return [...seen, ...(await colors([0, 250]))];
  },
  async drawing() {
    const board = node('board', {}, [component(Graphics)]);
    fresh(board);
    const pen = board.get(Graphics)!;
    pen.strokeColor = '#FF0000';
    pen.lineWidth = 10;
    pen.moveTo(-200, 0);
    for (let x = -199; x <= 200; x++) {
      pen.lineTo(x, 0);
      pen.stroke();
    }
    pen.fillColor = '#0000FF';
    // A hole runs the other way round.
    pen.polygon([
      { x: -60, y: 40 },
      { x: 60, y: 40 },
      { x: 60, y: 160 },
      { x: -60, y: 160 },
    ]);
    pen.polygon([
      { x: -20, y: 80 },
      { x: -20, y: 120 },
      { x: 20, y: 120 },
      { x: 20, y: 80 },
    ]);
    pen.fill();
    const seen = await colors([-190, 0], [0, 0], [190, 0], [40, 100], [0, 100]);
    pen.clear();
    return [...seen, ...(await colors([0, 0]))];
  },
  async figure() {
    const up: FigureData = {
      name: 'arm',
      width: 100,
      height: 100,
      parts: [
        { name: 'arm', picture: red, x: 0, y: 0, pivotX: 0.5, pivotY: 0 },
        { name: 'hand', picture: green, x: 0, y: 100, pivotX: 0.5, pivotY: 0, parent: 'arm' },
        { name: 'sweat', picture: blue, x: 0, y: -100, pivotX: 0.5, pivotY: 0.5, hidden: true },
      ],
      names: ['turn'],
      motion: () => ({ seconds: 1, pose: (_, part) => void Object.assign(part('arm'), { angle: 90 }) }),
    };
    const one = node('one', {}, [component(Figure, { data: up })]);
    fresh(one);
    const seen = await colors([0, 50], [0, 150], [0, -100]);
    one.get(Figure)!.hold('turn', 0);
    return [...seen, ...(await colors([-50, 0], [-150, 0]))];
  },
  /** Two large pictures are more than a frame has time for: neither is seen before the other. */
  async whole() {
    const wall = (color: string) =>
      picture(`wall ${color}`, 100, 100, () => `<path d="M0 0H100V100H0z" fill="${color}"/>`);
    const far = (x: number) => square('far', [sprite(wall(x < 0 ? '#FF0000' : '#0000FF'))], { size: [1600, 1600], x });
    const top = fresh(square('old', [sprite(green)]));
    const both = node('both', {}, [far(-800), far(800)]);
    top.add(both);
    let isSeen = false;
    stage.bring(both, 'unseen', () => {
      isSeen = true;
    });
    const seen = new Set<string>();
    while (!isSeen) seen.add((await colors([-100, 0], [0, 0], [100, 0])).join(' '));
    return [...seen, ...(await colors([-100, 0], [100, 0]))];
  },
  /** What is painted anew in every frame keeps nothing from being seen. */
  async restless() {
    const busy = square('busy', [sprite(red)], { size: [2400, 2400] });
    const top = fresh(busy);
    const next = square('next', [sprite(green)]);
    let count = 0;
    const paint = stage.every(() => {
      const number = ++count;
      busy.get(Sprite)!.picture = picture(
        `red ${number}`,
        100,
        100,
        () => '<path d="M0 0H100V100H0z" fill="#FF0000"/>',
      );
    });
    top.add(next);
    const begin = stage.now;
    await new Promise<void>((seen) => stage.bring(next, 'instead', seen));
    paint.stop();
    return [stage.now - begin < 3000 ? 'soon' : 'late', ...(await colors([0, 0], [200, 0]))];
  },
  /** While the old picture stays, nobody touches the new one; a window that changes its size ends that at once. */
  async instead() {
    const top = fresh(square('old', [sprite(red)]));
    await colors([0, 0]);
    const far = (x: number) => square('far', [sprite(plain(`far ${x}`, '#0000FF'))], { size: [1600, 1600], x });
    const next = node('next', {}, [far(-800), far(800)]);
    const heard: string[] = [];
    next.children[0].on('start', () => heard.push('touched'), next);
    top.add(next);
    const tap = () =>
      stage
        .finger()
        .down(stage.middle.x - 100, stage.middle.y)
        .up();
    stage.bring(next, 'instead', () => heard.push('seen'));
    tap();
    dispatchEvent(new Event('resize'));
    const seen = await colors([-100, 0], [100, 0]);
    tap();
    await colors();
    return [...seen, ...heard];
  },
  /** What lay below something opaque is right in the very picture in which that goes, fades or shows a gap. */
  async below() {
    const under = square('under', [sprite(red)]);
    const wall = square('wall', [sprite(green)], { size: [1600, 1600] });
    const top = fresh(under, wall);
    const seen = await colors([0, 0]);
    under.x = 100;
    under.get(Sprite)!.picture = blue;
    await colors();
    wall.active = false;
    seen.push(...(await colors([0, 0], [100, 0])));
    const frame = picture('frame', 100, 100, () => '<path d="M0 0H100V100H0zM30 30V70H70V30z" fill="#00FF00"/>');
    wall.get(Sprite)!.picture = frame;
    wall.active = true;
    seen.push(...(await colors([100, 0], [350, 0])));
    // A panel: one that looks out from below it is drawn.
    wall.get(Sprite)!.picture = green;
    [wall.width, wall.height] = [600, 800];
    seen.push(...(await colors([100, 0], [350, 0])));
    under.x = 350;
    seen.push(...(await colors([350, 0])));
    [wall.width, wall.height] = [1600, 1600];
    seen.push(...(await colors([350, 0])));
    // Seen through a small window it covers no more than that.
    const small = square('small', [component(Mask)]);
    top.add(small);
    wall.moveTo(small, 'local');
    seen.push(...(await colors([0, 0], [350, 0])));
    small.get(Mask)!.enabled = false;
    seen.push(...(await colors([350, 0])));
    top.opacity = 0;
    return [...seen, ...(await colors([350, 0]))];
  },
  async dissolved() {
    const wall = square('wall', [sprite(green)], { size: [1600, 1600] });
    fresh(square('under', [sprite(red)]), wall);
    const seen = await colors([0, 0]);
    wall.get(Sprite)!.dissolve = 1;
    return [...seen, ...(await colors([0, 0]))];
  },
  /** A stream that was hidden for long is there at once, and no more of it than lives. */
  async stream() {
    const recipe = { pictures: [red], count: 2, stream: true, life: [2, 2], speed: [0, 0], opacity: [1, 1] } as const;
    const wall = square('wall', [sprite(green)], { size: [1600, 1600] });
    fresh(node('spring', {}, [component(Particles, { recipe, playing: true })]), wall);
    for (const begin = stage.now; stage.now < begin + 3000; ) await colors();
    wall.active = false;
    return colors([0, 0]);
  },
  /**
   * While a figure only breathes every second picture is left out, and none after a touch or on a slow screen; all are
   * where something opaque lies over it.
   */
  async rest() {
    const sleeper: FigureData = {
      name: 'sleeper',
      width: 100,
      height: 100,
      parts: [{ name: 'body', picture: red, x: 0, y: 0, pivotX: 0.5, pivotY: 0 }],
      names: ['sleep'],
      motion: () => ({
        seconds: 2,
        pose: (t, part) => void Object.assign(part('body'), { y: 2 * Math.sin(2 * Math.PI * t) }),
      }),
    };
    const one = node('one', {}, [component(Figure, { data: sleeper })]);
    fresh(one);
    one.get(Figure)!.play('sleep', true);
    const screen = steadyScreen();
    await screen.drawn(60);
    const counts = [await screen.drawn(20)];
    if (!(await screen.isDrawn())) await screen.isDrawn();
    // The next one would be left out.
    stage.finger().down(stage.middle.x, stage.middle.y).up();
    counts.push(await screen.drawn(3));
    await screen.drawn(60);
    screen.beat *= 2;
    await screen.drawn(2);
    counts.push(await screen.drawn(20));
    const wall = square('wall', [sprite(green)]);
    one.parent!.add(wall);
    for (const size of [1600, 700]) {
      [wall.width, wall.height] = [size, size];
      await screen.drawn(60);
      counts.push(await screen.drawn(20));
    }
    screen.stop();
    return counts;
  },
  /** A quick screen asks twice for each step. */
  async quick() {
    const [one] = fresh(square('one', [sprite(red)])).children;
    const walk = stage.every(() => one.x++);
    const screen = steadyScreen();
    screen.beat /= 2;
    await screen.drawn(2);
    const count = await screen.drawn(20);
    screen.stop();
    walk.stop();
    return count;
  },
  async camera() {
    const target = new RenderTexture('lens', 100, 100);
    const top = fresh(
      node('hidden', { x: 300, group: 'inside' }, [square('upper', [sprite(red)], { y: 50 })]),
      square('lens', [sprite(target)], { scaleY: -1 }),
      node('eye', { x: 300 }, [component(Camera, { groups: ['inside'], target })]),
    );
    const seen = await colors([0, 25], [0, -25], [300, 50]);
    // What the camera takes may lie below a wall.
    top.add(square('wall', [sprite(green)], { size: [1600, 1600] }), 1);
    return [...seen, ...(await colors([0, 25], [0, -25]))];
  },
  async zoom() {
    const eye = node('eye', {}, [component(Camera, { groups: ['level'], zoom: 3 })]);
    fresh(square('level', [sprite(red)], { group: 'level' }), eye, square('key', [sprite(green)], { y: 250 }));
    const seen = await colors([120, 0], [0, 250], [120, 250]);
    eye.x = 100;
    return [...seen, ...(await colors([120, 0], [-300, 0]))];
  },
  /** Many stages, one after the other, with all that keeps data on the graphics card. */
  async rounds(count: number) {
    for (let i = 0; i < count; i++) {
      const board = node('board', {}, [component(Graphics)]);
      const window = square('window', [component(Mask), square('strip', [sprite(red, { kind: 'sliced' })])]);
      const target = new RenderTexture('seen', 100, 100);
      const far = node('far', { group: 'far' }, [square('a', [sprite(red)])]);
      const eye = node('eye', {}, [component(Camera, { groups: ['far'], target })]);
      const rope = square('rope', [sprite(green, { kind: 'tiled' })]);
      fresh(board, window, rope, node('', {}, [label(`${i}`, 40)]), far, eye, square('seen', [sprite(target)]));
      const pen = board.get(Graphics)!;
      for (let x = 0; x < 200; x++) {
        pen.lineTo(x, x % 7);
        pen.stroke();
      }
      await new Promise(requestAnimationFrame);
    }
    fresh();
    await new Promise(requestAnimationFrame);
    return buffers;
  },
  /** Lost for a second, then for longer than a page waits. */
  async lostForGood() {
    const { lose, restore } = card();
    const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    restarts = 0;
    await lose();
    await pause(1000);
    await restore();
    await pause(5500);
    const before = restarts;
    await lose();
    while (restarts === before) await pause(500);
    await restore();
    return [before, restarts];
  },
  /** The graphics card may lose everything at any time, mostly while the page is away. */
  async lost() {
    const target = new RenderTexture('taken', 100, 100);
    const drawn = square('drawn', [component(Graphics, { fillColor: '#0000FF' })], { y: -200 });
    const still = { radius: 1, count: 1, version: 1, vx: [0], vy: [0], kind: [1] };
    const drop = { ...still, x: [stage.middle.x / 32], y: [(stage.middle.y - 400) / 32] };
    const layers = [{ color: '#FF0000', light: '#FF0000', height: 0.9 }];
    fresh(
      square('a', [sprite(red)]),
      square('rope', [sprite(green, { kind: 'tiled' })], { y: 200 }),
      drawn,
      square('mask', [component(Mask, { shape: 'ellipse' }), square('in', [sprite(red)])], { y: 400 }),
      node('far', { x: 900, group: 'far' }, [square('far', [sprite(green)])]),
      node('eye', { x: 900 }, [component(Camera, { groups: ['far'], target })]),
      square('taken', [sprite(target)], { x: 200 }),
      square('cup', [component(CupLiquid, { layers })], { x: -200 }),
      node('water', {}, [component(Liquid, { source: drop, colors: { 1: ['#0000FF', '#0000FF'] } })]),
    );
    const pen = drawn.get(Graphics)!;
    pen.circle(0, 0, 50);
    pen.fill();
    const places: [number, number][] = [
      [0, 0],
      [0, 200],
      [0, -200],
      [0, 400],
      [45, 445],
      [200, 0],
      [-200, 0],
      [0, -400],
    ];
    const seen = await colors(...places);
    const { lose, restore } = card();
    await lose();
    // Nobody can play on what can't be seen.
    const { now } = stage;
    await frames(12);
    if (stage.now !== now) throw new Error('The game went on unseen.');
    await restore();
    return [...seen, ...(await colors(...places))];
  },
  /** A line that takes only digits, in the middle of the stage. */
  field() {
    const place = square('field', []);
    place.on('start', () => {}, place);
    fresh(place);
    let text = '';
    const field = {
      node: place,
      get text() {
        return text;
      },
      set text(value: string) {
        text = value.replace(/\D/g, '');
      },
      writing: false,
      digits: true,
      maxLength: 6,
    };
    Object.assign(window, { field, leave: view.attachField(field) });
  },
  cover() {
    const cover = node('cover', { size: [750, 1334], x: 375, y: 667 });
    cover.on('start', () => {}, cover);
    stage.root.add(cover);
  },
  async aside() {
    const clips = [music('menu', 'menu'), effect('xiaowan', 2)!, ownSound('哞', 'click', -5, -3)];
    const made = await Promise.all(clips.map((clip) => renderAside(clip, 8000)));
    const here = await Promise.all(clips.map((clip) => clip.render(8000)));
    return here.every((samples, i) => String(samples) === String(made[i]));
  },
  /** Asks for a sound until it is heard; its samples come after so many milliseconds, without any from no worker. */
  async heardAfter(wait?: number) {
    const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));
    const speaker = new WebSpeaker(async (_, rate) => {
      if (!wait) throw new Error('There is no worker.');
      await pause(wait);
      return new Float32Array(2 * rate);
    });
    let id = 0;
    const hear = async (sound: Clip, ms: number) => {
      stage.step();
      speaker.play(++id, sound, false, 1);
      await pause(ms);
      return sounds.splice(0).includes(`+${sound.seconds}`);
    };
    dispatchEvent(new Event('pointerdown'));
    while (!(await hear(clip('effect', 1), 20)));
    const heard: boolean[] = [];
    const aside = { ...clip('effect', 2), order: [] };
    while (!heard.at(-1)) heard.push(await hear(aside, 700));
    speaker.close();
    return heard;
  },
  /** The loudest that comes out, and its sharpest turn, while loops of full strength are stopped and one ends by itself. */
  async output() {
    const context = new OfflineAudioContext(1, 8000, 8000);
    Object.defineProperties(context, { state: { value: 'running' }, close: { value: async () => {} } });
    const { AudioContext } = window;
    Object.assign(window, { AudioContext: new Proxy(AudioContext, { construct: () => context }) });
    const speaker = new WebSpeaker();
    dispatchEvent(new Event('pointerdown'));
    Object.assign(window, { AudioContext });
    for (const id of [0, 1, 2, 3]) {
      const render = (rate: number) => new Float32Array(0.5 * rate).fill(0.7);
      speaker.play(id, { name: `${id}`, kind: 'effect', seconds: 0.5, loops: true, render }, id < 3, 1);
    }
    context.suspend(0.8).then(() => {
      for (const id of [0, 1, 2]) speaker.stop(id);
      context.resume();
    });
    const samples = (await context.startRendering()).getChannelData(0);
    speaker.close();
    const turns = samples.map((value, i) => Math.abs(value - (samples[i - 1] ?? 0)));
    return [samples, turns, samples.slice(-800)].map((values) => Math.max(...values));
  },
  touches() {
    const heard: string[] = [];
    const board = node('board', { size: [stage.width, stage.height], ...stage.middle });
    stage.root.destroyChildren();
    stage.root.add(board);
    for (const type of ['start', 'move', 'end', 'cancel'] as const)
      board.on(
        type,
        ({ id, location }) => heard.push(`${type} ${id} ${Math.round(location.x)} ${Math.round(location.y)}`),
        board,
      );
    Object.assign(window, { heard });
  },
};

/** Those on the graphics card. */
let buffers = 0;
const { createBuffer, deleteBuffer } = WebGL2RenderingContext.prototype;
WebGL2RenderingContext.prototype.createBuffer = function (this: WebGL2RenderingContext) {
  buffers++;
  return createBuffer.call(this);
};
WebGL2RenderingContext.prototype.deleteBuffer = function (this: WebGL2RenderingContext, buffer) {
  buffers--;
  deleteBuffer.call(this, buffer);
};

/** What sounds begin and end. */
const sounds: string[] = [];
let loudspeaker: BaseAudioContext;
/** Lets the sound that began last go on for so many seconds of its own clock. */
async function listen(seconds: number): Promise<void> {
  const { currentTime } = loudspeaker;
  while (loudspeaker.currentTime < currentTime + seconds) await new Promise((resolve) => setTimeout(resolve, 10));
}
const { start, stop } = AudioBufferSourceNode.prototype;
AudioBufferSourceNode.prototype.start = function (this: AudioBufferSourceNode, ...rest: number[]) {
  const halfTones = Math.round(12 * Math.log2(this.playbackRate.value));
  const from = rest[1] ? ` from ${rest[1]}` : '';
  loudspeaker = this.context;
  sounds.push(`+${this.buffer!.duration}${halfTones ? ` ${halfTones} higher` : ''}${from}`);
  start.apply(this, rest as []);
};
AudioBufferSourceNode.prototype.stop = function (this: AudioBufferSourceNode, ...rest: number[]) {
  sounds.push(`-${this.buffer!.duration}`);
  stop.apply(this, rest as []);
};
const clip = (kind: Clip['kind'], seconds: number): Clip => ({
  name: `${kind} ${seconds}`,
  kind,
  seconds,
  render: (rate) => new Float32Array(rate * seconds),
});

Object.assign(window, { cases, view, sounds, listen, audio, stage, clip });
document.title = 'ready';
