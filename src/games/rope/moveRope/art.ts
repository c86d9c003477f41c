/*
 * Dresses the cast and two icons for this game and draws the plates behind the numbers. The motion
 * tables are keyed by the names that `playAnim` asks for, so a renamed key must change there as
 * well.
 */
import swords from '~icons/fluent-emoji-flat/crossed-swords?raw';
import shieldPicture from '~icons/fluent-emoji-flat/shield?raw';
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, drawing, rect, star } from '../../../art/drawing/shapes';
import { whole } from '../../../art/figures/build/whole';
import * as who from '../../../art/figures/cast';
import { breathe, cheer, walk } from '../../../art/figures/motions';

/**
 * Plain and armed hero share both sets, so a name from either set is found whichever figure is
 * shown.
 */
const motions = {
  daiji_1: breathe,
  daiji_2: breathe,
  yidong_1: walk,
  yidong_2: walk,
  shengli_1: cheer,
  shengli_2: cheer,
};

export const heroFigure = who.boy.with({ wears: [who.helmet], motions });
export const armedFigure = who.boy.with({ wears: [who.helmet, who.dagger], dress: ['cape'], motions });
export const friends = [who.dog, who.rabbit, who.panda, who.cat];
/** From weak to strong. */
export const foes = [who.skeleton, who.goblin, who.zombie, who.troll, who.ogre];
/**
 * Props need no motion but idling, since they are removed as soon as the hero meets them.
 */
export const props = {
  times: whole('moveRope swords', swords, { motions: { daiji: breathe } }),
  plus: whole('moveRope shield', shieldPicture, { motions: { daiji: breathe } }),
};

/** What a number stands on; an enemy's is jagged. */
export const badge = (name: ToneName, isJagged: boolean) =>
  drawing(`moveRope badge ${name} ${isJagged}`, [-58, -30, 116, 60], () =>
    isJagged
      ? `<g transform="scale(1.6 0.9)">${area(star(14, 41, 33), white)}${area(star(14, 37, 30), tone[name].lip)}</g>`
      : rect(-54, -29, 108, 58, 29, white) + rect(-50, -25, 100, 50, 25, tone[name].base),
  );
