import dice from '~icons/fluent-emoji-flat/game-die?raw';
import { emoji } from '../../../../art/drawing/svg';
import { type Component, type Node, node } from '../../../../engine';
import { aimAboveKeys } from '../../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../../kits/stages/stageCurtain';
import { type ShopLook, shop } from './shop';

export const shuffleIcon = /*#__PURE__*/ emoji('elimination shuffle', dice, 48);

/** What holds the stages of a level: its rules, its room and its tool keys. */
export const shopRoot = (rules: Component, looks: ShopLook[], btnGroup: Node, aim?: string): Node =>
  node('shop', {}, [rules, shop(...looks), node('levelRoot'), btnGroup, !!aim && aimAboveKeys(aim), stageCurtain()]);
