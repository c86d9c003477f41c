// Moves 2,000 sprites through the engine's nodes and, for comparison, directly in PixiJS: ?bare

import { Container, Sprite, WebGLRenderer } from 'pixi.js';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { emoji } from '../../src/art/drawing/svg';
import { type Node, pictureNode, seeded, stage } from '../../src/engine';
import { Display } from '../../src/view/display';
import { Paintings } from '../../src/view/paintings';

/**
 * Compares the cost of moving and drawing the same scene in two ways, one for each load of the
 * page. The query picks a function that builds its scene once and returns a closure, which moves
 * everything by one step and draws it. Both ways share the renderer, the picture and the seeded
 * starting places. The frame loop calls the closure, leaves the warm-up out and puts two averages
 * in milliseconds into the title.
 */
const count = 2000;
const frames = 120;
const warmUp = 30;
/** A small screen: drawing without a graphics card would take most of the time. */
const scale = 0.2;
const pig = emoji('pig', pigFace, 40);
const random = seeded(1);
const starts = Array.from({ length: count }, () => ({ x: random() * 750, y: random() * 1334, turn: random() * 360 }));

const renderer = new WebGLRenderer();
await renderer.init({ width: 750 * scale, height: 1334 * scale, skipExtensionImports: true });
document.body.append(renderer.canvas);

function bare(): () => void {
  const top = new Container({ scale });
  const paintings = new Paintings();
  const { texture } = paintings.picture(pig, scale);
  const sprites = starts.map(({ x, y }) => {
    // The container shrinks by 0.2 and the sprite grows by 1 / 0.2 = 5, so the texture, made for
    // that scale, keeps its own size while x and y stay in units.
    const sprite = new Sprite({ texture, anchor: 0.5, scale: 1 / scale, x, y });
    top.addChild(sprite);
    return sprite;
  });
  paintings.upload(renderer);
  return () => {
    for (const sprite of sprites) {
      sprite.x = (sprite.x + 1) % 750;
      sprite.y = (sprite.y + 1) % 1334;
      sprite.angle += 2;
    }
    renderer.render({ container: top });
  };
}

function nodes(): () => void {
  const display = new Display(renderer);
  display.resize(scale);
  const all: Node[] = starts.map(({ x, y }) => pictureNode('', pig, { x, y }));
  for (const one of all) stage.root.add(one);
  return () => {
    for (const one of all) {
      one.x = (one.x + 1) % 750;
      one.y = (one.y + 1) % 1334;
      one.angle += 2;
    }
    display.draw(1 / 60);
  };
}

const move = location.search.includes('bare') ? bare() : nodes();
let done = 0;
let time = 0;
let begun = 0;
const frame = () => {
  const start = performance.now();
  move();
  // Frame 30 sets `begun` for the last time, so both averages cover frames 31 to 150: `time` sums
  // the work inside `move`, the other also takes in the waits between frames.
  if (++done > warmUp) time += performance.now() - start;
  else begun = performance.now();
  if (done < frames + warmUp) requestAnimationFrame(frame);
  else document.title = `${time / frames} ${(performance.now() - begun) / frames}`;
};
requestAnimationFrame(frame);
