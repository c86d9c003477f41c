/*
 * A lookup table of the figures that can walk in a level, each with a roof colour and, for some, a
 * treat as goal. The names are derived from the table's keys, so a new entry extends the type, the
 * lookup and the list of names at once. The icons are imported as raw SVG text and not as
 * addresses of images.
 */
import banana from '~icons/fluent-emoji-flat/banana?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import fishRaw from '~icons/fluent-emoji-flat/fish?raw';
import honey from '~icons/fluent-emoji-flat/honey-pot?raw';
import greens from '~icons/fluent-emoji-flat/leafy-green?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import type { ToneName } from '../../../../art/drawing/palette';
import {
  bear,
  boy,
  type CastFigure,
  cat,
  child,
  cow,
  dog,
  fox,
  girl,
  hamster,
  koala,
  man,
  monkey,
  mouse,
  oldMan,
  panda,
  pig,
  rabbit,
  raccoon,
  sheep,
  tiger,
  woman,
} from '../../../../art/figures/cast';

/**
 * Checks the table's entries and is also what walkerOf hands out. Colours and treats may repeat,
 * as sheep and cow share the greens, so neither identifies a walker.
 */
interface Walker {
  figure: CastFigure;
  /** Of its roof. */
  colour: ToneName;
  /** What it walks for, where no house stands. */
  treat?: readonly [name: string, raw: string];
}

/** Everyone who crosses the canyon. */
const walkers = {
  dog: { figure: dog, colour: 'sky', treat: ['bone', bone] },
  cat: { figure: cat, colour: 'orange', treat: ['fish', fishRaw] },
  rabbit: { figure: rabbit, colour: 'grape', treat: ['carrot', carrot] },
  pig: { figure: pig, colour: 'pink', treat: ['corn', corn] },
  monkey: { figure: monkey, colour: 'leaf', treat: ['banana', banana] },
  bear: { figure: bear, colour: 'sun', treat: ['honey', honey] },
  mouse: { figure: mouse, colour: 'teal', treat: ['cheese', cheese] },
  sheep: { figure: sheep, colour: 'leaf', treat: ['greens', greens] },
  panda: { figure: panda, colour: 'berry', treat: ['candy', candy] },
  hamster: { figure: hamster, colour: 'orange', treat: ['strawberry', strawberry] },
  fox: { figure: fox, colour: 'teal' },
  koala: { figure: koala, colour: 'sky' },
  raccoon: { figure: raccoon, colour: 'berry' },
  cow: { figure: cow, colour: 'leaf', treat: ['greens', greens] },
  tiger: { figure: tiger, colour: 'grape' },
  boy: { figure: boy, colour: 'sky' },
  girl: { figure: girl, colour: 'pink' },
  child: { figure: child, colour: 'sun' },
  man: { figure: man, colour: 'teal' },
  woman: { figure: woman, colour: 'berry' },
  oldMan: { figure: oldMan, colour: 'orange' },
} as const satisfies Record<string, Walker>;
/**
 * The table is declared with satisfies and not with a type of its own; otherwise its keys would
 * widen to string and this union would be lost.
 */
export type WalkerName = keyof typeof walkers;
/**
 * Returns the wider type, in which treat is optional for everyone. Callers must therefore allow
 * for its absence, as with the fox.
 */
export const walkerOf = (name: WalkerName): Walker => walkers[name];
/**
 * Follows the order of the table, from dog to oldMan, so moving an entry changes what stands at an
 * index. The cast is needed because Object.keys is typed as string[].
 */
export const walkerNames = Object.keys(walkers) as WalkerName[];
