import { night, white } from '../../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../../art/drawing/shapes';
import { label, type Node, node, sprite } from '../../../../engine';

/** Darkens the whole screen under what comes after it. */
export const dimmer = (opacity = 0.55): Node =>
  node('dim', { size: [8, 8], scale: 600 }, [
    sprite(drawing(`moving/dim ${opacity}`, [0, 0, 8, 8], () => rect(0, 0, 8, 8, 0, night, faded(opacity)), 0)),
  ]);

/** Tells the player what to do, over a `dimmer()`. */
export const prompt = (text: string, y: number, size = 40): Node =>
  node('prompt', { y }, [label(text, size, { color: white, cut: night })]);
