/*
 * Supplies the game's pictures: appliances made into figures from ready icons, and a glow and a
 * pig drawn from shapes. An appliance can also be had in blue, which the level uses for those that
 * can be swiped away.
 */
import computer from '~icons/fluent-emoji-flat/desktop-computer?raw';
import fax from '~icons/fluent-emoji-flat/fax-machine?raw';
import projector from '~icons/fluent-emoji-flat/film-projector?raw';
import train from '~icons/fluent-emoji-flat/locomotive?raw';
import keyboard from '~icons/fluent-emoji-flat/musical-keyboard?raw';
import printer from '~icons/fluent-emoji-flat/printer?raw';
import radio from '~icons/fluent-emoji-flat/radio?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import console from '~icons/fluent-emoji-flat/video-game?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, dashes, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { whole } from '../../../art/figures/build/whole';
import { appliance } from '../../../art/figures/motions';
import { slotColour } from '../common/plugs/art';
import type { Appliance } from './things';

/**
 * applianceFigure looks pictures up by these keys, so each Appliance needs an entry here.
 */
const pictures = { television, radio, robot, fax, projector, keyboard, computer, console, printer, train };

/** Every colour becomes a blue that is about as light. */
const inBlue = (raw: string) =>
  raw.replace(/#[0-9a-f]{6}\b/gi, (colour) => {
    // The mean of the three channels from 0 to 1, as 765 is 3 * 255. For #FF8000 that is (255 +
    // 128 + 0) / 765, just over 0.5, which picks entry 3, base.
    const lightness = [1, 3, 5].reduce((sum, i) => sum + Number.parseInt(colour.slice(i, i + 2), 16), 0) / 765;
    const { deep, lip, base, hi } = tone.sky;
    // White gives 1 * 6 = 6, one past the last entry, so the index is capped at 5.
    return [deep, lip, base, base, hi, '#DDF4FF'][Math.min(5, Math.floor(lightness * 6))];
  });

/**
 * The blue look gets a name of its own, so that it and the plain one never go by the same name.
 */
export const applianceFigure = (what: Appliance, isBlue = false) =>
  whole(`powerSocket ${what}${isBlue ? ' blue' : ''}`, isBlue ? inBlue(pictures[what]) : pictures[what], {
    kind: appliance,
  });

export const glow = () =>
  drawing(
    'powerSocket glow',
    [-80, -80, 160, 160],
    () => disc(0, 0, 62, tone.sun.hi, faded(0.85)) + line(dashes(12, 68, 80, 15), white, 6),
  );

/** Its snout looks just like a socket. */
export const bluePig = () =>
  drawing('powerSocket pig', [-75, -75, 150, 150], () => {
    // Shapes are listed from back to front: shadow, ears, body, eyes, snout, slots. The lip disc
    // lies 6 lower than the equal base disc, which leaves a rim showing below.
    const { hi, base, lip } = tone.sky;
    return [
      disc(0, 12, 66, ink, faded(0.16)),
      area('M-62-20Q-78-62-62-72Q-36-72-20-54zM62-20Q78-62 62-72Q36-72 20-54z', lip),
      disc(0, 6, 66, lip),
      disc(0, 0, 66, base),
      ...[-30, 30].map((x) => disc(x, -24, 11, white) + disc(x, -23, 7, ink)),
      oval(0, 18, 37, 30, hi),
      ...[-18, 8].map((x) => rect(x, 5, 10, 26, 4, slotColour)),
    ].join('');
  });
