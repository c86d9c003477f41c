/*
 * Builds a counting duel in which the players slap a giant, whose anger mark swells with every
 * count. The hits and the final blow are animations named for HGGameBodySpine, while onPlayed only
 * scales the mark. There is no pile to take from, so the scene returns none.
 */
import anger from '~icons/fluent-emoji-flat/anger-symbol?raw';
import { emoji } from '../../../../art/drawing/svg';
import { bear, dragon, lion, ogre, panda } from '../../../../art/figures/cast';
import { component, ease, node, pictureNode, tween } from '../../../../engine';
import type { Scene } from '../../common/counting/table';
import { figureNode } from '../../common/turns/look';
import { beads } from './beads';
import { HGGameBody, HGGameBodySpine } from './HGGameBody';

const giants = [bear, lion, panda, dragon, ogre];

/** A giant who puts up with every slap but the last. */
export function slapScene(amount: number, look: number): Scene {
  const { board, places, markSize } = beads(amount);
  // Any look from 0 up finds a giant, as the list is gone through in a circle: look 7 gives 7 % 5
  // = 2, the panda.
  const giant = figureNode('giant', giants[look % giants.length], { y: -240, scale: 3.4 });
  const vein = pictureNode('anger', emoji('anger-symbol', anger, 150), { x: 150, y: 190, scale: 0 });
  const body = node('body', {}, [
    component(HGGameBodySpine, {
      aiAnimName: 'shouji',
      myAnimName: 'shouji',
      resultAnimName: 'gongji',
      delayHitted: 0.18,
      sound: 'diaoxue',
    }),
    component(HGGameBody, { endSound: '吼' }),
    giant,
    vein,
  ]);
  // The mark starts at scale 0 and jumps to just over a quarter with the first slap: with 25
  // slaps, 1 gives 0.29 and 24 give 1.21.
  const onPlayed = (played: number) =>
    void tween(vein)
      .to(0.2, { scale: 0.25 + played / amount }, ease.backOut)
      .start();
  return { nodes: [body, board], places, markSize, reach: { x: 130, y: 60 }, onPlayed };
}
