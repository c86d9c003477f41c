/*
 * Throws out short-lived specks and moves them until their life is over. `update` watches for a
 * new round and adds a burst at once, while `animate` adds those of a stream and advances all in
 * small steps. Each speck owns a quad and a painting, and both are given up when it dies or in
 * `destroy`. Positions and speeds are kept with y up and turned over only when a quad is placed.
 */
import { Color, Container } from 'pixi.js';
import type { ParticleRecipe, Particles } from '../../engine/look/particles';
import { stage } from '../../engine/stage';
import { Quad } from '../objects';
import type { Painted } from '../paintings';
import { firstScales, larger } from '../sharpness';
import { fast, type Look, type Scene } from './look';

interface Speck {
  readonly quad: Quad;
  readonly painted: Painted;
  readonly life: number;
  age: number;
  x: number;
  y: number;
  vx: number;
  vy: number;
  angle: number;
  readonly turn: number;
}

const radians = Math.PI / 180;
/** Seconds that specks move at once. */
const step = 0.1;
const start = new Color();
const end = new Color();

/** Sparks, dust, confetti. They live here only: no rule ever sees one. */
export class ParticlesLook implements Look {
  readonly object = new Container();
  private specks: Speck[] = [];
  private round = 0;
  /** How much of the next one of a stream is due. */
  private due = 0;

  constructor(
    private readonly particles: Particles,
    private readonly scene: Scene,
  ) {}

  update(): void {
    const { recipe, round, playing } = this.particles;
    // A round is handled once, so further calls in the same round add no second burst.
    if (!recipe || round === this.round) return;
    this.round = round;
    this.due = 0;
    if (playing && !recipe.stream) for (let i = 0; i < recipe.count; i++) this.add(recipe);
  }

  animate(seconds: number): number {
    const { recipe } = this.particles;
    if (!recipe) return 0;
    let way = 0;
    // What was hidden for minutes comes into sight as it would look by now; of that time only the last specks still live.
    for (let left = Math.min(seconds, recipe.life[1]); left > 0; left -= step)
      way = Math.max(way, this.advance(recipe, Math.min(left, step)));
    return way;
  }

  destroy(): void {
    for (const { painted } of this.specks) painted.release();
    this.object.destroy({ children: true });
  }

  private advance(recipe: ParticleRecipe, seconds: number): number {
    const { playing } = this.particles;
    // For a stream `count` is a rate per second. With 5 and steps of 0.1, `due` grows by 0.5 a
    // step, so one speck comes every second step; the remainder is carried over.
    if (playing && recipe.stream) for (this.due += recipe.count * seconds; this.due >= 1; this.due--) this.add(recipe);
    // A playing stream with no speck alive still answers `fast`, since the next one may come at
    // any moment.
    if (!this.specks.length) return playing && recipe.stream ? fast : 0;
    for (const speck of this.specks) this.move(speck, recipe, seconds);
    // The list is rebuilt only in steps where a speck has died.
    if (this.specks.some(({ age, life }) => age >= life))
      this.specks = this.specks.filter((speck) => {
        if (speck.age < speck.life) return true;
        speck.quad.destroy();
        speck.painted.release();
        return false;
      });
    return fast;
  }

  private add(recipe: ParticleRecipe): void {
    // By default the middle direction is 90 degrees, straight up, and a spread of 180 to either
    // side covers the full circle.
    const { pictures, life, speed, angle = 90, spread = 180, area = [0, 0], turn = 0 } = recipe;
    const between = (from: number, to: number) => from + (to - from) * stage.randomLook();
    const picture = pictures[Math.floor(stage.randomLook() * pictures.length)];
    // An empty list of pictures gives undefined here, and no speck is made.
    if (!picture) return;
    // Painted for the greatest size it will have, as a speck keeps its painting for life.
    const most = Math.max(...(recipe.scale ?? [1]));
    const scale = larger(firstScales(this.particles.node, this.scene.scale, [most, most]));
    const painted = this.scene.paintings.picture(picture, scale);
    const quad = new Quad(painted.texture);
    quad.anchor.set(0.5);
    const way = between(angle - spread, angle + spread) * radians;
    const pace = between(...speed);
    const speck: Speck = {
      quad,
      painted,
      life: between(...life),
      age: 0,
      x: between(-area[0] / 2, area[0] / 2),
      y: between(-area[1] / 2, area[1] / 2),
      vx: Math.cos(way) * pace,
      vy: Math.sin(way) * pace,
      angle: turn ? between(0, 360) : 0,
      turn: between(-turn, turn),
    };
    this.specks.push(speck);
    // A move of 0 seconds gives the quad its first place, size, opacity and tint before it can be
    // seen.
    this.move(speck, recipe, 0);
    this.object.addChild(quad);
  }

  private move(speck: Speck, recipe: ParticleRecipe, seconds: number): void {
    const { gravity = 0, scale = [1, 1], opacity = [1, 0], color } = recipe;
    speck.age += seconds;
    // The speed changes before the place, so the result depends slightly on the length of a step.
    speck.vy -= gravity * seconds;
    speck.x += speck.vx * seconds;
    speck.y += speck.vy * seconds;
    speck.angle += speck.turn * seconds;
    const { quad, painted, angle, x, y } = speck;
    const share = Math.min(1, speck.age / speck.life);
    // Divided by the painting's scale because the quad is measured in texture pixels: at size 1 a
    // painting of scale 2 is placed at 0.5.
    const size = (scale[0] + (scale[1] - scale[0]) * share) / painted.scale;
    const cos = Math.cos(angle * radians) * size;
    const sin = Math.sin(angle * radians) * size;
    quad.place(cos, -sin, sin, cos, x, -y);
    quad.alpha = opacity[0] + (opacity[1] - opacity[0]) * share;
    if (!color) return;
    // `start` and `end` are shared by all specks, so they must be set and read within the same
    // call.
    start.setValue(color[0]);
    end.setValue(color[1]);
    const mix = (a: number, b: number) => Math.round(255 * (a + (b - a) * share));
    quad.tint = (mix(start.red, end.red) << 16) | (mix(start.green, end.green) << 8) | mix(start.blue, end.blue);
  }
}
