/*
 * Holds the helpers the scenes are put together from, and the scene function that sets the order:
 * logic and effects, then the room, the pad, the things, the effect pool and last the tips.
 * tipNode has zIndex 2, so it stays above a thing that a drag has raised to 1. hidden and button
 * change the node they are given and return it, so calls can be nested inside a list.
 */
import { ink, night, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import { stars } from '../../../../art/figures/effects';
import {
  assign,
  Button,
  type Component,
  component,
  label,
  type Node,
  node,
  type Pieces,
  pictureNode,
  sprite,
} from '../../../../engine';
import { speechBubble } from '../../../../kits/actors/SpeechBubble';
import { effectPool } from '../../../../kits/screen/EffectPool';
import { atEdge } from '../../../../kits/screen/playArea';
import type { Furniture } from '../../common/scenes/furniture';
import { type Drawn, furnished, spot } from '../../common/scenes/setPieces';
import { codePad, padTop } from '../pad';
import { SceneEffects } from '../SceneEffects';

/**
 * paint is handed on as a function and isn't called here.
 */
export const drawn = (name: string, width: number, height: number, paint: () => Furniture): Drawn => ({
  name: `littleDetective/${name}`,
  size: [width, height],
  paint,
});

export function hidden(part: Node): Node {
  part.active = false;
  return part;
}

/** Without a method it only keeps touches from what lies under it. */
export function button(part: Node, method = '', text = ''): Node {
  // The method goes by name, as a string, so renaming a click method in the rules means renaming
  // it in the scenes as well.
  part.addComponent(Button, { method, text });
  return part;
}

/** Small things are found by a finger that is a little off. */
export const handle = (name: string, thing: Node, across = 104): Node => {
  // Read before the next line clears it: the wrapper takes over the old position and the thing
  // ends up in its middle. If both kept it, the offset would count twice.
  const { x, y } = thing;
  assign(thing, { x: 0, y: 0 });
  return node(name, { x, y, size: [across, across] }, [thing]);
};

/**
 * Has no picture; it gives the rules a named area to test a drop against, centred on the given
 * point.
 */
export const zone = (name: string, x: number, y: number, width: number, height: number) =>
  node(name, { ...spot(x, y), size: [width, height] });

export const writing = (text: string, size: number, y = 0, color: string = ink, x = 0) =>
  node('writing', { x, y }, [label(text, size, { color })]);

export const says = (opening: string, x: number, y: number, tail = 0.2, name = 'qipao') =>
  speechBubble(spot(x, y), { name, opening, tail, letters: 30, wrap: 420 });

/**
 * The first area is the faint shadow and has to stay first, or it would be painted over the sheet.
 */
export const note = drawn('note', 96, 76, () => [
  area('M6 14L88 6l6 66l-88 8z', ink, faded(0.16)),
  area('M4 8L86 0l6 50l-18 18l-68 6z', white, `stroke="${tone.paper.lip}" stroke-width="3"`),
  area('M92 50l-20 2l2 16z', tone.paper.lip),
  line('M20 24l52-5M21 39l52-5M23 54l30-3', tone.sky.base, 5),
]);

const cardPaper = () =>
  drawing('littleDetective/card', [0, 0, 620, 340], () =>
    [
      rect(0, 10, 620, 330, 36, tone.paper.lip),
      rect(0, 0, 620, 328, 36, tone.paper.base),
      rect(18, 18, 584, 292, 24, 'none', `stroke="${tone.paper.lip}" stroke-width="4" stroke-dasharray="14 12"`),
      line('M66 62l30 30', tone.cocoa.base, 16),
      disc(42, 38, 42, tone.sun.base) + disc(42, 38, 31, tone.sky.hi),
      line('M24 36q2-14 16-16', white, 6),
    ].join(''),
  );

const veil = () => drawing('littleDetective/veil', [0, 0, 8, 8], () => rect(0, 0, 8, 8, 0, night), 0);

/** A clue card: the size of its letters, and its text unless the rules write it. */
type Card = readonly [size: number, text?: string];

/**
 * i counts from 0 and the names from 1, so the first card is step1. A missing text becomes an
 * empty label for the rules to fill.
 */
const card = ([size, text = '']: Card, i: number) =>
  pictureNode(`step${i + 1}`, cardPaper(), { y: 130, active: false }, [
    node('text', { y: 4 }, [label(text, size, { rich: true })]),
  ]);

interface Scene {
  name: string;
  logic: Component;
  room: () => Furniture;
  cards: readonly Card[];
}

/** Things lie above the pad, so that none is lost when it is dropped there. */
export const scene = ({ name, logic, room, cards }: Scene, things: Pieces): Node =>
  node(name, {}, [
    logic,
    component(SceneEffects),
    furnished(`littleDetective/room ${name}`, room),
    codePad(),
    things,
    effectPool(stars),
    node('tipNode', { active: false, zIndex: 2 }, [
      // The pad takes digits all the while.
      node('veil', { size: [1800, 2000], anchor: [0.5, 0], opacity: 110 }, [atEdge('bottom', padTop), sprite(veil())]),
      cards.map(card),
    ]),
  ]);
