/*
 * Holds the pictures that belong to this game alone: clues, the dust over them, markers, evidence
 * slots, the tape and the spotlight. Each drawing has its box centred on the origin, so a node can
 * place, scale or turn it about its middle. Clue pictures are made on demand from an id, while the
 * rest are fixed.
 */
import adhesiveBandage from '~icons/fluent-emoji-flat/adhesive-bandage?raw';
import bell from '~icons/fluent-emoji-flat/bell?raw';
import feather from '~icons/fluent-emoji-flat/feather?raw';
import footprints from '~icons/fluent-emoji-flat/footprints?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import hole from '~icons/fluent-emoji-flat/hole?raw';
import honeyPot from '~icons/fluent-emoji-flat/honey-pot?raw';
import ladder from '~icons/fluent-emoji-flat/ladder?raw';
import pawPrints from '~icons/fluent-emoji-flat/paw-prints?raw';
import ring from '~icons/fluent-emoji-flat/ring?raw';
import scroll from '~icons/fluent-emoji-flat/scroll?raw';
import thread from '~icons/fluent-emoji-flat/thread?raw';
import ticket from '~icons/fluent-emoji-flat/ticket?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { sourceOf } from '../common/scenes/thingSources';

/** Clues that are not among the things of the rooms. */
const traces: Readonly<Record<string, string>> = {
  bandage: adhesiveBandage,
  bell,
  feather,
  footprints,
  gem: gemStone,
  hole,
  honey: honeyPot,
  ladder,
  paws: pawPrints,
  ring,
  map: scroll,
  thread,
  ticket,
};

/**
 * The local table is asked first, so an id that is in both places gets the picture from here. For
 * example, 'gem' is found in traces, while 'spoon' is not and goes on to sourceOf. A new clue
 * needs its id in one of the two.
 */
export const cluePicture = (id: string) =>
  drawing(`mysterySolver/${id}`, [-39, -39, 78, 78], () => placed(traces[id] ?? sourceOf(id), 0, 0, 78));

/** Lies over a clue until it is tapped away. */
export const dust = drawing('mysterySolver/dust', [-44, -44, 88, 88], () =>
  [
    disc(-22, 10, 21, tone.lime.base),
    disc(22, 10, 21, tone.lime.base),
    disc(0, -2, 31, tone.lime.hi),
    line('M-9-10q0-10 10-10t9 9q0 6-10 10v4M0 14v.5', tone.lime.deep, 6),
  ].join(''),
);

/** Stands where a clue was found. */
export const marker = drawing('mysterySolver/marker', [-36, -36, 72, 72], () =>
  [
    oval(0, 36, 36, 6, ink, faded(0.18)),
    area('M-12-22H24L36 34H0z', tone.sun.lip),
    area('M-22-22H20L26 36H-32z', tone.sun.base, `stroke="${white}" stroke-width="4" stroke-linejoin="round"`),
    line('M-2-8V12M-2 24v.5', ink, 8),
  ].join(''),
);

/**
 * As large as a clue picture at full size, 78 by 78. The lighter inside leaves a rim of 3 at the
 * sides and the bottom and 5 at the top.
 */
export const slotGround = drawing('mysterySolver/slot', [-39, -39, 78, 78], () =>
  [rect(-39, -39, 78, 78, 16, tone.paper.lip), rect(-36, -34, 72, 70, 14, '#FBEBCB')].join(''),
);

/** The tape across the scene of the crime. */
export const tape = drawing('mysterySolver/tape', [-600, -17, 1200, 34], () => {
  // Each stripe is 24 wide, leans 20 to the right and starts 60 after the one before, which leaves
  // 36 of yellow between them. The last starts at -590 + 19 * 60 = 550 and reaches 594, just
  // inside the end of the tape at 600.
  const stripes = Array.from({ length: 20 }, (_, i) => `M${-590 + i * 60} 17l20-34h24l-20 34z`);
  return rect(-600, -17, 1200, 34, 0, tone.sun.base) + area(stripes.join(''), ink);
});

/**
 * The yellow disc is 14 smaller in radius than the white one, which shows as a ring around it. The
 * level puts the culprit on top.
 */
export const spotlight = drawing('mysterySolver/spotlight', [-190, -190, 380, 380], () =>
  [disc(0, 10, 190, ink, faded(0.25)), disc(0, 0, 190, white), disc(0, 0, 176, tone.sun.hi)].join(''),
);
