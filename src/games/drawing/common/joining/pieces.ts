/*
 * Builds small parts for the levels of the joining games: an onlooker that sizes itself to the
 * room under the board, a line component in a given look, a hidden win effect, and the feedback
 * for pieces and mistakes. The factories hand back nodes or components for the caller to place,
 * while markFaults adds its signs to the level itself.
 */
import { confetti } from '../../../../art/figures/effects';
import type { Stroke } from '../../../../art/things/lines';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  component,
  ease,
  Figure,
  type FigureData,
  type Node,
  node,
  type Point,
  pictureNode,
  stage,
  tween,
} from '../../../../engine';
import { onlooker } from '../../../../kits/actors/Onlooker';
import { LookLine } from '../../../../kits/drawing/LookLine';
import { ScreenLayout } from '../../../../kits/screen/playArea';
import { wrongSign } from '../enclosure/art';

/** Stands between the keys, as tall as the room below the board allows. */
class BelowBoard extends ScreenLayout {
  fit(): void {
    const room = stage.height / 2 - 490;
    this.node.scale = Math.min(1.7, room / 175);
    // On a stage 1280 high, room is 150 and the scale 0.86, so y is -490 - min(134, 137) = -624,
    // which is 16 above the lower edge.
    this.node.y = -490 - Math.min(room - 16, 160 * this.node.scale);
  }
}

export const host = (figure: FigureData): Node => node('host', {}, [component(BelowBoard), onlooker(figure, {})]);

export const pen = (look: readonly Stroke[]) =>
  component(LookLine, { strokeColor: look[0].colour, looks: new Map([[look[0].colour, look]]) });

/** Hidden until the level is won. */
export const winEffect = (): Node =>
  node('xingxing', { active: false, scale: 2.4, zIndex: 20 }, [
    component(Figure, { data: confetti, auto: 'animation' }),
  ]);

export function pop(piece: Node): void {
  tween(piece).to(0.08, { scale: 1.25 }).to(0.22, { scale: 1 }, ease.backOut).start();
}

/** Shows where a level was lost. */
export function markFaults(level: Node, places: readonly Point[]): void {
  PlaySoundMgr.playSound('cuowu');
  for (const place of places) {
    const sign = pictureNode('fault', wrongSign(), { ...level.toLocal(place), scale: 0, zIndex: 30 });
    level.add(sign);
    tween(sign).to(0.2, { scale: 1 }, ease.backOut).start();
  }
}
