/*
 * Builds the girl as a stack of figures: a doll in a plain suit, one layer of clothes for each
 * slot, and sparks on top. `layer` gives each of the first five the same root and body joints, and
 * the same motion starts on all of them, so the clothes follow the body. A garment is put on by
 * choosing a skin of its slot's layer, which swaps one picture and leaves the joints alone.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { castFigure } from '../../../art/figures/build/castFigure';
import { assemble, drawn, joint, marks, type Piece, shadow } from '../../../art/figures/build/parts';
import { stars } from '../../../art/figures/effects';
import { component, Figure, type FigureData, type Node, type NodeProps, node } from '../../../engine';
import { CRWMWearMatchEvent, type Slot } from './CRWMWearMatchEvent';
import { garmentMarkup, skin } from './wardrobe';

const height = 320;
/**
 * The pivot of the head and also of every garment. Hair has to turn about the same point as the
 * face, or it would slip off when the head moves.
 */
const neck = [0, 190] as const;

/** All layers hang on the same joints, so the same motion keeps them together. */
function layer(name: string, pieces: readonly Piece[], behind: readonly Piece[] = []): FigureData {
  // Parents come before their children: `body` names `root`, and the pieces made by `part` name
  // `body`.
  const parts = assemble([...behind, joint('root', [0, 0]), joint('body', [0, 0], 'root'), ...pieces]);
  // `again` refers to the figure that is still being made here, so it works only once `castFigure`
  // has returned.
  const figure = castFigure({ name: `doll ${name}`, width: 160, height, parts, again: () => figure });
  return figure;
}

const part = (name: string, look: string, at: Piece['at'], inner: () => string, box: Parameters<typeof drawn>[2]) =>
  drawn(name, `cutRopeWearMatch worn ${look}`, box, at, inner, 'body');

/**
 * Boxes are x, y, width and height with y upwards from the feet, while the markup counts
 * downwards. The bun, whose top is drawn at -351, fits the box of `tou`, which goes from 180 to
 * 358. Markup that outgrows its slot has to get a larger box.
 */
const boxes: Record<Slot, Parameters<typeof drawn>[2]> = {
  jiao: [-66, -4, 132, 66],
  xia: [-70, 20, 140, 100],
  shang: [-70, 96, 140, 100],
  tou: [-104, 180, 208, 178],
};

/**
 * `side` is -1 or 1 and mirrors the arm by its sign. The box can't be mirrored that way, as it
 * starts from its lower x: -80 on one side and 20 on the other.
 */
const arm = (side: number) =>
  part(
    side < 0 ? 'handL' : 'handR',
    `arm ${side}`,
    [36 * side, 170],
    () => line(`M${36 * side}-170L${62 * side}-118`, skin.base, 21) + disc(63 * side, -114, 13, skin.base),
    [side < 0 ? -80 : 20, 96, 60, 90],
  );

/** In a plain track suit, which every garment covers or goes with. */
const trunk = () =>
  [
    oval(-28, -10, 22, 10, tone.grey.lip) + oval(28, -10, 22, 10, tone.grey.lip),
    area('M-35-112H35V-18H10L4-84H-4L-10-18H-35z', tone.off.base),
    rect(-14, -196, 28, 24, 8, skin.lip),
    area('M-18-186Q0-170 18-186L38-180L54-158L42-146L35-152V-104H-35V-152L-42-146L-54-158L-38-180z', tone.off.hi),
    line('M-32-107H32', tone.off.lip, 7),
  ].join('');

const face = () =>
  [
    disc(-58, -240, 12, skin.lip) + disc(58, -240, 12, skin.lip),
    oval(0, -244, 60, 58, skin.base),
    area('M-61-240Q-70-310 0-310T61-240Q52-270 30-280Q10-266-4-281Q-40-266-50-270Q-58-258-61-240z', tone.cocoa.lip),
    ...[-23, 23].map((x) => oval(x, -240, 7.5, 10, ink) + disc(x + 2, -244, 3, white)),
    ...[-38, 38].map((x) => oval(x, -220, 11, 7, tone.berry.hi, faded(0.7))),
    area('M-12-218H12Q10-203 0-203T-12-218z', tone.berry.lip),
  ].join('');

const doll = () =>
  layer(
    'body',
    [
      arm(-1),
      arm(1),
      part('trunk', 'trunk', [0, 0], trunk, [-56, -2, 112, 196]),
      part('head', 'face', neck, face, [-74, 180, 148, 132]),
      ...marks(height),
    ],
    [shadow(150)],
  );

function clothes(slot: Slot): FigureData {
  // Hair takes the name of the doll's head part, so that a motion of the head moves both. The
  // other slots share one name, which is no conflict because each has a figure of its own.
  const name = slot === 'tou' ? 'head' : 'cloth';
  const worn = (look: string, inner: () => string) => part(name, look, neck, inner, boxes[slot]);
  // Skins are keyed by the names in `wearNodeObj`, and each replaces the picture of the single
  // part. The index becomes a number from 1, as `garmentMarkup` expects.
  const skins = CRWMWearMatchEvent.wearNodeObj[slot].map((look, i) => [
    look,
    { [name]: worn(look, () => garmentMarkup(slot, i + 1)).picture },
  ]);
  // The part starts with an empty drawing, so nothing is worn until a skin is chosen and the suit
  // shows.
  return { ...layer(slot, [worn(`no ${slot}`, () => '')]), skins: Object.fromEntries(skins) };
}

/** Sparks for every change and for the win, none for a loss. */
const sparks: FigureData = {
  ...stars,
  // The quiet motion still lasts a second, so it can be played like the others.
  motion: (name) => (name === 'shibai2' ? { seconds: 1, pose() {} } : stars.motion(name)),
};

/**
 * The order of the layers matters: shoes go over trouser legs, tops over waistbands, and hair over
 * everything worn. The sparks come last, in front of her.
 */
export const person = (place: NodeProps): Node =>
  node('role', place, [
    node('body', {}, [component(Figure, { data: doll(), auto: 'daiji' })]),
    (['xia', 'jiao', 'shang', 'tou'] as const).map((slot) =>
      node(slot, {}, [component(Figure, { data: clothes(slot), auto: 'daiji' })]),
    ),
    node('spine', { y: 170, scale: 1.6 }, [component(Figure, { data: sparks })]),
  ]);
