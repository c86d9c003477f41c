// Frames as a player's browser draws them, one after the other without waiting for the screen, for `npm run bench`.
import { WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { fontUrl } from '../../src/art/drawing/font';
import { stage } from '../../src/engine';
import { Display } from '../../src/view/display';
import { loadFont, loadLaterFont } from '../../src/view/font';

/** A small screen whatever is painted: drawing without a graphics card would take most of the time. */
const seen = 0.2;

/** How often something was drawn, and the bytes of all pictures on the graphics card. */
export const count = { pictures: 0, bytes: () => 0 };

/** Draws the stage with pictures as large as on a screen of so many pixels a unit. Answers what makes a frame. */
export async function openFrames(scale: number): Promise<(steps?: number) => Promise<void>> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    width: 750 * seen,
    height: Math.round(stage.height * seen),
    gcActive: false,
    skipExtensionImports: true,
  });
  document.body.append(renderer.canvas);
  renderer.runners.postrender.add({ postrender: () => count.pictures++ });
  count.bytes = () =>
    renderer.texture.managedTextures.reduce(
      (sum, source) => sum + 4 * (source?.pixelWidth * source?.pixelHeight || 0),
      0,
    );
  const display = new Display(renderer);
  display.resize(scale);
  Object.assign(console, { log() {}, info() {} });
  // Nothing shall arrive from the network in between.
  await Promise.all([loadFont(fontUrl), loadLaterFont(fontUrl)]);
  // The marks carry the time that this thread has worked.
  return async (steps = 1) => {
    await new Promise((resolve) => setTimeout(resolve));
    performance.mark('frame');
    for (let i = 0; i < steps; i++) stage.step();
    display.draw(steps / 60);
    performance.mark('frame done');
    performance.clearMarks();
  };
}
