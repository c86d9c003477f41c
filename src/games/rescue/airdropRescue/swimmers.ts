/*
 * Gives the fish or turtle picture by name, for what swims under the surface.
 */
import fish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { emoji } from '../../../art/drawing/svg';

const swimmers = { fish, turtle };
export const swimmer = (name: keyof typeof swimmers) => emoji(`airdropRescue ${name}`, swimmers[name], 100);
