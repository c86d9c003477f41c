/*
 * Builds the number pad: a display, a minus and a plus key, and two word keys below. The keys
 * carry only method names, so the logic of the scene has to offer the three it passes in as well
 * as clickSure. The display's label is found by the path change/label, so these names must stay.
 */
import { glyph } from '../../../art/drawing/glyphs';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { key, roundKey } from '../../../art/panels/keys';
import { Button, component, label, node, type Pieces, pictureNode } from '../../../engine';
import { display } from './art';

const step = (name: string, sign: 'plus' | 'minus', x: number, method: string) =>
  pictureNode(name, roundKey('sky', 'up', 112), { x }, [
    component(Button, { method }),
    pictureNode('mark', roundKey('off', 'up', 112), { active: false }),
    pictureNode('sign', glyph(sign, 60, white), { y: 4 }),
  ]);

/**
 * The method's name is also the name of the node, so the confirming key is found as clickSure.
 */
const word = (text: string, colour: ToneName, x: number, method: string) =>
  pictureNode(method, key(220, 100, colour), { x, y: -128 }, [
    component(Button, { method }),
    node('text', { y: 6 }, [label(text, 44, { color: white, cut: tone[colour].deep })]),
  ]);

/** Keys for a number; they call the methods named, and "clickSure". */
export const keypad = ([sub, add, clear]: readonly string[], pieces: Pieces = []) =>
  node('keypad', { y: -320, zIndex: 10 }, [
    pieces,
    pictureNode('change', display(), {}, [node('label', {}, [label('0', 72, { color: ink })])]),
    step('btnSub', 'minus', -186, sub),
    step('btnAdd', 'plus', 186, add),
    word('清零', 'orange', -126, clear),
    word('确定', 'leaf', 126, 'clickSure'),
  ]);
