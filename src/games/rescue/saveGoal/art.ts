/*
 * Draws the ball, a dot and the goal as vector pictures; the goal is put together from a tinted
 * back, a net and a striped frame.
 */
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import { tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';

export const goalSize = { width: 190, height: 240, bar: 20 };

export const ball = () => emoji('saveGoal-ball', soccerBall, 68);
export const dot = () =>
  drawing('saveGoal dot', [-9, -9, 18, 18], () => disc(0, 0, 9, white) + disc(0, 0, 6, tone.berry.base));

/** From the side, open to the left. */
export function goal() {
  const { width, height, bar } = goalSize;
  return drawing('saveGoal goal', [0, 0, width, height], () => {
    // Eight cords across, from y 36 to 225, and six down, from x 32 to 167. These counts are
    // fixed, so they fit a goal of 190 by 240 and must change with goalSize.
    const across = Array.from({ length: 8 }, (_, i) => `M6 ${36 + 27 * i}H${width - 10}`);
    const down = Array.from({ length: 6 }, (_, i) => `M${32 + 27 * i} 10V${height}`);
    // Stroked twice, 26 wide and then 18 in white, which leaves a rim of 4 on either side.
    const frame = `M${bar / 2} ${bar / 2}H${width - bar / 2}V${height - 4}`;
    return [
      rect(4, 8, width - 12, height - 8, 0, tone.navy.base, faded(0.35)),
      line([...across, ...down].join(''), white, 3, faded(0.85)),
      line(`M5 10V${height}`, white, 7),
      line(frame, tone.berry.lip, bar + 6),
      line(frame, white, bar - 2),
      line(
        `M40 10h20M100 10h20M${width - 10} 50v20M${width - 10} 120v20M${width - 10} 190v20`,
        tone.berry.base,
        bar - 2,
      ),
    ].join('');
  });
}
