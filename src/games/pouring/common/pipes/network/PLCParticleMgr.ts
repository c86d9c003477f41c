/*
 * Makes a spray once, then turns it on and off through its recipe and its node. `createParticle`
 * leaves it hidden with a count of 0, `startParticle` gives it a colour and 150 particles, and
 * `stopParticle` undoes the count and hides it. Each change builds a new recipe, so an object
 * shared with another spray stays as it was.
 */
import { assign, instantiate, type Node, Particles, type Point } from '../../../../../engine';
import { HeadParticleColor, type LiquidType } from '../PLCDef';
import { levelPrefab } from './levelPrefab';

export const PLCParticleMgr = {
  /** A hidden spray without particles. */
  createParticle(parent: Node, position: Point, spread: Point, angle: number): Particles {
    const made = assign(instantiate(levelPrefab('PipeOutParticle')), { ...position, angle, active: false });
    parent.add(made);
    const spray = made.get(Particles)!;
    spray.recipe = { ...spray.recipe!, count: 0, area: [spread.x, spread.y] };
    return spray;
  },

  startParticle(spray: Particles, liquid: LiquidType): void {
    // A liquid without a colour changes nothing: a hidden spray stays hidden, a running one keeps
    // its old colour.
    if (!HeadParticleColor[liquid]) return;
    const colour = `#${HeadParticleColor[liquid]}`;
    spray.node.active = true;
    spray.recipe = { ...spray.recipe!, count: 150, color: [colour, colour] };
    spray.play();
  },

  stopParticle(spray: Particles): void {
    spray.recipe = { ...spray.recipe!, count: 0 };
    spray.stop();
    spray.node.active = false;
  },
};
