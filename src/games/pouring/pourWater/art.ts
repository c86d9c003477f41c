/*
 * Wraps two icons, imported as raw markup, as named emoji drawings for the bottle and the clock.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import testTube from '~icons/fluent-emoji-flat/test-tube?raw';
import { emoji } from '../../../art/drawing/svg';

/** The signs of the tools. */
export const bottle = emoji('test-tube', testTube, 52);
export const clock = emoji('alarm-clock', alarmClock, 52);
