/*
 * Draws the ball, courts, frame, gates, bricks and bomb of the fight. Each drawing has a name that
 * contains whatever its look depends on, such as the camp or the base colour, so two looks never
 * share a name. Ball, gate and board take their sizes from the same constants as the rest of the
 * game.
 */
import bombRaw from '~icons/fluent-emoji-flat/bomb?raw';
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { ballRadius, boardSize, field, gateSize } from './things';

/** By camp. */
export const camps = [tone.sky, tone.berry];

export const shot = ({ hi, base, deep }: Tones) =>
  drawing(`fireFight ball ${base}`, [-ballRadius, -ballRadius, 2 * ballRadius, 2 * ballRadius], () =>
    [disc(0, 0, ballRadius + 1, deep), disc(0, -1, ballRadius - 2, base), oval(-5, -6, 6, 4, hi)].join(''),
  );

/** The whole court in a camp's colour, with arrows that point the way it pushes. */
export const court = (camp: number) =>
  drawing(
    `fireFight court ${camp}`,
    [0, 0, field.width, field.height],
    () => {
      // Six rows of four arrows. As y grows downwards here, camp 0 goes 22 up and then 22 down,
      // which makes a tip that points up; camp 1 swaps the signs and points down.
      const arrows = [0, 1, 2, 3, 4, 5].flatMap((row) =>
        [0, 1, 2, 3].map(
          (column) => `M${62 + 175 * column} ${65 + 130 * row}l26 ${camp ? 22 : -22}l26 ${camp ? -22 : 22}`,
        ),
      );
      return (
        rect(0, 0, field.width, field.height, 0, camp ? '#FFD9DE' : '#CDEEFF') +
        line(arrows.join(''), white, 12, faded(0.6))
      );
    },
    0,
  );

/** The frame of the court, and the decks on which the cannons roll. */
export const arena = () =>
  drawing('fireFight arena', [-366, -530, 732, 1060], () =>
    [
      rect(-366, -518, 732, 1054, 34, material.woodLip),
      rect(-366, -530, 732, 1054, 34, material.wood),
      line('M-340-452H340M-340 452H340', material.woodGrain, 14),
      rect(-356, -402, 712, 30, 8, camps[1].base),
      rect(-356, 372, 712, 30, 8, camps[0].base),
    ].join(''),
  );

/** Gates that give are green with a chevron, those that take are dark with teeth. */
export const gate = (gives: boolean) =>
  drawing(`fireFight gate ${gives}`, [0, 0, ...gateSize], () => {
    const { hi, base, lip } = gives ? tone.leaf : tone.grape;
    const [width, height] = gateSize;
    // The posts come last and cover the ends of the bar. The five teeth are 26 wide each and span
    // 130 from x = 10 whatever the gate's width is, so a new gate size needs a new count of teeth.
    return [
      rect(6, 6, width - 12, height - 12, 0, base, faded(0.85)),
      gives
        ? line(`M10 9H${width - 10}`, hi, 5)
        : area(`M10 ${height - 7}${'l13 16 13-16'.repeat(5)}zM10 7${'l13-16 13 16'.repeat(5)}z`, ink),
      ...[0, width - 18].map((x) => rect(x, 0, 18, height + 4, 8, lip) + rect(x + 3, 2, 12, height - 8, 6, hi)),
    ].join('');
  });

/**
 * The joints are a fixed path from x = 6 to 124 and do not follow boardSize, unlike the two
 * rectangles.
 */
export const bricks = ({ hi, base, lip }: Tones) =>
  drawing(`fireFight bricks ${base}`, [0, 0, ...boardSize], () =>
    [
      rect(0, 0, ...boardSize, 8, lip),
      rect(4, 4, boardSize[0] - 8, boardSize[1] - 10, 5, base),
      line('M6 23H124M26 6v17M104 23v17M86 6v17M44 23v17', hi, 3),
    ].join(''),
  );

export const bomb = () => emoji('fireFight bomb', bombRaw, 76);
